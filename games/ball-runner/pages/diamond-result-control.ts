/*
 * Shows what a diamond run has earned and pays it. The sum is copied from the shared open
 * parameter when the screen is made, because `closed` sets that parameter to 0 while a late video
 * may still need the amount. Both buttons lead to `settle`, which pays and goes home; only a video
 * that ends after closing adds to the record directly.
 */
import { Screen } from '#engine/screens/screen';
import type { BallRunner } from '../ball-runner';
import { GameEvent } from '../shell/game-event';
import { UIID } from '../shell/uiid';
import { double, gold, main, moment, page, rays } from './pieces';
import { pushOffer, showResult } from './push-offer';
import { playKeys, turnLight } from './widgets/key-frames';
import { WinRibbon } from './widgets/win-ribbon';

const DiamondResultUI = page([
  rays(-60),
  moment([
    { k: 'txt', id: 'tfDiamonds', size: 100, shine: gold, box: { cy: -290, w: 660 } },
    { k: 'img', id: 'imgCup', src: 'game/img_diamondCup', box: { cx: 0, cy: 30, w: 400, h: 400 } },
  ]),
  double('tfMoreDiamonds'),
  main('btnGet', 'gold', '领取奖励'),
]);

/** The end of a diamond run. The diamonds fly to their counter at home, once or twice as many for a video. */
export class DiamondResultControl extends Screen<typeof DiamondResultUI> {
  private readonly diamonds: number;

  constructor(private readonly game: BallRunner) {
    super(game.engine, DiamondResultUI);
    this.diamonds = game.diamondResultOpenParam.Diamond;
    this.parts.btnGet.onTap(() => this.settle(this.diamonds));
    this.parts.btnMoreGet.onTap(() => this.onMoreGet());
  }

  override opened(): void {
    const { game, parts, engine, diamonds } = this;
    parts.btnMoreGet.visible = game.h5.canPlayAd();
    parts.tfDiamonds.text = `获得钻石:${diamonds}`;
    parts['btnMoreGet/tfMoreDiamonds'].text = String(2 * diamonds);
    turnLight(this, parts.imgLight);
    engine.later.call(this, () => {
      if (game.h5.canPlayAd()) pushOffer(game);
      showResult(game, this, () => this.playResult());
    });
  }

  override closed(): void {
    this.game.diamondResultOpenParam.Diamond = 0;
  }

  private playResult(): void {
    const { parts, engine } = this;
    // Each key is a time and a value: the cup grows from 0 past its size to 1.1, dips to 0.9 and
    // rests at 1.
    playKeys(this, parts.imgCup, 'scale', '0:0 5:1.1 6:0.9 7:1');
    playKeys(this, parts.imgLight, 'scale', '0:0 5:1');
    // The video button fades in between keys 7 and 10, the plain one only after it, from 10 to 18.
    playKeys(this, parts.btnMoreGet, 'alpha', '0:0 7:0 10:1');
    playKeys(this, parts.btnGet, 'alpha', '0:0 10:0 18:1');
    engine.timers.after(this, 500, () => WinRibbon.playRibbon(engine, 40, this.root));
  }

  private onMoreGet(): void {
    const { diamonds, game } = this;
    game.h5.watch(this.parts.btnMoreGet, {
      asker: this,
      failure: '视频播放失败，不能获得奖励',
      // For 35 diamonds, an open screen settles 70; a closed one has already paid 35, so 35 more
      // are added.
      pay: () => {
        if (this.isOpen) this.settle(2 * diamonds);
        // The plain amount was taken meanwhile: here is the other half.
        else game.storageData.diamond += diamonds;
      },
    });
  }

  /** Home opens first, so that the player sees the diamonds arrive. */
  private settle(diamonds: number): void {
    const { gameModule, storageData, owed, uiCenter } = this.game;
    gameModule.event(GameEvent.BACK);
    storageData.diamond += diamonds;
    // Clears the debt once the sum is in the record; otherwise the next start would pay it again.
    owed.settled();
    uiCenter.closeUI(UIID.DiamondResult);
  }
}
