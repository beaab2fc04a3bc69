import { BitmapText, type Container, NineSliceSprite, Rectangle, Text } from 'pixi.js';
import { Bar } from '#engine/controls/bar';
import { Digits } from '#engine/controls/digits';
import { Label } from '#engine/controls/label';
import { Picture } from '#engine/controls/picture';
import type { Stage } from '#engine/stage/stage';

/** A plate is stretched by its borders and carries others; all other pictures are icons. */
interface Part {
  readonly kind: 'text' | 'plate' | 'icon';
  readonly name: string;
  readonly text: string;
  /** What can be seen of it. */
  readonly box: Rectangle;
}

/** They lie over words on purpose: light, the hand that points at a button, the ring around a wheel. */
const HARMLESS = /rays|sparks|hand$|pointer$|rim$/;
/** Shares of a text's size: how far its lines are apart, and how high and how far from each other letters are. */
const [LINE, LETTERS, GAP] = [1.3, 0.85, 0.06];
/** Pictures are round, or have some air around them. */
const AIR = 1 / 16;
/** In radians: less than this looks upright. */
const TURNED = 0.03;

/**
 * Texts without enough room: they reach beyond the window or the plate that they stand on, or lie on something else.
 * Pages are measured one by one, and so is all that is turned, as the prizes of a wheel are.
 */
export function misfits({ root, view }: Stage): string[] {
  const found: string[] = [];
  // It grows by what is found turned.
  const pages = root.children.filter(isShown).flatMap((layer) => layer.children as Container[]);
  for (const page of pages) {
    const isUpright = page.parent?.parent === root;
    const parts = partsOf(page, isUpright ? root : page, isUpright ? view : null, pages);
    for (const text of parts) {
      if (text.kind !== 'text') continue;
      const faults = faultsOf(text, parts);
      const { x, y, width, height } = text.box;
      if (isUpright && view.contains(x + width / 2, y + height / 2) && !holds(view, text.box))
        faults.push('the rim of the window');
      found.push(...faults.map((fault) => `${text.name} "${text.text}" meets ${fault}`));
    }
  }
  return found;
}

function faultsOf(text: Part, parts: readonly Part[]): string[] {
  const { box } = text;
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  const at = parts.indexOf(text);
  const ground = parts
    .slice(0, at)
    .filter(({ kind, box }) => kind !== 'text' && box.contains(x, y))
    .at(-1);
  const clashes = ({ kind, box: other }: Part, index: number): boolean => {
    const { width, height } = common(box, other);
    if (width <= 2 || index === at) return false;
    if (kind === 'text') return height > box.height / 6;
    if (height < box.height / 2) return false;
    // What lies over the whole ground is a veil; a caption may begin on the picture above it, a price not on its coin.
    return index > at ? !holds(other, ground?.box ?? box) : kind === 'icon' && (x < other.x || x > other.right);
  };
  const first = ground ? parts.indexOf(ground) + 1 : 0;
  const others = parts.filter((part, index) => index >= first && clashes(part, index));
  if (ground?.kind === 'plate' && !holds(ground.box, box)) others.push(ground);
  return others.map(({ name, text }) => text || name);
}

/** In the order in which they are drawn. What fills the window hides or darkens all before it. */
function partsOf(page: Container, frame: Container, view: Rectangle | null, turned: Container[]): Part[] {
  const parts: Part[] = [];
  const place = (node: Container, { x, y, width, height }: Box): Rectangle => {
    const a = frame.toLocal({ x, y }, node);
    const b = frame.toLocal({ x: x + width, y: y + height }, node);
    return new Rectangle(Math.min(a.x, b.x), Math.min(a.y, b.y), Math.abs(a.x - b.x), Math.abs(a.y - b.y));
  };
  const look = (node: Container, names: string, clip?: Rectangle): void => {
    if (!isShown(node)) return;
    if (node !== page && Math.abs(node.rotation) > TURNED) {
      turned.push(node);
      return;
    }
    const name = node.label ? `${names}/${node.label}` : names;
    const add = (kind: Part['kind'], box: Rectangle, text = ''): void => {
      const seen = clip ? common(box, clip) : box;
      if (seen.width > 0 && seen.height > 0) parts.push({ kind, name, text, box: seen });
    };
    if (node instanceof Label || node instanceof Digits) {
      if (node.text.trim()) add('text', place(lettersOf(node), inkOf(node)), node.text);
      return;
    }
    // It fills the plate that it lies on.
    if (node instanceof Bar) return;
    if (node.mask) {
      const mask = node.mask as Container;
      const own = place(mask, mask.getLocalBounds());
      clip = clip ? common(clip, own) : own;
    }
    const [drawn] = node.children;
    if (!drawn && view && holds(place(node, node.getLocalBounds()), view)) parts.length = 0;
    if (drawn && node instanceof Picture && node.src !== 'ui/none' && !HARMLESS.test(node.src)) {
      const { x, y, width, height } = drawn.getLocalBounds();
      const isPlate = drawn instanceof NineSliceSprite;
      const air = isPlate ? 0 : AIR;
      const inner = {
        x: x + air * width,
        y: y + air * height,
        width: (1 - 2 * air) * width,
        height: (1 - 2 * air) * height,
      };
      add(isPlate ? 'plate' : 'icon', place(drawn, inner));
    }
    for (const kid of node.children) look(kid as Container, name, clip);
  };
  look(page, '');
  return parts;
}

type Box = Pick<Rectangle, 'x' | 'y' | 'width' | 'height'>;

const isShown = ({ visible, renderable, alpha }: Container): boolean => visible && renderable && alpha > 0.3;

/** The layer on top: those below it are outlines. */
const lettersOf = (node: Label | Digits): Text | BitmapText =>
  node.children.filter((kid) => kid instanceof Text || kid instanceof BitmapText).at(-1)!;

/** Without the air around the letters. The right half of an exclamation mark is empty. */
function inkOf(node: Label | Digits): Box {
  const letters = lettersOf(node);
  const { x, y, width, height } = letters.getLocalBounds();
  const size = Number(letters.style.fontSize);
  const air = ((LINE - LETTERS) * size) / 2;
  const empty = node.text.endsWith('！') ? size / 2 : 0;
  return { x: x + GAP * size, y: y + air, width: width - 2 * GAP * size - empty, height: height - 2 * air };
}

const holds = (a: Rectangle, b: Rectangle): boolean =>
  a.x <= b.x + 1 && a.y <= b.y + 1 && a.right >= b.right - 1 && a.bottom >= b.bottom - 1;

function common(a: Rectangle, b: Rectangle): Rectangle {
  const [x, y] = [Math.max(a.x, b.x), Math.max(a.y, b.y)];
  return new Rectangle(
    x,
    y,
    Math.max(0, Math.min(a.right, b.right) - x),
    Math.max(0, Math.min(a.bottom, b.bottom) - y),
  );
}
