import type { Container } from 'pixi.js';

/** The names from the root down to a node: where to look for what a test has found. */
export function pathOf(found: Container): string {
  const labels: string[] = [];
  for (let node: Container | null = found; node; node = node.parent) if (node.label) labels.unshift(node.label);
  return labels.join('/');
}
