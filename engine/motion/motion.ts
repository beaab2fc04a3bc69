import type { Container } from 'pixi.js';
import { Area } from '../controls/area';
import { guarded, type Log } from '../seams/log';
import { type Recipe, type Roles, type Row, recipes } from './recipes';

interface Rest {
  x: number;
  y: number;
  angle: number;
  wide: number;
  high: number;
}

/** Where a node stands, and what movements have made of it. */
interface Place {
  /** Parts of a layout rest as the layout has them; others as they were when a movement first took that property. */
  readonly rest: Partial<Rest>;
  /** How far the game has put it from there by hand. */
  readonly put: { x: number; y: number };
  /** How far movements have taken it since. */
  readonly moved: { x: number; y: number };
}

interface Run {
  readonly row: Row;
  readonly target: Container;
  readonly place: Place;
  /** All that began with one call. */
  readonly movement: object;
  /** After this time it begins anew; 0 for what runs once. */
  readonly period: number;
  /** From here on it says how the target looks; it may still wait for its start. */
  holdsAt: number;
  startsAt: number;
  gone: boolean;
}

interface End {
  readonly at: number;
  readonly movement: object;
  readonly parts: readonly (Container | undefined)[];
  readonly run: () => void;
}

export interface MoveOptions {
  /** After the last row, unless the movement was stopped. A loop has no last one. */
  readonly done?: () => void;
  /** Over and over, until it is stopped. */
  readonly loop?: boolean;
}

/** No game puts a part elsewhere by less than this. */
const CLOSE = 0.01;

/** Moves display nodes by rows. A newer movement of the same property takes over from an older one. */
export class Motion {
  private now = 0;
  private readonly runs: Run[] = [];
  private ends: End[] = [];
  private readonly places = new WeakMap<Container, Place>();

  constructor(private readonly log: Log) {}

  /** Plays one of the recipes that all games share. Blocks nothing. */
  play<R extends Recipe>(name: R, parts: { readonly [P in Roles<R>]?: Container }, done?: () => void): void {
    this.run<string>(recipes[name], parts, { done });
  }

  /** Plays rows of a game's own. What it returns stops them where they are. */
  run<P extends string>(
    rows: readonly Row<P>[],
    parts: { readonly [part in P]?: Container },
    { done, loop = false }: MoveOptions = {},
  ): () => void {
    const movement = {};
    const length = Math.max(...rows.map(([, , , , startsAt, ms]) => startsAt + ms));
    const begun = new Set<string>();
    for (const row of rows) {
      const [part, property, from, , startsAt] = row;
      const target = parts[part];
      if (!target) continue;
      const place = this.placeOf(target);
      const first = !begun.has(part + property);
      if (first) {
        begun.add(part + property);
        for (const run of this.runs) if (run.target === target && run.row[1] === property) run.gone = true;
        settle(target, place.rest, property);
        if (property === 'x' || property === 'y') notice(target, place, property);
        set(target, place, property, from);
      }
      this.runs.push({
        row,
        target,
        place,
        movement,
        period: loop ? length : 0,
        holdsAt: this.now + (loop && first ? 0 : startsAt),
        startsAt: this.now + startsAt,
        gone: false,
      });
    }
    if (done && !loop) this.ends.push({ at: this.now + length, movement, parts: Object.values(parts), run: done });
    return () => {
      for (const run of this.runs) if (run.movement === movement) run.gone = true;
      this.ends = this.ends.filter((end) => end.movement !== movement);
    };
  }

  /** Ends all movements of a node where they are. */
  clear(target: Container): void {
    for (const run of this.runs) if (run.target === target) run.gone = true;
    this.ends = this.ends.filter((end) => !end.parts.includes(target));
  }

  step(ms: number): void {
    this.now += ms;
    const { now, runs } = this;
    let kept = 0;
    for (const run of runs) {
      const { row, target, place, period } = run;
      if (run.gone || target.destroyed) continue;
      const [, property, from, to, , length, ease] = row;
      if (now >= run.holdsAt) {
        const way = Math.min(1, Math.max(0, (now - run.startsAt) / length));
        set(target, place, property, from + (to - from) * ease(way));
      }
      if (now >= run.startsAt + length) {
        if (period === 0) continue;
        run.holdsAt += period;
        run.startsAt += period;
      }
      runs[kept++] = run;
    }
    runs.length = kept;
    const due = this.ends.filter((end) => end.at <= now);
    if (due.length === 0) return;
    this.ends = this.ends.filter((end) => end.at > now);
    for (const { run } of due) guarded(this.log, 'The end of a movement', run);
  }

  get count(): number {
    return this.runs.reduce((sum, { gone }) => sum + (gone ? 0 : 1), 0);
  }

  private placeOf(target: Container): Place {
    let place = this.places.get(target);
    if (!place) {
      place = { rest: target instanceof Area ? target.rest : {}, put: { x: 0, y: 0 }, moved: { x: 0, y: 0 } };
      this.places.set(target, place);
    }
    return place;
  }
}

/** What else moves the target at this moment may be half-way: only what is taken now comes to rest here. */
function settle({ angle, scale, x, y }: Container, rest: Partial<Rest>, property: Row[1]): void {
  if (property === 'x') rest.x ??= x;
  else if (property === 'y') rest.y ??= y;
  else if (property === 'angle') rest.angle ??= angle;
  else if (property !== 'alpha') {
    rest.wide ??= scale.x;
    rest.high ??= scale.y;
  }
}

/** A part that was put somewhere by hand since its last movement moves from there. */
function notice(target: Container, { rest, put, moved }: Place, axis: 'x' | 'y'): void {
  const off = target[axis] - rest[axis]!;
  if (Math.abs(off - put[axis] - moved[axis]) > CLOSE) put[axis] = off;
}

function set(target: Container, { rest, put, moved }: Place, property: Row[1], value: number): void {
  if (property === 'x' || property === 'y') {
    moved[property] = value;
    target[property] = rest[property]! + put[property] + value;
  } else if (property === 'scale') target.scale.set(rest.wide! * value, rest.high! * value);
  else if (property === 'wide') target.scale.x = rest.wide! * value;
  else if (property === 'high') target.scale.y = rest.high! * value;
  else if (property === 'angle') target.angle = rest.angle! + value;
  else target.alpha = value;
}
