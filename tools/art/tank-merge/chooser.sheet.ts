import { at, type Color, flat, rrect, type Svg, veil } from '../kit/draw';
import type { Piece, Sheet } from '../kit/sheet';
import { button } from '../kit/ui/buttons';
import { lettering } from '../kit/ui/lettering';
import { label } from '../kit/ui/letters';
import { SQUAD_COLORS, squad } from './cover';

const W = 640;
const H = 1136;
/** Above the clouds there is room for the name. */
const SKY = 190;

/** The squad at work; the lower third stays calm, for the two ways in. */
function background(): Svg {
  const [shade, definition] = veil('#16305a', '0 0, 1 .92');
  return (
    at([0, SKY], squad(W, 620, 1.86)) +
    flat(rrect(0, 0, W, SKY + 20), '#ffeed4') +
    definition +
    flat(rrect(0, H - 430, W, 430, 0), shade) +
    lettering(W / 2, 122, '坦克小队', 124, { colors: SQUAD_COLORS, rim: 0.14, bend: 12, turn: 4 })
  );
}

function wayIn(words: string, color: Color): Piece {
  const { svg, ...size } = button(320, 108, color);
  return { ...size, svg: svg + label(160, 46, words, 50) };
}

/** The page that leads into the tank game. */
export default {
  apart: true,
  scale: 1.5,
  quality: 80,
  pictures: {
    chooser: { svg: background(), w: W, h: H },
    'chooser-1': wayIn('坦克出击', '#ffb51f'),
    'chooser-2': wayIn('守住阵地', '#5ac92f'),
  },
} satisfies Sheet;
