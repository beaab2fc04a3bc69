import type { Align } from '../controls/align';
import { Area } from '../controls/area';
import { Bar } from '../controls/bar';
import { Button } from '../controls/button';
import { CheckBox } from '../controls/check-box';
import { Digits } from '../controls/digits';
import { FigureSlot } from '../controls/figure-slot';
import { Label } from '../controls/label';
import { List } from '../controls/list';
import { Picture } from '../controls/picture';
import { Scroll } from '../controls/scroll';
import { Shrinking } from '../controls/shrinking';
import { Tabs } from '../controls/tabs';
import type { Engine } from '../engine';
import { onTouch } from '../touch/touch';
import type { Box, Kinds, Layout, Node, Parts } from './layout';

/** A layout that has become nodes. All parts exist, have their places and can be measured. */
export interface Built<L extends Layout> {
  readonly layout: L;
  readonly root: Area;
  readonly parts: Parts<L>;
}

type Maker<K extends keyof Kinds> = (engine: Engine, node: Extract<Node, { k: K }>) => Kinds[K];

const makers: { readonly [K in keyof Kinds]: Maker<K> } = {
  grp: (_, { design }) => (design ? new Shrinking(design) : new Area()),
  img: ({ files }, { src = 'ui/none', tint, ...look }) => {
    const picture = new Picture(files, src, look);
    if (tint) picture.colour = tint;
    return picture;
  },
  txt: (_, node) => new Label({ align: side(node), ...node }, node.text),
  btn: (engine, node) => new Button(engine, node),
  num: (_, node) => new Digits({ align: side(node), ...node }, node.text),
  bar: ({ files }, { src, value }) => new Bar(files, src, value),
  list: (engine, { pitch, columns }) => new List(engine, pitch, columns),
  scroll: (engine, { content }) => new Scroll(engine, content),
  tabs: (engine, { labels }) => new Tabs(engine, labels),
  check: (engine) => new CheckBox(engine),
  fig: (_, { scale }) => new FigureSlot(scale),
  comp: (engine, { of }) => new of(engine),
};

/** Text leans on the edge from which its place is counted. */
function side({ box = {} }: { readonly box?: Box }): Align {
  if (box.l !== undefined && box.r === undefined) return 'left';
  return box.r !== undefined && box.l === undefined ? 'right' : 'center';
}

function make<K extends keyof Kinds>(engine: Engine, node: Extract<Node, { k: K }>): Kinds[K] {
  const maker: Maker<K> = makers[node.k as K];
  return maker(engine, node);
}

function add(engine: Engine, to: Area, node: Node, path: string, parts: Record<string, Area>): void {
  const made: Area = make(engine, node);
  const own = node.id === undefined ? path : `${path}${node.id}`;
  if (node.id !== undefined) {
    made.label = node.id;
    parts[own] = made;
  }
  to.lay(made, node.box);
  for (const kid of node.kids ?? []) add(engine, made.holder, kid, node.id === undefined ? path : `${own}/`, parts);
  if (node.alpha !== undefined) made.alpha = node.alpha;
  if (node.angle !== undefined) made.angle = made.rest.angle = node.angle;
  if (node.hidden) made.visible = false;
  if (node.touch) {
    made.takeTouches();
    onTouch(made, {});
  }
  if (node.ghost) made.eventMode = 'none';
}

/** Makes the nodes of a layout, in its own size until the root is given another. */
export function build<L extends Layout>(engine: Engine, layout: L): Built<L> {
  const root = new Area();
  const parts = fill(engine, root, layout);
  // The compiler has read the same names and kinds from the same data.
  return { layout, root, parts: parts as Parts<L> };
}

/** Makes the nodes of a layout inside a root that is there already. */
export function fill(engine: Engine, root: Area, layout: Layout): Record<string, Area> {
  const parts: Record<string, Area> = {};
  root.fit(...layout.size);
  for (const node of layout.root) add(engine, root, node, '', parts);
  return parts;
}
