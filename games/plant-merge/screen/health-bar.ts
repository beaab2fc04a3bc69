/*
 * Draws a bar that shrinks towards its left end, with a pale strip behind the fill that trails
 * each loss and then closes up.
 */
import { Container, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';

/** What was just lost stays seen for a moment. */
const LAG = 0.12;

/** A small bar over somebody's head. */
export class HealthBar extends Container {
  private readonly lost: Sprite;
  private readonly fill: Sprite;
  private shown = 1;

  constructor({ files }: Engine, isBoss: boolean, colour: string) {
    super({ label: 'hpBar' });
    const name = isBoss ? 'main/health-boss' : 'main/health';
    const texture = files.picture(`${name}-fill`);
    const look = { texture, anchor: { x: 0, y: 0.5 }, x: -texture.width / 2 };
    this.lost = new Sprite({ ...look, tint: '#fff2c0' });
    this.fill = new Sprite({ ...look, tint: colour });
    this.addChild(new Sprite({ texture: files.picture(`${name}-back`), anchor: 0.5 }), this.lost, this.fill);
  }

  set value(value: number) {
    const now = Math.max(0, value);
    this.fill.scale.x = now;
    // The strip closes 12% of the gap per assignment, not per unit of time, so the value has to be
    // set again and again. After a fall from 1 to 0.5 it stands at 0.94, then 0.8872; a rise takes
    // it along at once.
    this.shown = Math.max(now, this.shown - (this.shown - now) * LAG);
    this.lost.scale.x = this.shown;
  }

  set colour(colour: string) {
    this.fill.tint = colour;
  }
}
