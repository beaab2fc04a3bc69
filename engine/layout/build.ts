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
import { Stack } from '../controls/stack';
import { Tabs } from '../controls/tabs';
import type { Engine } from '../engine';
import { onTouch } from '../touch/touch';
import type { Box, Kinds, Layout, Node, Parts, Pattern } from './layout';
import type { Size } from './place';

/** A layout or component that has become nodes. All parts exist, have their places and can be measured. */
export interface Built<P extends Pattern> {
  /** The size it was drawn for. */
  readonly size: Size;
  readonly root: Area;
  readonly parts: Parts<P>;
}

type Maker<K extends keyof Kinds> = (engine: Engine, node: Extract<Node, { k: K }>) => Kinds[K];

const makers: { readonly [K in keyof Kinds]: Maker<K> } = {
  grp: (_, { design }) => (design ? new Shrinking(design) : new Area()),
  row: (_, { gap }) => new Stack(true, gap),
  col: (_, { gap }) => new Stack(false, gap),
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

/** What a layout fills. */
interface Site {
  readonly engine: Engine;
  readonly parts: Record<string, Area>;
  /** How the names of all parts inside a node begin. */
  readonly inside: (path: string, node: Node) => string;
}

/** Layouts know their parts by their paths. */
const byPath: Site['inside'] = (path, { id }) => (id === undefined ? path : `${path}${id}/`);

/** Adds nodes in their order. Those that come later take their place between the others. */
function addAll(site: Site, to: Area, nodes: readonly Node[], path = ''): void {
  const first = to.laid.length;
  const isMade = nodes.map(({ hidden }) => hidden !== 'later');
  for (const [index, node] of nodes.entries()) {
    if (isMade[index]) add(site, to, node, path);
    else
      makeLater(site, node, path, () => {
        const below = first + isMade.slice(0, index).filter(Boolean).length;
        isMade[index] = true;
        add(site, to, node, path, below);
      });
  }
}

/** Makes a node as soon as its part, or one inside it, is read. */
function makeLater({ parts, inside }: Site, node: Node, path: string, make: () => void): void {
  const namesOf = (each: Node, at: string): string[] => [
    ...(each.id === undefined ? [] : [at + each.id]),
    ...(each.kids ?? []).flatMap((kid) => namesOf(kid, inside(at, each))),
  ];
  const names = namesOf(node, path);
  for (const name of names) {
    const get = (): Area | undefined => {
      for (const waiting of names) delete parts[waiting];
      make();
      return parts[name];
    };
    Object.defineProperty(parts, name, { get, configurable: true });
  }
}

function add(site: Site, to: Area, node: Node, path: string, below?: number): void {
  const made: Area = make(site.engine, node);
  if (node.id !== undefined) {
    made.label = node.id;
    site.parts[path + node.id] = made;
  }
  if (node.about) made.turnAbout(...node.about);
  to.lay(made, node.box, below);
  if (node.kids) addAll(site, made.holder, node.kids, site.inside(path, node));
  if (node.alpha !== undefined) made.alpha = node.alpha;
  if (node.angle !== undefined) made.angle = made.rest.angle = node.angle;
  if (node.hidden) made.visible = false;
  if (node.touch) {
    made.takeTouches();
    onTouch(made, {});
  }
  if (node.ghost) made.eventMode = 'none';
}

/** Makes the nodes of a layout or component, in its own size until the root is given another. */
export function build<P extends Pattern>(engine: Engine, pattern: P): Built<P> {
  const root = typeof pattern === 'function' ? new pattern(engine) : new Area();
  const parts: object = typeof pattern === 'function' ? root : fill(engine, root, pattern);
  // The compiler has read the same names and kinds from the same data.
  return { size: { wide: root.wide, high: root.high }, root, parts: parts as Parts<P> };
}

/** Makes the nodes of a layout inside a root that is there already. */
export function fill(engine: Engine, root: Area, { size, root: nodes }: Layout, inside = byPath): Record<string, Area> {
  const parts: Record<string, Area> = {};
  root.fit(...size);
  addAll({ engine, parts, inside }, root, nodes);
  return parts;
}
