/*
 * Checks three pieces of the field on a headless engine: nodes that follow a list, a life bar and
 * carrying by finger. Nodes and bar are called directly, while carrying gets its touches through
 * the engine. Callbacks write into arrays, so the order of what happened is checked along with
 * what happened.
 */
import { Container, Rectangle, Texture } from 'pixi.js';
import { beforeEach, expect, it } from 'vitest';
import { Headless } from '#engine/headless';
import { carry } from './carry';
import { LifeBar } from './life-bar';
import { Nodes } from './nodes';

let engine: Headless;
beforeEach(() => {
  engine = new Headless({ design: { width: 750, height: 1334, fit: 'width' }, log: { note() {}, error() {} } });
});

it('shows everybody in a list for as long as he is in it, also who comes back', () => {
  const made: string[] = [];
  const nodes = new Nodes(
    ({ name }: { name: string; x: number }) => {
      made.push(name);
      return new Container({ label: name });
    },
    (node, { x }) => {
      node.x = x;
    },
  );
  const [ann, bob, cid] = ['ann', 'bob', 'cid'].map((name, i) => ({ name, x: 10 * i }));
  const shown = () => nodes.layer.children.map(({ label, x }) => [label, x]);
  nodes.sync([ann!, bob!]);
  const first = nodes.get(bob!)!;
  // Changed after the first sync, so 70 can only reach the node through the update of the next
  // one.
  bob!.x = 70;
  // One goes in the very step in which another comes.
  nodes.sync([bob!, cid!]);
  expect([shown(), nodes.get(bob!) === first, nodes.get(ann!)]).toEqual([
    [
      ['bob', 70],
      ['cid', 20],
    ],
    true,
    undefined,
  ]);
  nodes.sync([]);
  nodes.sync([bob!]);
  // The empty list destroyed bob's node, so his return makes a second one, and his name stands
  // twice among those made.
  expect([shown(), first.destroyed, made]).toEqual([[['bob', 70]], true, ['ann', 'bob', 'cid', 'bob']]);
});

it('keeps what was lost in a life bar seen for a moment, and never shrinks below nothing', () => {
  const bar = new LifeBar({ back: Texture.WHITE, fill: Texture.WHITE, colour: 'red', size: [50, 6] });
  const [, lost, left] = bar.children as [Container, Container, Container];
  bar.follow(0.5);
  expect([left.width, left.height]).toEqual([25, 6]);
  // One step takes 12% of the gap: 1 falls to 0.94, which is 47 of 50 wide.
  expect(lost.width).toBeGreaterThan(40);
  // A share of -3 counts as 0. The trailing part only nears 0, and after 60 steps is about 0.02
  // wide, hence the rounding.
  for (let i = 0; i < 60; i++) bar.follow(-3);
  expect([left.width, Math.round(lost.width)]).toEqual([0, 0]);
});

it('carries one thing with one finger, whatever others do, and takes it back when the system takes the finger', () => {
  const heard: string[] = [];
  const note = (what: string) => (touch: { readonly x: number }) => void heard.push(`${what} ${touch.x}`);
  // With no children it has no extent of its own, so the hit area gives touches something to land
  // on.
  const board = new Container({ hitArea: new Rectangle(0, 0, 750, 1334) });
  engine.stage.root.addChild(board);
  carry(board, {
    // The push returns the new length, so a take that is written down also answers true. At 100 or
    // less nothing is written.
    take: ({ x }) => x > 100 && heard.push(`take ${x}`) > 0,
    move: note('move'),
    drop: note('drop'),
    cancel: note('cancel'),
  });
  const report = (kind: 'down' | 'move' | 'up' | 'cancel', id: number, x: number): void => {
    engine.touches.report({ kind, id, x, y: 500 });
    engine.step();
  };
  report('down', 1, 50);
  // Finger 1 was refused at 50 and holds nothing, so finger 2 may take. Until it lifts, finger 3
  // goes unheard, and only a fresh press at 400 lets it take.
  report('down', 2, 200);
  report('down', 3, 300);
  report('move', 3, 310);
  report('up', 1, 60);
  report('move', 2, 210);
  report('up', 3, 320);
  report('up', 2, 220);
  report('down', 3, 400);
  report('cancel', 3, 0);
  expect(heard).toEqual(['take 200', 'move 210', 'drop 220', 'take 400', 'cancel 400']);
});
