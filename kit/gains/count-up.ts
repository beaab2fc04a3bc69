import type { Digits } from '#engine/controls/digits';
import type { Clockwork } from '#engine/time/clockwork';

const RUNNING_MS = 600;
/** So many coins are heard while the number runs. */
const CLINKS = 5;

/** A gain runs up to its full amount. No rule waits for it. A second count takes over from the first. */
export function countUp(
  { motion, tweens }: Clockwork,
  label: Digits,
  /** What stands there when this share of the way is over, from 0 to 1. */
  text: (way: number) => string,
  { delay = 0, clink }: { readonly delay?: number; readonly clink?: () => void } = {},
): void {
  tweens.clear(label);
  label.text = text(0);
  let heard = 0;
  const each = (way: number): void => {
    label.text = text(way);
    if (way * CLINKS < heard) return;
    heard += 1;
    clink?.();
  };
  const done = (): void => motion.play('count', { number: label });
  tweens.to({ way: 0 }, { way: 1 }, RUNNING_MS, { owner: label, delay, each, done });
}
