/*
 * Records shapes as a list of drawing actions. Each drawing method has `Graphics` make an action
 * and appends it to the inherited `actions`, then returns the node so that calls can be chained.
 * Order matters: a path has to stand in the list before the fill or stroke that uses it.
 */
import { type Action, Graphics } from './graphics';
import { Sprite } from './sprite';

/**
 * Takes the arguments from `Graphics` itself, so the methods below follow its signatures.
 */
type Of<K extends keyof typeof Graphics> = Parameters<(typeof Graphics)[K]>;

/** Shapes of lines and colours. */
export class Graphic extends Sprite {
  clear(): void {
    this.clearAction();
  }

  fill = (...args: Of<'fill'>): this => this.add(Graphics.fill(...args));
  stroke = (...args: Of<'stroke'>): this => this.add(Graphics.stroke(...args));
  strokeStyle = (...args: Of<'strokeStyle'>): this => this.add(Graphics.strokeStyle(...args));
  moveTo = (...args: Of<'moveTo'>): this => this.add(Graphics.moveTo(...args));
  lineTo = (...args: Of<'lineTo'>): this => this.add(Graphics.lineTo(...args));
  arcTo = (...args: Of<'arcTo'>): this => this.add(Graphics.arcTo(...args));
  arc = (...args: Of<'arc'>): this => this.add(Graphics.arc(...args));
  quadraticCurveTo = (...args: Of<'quadraticCurveTo'>): this => this.add(Graphics.quadraticCurveTo(...args));
  bezierCurveTo = (...args: Of<'bezierCurveTo'>): this => this.add(Graphics.bezierCurveTo(...args));
  closePath = (): this => this.add(Graphics.closePath());
  beginPath = (): this => this.add(Graphics.beginPath());

  /** Always a shade of the same darkness, whatever colour is asked for. */
  drawRect(x: number, y: number, w: number, h: number, fillColor?: string, _lineColor?: string, _lineWidth = 1): this {
    // The colour only decides whether to fill: '#fff' gives the fixed shade, while a missing or
    // empty one gives no fill.
    return this.shape(Graphics.rect(x, y, w, h), fillColor && 'rgba(0,0,0,0.6)');
  }

  circle(x: number, y: number, radius: number, fillColor?: string, lineColor?: string, _lineWidth = 1): this {
    return this.shape(Graphics.circle(x, y, radius), fillColor, lineColor);
  }

  ellipse(x: number, y: number, w: number, h: number, fillColor?: string, lineColor?: string, _lineWidth = 1): this {
    return this.shape(Graphics.ellipse(x, y, w, h), fillColor, lineColor);
  }

  private shape(path: Action, fillColor?: string, lineColor?: string): this {
    // Beginning a new path keeps earlier shapes out of this fill and stroke. The stroke comes
    // last, so the line lies over the fill.
    this.add(Graphics.beginPath(), path, Graphics.closePath());
    if (fillColor) this.fill(fillColor);
    if (lineColor) this.stroke(lineColor);
    return this;
  }

  private add(...actions: Action[]): this {
    this.actions.push(...actions);
    return this;
  }
}
