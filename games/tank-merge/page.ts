/*
 * Starts the game with a page whose player shares the page's engine.
 */
import { startGame } from '#engine/browser/start-game';
import { pagePlayer } from './platform/page-player';
import { design, TankMergePage } from './tank-merge-page';

void startGame({ design, make: (engine) => new TankMergePage(engine, pagePlayer(engine)) });
