import type { Area } from '#engine/controls/area';
import type { Button } from '#engine/controls/button';
import { FigureSlot } from '#engine/controls/figure-slot';
import type { Engine } from '#engine/engine';
import type { Layout } from '#engine/layout/layout';
import { Screen } from '#engine/screens/screen';
import type { Layer, Screens } from '#engine/screens/screens';
import { glow } from '#kit/moments/glow';
import type { PlatformManager } from '../platform/platform-manager';
import type { PlayerData } from '../player/player-data';
import type { GameManager } from '../rules/game-manager';
import type { Blocker, Toasts } from '../shell/page-calls';
import type { Tables } from '../tables/tables';
import type { BattleView } from '../view/battle-view';
import type { NewbieGuide } from './guide/newbie-guide';
import type { PageName, PageNames } from './page-names';

/** Opens pages. Callers know their names, not their classes. */
interface PageOpener {
  readonly screens: Screens;
  showPage(name: PageName): void;
  /** The page itself, open or not. */
  page<N extends PageName>(name: N): PageNames[N];
  /** A page that has been open before, or null. */
  getPage<N extends PageName>(name: N): PageNames[N] | null;
  isPageVisible(name: PageName): boolean;
  isOnlyThisPageShowing(page: PageBase): boolean;
  /** For pages that open by themselves. */
  announce(open: () => void): void;
  open(page: PageBase): void;
  close(page: PageBase): void;
}

/** What pages use of the game. */
export interface Around {
  readonly engine: Engine;
  readonly pages: PageOpener;
  readonly playerData: PlayerData;
  readonly tables: Tables;
  readonly tip: Toasts;
  readonly block: Blocker;
  readonly platformManager: PlatformManager;
  readonly purse: { enter(page: PageBase): void; run(): void } | undefined;
}

/** The same for pages that lead into a battle, or teach. */
export interface AroundBattle extends Around {
  readonly gameManager: GameManager;
  readonly battleView: BattleView;
  readonly guide: NewbieGuide;
}

/** What means the same on every page that has it. */
interface CommonParts {
  readonly ImgClose?: Button;
  readonly ImgLight?: Area;
  readonly ImgStar?: Area;
}

/** Every page of the game. It is made once and keeps its state while it is closed. */
export abstract class PageBase<L extends Layout = Layout, G extends Around = Around> extends Screen<L> {
  /** Dialogs lie over the other pages and darken them; views fill the stage. */
  readonly layer: Layer = 'dialog';
  /** What the page gives for a video. */
  readonly offer?: { open(): void };

  /** `Pages` sets it. */
  pageName!: PageName;

  constructor(
    readonly game: G,
    layout: L,
  ) {
    super(game.engine, layout);
    this.common.ImgClose?.onTap(() => this.hide());
  }

  private get common(): CommonParts {
    return this.parts as object;
  }

  get visible(): boolean {
    return this.isOpen;
  }

  show(): void {
    this.game.pages.open(this);
  }

  hide(): void {
    this.game.pages.close(this);
  }

  /** Each time the page opens: it starts its timers and shows what is true now. */
  onEnable(): void {}

  /** Each time the page closes. Its timers, tweens and figures end by themselves. */
  onDisable(): void {}

  /** Another page has closed. What was won there may show here. */
  onOtherPageHide(): void {}

  /** The player was away for long: tasks, spins and free uses may have begun anew. */
  onComeBack(): void {}

  /** This page is the only one left on the stage, toasts and the blocker aside. */
  onOtherPageAllHide(): void {}

  override opened(): void {
    const { ImgLight, ImgStar } = this.common;
    this.game.purse?.enter(this);
    this.offer?.open();
    if (ImgLight) glow(this, ImgLight, ImgStar);
    this.onEnable();
  }

  override closed(): void {
    this.onDisable();
  }

  /** A page that fades takes its figures along. */
  override gone(): void {
    for (const part of Object.values<unknown>(this.parts)) if (part instanceof FigureSlot) part.figure = null;
  }
}
