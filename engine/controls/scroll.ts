import { Container, Graphics } from 'pixi.js';
import type { Engine } from '../engine';
import { onTouch, type Touch } from '../touch/touch';
import { Area } from './area';

/** So far a finger may wander before a press becomes a pull. */
const SLACK = 12;
/** What is left of the speed after each step of gliding. */
const GLIDE = 0.95;
/** A finger that lay still for so many steps before it lifts gives no push. */
const STILL = 4;
/** Content that glides faster than this is only stopped by a touch; nothing in it is pressed. */
const FAST = 4;
/** No swing of a finger gives more speed than this. */
const FASTEST = 60;
/** Past its ends the content follows the finger by this share. */
const STRETCH = 0.35;

/** Content that may be taller than its area: the finger pulls it, it glides on and springs back from its ends. */
export class Scroll extends Area {
  /** Holds the kids. */
  readonly content: Area = new Area();
  /** Told whenever the content has moved. */
  moved: () => void = () => {};
  private readonly window = new Graphics();
  private length: number;
  private speed = 0;
  private finger: Touch | null = null;
  private lastY = 0;
  private lastMove = 0;

  constructor(
    protected readonly engine: Engine,
    length: number,
  ) {
    super({ label: 'scroll' });
    this.length = length;
    const holder = new Container();
    holder.addChild(this.content);
    holder.mask = this.window;
    this.addChild(holder, this.window);
    onTouch(this, {
      press: (touch) => this.halt(touch),
      move: (touch) => this.pull(touch),
      release: (touch) => this.letGo(touch),
      cancel: (touch) => this.letGo(touch),
      wheel: (by) => this.push(by),
    });
  }

  override get holder(): Area {
    return this.content;
  }

  /** The height of all that can be scrolled through. */
  get contentLength(): number {
    return this.length;
  }

  set contentLength(length: number) {
    this.length = length;
    this.content.fit(this.wide, length);
    this.offset = this.offset;
  }

  /** How far the content has been pulled up, from 0 to the end. */
  get offset(): number {
    return -this.content.y + this.content.pivot.y;
  }

  set offset(offset: number) {
    this.place(Math.min(this.end, Math.max(0, offset)));
  }

  /** Shows what lies at this height, in the middle if there is room. */
  scrollTo(y: number, ms = 0): void {
    const to = Math.min(this.end, Math.max(0, y - this.high / 2));
    this.stop();
    if (ms === 0) this.offset = to;
    else {
      const way = { offset: this.offset };
      this.engine.tweens.to(way, { offset: to }, ms, {
        owner: this.content,
        ease: 'cubicOut',
        each: () => this.place(way.offset),
      });
    }
  }

  override fit(wide: number, high: number): void {
    super.fit(wide, high);
    this.takeTouches();
    this.window.clear().rect(0, 0, wide, high).fill('#ffffff');
    this.content.fit(wide, this.length);
    this.offset = this.offset;
  }

  private get end(): number {
    return Math.max(0, this.length - this.high);
  }

  private place(offset: number): void {
    this.content.y = this.content.pivot.y - offset;
    this.moved();
  }

  private halt(touch: Touch): void {
    // One finger pulls; others press what they find.
    if (this.finger) return;
    if (Math.abs(this.speed) > FAST) this.grasp(touch, touch.y);
    this.stop();
  }

  /** Neither glides nor follows an earlier `scrollTo` any more. */
  private stop(): void {
    this.speed = 0;
    this.engine.tweens.clear(this.content);
  }

  /** From here on the content follows the finger. */
  private grasp(touch: Touch, from: number): void {
    this.finger = touch;
    this.lastY = from;
    touch.take(this);
  }

  private pull(touch: Touch): void {
    if (!this.finger) {
      const way = touch.y - touch.startY;
      if (Math.abs(way) < SLACK || this.end === 0) return;
      this.grasp(touch, touch.startY + Math.sign(way) * SLACK);
    }
    if (touch !== this.finger) return;
    const by = this.lastY - touch.y;
    this.lastY = touch.y;
    this.lastMove = this.engine.steps;
    this.speed = Math.min(FASTEST, Math.max(-FASTEST, by));
    const beyond = this.offset + by < 0 || this.offset + by > this.end;
    this.place(this.offset + (beyond ? by * STRETCH : by));
  }

  private letGo(touch: Touch): void {
    if (this.finger !== touch) return;
    this.finger = null;
    if (this.engine.steps - this.lastMove > STILL) this.speed = 0;
    this.glideOn();
  }

  /** Enough speed to glide so far. */
  private push(by: number): void {
    if (this.finger || this.end === 0) return;
    this.engine.tweens.clear(this.content);
    this.speed += by * (1 - GLIDE);
    this.glideOn();
  }

  private glideOn(): void {
    this.engine.timers.everySteps(this, 1, () => this.glide(), { name: 'glide' });
  }

  private glide(): void {
    if (this.destroyed) {
      this.engine.timers.clear(this, 'glide');
      return;
    }
    const { offset, end } = this;
    const rest = Math.min(end, Math.max(0, offset));
    if (this.finger || (Math.abs(this.speed) < 0.3 && Math.abs(rest - offset) < 0.5)) {
      if (!this.finger) this.place(rest);
      this.engine.timers.clear(this, 'glide');
      return;
    }
    this.speed *= rest === offset ? GLIDE : 0.6;
    this.place(offset + this.speed + (rest - offset) * 0.25);
  }
}
