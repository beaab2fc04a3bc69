/*
 * Makes the numbered portraits of the other players: each number picks a look and a ground, and
 * the head is fitted onto a rounded tile.
 */
import { at, type Color, clip, flat, rrect, type Svg, soft } from '../kit/draw';
import { cast } from '../kit/figures/cast';
import { stranger } from '../kit/figures/crowd';
import type { Look } from '../kit/figures/look';
import { zombie } from '../kit/figures/zombie';
import { fitted } from '../kit/render';
import { headOf } from '../kit/scene';
import type { Piece, Sheet } from '../kit/sheet';

const COUNT = 99;
const SIZE = 100;
/**
 * Taken in turn by number, so neighbours differ; 7 starts again with the first.
 */
const GROUNDS: readonly Color[] = ['#ffd98a', '#ff9fb8', '#b9f08a', '#8fe8ff', '#ffb98a', '#d9c2ff', '#fff0a8'];
/**
 * Players 5, 14, 23 and so on take these in order, starting again when the cast runs out.
 */
const known: readonly Look[] = Object.values(cast);

/** Every ninth player is one of the named cast, all others come from dice. */
const player = (number: number): Look =>
  number % 9 === 5 ? known[Math.floor(number / 9) % known.length]! : stranger(number + 300);

function portrait(number: number): Piece {
  const ground = GROUNDS[number % GROUNDS.length]!;
  // `turn` comes after the spread, so it replaces whatever the look brings along and all heads
  // face the same way.
  const head: Svg = fitted(headOf(zombie({ ...player(number), turn: 0.14 })), 88, 92);
  const tile = rrect(0, 0, SIZE, SIZE, 18);
  const svg = flat(tile, ground) + clip(tile, soft(SIZE / 2, 34, 60, 52, '#ffffff', 0.7) + at([SIZE / 2, 53], head));
  return { svg, w: SIZE, h: SIZE };
}

/** The other players, as they look while the race waits for them. */
export default {
  pictures: Object.fromEntries(Array.from({ length: COUNT }, (_, i) => [`res/avatar/${i + 1}`, portrait(i + 1)])),
  scale: 1.1,
  quality: 76,
} satisfies Sheet;
