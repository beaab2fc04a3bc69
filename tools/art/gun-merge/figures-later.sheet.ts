import type { Sheet } from '../kit/sheet';
import { closeEnemies } from './figures/close-enemies';
import { farEnemies } from './figures/far-enemies';
import { heroes } from './figures/heroes';
import { pets } from './figures/pets';

const { 'hero-orange': _orange, ...laterHeroes } = heroes;
const { fox: _fox, ...laterPets } = pets;

/** Everybody else. */
export default {
  figures: { ...closeEnemies, ...farEnemies, ...laterHeroes, ...laterPets },
  scale: 1.4,
} satisfies Sheet;
