/*
 * Shows the investment offers in their present state, takes the stake in gems and hands over
 * rewards. The rows are drawn by index from items, which updateItemDataList rebuilds from the
 * rules and the config table and sorts before it touches the list. That happens on opening, on
 * UPDATA_INVESTLIST and once a second by timer, so that the remaining time counts down.
 */
import { fui_InvestForm, fui_investItem } from '../../components/offers';
import { InvestmentState } from '../../offers/investment-mgr';
import { GameDef } from '../../shell/game-def';
import { getHHMMSS } from '../../shell/time-texts';
import { InvestConfigConfig } from '../../tables/records';
import type { InvestRow } from '../../tables/rows';
import { type Around, RoomWindow } from '../room-window';

/** An offer as it stands now. */
interface InvestmentItemVO {
  readonly row: InvestRow;
  readonly count: number;
  readonly state: InvestmentState;
  readonly remainTime: number;
}

const { idle, doing, reward, noCount } = InvestmentState;
const DAY = 86_400_000;

/** What has paid off comes first, what can't begin today last. */
const places: Readonly<Record<InvestmentState, number>> = { [reward]: 0, [idle]: 1, [doing]: 1, [noCount]: 2 };

/**
 * Rounds up to whole seconds first, then whole days down: 86,399,001 ms becomes 86,400,000 and
 * reads as one day, and 25 hours read as one day too.
 */
function untilThen(ms: number): string {
  const left = 1000 * Math.ceil(ms / 1000);
  return left >= DAY ? `${Math.floor(left / DAY)}天` : getHHMMSS(left);
}

/** Gems to lay out, and to get back with more. */
export class WinInvestment extends RoomWindow<undefined, typeof fui_InvestForm> {
  private items: readonly InvestmentItemVO[] = [];

  constructor(around: Around) {
    super(around, fui_InvestForm);
    const { btn_close, list_invest } = this.parts.iform;
    btn_close.onTap(() => this.Hide());
    list_invest.show(fui_investItem, 0, ({ parts }, index) => this.refreshItem(parts, this.items[index]!));
    this.game.events.on('UPDATA_INVESTLIST', this, () => this.updateItemDataList());
  }

  override Show(): void {
    super.Show(undefined);
    this.updateItemDataList();
    this.parts.iform.list_invest.offset = 0;
    this.engine.timers.every(this, 1000, () => this.updateItemDataList(), { name: 'count' });
  }

  private updateItemDataList(): void {
    const { investments } = this.rooms;
    const { list_invest } = this.parts.iform;
    const { length } = this.items;
    // Offers that are idle or doing share place 1, so among them only the shorter Time decides.
    this.items = investments
      .getInvestmentData()
      .flatMap((investment) => {
        const row = this.game.config.GetData(InvestConfigConfig, investment.id);
        // An investment without a row in the config is left out.
        if (!row) return [];
        const state = investments.getInvestmentStateByVO(investment, row);
        return { row, count: investment.count, state, remainTime: investments.remainTimeOf(investment, row) };
      })
      .sort((a, b) => places[a.state] - places[b.state] || a.row.Time - b.row.Time);
    // A row that stays keeps the finger that lies on it.
    if (length === this.items.length) list_invest.refresh();
    else list_invest.setCount(this.items.length);
  }

  private refreshItem(cell: fui_investItem, { count, remainTime, row, state }: InvestmentItemVO): void {
    cell.load_invest.src = row.Icon;
    cell.load_title.text = row.Name;
    cell.txt_cost_gem.text = `投资<font color='#D439A3'>${GameDef.Invest_Gem_UseCount}</font>钻石`;
    cell.txt_get_gem.text = `<font color='#1c91ff'>${row.Description}</font>后回报<font color='#D439A3'>${row.Gem}</font>钻石`;
    cell.txt_time.text = state === doing ? `剩余${untilThen(remainTime)}` : `(${count}/${row.Count})`;
    // The state serves as the page too, so the values of InvestmentState and the pages of the cell
    // must stay in step.
    cell.state.page = state;
    // Bound anew on each refresh, because sorting can bring another offer into this cell.
    cell.btn_invest.onTap(() => this.onBtnInvest(row.ID));
    cell.btn_can_get.onTap(() => this.rooms.investments.getRewardById(row.ID));
  }

  private onBtnInvest(id: number): void {
    const { player } = this.game;
    const { Invest_Gem_UseCount: stake } = GameDef;
    // The order matters: without enough gems investById isn't called, and if it refuses, no gems
    // are taken.
    if (player.CheckGemEnough(stake) && this.rooms.investments.investById(id)) player.Gem -= stake;
  }
}
