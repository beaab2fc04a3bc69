import { centred, type Sheet } from '../kit/sheet';
import { HUES } from '../kit/ui/ink';
import { placePictures } from './deck';
import { effectPictures } from './effects';
import { otherPictures } from './shots';
import { METAL, rivet } from './ui/steel';

/** What lies on the deck, and what flashes up above it. */
export default {
  pictures: {
    ...placePictures,
    ...otherPictures,
    ...effectPictures,
    'badge/usual': centred(rivet(0, 0, 21, HUES.blue), 52),
    'badge/best': centred(rivet(0, 0, 21, METAL.orange), 52),
    'badge/pair': centred(rivet(0, 0, 21, HUES.green), 52),
  },
  scale: 1.5,
} satisfies Sheet;
