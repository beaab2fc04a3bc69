/*
 * Starts the game in the browser, with a page built around the engine it is handed.
 */
import { startGame } from '#engine/browser/start-game';
import { design, FlowerDefencePage } from './flower-defence-page';

void startGame({ design, finest: 2, make: (engine) => new FlowerDefencePage(engine) });
