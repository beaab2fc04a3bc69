import { type Container, Rectangle } from 'pixi.js';
import { Digits } from '#engine/controls/digits';
import { Label } from '#engine/controls/label';
import { Scroll } from '#engine/controls/scroll';

/** A detour of one pixel is worth so many square pixels of covered words. */
const DETOUR = 8;
const STEP = 10;
/** Keeps a line apart from the words beside it. */
const AIR = 8;

/** A page that has just closed, numbers that fly, a fight behind everything: none of it stays where it is. */
const isPassing = ({ eventMode, parent }: Container): boolean => eventMode === 'none' && parent?.isRenderGroup === true;

/** Where words and numbers can be read now, in the units of `root`: not behind a dialog's dark, nor outside a scrolled area. */
export function wordsOn(root: Container, aside: readonly Container[]): Rectangle[] {
  let words: Rectangle[] = [];
  const look = (node: Container, window: Rectangle | null): void => {
    if (!node.visible || !node.renderable || node.alpha < 0.2 || aside.includes(node) || isPassing(node)) return;
    if (node.label === 'dimming' && node.eventMode === 'static') words = [];
    if (node instanceof Label || node instanceof Digits) {
      const place = placeOn(root, node);
      if (place.width > 0 && (!window || window.intersects(place))) words.push(place);
      return;
    }
    const within = node instanceof Scroll ? windowOn(root, node) : window;
    for (const child of node.children) look(child, within);
  };
  look(root, null);
  return words;
}

function placeOn(root: Container, node: Container): Rectangle {
  const { x, y, width, height } = node.getBounds();
  const { x: scale } = root.scale;
  return new Rectangle((x - root.x) / scale, (y - root.y) / scale, width / scale, height / scale);
}

/** Of a scrolled area only this part is seen. */
function windowOn(root: Container, scroll: Scroll): Rectangle {
  const { x, y } = root.toLocal({ x: 0, y: 0 }, scroll);
  return new Rectangle(x, y, scroll.wide, scroll.high);
}

/** The height nearest to where `place` lies at which it covers the least of these words. */
export function clearHeight(place: Rectangle, words: readonly Rectangle[], top: number, bottom: number): number {
  const { x, width, height } = place;
  const cost = (y: number): number => {
    const from = y - AIR;
    const to = y + height + AIR;
    let sum = DETOUR * Math.abs(y - place.y);
    for (const word of words) {
      const across = Math.min(x + width, word.right) - Math.max(x, word.x);
      const down = Math.min(to, word.bottom) - Math.max(from, word.y);
      if (across > 0 && down > 0) sum += across * down;
    }
    return sum;
  };
  let best = place.y;
  let least = cost(best);
  for (let y = top; y + height <= bottom; y += STEP) {
    const sum = cost(y);
    if (sum < least) [best, least] = [y, sum];
  }
  return best;
}
