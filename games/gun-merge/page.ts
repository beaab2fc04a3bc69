/*
 * Starts the game in the browser, building it on the engine it is given.
 */
import { startGame } from '#engine/browser/start-game';
import { GunMerge } from './gun-merge';
import { design } from './shell/design';

void startGame({ design, finest: 2, make: (engine) => new GunMerge(engine) });
