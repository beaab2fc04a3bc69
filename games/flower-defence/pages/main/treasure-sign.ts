/*
 * Mirrors the state of the treasure on its sign and passes taps back to it. Taps change nothing
 * here directly: the sign is redrawn when the treasure reports a change, with either the button or
 * the progress bar showing.
 */
import type { Engine } from '#engine/engine';
import type { Treasure } from '../../rules/treasure';
import type { fui_treasure_Tips } from '../components/main-scene';

/** Tells how many zombies must still fall until one comes with a treasure, and calls it. */
export class TreasureSign {
  constructor(
    private readonly engine: Engine,
    private readonly treasure: Treasure,
    private readonly sign: fui_treasure_Tips,
  ) {
    sign.btn_immediately.onTap(() => treasure._onImmediately());
    sign.leave.onTap(() => treasure.decline());
    treasure.changed.on(this, () => this.update());
  }

  private update(): void {
    const { isOpen, isReady, kills, goal } = this.treasure;
    const { btn_immediately, c1, treasureBar } = this.sign;
    // The page still holds the previous state here, so the popup plays only when the sign turns
    // from closed to open. It must be read before the next line sets it.
    if (isOpen && c1.page === 0) this.engine.motion.play('popupIn', { panel: this.sign });
    c1.page = Number(isOpen);
    this.sign.visible = isOpen;
    btn_immediately.visible = isReady;
    treasureBar.visible = !isReady;
    treasureBar.bar.value = kills / goal;
    treasureBar.count.text = `${kills}/${goal}`;
  }
}
