/*
 * Shows the balance beside a row of amounts and lets the player ask for one. Opening reports the
 * purse, chooses the first amount not yet taken and writes the sum, which is written again when a
 * red packet arrives. The choice sets the state of the tiles and the button, and ask() later sends
 * that choice by number.
 */
import { WithdrawConfig } from '../../tables/records';
import { fui_winExtractRed } from '../components/red-money';
import { type Around, WindowBase } from '../window-base';

export type { Around } from '../window-base';

/** Below this many yuan a tile shows a larger figure than it asks for. */
const SMALL = 5;

/** The purse. Its money is play money: it is never paid out, and the page says so. */
export class WinExtractRed extends WindowBase<undefined, typeof fui_winExtractRed> {
  protected override readonly lasts = true;
  private chosen = 0;
  private isWaiting = false;

  constructor(around: Around) {
    super(around, fui_winExtractRed);
    const { btn_immediately_receive, btn_return } = this.form;
    btn_return.onTap(() => this.Hide());
    btn_immediately_receive.onTap(() => this.ask());
    for (const [index, { tile, row }] of this.tiles.entries()) {
      const yuan = row.Withdrawnum / 100;
      // A row of 3 is 0.03 yuan and shows 1000 * 0.03 + 50 = 80; a row of 500 is 5 yuan and shows
      // 5.
      const shown = yuan < SMALL ? 1000 * yuan + 50 : yuan;
      tile.exchange_text.text = `${shown}元`;
      tile.doc_text.text = `兑换:${shown}奖金`;
      tile.c2.page = index < 3 ? index + 1 : 0;
      tile.onTap(() => this.choose(index));
    }
    this.game.events.on('UI_GET_REDPACKET', this, this.count);
  }

  override opened(): void {
    super.opened();
    const { gameMgr, player, redService } = this.game;
    redService.report(player.RedMoney, gameMgr.level);
    // When all are taken findIndex gives -1, and the first tile is chosen instead.
    const open = this.tiles.findIndex((_, index) => !this.isTaken(index));
    this.choose(Math.max(0, open));
    this.count();
  }

  protected get form() {
    return this.parts.extract_form;
  }

  private get tiles() {
    const { form } = this;
    return this.game.config.GetDataList(WithdrawConfig).map((row, index) => ({
      row,
      tile: form[`extractText_${index}` as 'extractText_0'],
    }));
  }

  private count(): void {
    this.form.red_text.text = `${this.game.player.balance.toFixed(2)}元`;
  }

  /** Nothing here marks an amount as paid out; an old save may. */
  private isTaken(index: number): boolean {
    // The save counts amounts from 1, the tiles from 0.
    return this.game.own.red_extract[index + 1] === 1;
  }

  protected choose(chosen: number): void {
    this.chosen = chosen;
    for (const [index, { tile, row }] of this.tiles.entries()) {
      const isTaken = this.isTaken(index);
      tile.c1.page = isTaken ? 2 : Number(index === chosen);
      tile.enabled = !isTaken;
      if (index !== chosen) continue;
      // Compared in whole hundredths: 100 * 0.29 is slightly less than 29 in floating point and
      // would miss a row of 29 without the rounding.
      const isEnough = row.Withdrawnum <= Math.round(100 * this.game.player.RedMoney);
      this.form.btn_immediately_receive.c1.page = Number(isEnough);
      this.form.btn_immediately_receive.enabled = isEnough;
    }
  }

  private async ask(): Promise<void> {
    const { notice, redService } = this.game;
    if (!redService.isThere) {
      notice.show('游戏币不能提现');
      return;
    }
    // One request at a time; further taps are dropped until it has ended.
    if (this.isWaiting) return;
    this.isWaiting = true;
    try {
      await redService.draw(this.chosen + 1);
      notice.show('提取条件未达成');
    } catch {
      // No answer came: the player may ask again.
    } finally {
      this.isWaiting = false;
    }
  }
}
