import { flat, poly, rrect } from '../kit/draw';
import { centred, type Pictures, type Sheet } from '../kit/sheet';
import { interfacePictures } from '../kit/ui/interface';
import { lettering } from '../kit/ui/lettering';
import { diamond } from '../kit/ui/money';

/** Of the pieces that all games share, those that the run and its simple home need. */
const shared = [
  'ui/button-gold',
  'ui/button-gold-down',
  'ui/button-quiet',
  'ui/button-quiet-down',
  'ui/toast',
  'ui/counter',
  'ui/bar',
  'ui/fill-violet',
  'ui/hand',
  'icon/diamond',
] as const;

/** An arrow that points to the right. */
const way = (color: string): string =>
  flat(
    poly('-34 -16, 4 -16, 4 -38, 42 0, 4 38, 4 16, -34 16'),
    color,
    'stroke="#3b1a36" stroke-width="7" stroke-linejoin="round" paint-order="stroke"',
  );

const chip = (color: string): string => flat(rrect(-13, -9, 26, 18, 4), color);

const own: Pictures = {
  'run/way': centred(way('#4ff9ff'), 100, 92),
  'run/diamond': centred(diamond(96), 104),
  'run/award': centred(lettering(0, 0, '钻石时刻', 96), 520, 170),
  'run/chip0': centred(chip('#ffd12d'), 30, 22),
  'run/chip1': centred(chip('#ff5a9a'), 30, 22),
};

export default {
  pictures: { ...Object.fromEntries(shared.map((name) => [name, interfacePictures[name]!])), ...own },
  scale: 2,
} satisfies Sheet;
