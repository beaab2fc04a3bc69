import type { Sheet } from '../kit/sheet';
import { balloon, effects } from './figures/effects';
import { firstEnemies } from './figures/first-enemies';
import { heroes } from './figures/heroes';
import { pets } from './figures/pets';
import { results } from './figures/results';

/** All who are on the hero's side, all that flares up, and the enemies of the first six stages. */
export default {
  figures: { ...firstEnemies, ...heroes, ...pets, ...effects, ...results, reqiqiu: balloon },
  scale: 1.3,
  quality: 86,
} satisfies Sheet;
