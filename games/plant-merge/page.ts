import { startGame } from '#engine/browser/start-game';
import { design, PlantMergePage } from './plant-merge-page';
import { PagePortal } from './portal';

void startGame({ design, make: (engine) => new PlantMergePage(engine, new PagePortal()) });
