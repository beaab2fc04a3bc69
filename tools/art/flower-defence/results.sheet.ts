import type { Sheet } from '../kit/sheet';
import { picturesOf } from './flip-books';
import { thief } from './thief';
import { visitor } from './zombies';

/** What nobody sees before the first boss, and the zombie with the treasure. */
export default {
  pictures: picturesOf('fireworks1', 'fireworks2', 'fireworks3', 'bossFail', 'Treasure_blast'),
  figures: { thief: visitor(thief) },
  scale: 1,
  quality: 76,
} satisfies Sheet;
