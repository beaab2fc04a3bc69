import { Easing, Tween } from '@tweenjs/tween.js';
import { guarded, type Log } from '../seams/log';
import { CLOSE } from './step';

const { Linear, Quadratic, Cubic, Quartic, Quintic, Sinusoidal, Back, Bounce, Elastic } = Easing;

/** How a movement spends its time: `out` arrives softly, `in` leaves faster and faster. */
export const ease = {
  linear: Linear.None,
  quadIn: Quadratic.In,
  quadOut: Quadratic.Out,
  quadInOut: Quadratic.InOut,
  cubicIn: Cubic.In,
  cubicOut: Cubic.Out,
  cubicInOut: Cubic.InOut,
  quartIn: Quartic.In,
  quartOut: Quartic.Out,
  quartInOut: Quartic.InOut,
  quintIn: Quintic.In,
  quintOut: Quintic.Out,
  quintInOut: Quintic.InOut,
  sineIn: Sinusoidal.In,
  sineOut: Sinusoidal.Out,
  sineInOut: Sinusoidal.InOut,
  backIn: Back.In,
  backOut: Back.Out,
  backInOut: Back.InOut,
  bounceIn: Bounce.In,
  bounceOut: Bounce.Out,
  elasticIn: Elastic.In,
  elasticOut: Elastic.Out,
} as const;

export type Ease = keyof typeof ease;

/** Those properties of a target that are numbers, and where they shall end. */
export type Goal<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

export interface TweenOptions {
  ease?: Ease;
  /** The tween reads its start values only when this has passed. */
  delay?: number;
  /** An object that ends it as its target does: `clear(owner)` stops it. */
  owner?: object;
  /** After each step, with the way gone from 0 to 1. */
  each?: (way: number) => void;
  /** Once it has arrived; never when it was stopped. */
  done?: () => void;
}

/** One stretch of a longer movement. */
export interface Leg<T> extends Pick<TweenOptions, 'ease'> {
  to: Goal<T>;
  ms: number;
}

interface Run {
  readonly target: object;
  readonly owner: object;
  readonly tween: Tween<object>;
  wait: number;
  started: boolean;
  gone: boolean;
}

/** A display node that has been thrown away takes its movements with it. */
const isDestroyed = (target: object): boolean => 'destroyed' in target && target.destroyed === true;

/**
 * Movements of numbers over time. Several may run on one target at once, over different properties.
 * Tween a node's `scale` by handing in `node.scale`, with the node as owner.
 */
export class Tweens {
  private now = 0;
  private runs: Run[] = [];

  constructor(private readonly log: Log) {}

  to<T extends object>(target: T, goal: Goal<T>, ms: number, options: TweenOptions = {}): void {
    const { delay = 0, owner = target, each, done } = options;
    const tween = new Tween<object>(target).to(goal, ms).easing(ease[options.ease ?? 'linear']);
    const run: Run = { target, owner, tween, wait: delay, started: false, gone: false };
    // One that throws would keep the tween from ever ending.
    if (each) tween.onUpdate((_, way) => guarded(this.log, 'A step of a tween', () => each(way)));
    tween.onComplete(() => {
      run.gone = true;
      if (done) guarded(this.log, 'The end of a tween', done);
    });
    this.runs.push(run);
  }

  /** Goes through the legs one after another; over and over when it loops. */
  line<T extends object>(
    target: T,
    legs: readonly Leg<T>[],
    options: Omit<TweenOptions, 'ease'> & { loop?: boolean } = {},
  ): void {
    const { loop = false, owner, each, done } = options;
    // A leg may end in the middle of a step: the next one begins there.
    let begins = this.now + (options.delay ?? 0);
    const go = (index: number): void => {
      const leg = legs[index];
      if (!leg) return;
      const delay = begins - this.now;
      begins += leg.ms;
      const last = index === legs.length - 1;
      const next = !last ? () => go(index + 1) : loop ? () => go(0) : done;
      this.to(target, leg.to, leg.ms, { ease: leg.ease, owner, each, delay, done: next });
    };
    go(0);
  }

  /** From one state to the next and over again, in so many milliseconds each. */
  swing<T extends object>(
    target: T,
    states: readonly Goal<T>[],
    ms: number,
    { ease, owner }: Pick<TweenOptions, 'ease' | 'owner'> = {},
  ): void {
    const legs = states.map((to) => ({ to, ms, ease }));
    this.line(target, legs, { loop: true, owner });
  }

  /** A node grows and shrinks, from one size to the next. */
  breathe<N extends { readonly scale: { x: number; y: number } }>(
    node: N,
    sizes: readonly number[],
    ms: number,
    options?: Pick<TweenOptions, 'ease' | 'owner'>,
  ): void {
    const states = sizes.map((size) => ({ x: size, y: size }));
    this.swing(node.scale, states, ms, { owner: node, ...options });
  }

  /** The same way over and over, each time from its beginning. */
  repeat<T extends object>(target: T, from: Goal<T>, to: Goal<T>, ms: number, owner?: object): void {
    this.line(
      target,
      [
        { to: from, ms: 1 },
        { to, ms },
      ],
      { loop: true, owner },
    );
  }

  /** Ends all tweens that move this object or belong to it, where they are. */
  clear(owner: object): void {
    for (const run of this.runs) if (run.target === owner || run.owner === owner) run.gone = true;
  }

  get count(): number {
    return this.runs.reduce((sum, run) => sum + (run.gone ? 0 : 1), 0);
  }

  step(ms: number): void {
    this.now += ms;
    for (const run of [...this.runs]) {
      if (isDestroyed(run.target) || isDestroyed(run.owner)) run.gone = true;
      if (run.gone) continue;
      run.wait -= ms;
      if (run.wait > CLOSE) continue;
      guarded(this.log, 'A tween', () => this.advance(run));
    }
    this.runs = this.runs.filter((run) => !run.gone);
  }

  private advance(run: Run): void {
    if (!run.started) {
      run.started = true;
      // What the delay left of this step already belongs to the movement.
      run.tween.start(this.now + run.wait);
    }
    run.tween.update(this.now + CLOSE, false);
  }
}
