import { startGame } from '#engine/browser/start-game';
import { GunMerge } from './gun-merge';
import { design } from './shell/design';

/** Home alone shows some 90 MB: ground, park and the figures there. */
const kept = 115e6;

void startGame({ design, kept, finest: 2, make: (engine) => new GunMerge(engine) });
