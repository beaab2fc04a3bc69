import type { Engine } from '#engine/engine';
import type { Figure } from '#engine/figures/figure';
import { FLORAL_SKES } from '../player/welfare/fairies';
import { picturedPlant } from './plant-figure';

/** Fairies are plants. The first one has the index 0. */
export const fairyFigure = (engine: Engine, index: number): Figure => picturedPlant(engine, FLORAL_SKES[index]!);
