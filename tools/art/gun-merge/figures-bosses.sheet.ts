import type { Sheet } from '../kit/sheet';
import { bosses } from './figures/bosses';
import { laterEffects } from './figures/effects';

/** They stand on the field half as large again as they are drawn. With them comes what flares up in late fights. */
export default { figures: { ...bosses, ...laterEffects }, scale: 1.8, figurePages: true } satisfies Sheet;
