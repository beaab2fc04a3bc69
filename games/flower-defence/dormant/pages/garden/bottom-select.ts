/*
 * Fills the garden's shelf with either the player's cards or the things to put up, under one row
 * of tabs. `setView` chooses the shelf, and `refresh` works out both lists and gives the counts to
 * the controls, whose rows are then drawn by index. Taps go to `garden` and `cards`, and events
 * about cards, gems and the garden lead back to `refresh`. The shelf and the tab in front are the
 * state that the rest follows from.
 */
import type { Engine } from '#engine/engine';
import type { DressRow } from '../../../tables/rows';
import type { PlantCard } from '../../cards/plant-cards';
import {
  fui_BottomCardTap,
  fui_BottomListCard,
  fui_BottomListItem,
  type fui_BottomSelect,
} from '../../components/garden-scene';
import { EGardenItemType } from '../../garden/garden-mgr';
import type { Rooms } from '../../rooms';
import { showCard } from '../cards/win-card';

/** What lies on the shelf. */
export const Shelf = { Cards: 0, Decorations: 1, Backgrounds: 2 } as const;
export type Shelf = (typeof Shelf)[keyof typeof Shelf];

const classes = ['全部', '攻击', '控制', '收益'];
const shops = ['花草', '背景'];

/** The garden's shelf: the player's cards, and what can be put up. */
export class BottomSelect {
  private shelf: Shelf = Shelf.Cards;
  /** The tab in front. */
  private filter = 0;
  /**
   * This and `rows` are what the list callbacks index into, so `refresh` sets them before it sets
   * the counts.
   */
  private cards: PlantCard[] = [];
  private rows: readonly DressRow[] = [];

  constructor(
    private readonly engine: Engine,
    private readonly rooms: Rooms,
    private readonly parts: fui_BottomSelect,
  ) {
    const { list_card, list_other, list_tap } = parts;
    const { events } = rooms.game;
    // The lists start with no rows; `setView` or one of the events below brings the first ones.
    list_tap.show(fui_BottomCardTap, 0, ({ parts: tab }, index) => this.renderTab(tab, index));
    list_card.show(fui_BottomListCard, 0, ({ parts: cell }, index) => this.renderCard(cell, this.cards[index]!));
    list_other.show(fui_BottomListItem, 0, ({ parts: cell }, index) => this.renderItem(cell, this.rows[index]!));
    for (const event of [
      'ON_CARD_UPDATE',
      'UPDATE_DIAMOND',
      'GARDEN_ADDITEM',
      'GARDEN_PUTDOWN_DECORAT',
      'GARDEN_PUTDOWN_PLANT',
      'GARDEN_RETURNPLANT',
    ] as const) {
      events.on(event, this, () => this.refresh());
    }
  }

  setView(shelf: Shelf): void {
    this.shelf = shelf;
    // Decorations and backgrounds share one row of tabs: shelf 1 has tab 0 in front, shelf 2 has
    // tab 1.
    this.filter = shelf === Shelf.Cards ? 0 : shelf - 1;
    this.parts.c1.page = shelf;
    // Another shelf starts at its beginning, not where the last one was scrolled to.
    this.parts.list_other.offset = this.parts.list_card.offset = 0;
    this.refresh();
  }

  private refresh(): void {
    const { garden } = this.rooms;
    const { empty, list_card, list_other, list_tap } = this.parts;
    const type = this.shelf === Shelf.Decorations ? EGardenItemType.Decorat : EGardenItemType.GardenBG;
    const isCards = this.shelf === Shelf.Cards;
    // The list that is not on the shelf is emptied, so its count becomes 0 below.
    this.cards = isCards ? this.ownCards() : [];
    this.rows = isCards ? [] : garden.getOrnamentListByType(type);
    list_tap.setCount((isCards ? classes : shops).length);
    list_card.setCount(this.cards.length);
    // The note about an empty shelf is for cards only.
    empty.visible = isCards && this.cards.length === 0;
    list_other.setCount(this.rows.length);
  }

  private ownCards(): PlantCard[] {
    const { cards } = this.rooms;
    // Tab 0 shows everything; for the others the index of the tab is also the number of the class.
    const own = this.filter === 0 ? cards.getUnlockCards() : cards.getUnlockCardsByClass(this.filter);
    // A copy is handed over, so sorting can't change the order of the list that `cards` gave out.
    return cards.sortCards([...own]);
  }

  private renderTab(tab: fui_BottomCardTap, index: number): void {
    const isCards = this.shelf === Shelf.Cards;
    // The tab in front has page 0, the others page 1.
    tab.c1.page = Number(index !== this.filter);
    tab.icon_text.text = (isCards ? classes : shops)[index]!;
    tab.onTap(() => {
      if (!isCards) {
        // Undoes the step in `setView`: tab 0 opens shelf 1, tab 1 opens shelf 2. For cards a tab
        // just changes the filter.
        this.setView((index + 1) as Shelf);
        return;
      }
      this.filter = index;
      this.parts.list_card.offset = 0;
      this.refresh();
    });
  }

  // Cards.

  private renderCard(cell: fui_BottomListCard, card: PlantCard): void {
    const { cards, garden } = this.rooms;
    showCard(this.engine, this.rooms, cell.card, card.id);
    cell.c1.page = Number(card.active);
    cell.redPoint.visible = cards.hasRedPoint([card]);
    cell.face.onTap(() => cards.onClickCard(card.id));
    cell.btn_put.onTap(() => {
      garden.putDownPlant(card.id);
      this.refresh();
    });
    cell.btn_back.onTap(() => this.takeBack(card.id));
  }

  private takeBack(level: number): void {
    const { game, garden } = this.rooms;
    const block = garden.getBlockByPlantID(level);
    if (!block) game.notice.show('没有可回收植物');
    else if (!garden.canRemovePlant(block)) game.notice.show('植物当前状态不可回收');
    else {
      garden.returnPlant(block);
      this.refresh();
    }
  }

  // What can be put up.

  private renderItem(cell: fui_BottomListItem, row: DressRow): void {
    const { garden } = this.rooms;
    const isBackground = row.type === EGardenItemType.GardenBG;
    // Backgrounds are not counted as stored; one counts as owned when it is in use.
    const stored = isBackground ? 0 : garden.getItemListByID_UnUse(row.ID!).length;
    const isOwned = isBackground && garden.getItemListByID_Used(row.ID!).length > 0;
    cell.iconpanel.src = `garden/${row.Icon}`;
    cell.label_name.text = row.Name!;
    // Page 2 is a background in use, page 1 something stored, page 0 the rest: three stored
    // decorations give page 1 and x3.
    cell.state.page = isOwned ? 2 : Number(stored > 0);
    cell.txt_num.text = stored > 0 ? `x${stored}` : '';
    cell.btn_Buy.txt_coin.text = `${row.Gem}`;
    cell.btn_Buy.onTap(() => this.buy(row));
    cell.btn_Put.onTap(() => garden.putDownDecorat(row));
  }

  /** The garden can't keep anything yet, so nothing is sold. */
  private buy(row: DressRow): void {
    const { notice, player } = this.rooms.game;
    // With too few gems the check itself speaks up, so the player gets one notice in either case.
    // No gems are taken.
    if (player.CheckGemEnough(row.Gem!)) notice.show('暂未开放');
  }
}
