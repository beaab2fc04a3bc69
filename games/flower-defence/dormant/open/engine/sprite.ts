import { type Action, Graphics } from './graphics';
import { Node } from './node';

/** Draws its own steps and then its children. */
export class Sprite extends Node {
  actions: Action[] = [];

  override update(context?: CanvasRenderingContext2D | null): void {
    if (!context) return;
    context.save();
    this.transform(context);
    this.draw(context);
    for (const child of this.children) child.update(context);
    context.restore();
  }

  transform(context: CanvasRenderingContext2D): void {
    context.translate(this.x, this.y);
    context.rotate((this.rotation * Math.PI) / 180);
    context.scale(this.scaleX, this.scaleY);
  }

  /** Whatever is drawn later, children too, is cut to this rectangle. */
  clipRect(x: number, y: number, width: number, height: number): void {
    this.actions.push(Graphics.clipRect(x, y, width, height));
  }

  clearAction(): void {
    this.actions = [];
  }

  protected draw(context: CanvasRenderingContext2D): void {
    for (const action of this.actions) action(context);
  }
}
