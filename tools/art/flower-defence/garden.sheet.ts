import type { Sheet } from '../kit/sheet';
import { gardenThings } from './garden-things';

/** Nothing loads it before somebody enters the garden behind the battle. */
export default { pictures: gardenThings, scale: 1.1 } satisfies Sheet;
