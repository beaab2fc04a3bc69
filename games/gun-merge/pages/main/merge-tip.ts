import { Hand } from '#kit/lessons/hand';
import type { PageMain } from './page-main';
import type { Slot } from './park';

/** Every so often an idle player is shown two guns that can merge. */
const EVERY_MS = 3000;

/** Points a finger from one gun to its equal. */
export class MergeTip {
  private finger: Hand | null = null;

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
    this.finger = root.addChild(new Hand(engine));
    this.finger.drag(park.middleOf(from), park.middleOf(to));
  }
}
