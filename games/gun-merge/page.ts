import { startGame } from '#engine/browser/start-game';
import { GunMerge } from './gun-merge';
import { design } from './shell/design';

/** Home alone shows some 60 MB. With a page over it, and all else that the game holds, this stays below 180. */
const kept = 88e6;

void startGame({ design, kept, finest: 2, make: (engine) => new GunMerge(engine) });
