import type { Container } from 'pixi.js';
import { Button } from '../controls/button';

/** All buttons that can be tapped, from this node down. */
export function buttonsIn(node: Container): Button[] {
  if (!node.visible || node.eventMode === 'none') return [];
  const below = node.children.flatMap(buttonsIn);
  return node instanceof Button ? [node, ...below] : below;
}
