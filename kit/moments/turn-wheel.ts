import type { Area } from '#engine/controls/area';
import type { Clockwork } from '#engine/time/clockwork';
import type { Leg } from '#engine/time/tweens';

export interface Turn {
  readonly disc: Area;
  /** Without one it only ticks. */
  readonly pointer?: Area;
  readonly sectors: number;
  /** The angle at which the middle of a sector lies under the pointer. */
  readonly rest?: number;
  /** Where it turns, in degrees, with all whole turns. Below 0 it turns to the left. */
  readonly legs: readonly Leg<{ angle: number }>[];
  readonly tick?: () => void;
  readonly done?: () => void;
}

/** Steps from one tick to the next, however fast it turns. */
const TICK_EVERY = 4;

/** Turns a wheel to a prize that was drawn before. It ticks, and the pointer snaps, over each border between two sectors. */
export function turnWheel(
  { motion, tweens }: Clockwork,
  { disc, pointer, sectors, rest = 0, legs, tick, done }: Turn,
): void {
  const way = { angle: disc.angle };
  const sectorAt = (angle: number): number => Math.round(((angle - rest) * sectors) / 360);
  let passed = sectorAt(way.angle);
  let last = way.angle;
  let sinceTick = TICK_EVERY;
  const each = (): void => {
    disc.angle = way.angle;
    const isBack = way.angle < last;
    last = way.angle;
    sinceTick += 1;
    const sector = sectorAt(way.angle);
    if (sector === passed || sinceTick < TICK_EVERY) return;
    passed = sector;
    sinceTick = 0;
    if (pointer) motion.play(isBack ? 'flickBack' : 'flick', { pointer });
    tick?.();
  };
  const land = (): void => {
    disc.angle %= 360;
    done?.();
  };
  tweens.clear(disc);
  tweens.line(way, legs, { owner: disc, each, done: land });
}
