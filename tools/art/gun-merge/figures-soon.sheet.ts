/*
 * Puts the figures that the first sheet sets aside on a sheet of their own, at the same scale.
 */
import type { Sheet } from '../kit/sheet';
import { soonFigures } from './figures.sheet';

export default { figures: soonFigures, scale: 1.6, figurePages: true } satisfies Sheet;
