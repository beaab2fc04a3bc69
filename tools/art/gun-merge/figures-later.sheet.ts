import type { Sheet } from '../kit/sheet';
import { laterEnemies } from './figures/later-enemies';

/** The enemies that come after the sixth stage. */
export default { figures: laterEnemies, scale: 1.3, quality: 86 } satisfies Sheet;
