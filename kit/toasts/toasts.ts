import { Container, Rectangle } from 'pixi.js';
import { Area } from '#engine/controls/area';
import { Label, type LabelLook } from '#engine/controls/label';
import { Picture } from '#engine/controls/picture';
import type { Engine } from '#engine/engine';
import { letThrough } from '#engine/touch/touch';
import { clearHeight, wordsOn } from './clear-place';

/** Part of a toast's way: so far up, in so many milliseconds. */
type Way = readonly [up: number, ms: number];

export interface ToastLook {
  /** The picture behind the words. */
  readonly plate: string;
  readonly high: number;
  /** How much wider than its words it is, and at least. */
  readonly air: number;
  readonly least?: number;
  /** How much of what lies below the plate hides, where that isn't all. */
  readonly cover?: number;
  readonly words: LabelLook;
  /** It appears so far above the middle of the stage. */
  readonly above?: number;
  readonly pops?: boolean;
  /** It fades in on this. */
  readonly come: Way;
  /** How long it stands. */
  readonly stay: number;
  /** It fades out on the last part. */
  readonly go: readonly Way[];
}

interface Toast {
  /** Rises and fades. */
  readonly node: Container;
  /** Makes room for newer ones, and for words that come. */
  readonly body: Area;
  /** Where it stands on the stage, and where it did at first. */
  y: number;
  readonly first: number;
  /** Where its body is or goes. */
  goal: number;
  goes: boolean;
}

/** So many keep their full time. Those before them go at once, or fast taps would pile them up. */
const MOST = 3;
const HASTE_MS = 150;
const GAP = 15;

/** Milliseconds between two looks at what a page that has come since says. */
const LOOK = 100;

/**
 * Short messages that go by themselves. Each new one pushes the others up; taps go through them. They keep clear of
 * what else can be read on the stage, also when it comes after them.
 */
export class Toasts {
  private shown: Toast[] = [];

  constructor(
    private readonly engine: Engine,
    private readonly layer: Container,
    private readonly look: ToastLook,
    /** Told when the last one has gone. */
    private readonly gone: () => void = () => {},
  ) {}

  /** Some stay longer than usual, or look otherwise. */
  show(text: string, { stay, plate, size }: Partial<Pick<ToastLook, 'stay' | 'plate'>> & { size?: number } = {}): void {
    const { engine, layer, look, shown } = this;
    const { tweens, timers, motion, stage } = engine;
    const node = letThrough(new Container({ label: 'toast' }));
    const body = this.body(text, plate, size);
    const [up, ms] = look.come;
    const y = (stage.height - body.high) / 2 - (look.above ?? 0) - up;
    const toast = { node, body, y, first: y, goal: 0, goes: false };
    for (const [i, older] of shown.entries()) {
      older.y -= look.high + GAP;
      if (shown.length - i >= MOST) this.leave(older, [[0, HASTE_MS]]);
    }
    shown.push(toast);
    node.addChild(body);
    node.position.set((stage.width - body.wide) / 2, y + up);
    layer.addChild(node);
    this.keepClear(toast);
    timers.every(this, LOOK, () => this.keepClear(), { name: 'look' });
    node.alpha = 0;
    if (look.pops) motion.play('pop', { thing: body });
    tweens.to(node, { y: node.y - up, alpha: 1 }, ms);
    tweens.to(node, {}, 0, { delay: ms + (stay ?? look.stay), done: () => this.leave(toast) });
  }

  /** Takes all away at once. */
  clear(): void {
    for (const { node } of this.shown) node.destroy({ children: true });
    this.shown = [];
    this.end();
  }

  private end(): void {
    this.engine.timers.clear(this);
    this.gone();
  }

  /** All of them find their places anew, the newest one first. One that has just come is there at once. */
  private keepClear(fresh?: Toast): void {
    const { stage, tweens } = this.engine;
    const { view } = stage;
    const { high, go } = this.look;
    const nodes = this.shown.map(({ node }) => node);
    // The host's way out would cover theirs.
    const words = [...wordsOn(stage.root, nodes), stage.hostCorner];
    // Until it fades it may rise so far.
    const rise = go.slice(0, -1).reduce((sum, [up]) => sum + up, 0);
    for (const toast of [...this.shown].reverse()) {
      if (toast.goes) continue;
      const { body, node, first } = toast;
      const place = new Rectangle(node.x, toast.y - rise, body.wide, high + rise);
      place.y = clearHeight(place, words, view.top, view.bottom);
      toast.y = place.y + rise;
      words.push(new Rectangle(node.x, toast.y, body.wide, high));
      const y = body.rest.y + toast.y - first;
      if (toast === fresh) body.y = y;
      else if (toast.goal !== y) {
        tweens.clear(body);
        tweens.to(body, { y }, 300, { ease: 'cubicOut' });
      }
      toast.goal = y;
    }
  }

  private body(text: string, plate = this.look.plate, size = this.look.words.size): Area {
    const { files, stage } = this.engine;
    const { high, air, least = 0, cover = 1, words } = this.look;
    const body = new Area();
    const picture = new Picture(files, plate);
    const label = new Label({ ...words, size }, text);
    picture.alpha = cover;
    body.lay(picture, { l: 0, r: 0, t: 0, b: 0 });
    body.lay(label, { l: air / 2, r: air / 2, cy: 0 });
    body.fit(Math.min(stage.width, Math.max(least, label.textWidth + air)), high);
    return body;
  }

  private leave(toast: Toast, go = this.look.go): void {
    if (toast.goes) return;
    toast.goes = true;
    const { node } = toast;
    const { tweens } = this.engine;
    let { y } = node;
    const legs = go.map(([up, ms], i) => {
      y -= up;
      return { to: i === go.length - 1 ? { y, alpha: 0 } : { y }, ms };
    });
    const done = (): void => {
      node.destroy({ children: true });
      this.shown = this.shown.filter((each) => each !== toast);
      if (this.shown.length === 0) this.end();
    };
    tweens.clear(node);
    tweens.line<Container>(node, legs, { done });
  }
}
