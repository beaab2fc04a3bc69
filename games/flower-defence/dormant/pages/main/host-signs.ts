/*
 * Lays signs on buttons of the main scene and makes them visible, as settings and host allow. It
 * all happens in the constructor, so the choice is made once. With `app` set only the box of other
 * games can come, and only where `config.safe` holds on one of two hosts; otherwise friends and
 * the exchange come, whatever the host.
 */
import type { Area } from '#engine/controls/area';
import type { Button } from '#engine/controls/button';
import type { Engine } from '#engine/engine';
import type { fui_MainScene } from '../../../pages/components/main-scene';
import { fill } from '../../../pages/pieces';
import type { ViewMgr } from '../../../pages/view-mgr';
import type { Household } from '../../../player/household';
import { ExchangeSign, MoreSign, RankSign } from '../../components/signs';

/** Buttons of the main scene that some hosts show: friends, coins for gems, and a box of other games. */
export class HostSigns {
  constructor(engine: Engine, game: Household, view: ViewMgr, parts: fui_MainScene) {
    const { btn_exchange, btn_rank, btn_recommendBtn, group_lowestBtn } = parts;
    const { config, platform, settings } = game.common;
    // A button that isn't hung keeps the visibility that it had, since nothing here hides one.
    const hang = (button: Button, sign: Area, act: () => void): void => {
      button.lay(sign, fill);
      button.onTap(act);
      button.visible = true;
    };
    if (settings.app) {
      if (!config.safe || !(platform.iswxgame || platform.isqqgame)) return;
      btn_recommendBtn.moveTo({ l: 14, cy: -66, w: 90, h: 98 });
      hang(btn_recommendBtn, new MoreSign(engine), () => platform.host.showAppBoxAd());
      return;
    }
    btn_rank.moveTo({ l: 14, cy: -136, w: 90, h: 98 });
    hang(btn_rank, new RankSign(engine), () => view.showWindow('RankView'));
    group_lowestBtn.lay(btn_exchange, { r: 118, b: 112, w: 90, h: 98 });
    hang(btn_exchange, new ExchangeSign(engine), () => view.showWindow('WinExchangeGold'));
  }
}
