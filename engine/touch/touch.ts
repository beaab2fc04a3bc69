import type { Container, PointData } from 'pixi.js';

/** One finger on the glass, from press to lift. Places are in stage pixels. */
export interface Touch {
  readonly id: number;
  readonly x: number;
  readonly y: number;
  readonly startX: number;
  readonly startY: number;
  /** The control that this finger owns: everything up to the lift goes to it, wherever the finger is. */
  readonly owner: Container;
  /** The finger came down before the player can have seen what lies there now: it taps nothing. */
  readonly isBlind: boolean;
  /** The place in the coordinates of a node. */
  in(node: Container): PointData;
  /** The control that lies below the finger now: it decides what a drop means. */
  over(): Container | null;
  /** Gives the finger to another control; the one that had it hears `cancel`. A list does so when it starts to scroll. */
  take(node: Container): void;
  /** Nothing above the present node hears of this event. */
  stop(): void;
}

/** What a control may want to hear. Each event also climbs to the controls around it, until one stops it. */
export interface TouchHandlers {
  press?(touch: Touch): void;
  move?(touch: Touch): void;
  /** The finger has lifted, wherever it is. */
  release?(touch: Touch): void;
  /** Pressed and released on the same control, which the player has seen. Comes after `release`. */
  tap?(touch: Touch): void;
  /** The finger was taken away: by the system, by a scrolling list, by a hidden page. */
  cancel?(touch: Touch): void;
  /** The mouse wheel turns over it, by so many stage pixels. Only the innermost control that listens hears it. */
  wheel?(by: number): void;
}

export type TouchEvent = Exclude<keyof TouchHandlers, 'wheel'>;

const listening = new WeakMap<Container, TouchHandlers[]>();

/** Makes a node a control: it takes touches, also where it is transparent. The returned call ends the listening. */
export function onTouch(node: Container, handlers: TouchHandlers): () => void {
  node.eventMode = 'static';
  const all = listening.get(node) ?? [];
  listening.set(node, [...all, handlers]);
  return () => {
    const rest = (listening.get(node) ?? []).filter((each) => each !== handlers);
    listening.set(node, rest);
    if (rest.length === 0) node.eventMode = 'passive';
  };
}

export const handlersOf = (node: Container): readonly TouchHandlers[] => listening.get(node) ?? [];

/** Effects, labels and decoration: the finger goes through them, and through all that they hold. */
export function letThrough<T extends Container>(node: T): T {
  node.eventMode = 'none';
  return node;
}
