/*
 * Sells plants and cards on two lists that share one window. The constructor fetches both lists
 * from the goods, hands each view a function that fills a row, and then shows the page asked for.
 * A check on the step timer compares whether the video plant is ready with what the rows were
 * drawn for, and redraws them on a change. Purchases go through the goods, and the lists are drawn
 * again afterwards, so the rows hold no prices or states of their own.
 */
import type { Card, Ware } from '../player/goods';
import { GUtil } from '../shell/g-util';
import { faceOf, PITCH } from './pieces';
import { portrait, SILHOUETTE } from './portrait';
import { type Pages, UIBase } from './ui-base';
import { UIShop_Cell2Skin, UIShop_CellSkin, UIShopSkin } from './ui-shop-skin';

/**
 * Keyed by card id; an id without an entry falls back to 'ui/none' in fillCard.
 */
const CARD_ICONS: Readonly<Record<number, string>> = { 1: 'icon/discount', 2: 'icon/strength' };
/** After so many taps the title says whose shop it is. */
const SECRET = 20;

/** Plants on one page, cards that last for ever on the other. */
export class UIShop extends UIBase<typeof UIShopSkin> {
  /**
   * Fetched once, in the constructor. A refresh draws the same entries again, and the cost in
   * money is asked for anew each time.
   */
  private readonly wares: readonly Ware[];
  /**
   * Row indexes in fillCard point into this list, so it is replaced before the view gets its new
   * count.
   */
  private cards: readonly Card[] = [];
  /** The plant that a video brings can be had now. */
  private isFree = false;
  /**
   * Taps on the sign since the last message.
   */
  private markNum = 0;

  constructor(pages: Pages, page: 'plants' | 'cards') {
    super(pages, UIShopSkin, true);
    const { parts } = this;
    const { ads, goods } = pages.game;
    this.wares = goods.wares(ads.canPlay);
    this.BandTap(parts.btnPage1, () => this.show('plants'));
    this.BandTap(parts.btnPage2, () => this.show('cards'));
    this.BandTap(parts.shopImg, () => this.ClickShopMark());
    this.isFree = this.hasFree;
    parts.gTanksView.show(UIShop_CellSkin, this.wares.length, (row, index) => this.fillWare(row.parts, index));
    this.cards = goods.cards;
    parts.gOthersView.show(UIShop_Cell2Skin, this.cards.length, (row, index) => this.fillCard(row.parts, index));
    this.show(page);
    this.engine.timers.everySteps(this, 1, () => this.update());
  }

  /** A free plant lies at the top, wherever that is in the list. */
  override opened(): void {
    super.opened();
    const { goods } = this.pages.game;
    if (goods.hasFree) this.parts.gTanksView.offset = PITCH * goods.cheap;
  }

  private get hasFree(): boolean {
    // Without a video plant among the wares the answer is false, so update has nothing to react
    // to.
    const ware = this.wares.find(({ way }) => way === 'video');
    return ware !== undefined && this.pages.game.goods.isVideoReady(ware.level);
  }

  private update(): void {
    const { hasFree } = this;
    // This runs on the step timer; without the early return the whole list would be redrawn each
    // time.
    if (hasFree === this.isFree) return;
    this.isFree = hasFree;
    this.parts.gTanksView.refresh();
  }

  private show(page: 'plants' | 'cards'): void {
    const { parts } = this;
    const isPlants = page === 'plants';
    parts.gTanksView.visible = isPlants;
    parts.gOthersView.visible = !isPlants;
    parts.face1.src = faceOf(isPlants);
    parts.face2.src = faceOf(!isPlants);
  }

  private fillWare(cell: UIShop_CellSkin, index: number): void {
    const { engine } = this;
    const { data, goods } = this.pages.game;
    const { level, way } = this.wares[index]!;
    const { priceStars, showAtk, showSpd } = data.allSeeds.tanks[level]!;
    // A video plant that is not ready is offered for stars instead: way 'video' with isFree false
    // becomes 'star', with the plain row and the star button. Once isFree turns true, update
    // redraws it with the bright row and the video button.
    const shown = way === 'video' && !this.isFree ? 'star' : way;
    cell.row.src = { money: 'ui/row', star: 'ui/row', video: 'ui/row-ready', locked: 'ui/row-off' }[shown];
    const figure = portrait(engine, level);
    if (shown === 'locked') figure.tint = SILHOUETTE;
    cell.tank.figure = figure;
    cell.level.text = String(level);
    // The tables hold hundredths and the bar wants a fraction: 45 becomes 0.45.
    cell.sAtk_156.value = showAtk / 100;
    cell.sSpd_156.value = showSpd / 100;
    cell.btnBuy.visible = shown === 'money';
    cell.btnVideo.visible = shown === 'video';
    // The else branch matters when a cell is filled again: a beat begun by an earlier fill has to
    // end once the video button is gone.
    if (cell.btnVideo.visible) cell.call.loop();
    else cell.call.stop();
    cell.btnStar.visible = shown === 'star';
    cell.locked.visible = shown === 'locked';
    cell.moneyCost.text = GUtil.BigNumber(data.GetTankCost(level));
    cell.starCost.text = String(priceStars);
    // Turns a purchase into a handler that also redraws the list. The check for isOpen is there
    // because a video may end after the page was closed.
    const buy = (act: () => void) => (): void => {
      act();
      if (this.isOpen) this.parts.gTanksView.refresh();
    };
    this.BandTap(
      cell.btnBuy,
      buy(() => goods.buyForMoney(level)),
    );
    this.BandTap(
      cell.btnStar,
      buy(() => goods.buyForStars(level)),
    );
    // Room is checked before the video starts, so nobody watches one for a plant that has no place
    // to go.
    this.BandTap(cell.btnVideo, () => goods.hasRoom && this.watch(buy(() => goods.giveForVideo(level))));
  }

  private fillCard(cell: UIShop_Cell2Skin, index: number): void {
    const { goods } = this.pages.game;
    const card = this.cards[index]!;
    const { id, row, state } = card;
    cell.row.src = state === 'locked' ? 'ui/row-off' : 'ui/row';
    cell.icon.src = CARD_ICONS[id] ?? 'ui/none';
    // What it adds stays in one piece.
    cell.nameAndEffect.text = `${row.name}\n${row.desc.replace('提升', '\n提升')}`;
    // Rounded down for display: 12.9 reads 12.
    cell.starCost.text = String(Math.floor(row.cost));
    cell.btnBuy.visible = state === 'next';
    cell.locked.visible = state === 'locked';
    cell.unlocked.visible = state === 'owned';
    this.BandTap(cell.btnBuy, () => {
      goods.buyCard(card);
      // Must come before setCount, since fillCard looks its card up here and would otherwise draw
      // the states from before the purchase.
      this.cards = goods.cards;
      this.parts.gOthersView.setCount(this.cards.length);
      // Plants may cost less now.
      this.parts.gTanksView.refresh();
    });
  }

  private ClickShopMark(): void {
    this.markNum += 1;
    // Taps 1 to 20 end here; the 21st shows the message and the count starts again from 0.
    if (this.markNum <= SECRET) return;
    this.markNum = 0;
    this.pages.game.ui.UIPopTips.ShowTips('Brennick');
  }
}
