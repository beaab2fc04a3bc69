import { type Container, Matrix, Texture } from 'pixi.js';
import { Digits } from '#engine/controls/digits';
import { Label } from '#engine/controls/label';
import { Figure } from '#engine/figures/figure';
import { FlipBook } from '#engine/figures/flip-book';
import type { Headless } from '#engine/headless';
import { pathOf } from './path-of';

/** Steps, an eighth of a second: what takes longer is a movement that the eye can follow. */
const BLINK = 8;
/** Only what has been there for half a second is missed. Sparks and bullets come and go. */
const STEADY = 30;
/** What is fainter isn't seen. */
const FAINT = 0.05;
/** Who watched it fade this far doesn't miss the rest: light may breathe down to nothing. */
const FADED = 0.25;
/** The most that a thing changes in a step while it moves, turns, grows or fades. Beyond that it is another sight. */
const MOST = { pixels: 40, turn: 0.5, alpha: 0.5 };
/** So much of that, and it is still as before after a blink. */
const AS_BEFORE = 0.5;

/** How a thing looks on the stage. */
interface Look {
  /** Its text, or the name of its picture. */
  readonly what: string;
  readonly place: Matrix;
  readonly alpha: number;
}

/** For how long a thing has been seen without a break. */
interface Sight {
  look: Look;
  since: number;
  until: number;
  /** The end of its last long time. */
  steady?: { readonly look: Look; readonly until: number };
}

/**
 * Plays so many steps, and tells what was gone, elsewhere, turned round or another picture for a blink, and then as
 * before. What `flickers` on purpose is known by its path or its picture.
 */
export function blinksIn(engine: Headless, steps: number, play: () => void, flickers?: RegExp): string[] {
  const sights = new WeakMap<Container, Sight>();
  const found: string[] = [];
  for (let step = 0; step < steps; step++) {
    play();
    engine.step();
    for (const [node, look] of looksIn(engine.stage.root)) {
      const sight = sights.get(node) ?? { look, since: step, until: step };
      sights.set(node, sight);
      if (sight.until < step - 1 || !isAlike(sight.look, look)) {
        if (sight.until - sight.since >= STEADY) sight.steady = { look: sight.look, until: sight.until };
        sight.since = step;
        const away = awayFor(sight, look, step);
        if (away > 0) found.push(`${pathOf(node)} (${look.what}) for ${away} steps before step ${engine.steps}`);
      }
      sight.look = look;
      sight.until = step;
    }
  }
  return found.filter((blink) => !flickers?.test(blink));
}

/** For how many steps a thing has blinked that is again as it was; else 0. */
function awayFor({ steady }: Sight, look: Look, step: number): number {
  if (!steady || Math.max(steady.look.alpha, look.alpha) < FADED) return 0;
  const away = step - steady.until - 1;
  return away <= BLINK && isAlike(steady.look, look, AS_BEFORE) ? away : 0;
}

function isAlike(a: Look, b: Look, share = 1): boolean {
  const [p, q] = [a.place, b.place];
  return (
    a.what === b.what &&
    Math.hypot(p.tx - q.tx, p.ty - q.ty) < share * MOST.pixels &&
    Math.hypot(p.a - q.a, p.b - q.b, p.c - q.c, p.d - q.d) < share * MOST.turn * Math.hypot(p.a, p.b, p.c, p.d) &&
    Math.abs(a.alpha - b.alpha) < share * MOST.alpha
  );
}

/** All that is drawn now. */
function looksIn(root: Container): Map<Container, Look> {
  const looks = new Map<Container, Look>();
  const visit = (node: Container, parent: Matrix, over: number): void => {
    const alpha = over * node.alpha;
    if (!node.visible || !node.renderable || alpha < FAINT) return;
    node.updateLocalTransform();
    const place = parent.clone().append(node.localTransform);
    const what = contentOf(node);
    if (what) looks.set(node, { what, place, alpha });
    // Its parts go together, or move as its clips have them.
    if (node instanceof Figure || node instanceof Label || node instanceof Digits) return;
    for (const child of node.children) visit(child, place, alpha);
  };
  visit(root, new Matrix(), 1);
  return looks;
}

function contentOf(node: Container): string | undefined {
  // An amount may go down and up again at once.
  if (node instanceof Label || node instanceof Digits) return node.text.replace(/\d\S*/g, '#');
  if (node instanceof Figure) return node.data.name;
  if (node instanceof FlipBook) return 'flip-book';
  const texture = 'texture' in node && node.texture instanceof Texture ? node.texture : Texture.EMPTY;
  return texture.source === Texture.EMPTY.source ? undefined : texture.label;
}
