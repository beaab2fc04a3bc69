import type { Sheet } from '../kit/sheet';
import { laterGuns } from './guns.sheet';

/** The guns that a newcomer sees only in the shop. */
export default { pictures: laterGuns, scale: 1.25 } satisfies Sheet;
