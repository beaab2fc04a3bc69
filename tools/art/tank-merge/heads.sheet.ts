import type { Sheet } from '../kit/sheet';
import { bossHeads } from './bosses';

/** Bosses on the pages around their fights. */
export default { pictures: bossHeads, scale: 1.2 } satisfies Sheet;
