import { Container } from 'pixi.js';

/** One node for each thing that a pool lends out. It is made once, and hidden while nobody uses it. */
export class Nodes<Thing extends object, Node extends Container> {
  readonly layer = new Container();
  private readonly known = new Map<Thing, Node>();

  constructor(private readonly make: (thing: Thing) => Node) {}

  get(thing: Thing): Node {
    const known = this.known.get(thing);
    if (known) return known;
    const node = this.make(thing);
    this.known.set(thing, node);
    this.layer.addChild(node);
    return node;
  }

  each(things: Iterable<Thing>, update: (node: Node, thing: Thing) => void): void {
    for (const thing of things) update(this.get(thing), thing);
  }
}
