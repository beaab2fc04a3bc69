import type { Container } from 'pixi.js';
import { colourFilter } from '#kit/dormant/colour-filter';

const GREY = 100;

// What windows did to their parts. Layouts and pages do it now.

export const RemoveSelf = (node: Container): void => node.removeFromParent();

export const TransChildToTop = (node: Container): void => void node.parent?.addChild(node);

/** One colour for the whole picture, which keeps its outline. */
const flat = ([red = 0, green = 0, blue = 0]: readonly number[], alpha = [0, 0, 0, 1, 0]): readonly number[] =>
  [red, green, blue].flatMap((value) => [0, 0, 0, 0, value]).concat(alpha);

export const gray = (node: Container, clear = false): void =>
  setFilter(node, clear ? undefined : flat([GREY, GREY, GREY]));

/** By a matrix; nothing for none. */
export function setFilter(node: Container, matrix?: readonly number[]): void {
  node.filters = matrix ? [colourFilter(matrix)] : [];
}

/** Six digits without "#"; nothing for the node's own colours. `isSheer`: what lies behind shines through. */
export function setColor(node: Container, colour?: string, isSheer = false): void {
  const values = colour?.match(/../g)?.map((pair) => Number.parseInt(pair, 16));
  setFilter(node, values && flat(values, isSheer ? [0, 1, 1, 0.5, 0] : undefined));
}

/** The value of one digit of a colour. */
export const _16To10 = (digit: string): number => Number.parseInt(digit, 16);

// What has never done anything.

export function AddBreathLight(): void {}
export function RemoveBreathLight(): void {}
export function Quake(): void {}
