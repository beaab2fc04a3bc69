import { flat, poly, rrect } from '../kit/draw';
import { centred, type Pictures, type Sheet } from '../kit/sheet';
import { lettering } from '../kit/ui/lettering';
import { diamond } from '../kit/ui/money';
import { shared } from './grown';
import { nightCards, nightPanel } from './night';

const buttons = ['gold', 'green', 'blue', 'red', 'violet', 'grey', 'video', 'quiet', 'close', 'plate'];
const pieces =
  'ribbon-blue tab tab-off toggle-on toggle-off counter bar fill-violet fill-gold fill-blue toast token dot rays hand shade dark';
const icons = 'diamond diamonds gift lock check gear share film sound music clock';

/** An arrow that points to the right. */
const way = (color: string): string =>
  flat(
    poly('-34 -16, 4 -16, 4 -38, 42 0, 4 38, 4 16, -34 16'),
    color,
    'stroke="#3b1a36" stroke-width="7" stroke-linejoin="round" paint-order="stroke"',
  );

const chip = (color: string): string => flat(rrect(-13, -9, 26, 18, 4), color);

const own: Pictures = {
  'night/panel': nightPanel(),
  ...nightCards,
  'run/way': centred(way('#4ff9ff'), 100, 92),
  'run/diamond': centred(diamond(96), 104),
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
  },
  scale: 1.25,
  quality: 86,
} satisfies Sheet;
