/*
 * Sun and rain are each made when first switched on, and afterwards only shown or hidden. One step
 * handler moves whichever is visible.
 */
import { type Container, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { Rain } from './rain';

/** Milliseconds in which the sun's rays turn once. */
const TURN_MS = 60_000;

/** Light from the upper right corner, or drops all over the garden. */
export class Weather {
  private sun: Sprite | undefined;
  private rain: Rain | undefined;

  constructor(
    private readonly engine: Engine,
    private readonly layer: Container,
  ) {
    engine.onStep((ms) => {
      // Goes by time, not by steps: 15,000 ms make a quarter turn. A hidden sun keeps its angle.
      if (this.sun?.visible) this.sun.rotation += (2 * Math.PI * ms) / TURN_MS;
      if (this.rain?.visible) this.rain.update(ms);
    });
  }

  shine(isOn: boolean): void {
    // Switching off what was never on makes nothing.
    if (isOn) this.sun ??= this.layer.addChild(this.rays());
    if (this.sun) this.sun.visible = isOn;
  }

  pour(isOn: boolean): void {
    if (isOn) this.rain ??= this.layer.addChild(new Rain(this.engine));
    if (this.rain) this.rain.visible = isOn;
  }

  private rays(): Sprite {
    const { files, stage } = this.engine;
    const texture = files.picture('ui/rays');
    // The centre lies 40 outside the corner.
    const place = { x: stage.width + 40, y: -40, scale: 5 };
    return new Sprite({ texture, anchor: 0.5, alpha: 0.5, blendMode: 'add', ...place });
  }
}
