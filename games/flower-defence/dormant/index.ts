import type { Engine } from '#engine/engine';
import type { FlowerDefence } from '../flower-defence';
import type { ViewMgr } from '../pages/view-mgr';
import { roomWindows } from './pages/window-types';
import type { Host } from './platform/host';
import { Rooms } from './rooms';

/** The rooms behind the battle with their looks. No button leads here yet: whoever adds one finds them furnished. */
export class RoomsPage {
  readonly rules: Rooms;

  constructor(_engine: Engine, game: FlowerDefence, view: ViewMgr, host?: Host) {
    this.rules = new Rooms(game, host);
    view.learn(roomWindows);
  }

  openGarden(): void {}
}
