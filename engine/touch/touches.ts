import { type Container, EventBoundary, type PointData, updateRenderGroupTransforms } from 'pixi.js';
import { guarded, type Log } from '../seams/log';
import { Signal } from '../signal';
import { handlersOf, type Touch, type TouchEvent } from './touch';

/** What the glass reports, in stage pixels. The place of a `cancel` doesn't count: browsers make it up. */
export interface TouchReport {
  readonly kind: 'down' | 'move' | 'up' | 'cancel';
  readonly id: number;
  readonly x: number;
  readonly y: number;
  /** The caller knows what lies there now, as tests do. */
  readonly isSure?: boolean;
}

/** So many steps after another screen has appeared, a press was still meant for the one before. */
export const REACTION = 21;
/** A control fainter than this isn't seen. */
const FAINT = 0.1;

/** The mouse wheel, which needs no finger. */
export interface WheelReport {
  readonly kind: 'wheel';
  readonly x: number;
  readonly y: number;
  readonly by: number;
}

class Finger implements Touch {
  x: number;
  y: number;
  stopped = false;

  constructor(
    readonly id: number,
    readonly startX: number,
    readonly startY: number,
    public owner: Container,
    readonly isBlind: boolean,
    private readonly touches: Touches,
  ) {
    this.x = startX;
    this.y = startY;
  }

  in(node: Container): PointData {
    return node.toLocal(this, this.touches.root);
  }

  over(): Container | null {
    return this.touches.at(this.x, this.y);
  }

  take(node: Container): void {
    if (node === this.owner) return;
    const before = this.owner;
    this.owner = node;
    this.touches.tell(before, 'cancel', this, node);
  }

  stop(): void {
    this.stopped = true;
  }
}

/**
 * Hands out touches at the start of each step, in the order in which they came. A finger belongs to the control that
 * it pressed until it lifts; two fingers never disturb each other.
 */
export class Touches {
  /** Where the glass was last touched. */
  readonly pointer = { x: 0, y: 0 };
  /** A finger comes down, wherever it is, also where a control keeps it to itself. */
  readonly pressed = new Signal<[]>();
  private readonly boundary: EventBoundary;
  private readonly fingers = new Map<number, Finger>();
  private reports: (TouchReport | WheelReport)[] = [];
  private surprise = 0;

  constructor(
    readonly root: Container,
    private readonly log: Log,
  ) {
    this.boundary = new EventBoundary(root);
  }

  /** From the browser, at any time. */
  report(report: TouchReport | WheelReport): void {
    const last = this.reports.at(-1);
    // A fast finger reports many places in a step; only the last one counts.
    if (report.kind === 'move' && last?.kind === 'move' && last.id === report.id) this.reports.pop();
    this.reports.push(report);
  }

  /** Takes every finger off the glass, also one that no step has seen yet: the page hides or loses its focus. */
  cancelAll(): void {
    const ids = new Set(this.fingers.keys());
    for (const report of this.reports) if (report.kind !== 'wheel') ids.add(report.id);
    for (const id of ids) this.report({ kind: 'cancel', id, x: 0, y: 0 });
  }

  /** Another screen lies below the fingers now. */
  startle(steps = REACTION): void {
    this.surprise = Math.max(this.surprise, steps);
  }

  /** The topmost control at a place, or null. */
  at(x: number, y: number): Container | null {
    this.settle();
    const place = this.root.toGlobal({ x, y });
    return this.boundary.hitTest(place.x, place.y) ?? null;
  }

  step(): void {
    const due = this.reports;
    this.reports = [];
    for (const report of due) {
      if (report.kind === 'wheel') this.roll(report);
      else this.handle(report);
    }
    if (this.surprise > 0) this.surprise--;
  }

  /** Tells a control and those around it, up to `end`. One that was thrown away hears nothing more. */
  tell(node: Container, event: TouchEvent, finger: Finger, end?: Container): void {
    finger.stopped = false;
    for (let at: Container | null = node; at && !at.destroyed && at !== end && !finger.stopped; at = at.parent) {
      for (const handlers of handlersOf(at)) {
        const handle = handlers[event];
        if (handle) guarded(this.log, `Touch "${event}"`, () => handle.call(handlers, finger));
      }
    }
  }

  private roll({ x, y, by }: WheelReport): void {
    for (let at = this.at(x, y); at; at = at.parent) {
      const hears = handlersOf(at).find(({ wheel }) => wheel);
      if (!hears) continue;
      guarded(this.log, 'The wheel', () => hears.wheel!(by));
      return;
    }
  }

  private handle({ kind, id, x, y, isSure = false }: TouchReport): void {
    const finger = this.fingers.get(id);
    // A finger that comes down twice has lifted in between, and the browser didn't say so.
    if (finger && (kind === 'cancel' || kind === 'down')) this.lift(finger, false);
    if (kind === 'cancel') return;
    this.pointer.x = x;
    this.pointer.y = y;
    if (kind === 'down') {
      this.press(id, x, y, isSure);
      return;
    }
    if (!finger) return;
    finger.x = x;
    finger.y = y;
    if (kind === 'move') this.tell(finger.owner, 'move', finger);
    else this.lift(finger, true);
  }

  private press(id: number, x: number, y: number, isSure: boolean): void {
    guarded(this.log, 'Who hears every touch', () => this.pressed.send());
    const node = this.at(x, y);
    if (!node) return;
    const isBlind = !isSure && (this.surprise > 0 || !isSeen(node));
    const finger = new Finger(id, x, y, node, isBlind, this);
    this.fingers.set(id, finger);
    this.tell(node, 'press', finger);
  }

  private lift(finger: Finger, landed: boolean): void {
    this.fingers.delete(finger.id);
    const { owner } = finger;
    // Asked before any handler hears of the lift, since one may close the page.
    const tapped = landed && !finger.isBlind && finger.over() === owner;
    this.tell(owner, landed ? 'release' : 'cancel', finger);
    if (tapped) this.tell(owner, 'tap', finger);
  }

  /** Places and drawing order as of now, not as of the last drawing. */
  private settle(): void {
    const { root } = this;
    sort(root);
    root.updateLocalTransform();
    if (root.renderGroup) updateRenderGroupTransforms(root.renderGroup, true);
  }
}

function isSeen(node: Container): boolean {
  let alpha = 1;
  for (let at: Container | null = node; at; at = at.parent) alpha *= at.alpha;
  return alpha > FAINT;
}

function sort(node: Container): void {
  if (!node.visible) return;
  if (node.sortableChildren) node.sortChildren();
  for (const child of node.children) sort(child);
}
