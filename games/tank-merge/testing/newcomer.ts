import type { Headless } from '#engine/headless';
import type { GGuide } from '../pages/guide/g-guide';
import type { GTank } from '../rules/g-tank';
import { FIELD, FIRING, PLACE_SIZE, PLACES, places } from '../tables/places';
import type { TankMerge } from '../tank-merge';

/** What is pressed on a page that opens by itself. */
const ANSWERS = ['btnOK', 'btnGetReward', 'btnFree', 'rankPanel/btnRankUp', 'btnCancel', 'btnClose', 'btnBack'];

const middleOf = (slot: number, deckY: number) => ({
  x: places[slot]!.x + PLACE_SIZE / 2,
  y: places[slot]!.y + deckY + PLACE_SIZE / 2,
});

/** A player who can't read: touches only what the light leaves open, drags plants and taps all else. */
export class Newcomer {
  private due = 0;

  constructor(
    private readonly engine: Headless,
    private readonly game: TankMerge,
    private readonly guide: GGuide,
    /** How many steps pass between two actions. */
    private readonly pace: () => number = () => 45,
  ) {}

  /** Before each step of the game. */
  play(): void {
    const { engine, guide, game } = this;
    if (engine.steps < this.due) return;
    this.due = engine.steps + Math.round(this.pace());
    const { way } = guide;
    if (way) {
      if (!this.drag((slot) => way.contains(...this.at(slot)))) this.tap(way.x + way.width / 2, way.y + way.height / 2);
    } else if (game.time._pause) this.answer();
    else if (!this.drag(() => true)) engine.drive.tap('btnBuy');
  }

  /** Merges two equal plants, or puts one in front, among these places. */
  private drag(isOpen: (slot: number) => boolean): boolean {
    const { tanks } = this.game.field;
    const open = Array.from({ length: PLACES }, (_, slot) => slot).filter(isOpen);
    const equal = (slot: number): number | undefined =>
      open.find((other) => other !== slot && tanks[other]?.lv === tanks[slot]?.lv);
    const twin = open.find((slot) => tanks[slot] && equal(slot) !== undefined);
    if (twin !== undefined) return this.carry(tanks[twin]!, twin, equal(twin)!);
    const bench = open.find((slot) => slot >= FIRING && tanks[slot]);
    const pot = open.find((slot) => slot < FIRING && !tanks[slot]);
    return bench !== undefined && pot !== undefined && this.carry(tanks[bench]!, bench, pot);
  }

  private carry({ lockTouch }: GTank, from: number, to: number): boolean {
    if (lockTouch) return true;
    const { touches } = this.engine;
    const { deckY } = this.game.field;
    touches.report({ kind: 'down', id: 1, ...middleOf(from, deckY), isSure: true });
    touches.report({ kind: 'move', id: 1, ...middleOf(to, deckY) });
    touches.report({ kind: 'up', id: 1, ...middleOf(to, deckY) });
    return true;
  }

  /** Without a page to answer he touches the field: a lost video lets the game go on then. */
  private answer(): void {
    const { drive } = this.engine;
    if (!ANSWERS.some((name) => drive.tap(name))) this.tap(FIELD.width / 2, FIELD.height / 4);
  }

  private tap(x: number, y: number): void {
    const { touches } = this.engine;
    touches.report({ kind: 'down', id: 1, x, y, isSure: true });
    touches.report({ kind: 'up', id: 1, x, y });
  }

  private at(slot: number): [number, number] {
    const { x, y } = middleOf(slot, this.game.field.deckY);
    return [x, y];
  }
}
