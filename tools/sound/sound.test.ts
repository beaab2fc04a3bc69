/*
 * Holds the sound tools to worked examples and to the files on disk. The first two tests feed
 * short written lines to the notation readers and compare text with text. The other two read the
 * projects' real lists, so they can fail when a list changes, not just when the code does. They
 * gather the offenders into a list that has to be empty, so a failure names them.
 */
import { existsSync } from 'node:fs';
import { expect, test } from 'vitest';
import { SoundDef } from '../../games/flower-defence/shell/sound-def';
import { games } from './games';
import { staleJobs } from './jobs';
import { assetOf, readList } from './kit/shelf';
import { comp, groove } from './kit/write/chords';
import { readLine } from './kit/write/notes';

// Beats count from 0 and run on through the bars: with four to a bar, `d4` in the second place of
// bar two starts at 5, and three `_` stretch it over the bar line to 4 beats.
test.each([
  ['words share a bar', 'c4 . [d4 e4] f4', ['60 at 0 for 1', '62 at 2 for 0.5', '64 at 2.5 for 0.5', '65 at 3 for 1']],
  ['a note is held, also into the next bar', 'c4 _ . . | . d4 _ _ | _ . . .', ['60 at 0 for 2', '62 at 5 for 4']],
  ['a rest ends what could be held', 'c4 . _ .', ['60 at 0 for 1']],
  ['a bar comes again', 'c4 . . . | %', ['60 at 0 for 1', '60 at 4 for 1']],
  [
    'groups stand in groups, notes together',
    '[c4 [d4 e4]] . . g4+c5',
    ['60 at 0 for 0.5', '62 at 0.5 for 0.25', '64 at 0.75 for 0.25', '67+72 at 3 for 1'],
  ],
])('%s', (_, line, notes) => {
  expect(readLine(line, 4).notes.map(({ keys, beat, beats }) => `${keys.join('+')} at ${beat} for ${beats}`)).toEqual(
    notes,
  );
});

// From C to F the c stays while e and g go up to f and a; G7 comes without its g. In the bass
// pattern `q` takes the chord's fifth, so E7 gives b2.
test('chords move as little as they can, and the bass has their roots', () => {
  expect(comp('C | F G7', 'x . x? 1', 64)).toBe('c4+e4+g4 . c4+e4+g4? c4 | c4+f4+a4 . d4+f4+b4? d4');
  expect(groove('Am | F E7', 'r R q r', 40)).toBe('a2 a3 e3 a2 | f2 f3 b2 e2');
  expect(() => comp('H', 'x', 64)).toThrow('no such chord: "H"');
});

// A piece without a `tenseFile` has its `file` looked up twice, which does no harm.
test.each(Object.keys(games))('the files of %s are rendered from its present notes and recipes', (game) => {
  expect(staleJobs(game).map(({ name }) => name ?? 'effects')).toEqual([]);
  const { effectsFile, music } = readList(game);
  const files = [effectsFile, ...Object.values(music).flatMap(({ file, tenseFile = file }) => [file, tenseFile])];
  expect(files.filter((file) => !existsSync(assetOf(game, file)))).toEqual([]);
});

// The pattern strips folder and extension, so `a/b/shot.mp3` would be looked up as `shot`, among
// effects, music and the rooms' effects.
test('the flower defence has a sound for every file that it names', () => {
  const { effects, music } = games['flower-defence']!;
  const rooms = games['flower-defence-rooms']!.effects;
  const names = Object.values(SoundDef).map((file) => file.replace(/^.*\/|\.\w+$/g, ''));
  expect(names.filter((name) => !effects[name] && !music[name] && !rooms[name])).toEqual([]);
});
