import { Vector2D } from '../../shell/vector-2d';

/** What else a vector can do, for whoever steers by angles. */
export class TurningVector2D extends Vector2D {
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

  clone(): TurningVector2D {
    return new TurningVector2D(this.x, this.y);
  }

  rotate(angle: number): TurningVector2D {
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    return new TurningVector2D(this.x * cos - this.y * sin, this.x * sin + this.y * cos);
  }

  /** Negative when the other one lies on the left. */
  angleBetween(other: Vector2D): number {
    const lengths = this.getMagnitude() * other.getMagnitude();
    if (lengths === 0) return 0;
    const angle = Math.acos(Math.min(1, Math.max(-1, this.dotProduct(other) / lengths)));
    return this.vectorProduct(other) < 0 ? -angle : angle;
  }

  projectionOn(other: Vector2D): number {
    return this.dotProduct(other.normalise());
  }
}
