import { buff, type Family, range, single } from '../../tables/plant-merge/families';
import { at, type Svg, shadow } from '../kit/draw';
import { gunners } from '../kit/plants/gunners';
import { helpers } from '../kit/plants/helpers';
import type { Level } from '../kit/plants/parts';
import { shooters } from '../kit/plants/shooters';
import { centred, type Pictures } from '../kit/sheet';
import { bullet } from './bullets';

type Drawn = Parameters<typeof bullet>[0];

/** The game's families beside our drawings of them, in the same order. */
const kinds = {
  single: { base: 10100, families: single, drawings: shooters },
  range: { base: 10200, families: range, drawings: gunners },
  buff: { base: 10300, families: buff, drawings: helpers },
} satisfies Record<
  string,
  { base: number; families: readonly Family[]; drawings: Partial<Record<Drawn, (level: Level) => Svg>> }
>;

const LEVELS: readonly Level[] = [1, 2, 3, 4];
/** As large as a slot allows. */
const SIZE = 0.7;

/** Plants and their bullets, from one family of a kind to another, or to the last; the first one is 1. */
export function garden(kind: keyof typeof kinds, from = 1, to?: number): Pictures {
  const { base, families } = kinds[kind];
  const drawings = Object.entries(kinds[kind].drawings) as [Drawn, (level: Level) => Svg][];
  return Object.fromEntries(
    families.slice(from - 1, to).flatMap(({ picturesOf, shell }, i) => {
      const number = from + i;
      const [name, draw] = drawings[number - 1]!;
      const first = base + ((picturesOf ?? number) - 1) * 4;
      return [
        ...LEVELS.map((level) => [`plant/tur_${first + level}`, at([0, 0, SIZE], shadow(46) + draw(level))]),
        ...shell.pics.map((pic, second) => [`plant/${pic}`, centred(bullet(name, second === 1), 100)]),
      ];
    }),
  );
}
