import type { Sheet } from '../kit/sheet';
import { picturesOf } from './flip-books';

/** Soft, and seen for a moment: fewer pixels will do. */
export default {
  pictures: picturesOf(
    'hit',
    'crit',
    'specialHit1',
    'specialHit2',
    'dead',
    'ice',
    'circ',
    'violent',
    'specialAtk1',
    'specialAtk2',
  ),
  scale: 1,
  quality: 78,
} satisfies Sheet;
