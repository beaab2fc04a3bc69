import type { Container } from 'pixi.js';

interface Place {
  x: number;
  y: number;
  /** Where the node stands by the rules, while a drawing shows it elsewhere. */
  trueX: number;
  trueY: number;
}

/** A leap this long is no movement: the node was put somewhere else. */
const LEAP = 120;

/**
 * Draws moving nodes between their last two steps, so that 60 steps a second look smooth on any display.
 * The rules never see it: each node is back in its place when the drawing is done.
 */
export class Between {
  private readonly places = new Map<Container, Place>();

  add(node: Container): void {
    this.places.set(node, { x: node.x, y: node.y, trueX: node.x, trueY: node.y });
  }

  remove(node: Container): void {
    this.places.delete(node);
  }

  /** Before each step: remembers where all nodes stand. */
  remember(): void {
    for (const [node, place] of this.places) {
      if (node.destroyed) this.places.delete(node);
      else {
        place.x = node.x;
        place.y = node.y;
      }
    }
  }

  /** Shows the nodes at `way` (0 to 1) from the step before to the last one, for as long as `draw` takes. */
  show(way: number, draw: () => void): void {
    for (const [node, place] of this.places) {
      if (node.destroyed) continue;
      const { x, y } = node;
      place.trueX = x;
      place.trueY = y;
      if (Math.abs(x - place.x) + Math.abs(y - place.y) < LEAP) {
        node.position.set(place.x + (x - place.x) * way, place.y + (y - place.y) * way);
      }
    }
    try {
      draw();
    } finally {
      for (const [node, place] of this.places) if (!node.destroyed) node.position.set(place.trueX, place.trueY);
    }
  }
}
