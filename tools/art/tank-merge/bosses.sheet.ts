import type { Sheet } from '../kit/sheet';
import { largeBosses } from './bosses';

/** Sharp at three times a zombie's size. */
export default { figures: largeBosses, scale: 2, quality: 80 } satisfies Sheet;
