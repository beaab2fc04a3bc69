import type { Container } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { pathOf } from './path-of';

/** So many places each way. */
const GRID = 4;

/** What can be tapped in the host's corner, from the root to the control. Grounds and dimmings may lie there. */
export function coveredByHost({ stage, touches }: Pick<Engine, 'stage' | 'touches'>): string[] {
  const { view, hostCorner: corner } = stage;
  const there = new Set<Container>();
  for (let i = 0; i < GRID ** 2; i++) {
    const [across, down] = [((i % GRID) + 0.5) / GRID, (Math.floor(i / GRID) + 0.5) / GRID];
    const control = touches.at(corner.x + corner.width * across, corner.y + corner.height * down);
    if (control) there.add(control);
  }
  if (there.size === 0) return [];
  // They reach into another corner, too, or lie in the middle of the scene.
  const places = [
    [view.right - 2, view.top + 2],
    // The ground of a page that still slides in begins lower.
    [view.right - 2, corner.bottom - 2],
    [view.left + 2, view.bottom - 2],
    [view.right - 2, view.bottom - 2],
    // A ground that is pressed is smaller for a moment.
    [view.right - view.width / 16, view.bottom - view.height / 16],
    [view.x + view.width / 2, view.y + view.height / 2],
  ] as const;
  for (const [x, y] of places) there.delete(touches.at(x, y)!);
  return [...there].map(pathOf);
}
