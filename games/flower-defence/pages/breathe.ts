import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';

/** While it is on, the part grows by a little and comes back, again and again. */
export function breathe(
  { tweens }: Pick<Engine, 'tweens'>,
  part: Pick<Area, 'scale'>,
  isOn: boolean,
  size: number,
  ms: number,
  owner?: object,
): void {
  tweens.clear(part.scale);
  part.scale.set(1);
  if (isOn) tweens.breathe(part, [size, 1], ms, { ease: 'sineInOut', owner });
}
