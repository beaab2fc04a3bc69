import type { PointData } from 'pixi.js';
import { Hand } from '#kit/lessons/hand';
import type { Home } from './main-layout';
import type { Park, Slot } from './park';
import type { RecommendedGun } from './recommended-gun';

/** Every so often an idle player is shown what the park is good for. */
const EVERY_MS = 3000;

/** Up to this stage a player whose park needs nothing is shown the way into battle. */
const LAST_SHOWN_STAGE = 9;
/** On the start button, from its middle: its words stay free. */
const CORNER = { x: 104, y: 34 };

/** A drag from one place on the page to another, or a tap. */
export type Advice = readonly [from: PointData, to?: PointData];

/** Points a finger at what an idle player can do in the park. */
export class MergeTip {
  /** What the finger shows now. */
  advice: Advice | null = null;
  private finger: Hand | null = null;
  private showsStart = false;

  constructor(private readonly page: Home & { readonly park: Park; readonly recommended: RecommendedGun }) {}

  open(): void {
    this.page.engine.timers.every(this.page, EVERY_MS, () => this.checkMergeTip());
  }

  checkMergeTip(): void {
    const { game, parts, engine, root } = this.page;
    // The park may have brought something to do meanwhile.
    if (this.showsStart) this.clearParkTipShadow();
    if (game.playerData.newbieGuideStep > 0 || this.finger || parts.ImgDrag.visible) return;
    this.advice = this.findAdvice();
    if (!this.advice) return;
    const [from, to] = this.advice;
    this.finger = root.addChild(new Hand(engine));
    this.finger.position.copyFrom(from);
    if (to) this.finger.drag(from, to);
    else this.finger.tap();
  }

  /** Takes away every light and finger in the park. */
  clearParkTipShadow(): void {
    this.page.park.clearLights();
    this.finger?.destroy({ children: true });
    this.finger = this.advice = null;
    this.showsStart = false;
  }

  /** Two equal guns, else a gift box; in a park that is full of other guns the weakest one makes room for a better one. */
  private findAdvice(): Advice | null {
    const { game, park, recommended, parts, root } = this.page;
    const { playerData } = game;
    const pair = this.findPair();
    if (pair) {
      for (const slot of pair) park.light(slot);
      return [park.middleOf(pair[0]), park.middleOf(pair[1])];
    }
    const box = park.slots.find(({ index }) => playerData.isBonusPark(index));
    if (box) return [park.middleOf(box)];
    if (!recommended.canPay) {
      this.showsStart = playerData.stageId <= LAST_SHOWN_STAGE;
      const { x, y } = parts.ImgStartGame.middleIn(root);
      return this.showsStart ? [{ x: x + CORNER.x, y: y + CORNER.y }] : null;
    }
    if (playerData.getEmptyParkIdx() >= 0) return null;
    const weakest = park.slots.reduce((a, b) => (this.gunOf(b) < this.gunOf(a) ? b : a));
    return [park.middleOf(weakest), parts.ImgDelete.middleIn(root)];
  }

  private findPair(): [Slot, Slot] | null {
    const { game, park } = this.page;
    for (const first of park.slots) {
      const gun = this.gunOf(first);
      if (gun === 0 || gun >= game.tables.gun.MAX_GUN_LVL) continue;
      const second = park.slots.find((slot) => slot !== first && this.gunOf(slot) === gun);
      if (second) return [first, second];
    }
    return null;
  }

  private gunOf({ index }: Slot): number {
    return this.page.game.playerData.getCarIdByIdx(index);
  }
}
