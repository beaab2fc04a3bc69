import type { Sheet } from '../kit/sheet';
import { placePictures } from './deck';
import { effectPictures } from './effects';
import { shotPictures } from './shots';

/** What lies on the deck and flies above it. */
export default { pictures: { ...placePictures, ...shotPictures, ...effectPictures }, scale: 1.5 } satisfies Sheet;
