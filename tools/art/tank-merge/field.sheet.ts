import { type Color, ellipse, flat, type Svg } from '../kit/draw';
import { centred, type Sheet } from '../kit/sheet';
import { HUES } from '../kit/ui/ink';
import { placePictures } from './deck';
import { effectPictures } from './effects';
import { sunshine } from './shots';
import { LINE, METAL, rivet } from './ui/steel';

/** Seen before all others, on a plant of any colour. */
const ringed = (color: Color): Svg =>
  flat(ellipse(0, 0, 29), LINE) + flat(ellipse(0, 0, 26), '#ffffff') + rivet(0, 0, 21, color);

/** What lies on the deck, and what flashes up above it. */
export default {
  pictures: {
    ...placePictures,
    ...effectPictures,
    sunshine: centred(sunshine(), 56),
    'badge/usual': centred(rivet(0, 0, 21, HUES.blue), 52),
    'badge/best': centred(ringed(METAL.orange), 60),
    'badge/pair': centred(ringed(HUES.green), 60),
  },
  scale: 1.5,
} satisfies Sheet;
