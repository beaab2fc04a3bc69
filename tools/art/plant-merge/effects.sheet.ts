import type { Sheet } from '../kit/sheet';
import { flipBooks, nextEffects } from './flip-books';

/** Soft, and seen for a moment: fewer pixels will do. */
export default { pictures: flipBooks(nextEffects), scale: 1, quality: 78 } satisfies Sheet;
