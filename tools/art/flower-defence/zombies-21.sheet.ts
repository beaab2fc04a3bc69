/*
 * Exports what `zombiesFrom` returns for the number 21.
 */
import { zombiesFrom } from './zombies';

export default zombiesFrom(21);
