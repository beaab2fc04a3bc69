import { CanvasSource, Sprite, Texture } from 'pixi.js';
import type { Timers } from '#engine/time/timers';
import type { Canvas } from '../open/host';

/** After the panel has closed the ranking draws once more. */
const LAST_MS = 200;

/** Shows what the ranking of friends draws on a canvas of its own. */
export class zk_platform_sharecanvas_wx {
  readonly shareSprite: Sprite;
  private isStopped = false;
  /** The last picture has been taken. */
  private isCleared = true;

  constructor(
    private readonly timers: Timers,
    canvas: Canvas,
  ) {
    const source = new CanvasSource({ resource: canvas as HTMLCanvasElement });
    this.shareSprite = new Sprite({ texture: new Texture({ source }), label: 'guntain', zIndex: 10_086 });
    timers.everySteps(this, 2, () => this.follow(source));
  }

  /** For so long the picture follows the ranking; 0 is for ever. */
  set stopTime(ms: number) {
    this.isStopped = false;
    this.timers.clear(this, 'stop');
    const stop = (): void => {
      this.isStopped = true;
    };
    if (ms > 0) this.timers.after(this, ms, stop, { name: 'stop' });
  }

  dispose(): void {
    this.timers.clear(this);
    this.shareSprite.destroy({ texture: true, textureSource: true });
  }

  private follow(source: CanvasSource): void {
    const isShown = this.shareSprite.parent !== null;
    if (isShown && !this.isStopped) source.update();
    if (!isShown && !this.isCleared) this.timers.after(this, LAST_MS, () => source.update());
    this.isCleared = !isShown;
  }
}
