/*
 * Takes the later pictures without those of the park, which have their own sheet.
 */
import type { Sheet } from '../kit/sheet';
import { laterThings } from './things.sheet';

export default { pictures: laterThings, scale: 1.5 } satisfies Sheet;
