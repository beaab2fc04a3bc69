/*
 * Starts the game in the browser, with a `PlantMergePage` for its engine.
 */
import { startGame } from '#engine/browser/start-game';
import { design, PlantMergePage } from './plant-merge-page';

void startGame({ design, make: (engine) => new PlantMergePage(engine) });
