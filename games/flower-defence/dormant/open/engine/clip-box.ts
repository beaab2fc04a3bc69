import { Sprite } from './sprite';

/** Shows of its children only what lies inside. */
export class ClipBox extends Sprite {
  constructor(width: number, height: number) {
    super();
    this.size(width, height);
    this.resetHeight();
  }

  resetHeight(): void {
    this.clearAction();
    this.clipRect(0, 0, this.width, this.height);
  }
}
