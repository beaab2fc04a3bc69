import { race } from './race';
import { screens } from './screens';

/** Every effect of the ball runner. */
export const ballRunner = { ...race, ...screens } as const;
