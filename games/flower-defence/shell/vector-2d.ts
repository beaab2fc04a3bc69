/** A place or a direction. Angles are radians. */
export class Vector2D {
  constructor(
    public x: number,
    public y: number,
  ) {}

  /**
   * Between −π and π, from the positive x axis: (0, 1) gives π/2.
   */
  getAngle(): number {
    return Math.atan2(this.y, this.x);
  }

  getMagnitude(): number {
    return Math.hypot(this.x, this.y);
  }

  /**
   * Spares the root where lengths are only compared; the other side must be squared too: (3, 4)
   * gives 25.
   */
  getMagnitudeSqr(): number {
    return this.x * this.x + this.y * this.y;
  }

  minus({ x, y }: Vector2D): Vector2D {
    return new Vector2D(this.x - x, this.y - y);
  }

  add({ x, y }: Vector2D): Vector2D {
    return new Vector2D(this.x + x, this.y + y);
  }

  multiply(factor: number): Vector2D {
    return new Vector2D(factor * this.x, factor * this.y);
  }

  /** The same direction with the length 1; nothing stays nothing. */
  normalise(): Vector2D {
    // Dividing by 1 instead of 0 keeps NaN out of the result.
    return this.multiply(1 / (this.getMagnitude() || 1));
  }

  dotProduct({ x, y }: Vector2D): number {
    return this.x * x + this.y * y;
  }

  /**
   * Swapping the two vectors flips the sign.
   */
  vectorProduct({ x, y }: Vector2D): number {
    return this.x * y - this.y * x;
  }
}
