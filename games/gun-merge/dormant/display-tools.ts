import type { Container } from 'pixi.js';
import type { Engine } from '#engine/engine';
import type { Figure } from '#engine/figures/figure';
import type { FlipBook } from '#engine/figures/flip-book';
import type { Ease } from '#engine/time/tweens';

/** What the engine does for pages and battles, by the names under which it is known from outside. Times are in milliseconds. */
export const displayTools = ({ animations, tweens, timers }: Engine) => ({
  /** Tells a value that runs from 0 to 1. */
  tweenUpdate(onUpdate: (value: number) => void, done: () => void, ms: number, delay = 0, ease?: Ease): void {
    const way = { value: 0 };
    tweens.to(way, { value: 1 }, ms, { delay, ease, done, each: () => onUpdate(way.value) });
  },
  toBreathScale(node: Container, first: number, second: number, ms: number): void {
    tweens.breathe(node, [second, first], ms, { owner: node.scale });
  },
  toBreathAlpha(node: Container, first: number, second: number, ms: number): void {
    tweens.swing(node, [{ alpha: second }, { alpha: first }], ms);
  },
  clearBreathScale: ({ scale }: Container): void => tweens.clear(scale),
  clearBreathAlpha: (node: Container): void => tweens.clear(node),
  /** Has no parent yet and stands still. */
  createAnimation(name: string, count: number, life = -1): FlipBook {
    const book = animations.flipBook(`ani/${name}`, count);
    if (life > 0) timers.after(book, life, () => book.destroy());
    return book;
  },
  getTempletArmature: (name: string): Figure => animations.figure(name),
  /** Seen as long as its clip lasts, or for `ms`; with -1 it stays. */
  playArmatureEffect(
    name: string,
    parent: Container,
    x: number,
    y: number,
    scale = 1,
    ms = 0,
    zIndex = 10_000,
  ): Figure {
    const figure = parent.addChild(animations.figure(name));
    figure.position.set(x, y);
    figure.scale.set(scale);
    figure.zIndex = zIndex;
    figure.play(0);
    if (ms !== -1) timers.after(figure, ms > 0 ? ms : figure.head.lengthOf(0), () => figure.destroy());
    return figure;
  },
  /** By names from parent to child: "ImgBg/ImgOk". */
  getChildByPath(node: Container, path: string): Container | null {
    const names = path.split('/');
    return names.reduce<Container | null>((at, name) => at?.getChildByLabel(name, true) ?? null, node);
  },
  isEndWith: (text: string, end: string): boolean => text.endsWith(end),
  isEndWithJPGorPNG: (path: string): boolean => /\.(jpg|png)$/.test(path),
});
