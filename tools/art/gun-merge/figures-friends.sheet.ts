import type { Sheet } from '../kit/sheet';
import { heroes, hurtHeads } from './figures/heroes';
import { pets } from './figures/pets';

const { 'hero-orange': _orange, ...laterHeroes } = heroes;
const { fox: _fox, ...laterPets } = pets;

const { 'hero-orange': _hurt, ...laterHeads } = hurtHeads;

/** Heroes and pets that a newcomer hasn't got. Home shows one of each at most. */
export default {
  pictures: Object.fromEntries(Object.entries(laterHeads).map(([name, head]) => [`${name}/ouch`, head])),
  figures: { ...laterHeroes, ...laterPets },
  scale: 1.4,
  figurePages: true,
} satisfies Sheet;
