/*
 * Holds all zombies but the three named here, which another sheet takes.
 */
import type { Sheet } from '../kit/sheet';
import { zombies } from './zombies';

const { Zombie1: _farmer, Zombie2: _courier, Zombie15: _jeweller, ...others } = zombies;

export default { figures: others, scale: 0.85 } satisfies Sheet;
