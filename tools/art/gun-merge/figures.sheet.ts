import type { Sheet } from '../kit/sheet';
import { balloon, effects } from './figures/effects';
import { firstEnemies } from './figures/first-enemies';
import { heroes, hurtHeads } from './figures/heroes';
import { pets } from './figures/pets';
import { results } from './figures/results';

const { sleeper, farmer, ...soonEnemies } = firstEnemies;
const { a04_dj_xrz, d01_baozha, ...soonEffects } = effects;

/** For the second battle, and the end of the first. */
export const soonFigures = { ...soonEnemies, ...soonEffects, ...results, reqiqiu: balloon, fox: pets.fox };

/** What a new player sees in the first battle: two kinds of enemies, the first hero, and what flares up. */
export default {
  pictures: { 'hero-orange/ouch': hurtHeads['hero-orange'] },
  figures: { sleeper, farmer, 'hero-orange': heroes['hero-orange'], a04_dj_xrz, d01_baozha },
  scale: 1.6,
} satisfies Sheet;
