/*
 * Lists the sets of cards, how much of each the player owns, and a button to claim a complete one.
 * `fill` takes the sorted sets from `cardBooks`, and the list then asks for the height and the
 * content of each row by its index in them. Claiming goes to `cardBooks` and opens the window that
 * celebrates the set. The list is filled again when the books change while the window is open.
 */
import type { CardBuffType } from '../../../player/buffs';
import { BookState } from '../../cards/card-books';
import { fui_render_handbook, fui_wingardenhandbook } from '../../components/garden-cards';
import type { PlantsBookRow } from '../../tables/rows';
import { type Around, RoomWindow } from '../room-window';
import { showCard } from './win-card';

/** So many cards stand side by side. */
const IN_ROW = 3;
const PITCH = 264;
const SECOND_ROW = 176;

/** Sets of cards that improve the battle once they are complete. */
export class WinGardenHandbook extends RoomWindow<undefined, typeof fui_wingardenhandbook> {
  /**
   * The list's callbacks index into this, so it must be set before `setCount` and match that
   * count.
   */
  private books: readonly PlantsBookRow[] = [];

  constructor(around: Around) {
    super(around, fui_wingardenhandbook);
    const { btn_close, list } = this.parts.cpt;
    btn_close.onTap(() => this.Hide());
    // A set of 3 cards takes a row 264 high, one of 4 or more takes 264 + 176 = 440.
    const isLong = (index: number): boolean => this.books[index]!.PlantsLevel.length > IN_ROW;
    list.show(
      fui_render_handbook,
      0,
      ({ parts }, index) => this.render(parts, this.books[index]!),
      (index) => PITCH + (isLong(index) ? SECOND_ROW : 0),
    );
    this.game.events.on('ON_CARD_BOOK_UPDATE', this, () => this.isOpen && this.fill());
  }

  override Show(): void {
    super.Show(undefined);
    this.fill();
    // Each opening starts at the top of the list.
    this.parts.cpt.list.offset = 0;
  }

  private fill(): void {
    this.books = this.rooms.cardBooks.getSortBooks();
    this.parts.cpt.list.setCount(this.books.length);
  }

  private render(cell: fui_render_handbook, { Buff, ID, Multiple, Name, PlantsLevel }: PlantsBookRow): void {
    const { cardBooks, cards, garden } = this.rooms;
    const state = cardBooks.getBookActive(ID);
    cell.c1.page = Number(PlantsLevel.length > IN_ROW);
    cell.c2.page = Number(state === BookState.Claimed);
    cell.label_name.text = Name;
    cell.label_tips.text = `组合：${garden.getBuffText({ key: Buff as CardBuffType, value: Multiple })}`;
    cell.btn_active.enabled = state === BookState.Complete;
    const owned = PlantsLevel.filter((level) => cards.getCard(level)).length;
    // Owning 2 cards of a set of 3 shows 2/3; a complete or claimed set shows the word for
    // claiming.
    cell.btn_active.text = state === BookState.Incomplete ? `${owned}/${PlantsLevel.length}` : '领取';
    cell.btn_active.onTap(() => this.claim(ID));
    const items = [cell.item_0, cell.item_1, cell.item_2, cell.item_3, cell.item_4, cell.item_5];
    for (const [index, item] of items.entries()) {
      const { n2: card } = item;
      const level = PlantsLevel[index];
      // A cell has six places; those beyond the set's last card are hidden and get no card.
      item.visible = level !== undefined;
      if (level === undefined) continue;
      const isDark = !cards.getCard(level);
      showCard(this.engine, this.rooms, item.plant_parent, level, { hasStars: false, isDark });
      // Marks the ends of the rows: in a set of 5 these are index 2 and index 4.
      item.c1.page = Number(index === IN_ROW - 1 || index === PlantsLevel.length - 1);
      card.onTap(() => this.view.showWindow('WinShopCardInfo', level));
    }
  }

  private claim(id: number): void {
    // The claim is made before the next window opens, so it doesn't depend on what the player does
    // there.
    this.rooms.cardBooks.bookActive(id);
    this.view.showWindow('WinHandBookActive', id);
  }
}
