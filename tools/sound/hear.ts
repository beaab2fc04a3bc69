/**
 * One sound while working on it: `npx tsx tools/sound/hear.ts gun-merge merge`, or a piece of music by its name.
 * Writes WAV files to .cache/sound/ and says what ears would.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { audioToWav } from 'spessasynth_core';
import { games } from './games';
import { checkEffect, checkMusic, type Report } from './kit/judge/check';
import { balance } from './kit/judge/phone';
import { correct } from './kit/judge/teacher';
import { cook } from './kit/play/cook';
import { playScore } from './kit/play/ensemble';
import { rate, type Stereo } from './kit/signal/track';
import type { Recipe } from './kit/write/recipe';
import type { Score } from './kit/write/score';

/**
 * The closing slash matters: without it, `new URL('merge.wav', folder)` would replace `sound`
 * instead of landing inside it. The path starts from this module, so the working directory makes
 * no difference.
 */
const folder = new URL('../../.cache/sound/', import.meta.url);
mkdirSync(folder, { recursive: true });

/**
 * Normalizing stays off so that the file keeps the level that the report measures, and sounds can
 * be compared by ear.
 */
const save = (name: string, sound: Stereo): void =>
  writeFileSync(
    new URL(`${name}.wav`, folder),
    new Uint8Array(audioToWav([...sound], rate, { normalizeAudio: false })),
  );
const say = ({ line, faults }: Report): void => console.log([line, ...faults.map((f) => `  ! ${f}`)].join('\n'));

async function hearMusic(name: string, piece: Score): Promise<void> {
  const loop = await playScore(name, piece);
  save(name, loop.sound);
  if (loop.tense) save(`${name}-tense`, loop.tense);
  say(checkMusic(name, piece, loop));
  for (const { section, levels } of balance(loop)) {
    // Loudest part first, as a phone would play it, so a tune that isn't at the front of its row
    // is covered.
    const parts = Object.entries(levels).sort(([, a], [, b]) => b - a);
    console.log(`  ${section.padEnd(10)} ${parts.map(([part, level]) => `${part} ${level.toFixed(0)}`).join(', ')}`);
  }
  // A `?` marks a hint from the written notes alone, while a `!` marks a measured fault.
  for (const remark of correct(piece)) console.log(`  ? ${remark}`);
}

async function hearEffect(name: string, recipe: Recipe): Promise<void> {
  // Takes count from 0 for `cook` but from 1 in file names and reports: `takes: 3` gives `merge-1`
  // to `merge-3`.
  for (let take = 0; take < (recipe.takes ?? 1); take++) {
    const track = await cook(name, recipe, take);
    save(`${name}-${take + 1}`, [track, track]);
    say(checkEffect(`${name} ${take + 1}`, track, recipe));
  }
}

const [game = '', ...names] = process.argv.slice(2);
const sounds = games[game];
if (!sounds) console.log(`Say which game: ${Object.keys(games).join(', ')}`);
else if (names.length === 0) console.log([...Object.keys(sounds.music), ...Object.keys(sounds.effects)].join(', '));
else
  for (const name of names) {
    const piece = sounds.music[name];
    const recipe = sounds.effects[name];
    // Music wins if an effect has the same name. Waiting for each sound keeps the reports in the
    // order asked for, and an unknown name doesn't stop the rest.
    if (piece) await hearMusic(name, piece);
    else if (recipe) await hearEffect(name, recipe);
    else console.log(`${game} has no "${name}"`);
  }
