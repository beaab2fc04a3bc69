import { at, type Color, flat, flip, gradient, rrect, type Svg } from '../kit/draw';
import { cast } from '../kit/figures/cast';
import { zombie } from '../kit/figures/zombie';
import { props } from '../kit/ground/props';
import { hill, POSES, sky, stand } from '../kit/scene';
import type { Piece, Sheet } from '../kit/sheet';
import { tank } from '../kit/tank';
import { button } from '../kit/ui/buttons';
import { lettering } from '../kit/ui/lettering';
import { label } from '../kit/ui/letters';
import { rays } from '../kit/ui/panels';

const W = 640;
const H = 1136;

/** Zombies come over the dunes; the lower third stays calm, for the two ways in. */
function background(): Svg {
  const [shade, definition] = gradient([
    [0, '#2a1250', 0],
    [1, '#2a1250', 0.85],
  ]);
  const enemy = (row: keyof typeof cast, x: number, y: number, scale: number, pose: keyof typeof POSES): Svg =>
    stand(zombie({ ...cast[row], turn: 0.12 }), x, y, scale, POSES[pose]);
  return (
    sky(W, H, '#5ac8ea', '#ffe6a8', '#e8b068', '#a8683a') +
    at(W / 2, 380, 1.5, rays(330, '#fff2c0', 16, 0.6)) +
    flat(hill(W, 470, 26, H), '#f0cb88') +
    at(560, 500, 0.9, props.cactus()) +
    at(84, 510, 0.7, props.rock()) +
    enemy('boss', 320, 620, 1, 'grab') +
    enemy('courier', 130, 640, 0.9, 'stepRight') +
    enemy('diver', 510, 640, 0.9, 'stepLeft') +
    flat(hill(W, 670, 18, H), '#e6b870') +
    enemy('farmer', 224, 706, 0.84, 'stepLeft') +
    enemy('punk', 420, 706, 0.84, 'stepRight') +
    at(178, 838, 1, tank('#2fa4f2')) +
    at(462, 826, 1, flip(tank('#58b548'))) +
    definition +
    flat(rrect(0, H - 460, W, 460, 0), shade) +
    lettering(W / 2, 150, '坦克小队', 120, { colors: '#f0761a', rim: 0.14, bend: 12, turn: 4 })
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
