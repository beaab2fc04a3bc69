import type { Canvas, OpenDataHost } from '../host';
import { Sprite } from './sprite';

/** Draws everything anew in every frame, for ever. */
export class Stage extends Sprite {
  /** How often all has been cleared away. */
  closings = 0;
  private readonly context: CanvasRenderingContext2D | null;
  private frame = 0;

  constructor(
    private readonly canvas: Canvas,
    private readonly host: Pick<OpenDataHost, 'requestAnimationFrame' | 'cancelAnimationFrame'>,
  ) {
    super();
    this.context = canvas.getContext('2d');
    this.fit();
    this.loop();
  }

  /** The game may have given the canvas another size. */
  fit(): void {
    this.size(this.canvas.width, this.canvas.height);
  }

  override update(): void {
    this.context?.clearRect(0, 0, this.width, this.height);
    for (const child of this.children) child.update(this.context);
  }

  loop(): void {
    this.update();
    this.frame = this.host.requestAnimationFrame(() => this.loop());
  }

  stop(): void {
    this.host.cancelAnimationFrame(this.frame);
  }

  override destroy(): void {
    super.destroy();
    this.closings++;
  }
}
