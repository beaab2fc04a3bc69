const MAX_OBJECTS = 10;
const MAX_LEVELS = 5;

export interface Bounds {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** What the tree files: it stands on the middle of its lower edge. */
export interface Standing {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly isDead: boolean;
}

/**
 * Finds zombies near a place. A node that is full hands down to its quarters what lies wholly in one of them: upper
 * right, upper left, lower left, lower right.
 */
export class QuadTree<T extends Standing> {
  private objects: T[] = [];
  private nodes: QuadTree<T>[] = [];
  private readonly centreX: number;
  private readonly centreY: number;

  constructor(
    private readonly bounds: Bounds,
    private readonly level = 0,
  ) {
    this.centreX = bounds.x + bounds.width / 2;
    this.centreY = bounds.y + bounds.height / 2;
  }

  insert(item: T): void {
    const { objects } = this;
    const quarter = this.nodes[this.getIndex(item)];
    if (quarter) {
      quarter.insert(item);
      return;
    }
    objects.push(item);
    if (this.nodes.length > 0 || objects.length <= MAX_OBJECTS || this.level >= MAX_LEVELS) return;
    this.split();
    for (let at = objects.length - 1; at >= 0; at--) {
      const node = this.nodes[this.getIndex(objects[at]!)];
      if (node) node.insert(objects.splice(at, 1)[0]!);
    }
  }

  /** All zombies on the way down to the place, the nearest first. Distances aren't measured. */
  retrieve(x: number, y: number, found: T[] = []): T[] {
    this.nodes[this.getIndexByPoint(x, y)]?.retrieve(x, y, found);
    for (const item of this.objects) found.push(item);
    return found;
  }

  /** Drops the dead, and files the others anew where they are now. */
  refresh(root: QuadTree<T> = this): void {
    const { objects } = this;
    for (let at = objects.length - 1; at >= 0; at--) {
      const item = objects[at]!;
      if (item.isDead) objects.splice(at, 1);
      else if (this.isInner(item)) {
        const node = this.nodes[this.getIndex(item)];
        if (node) node.insert(objects.splice(at, 1)[0]!);
      } else if (root !== this) root.insert(objects.splice(at, 1)[0]!);
    }
    for (const node of this.nodes) node.refresh(root);
  }

  /** -1 for a zombie that crosses a middle line. */
  private getIndex({ x, y, width, height }: T): number {
    const { centreX, centreY } = this;
    const isLeft = x + width / 2 <= centreX;
    if (!isLeft && x - width / 2 < centreX) return -1;
    if (y <= centreY) return isLeft ? 1 : 0;
    return y - height >= centreY ? (isLeft ? 2 : 3) : -1;
  }

  private getIndexByPoint(x: number, y: number): number {
    if (y <= this.centreY) return x >= this.centreX ? 0 : 1;
    return x <= this.centreX ? 2 : 3;
  }

  private isInner({ x, y, width, height }: T): boolean {
    const { bounds } = this;
    return (
      x - width / 2 >= bounds.x &&
      x + width / 2 <= bounds.x + bounds.width &&
      y - height >= bounds.y &&
      y <= bounds.y + bounds.height
    );
  }

  private split(): void {
    const { centreX, centreY, level } = this;
    const { x, y } = this.bounds;
    const [width, height] = [this.bounds.width / 2, this.bounds.height / 2];
    const corners: readonly (readonly [number, number])[] = [
      [centreX, y],
      [x, y],
      [x, centreY],
      [centreX, centreY],
    ];
    this.nodes = corners.map(([left, top]) => new QuadTree<T>({ x: left, y: top, width, height }, level + 1));
  }
}
