import type { Sheet } from '../kit/sheet';
import { balloon, effects } from './figures/effects';
import { firstEnemies } from './figures/first-enemies';
import { heroes, hurtHeads } from './figures/heroes';
import { pets } from './figures/pets';
import { results } from './figures/results';

/** What a newcomer sees: the enemies of the first three stages, the first hero and his fox, all that flares up. */
export default {
  pictures: { 'hero-orange/ouch': hurtHeads['hero-orange'] },
  figures: {
    ...firstEnemies,
    'hero-orange': heroes['hero-orange'],
    fox: pets.fox,
    ...effects,
    ...results,
    reqiqiu: balloon,
  },
  scale: 1.6,
} satisfies Sheet;
