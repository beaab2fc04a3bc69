import { centred, type Sheet } from '../kit/sheet';
import { born } from './effects';
import { hamster } from './hamster';
import { toys } from './toys';

const moments = 10;

/** What stands beside the path, and the light around a new plant. */
export default {
  pictures: Object.fromEntries(
    Array.from({ length: moments }, (_, i) => [`born/${i}`, centred(born((i + 0.5) / moments), 250)]),
  ),
  figures: { ...toys, hamster },
  scale: 1.2,
} satisfies Sheet;
