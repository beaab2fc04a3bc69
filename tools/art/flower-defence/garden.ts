import type { Actor } from '../kit/figures/figure-file';
import type { Level } from '../kit/plants/parts';
import { dog } from './plants/dog';
import { ox } from './plants/ox';
import { pig } from './plants/pig';
import { rooster } from './plants/rooster';

/**
 * Each is a flower with an animal in its name, and looks like both. Four levels: the child, the flower, its wild cousin,
 * the one from the legends. So every family ends in gold, and the next one begins with a child.
 */
const families: readonly ((level: Level) => Actor)[] = [dog, rooster, ox, pig];

/** How many levels have figures of their own. */
export const drawn = 4 * families.length;

export const plantOf = (level: number): Actor =>
  families[Math.floor((level - 1) / 4)]!((((level - 1) % 4) + 1) as Level);
