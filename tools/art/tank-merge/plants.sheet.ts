import type { Sheet } from '../kit/sheet';
import { plantFiles } from './plants/plants';

/** The first family: new players need no more. */
export default { figures: plantFiles[0]!, scale: 1.5 } satisfies Sheet;
