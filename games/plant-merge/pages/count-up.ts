import type { Digits } from '#engine/controls/digits';
import type { Engine } from '#engine/engine';
import type { Amount } from '../core/amount';
import { decimalFormat } from '../core/decimal-format';

const RUNNING_MS = 600;

/** A gain runs up to its full amount. Nobody has to wait for it. */
export function countUp(engine: Engine, label: Digits, amount: Amount, delay = 0): void {
  const show = (way: number): void => {
    label.text = `+${decimalFormat(amount.times(way))}`;
  };
  show(0);
  const done = (): void => engine.motion.play('count', { number: label });
  engine.tweens.to({ way: 0 }, { way: 1 }, RUNNING_MS, { owner: label, delay, each: show, done });
}
