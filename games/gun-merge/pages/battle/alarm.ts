/*
 * Makes the four edges of the screen glow red for a moment. Two gradients, one across and one
 * down, fill the same rectangle, and the graphic stays hidden between one ring and the next.
 */
import { FillGradient, Graphics } from 'pixi.js';
import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';

const RED = 'rgba(244,30,50,0.5)';
const CLEAR = 'rgba(244,30,50,0)';

/** How far the red reaches in, as a share of the screen. */
const WIDE = 0.16;
const HIGH = 0.1;

/**
 * With a reach of 0.16 the red has faded out at 0.16, stays clear up to 0.84 and is full again at
 * 1.
 */
const edges = (end: { x: number; y: number }, reach: number): FillGradient =>
  new FillGradient({
    end,
    colorStops: [
      { offset: 0, color: RED },
      { offset: reach, color: CLEAR },
      { offset: 1 - reach, color: CLEAR },
      { offset: 1, color: RED },
    ],
  });

/** The edges of the screen glow red when the hero is hurt. */
export class Alarm {
  private readonly glow = new Graphics({ label: 'alarm', eventMode: 'none', visible: false });
  private readonly sides = edges({ x: 1, y: 0 }, WIDE);
  private readonly ends = edges({ x: 0, y: 1 }, HIGH);

  constructor(
    private readonly engine: Engine,
    page: Area,
  ) {
    // At index 0 the glow lies behind everything else on the page.
    page.addChildAt(this.glow, 0);
  }

  ring(): void {
    const { stage, motion } = this.engine;
    const { x, y, width, height } = stage.view;
    // Drawn again at each ring, so that it fits the view as it is now.
    this.glow.clear().rect(x, y, width, height).fill(this.sides).rect(x, y, width, height).fill(this.ends);
    this.glow.visible = true;
    motion.play('alarm', { edge: this.glow }, () => {
      this.glow.visible = false;
    });
  }
}
