import { createMp3Encoder } from 'wasm-media-encoders';
import { CLICK_AT, type Effect, type Take } from '#engine/sound/sound-list';
import { rate, type Track } from '../signal/track';
import type { Recipe } from '../write/recipe';

/** MP3 is the one format that every phone decodes. */
async function mp3(track: Track, bitrate: 48 | 64, sampleRate = rate): Promise<Uint8Array> {
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate, channels: 1, bitrate });
  const body = encoder.encode([track]).slice();
  const end = encoder.finalize().slice();
  return Buffer.concat([body, end]);
}

/** Seconds of a loop's end that stand before its start, and of its start after its end. */
export const lap = { before: 0.1, after: 0.05 } as const;

/**
 * A decoder puts some silence before an MP3, and not all the same, so a cut at the ends can't be exact. With a lap on
 * both sides any stretch as long as the loop is a whole loop, wherever it starts.
 */
function lapped(track: Track, { before, after }: { readonly before: number; readonly after: number }): Track {
  const early = Math.round(before * rate);
  const late = Math.round(after * rate);
  const file = new Float32Array(early + track.length + late);
  file.set(track.subarray(track.length - early));
  file.set(track, early);
  file.set(track.subarray(0, late), early + track.length);
  return file;
}

/** 48 kbit/s can't carry more than 11 kHz anyway: at this rate they carry it with half the noise. */
const MUSIC_RATE = 24000;

export const encodeMusic = (track: Track): Promise<Uint8Array> => mp3(slower(lapped(track, lap)), 48, MUSIC_RATE);

/** The same sound with fewer samples a second, and nothing in it that they can't hold. */
function slower(track: Track): Track {
  const step = rate / MUSIC_RATE;
  const reach = 64;
  return new Float32Array(Math.round(track.length / step)).map((_, n) => {
    const middle = n * step;
    let sum = 0;
    for (let i = Math.max(0, Math.ceil(middle - reach)); i <= Math.min(track.length - 1, middle + reach); i++) {
      const x = (i - middle) / step;
      const wave = x === 0 ? 1 : Math.sin(0.96 * Math.PI * x) / (0.96 * Math.PI * x);
      sum += track[i]! * wave * (0.5 + 0.5 * Math.cos((Math.PI * (i - middle)) / reach));
    }
    return (sum * 0.96) / step;
  });
}

/** An effect and its rendered takes. */
export interface Cooked {
  readonly recipe: Recipe;
  readonly takes: readonly Track[];
}

const GAP = 0.04;
const round = (seconds: number): number => Math.round(seconds * 1e4) / 1e4;

/** All effects of a game in one file. */
export async function encodeEffects(
  cooked: Readonly<Record<string, Cooked>>,
): Promise<{ file: Uint8Array; effects: Record<string, Effect> }> {
  const pieces: { readonly at: number; readonly track: Track }[] = [{ at: CLICK_AT, track: click() }];
  let at = CLICK_AT + 0.1;
  const place = (track: Track, loop: boolean): Take => {
    const seconds = round(track.length / rate);
    if (loop) {
      pieces.push({ at, track: lapped(track, { before: GAP, after: GAP }) });
      at += GAP;
    } else pieces.push({ at, track });
    const start = round(at);
    at = start + seconds + (loop ? 2 : 1) * GAP;
    return [start, seconds];
  };
  const effects: Record<string, Effect> = {};
  for (const [name, { recipe, takes }] of Object.entries(cooked)) {
    const loop = recipe.loop !== undefined;
    // What isn't set doesn't get into the list.
    effects[name] = {
      takes: takes.map((take) => place(take, loop)),
      solo: recipe.solo,
      loose: recipe.vary?.pitch !== undefined || undefined,
      gain: recipe.played && 1 / recipe.played,
      climb: recipe.climb,
      apart: recipe.apart,
    };
  }

  const all = new Float32Array(Math.ceil(at * rate));
  for (const piece of pieces) all.set(piece.track, Math.round(piece.at * rate));
  return { file: await mp3(all, 64), effects };
}

const click = (): Track => new Float32Array(40).map((_, i) => 0.6 * Math.sin((Math.PI * i) / 40));
