import type { Sheet } from '../kit/sheet';
import { shots, shotsOf } from './shots';

/** What the first fifteen plants shoot. */
export default { pictures: shotsOf(shots), scale: 2 } satisfies Sheet;
