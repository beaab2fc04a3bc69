import { startGame } from '#engine/browser/start-game';
import { design } from './design';
import { GunMerge } from './gun-merge';

void startGame({ design, make: (engine) => new GunMerge(engine) });
