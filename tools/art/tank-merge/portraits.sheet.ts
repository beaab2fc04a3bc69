import { attacks } from '../../../games/tank-merge/tables/attacks';
import { at } from '../kit/draw';
import type { Sheet } from '../kit/sheet';
import { JOINT } from './plants/parts';
import { plant } from './plants/plants';

const [WIDE, HIGH] = [130, 138];

/** Each plant large and in one piece, for the moment in which it is new. It stands on the middle of the lower edge. */
const portrait = (level: number) => ({
  svg: at([WIDE / 2, HIGH - 8 - JOINT], plant(level)),
  w: WIDE,
  h: HIGH,
  spill: 10,
});

export default {
  apart: true,
  scale: 3.6,
  quality: 80,
  pictures: Object.fromEntries(
    Array.from({ length: attacks.length - 1 }, (_, i) => [`portrait/${i + 2}@3.6x.webp`, portrait(i + 2)] as const),
  ),
} satisfies Sheet;
