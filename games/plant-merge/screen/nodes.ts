import { Container } from 'pixi.js';

/** Keeps a display node for everybody in a list of actors, for as long as he is in it. */
export class Nodes<Actor, Node extends Container> {
  readonly layer = new Container();
  private readonly nodes = new Map<Actor, Node>();

  constructor(
    private readonly make: (actor: Actor) => Node,
    private readonly update: (node: Node, actor: Actor) => void,
  ) {}

  get(actor: Actor): Node | undefined {
    return this.nodes.get(actor);
  }

  sync(actors: Iterable<Actor>): void {
    const gone = new Map(this.nodes);
    for (const actor of actors) {
      let node = gone.get(actor);
      if (node) gone.delete(actor);
      else {
        node = this.layer.addChild(this.make(actor));
        this.nodes.set(actor, node);
      }
      this.update(node, actor);
    }
    for (const [actor, node] of gone) {
      this.nodes.delete(actor);
      node.destroy({ children: true });
    }
  }
}
