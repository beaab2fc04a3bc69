import type { Sheet } from '../kit/sheet';
import { farEnemies } from './figures/far-enemies';

/** Enemies that throw or shoot. */
export default { figures: farEnemies, scale: 1.4, figurePages: true } satisfies Sheet;
