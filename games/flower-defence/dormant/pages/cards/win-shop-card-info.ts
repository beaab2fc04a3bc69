/*
 * Shows one card by its level, with a line for each star and the number of spare copies. `Show`
 * reads everything anew from the rooms, and the texts come from `introduce` and `starText`, so the
 * window holds no state of its own.
 */
import { fui_wincardinfo } from '../../components/garden-cards';
import { type Around, RoomWindow } from '../room-window';
import { introduce, starText } from './card-texts';
import { showCard } from './win-card';

/** A card that the player may not have yet, and what each of its stars gives. */
export class WinShopCardInfo extends RoomWindow<number, typeof fui_wincardinfo> {
  constructor(around: Around) {
    super(around, fui_wincardinfo);
    for (const button of [this.parts.btn_close, this.parts.btn_ok]) button.onTap(() => this.Hide());
  }

  override Show(level: number): void {
    super.Show(level);
    const { engine, parts, rooms } = this;
    const row = rooms.cards.getCardConfig(level);
    if (!row) return;
    showCard(engine, rooms, parts.plant_parent, level);
    parts.label_star.text = [1, 2, 3, 4, 5].map((star) => starText(rooms, row, star)).join('\n');
    // A card that the player doesn't own counts 0 spare ones.
    parts.label_count.text = `多余卡牌：${rooms.cards.getCard(level)?.count ?? 0}`;
    introduce(parts, row);
  }
}
