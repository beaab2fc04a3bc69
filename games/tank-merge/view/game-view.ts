import type { Engine } from '#engine/engine';
import { Screens } from '#engine/screens/screens';
import { Toasts } from '#kit/toasts/toasts';
import { UIAlert } from '../pages/ui-alert';
import { UIPopDialog, UISellPopDialog } from '../pages/ui-dialogs';
import { UINewTank } from '../pages/ui-new-tank';
import { tipsLook } from '../pages/ui-pop-tips';
import { UIRank } from '../pages/ui-rank';
import type { UI } from '../shell/ui';
import type { TankMerge } from '../tank-merge';
import { FieldView } from './field-view';
import { FlightIcons } from './flight-icons';
import { HintHand } from './hint-hand';
import { UIBattle } from './ui-battle';

/** All that the player sees: the field, its display, and pages over them. */
export class GameView {
  readonly screens: Screens;
  readonly battle: UIBattle;
  private readonly field: FieldView;
  private readonly hand: HintHand;

  constructor(
    private readonly engine: Engine,
    private readonly game: TankMerge,
  ) {
    this.screens = new Screens(engine);
    const { view, top } = this.screens.layers;
    Object.assign(game.ui, this.pages());
    this.field = new FieldView(engine, game.field);
    this.battle = new UIBattle(engine, game);
    view.addChild(this.field.root);
    this.screens.show(this.battle, 'view');
    view.addChild(this.field.front);
    const { parts } = this.battle;
    const targets = { money: parts.imgMoney, money2: parts.btnPig, star: parts.imgStar };
    this.hand = new HintHand(engine, game, parts.btnBuy, top);
    new FlightIcons(engine, top, game.flights, (kind) => targets[kind]);
  }

  /** After each step of the game. */
  update(ms: number): void {
    const { field, time } = this.game;
    this.field.update(ms, !time._pause && !field.pause);
    this.battle.UpdateUI();
    this.hand.update(ms);
  }

  private pages(): Partial<UI> {
    const { engine, game, screens } = this;
    const pages = { engine, game, screens };
    const tips = new Toasts(engine, screens.layers.top, tipsLook);
    return {
      UIPopTips: { ShowTips: (text) => tips.show(text) },
      UIPopDialog: {
        ShowOKOnly: (text, image, onOK) => new UIPopDialog(pages, { text, image, onOK }).AddUI(),
        ShowOKCANCEL: (text, image, onOK, onCANCEL) => new UIPopDialog(pages, { text, image, onOK, onCANCEL }).AddUI(),
      },
      UIAlert: { Show: (desc, img, num, onOk) => new UIAlert(pages, desc, img, num, onOk).AddUI() },
      UISellPopDialog: {
        Show: ({ lv, sd }, onSucc, onFail) => new UISellPopDialog(pages, lv, sd.price, onSucc, onFail).AddUI(),
      },
      UINewTank: { Show: (level) => new UINewTank(pages, level).AddUI() },
      UIRank: { Show: () => new UIRank(pages).AddUI() },
      UIFreeOrBuyTank: { Show: () => game.data.Alert_NotEnoughMoney() },
    };
  }
}
