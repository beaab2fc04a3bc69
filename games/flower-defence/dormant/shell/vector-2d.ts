/** A place or a direction. Angles are radians. */
export class Vector2D {
  constructor(
    public x: number,
    public y: number,
  ) {}

  getMagnitude(): number {
    return Math.hypot(this.x, this.y);
  }

  /**
   * Gives a new vector and leaves both operands alone, as do multiply, minus, normalise, rotate
   * and clone; polar, scale, the setters and the inverts change the vector itself.
   */
  add({ x, y }: Vector2D): Vector2D {
    return new Vector2D(this.x + x, this.y + y);
  }

  multiply(factor: number): Vector2D {
    return new Vector2D(factor * this.x, factor * this.y);
  }

  getAngle(): number {
    return Math.atan2(this.y, this.x);
  }

  getMagnitudeSqr(): number {
    return this.x * this.x + this.y * this.y;
  }

  minus({ x, y }: Vector2D): Vector2D {
    return new Vector2D(this.x - x, this.y - y);
  }

  /** The same direction with the length 1; nothing stays nothing. */
  normalise(): Vector2D {
    return this.multiply(1 / (this.getMagnitude() || 1));
  }

  dotProduct({ x, y }: Vector2D): number {
    return this.x * x + this.y * y;
  }

  /**
   * Twice the signed area between the two: (1, 0) with (0, 1) gives 1, the other way round -1, and
   * parallel vectors give 0.
   */
  vectorProduct({ x, y }: Vector2D): number {
    return this.x * y - this.y * x;
  }

  polar(length: number, angle: number): void {
    this.x = length * Math.cos(angle);
    this.y = length * Math.sin(angle);
  }

  getVector(): [x: number, y: number] {
    return [this.x, this.y];
  }

  setAngle(angle: number): void {
    this.polar(this.getMagnitude(), angle);
  }

  /**
   * The direction comes from the present x and y, so the vector (0, 0) grows along the x axis, and
   * a negative length turns it round.
   */
  setMagnitude(length: number): void {
    this.polar(length, this.getAngle());
  }

  invert(): void {
    this.scale(-1);
  }

  invertX(): void {
    this.x = -this.x;
  }

  invertY(): void {
    this.y = -this.y;
  }

  scale(factor: number): void {
    this.x *= factor;
    this.y *= factor;
  }

  clone(): Vector2D {
    return new Vector2D(this.x, this.y);
  }

  rotate(angle: number): Vector2D {
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    return new Vector2D(this.x * cos - this.y * sin, this.x * sin + this.y * cos);
  }

  /** Negative when the other one lies on the left. */
  angleBetween(other: Vector2D): number {
    const lengths = this.getMagnitude() * other.getMagnitude();
    if (lengths === 0) return 0;
    // Rounding can push the quotient just past 1 or -1, where acos would give NaN.
    const angle = Math.acos(Math.min(1, Math.max(-1, this.dotProduct(other) / lengths)));
    return this.vectorProduct(other) < 0 ? -angle : angle;
  }

  /**
   * Signed length of the shadow on the other's line: (3, 4) on (2, 0) gives 3.
   */
  projectionOn(other: Vector2D): number {
    return this.dotProduct(other.normalise());
  }
}
