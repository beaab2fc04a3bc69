import { ColorMatrixFilter, type Container } from 'pixi.js';

const GREY = '#646464';

// What windows did to their parts. Layouts and pages do it now.

export const RemoveSelf = (node: Container): void => node.removeFromParent();

export const TransChildToTop = (node: Container): void => void node.parent?.addChild(node);

export function gray(node: Container, clear = false): void {
  node.tint = clear ? '#ffffff' : GREY;
}

/** Four rows of factors for red, green, blue and alpha, each with what is added in the end; nothing for none. */
export function setFilter(node: Container, matrix?: readonly number[]): void {
  if (!matrix) {
    node.filters = [];
    return;
  }
  const filter = new ColorMatrixFilter();
  filter.matrix = matrix.map((value, index) => (index % 5 === 4 ? value / 255 : value)) as typeof filter.matrix;
  node.filters = [filter];
}

/** Six digits without "#"; nothing for the node's own colours. */
export function setColor(node: Container, colour?: string): void {
  node.tint = colour ? `#${colour}` : '#ffffff';
}
