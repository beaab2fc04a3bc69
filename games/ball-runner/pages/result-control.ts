/*
 * Shows the score of a finished race, raises the record and offers a gift that becomes ready with
 * time. `opened` settles the record and fills the texts at once, but the moving in waits for a
 * later call, in which `pushOffer` may first lay an offer on top. `playResult` runs when none
 * covers the result any more. The score comes in through `game.resultOpenParam` and is set back on
 * closing, and both ways out go through `leave`.
 */
import { Screen } from '#engine/screens/screen';
import type { BallRunner } from '../ball-runner';
import { GameEvent } from '../shell/game-event';
import { timeToHours, timeToMinutes } from '../shell/number-texts';
import { SoundDefine } from '../shell/sound-define';
import { UIID } from '../shell/uiid';
import { CYAN, close, gold, main, moment, page, rays, soft } from './pieces';
import { pushOffer, showResult } from './push-offer';
import { playKeys, turnLight } from './widgets/key-frames';
import { WinRibbon } from './widgets/win-ribbon';

const HOUR = 3_600_000;

const GameResultUI = page([
  rays(-170),
  moment([
    { k: 'img', id: 'imgCup', src: 'game/img_cup', box: { cx: 0, cy: 170, w: 330, h: 330 } },
    { k: 'img', id: 'imgNewRecord', src: 'game/img_best', hidden: true, box: { cx: 0, cy: -364, w: 390, h: 160 } },
    { k: 'txt', text: '超过的玩家', size: 38, ...soft, box: { cy: -260, w: 400 } },
    { k: 'txt', id: 'tfFinalScore', face: 'number', size: 170, shine: gold, box: { cy: -146, w: 640 } },
    { k: 'txt', id: 'tfBestScore', size: 40, fill: CYAN, box: { cy: -34, w: 560 } },
  ]),
  {
    k: 'btn',
    id: 'btnOnline',
    skin: 'video',
    box: { cx: 0, b: 362, w: 470, h: 122 },
    kids: [
      { k: 'txt', id: 'boxReady', text: '免费礼物已准备好', size: 38, box: { l: 112, r: 18, cy: -6 } },
      {
        k: 'grp',
        id: 'boxNotReady',
        box: { l: 0, r: 0, t: 0, b: 0 },
        kids: [
          { k: 'txt', text: '免费礼物还没准备好', size: 30, box: { l: 20, r: 20, cy: -28 } },
          { k: 'num', id: 'tfCoundDown', size: 42, box: { cy: 20, w: 200 } },
        ],
      },
    ],
  },
  main('btnRestart', 'gold', '再来一局'),
  close('btnBack'),
]);

/** The end of a race: the score, the record, a gift for staying, and once more. */
export class ResultControl extends Screen<typeof GameResultUI> {
  constructor(private readonly game: BallRunner) {
    super(game.engine, GameResultUI);
    const { parts } = this;
    parts.btnBack.onTap(() => this.leave(GameEvent.BACK));
    parts.btnRestart.onTap(() => {
      game.engine.sound.music(SoundDefine.BGM_GAME);
      this.leave(GameEvent.START_AGAIN);
    });
    parts.btnOnline.onTap(() => this.onOnline());
  }

  override opened(): void {
    const { game, parts, engine } = this;
    const { storageData, owed, gameModule, h5, calendar } = game;
    const { score } = game.resultOpenParam;
    parts.tfFinalScore.text = String(score);
    // `setGiftInfo` can still hide the button further down, but it doesn't bring it back when
    // there is no video.
    parts.btnOnline.visible = h5.canPlayAd();
    gameModule.event(GameEvent.GAME_OVER, score);
    // This has to come before the record is raised on the next line, after which the score could
    // no longer be greater. A tie is no record: 7 against 7 shows neither the light nor the badge.
    parts.imgLight.visible = parts.imgNewRecord.visible = score > storageData.record;
    storageData.record = Math.max(score, storageData.record);
    owed.settled();
    parts.tfBestScore.text = `最佳记录：${storageData.record}`;
    turnLight(this, parts.imgLight);
    // Only now: a gift that is offered before midnight is still there after it.
    if (calendar.isNewDay) calendar.start();
    this.setGiftInfo();
    engine.later.call(this, () => {
      // The offer must be opened first. `showResult` looks at what is open at that moment and
      // would otherwise move the result in at once, only to have it covered.
      pushOffer(game);
      showResult(game, this, () => this.playResult());
    });
  }

  override closed(): void {
    // The object outlives this screen, so the score would otherwise be carried into the next
    // opening.
    this.game.resultOpenParam.score = 0;
  }

  private leave(how: typeof GameEvent.BACK | typeof GameEvent.START_AGAIN): void {
    // Listeners that run at once still find the result open.
    this.game.gameModule.event(how);
    this.game.uiCenter.closeUI(UIID.Result);
  }

  private celebrate(): void {
    const { engine } = this;
    engine.timers.after(this, 300, () => {
      // Two tunes at once would be a noise.
      engine.sound.stop(SoundDefine.RESULT);
      engine.sound.play(SoundDefine.BEST);
    });
    WinRibbon.playRibbon(engine, 20, this.root);
  }

  private playResult(): void {
    const { parts } = this;
    // The badge keeps the answer from `opened`. The stored record can't give it any more, since it
    // already includes this score.
    if (parts.imgNewRecord.visible) this.celebrate();
    playKeys(this, parts.imgCup, 'scale', '0:0 5:1.1 6:0.9 7:1');
    playKeys(this, parts.imgLight, 'scale', '0:0 5:1');
    // A key is a time and a value. The texts stay at 0 until 5, when the cup is at its largest,
    // and reach full size at 7 together with it.
    for (const text of [parts.tfBestScore, parts.tfFinalScore]) playKeys(this, text, 'scale', '0:0 5:0 7:1');
    // The badge waits until 7, then shrinks from 2 to 0.9 by 9 while the alpha below rises to 1,
    // so it seems to be stamped on.
    playKeys(this, parts.imgNewRecord, 'scale', '0:2 7:2 9:0.9 10:1');
    playKeys(this, parts.imgNewRecord, 'alpha', '0:0 7:0 9:1');
    playKeys(this, parts.btnOnline, 'alpha', '0:0 7:0 10:1');
    playKeys(this, parts.btnBack, 'alpha', '0:0 9:0 11:1');
    // The buttons are fully there one after another, at 10, 11 and 12, with the restart last.
    playKeys(this, parts.btnRestart, 'alpha', '0:0 10:0 12:1');
  }

  /** The gift button says whether the next gift is ready, or how long it takes. */
  private setGiftInfo(): void {
    const { parts, game, engine } = this;
    const next = game.onlineGift.next();
    if (!next) {
      parts.btnOnline.visible = false;
      return;
    }
    // The first of the seconds left is already running.
    const left = next.wait - 999;
    // A wait of 999 ms or less counts as ready. A wait of 60,500 ms leaves 59,501 to show.
    const isReady = left <= 0;
    parts.btnOnline.enabled = isReady;
    parts['btnOnline/boxReady'].visible = isReady;
    parts['btnOnline/boxNotReady'].visible = !isReady;
    if (isReady) return;
    // Exactly one hour left already takes the form with hours.
    parts['btnOnline/boxNotReady/tfCoundDown'].text = left < HOUR ? timeToMinutes(left) : timeToHours(left);
    // The method arms itself again only while a gift is still waiting; the ready and the empty
    // case have returned above.
    engine.timers.after(this, 1000, () => this.setGiftInfo(), { name: 'gift' });
  }

  private onOnline(): void {
    const { h5, onlineGift, awards } = this.game;
    h5.watch(this.parts.btnOnline, {
      asker: this,
      failure: '视频播放失败，不能获得奖励',
      pay: () => {
        // The gift is taken on payment and not on the tap, so a video that fails doesn't use it
        // up.
        const gift = onlineGift.take();
        if (gift) awards.give(gift.type, gift.param);
        // The video may end after the result has closed. The award is given all the same, and only
        // the button is left alone.
        if (this.isOpen) this.parts.btnOnline.visible = false;
      },
    });
  }
}
