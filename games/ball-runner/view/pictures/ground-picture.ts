import { RedFormat, RepeatWrapping } from 'three';
import { GROUND, grounds } from './grounds';
import { paint } from './paint';

/** Across the road it needs more: the player looks along it. */
const [WIDE, HIGH] = [2048, 1024];

/** The ground on which the player has chosen to roll: how light it is, in one byte for each point. */
export class GroundPicture {
  readonly texture = paint(WIDE, HIGH, () => {});
  private shown = -1;

  constructor() {
    this.texture.format = RedFormat;
    this.texture.wrapT = RepeatWrapping;
  }

  /** Paints it when another one has been chosen. */
  show(index: number): void {
    if (this.shown === index) return;
    this.shown = index;
    this.texture.show((brush) => {
      brush.setTransform(WIDE / GROUND.wide, 0, 0, -HIGH / GROUND.long, WIDE / 2, HIGH);
      for (const [light, path] of grounds[index]!) {
        const grey = Math.round(light * 127.5);
        brush.fillStyle = `rgb(${grey},${grey},${grey})`;
        brush.fill(new Path2D(path));
      }
    });
  }
}
