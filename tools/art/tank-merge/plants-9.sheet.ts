/*
 * Exports the ninth entry of plantFiles, index 8, at scale 1.5.
 */
import type { Sheet } from '../kit/sheet';
import { plantFiles } from './plants/plants';

export default { figures: plantFiles[8]!, scale: 1.5 } satisfies Sheet;
