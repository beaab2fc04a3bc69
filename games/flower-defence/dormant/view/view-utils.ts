import type { Container } from 'pixi.js';
import { colourFilter } from '#kit/dormant/colour-filter';

const GREY = '#646464';

// What windows did to their parts. Layouts and pages do it now.

export const RemoveSelf = (node: Container): void => node.removeFromParent();

export const TransChildToTop = (node: Container): void => void node.parent?.addChild(node);

export function gray(node: Container, clear = false): void {
  node.tint = clear ? '#ffffff' : GREY;
}

/** By a matrix; nothing for none. */
export function setFilter(node: Container, matrix?: readonly number[]): void {
  node.filters = matrix ? [colourFilter(matrix)] : [];
}

/** Six digits without "#"; nothing for the node's own colours. */
export function setColor(node: Container, colour?: string): void {
  node.tint = colour ? `#${colour}` : '#ffffff';
}
