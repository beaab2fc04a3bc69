/*
 * Packs the flip books of the later effects into one sheet.
 */
import type { Sheet } from '../kit/sheet';
import { flipBooks, laterEffects } from './flip-books';

export default { pictures: flipBooks(laterEffects), scale: 1, quality: 78 } satisfies Sheet;
