import type { Engine } from '#engine/engine';
import type { FlowerDefence } from '../../../flower-defence';
import type { ViewMgr } from '../../../pages/view-mgr';
import { fui_wingardenrule } from '../../components/garden-cards';
import { RoomWindow } from '../room-window';

/** What a garden is good for. */
export class WinGardenRule extends RoomWindow<undefined, typeof fui_wingardenrule> {
  constructor(engine: Engine, game: FlowerDefence, view: ViewMgr) {
    super(engine, game, view, fui_wingardenrule);
    this.parts.btn_close.onTap(() => this.Hide());
  }
}
