import type { Container } from 'pixi.js';
import { Area } from '../controls/area';
import { guarded, type Log } from '../seams/log';
import { type Recipe, type Roles, type Row, recipes } from './recipes';

interface Rest {
  readonly x: number;
  readonly y: number;
  readonly angle: number;
  readonly wide: number;
  readonly high: number;
}

interface Run {
  readonly row: Row;
  readonly target: Container;
  readonly start: number;
}

interface End {
  readonly at: number;
  readonly parts: readonly Container[];
  readonly run: () => void;
}

/** Plays recipes on display nodes. A newer movement of the same property takes over from an older one. */
export class Motion {
  private now = 0;
  private runs: Run[] = [];
  private ends: End[] = [];
  private readonly rests = new WeakMap<Container, Rest>();

  constructor(private readonly log: Log) {}

  /** Blocks nothing. `done` comes after the last movement, unless it was stopped. */
  play<R extends Recipe>(name: R, parts: { readonly [P in Roles<R>]?: Container }, done?: () => void): void {
    const rows: readonly Row[] = recipes[name];
    const given: { readonly [part: string]: Container | undefined } = parts;
    const begun = new Set<string>();
    for (const row of rows) {
      const [part, property, from, , startsAt] = row;
      const target = given[part];
      if (!target) continue;
      if (!begun.has(part + property)) {
        this.runs = this.runs.filter((run) => run.target !== target || run.row[1] !== property);
        this.set(target, property, from);
        begun.add(part + property);
      }
      this.runs.push({ row, target, start: this.now + startsAt });
    }
    if (!done) return;
    const length = Math.max(...rows.map(([, , , , startsAt, ms]) => startsAt + ms));
    this.ends.push({
      at: this.now + length,
      run: done,
      parts: Object.values(given).filter((part) => part !== undefined),
    });
  }

  /** Ends all movements of a node where they are. */
  clear(target: Container): void {
    this.runs = this.runs.filter((run) => run.target !== target);
    this.ends = this.ends.filter((end) => !end.parts.includes(target));
  }

  step(ms: number): void {
    this.now += ms;
    for (const { row, target, start } of this.runs) {
      if (this.now < start || target.destroyed) continue;
      const [, property, from, to, , length, ease] = row;
      this.set(target, property, from + (to - from) * ease(Math.min(1, (this.now - start) / length)));
    }
    this.runs = this.runs.filter(({ row, target, start }) => !target.destroyed && this.now < start + row[5]);
    const due = this.ends.filter((end) => end.at <= this.now);
    if (due.length === 0) return;
    this.ends = this.ends.filter((end) => end.at > this.now);
    for (const { run } of due) guarded(this.log, 'The end of a movement', run);
  }

  get count(): number {
    return this.runs.length;
  }

  private set(target: Container, property: Row[1], value: number): void {
    if (property === 'alpha') {
      target.alpha = value;
      return;
    }
    const rest = this.restOf(target);
    if (property === 'scale') target.scale.set(rest.wide * value, rest.high * value);
    else if (property === 'wide') target.scale.x = rest.wide * value;
    else if (property === 'high') target.scale.y = rest.high * value;
    else target[property] = rest[property] + value;
  }

  /** Parts of a layout always rest in their place; others where they were when they first moved. */
  private restOf(target: Container): Rest {
    if (target instanceof Area) return target.rest;
    let rest = this.rests.get(target);
    if (!rest) {
      rest = { x: target.x, y: target.y, angle: target.angle, wide: target.scale.x, high: target.scale.y };
      this.rests.set(target, rest);
    }
    return rest;
  }
}
