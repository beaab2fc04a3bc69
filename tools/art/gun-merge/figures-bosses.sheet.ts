import type { Sheet } from '../kit/sheet';
import { bosses } from './figures/bosses';

/** They stand on the field half as large again as they are drawn. */
export default { figures: bosses, scale: 1.8 } satisfies Sheet;
