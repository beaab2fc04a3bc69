/*
 * Shows the shop's ledger, today's count, totals, pending amount and profits, filled in anew at
 * each opening and not changed while it stays open.
 */
import { fui_winRedDividend } from '../components/red-money';
import { type Around, WindowBase } from '../window-base';

/** The ledger of a flower shop that only exists in the game. */
export class WinRedDividend extends WindowBase<undefined, typeof fui_winRedDividend> {
  protected override readonly lasts = true;

  constructor(around: Around) {
    super(around, fui_winRedDividend);
    this.parts.dividend_form.btn_return.onTap(() => this.Hide());
  }

  override opened(): void {
    super.opened();
    const { gameMgr, own, welfare } = this.game;
    const form = this.parts.dividend_form;
    // Must come before the figures are read: the next line copies the numbers out of `own`, and a
    // later change would not reach the labels.
    welfare.ledger.refresh();
    const { today_num, total_num, yesterday_profit, old_profit } = own;
    form.today_num.text = `${today_num}`;
    form.today_totals.text = `${total_num}`;
    form.pending.text = `${welfare.ledger.pending}`;
    form.yesterday_profit.text = `${yesterday_profit.toFixed(2)}元`;
    form.old_profit.text = `${old_profit.toFixed(2)}元`;
    form.yesterday_price.text = `${gameMgr.today.red.toFixed(2)}元`;
  }
}
