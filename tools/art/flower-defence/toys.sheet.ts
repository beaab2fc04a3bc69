import { cord, ellipse, flat, rrect, type Svg, soft } from '../kit/draw';
import { centred, type Sheet } from '../kit/sheet';
import { born } from './effects';
import { hamster } from './hamster';
import { toys } from './toys';

const moments = 10;

/** Around a plot, for the plant that is carried. */
const glow = (): Svg => soft(0, 0, 94, 58, '#fff27a', 0.95) + cord(ellipse(0, 0, 76, 46), '#ffd23f', 5, '#b4560f', 9);

/** What stands beside the path, and the light around a new plant. */
export default {
  pictures: {
    ...Object.fromEntries(
      Array.from({ length: moments }, (_, i) => [`born/${i}`, centred(born((i + 0.5) / moments), 250)]),
    ),
    'life/back': centred(flat(rrect(-44, -7, 88, 14, 7), '#3b1a36'), 88, 14),
    'life/fill': centred(flat(rrect(-40, -4, 80, 8, 4), '#ffffff'), 80, 8),
    'plot/glow': centred(glow(), 190, 120),
  },
  figures: { ...toys, hamster },
  scale: 1.2,
  quality: 70,
} satisfies Sheet;
