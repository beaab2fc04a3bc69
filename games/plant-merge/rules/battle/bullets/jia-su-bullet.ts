import { PlantMax } from '../../../player/plant-slot-vo';
import { laneOf, MaxPath } from '../../../shell/places';
import { numbers } from '../../../tables/numbers';
import { AttackSpeedBuff } from '../buffs';
import { BaseBullet } from './base-bullet';

interface Neighbour {
  readonly slot: number;
  /** Where its arrow points. */
  readonly angle: number;
}

/** The slots that an aura reaches: in front; and behind; in front and beside; all around. */
export function neighbours(slot: number, pattern: number): Neighbour[] {
  const front = { slot: slot + MaxPath, angle: 0 };
  const back = { slot: slot - MaxPath, angle: 180 };
  const left = { slot: laneOf(slot) === 0 ? -1 : slot - 1, angle: -90 };
  const right = { slot: laneOf(slot) === MaxPath - 1 ? -1 : slot + 1, angle: 90 };
  const all = [[], [front], [front, back], [front, left, right], [front, back, left, right]][pattern] ?? [];
  return all.filter((each) => each.slot >= 0 && each.slot < PlantMax);
}

/** Never flies: it speeds up the plants beside its own, and is gone. */
export class JiaSuBullet extends BaseBullet {
  override startMove(): void {
    const { cfg, game, shot } = this;
    const [factor = 1, seconds = 0, pattern = 0] = numbers(cfg.atkspeed);
    for (const { slot, angle } of neighbours(shot.index, pattern)) {
      game.grid.addBuffByIndex(slot, new AttackSpeedBuff(game.gameData, factor, seconds * 1000));
      game.effects.play(cfg.effect_Hit, { x: this.x, y: this.y + 40 }, { scale: cfg.bili, angle });
    }
    game.gameControl.removeBullet(this);
  }
}
