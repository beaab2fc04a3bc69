import type { Container } from 'pixi.js';
import { onTouch, type Touch } from '#engine/touch/touch';

export interface Load {
  /** Says whether there is something to take. */
  take(touch: Touch): boolean;
  move(touch: Touch): void;
  drop(touch: Touch): void;
  /** The finger was taken away: what it held goes back. */
  cancel(touch: Touch): void;
}

/** One finger carries one thing. Another one that comes meanwhile changes nothing. */
export function carry(node: Container, { take, move, drop, cancel }: Load): void {
  let finger: number | undefined;
  const end = (touch: Touch, how: (touch: Touch) => void): void => {
    if (touch.id !== finger) return;
    finger = undefined;
    how(touch);
  };
  onTouch(node, {
    press(touch) {
      if (finger === undefined && take(touch)) finger = touch.id;
    },
    move(touch) {
      if (touch.id === finger) move(touch);
    },
    release: (touch) => end(touch, drop),
    cancel: (touch) => end(touch, cancel),
  });
}
