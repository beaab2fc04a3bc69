import type { Container } from 'pixi.js';
import type { Clockwork } from '#engine/time/clockwork';

export interface Flash {
  /** Its pictures are `name0`, `name1` and so on. */
  readonly name: string;
  readonly count: number;
  readonly msEach?: number;
  readonly x: number;
  readonly y: number;
  readonly scale?: number;
  /** Degrees. */
  readonly angle?: number;
}

/** A flip-book that plays once around its place and is gone. It stands still while its clock does. */
export function flash(
  { animations }: Clockwork,
  layer: Container,
  { name, count, msEach, x, y, scale = 1, angle = 0 }: Flash,
  done?: () => void,
): void {
  const book = animations.flipBook(name, count, msEach);
  if (!book.texture.defaultAnchor) book.anchor.set(0.5);
  book.position.set(x, y);
  book.scale.set(scale);
  book.angle = angle;
  book.eventMode = 'none';
  layer.addChild(book);
  book.head.ended.on(book, () => {
    book.destroy();
    done?.();
  });
  book.play();
}
