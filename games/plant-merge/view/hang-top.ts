import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';
import type { Screen } from '#engine/screens/screen';

/** Room for the phone's clock and camera. */
const TOP = 44;

/** Hangs a group from the window's upper edge: a taller window shows more road, and the counters leave the field. */
export function hangTop({ engine, root }: Screen, group: Area, h: number): void {
  const { resized, view } = engine.stage;
  const hang = (): void => root.move(group, { l: 0, r: 0, t: view.y + TOP, h });
  resized.on(root, hang);
  hang();
}

/** Nothing hangs below this height on the stage. */
export const underTop = ({ stage }: Engine): number => stage.view.y + TOP + 86;
