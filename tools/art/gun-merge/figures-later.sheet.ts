import type { Sheet } from '../kit/sheet';
import { closeEnemies } from './figures/close-enemies';
import { farEnemies } from './figures/far-enemies';
import { heroes, hurtHeads } from './figures/heroes';
import { pets } from './figures/pets';

const { 'hero-orange': _orange, ...laterHeroes } = heroes;
const { fox: _fox, ...laterPets } = pets;

const { 'hero-orange': _hurt, ...laterHeads } = hurtHeads;

/** All other figures. */
export default {
  pictures: Object.fromEntries(Object.entries(laterHeads).map(([name, head]) => [`${name}/ouch`, head])),
  figures: { ...closeEnemies, ...farEnemies, ...laterHeroes, ...laterPets },
  scale: 1.4,
} satisfies Sheet;
