/*
 * Shows all plants or all zombies in one list, and a card at large for any that the player has
 * met. Both kinds are turned into the same `Entry` once, in the constructor; the page of `state`
 * then decides which of the two the list reads. A tap on a known cell sets `shown`, and gift and
 * share work on that entry until the card is closed. Both mark the handbook first and then leave
 * the payment to the reward window. When the window closes, an event tells the rest of the page
 * whether gifts are left.
 */
import { changeCompanyNumber } from '../../shell/math-utils';
import { ReportDef } from '../../shell/report-def';
import { PlantsConfigConfig, ZombieConfigConfig } from '../../tables/records';
import type { BookPlace } from '../../tables/rows';
import { putOnShow } from '../../view/on-show';
import { fui_render_item, fui_winHandbook } from '../components/handbook';
import { tie } from '../tie';
import { type Around, WindowBase } from '../window-base';

/** A plant or zombie with its card. */
interface Entry {
  /**
   * The drawing's name: `plant-3` for the plant of level 3, and the `Skin` of a zombie.
   */
  readonly figure: string;
  readonly Name: string;
  readonly Doc: string;
  readonly BookLocation: BookPlace;
  readonly BookScaleIn: BookPlace;
  /** Of a zombie: its number, and the gems for having met it. */
  readonly zombie?: { readonly id: number; readonly gems: number };
  /**
   * Plants have a level and zombies have `zombie`, never both. `isKnown` relies on this when it
   * reads the level of whatever is no zombie.
   */
  readonly level?: number;
  /** Of a plant: coins for its first share, where a host has shares. */
  readonly unlockCoin?: number;
}

/**
 * The page of `state` for zombies: `btn_achieve` is second in the list given to `tie`, counted
 * from 0.
 */
const ZOMBIES = 1;

/** All plants and zombies. Those that the player has met have a story, and zombies a gift. */
export class WinHandbook extends WindowBase<undefined, typeof fui_winHandbook> {
  private readonly plants: readonly Entry[];
  private readonly zombies: readonly Entry[];
  /**
   * The entry on the open card, undefined while there is none. `share` compares with it later, as
   * its answer may come when another card is open.
   */
  private shown: Entry | undefined;
  private readonly turn: (page: number) => void;

  constructor(around: Around) {
    super(around, fui_winHandbook);
    const { game } = this;
    const { btn_achieve, btn_close_item, btn_close_list, btn_daily, details_item, list_achieve, state } = this.parts;
    this.plants = game.config
      .GetDataList(PlantsConfigConfig)
      .map((row) => ({ ...row, figure: `plant-${row.Level}`, level: row.Level }));
    // Only zombies with `ShowType` 1 are listed. Each of them must have both book places in its
    // table row, since the map below takes them for granted; missing gems count as 0.
    const listed = game.config.GetDataList(ZombieConfigConfig).filter(({ ShowType }) => ShowType === 1);
    this.zombies = listed.map(({ Gem = 0, ID, Skin, BookLocation, BookScaleIn, ...row }) => ({
      ...row,
      figure: Skin,
      BookLocation: BookLocation!,
      BookScaleIn: BookScaleIn!,
      zombie: { id: ID, gems: Gem },
    }));
    btn_close_list.onTap(() => this.Hide());
    btn_close_item.onTap(() => this.closeDetails());
    details_item.btn_reward.onTap(() => this.onReward());
    details_item.btn_share.onTap(() => this.share());
    // `entries` is read whenever a row is drawn, not now, so the same list serves both pages.
    list_achieve.show(fui_render_item, 0, ({ parts }, index) => this.render(parts, this.entries[index]!));
    this.turn = tie([btn_daily, btn_achieve], state, () => this.list());
  }

  override Show(): void {
    // Brings the unlocked zombies up to date before `turn(0)` counts them.
    this.game.handbook.refreshZombieUnlock();
    super.Show(undefined);
    // The window may have been hidden with a card still open. Each showing starts without one, on
    // the plants.
    this.closeDetails();
    this.turn(0);
  }

  override closed(): void {
    super.closed();
    const { events, handbook } = this.game;
    events.event('REFRESHZOMBIE', handbook.IsTipsRed());
  }

  private get entries(): readonly Entry[] {
    return this.parts.state.page === ZOMBIES ? this.zombies : this.plants;
  }

  private list(): void {
    const { btn_achieve, item_list, list_achieve } = this.parts;
    const { entries } = this;
    const known = entries.filter((entry) => this.isKnown(entry)).length;
    item_list.text = `已收集 ${known}/${entries.length}`;
    btn_achieve.redPointState.page = Number(this.game.handbook.IsTipsRed());
    // The other page may be much shorter, so the list also goes back to its top.
    list_achieve.setCount(entries.length);
    list_achieve.offset = 0;
  }

  private isKnown({ level, zombie }: Entry): boolean {
    const { handbook } = this.game;
    return zombie ? handbook.isZombieUnlock(zombie.id) : handbook.isPlantUnlock(level!);
  }

  private hasGift({ zombie }: Entry): boolean {
    // A plant gets values that can't pass the test below: only zombies have gifts. A gift waits
    // while the state is 1 and the value is still 0.
    const { state, value } = zombie ? this.game.handbook.getZombieUnlock(zombie.id) : { state: 0, value: 1 };
    return state === 1 && value === 0;
  }

  private render(cell: fui_render_item, entry: Entry): void {
    const isKnown = this.isKnown(entry);
    const { BookLocation, Name, figure, level, zombie } = entry;
    const { n26: ground } = cell;
    ground.src = !isKnown ? 'page/cell-off' : zombie ? 'page/cell-zombie' : 'page/cell';
    cell.item_name.text = Name;
    // Sets what only one kind has for both kinds, so a cell that showed a zombie has no leftovers
    // when it shows a plant.
    cell.item_leve.visible = level !== undefined;
    cell.label_id.text = `${level ?? ''}`;
    cell.reward_icon.visible = this.hasGift(entry);
    cell.gems.text = `+${zombie?.gems ?? 0}`;
    putOnShow(this.engine, cell.cpt_head, figure, BookLocation, { isKnown, isStill: true });
    cell.card.onTap(() => this.clickItem(entry));
  }

  // One of them at large.

  private clickItem(entry: Entry): void {
    if (!this.isKnown(entry)) return;
    const { details_item, item_details, n22: shade } = this.parts;
    const { BookScaleIn, Doc, Name, figure, zombie } = entry;
    this.shown = entry;
    this.report(ReportDef.HANDBOOK_DETAILS);
    details_item.item_name.text = Name;
    details_item.item_doc.text = Doc;
    details_item.btn_reward.label_reward.text = `+${zombie?.gems ?? 0}`;
    // Page 0 offers the gift and page 1 doesn't, hence the negation.
    details_item.btnState.page = Number(!this.hasGift(entry));
    this.offerShare(entry);
    putOnShow(this.engine, details_item.cpt_head, figure, BookScaleIn, { isKnown: true });
    item_details.visible = shade.visible = true;
    this.game.policy.showBannerAd(true);
    this.engine.motion.play('popupIn', { panel: details_item });
  }

  private closeDetails(): void {
    const { details_item, item_details, n22: shade } = this.parts;
    this.shown = undefined;
    item_details.visible = shade.visible = false;
    this.game.policy.showBannerAd(false);
    // Takes the figure off the hidden card; `clickItem` puts a new one there each time.
    details_item.cpt_head.figure = null;
  }

  /** Only one host has shares: elsewhere nothing promises coins for one. A gift comes first, in the same place. */
  private offerShare(entry: Entry): void {
    const { platform, config } = this.game.common;
    const { btn_share } = this.parts.details_item;
    btn_share.visible = platform.isqqgame && config.safe && !this.hasGift(entry);
    // Page 0 promises coins, page 1 is a share without pay.
    btn_share.c1.page = Number(!this.paysShare(entry));
    btn_share.label_reward.text = `+${changeCompanyNumber(entry.unlockCoin ?? 0)}`;
  }

  /** The first share of each plant pays. */
  private paysShare({ level }: Entry): boolean {
    // Zombies have no level and so never pay for a share.
    return level !== undefined && this.game.handbook.getPlantUnlock(level).share === 0;
  }

  private share(): void {
    const { handbook, notice, share, windows } = this.game;
    const { shown } = this;
    if (!shown) return;
    const { level, unlockCoin: count = 0 } = shown;
    const { HANDBOOK_SHARE, HANDBOOK_SHARE_REWARD, SHARE_HANDBOOKITEM_PLANT, SHARE_HANDBOOKITEM_ZOMBIE } = ReportDef;
    // A zombie, or a plant whose share has been paid, is shared with no reward and no answer
    // awaited.
    if (level === undefined || !this.paysShare(shown)) {
      this.report(HANDBOOK_SHARE, 'star');
      share.tell(level === undefined ? SHARE_HANDBOOKITEM_ZOMBIE : SHARE_HANDBOOKITEM_PLANT);
      return;
    }
    this.report(HANDBOOK_SHARE_REWARD, 'star');
    share.forceShare({
      shareid: SHARE_HANDBOOKITEM_PLANT,
      // Runs once the share has succeeded. `takeShare` must agree before anything is shown or
      // owed, and `level`, `count` and `shown` are those of the tap, even if the player has moved
      // on to another card.
      pay: () => {
        if (!handbook.takeShare(level)) return;
        notice.show('分享成功');
        this.report(HANDBOOK_SHARE_REWARD, 'end');
        windows.showWindow('WinGetReward', { type: 'gold', count, winType: 'WinHandbook' });
        // Turns the button to the unpaid share, but only if its card is still the open one.
        if (this.shown === shown) this.offerShare(shown);
      },
      failed: () => this.report(HANDBOOK_SHARE_REWARD, 'false'),
    });
  }

  /** Marked and owed in the same step. */
  private onReward(): void {
    const { handbook, windows } = this.game;
    const { shown } = this;
    const zombie = shown?.zombie;
    // If `take` refuses, nothing is owed, so a second tap can't bring a second gift.
    if (!zombie || !handbook.take(zombie.id)) return;
    this.report(ReportDef.HANDBOOK_REWARD);
    windows.showWindow('WinGetReward', { type: 'diamond', count: zombie.gems, winType: 'WinHandbook' });
    this.parts.details_item.btnState.page = 1;
    // The gift is gone, and the share button may now appear in its place.
    this.offerShare(shown);
    // Redraws the rows to remove the gift's icon. `list` would also jump back to the top.
    this.parts.list_achieve.refresh();
    this.parts.btn_achieve.redPointState.page = Number(handbook.IsTipsRed());
  }
}
