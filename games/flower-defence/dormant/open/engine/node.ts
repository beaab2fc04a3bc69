/** Something with a place, and what stands on it. */
export class Node {
  x = 0;
  y = 0;
  /** Clockwise, in degrees. */
  rotation = 0;
  scaleX = 1;
  scaleY = 1;
  width = 0;
  height = 0;
  /** The first lies beneath the others. */
  readonly children: Node[] = [];
  parent: Node | null = null;
  /** Its place among its parent's children. */
  index: number | null = null;
  name: string | undefined;

  pos(x: number, y = x): this {
    this.x = x;
    this.y = y;
    return this;
  }

  move(dx: number, dy = dx): this {
    return this.pos(this.x + dx, this.y + dy);
  }

  scale(x: number, y = x): this {
    this.scaleX = x;
    this.scaleY = y;
    return this;
  }

  size(width: number, height = width): this {
    this.width = width;
    this.height = height;
    return this;
  }

  rotate(degrees: number): this {
    this.rotation += degrees;
    return this;
  }

  addChild(view: Node): this {
    view.removeSelf();
    return this.insert(view, this.children.length);
  }

  /** Never behind the last child that is there already. */
  addChildAt(view: Node, index: number): this {
    view.removeSelf();
    return this.insert(view, Math.max(0, Math.min(index, this.children.length - 1)));
  }

  removeChild(view: Node): this {
    if (view.parent !== this) return this;
    this.children.splice(this.children.indexOf(view), 1);
    view.parent = view.index = null;
    this.count();
    return this;
  }

  removeSelf(): void {
    this.parent?.removeChild(this);
  }

  /** The topmost one of that name. */
  getChildByName(name: string): Node | undefined {
    return [...this.children].reverse().find((child) => child.name === name);
  }

  /** Adds where all ancestors stand, but not the node's own place. No node here is turned or scaled. */
  localToGlobal(x: number, y: number): { x: number; y: number } {
    return this.parent ? this.parent.localToGlobal(x + this.parent.x, y + this.parent.y) : { x, y };
  }

  /** All that stands on it is gone for good. The node itself stays where it is. */
  destroy(): void {
    for (const child of [...this.children].reverse()) child.destroy();
    this.children.length = 0;
  }

  update(_context?: CanvasRenderingContext2D | null): void {}

  private insert(view: Node, index: number): this {
    this.children.splice(index, 0, view);
    view.parent = this;
    this.count();
    return this;
  }

  private count(): void {
    this.children.forEach((child, index) => {
      child.index = index;
    });
  }
}
