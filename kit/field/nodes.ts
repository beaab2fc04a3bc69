import { Container } from 'pixi.js';

/** Keeps a display node for each actor in a list, for as long as it is there. */
export class Nodes<Actor, Node extends Container> {
  private readonly shown = new Map<Actor, { readonly node: Node; seen: number }>();
  private round = 0;

  constructor(
    private readonly make: (actor: Actor) => Node,
    private readonly update: (node: Node, actor: Actor) => void,
    /** Two kinds may share one, and be drawn among each other. */
    readonly layer = new Container(),
  ) {}

  get(actor: Actor): Node | undefined {
    return this.shown.get(actor)?.node;
  }

  /** Told at every step, and whenever a node is needed at once. */
  sync(actors: Iterable<Actor>): void {
    const { shown } = this;
    const round = ++this.round;
    let count = 0;
    for (const actor of actors) {
      let entry = shown.get(actor);
      if (!entry) {
        entry = { node: this.layer.addChild(this.make(actor)), seen: 0 };
        shown.set(actor, entry);
      }
      entry.seen = round;
      count += 1;
      this.update(entry.node, actor);
    }
    if (count === shown.size) return;
    for (const [actor, { node, seen }] of shown) {
      if (seen === round) continue;
      shown.delete(actor);
      node.destroy({ children: true });
    }
  }
}
