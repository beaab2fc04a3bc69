/*
 * Shows what a run has brought, a score or diamonds, and offers another run or the way back. Both
 * screens share one layout and its two buttons; each fills in the texts when opened. The amount
 * comes from an open parameter on the game, which has to be set before opening and is zeroed on
 * closing.
 */
import { layout } from '#engine/layout/layout';
import { Screen } from '#engine/screens/screen';
import { SoundDefine } from '../config/sound-define';
import { UIID } from '../config/uiid';
import { GameEvent } from '../flow/game-event';
import type { BallRunner } from '../game';

const ResultUI = layout({
  size: [750, 1334],
  root: [
    { k: 'txt', id: 'tfTitle', size: 46, box: { cy: -300, h: 60 } },
    { k: 'txt', id: 'tfScore', face: 'number', size: 150, fill: '#ffd12d', box: { cy: -180, h: 180 } },
    { k: 'txt', id: 'tfRecord', size: 34, box: { cy: -60, h: 50 } },
    { k: 'btn', id: 'btnRestart', skin: 'gold', label: '再来一局', size: 50, box: { b: 290, w: 400, h: 130 } },
    { k: 'btn', id: 'btnBack', skin: 'quiet', label: '返回', size: 34, box: { b: 170, w: 240, h: 90 } },
  ],
});

/** How a run has ended, and once more. */
abstract class RunResult extends Screen<typeof ResultUI> {
  /**
   * The id has to be the one this screen is opened under, since both buttons close by it.
   */
  constructor(
    protected readonly game: BallRunner,
    id: UIID,
  ) {
    super(game.engine, ResultUI);
    const { gameModule, uiCenter, engine } = game;
    this.parts.btnRestart.onTap(() => {
      engine.sound.music(SoundDefine.BGM_GAME);
      // The event goes out before the screen is told to close, so the amount is not yet zeroed by
      // closed() at that point.
      gameModule.event(GameEvent.START_AGAIN);
      uiCenter.closeUI(id);
    });
    this.parts.btnBack.onTap(() => {
      gameModule.event(GameEvent.BACK);
      uiCenter.closeUI(id);
    });
  }
}

export class ResultControl extends RunResult {
  constructor(game: BallRunner) {
    super(game, UIID.Result);
  }

  override opened(): void {
    const { storageData, owed, gameModule, resultOpenParam, engine } = this.game;
    const { score } = resultOpenParam;
    gameModule.event(GameEvent.GAME_OVER, score);
    // Only a higher score counts: with a record of 30, a run of 30 changes nothing and plays no
    // sound, while 31 is stored and shown below as the new record.
    if (score > storageData.record) {
      storageData.record = score;
      engine.timers.after(this, 300, () => engine.sound.play(SoundDefine.BEST));
    }
    owed.settled();
    this.parts.tfTitle.text = '超过的玩家';
    this.parts.tfScore.text = String(score);
    this.parts.tfRecord.text = `最高纪录 ${storageData.record}`;
  }

  override closed(): void {
    this.game.resultOpenParam.score = 0;
  }
}

export class DiamondResultControl extends RunResult {
  constructor(game: BallRunner) {
    super(game, UIID.DiamondResult);
  }

  override opened(): void {
    const { storageData, owed, diamondResultOpenParam } = this.game;
    // Opening is what pays out, so a second opening with the same amount would pay twice; closed()
    // zeroes it. With 120 owned and 15 won, the last line shows 135.
    storageData.diamond += diamondResultOpenParam.Diamond;
    owed.settled();
    this.parts.tfTitle.text = '获得钻石';
    this.parts.tfScore.text = String(diamondResultOpenParam.Diamond);
    this.parts.tfRecord.text = `共有 ${storageData.diamond}`;
  }

  override closed(): void {
    this.game.diamondResultOpenParam.Diamond = 0;
  }
}
