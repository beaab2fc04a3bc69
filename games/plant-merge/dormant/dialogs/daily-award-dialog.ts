/*
 * Gives the page its invitation places and takes one on request. The rows are read afresh each
 * time, so after a take the changed signal is enough to show the new state.
 */
import type { DailySlot } from '../../player/user-data';
import { Dialog } from '../../rules/dialogs/dialog';
import { getDailyInfos, takeDaily } from '../daily-invites';

/** Diamonds for friends who came today. */
export class DailyAwardDialog extends Dialog {
  get rows(): readonly DailySlot[] {
    return getDailyInfos(this.game.gameData);
  }

  take(place: DailySlot): void {
    takeDaily(this.game.gameData, place);
    this.game.layers.changed.send(this);
  }
}
