import type { Digits } from '#engine/controls/digits';
import type { PageBase } from '../framework/page-base';
import { numberToString } from '../utils/number-text';

const RUNNING_MS = 500;
/** So many coins are heard while the number runs. */
const CLINKS = 5;
const CLINK = 0.45;

/** A gain runs up to its full amount, with a clink now and then. Nobody has to wait for it. */
export function countUp(page: PageBase, label: Digits, amount: number, delay = 0): void {
  const { engine, game } = page;
  engine.tweens.clear(label);
  label.text = numberToString(0);
  if (amount <= 0) return;
  let heard = 0;
  const each = (way: number): void => {
    label.text = numberToString(Math.round(amount * way));
    if (way * CLINKS < heard) return;
    heard += 1;
    game.playerData.playSoundSetVolum('get_coin', CLINK, true);
  };
  const done = (): void => engine.motion.play('count', { number: label });
  engine.tweens.to({ way: 0 }, { way: 1 }, RUNNING_MS, { owner: label, delay, each, done });
}
