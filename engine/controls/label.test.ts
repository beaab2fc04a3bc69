import type { Text } from 'pixi.js';
import { expect, it } from 'vitest';
import '../headless/pixi';
import type { Align } from './align';
import { Label } from './label';

it.each<Align>(['left', 'center', 'right'])('keeps the outline around its letters, aligned %s', (align) => {
  const label = new Label({ size: 40, align }, '僵尸');
  label.fit(300, 60);
  const [outline, letters] = label.children.map((layer) => layer.getBounds());
  const left = letters!.left - outline!.left;
  const right = outline!.right - letters!.right;
  expect(left).toBeGreaterThan(3);
  // Its shadow lies below, for which PixiJS makes room at the right.
  expect(Math.abs(right - left)).toBeLessThan(3);
});

it('colours marked words, and takes no more room than without marks', () => {
  const marks = /\[color=(.+?)\](.+?)\[\/color\]/g;
  const plain = new Label({ size: 30 }, '恭喜老王中了20钻石');
  const label = new Label({ size: 30, marks }, '恭喜[color=#FFFF00]老王[/color]中了[color=red]20[/color]钻石');
  expect(label.textWidth).toBeCloseTo(plain.textWidth);
  const [outline, letters] = label.children as Text[];
  expect(letters!.text).toBe('恭喜<cFFFF00>老王</cFFFF00>中了<cred>20</cred>钻石');
  expect([letters!.style.tagStyles!.cFFFF00!.fill, outline!.style.tagStyles!.cFFFF00]).toEqual(['#FFFF00', {}]);
});
