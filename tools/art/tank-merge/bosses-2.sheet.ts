import type { Sheet } from '../kit/sheet';
import { smallBosses } from './bosses';

/** Sharp at one and a half times a zombie's size. */
export default { figures: smallBosses, scale: 1.2, quality: 80 } satisfies Sheet;
