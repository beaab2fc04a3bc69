import type { Button } from '#engine/controls/button';
import type { Engine } from '#engine/engine';
import type { Pattern } from '#engine/layout/layout';
import { Screen } from '#engine/screens/screen';
import type { Screens } from '#engine/screens/screens';
import { comeLate } from '#kit/moments/come-late';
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

/** A way out that was held back comes after this. */
const LATE_MS = 2000;

/** A page or dialog, made anew each time that it opens. */
export abstract class UIBase<P extends Pattern> extends Screen<P> {
  /** What comes of the page where something else closes it, as a boss fight does. */
  protected otherwise: (() => void) | undefined;
  private readonly taps = new TapLock(this);

  constructor(
    protected readonly pages: Pages,
    pattern: P,
    /** The battle stands still while it is open. */
    private readonly locksTime = false,
  ) {
    super(pages.engine, pattern);
    // A way out closes the page, unless the page wants more of it.
    const { btnBack, btnClose } = this.parts as { readonly [part: string]: Button | undefined };
    for (const way of [btnBack, btnClose]) if (way) this.BandTap(way, () => this.CloseUI());
  }

  AddUI(): void {
    this.pages.screens.show(this, 'dialog');
  }

  override opened(): void {
    if (this.locksTime) this.pages.game.time.Pause(this);
  }

  override closed(): void {
    this.pages.game.time.Resume(this);
    this.otherwise?.();
  }

  CloseUI(): void {
    this.pages.screens.drop(this);
  }

  /** Two taps in one moment act once; both are heard. */
  protected BandTap(button: Button, act: () => void): void {
    this.taps.bind(button, act);
  }

  /** Closes the page, with what comes of it. */
  protected leaving(act?: () => void): () => void {
    return () => {
      this.otherwise = undefined;
      this.CloseUI();
      act?.();
    };
  }

  /** What a page offers is seen before its plain way out. */
  protected holdBack(button: Button, ms = LATE_MS): void {
    comeLate(this, button, ms);
  }

  /** What a page pays takes off from here. */
  protected get middle(): Point {
    const { width, height } = this.engine.stage;
    return { x: width / 2, y: height / 2 - 220 };
  }

  /** The same, and it rings. */
  protected pour(): Point {
    this.pages.game.audio.PlaySoundByName('coins', 1);
    return this.middle;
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
