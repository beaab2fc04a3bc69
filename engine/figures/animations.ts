import type { Files } from '../files/files';
import type { Log } from '../seams/log';
import { Figure } from './figure';
import { FlipBook } from './flip-book';

/** What moves by itself with every step: a figure, a flip-book, a shower of sparks. */
export interface Animated {
  readonly destroyed: boolean;
  step(ms: number): void;
}

/** All that moves by itself, in the order in which it came. What is destroyed leaves without being told. */
export class Animations {
  private readonly list: Animated[] = [];

  constructor(
    private readonly files: Files,
    private readonly log: Log,
  ) {}

  /** A new figure by its name. It goes on with every step until it is destroyed. */
  figure(name: string): Figure {
    const { files } = this;
    const figure = this.add(new Figure(files.figure(name), files));
    if (!files.hasFigure(name)) this.awaitFile(figure, name);
    return figure;
  }

  /** A new flip-book of the pictures `name0`, `name1` and so on. */
  flipBook(name: string, count: number, msEach?: number): FlipBook {
    const pages = Array.from({ length: count }, (_, page) => this.files.picture(`${name}${page}`));
    return this.add(new FlipBook(pages, msEach));
  }

  /** Made too early, it fills in by itself. */
  private awaitFile(figure: Figure, name: string): void {
    const { arrived } = this.files;
    figure.once('destroyed', () => arrived.off(figure));
    arrived.on(figure, () => {
      if (!this.files.hasFigure(name)) return;
      arrived.off(figure);
      figure.become(this.files.figure(name));
    });
  }

  add<A extends Animated>(animated: A): A {
    this.list.push(animated);
    return animated;
  }

  get count(): number {
    return this.list.length;
  }

  step(ms: number): void {
    const { list } = this;
    // Those that come during this step start with the next one.
    const { length } = list;
    for (let i = 0; i < length; i++) {
      const animated = list[i]!;
      if (animated.destroyed) continue;
      try {
        animated.step(ms);
      } catch (error) {
        this.log.error('An animation failed', error);
      }
    }
    let kept = 0;
    for (const animated of list) if (!animated.destroyed) list[kept++] = animated;
    list.length = kept;
  }
}
