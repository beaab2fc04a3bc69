import { at, cord, type Svg, stroke } from '../../kit/draw';
import type { Pictures } from '../../kit/sheet';
import { INK } from '../../kit/ui/ink';
import { label } from '../../kit/ui/letters';
import { RANK_COLORS, ranks } from './ranks';

const WIDE = 138;
const HIGH = 132;
/** The badges are drawn about 200 wide. */
const SHRUNK = 0.66;

const names = ['青铜', '白银', '黄金', '白金', '钻石', '大师', '宗师', '王者'];
/** Latin letters: no font of the game has the numerals as characters of their own. */
const steps = ['I', 'II', 'III', 'IV', 'V'];

/** Numerals out of bars: those of the fonts run together at this size. */
function roman(step: string): Svg {
  const widths = [...step].map((letter) => (letter === 'I' ? 12 : 22));
  let left = -widths.reduce((sum, width) => sum + width, 0) / 2;
  const path = [...step]
    .map((letter, i) => {
      const x = left + widths[i]! / 2;
      left += widths[i]!;
      return letter === 'I' ? `M${x} -10V10` : `M${x - 8} -10L${x} 10L${x + 8} -10`;
    })
    .join('');
  return at([0, 2], stroke(path, INK, 15)) + cord(path, '#ffffff', 6.4, INK, 14);
}

/** The names and steps stand below the badges as pictures: the display changes them often. */
const tier = (index: number): Pictures => ({
  [`rank/${index + 1}`]: {
    svg: at([WIDE / 2, HIGH / 2 + 3, SHRUNK], ranks[index]!()),
    w: WIDE,
    h: HIGH,
    anchor: [0.5, 0.5],
    spill: 16,
  },
  [`rank/name${index + 1}`]: { svg: label(46, 24, names[index]!, 40, { fill: RANK_COLORS[index]! }), w: 92, h: 50 },
});

export const stepPictures: Pictures = Object.fromEntries(
  steps.map((step, i) => [`rank/step${i + 1}`, { svg: at([27, 25], roman(step)), w: 54, h: 50 }]),
);

export const tierPictures: readonly Pictures[] = names.map((_, index) => tier(index));
