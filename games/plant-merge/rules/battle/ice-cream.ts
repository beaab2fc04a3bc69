import { type Point, slotPlace } from '../../shell/places';
import { AttackSpeedBuff } from './buffs';
import type { BaseMonster } from './monsters/base-monster';

/** How long the reticle wanders before it holds still. */
const AIM_MS = 2700;
const FLIGHT_SPEED = 600;
/** The plant shoots half as often. */
const FACTOR = 2;
const COLD_MS = 10_000;

/** One throw, as the view draws it. */
export interface IceCream {
  readonly thrower: BaseMonster;
  readonly slot: number;
  readonly target: Point;
  readonly from: Point;
  readonly flightMs: number;
}

/** Takes aim at the best plant and throws. A thrower that leaves the field while it aims throws nothing. */
export function throwIceCream(thrower: BaseMonster): void {
  const { effects, engine, gameData, grid } = thrower.game;
  const slot = grid.getMaxLvPos();
  if (slot === undefined) return;
  const target = slotPlace(slot);
  effects.aimed.send(thrower, target, AIM_MS);
  engine.timers.after(thrower, AIM_MS, () => {
    const from = { x: thrower.x, y: thrower.y - 60 };
    const flightMs = (Math.hypot(target.x - from.x, target.y - from.y) / FLIGHT_SPEED) * 1000;
    effects.thrown.send({ thrower, slot, target, from, flightMs });
    engine.timers.after(grid, flightMs, () => {
      grid.addBuffByIndex(slot, new AttackSpeedBuff(gameData, FACTOR, COLD_MS));
      effects.play('bingqiling', target);
    });
  });
}
