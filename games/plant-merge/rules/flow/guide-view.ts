import { Signal } from '#engine/signal';
import type { GameData } from '../../player/game-data';
import { buyPlaces, contains, type Point, type Rect, slotPlace } from '../../shell/places';
import type { Grid } from '../grid/grid';

const STEP_AFTER_MS = 200;
const HALF_SLOT = 60;

export interface GuideStep {
  /** How it is reported on a player's first day. */
  readonly event: string;
  readonly text: string;
  /** All that can be touched. */
  readonly hole: Rect;
  /** A touch here leads to the next step. Without a target the player has to do what is shown. */
  readonly target?: Rect;
  /** Where the hand points, and where it carries something from there. */
  readonly hand: Point;
  readonly to?: Point;
}

/** The light lies over both plants, and the hand carries one to the other. */
function between(hand: Point, to: Point): Pick<GuideStep, 'hole' | 'hand' | 'to'> {
  const x = Math.min(hand.x, to.x) - HALF_SLOT;
  const y = Math.min(hand.y, to.y) - HALF_SLOT;
  const width = Math.abs(hand.x - to.x) + 2 * HALF_SLOT;
  return { hole: { x, y, width, height: Math.abs(hand.y - to.y) + 2 * HALF_SLOT }, hand, to };
}

const buy = buyPlaces[0]!;

const steps: Readonly<Record<string, GuideStep>> = {
  '1_1': {
    event: 'newzhiyin1',
    text: '僵尸大军即将来袭！先来购买一个毛豆射手',
    hole: buy,
    target: buy,
    hand: { x: buy.x + 20, y: buy.y + 62 },
  },
  '1_2': {
    event: 'newzhiyin3',
    text: '相同的两个炮塔可以合成一个更高级的炮塔',
    ...between(slotPlace(1), slotPlace(2)),
  },
};

/** Leads a new player by the hand: only what lies in the hole can be touched. */
export class GuideView {
  step: GuideStep | undefined;
  readonly changed = new Signal<[]>();
  private id: number | undefined;
  private maxStep = 0;
  private currStep = 0;
  /** The next step is about to be shown. */
  private isDue = false;
  private handler: () => void = () => {};

  constructor(
    private readonly data: GameData,
    private readonly grid: Grid,
  ) {
    grid.placed.on(this, () => {
      if (this.step?.to) this.show(this.step);
    });
    grid.sold.on(this, () => {
      if (this.lacksPair(this.step)) this.beginAnew();
    });
  }

  get isOn(): boolean {
    return this.id !== undefined;
  }

  /** True until the player has had this lesson. */
  checkGuideId(id: number): boolean {
    return !this.data.userData.guideIds.includes(id);
  }

  showGuide(id: number, maxStep: number, handler: () => void): void {
    this.id = id;
    this.maxStep = maxStep;
    this.currStep = 0;
    this.handler = handler;
    this.doStep();
  }

  /** A touch anywhere on the stage. The second tap of a quick finger leads nowhere. */
  onClick(point: Point): void {
    if (!this.isDue && this.step?.target && contains(this.step.target, point)) this.doStep();
  }

  /** The player would rather begin. */
  tiaoguoGuide(): void {
    this.hideGuide();
    this.data.game.reports.add('outzhiyin');
  }

  /** The lesson is over, learned or skipped. */
  hideGuide(): void {
    if (this.id === undefined) return;
    const { handler } = this;
    this.data.userData.guideIds.push(this.id);
    this.id = undefined;
    this.show(undefined);
    this.data.game.engine.timers.clear(this);
    handler();
  }

  /** Of two plants that are to be merged one was sold. */
  private lacksPair(step: GuideStep | undefined): boolean {
    return step?.to !== undefined && !this.grid.getHechengPlants();
  }

  /** Another plant is bought first. */
  private beginAnew(): void {
    this.currStep = 0;
    this.doStep();
  }

  private doStep(): void {
    this.currStep += 1;
    if (this.currStep > this.maxStep) this.hideGuide();
    else {
      // A step without words of its own leaves everything as it was.
      const next = steps[`${this.id}_${this.currStep}`] ?? this.step;
      this.isDue = true;
      this.data.game.engine.timers.after(this, STEP_AFTER_MS, () => {
        if (this.lacksPair(next)) this.beginAnew();
        else this.show(next);
      });
    }
  }

  private show(step: GuideStep | undefined): void {
    if (step && step.event !== this.step?.event && this.data.createToday) this.data.game.reports.add(step.event);
    const pair = step?.to && this.grid.getHechengPlants();
    this.step = step && { ...step, ...(pair && between(...pair)) };
    this.isDue = false;
    this.changed.send();
  }
}
