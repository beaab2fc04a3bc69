import { Container, type Point, type PointData, Rectangle } from 'pixi.js';
import { type Box, measure, type Natural, type Size } from '../layout/place';

const MIDDLE = [0.5, 0.5] as const;

/**
 * A node that knows the area it was given. Its kids count from the upper left corner; it turns and grows about its
 * middle, or another point. Each lies in a plain node that keeps its place, so `x`, `y`, `scale` and `rotation` are
 * free for movements.
 */
export class Area extends Container {
  wide = 0;
  high = 0;
  /** Where this takes touches though nothing may be drawn there. What it holds may reach beyond. */
  protected ground: Rectangle | null = null;
  /** Where movements start from and come back to. */
  readonly rest = { x: 0, y: 0, angle: 0, wide: 1, high: 1 };
  /** Where it turns and grows about, in shares of its size. */
  private about: readonly [x: number, y: number] = MIDDLE;
  /** Told when its own size has changed: others may have to make room. */
  outgrown: (() => void) | null = null;
  readonly laid: { readonly node: Area; box: Box; readonly place: Container }[] = [];

  /** Where a layout puts the kids. */
  get holder(): Area {
    return this;
  }

  get natural(): Natural {
    return { wide: null, high: null };
  }

  /** What it takes beside others in a row or a column. */
  get extent(): Size {
    return { wide: this.natural.wide ?? this.wide, high: this.natural.high ?? this.high };
  }

  /** Takes this size and lays out all that it holds. */
  fit(wide: number, high: number): void {
    this.wide = wide;
    this.high = high;
    const x = wide * this.about[0];
    const y = high * this.about[1];
    // Callers may have moved the node meanwhile: only its rest position changes.
    this.position.set(this.x - this.rest.x + x, this.y - this.rest.y + y);
    this.pivot.set(x, y);
    this.rest.x = x;
    this.rest.y = y;
    if (this.ground) this.takeTouches();
    this.arrange();
  }

  /** Lays out all that it holds. */
  protected arrange(): void {
    for (const { node, box } of this.laid) this.put(node, box);
  }

  /** Adds a node that keeps its place whenever this area changes: on top, or with so many of those laid here below it. */
  lay(node: Area, box: Box = {}, below?: number): void {
    const place = new Container();
    place.addChild(node);
    const next = below === undefined ? undefined : (this.laid[below - 1] ?? this.laid[0]);
    this.addChildAt(place, next ? this.getChildIndex(next.place) + Number(below! > 0) : this.children.length);
    this.laid.splice(below ?? this.laid.length, 0, { node, box, place });
    this.put(node, box);
  }

  /** Gives a node that was laid here another place, or measures it anew. */
  move(node: Area, box?: Box): void {
    const laid = this.laid.find((each) => each.node === node);
    if (laid && box) laid.box = box;
    this.put(node, box ?? laid?.box ?? {});
  }

  /** Turns and grows about this point from now on, in shares of its size. */
  turnAbout(x: number, y: number): void {
    this.about = [x, y];
    this.fit(this.wide, this.high);
  }

  /** Gives this node, which was laid into another, a new place there, or measures it anew. */
  moveTo(box?: Box): void {
    const around = this.parent?.parent;
    if (around instanceof Area) around.move(this, box);
  }

  /** Its middle, in the coordinates of another node. */
  middleIn(node: Container): Point {
    return node.toLocal({ x: this.wide / 2, y: this.high / 2 }, this);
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

  protected put(node: Area, box: Box): void {
    if (node.destroyed) return;
    const { x, y, wide, high } = measure(box, this, node.natural);
    node.parent?.position.set(x, y);
    node.fit(wide, high);
  }
}
