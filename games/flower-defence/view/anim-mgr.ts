import type { Container } from 'pixi.js';
import type { Engine } from '#engine/engine';
import type { FlipBook } from '#engine/figures/flip-book';
import { type FlipBookName, flipBooks } from './flip-books';

export interface AnimPlace {
  readonly x?: number;
  readonly y?: number;
  readonly scale?: number;
  /** Radians. */
  readonly turned?: number;
  readonly loop?: boolean;
  /** Of several things in a layer that is sorted. */
  readonly zIndex?: number;
}

/** Plays the battle's small effects. Dozens start in a second, so each flip-book is used again once it is over. */
export class AnimMgr {
  private readonly idle = new Map<FlipBookName, FlipBook[]>();
  private readonly names = new WeakMap<FlipBook, FlipBookName>();

  constructor(private readonly engine: Engine) {}

  /** Centred. Removed at its end, unless it loops. */
  play(name: FlipBookName, layer: Container, place: AnimPlace = {}): FlipBook {
    const { x = 0, y = 0, scale = 1, turned = 0, loop = false, zIndex = 0 } = place;
    const book = this.idle.get(name)?.pop() ?? this.make(name);
    book.position.set(x, y);
    book.scale.set(scale);
    book.rotation = turned;
    book.zIndex = zIndex;
    layer.addChild(book);
    book.play({ loop, again: true });
    return book;
  }

  /** May be called for one that is back already. */
  backAnim(book: FlipBook): void {
    const name = this.names.get(book);
    if (!name || !book.parent || book.destroyed) return;
    book.removeFromParent();
    this.idle.set(name, [...(this.idle.get(name) ?? []), book]);
  }

  private make(name: FlipBookName): FlipBook {
    const { count, msEach } = flipBooks[name];
    const book = this.engine.animations.flipBook(`${name}/`, count, msEach);
    book.eventMode = 'none';
    book.anchor.set(0.5);
    book.head.ended.on(book, () => this.backAnim(book));
    this.names.set(book, name);
    return book;
  }
}
