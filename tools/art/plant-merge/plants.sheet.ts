import { buff, range, single } from '../../tables/plant-merge/families';
import { at, type Color, ellipse, flat, type Svg, soft, vol } from '../kit/draw';
import { type FamilyName, families, sprout } from '../kit/plants/nursery';
import type { Level } from '../kit/plants/parts';
import { plants } from '../kit/plants/plants';
import { centred, type Pictures, type Sheet } from '../kit/sheet';

/** Every family that the kit can draw. There are more in the game: the last ones look like the first. */
const drawn: readonly ((level: Level) => Svg)[] = [
  ...Object.values(plants),
  ...(Object.keys(families) as FamilyName[]).map((name) => (level: Level) => sprout(name, level)),
];
/** What their bullets are painted in. */
const colors: readonly Color[] = [
  '#ff7ab0',
  '#e8a050',
  '#5fc06a',
  '#e04a8a',
  '#8fc8ff',
  '#fff2e0',
  '#ff6a4a',
  '#d890e0',
];

const levels: readonly Level[] = [1, 2, 3, 4];
const kinds = [
  { base: 10100, families: single },
  { base: 10200, families: range },
  { base: 10300, families: buff },
];

const pictures: Record<string, Pictures[string]> = {};
let next = 0;
for (const { base, families: list } of kinds) {
  list.forEach(({ shell }, family) => {
    const draw = drawn[next % drawn.length]!;
    const color = colors[next % colors.length]!;
    next += 1;
    for (const level of levels) pictures[`plant/tur_${base + family * 4 + level}`] = at(0, 0, 0.62, draw(level));
    shell.pics.forEach((pic, second) => {
      const size = (base === 10200 ? 15 : 10) + second * 2;
      const seed =
        soft(0, 4, size * 1.7, size * 2, color, 0.7) + vol(ellipse(0, 0, size, size * 1.15), color, { soft: 5 });
      pictures[`plant/${pic}`] = centred(seed + flat(ellipse(-size * 0.3, -size * 0.4, 3), '#fff'), size * 4);
    });
  });
}

export default { pictures, scale: 1.2 } satisfies Sheet;
