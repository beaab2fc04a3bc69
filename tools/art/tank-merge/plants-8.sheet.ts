/*
 * Exports the eighth entry of plantFiles, index 7, at scale 1.5.
 */
import type { Sheet } from '../kit/sheet';
import { plantFiles } from './plants/plants';

export default { figures: plantFiles[7]!, scale: 1.5 } satisfies Sheet;
