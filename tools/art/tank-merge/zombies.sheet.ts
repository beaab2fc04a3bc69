import type { Sheet } from '../kit/sheet';
import { zombies } from './zombies';

const { Zombie1, Zombie2, Zombie15 } = zombies;

/** The zombies of the first minutes. They are shown about half as large as drawn. */
export default { figures: { Zombie1: Zombie1!, Zombie2: Zombie2!, Zombie15: Zombie15! }, scale: 0.85 } satisfies Sheet;
