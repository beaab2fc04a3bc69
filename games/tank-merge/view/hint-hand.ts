import type { Container } from 'pixi.js';
import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';
import { Hand } from '#kit/lessons/hand';
import { placeOf } from '#kit/lessons/spotlight';
import { type NextStep, nextStep } from '../rules/next-step';
import { PLACE_SIZE, places } from '../tables/places';
import type { TankMerge } from '../tank-merge';

/** A player with a plant of this level knows what merging is. */
export const LEARNT = 5;
/** So long nothing has changed before the hand comes; an empty deck can't wait. */
const IDLE_MS = 4000;
const EMPTY_MS = 1200;

/** Shows newcomers who hesitate what to do next. */
export class HintHand {
  private readonly hand: Hand;
  /** The next step and all plants: any change sends the hand away. */
  private state = '';
  private idleMs = 0;

  constructor(
    private readonly engine: Engine,
    private readonly game: TankMerge,
    private readonly button: Area,
    layer: Container,
    /** No page is open, and no lesson has the stage. */
    private readonly isFree: () => boolean,
  ) {
    this.hand = layer.addChild(new Hand(engine));
  }

  update(ms: number): void {
    const { field, data, shop, time, gbattle } = this.game;
    const isFree = this.isFree() && gbattle === field && !time._pause && !field.pause && !field.isTouched;
    const next = isFree && data.role.highestTank < LEARNT ? nextStep(field, data.role.money >= shop.cost) : undefined;
    const state = next ? JSON.stringify([next, field.tanks.map((tank) => tank?.lv)]) : '';
    if (state !== this.state) {
      this.state = state;
      this.idleMs = 0;
      this.hand.hide();
    }
    if (!next) return;
    this.idleMs += ms;
    const wait = field.tanks.some(Boolean) ? IDLE_MS : EMPTY_MS;
    if (!this.hand.visible && this.idleMs >= wait) this.show(next);
  }

  private show(next: NextStep): void {
    const { engine, game, hand } = this;
    if (next === 'buy') {
      hand.tap(() => placeOf(this.button, engine.stage.root));
      return;
    }
    const middle = (slot: number): { x: number; y: number } => {
      const { x, y } = places[slot]!;
      return { x: x + PLACE_SIZE / 2, y: y + game.field.deckY + PLACE_SIZE / 2 };
    };
    hand.drag(() => [middle(next.from), middle(next.to)]);
  }
}
