/*
 * Renders one take of an effect recipe into a mono track. Each layer gets a raw sound, filters and
 * an envelope, and is brought to a common loudness; then the layers are placed in time, given a
 * room, set to the recipe's loudness and limited. A looping recipe ends in a crossfade, the others
 * in a trim. One random generator, seeded by name and take, runs through all layers, so the order
 * of its draws is part of the sound.
 */
import { chance } from '../signal/chance';
import { limit } from '../signal/dynamics';
import { filter } from '../signal/filter';
import { flash, punch } from '../signal/loudness';
import { reverb } from '../signal/reverb';
import { gainOf, mixInto, mono, peakOf, rate, scale, type Track } from '../signal/track';
import type { Layer, Recipe } from '../write/recipe';
import { follow, scaled } from './curve';
import { playNoise, playTone } from './oscillators';
import { type Mood, playingTime, playSampled } from './sampled';
import { speak } from './throat';

/** The bare sound of a layer, before filters and envelope. */
function source(layer: Layer, length: number, mood: Mood): Track | Promise<Track> {
  if ('notes' in layer) return playSampled(layer, length, mood);
  const { tuning, random } = mood;
  if ('tone' in layer) return playTone({ ...layer, pitch: scaled(layer.pitch, tuning) }, length, random);
  if ('noise' in layer) return playNoise(layer, length, random);
  return speak({ ...layer, pitch: scaled(layer.pitch, tuning) }, length, random);
}

async function cookLayer(layer: Layer, mood: Mood): Promise<Track> {
  const { attack = 0.001, drive = 0, tremble = [0, 0] } = layer;
  const decay = (layer.decay ?? 0.2) * mood.shape;
  // Written notes keep their full length here: shape does not stretch them, as playSampled does
  // not stretch its timing either.
  const hold =
    layer.hold === undefined && 'notes' in layer ? playingTime(layer, mood.take) : (layer.hold ?? 0) * mood.shape;
  const length = attack + hold + decay;
  let track = await source(layer, length, mood);
  for (const { kind, at, q, boost } of layer.filters ?? []) {
    const cutoff = follow(scaled(at, mood.shape * mood.tuning), length);
    track = filter(track, kind, (i) => cutoff(i / rate), q, boost);
  }
  // The floor keeps a silent layer from being divided by zero.
  const top = Math.max(peakOf(track), 1e-6);
  const shaped = track.map((sample, i) => {
    const second = i / rate;
    const rise = Math.sin((Math.min(1, second / attack) * Math.PI) / 2);
    // Drops 60 dB over the decay: about 0.03 halfway, 0.001 at its end.
    const fall = second < attack + hold ? 1 : 10 ** ((-3 * (second - attack - hold)) / decay);
    // Starts at its lowest point: a depth of 0.4 gives 0.6 at first and 1 half a cycle later.
    const shake = 1 - tremble[1] * (0.5 + 0.5 * Math.cos(2 * Math.PI * tremble[0] * second));
    // The last factor leads the final 5 ms straight down to zero, because the decay alone never
    // gets there.
    const value = (sample / top) * rise * fall * shake * Math.min(1, (length - second) * 200);
    return drive ? Math.tanh(value * (1 + drive * 2)) : value;
  });
  // Even strength for all layers: so levels compare hiss and bells as ears do.
  return scale(shaped, 0.1 / gainOf(flash([shaped, shaped])));
}

/** One take of an effect, in mono: it starts at once and ends in silence, or never ends. */
export async function cook(name: string, recipe: Recipe, take = 0): Promise<Track> {
  const { takes = 1, vary: { pitch = 0, shape = 0 } = {}, room } = recipe;
  const random = chance(name + take);
  // Three takes get -1, 0 and 1; with a pitch of 2 they sound two semitones down, unchanged and
  // two up.
  const spread = takes > 1 ? (take / (takes - 1)) * 2 - 1 : 0;
  const tuning = 2 ** ((spread * pitch) / 12);

  const layers: { track: Track; start: number; gain: number }[] = [];
  // Layers are cooked one after another because they share random: side by side, their draws could
  // change order and so change the sound.
  for (const layer of recipe.layers) {
    const own = 1 + (random() * 2 - 1) * shape;
    layers.push({
      track: await cookLayer(layer, { take, tuning, shape: own, random }),
      start: Math.round((layer.at ?? 0) * own * rate),
      gain: gainOf((layer.level ?? 0) + (random() * 2 - 1) * shape * 10),
    });
  }
  const ringing = room ? room[0] * 0.8 : 0;
  // Needs at least one layer: the maximum of none is -Infinity, which is no valid array length.
  const length = Math.max(...layers.map(({ track, start }) => track.length + start));
  const mix = new Float32Array(length + Math.round((ringing + 0.01) * rate));
  for (const { track, start, gain } of layers) mixInto(mix, track, gain, start);
  if (room) mixInto(mix, filter(mono(reverb([mix, mix], room[0])), 'high', 300), room[1] * 0.8);
  filter(mix, 'high', 40);
  const loud = scale(mix, gainOf(recipe.loud - punch([mix, mix])));
  const [safe] = limit([loud, loud], -3, 0.05);
  return recipe.loop ? circle(safe, recipe.loop) : trim(safe);
}

/** Cuts what nobody hears off both ends and rounds the cuts, so that nothing clicks. */
function trim(track: Track): Track {
  // In pure silence this is 0, and the >= in the search still finds sample 0, where > would give
  // -1.
  const quiet = peakOf(track) * gainOf(-46);
  const first = track.findIndex((value) => Math.abs(value) >= quiet);
  let end = track.length;
  while (end > first + 1 && Math.abs(track[end - 1]!) < quiet) end--;
  const out = track.slice(Math.max(0, first - 20), end);
  const fade = Math.min(out.length, Math.round(0.03 * rate));
  for (let i = 0; i < fade; i++) out[out.length - 1 - i]! *= 0.5 - 0.5 * Math.cos((Math.PI * i) / fade);
  for (let i = 0; i < 20; i++) out[i]! *= i / 20;
  return out;
}

/** Joins end and beginning: what comes after the end fades into the start. */
function circle(track: Track, seconds: number): Track {
  // The first moments belong to the attack.
  const from = Math.round(0.05 * rate);
  const length = Math.round(seconds * rate);
  const fade = Math.round(0.15 * rate);
  if (track.length < from + length + fade) throw new Error(`the layers of a loop of ${seconds} s are too short`);
  const out = track.slice(from, from + length);
  for (let i = 0; i < fade; i++) {
    const angle = (i / fade) * (Math.PI / 2);
    // The first sample is exactly the one that followed the cut, so the repeat joins without a
    // step.
    out[i] = out[i]! * Math.sin(angle) + track[from + length + i]! * Math.cos(angle);
  }
  return out;
}
