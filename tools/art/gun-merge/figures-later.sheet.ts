import type { Sheet } from '../kit/sheet';
import { closeEnemies } from './figures/close-enemies';

/** Enemies that come close. Others have sheets of their own: home shows a few of them, and would hold all. */
export default { figures: closeEnemies, scale: 1.4, figurePages: true } satisfies Sheet;
