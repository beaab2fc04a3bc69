import { Container, type PointData, Rectangle } from 'pixi.js';
import type { Box } from '../layout/layout';
import { measure, type Natural } from '../layout/place';

/**
 * A node that knows the area it was given. Its kids count from the upper left corner; it turns and grows around its
 * middle. Each lies in a plain node that keeps its place, so `x`, `y`, `scale` and `rotation` are free for movements.
 */
export class Area extends Container {
  wide = 0;
  high = 0;
  /** Where this takes touches though nothing may be drawn there. What it holds may reach beyond. */
  protected ground: Rectangle | null = null;
  /** Where movements start from and come back to. */
  readonly rest = { x: 0, y: 0, angle: 0, wide: 1, high: 1 };
  private readonly laid: { readonly node: Area; readonly box: Box }[] = [];

  /** Where a layout puts the kids. */
  get holder(): Area {
    return this;
  }

  get natural(): Natural {
    return { wide: null, high: null };
  }

  /** Takes this size and lays out all that it holds. */
  fit(wide: number, high: number): void {
    this.wide = wide;
    this.high = high;
    // Whoever moved the node meanwhile keeps what he did: only the rest position changes.
    this.position.set(this.x - this.rest.x + wide / 2, this.y - this.rest.y + high / 2);
    this.pivot.set(wide / 2, high / 2);
    this.rest.x = wide / 2;
    this.rest.y = high / 2;
    if (this.ground) this.takeTouches();
    for (const { node, box } of this.laid) this.put(node, box);
  }

  /** Adds a node that keeps its place whenever this area changes. */
  lay(node: Area, box: Box = {}): void {
    this.laid.push({ node, box });
    const place = new Container();
    place.addChild(node);
    this.addChild(place);
    this.put(node, box);
  }

  /** Gives a node that was laid here another place. */
  move(node: Area, box: Box): void {
    const at = this.laid.findIndex((each) => each.node === node);
    if (at >= 0) this.laid[at] = { node, box };
    this.put(node, box);
  }

  /** Gives this node, which was laid into another, a new place there. */
  moveTo(box: Box): void {
    (this.parent?.parent as Area | null)?.move(this, box);
  }

  /** The whole area takes touches, also where nothing is drawn. */
  takeTouches(): void {
    this.ground = new Rectangle(0, 0, this.wide, this.high);
  }

  get takesTouches(): boolean {
    return this.ground !== null;
  }

  /** PixiJS asks this when none of the kids was hit. */
  containsPoint({ x, y }: PointData): boolean {
    return this.ground?.contains(x, y) ?? false;
  }

  private put(node: Area, box: Box): void {
    if (node.destroyed) return;
    const { x, y, wide, high } = measure(box, this, node.natural);
    node.parent?.position.set(x, y);
    node.fit(wide, high);
  }
}
