import { Container, Graphics, Rectangle } from 'pixi.js';
import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';
import { Cover } from '#engine/touch/cover';
import { Hand } from './hand';

/** A part of a page, or a place on the stage that is worked out anew at every step. */
export type Target = Area | (() => Rectangle);

export interface Light {
  /** What is said, above or below the light, wherever there is room. */
  readonly say?: string;
  /** The hand taps on the target, or drags something from one place to another. */
  readonly hand?: 'tap' | readonly [from: Target, to: Target];
  /** The light is a circle around the target. */
  readonly round?: boolean;
  /** It glides there in so many milliseconds. Until it has arrived nothing is said, and nothing can be touched. */
  readonly glide?: number;
  /** What becomes of all else: it is dark, it stays bright but can't be touched, or it is free as ever. */
  readonly rest?: 'dark' | 'bright' | 'free';
  /** What else a game shows with it. It is thrown away with the light. */
  readonly beside?: Container;
  /** Hears at every step where the light is. */
  readonly each?: (light: Rectangle) => void;
}

export interface SpotlightLook {
  /** How dark the rest is, from 0 to 1. */
  readonly dark?: number;
  /** How large the hand is, where it would cover too much. */
  readonly hand?: number;
  /** Makes the box for what is said, in its full size. */
  readonly speech?: (text: string) => Area;
}

// All measures are for a stage 750 wide.
/** A ring of light runs outwards from the target, again after so many steps. */
const RING = { every: 54, reach: 29, width: 6.6, colour: '#fff3a0' };
const MARGIN = 5;
const CORNER = 21;
/** Between the light and what is said. The hand reaches farther down than up. */
const GAP = { above: 40, below: 130 };
const EDGE = 16;

/** Darkens the stage but for one thing. Only that can be touched, and the light follows it wherever it goes. */
export class Spotlight {
  /** Takes all touches beside the light. */
  readonly cover = new Cover();
  private readonly root = new Container({ label: 'spotlight', visible: false });
  private readonly dark = new Graphics({ eventMode: 'none' });
  private readonly hand: Hand;
  private readonly hole = new Rectangle();
  private readonly unit: number;
  private speech: Area | undefined;
  private beside: Container | undefined;
  /** How far the light has come, from 0 to 1. */
  private readonly travel = { way: 1 };

  constructor(
    private readonly engine: Engine,
    private readonly layer: Container,
    private readonly look: SpotlightLook = {},
  ) {
    this.unit = engine.stage.width / 750;
    this.hand = new Hand(engine);
    this.hand.scale.set(this.unit * (look.hand ?? 1));
    this.root.addChild(this.dark, this.cover, this.hand);
  }

  get isOn(): boolean {
    return this.root.visible;
  }

  /** Where the player may touch now; null while no light is on, none has arrived, or all can be touched. */
  get way(): Rectangle | null {
    const { cover, hole, root } = this;
    return root.visible && cover.visible && cover.hole.width > 0 ? hole : null;
  }

  show(target: Target, light: Light = {}): void {
    const { round = false, rest = 'dark', glide = 0, beside, each, hand } = light;
    const { engine, travel } = this;
    const { root, view } = engine.stage;
    const from = (this.root.visible ? this.hole : view).clone();
    this.hide();
    this.appear();
    this.cover.visible = rest !== 'free';
    this.beside = beside;
    if (beside) this.add(beside);
    const follow = (): void => {
      const place = placeOf(target, root);
      between(from, round ? around(place) : place, travel.way, this.hole);
      if (travel.way === 1) this.cover.open(root, this.hole, round);
      this.draw(round, rest === 'dark');
      this.placeSpeech();
      if (hand === 'tap') this.hand.aim(this.hole);
      each?.(this.hole);
    };
    const arrive = (): void => {
      travel.way = 1;
      this.speak(light);
      follow();
    };
    engine.timers.everySteps(this, 1, follow);
    if (glide <= 0) {
      arrive();
      return;
    }
    travel.way = 0;
    this.cover.close();
    follow();
    engine.tweens.to(travel, { way: 1 }, glide, { ease: 'cubicOut', done: arrive });
  }

  /** Between two lights: nothing is dark, and nothing can be touched. */
  wait(): void {
    this.hide();
    this.appear();
    this.dark.clear();
    this.cover.visible = true;
    this.cover.close();
    this.hole.copyFrom(this.engine.stage.view);
  }

  hide(): void {
    this.engine.timers.clear(this);
    this.engine.tweens.clear(this.travel);
    this.travel.way = 1;
    this.hand.hide();
    for (const node of [this.speech, this.beside]) node?.destroy({ children: true });
    this.speech = this.beside = undefined;
    this.root.visible = false;
  }

  private appear(): void {
    this.root.visible = true;
    // Over whatever has come into the layer since.
    this.layer.addChild(this.root);
  }

  /** Below the hand. */
  private add(node: Container): void {
    this.root.addChildAt(node, this.root.children.length - 1);
  }

  private speak({ say, hand }: Light): void {
    const { root } = this.engine.stage;
    this.speech = say === undefined ? undefined : this.look.speech?.(say);
    if (this.speech) this.add(this.speech);
    if (hand === 'tap') this.hand.tap();
    else if (hand) this.hand.drag(() => [middle(placeOf(hand[0], root)), middle(placeOf(hand[1], root))]);
  }

  private draw(round: boolean, isDark: boolean): void {
    const { stage, steps } = this.engine;
    const { x, y, width, height } = stage.view;
    const { dark } = this;
    dark.clear();
    if (isDark) {
      dark.rect(x, y, width, height).fill({ color: '#000000', alpha: this.look.dark ?? 0.5 });
      this.outline(round, MARGIN).cut();
    }
    const way = (steps % RING.every) / RING.every;
    const ring = { color: RING.colour, width: RING.width * this.unit };
    this.outline(round, MARGIN).stroke(ring);
    this.outline(round, MARGIN + RING.reach * way).stroke({ ...ring, alpha: 1 - way });
  }

  private outline(round: boolean, margin: number): Graphics {
    const { x, y, width, height } = this.hole;
    const gap = margin * this.unit;
    if (round) return this.dark.circle(x + width / 2, y + height / 2, width / 2 + gap);
    return this.dark.roundRect(x - gap, y - gap, width + 2 * gap, height + 2 * gap, CORNER * this.unit + gap);
  }

  private placeSpeech(): void {
    const { hole, speech, unit } = this;
    if (!speech) return;
    const { view } = this.engine.stage;
    const { x } = middle(hole);
    const half = speech.wide / 2 + EDGE * unit;
    const fits = hole.y - GAP.above * unit - speech.high > view.y + EDGE * unit;
    speech.position.set(
      Math.min(view.right - half, Math.max(view.x + half, x)),
      fits ? hole.y - GAP.above * unit - speech.high / 2 : hole.bottom + GAP.below * unit + speech.high / 2,
    );
  }
}

/** The room that a target takes, in the coordinates of another node. */
export function placeOf(target: Target, node: Container): Rectangle {
  if (typeof target === 'function') return target();
  const { x, y } = node.toLocal({ x: 0, y: 0 }, target);
  const end = node.toLocal({ x: target.wide, y: target.high }, target);
  return new Rectangle(x, y, end.x - x, end.y - y);
}

/** Somewhere on the way from one place to another. */
function between(from: Rectangle, to: Rectangle, way: number, out: Rectangle): void {
  for (const side of ['x', 'y', 'width', 'height'] as const) out[side] = from[side] + (to[side] - from[side]) * way;
}

const middle = ({ x, y, width, height }: Rectangle): { x: number; y: number } => ({
  x: x + width / 2,
  y: y + height / 2,
});

/** The square around the middle of a place that reaches as far as its longer side. */
function around(place: Rectangle): Rectangle {
  const { x, y } = middle(place);
  const size = Math.max(place.width, place.height);
  return new Rectangle(x - size / 2, y - size / 2, size, size);
}
