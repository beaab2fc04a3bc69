/** A place on the field or the stage, in design pixels. */
export interface Point {
  readonly x: number;
  readonly y: number;
}
