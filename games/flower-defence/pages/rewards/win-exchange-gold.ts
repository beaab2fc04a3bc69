/*
 * Trades gems for coins, or gives the same amount for a video. game.exchange holds the price, the
 * amount and the turns left and takes the gems; pay() here gives the coins and closes the window.
 * Show() fixes the amount for the video, so the player gets what was on view.
 */
import { onTouch } from '#engine/touch/touch';
import { glow } from '#kit/moments/glow';
import type { ShareInfo } from '../../platform/zk-common';
import { give } from '../../player/rewards';
import { GameDef } from '../../shell/game-def';
import { changeCompanyNumber } from '../../shell/math-utils';
import { ReportDef } from '../../shell/report-def';
import { fui_winGemToGold } from '../components/offers';
import { type Around, WindowBase } from '../window-base';

/** Coins for gems, or for a video. */
export class WinExchangeGold extends WindowBase<undefined, typeof fui_winGemToGold> {
  private video: ShareInfo | undefined;

  constructor(around: Around) {
    super(around, fui_winGemToGold);
    const { engine, game } = this;
    const { bg, btn_free, btn_get, n24: cross } = this.parts;
    onTouch(bg, { tap: () => this.Hide() });
    cross.onTap(() => this.Hide());
    btn_free.onTap(() => game.share.forceVideo(this.video!));
    btn_get.onTap(() => {
      // Read before the gems are taken, so that the coins match the offer even if paying changes
      // it.
      const { amount } = game.exchange;
      if (game.exchange.pay()) this.pay(amount);
      else engine.motion.play('refuse', { button: btn_get });
    });
  }

  override Show(): void {
    super.Show(undefined);
    const { exchange, owed } = this.game;
    const { amount } = exchange;
    this.video = {
      shareid: ReportDef.WINEXCHANGE_VIDEO,
      pay: () => this.pay(amount),
      // States what is owed for this video, with the same amount that pay would give.
      owes: () => owed.owe('prize', { coins: amount }),
    };
    const { btn_get, c1, label_count, label_gold, n2: rays } = this.parts;
    // Page 2 means no turns left, and it wins over page 1, too few gems. Page 0 is the one on
    // which the exchange can go through.
    c1.page = exchange.left === 0 ? 2 : Number(!exchange.isRich);
    // It still takes taps, and refuses.
    btn_get.skin = c1.page === 0 ? 'green' : 'grey';
    label_gold.text = `+${changeCompanyNumber(amount)}`;
    label_count.text = `${exchange.left}/${GameDef.Exchange_Gold_Max}`;
    btn_get.label_txt.text = changeCompanyNumber(exchange.price);
    glow(this, rays);
  }

  private pay(coins: number): void {
    give(this.game, { coins });
    // The video may end after the window has closed; the coins have been given by then either way.
    if (this.isOpen) this.Hide();
  }
}
