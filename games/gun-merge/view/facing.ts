import type { Container } from 'pixi.js';
import type { Point } from '../shell/geometry';

/** Steps until one who has turned round may turn back. Anything shorter would flicker. */
const GLANCE = 9;

/** To which side a body is drawn. By the rules it faces whoever is nearest, and that may be another one at every step. */
export class Facing {
  private steps = GLANCE;

  /** Gives a node the size of its body, and the side as soon as it may turn. */
  show(node: Container, { x, y }: Point): void {
    this.steps += 1;
    const turns = x * node.scale.x < 0;
    const waits = turns && this.steps < GLANCE;
    if (turns && !waits) this.steps = 0;
    node.scale.set(waits ? -x : x, y);
  }
}
