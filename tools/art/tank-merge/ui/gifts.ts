import { at, bead, type Color, cluster, ellipse, flat, rrect, type Svg, soft, stroke, vol } from '../../kit/draw';
import { diamond } from '../../kit/ui/money';
import { icons, sun } from './icons';
import { inked, LINE, METAL, rivet } from './steel';

/** A heavy sack with something large in its neck, tied with a ribbon. */
const sack = (cloth: Color, ribbon: Color, inside: Svg, badge: Svg): Svg =>
  soft(0, 74, 82, 14, '#1d3d5e', 0.35) +
  inside +
  vol('-30 -36, 30 -36, 46 -18, 74 24, 60 72, 0 80, -60 72, -74 24, -46 -18', cloth, {
    soft: 15,
    ink: LINE,
    line: 6,
    inside:
      stroke('M-24 -30Q-44 10 -34 76M26 -30Q46 10 36 76', LINE, 5, 'opacity=".16"') +
      flat(ellipse(-40, 10, 12, 24), '#ffffff', 'opacity=".22"'),
  }) +
  cluster(['-8 -32, -50 -58, -62 -30, -18 -16', '8 -32, 50 -58, 62 -30, 18 -16'], ribbon, {
    soft: 7,
    ink: LINE,
    line: 5,
  }) +
  inked(rrect(-42, -40, 84, 20, 9), ribbon, 6, 5) +
  inked(ellipse(0, 28, 33), '#fff3d0', 7, 5) +
  badge;

/** Full of boxes. */
export const luckyBag = (): Svg =>
  sack(
    '#e8434f',
    '#ffcf3f',
    at([-2, -52, 1.25, -8], icons.crate),
    inked('-4 28, -22 20, -12 8, 0 22 | 20 38, 8 50, 0 34, -8 50, -20 38', '#5ac92f', 5, 3.6),
  );

/** Full of diamonds, with a crown on it. */
export const eliteBag = (): Svg =>
  sack(
    '#7a58d8',
    '#ffcf3f',
    at([-24, -56, 1, -14], diamond(46)) + at([24, -58, 1, 14], diamond(46)) + at([0, -66], diamond(58)),
    inked('-21 44 .2, -24 14 .2, -10 26 .3, 0 8 .2 |', METAL.brass, 5, 3.8) +
      bead(0, 35, 4.6, '#f4493f', { ink: LINE }),
  );

/** Five times the sunshine. */
export const sunFive = (): Svg => at([0, 0, 3], icons['sun-five']);

/** A shard of a prized pot; enough of them make a plant. */
export const fragment = (): Svg =>
  vol('-26 -20 .2, 6 -26 .2, 27 -10 .2, 14 6 .2, 22 25 .2, -12 27 .2, -28 8 .2', METAL.orange, {
    soft: 7,
    ink: LINE,
    line: 4,
    inside: stroke('M-34 4Q0 -14 34 0', '#fff0b8', 6, 'opacity=".8"'),
  }) +
  rivet(-14, -10, 3.4) +
  at([4, 9, 0.42], sun());
