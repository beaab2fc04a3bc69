/*
 * Offers a revive while a countdown runs. If it runs out, `giveUp` reports the failure and closes
 * the dialog. A tap on the button stops it and asks for a video; a paid video leads to `doRevive`,
 * while the `back` callback starts the countdown afresh. The countdown and its sound belong
 * together, so the paths that end one also stop the other.
 */
import type { Engine } from '#engine/engine';
import { Screen } from '#engine/screens/screen';
import type { H5API } from '../platform/h5-api';
import type { StorageData } from '../player/storage-data';
import { EnumCurrency } from '../shell/enums';
import { GameEvent } from '../shell/game-event';
import type { GameModule } from '../shell/game-module';
import { SoundDefine } from '../shell/sound-define';
import { type UICenter, UIID } from '../shell/uiid';
import { CYAN, mainBox, page, video } from './pieces';
import { onceUncovered } from './push-offer';
import { countDown } from './widgets/count-down';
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
  constructor(
    engine: Engine,
    private readonly uiCenter: UICenter,
    private readonly hub: GameModule,
    private readonly record: StorageData,
    private readonly h5: H5API,
  ) {
    super(engine, ReliveUI);
    h5.showScreen();
    this.parts.btnRevive.onTap(() => this.onRevive());
  }

  override opened(): void {
    const { parts } = this;
    // Textures count from 0, icons from 1.
    parts.imgBall.src = `index/skin${this.record.showSkinIndex + 1}`;
    beckon(this, parts.btnRevive);
    this.doReviveCountDown();
    // Who is called away has the whole time again.
    this.hub.on(GameEvent.PAUSE, this, () => {
      // A pause starts the count over from 3, but only while the button can be pressed. A disabled
      // button leaves the countdown alone.
      if (parts.btnRevive.enabled) this.doReviveCountDown();
    });
  }

  override closed(): void {
    this.engine.sound.stop(SoundDefine.COUNTDOWN);
  }

  private doReviveCountDown(): void {
    const giveUp = (): void => {
      // The result that follows has a tune of its own.
      this.engine.sound.stop(SoundDefine.COUNTDOWN);
      // The failure is told before the dialog closes, the reverse of `doRevive`, which closes
      // first and then tells the success.
      this.hub.event(GameEvent.ReliveFail);
      this.uiCenter.closeUI(UIID.Relive);
    };
    countDown(this, REVIVE_COUNTDOWN, (left) => this.updateReviveUI(left), giveUp);
    this.engine.sound.play(SoundDefine.COUNTDOWN);
  }

  private updateReviveUI(left: number): void {
    const { tfReviveCountdown, imgArc } = this.parts;
    tfReviveCountdown.text = String(left);
    playKeys(this, tfReviveCountdown, 'scale', '0:1 5:1.5 7:1');
    // The turn is added to the present angle, so a count that begins in the middle of a turn goes
    // on from there without a jump.
    this.engine.tweens.to(imgArc, { angle: imgArc.angle + 360 }, 1000, { owner: this });
  }

  private onRevive(): void {
    // Left running, the countdown could reach `giveUp` and end the run while the video plays.
    this.engine.timers.clear(this, 'countdown');
    this.engine.sound.stop(SoundDefine.COUNTDOWN);
    this.h5.watch(this.parts.btnRevive, {
      asker: this,
      failure: '视频播放失败，不能获得奖励',
      // Payment alone doesn't revive. If an offer lies on top by then, the revive waits until it
      // has been closed.
      pay: () => onceUncovered(this, this.uiCenter, this.hub, () => this.doRevive()),
      back: () => this.doReviveCountDown(),
    });
  }

  /** A video that ends late still saves the run whose result is on screen. */
  private doRevive(): void {
    const { uiCenter, hub, record } = this;
    // The first open one in this order is closed: the revive dialog if it is still there,
    // otherwise a result. With none of them open there is no run to save, so nothing is told or
    // counted.
    const end = [UIID.Relive, UIID.Result, UIID.DiamondResult].find((id) => uiCenter.isOpen(id));
    if (!end) return;
    uiCenter.closeUI(end);
    hub.event(GameEvent.ReliveSucce);
    // Raised before the event, which carries the new total: the fifth revive is reported as 5.
    record.reLiveCount += 1;
    hub.event(GameEvent.Achieve, record.reLiveCount, EnumCurrency.Relive);
  }
}
