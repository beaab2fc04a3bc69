import { Screen } from '#engine/screens/screen';
import type { BallRunner } from '../ball-runner';
import { EnumCurrency } from '../shell/enums';
import { GameEvent } from '../shell/game-event';
import { SoundDefine } from '../shell/sound-define';
import { UIID } from '../shell/uiid';
import { CYAN, mainBox, page, video } from './pieces';
import { onceUncovered } from './push-offer';
import { beckon, playKeys } from './widgets/key-frames';

const REVIVE_COUNTDOWN = 3;

const ReliveUI = page([
  { k: 'txt', text: '复活后加速冲刺', size: 56, fill: CYAN, box: { cy: -226, w: 660 } },
  { k: 'img', src: 'ui/ring', ghost: true, box: { cx: 0, cy: -4, w: 310, h: 310 } },
  { k: 'img', id: 'imgBall', large: /skin[1-9]/, ghost: true, box: { cx: 0, cy: -4, w: 236, h: 236 } },
  { k: 'img', id: 'imgArc', src: 'ui/ring-arc', ghost: true, box: { cx: 0, cy: -4, w: 310, h: 310 } },
  { k: 'txt', id: 'tfReviveCountdown', face: 'number', size: 180, text: '3', box: { cy: -4, w: 220 } },
  video('btnRevive', '免费复活', { ...mainBox(), b: undefined, cy: 278 }),
]);

/** After a crash: three seconds to win the ball back with a video. */
export class ReliveControl extends Screen<typeof ReliveUI> {
  private reviveCountdown = 0;

  constructor(private readonly game: BallRunner) {
    super(game.engine, ReliveUI);
    game.h5.showScreen();
    this.parts.btnRevive.onTap(() => this.onRevive());
  }

  override opened(): void {
    const { game, parts } = this;
    // Textures count from 0, icons from 1.
    parts.imgBall.src = `index/skin${game.storageData.showSkinIndex + 1}`;
    beckon(this, parts.btnRevive);
    this.doReviveCountDown();
  }

  override closed(): void {
    this.engine.sound.stop(SoundDefine.COUNTDOWN);
  }

  private doReviveCountDown(): void {
    const { engine } = this;
    this.reviveCountdown = REVIVE_COUNTDOWN;
    this.updateReviveUI();
    engine.timers.every(this, 1000, () => this.onReviveCountDown(), { name: 'countdown' });
    engine.sound.play(SoundDefine.COUNTDOWN);
  }

  private onReviveCountDown(): void {
    this.reviveCountdown -= 1;
    this.updateReviveUI();
    if (this.reviveCountdown > 0) return;
    this.stopCountDown();
    this.game.gameModule.event(GameEvent.ReliveFail);
    this.game.uiCenter.closeUI(UIID.Relive);
  }

  private stopCountDown(): void {
    this.engine.timers.clear(this, 'countdown');
    this.engine.sound.stop(SoundDefine.COUNTDOWN);
  }

  private updateReviveUI(): void {
    const { tfReviveCountdown, imgArc } = this.parts;
    tfReviveCountdown.text = String(this.reviveCountdown);
    playKeys(this, tfReviveCountdown, 'scale', '0:1 5:1.5 7:1');
    this.engine.tweens.to(imgArc, { angle: imgArc.angle + 360 }, 1000, { owner: this });
  }

  private onRevive(): void {
    this.stopCountDown();
    this.game.h5.watch(this.parts.btnRevive, {
      asker: this,
      failure: '视频播放失败，不能获得奖励',
      pay: () => onceUncovered(this.game, this, () => this.doRevive()),
      back: () => this.doReviveCountDown(),
    });
  }

  /** A video that ends late still saves the run whose result is on screen. */
  private doRevive(): void {
    const { uiCenter, gameModule, storageData } = this.game;
    const end = [UIID.Relive, UIID.Result, UIID.DiamondResult].find((id) => uiCenter.isOpen(id));
    if (!end) return;
    uiCenter.closeUI(end);
    gameModule.event(GameEvent.ReliveSucce);
    storageData.reLiveCount += 1;
    gameModule.event(GameEvent.Achieve, storageData.reLiveCount, EnumCurrency.Relive);
  }
}
