/*
 * Tests that the real tables pass the check, that the check notices a damaged table, and that the
 * written files can be turned back into the same text.
 */
import { expect, test } from 'vitest';
import { tableTexts } from '../../../games/gun-merge/tables/rows/texts';
import { decodeConfigDataToString } from '../../../games/gun-merge/tables/scramble';
import { complaints } from './check';
import { gunMergeFiles } from './write';

test('the tables keep all that the rules take for granted', () => {
  expect(complaints(tableTexts)).toEqual([]);
  // The check notices the gap that a missing enemy leaves.
  const enemy = tableTexts.enemy.replace(/^14\t.*\n/m, '');
  // Without row 14 just 24 enemies are left, one below the least number, and nobody shoots
  // projectile 7. The order is that of the check.
  expect(complaints({ ...tableTexts, enemy })).toEqual(['Only 24 enemies', 'No enemy shoots 7']);
});

test('the stored files are unreadable until the game unscrambles them', () => {
  const files = gunMergeFiles();
  expect(files.size).toBe(14);
  const stored = files.get('res/txt/enemy.txt')!;
  expect(new TextDecoder().decode(stored)).not.toContain('梦游');
  expect(decodeConfigDataToString(stored)).toBe(tableTexts.enemy);
  expect(decodeConfigDataToString(new Uint8Array())).toBe('');
  expect(() => decodeConfigDataToString(new Uint8Array([1, 2, 3]))).toThrow();
});
