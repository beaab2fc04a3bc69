import { Container } from 'pixi.js';
import { Area } from '#engine/controls/area';
import { Label, type LabelLook } from '#engine/controls/label';
import { Picture } from '#engine/controls/picture';
import type { Engine } from '#engine/engine';
import { letThrough } from '#engine/touch/touch';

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
  /** Makes room for newer ones. */
  readonly body: Area;
  room: number;
  goes: boolean;
}

/** So many keep their full time. */
const MOST = 3;
const GAP = 15;

/** Short messages that go by themselves. Each new one pushes the others up; taps go through them. */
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
  show(text: string, { stay, plate, above }: Partial<Pick<ToastLook, 'stay' | 'plate' | 'above'>> = {}): void {
    const { engine, layer, look, shown } = this;
    const { tweens, motion, stage } = engine;
    for (const [i, toast] of shown.entries()) {
      toast.room -= look.high + GAP;
      tweens.clear(toast.body);
      tweens.to(toast.body, { y: toast.body.rest.y + toast.room }, 300, { ease: 'cubicOut' });
      if (shown.length - i >= MOST) this.leave(toast);
    }
    const node = letThrough(new Container({ label: 'toast' }));
    const body = this.body(text, plate);
    const toast = { node, body, room: 0, goes: false };
    const [up, ms] = look.come;
    shown.push(toast);
    node.addChild(body);
    node.position.set((stage.width - body.wide) / 2, (stage.height - body.high) / 2 - (above ?? look.above ?? 0));
    layer.addChild(node);
    node.alpha = 0;
    if (look.pops) motion.play('pop', { thing: body });
    tweens.to(node, { y: node.y - up, alpha: 1 }, ms);
    tweens.to(node, {}, 0, { delay: ms + (stay ?? look.stay), done: () => this.leave(toast) });
  }

  /** Takes all away at once. */
  clear(): void {
    for (const { node } of this.shown) node.destroy({ children: true });
    this.shown = [];
    this.gone();
  }

  private body(text: string, plate = this.look.plate): Area {
    const { files, stage } = this.engine;
    const { high, air, least = 0, cover = 1, words } = this.look;
    const body = new Area();
    const picture = new Picture(files, plate);
    const label = new Label(words, text);
    picture.alpha = cover;
    body.lay(picture, { l: 0, r: 0, t: 0, b: 0 });
    body.lay(label, { l: air / 2, r: air / 2, cy: 0 });
    body.fit(Math.min(stage.width, Math.max(least, label.textWidth + air)), high);
    return body;
  }

  private leave(toast: Toast): void {
    if (toast.goes) return;
    toast.goes = true;
    const { node } = toast;
    const { tweens } = this.engine;
    const { go } = this.look;
    let { y } = node;
    const legs = go.map(([up, ms], i) => {
      y -= up;
      return { to: i === go.length - 1 ? { y, alpha: 0 } : { y }, ms };
    });
    const done = (): void => {
      node.destroy({ children: true });
      this.shown = this.shown.filter((each) => each !== toast);
      if (this.shown.length === 0) this.gone();
    };
    tweens.clear(node);
    tweens.line<Container>(node, legs, { done });
  }
}
