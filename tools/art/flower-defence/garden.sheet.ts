import type { Sheet } from '../kit/sheet';
import { gardenThings } from './garden-things';

/** Loaded when the garden behind the battle opens. */
export default { pictures: gardenThings, scale: 1.1 } satisfies Sheet;
