import type { Button } from '#engine/controls/button';
import type { Engine } from '#engine/engine';
import type { Pattern } from '#engine/layout/layout';
import { Screen } from '#engine/screens/screen';
import type { Screens } from '#engine/screens/screens';
import type { Point } from '../shell/point';
import type { TankMerge } from '../tank-merge';
import { mainBox } from './pieces';
import { TapLock } from './tap-lock';

/** What every page has at hand. */
export interface Pages {
  readonly engine: Engine;
  readonly game: TankMerge;
  readonly screens: Screens;
}

/** A page or dialog, made anew each time that it opens. */
export abstract class UIBase<P extends Pattern> extends Screen<P> {
  private readonly taps = new TapLock(this);

  constructor(
    protected readonly pages: Pages,
    pattern: P,
    /** The battle stands still while it is open. */
    private readonly locksTime = false,
  ) {
    super(pages.engine, pattern);
  }

  AddUI(): void {
    this.pages.screens.show(this, 'dialog');
  }

  override opened(): void {
    if (this.locksTime) this.pages.game.time.Pause();
  }

  override closed(): void {
    if (this.locksTime) this.pages.game.time.Resume();
  }

  CloseUI(): void {
    this.pages.screens.drop(this);
  }

  /** Two taps in one moment act once; both are heard. */
  protected BandTap(button: Button, act: () => void): void {
    this.taps.bind(button, act);
  }

  /** What a page pays takes off from here, and rings. */
  protected pour(): Point {
    const { width, height } = this.engine.stage;
    this.pages.game.audio.PlaySoundByName('coins', 1);
    return { x: width / 2, y: height / 2 - 220 };
  }

  /** A reward for a video. The button shows only while there are any; the reward comes also when the page has closed. */
  protected BandVideo(button: Button, pay: () => void): void {
    const { ads } = this.pages.game;
    button.visible = ads.canPlay;
    this.BandTap(button, () => this.watch(pay));
  }

  protected watch(pay: () => void): void {
    const { ads, ui } = this.pages.game;
    ads.ShowVideoAD_KDS(pay, () => ui.UIPopTips.ShowTips('暂时没有广告'));
  }

  /** Of two buttons that stand side by side, the first one has the middle where the other one is missing. */
  protected alone(button: Button, beside: Button): void {
    if (!beside.visible) button.moveTo(mainBox());
  }
}
