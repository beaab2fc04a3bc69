import type { Actor } from '../kit/figures/figure-file';
import type { Level } from '../kit/plants/parts';
import type { Sheet } from '../kit/sheet';
import { crab } from './plants/crab';
import { crane } from './plants/crane';
import { dog } from './plants/dog';
import { dragon } from './plants/dragon';
import { goldfish } from './plants/goldfish';
import { horse } from './plants/horse';
import { monkey } from './plants/monkey';
import { ox } from './plants/ox';
import { peacock } from './plants/peacock';
import { pig } from './plants/pig';
import { rabbit } from './plants/rabbit';
import { rat } from './plants/rat';
import { rooster } from './plants/rooster';
import { sheep } from './plants/sheep';
import { snake } from './plants/snake';
import { tiger } from './plants/tiger';

/**
 * Each is a flower with an animal in its name, and looks like both. Four levels: the child, the flower, its wild
 * cousin, the one from the legends. So every family ends in gold, and the next one begins with a child.
 */
const families: readonly ((level: Level) => Actor)[] = [
  dog,
  rooster,
  ox,
  pig,
  rat,
  tiger,
  rabbit,
  dragon,
  snake,
  horse,
  sheep,
  monkey,
  goldfish,
  peacock,
  crab,
  crane,
];

export const plantOf = (level: number): Actor =>
  families[Math.floor((level - 1) / 4)]!((((level - 1) % 4) + 1) as Level);

/** Four families, from this level on: they aren't needed all at once. */
export const plantsFrom = (first: number, count = 16): Sheet => ({
  figures: Object.fromEntries(Array.from({ length: count }, (_, i) => [`plant-${first + i}`, plantOf(first + i)])),
  scale: 1.5,
});
