import type { Sheet } from '../kit/sheet';
import { placePictures } from './deck';
import { effectPictures } from './effects';
import { otherPictures } from './shots';

/** What lies on the deck, and what flashes up above it. */
export default { pictures: { ...placePictures, ...otherPictures, ...effectPictures }, scale: 1.5 } satisfies Sheet;
