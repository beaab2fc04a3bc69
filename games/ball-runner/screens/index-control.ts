/*
 * Shows the best score so far and starts a normal race on a tap. The record is read afresh at each
 * opening, while the tap handler is bound once, in the constructor.
 */
import { layout } from '#engine/layout/layout';
import { Screen } from '#engine/screens/screen';
import { EnumLvModel } from '../config/enums';
import { GameEvent } from '../flow/game-event';
import type { BallRunner } from '../game';

const IndexViewUI = layout({
  size: [750, 1334],
  root: [
    { k: 'txt', id: 'tfRecord', size: 36, box: { t: 110, h: 50 } },
    { k: 'btn', id: 'btnStart', skin: 'gold', label: '开始', size: 56, box: { b: 150, w: 400, h: 140 } },
  ],
});

/** Home: one button that enters a race. */
export class IndexControl extends Screen<typeof IndexViewUI> {
  override readonly entrance = 'none';

  constructor(private readonly game: BallRunner) {
    super(game.engine, IndexViewUI);
    this.parts.btnStart.onTap(() => {
      // Set before the event goes out, so whoever handles ENTER_GAME already finds the normal
      // mode.
      game.gameModule.lvModel = EnumLvModel.Normal;
      game.gameModule.event(GameEvent.ENTER_GAME);
    });
  }

  override opened(): void {
    const { record } = this.game.storageData;
    // A record of 0 leaves the line empty.
    this.parts.tfRecord.text = record > 0 ? `最高纪录 ${record}` : '';
  }
}
