import { places } from '../tables/places';
import type { GBattle } from './g-battle';
import type { World } from './world';

export type BoxKind = 'plain' | 'high' | 'advert';

/** Seconds until a box opens by itself. */
const OPENS_S = 10;
export const FALL_MS = 1000;
const FALLS_FROM = -100;

/** The level in a box that names none. */
export const boxLevel = (highestTank: number): number => Math.ceil(Math.max((highestTank - 1) / 3, 1));

/** A box on the bench that becomes a plant. */
export class GRewardBox {
  /** Its upper left corner, seen from the deck's. */
  readonly x: number;
  y: number;
  /** It lies on its place and can be tapped. */
  hasLanded = false;
  readonly openTankLv: number;
  private isOpen = false;

  constructor(
    private readonly battle: GBattle,
    private readonly world: World,
    readonly slotIdx: number,
    readonly kind: BoxKind,
    /** Set for prizes; otherwise it follows the player's best plant. */
    readonly fixedLevel?: number,
  ) {
    this.x = places[slotIdx]!.x;
    this.y = FALLS_FROM - battle.deckY;
    this.openTankLv = (fixedLevel ?? boxLevel(world.data.role.highestTank)) + (kind === 'high' ? 1 : 0);
    if (kind !== 'advert') battle.delays.RunDelay(OPENS_S, this.OnClick, this);
  }

  /** The plant takes the box's place, which never stands empty in between. */
  OnClick(): void {
    const { battle, world, kind } = this;
    if (this.isOpen) return;
    this.isOpen = true;
    battle.delays.ClearDelay(this.OnClick, this);
    world.engine.tweens.clear(this);
    if (kind === 'advert') world.ui.UIADBox.Show(() => battle.boxes.addForVideo());
    battle.boxes.remove(this);
    battle.CreateTank(this.slotIdx, this.openTankLv);
    world.audio.PlaySoundByName('points4_m4a', 0.8);
  }
}
