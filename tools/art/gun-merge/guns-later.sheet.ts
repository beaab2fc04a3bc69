import { guns } from '../kit/guns/armoury';
import type { Sheet } from '../kit/sheet';

/** The guns of those who have played for a while. */
export default { pictures: guns(16, 50), scale: 1.4 } satisfies Sheet;
