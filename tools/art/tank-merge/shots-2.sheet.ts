/*
 * Puts the shots of the later plants on their own sheet.
 */
import type { Sheet } from '../kit/sheet';
import { shotsOf } from './shots';
import { laterShots } from './shots-2';

export default { pictures: shotsOf(laterShots), scale: 2 } satisfies Sheet;
