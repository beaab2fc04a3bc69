/** Renders, checks and writes one file: a piece of music, or all effects of a game. The build starts it. */
import type { SoundList } from '#engine/sound/sound-list';
import { games } from './games';
import { checkEffect, checkMusic, type Report } from './kit/judge/check';
import { type Cooked, encodeEffects, encodeMusic, lap } from './kit/pack/encode';
import { cook } from './kit/play/cook';
import { playScore } from './kit/play/ensemble';
import { effectsFile, fingerprint, musicFile, stamped, writeAsset } from './kit/shelf';
import { mono, type Stereo } from './kit/signal/track';
import type { Recipe } from './kit/write/recipe';
import type { Score } from './kit/write/score';

const [game = '', name = ''] = process.argv.slice(2);
const { effects, music } = games[game]!;
const reports: Report[] = [];
/**
 * Finished files wait here in memory, because nothing may reach the disk before all reports are
 * in.
 */
const files: Record<string, Uint8Array> = {};

async function renderMusic(piece: Score): Promise<Partial<SoundList>> {
  const loop = await playScore(name, piece);
  reports.push(checkMusic(name, piece, loop));
  const pack = async (file: string, sound: Stereo): Promise<string> => {
    files[file] = await encodeMusic(mono(sound));
    // The stamp comes from the written score and not from the encoded bytes, so the normal and the
    // tense file of a piece share one fingerprint.
    return stamped(file, fingerprint(piece));
  };
  const { sections, seconds, sound, tense } = loop;
  const track = {
    file: await pack(musicFile(game, name), sound),
    tenseFile: tense && (await pack(musicFile(game, `${name}-tense`), tense)),
    start: lap.before,
    seconds,
    sections,
    orders: [piece.form, ...(piece.encores ?? [])],
  };
  return { music: { [name]: track } };
}

async function renderEffects(recipes: Readonly<Record<string, Recipe>>): Promise<Partial<SoundList>> {
  const cooked: Record<string, Cooked> = {};
  for (const [effect, recipe] of Object.entries(recipes)) {
    const takes = [];
    // A recipe without takes is cooked once. Takes count from 0 here and from 1 in the report.
    for (let take = 0; take < (recipe.takes ?? 1); take++) {
      const track = await cook(effect, recipe, take);
      reports.push(checkEffect(`${effect} ${take + 1}`, track, recipe));
      takes.push(track);
    }
    cooked[effect] = { recipe, takes };
  }
  const file = effectsFile(game);
  const packed = await encodeEffects(cooked);
  files[file] = packed.file;
  return { effectsFile: stamped(file, fingerprint(recipes)), effects: packed.effects };
}

/**
 * A name that belongs to no piece of music selects the effects, which are rendered all together
 * into one file.
 */
const piece = music[name];
const rendered = piece ? await renderMusic(piece) : await renderEffects(effects);

for (const [file, bytes] of Object.entries(files))
  console.log(`${game}/${file}: ${Math.round(bytes.length / 1000)} KB`);
for (const { line, faults } of reports)
  console.log([`  ${line}`, ...faults.map((fault) => `    ! ${fault}`)].join('\n'));
// One fault in any report keeps every file from being written and the result from being sent; the
// faults have been printed above.
if (reports.every(({ faults }) => faults.length === 0)) {
  for (const [file, bytes] of Object.entries(files)) writeAsset(game, file, bytes);
  // Node provides send only in a process started with a message channel, so a run by hand just
  // skips it. The files are written first, so whoever gets the message can read them.
  process.send?.(rendered);
}
