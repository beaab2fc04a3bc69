import { Picture } from '#engine/controls/picture';
import { letThrough } from '#engine/touch/touch';
import type { PageMain } from './page-main';
import type { Slot } from './park';

/** Every so often an idle player is shown two guns that can merge. */
const EVERY_MS = 3000;

/** Points a finger from one gun to its equal. */
export class MergeTip {
  private finger: Picture | null = null;

  constructor(private readonly page: PageMain) {}

  open(): void {
    this.page.engine.timers.every(this.page, EVERY_MS, () => this.checkMergeTip());
  }

  checkMergeTip(): void {
    const { game, park, drag } = this.page;
    if (game.playerData.newbieGuideStep > 0 || this.finger || drag.dragged) return;
    const pair = this.findPair();
    if (!pair) return;
    for (const slot of pair) park.light(slot);
    this.point(...pair);
  }

  /** Takes away every light and finger in the park. */
  clearParkTipShadow(): void {
    this.page.park.clearLights();
    this.finger?.destroy({ children: true });
    this.finger = null;
  }

  private findPair(): [Slot, Slot] | null {
    const { game, park } = this.page;
    const { playerData, tables } = game;
    for (const first of park.slots) {
      const gun = playerData.getCarIdByIdx(first.index);
      if (gun === 0 || gun >= tables.gun.MAX_GUN_LVL) continue;
      const second = park.slots.find((slot) => slot !== first && playerData.getCarIdByIdx(slot.index) === gun);
      if (second) return [first, second];
    }
    return null;
  }

  private point(from: Slot, to: Slot): void {
    const { engine, park, root } = this.page;
    const finger = letThrough(new Picture(engine.files, 'ui/hand'));
    const a = park.middleOf(from);
    const b = park.middleOf(to);
    this.finger = finger;
    root.addChild(finger);
    finger.fit(70, 70);
    finger.position.copyFrom(a);
    finger.alpha = 0;
    engine.tweens.line(
      finger,
      [
        { to: { x: a.x, y: a.y, alpha: 0 }, ms: 200 },
        { to: { alpha: 1 }, ms: 1000 },
        { to: { x: b.x, y: b.y }, ms: 1000, ease: 'sineInOut' },
        { to: { alpha: 0 }, ms: 200 },
        { to: { alpha: 0 }, ms: 700 },
      ],
      { loop: true },
    );
  }
}
