import { mergeSteps } from '#kit/sounds/merge-steps';
import { Setting } from '../tables/game-value';
import { FIRING, PLACE_SIZE, PLACES, places } from '../tables/places';
import { GameFPS } from './delayed-calls';
import type { GBattle } from './g-battle';
import type { GTank } from './g-tank';
import { giveOrStepUp } from './step-up';
import type { World } from './world';

/** Two plants draw back by so much before they clash. */
const RUN_UP = 30;
/** Two equal plants become one of the next level: by hand, or by themselves while that was paid for. */
export class Merging {
  /** Seconds until the next merge by itself. */
  private _composeDelay = -1;

  constructor(
    private readonly battle: GBattle,
    private readonly world: World,
  ) {}

  ComposeTank(source: GTank, target: GTank): void {
    const { battle, world } = this;
    const slot = battle.GetSlotIdxByTank(target);
    const { x, y } = places[slot]!;
    const level = target.lv + 1;
    world.data.AddRefreshDataValue('Task_2', 1);
    battle.empty(battle.GetSlotIdxByTank(source));
    // Should the page close now, the new plant is in the record already.
    battle.levels[slot] = level;
    source.TweenTo(x - RUN_UP, y, () => source.TweenTo(x, y, () => source.RemoveMe()));
    target.TweenTo(x + RUN_UP, y, () =>
      target.TweenTo(x, y, () => {
        target.RemoveMe();
        battle.tanks[slot] = undefined;
        this.FreeUpTank(level, slot);
        battle.merged.send({ x: x + PLACE_SIZE / 2, y: y + PLACE_SIZE / 2 });
        world.audio.PlaySoundByName('points4_m4a', 1, mergeSteps(level));
      }),
    );
  }

  private FreeUpTank(level: number, slot: number): void {
    giveOrStepUp(this.battle, this.world, 'Compose_freeLvTick', level, (given) => this.battle.CreateTank(slot, given));
  }

  /** On the bench only, one pair at a time, and never while the player holds a plant. */
  UpdateAutoCompose(): void {
    const { battle, world } = this;
    if (this._composeDelay > 0) {
      this._composeDelay -= GameFPS;
      return;
    }
    if (battle.isTouched || world.data.GetAutoComposeDuration() <= 0) return;
    const pair = this.pair(({ lv, lockTouch }) => !lockTouch && lv < world.data.allSeeds.MaxTankLv);
    if (!pair) return;
    this.ComposeTank(battle.tanks[pair[0]]!, battle.tanks[pair[1]]!);
    this._composeDelay = world.data.GameValue(Setting.autoComposePace) / 2;
  }

  /** The first two places of the bench with equal plants. */
  pair(fits: (tank: GTank) => boolean = () => true): readonly [number, number] | undefined {
    const { tanks } = this.battle;
    for (let first = FIRING; first < PLACES; first++) {
      const tank = tanks[first];
      if (!tank || !fits(tank)) continue;
      for (let second = first + 1; second < PLACES; second++) {
        const other = tanks[second];
        if (other?.lv === tank.lv && fits(other)) return [first, second];
      }
    }
    return undefined;
  }
}
