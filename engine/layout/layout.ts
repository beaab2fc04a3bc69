import type { Area } from '../controls/area';
import type { Bar } from '../controls/bar';
import type { Button, ButtonLook } from '../controls/button';
import type { CheckBox } from '../controls/check-box';
import type { Digits, DigitsLook } from '../controls/digits';
import type { FigureSlot } from '../controls/figure-slot';
import type { Label, LabelLook } from '../controls/label';
import type { List } from '../controls/list';
import type { Picture, PictureLook } from '../controls/picture';
import type { Scroll } from '../controls/scroll';
import type { Stack } from '../controls/stack';
import type { Tabs } from '../controls/tabs';
import type { Engine } from '../engine';
import type { Box } from './place';

export type { Box };

interface Base {
  /** Names the part for the code, which can't reach a node without one. */
  readonly id?: string;
  readonly box?: Box;
  readonly kids?: readonly Node[];
  readonly alpha?: number;
  /** Degrees. */
  readonly angle?: number;
  /** The point about which it turns and grows, in shares of its size: [0.5, 1] is the middle of its foot. */
  readonly about?: readonly [x: number, y: number];
  /** Hidden until the code shows it. With `later` it is only made when the code first asks for it. */
  readonly hidden?: boolean | 'later';
  /** The node takes touches where it lies, also where it is transparent. */
  readonly touch?: boolean;
  /** Touches go through the node and all that it holds. */
  readonly ghost?: boolean;
}

/** Holds others together. */
export interface GroupNode extends Base {
  readonly k: 'grp';
  /** Drawn for this size: where there is less room, the group shrinks as a whole. */
  readonly design?: readonly [width: number, height: number];
}
/** Its kids follow each other, and it is as large as they are. What is hidden takes no room. */
export interface StackNode extends Base {
  readonly k: 'row' | 'col';
  readonly gap?: number;
}
/** A picture, stretched by its borders where it has some. */
export interface PictureNode extends Base, PictureLook {
  readonly k: 'img';
  readonly src?: string;
  /** A colour that the picture is multiplied with. */
  readonly tint?: string;
}
export interface LabelNode extends Base, LabelLook {
  readonly k: 'txt';
  readonly text?: string;
}
export interface ButtonNode extends Base, ButtonLook {
  readonly k: 'btn';
}
/** Numbers that change often, drawn from ready pictures of the digits. */
export interface DigitsNode extends Base, DigitsLook {
  readonly k: 'num';
  readonly text?: string;
}
export interface BarNode extends Base {
  readonly k: 'bar';
  /** The picture that fills up; the one behind it is an `img` around or before it. */
  readonly src: string;
  readonly value?: number;
}
/** Many rows of one kind, of which only the visible ones exist. */
export interface ListNode extends Base {
  readonly k: 'list';
  /** Distance from one row's top to the next one's. */
  readonly pitch: number;
  /** Cells side by side, for grids. */
  readonly columns?: number;
}
/** Kids that may be taller than the area: the finger moves them. */
export interface ScrollNode extends Base {
  readonly k: 'scroll';
  readonly content: number;
}
export interface TabsNode extends Base {
  readonly k: 'tabs';
  readonly labels: readonly string[];
}
export interface CheckBoxNode extends Base {
  readonly k: 'check';
}
/** A component with parts of its own. */
export interface ComponentNode extends Base {
  readonly k: 'comp';
  readonly of: ComponentClass;
}
/** A place for a figure that the code puts in. */
export interface FigureNode extends Base {
  readonly k: 'fig';
  readonly scale?: number;
}

export type Node =
  | GroupNode
  | StackNode
  | PictureNode
  | LabelNode
  | ButtonNode
  | DigitsNode
  | BarNode
  | ListNode
  | ScrollNode
  | TabsNode
  | CheckBoxNode
  | FigureNode
  | ComponentNode;

/** What the code gets for a named node of each kind. */
export interface Kinds {
  grp: Area;
  row: Stack;
  col: Stack;
  img: Picture;
  txt: Label;
  btn: Button;
  num: Digits;
  bar: Bar;
  list: List;
  scroll: Scroll;
  tabs: Tabs;
  check: CheckBox;
  fig: FigureSlot;
  comp: Area;
}

/** A screen, or a piece of one that comes often: a row, a card. */
export interface Layout {
  /** The size it is drawn for. Screens take the stage's size instead. */
  readonly size: readonly [width: number, height: number];
  readonly root: readonly Node[];
}

export type ComponentClass = new (engine: Engine) => Area;

/** What pages and rows are made of. */
export type Pattern = Layout | ComponentClass;

/** Checks a layout and keeps the names of its parts for the compiler. */
export const layout = <const L extends Layout>(data: L): L => data;

type Kid<N> = N extends { readonly kids: readonly (infer K)[] } ? K : never;

/** Every named node below N as [path, kind]. */
type Entry<N, Path extends string> = N extends {
  readonly id: infer I extends string;
  readonly k: infer K extends keyof Kinds;
}
  ? readonly [`${Path}${I}`, K] | Entry<Kid<N>, `${Path}${I}/`>
  : N extends { readonly kids: readonly unknown[] }
    ? Entry<Kid<N>, Path>
    : never;

/**
 * The named parts of a layout by their path, as in `parts['PnlSide/ImgRedPoint']`. Nodes without a name don't count.
 * A component has its parts itself.
 */
export type Parts<P extends Pattern> = P extends Layout
  ? { readonly [E in Entry<P['root'][number], ''> as E[0]]: Kinds[E[1]] }
  : P extends new (
        engine: Engine,
      ) => infer C
    ? C
    : never;
