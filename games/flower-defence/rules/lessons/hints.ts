import type { BuyPlant } from '../../player/buy-plant';
import { GameDef } from '../../shell/game-def';
import { TimeBindType } from '../../shell/time-mgr';
import type { Battle } from '../battle';
import { GetMinLevelPlantInView, GetTwoCanMergePlant } from '../board/hints';
import type { BossResult } from '../boss-result';
import type { Plant } from '../plant';
import { ExtraGuideType, type GuideMgr } from './guide-mgr';

/** What a finger shows by itself. */
export type Hint =
  /** Two plants that can become one. */
  | { readonly kind: 'merge'; readonly from: Plant; readonly to: Plant }
  /** The buy button. */
  | { readonly kind: 'buy' }
  /** The way of this plant into the bin. */
  | { readonly kind: 'bin'; readonly from: Plant }
  /** The empty plot of the fire hydrant. */
  | { readonly kind: 'hydrant' };

/** Seconds without a touch. */
const IDLE = 5;

/** Below this plant there is nothing to throw away, and no need to point at the button. */
const SKILLED = 3;

const SHOWN_MS = { merge: 6000, buy: 5000, bin: 6000, hydrant: 5000 } as const;
/** The hydrant's hint comes again after this at the earliest. */
const HYDRANT_MS = 10_000;

/** A finger that helps after some seconds without a touch. Any touch takes it away. */
export class Hints {
  /** The one on show. */
  hint: Hint | null = null;
  private idle = 0;
  /** Nothing more until the next touch: another finger shows the same. */
  private isWaiting = false;
  private hasShownHydrant = false;

  constructor(
    private readonly parts: Battle,
    private readonly guide: GuideMgr,
    private readonly buying: BuyPlant,
    private readonly bossResult: BossResult,
  ) {}

  init(): void {
    const { enemies, timer } = this.parts;
    enemies.nearHydrant.on(this, () => this.showGuideInFireHydrant());
    timer.addTimeEvent(1000, TimeBindType.Loop, this.count, this);
    timer.addTimeEvent(0, TimeBindType.Loop, this.watch, this);
  }

  /** Called at each touch. */
  onOverGuide(): void {
    this.idle = 0;
    this.isWaiting = false;
    if (this.hint?.kind !== 'hydrant') this.hide();
  }

  /** A zombie comes past the fire hydrant. */
  showGuideInFireHydrant(): void {
    const { board, engine, gameMgr } = this.parts;
    const isNeeded =
      gameMgr.level >= GameDef.Batter_Special1_Level &&
      !this.guide.CheckExtraGudieByType(ExtraGuideType.FireHydrant) &&
      !board.plantMap[GameDef.Special_Map_Index1]!.plant;
    if (!isNeeded || this.hasShownHydrant) return;
    this.hasShownHydrant = true;
    this.show({ kind: 'hydrant' });
    engine.timers.after(this, HYDRANT_MS, () => {
      this.hasShownHydrant = false;
    });
  }

  private count(): void {
    const { gameMgr } = this.parts;
    if (this.guide.IsGuide || this.hint || this.isWaiting || !this.isQuiet) return;
    this.idle += 1;
    if (this.idle < IDLE || gameMgr.IsPause) return;
    this.idle = 0;
    const hint = this.next();
    if (hint) this.show(hint);
  }

  /** A hint goes as soon as it can't be followed. */
  private watch(): void {
    if (this.hint && (!this.isQuiet || this.parts.gameMgr.IsPause)) this.hide();
  }

  /** No window is open, no plant is held, and no treasure zombie walks by: that one has a hand of its own. */
  private get isQuiet(): boolean {
    const { board, gameMgr, policy, windows } = this.parts;
    const isBusy = windows.isCovered || this.bossResult.isOpen || gameMgr.isTreasure || board.DraggingPlant !== null;
    return policy.isMain() && !isBusy;
  }

  private next(): Hint | null {
    const { board, gameMgr, player } = this.parts;
    const pair = GetTwoCanMergePlant(board);
    if (pair) return { kind: 'merge', from: pair[0], to: pair[1] };
    if (player.GetMaxUnlockPlantLevel() < SKILLED) return null;
    if (!gameMgr.CheckHasEmptyGround()) {
      const from = GetMinLevelPlantInView(board);
      return from && { kind: 'bin', from };
    }
    this.isWaiting = this.buying.shownBuys > 0;
    // Without the coins the button only offers a video.
    return this.isWaiting || player.Coin < this.buying.price ? null : { kind: 'buy' };
  }

  private show(hint: Hint): void {
    this.hint = hint;
    this.parts.engine.timers.after(this, SHOWN_MS[hint.kind], () => this.hide(), { name: 'hint' });
  }

  private hide(): void {
    this.parts.engine.timers.clear(this, 'hint');
    this.hint = null;
    this.idle = 0;
  }
}
