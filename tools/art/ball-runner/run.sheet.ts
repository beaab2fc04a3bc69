import { flat, poly, rrect } from '../kit/draw';
import { centred, type Pictures, type Sheet } from '../kit/sheet';
import { shared } from '../kit/ui/grown';
import { interfacePictures, raysIn } from '../kit/ui/interface';
import { lettering } from '../kit/ui/lettering';
import { heap, pinkDiamond } from '../kit/ui/money';
import { ballIcons } from './ball-icons';
import { nightCards, nightPanel } from './night';
import { ballOnPad } from './pad';
import { prizes } from './prizes';
import { groundViews } from './views';

const buttons = ['gold', 'green', 'blue', 'violet', 'grey', 'video', 'quiet', 'close'];
const pieces = 'ribbon-blue toggle-on toggle-off counter bar fill-violet fill-blue toast token dot hand';
const icons = 'lock check gear share film sound music';

/** An arrow that points to the right. */
const way = (color: string): string =>
  flat(
    poly('-34 -16, 4 -16, 4 -38, 42 0, 4 38, 4 16, -34 16'),
    color,
    'stroke="#3b1a36" stroke-width="7" stroke-linejoin="round" paint-order="stroke"',
  );

const chip = (color: string): string => flat(rrect(-13, -9, 26, 18, 4), color);

const own: Pictures = {
  // Soft or slowly turning: these are stretched.
  ...Object.fromEntries(['ui/ring', 'ui/ring-arc'].map((name) => [name, interfacePictures[name]!])),
  ...raysIn('#5fb4ff'),
  // With borders, since the outermost pixels of a stretched picture fade.
  'ui/dark': { svg: flat(rrect(-4, -4, 24, 24), '#1b0b35'), w: 16, h: 16, borders: [4, 4, 4, 4] },
  'ui/none': { svg: flat(rrect(0, 0, 1, 1), '#fff', 'opacity="0"'), w: 1, h: 1 },
  'ui/tab': nightCards['night/card-on'],
  'ui/tab-off': nightCards['night/card-off'],
  'night/panel': nightPanel(),
  ...nightCards,
  ...ballIcons([0, 1, 2, 3, 31]),
  // The first week of signing in ends with it.
  'store/img_scene2': groundViews['store/img_scene2']!,
  'run/way': centred(way('#4ff9ff'), 100, 92),
  'run/forward': centred(ballOnPad(), 210, 180),
  'run/go': centred(lettering(0, 0, '冲刺', 84), 220, 120),
  // As they lie on the road.
  'icon/diamond': centred(pinkDiamond(77), 85),
  'icon/diamonds': centred(heap(pinkDiamond, 5, 36), 85),
  'run/diamond': centred(pinkDiamond(96), 104),
  'run/award': centred(lettering(0, 0, '钻石时刻', 96), 520, 170),
  'run/chip0': centred(chip('#ffd12d'), 30, 22),
  'run/chip1': centred(chip('#ff5a9a'), 30, 22),
};

/** Buttons, panels and all that the way from home into a run and back shows. */
export default {
  pictures: {
    ...shared([
      ...buttons.flatMap((name) => [`ui/button-${name}`, `ui/button-${name}-down`]),
      ...pieces.split(' ').map((name) => `ui/${name}`),
      ...icons.split(' ').map((name) => `icon/${name}`),
    ]),
    ...own,
    ...prizes,
  },
  scale: 1.15,
  quality: 74,
} satisfies Sheet;
