import { at, bead, type Color, cluster, cord, ellipse, ramp, rrect, type Svg, soft, stroke, vol } from '../kit/draw';
import { lettering } from '../kit/ui/lettering';
import { coin, diamond, heap } from '../kit/ui/money';
import { blossom } from './interface/garden';
import { purse, treasure } from './interface/icons';
import { packet } from './interface/packets';

/** A flower pot that came by itself, with a lid of leaves. Its foot is at (0, 0). */
function pot(color: Color, sign: Svg): Svg {
  const { dark } = ramp(color);
  return (
    soft(0, -2, 52, 14, '#2a1f4a', 0.5) +
    vol('-34 -50 .2, 34 -50 .2, 26 -2 .3, -26 -2 .3', color, {
      soft: 9,
      inside: stroke('M-40 -30H40', dark, 7, 'opacity=".5"'),
    }) +
    cluster(
      [
        '0 -62, -34 -86 .1, -50 -66 .2, -28 -50',
        '0 -62, 34 -86 .1, 50 -66 .2, 28 -50',
        '0 -54, -16 -90 .2, 0 -104 .1, 16 -90 .2',
      ],
      ['#7ac84a', '#6ab83f', '#98dc5a'],
      { soft: 5 },
    ) +
    vol(rrect(-41, -64, 82, 20, 7), color, { soft: 5 }) +
    at([0, -25], sign)
  );
}

/** By their numbers: what comes by itself, by bee, and from the shop. */
export const pots = {
  'pot/1': pot('#e8845a', at([0, 0, 0.62], blossom(34, '#fff0f6'))),
  'pot/2': pot('#ffc42e', at([0, 0, 0.62], blossom(34, '#ff8fb8'))),
  'pot/3': pot('#b07af5', at([0, 0, 0.5], diamond(40))),
  'pot/4': soft(0, -2, 52, 14, '#2a1f4a', 0.5) + at([0, -44, 1.62], treasure()),
};

/** What springs out of hamster and thief. */
export const drops = {
  'drop/gold-1': at([0, 0, 1, -12], coin(54)),
  'drop/gold-2': heap(coin, 3, 40),
  'drop/gold-3': heap(coin, 5, 34),
  'drop/diamond': diamond(58),
  'drop/purse': at([0, 0, 1.3], purse()),
  'drop/red_packets': at([0, 0, 0.8], packet()),
  'drop/mystery': at([0, 5, 1.22], treasure()),
};

/** Shouted over a zombie's head. */
const word = (text: string, colors: Color): Svg => lettering(0, 0, text, 44, { colors, bend: 2, turn: 2, gap: 0.98 });

export const words = {
  'word/slow': word('减速', '#5ab8f5'),
  'word/ice': word('冰冻', '#8fe6ff'),
  'word/stun': word('眩晕', '#ffcf3a'),
  'word/crit': word('暴击', '#ff5a5a'),
};

/** The boss carries what he wants to do with the house: "to be pulled down". */
export const placard =
  cord('M0 70L0 -150', '#c98a4a', 10, '#3a1a2e', 17) +
  vol(rrect(-66, -214, 132, 124, 12), '#fff2d8', {
    soft: 8,
    inside: stroke('M-70 -176H70M-70 -130H70', '#e8d0a0', 4),
  }) +
  stroke(ellipse(0, -152, 46), '#e8303f', 9) +
  `<text y="-128" text-anchor="middle" font-family="ZCOOL KuaiLe" font-size="68" fill="#e8303f">拆</text>` +
  bead(-54, -202, 4.4, '#8a5a3a', { line: 2 }) +
  bead(54, -202, 4.4, '#8a5a3a', { line: 2 });
