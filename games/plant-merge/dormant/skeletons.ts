import type { Container } from 'pixi.js';
import type { Engine } from '#engine/engine';
import type { Figure } from '#engine/figures/figure';

/** Monsters' figures by their names. Those that are given back are used again. */
export function skeletons({ animations, later }: Engine) {
  const free = new Map<string, Figure[]>();
  /** Those in use. */
  const names = new Map<Figure, string>();
  return {
    /** Calls `complete` once the figure can play. */
    getSkeleton(name: string, container: Container, scaleX = 1, scaleY = 1, complete = () => {}): Figure {
      const figure = free.get(name)?.pop() ?? animations.figure(name);
      names.set(figure, name);
      figure.position.set(0, 0);
      figure.scale.set(scaleX, scaleY);
      container.addChild(figure);
      later.call(figure, complete);
      return figure;
    },
    releaseSkeleton(figure?: Figure): void {
      const name = figure && names.get(figure);
      if (!name) return;
      figure.removeFromParent();
      names.delete(figure);
      free.set(name, [...(free.get(name) ?? []), figure]);
    },
  };
}
