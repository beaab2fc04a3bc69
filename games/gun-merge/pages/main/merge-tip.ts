import type { PointData } from 'pixi.js';
import { Hand } from '#kit/lessons/hand';
import type { Home } from './main-layout';
import type { Park, Slot } from './park';
import type { RecommendedGun } from './recommended-gun';

/** Every so often an idle player is shown what the park is good for. */
const EVERY_MS = 3000;

/** Up to this stage a player is shown the way into battle when the park needs nothing, or after so many looks at it. */
const LAST_SHOWN_STAGE = 9;
const LOOKS = 20;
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
  /** Since the page opened. */
  private looks = 0;

  constructor(private readonly page: Home & { readonly park: Park; readonly recommended: RecommendedGun }) {
    // What the finger shows lies elsewhere now; it comes again.
    page.engine.stage.resized.on(this, () => this.clearParkTipShadow());
  }

  open(): void {
    this.looks = 0;
    this.page.engine.timers.every(this.page, EVERY_MS, () => this.checkMergeTip());
  }

  checkMergeTip(): void {
    const { game, parts, engine, root } = this.page;
    this.looks++;
    if (game.playerData.newbieGuideStep > 0 || parts.ImgDrag.visible) return;
    // The park may have brought something to do meanwhile.
    if (this.showsStart || this.isLate) this.clearParkTipShadow();
    if (this.finger) return;
    this.advice = this.findAdvice();
    if (!this.advice) return;
    const [from, to] = this.advice;
    this.finger = root.addChild(new Hand(engine));
    this.finger.position.copyFrom(from);
    if (to) this.finger.drag(() => [from, to]);
    else this.finger.tap();
  }

  /** Takes away every light and finger in the park. */
  clearParkTipShadow(): void {
    this.page.park.clearLights();
    this.finger?.destroy({ children: true });
    this.finger = this.advice = null;
    this.showsStart = false;
  }

  private get isNew(): boolean {
    return this.page.game.playerData.stageId <= LAST_SHOWN_STAGE;
  }

  /** The park could go on for ever, but the game is out there. */
  private get isLate(): boolean {
    return this.isNew && this.looks > LOOKS;
  }

  /** Two equal guns, else a gift box; in a park that is full of other guns the weakest one makes room for a better one. */
  private findAdvice(): Advice | null {
    const { game, park, recommended, parts, root } = this.page;
    const { playerData } = game;
    if (this.isLate) return this.wayIntoBattle();
    const pair = this.findPair();
    if (pair) {
      for (const slot of pair) park.light(slot);
      return [park.middleOf(pair[0]), park.middleOf(pair[1])];
    }
    const box = park.slots.find(({ index }) => playerData.isBonusPark(index));
    if (box) return [park.middleOf(box)];
    if (!recommended.canPay) return this.isNew ? this.wayIntoBattle() : null;
    if (playerData.getEmptyParkIdx() >= 0) return null;
    const weakest = park.slots.reduce((a, b) => (this.gunOf(b) < this.gunOf(a) ? b : a));
    return [park.middleOf(weakest), parts.ImgDelete.middleIn(root)];
  }

  private wayIntoBattle(): Advice {
    this.showsStart = true;
    const { x, y } = this.page.parts.ImgStartGame.middleIn(this.page.root);
    return [{ x: x + CORNER.x, y: y + CORNER.y }];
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
