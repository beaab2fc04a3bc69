import { Graphics, GraphicsContext } from 'pixi.js';

const WIDE = 100;
const shade = new GraphicsContext().ellipse(4, 0, WIDE / 2, 13).fill('#2a1f4a55');

/** Lies below what stands on the ground, so that it doesn't float. */
export const groundShadow = (wide: number): Graphics => new Graphics({ context: shade, scale: wide / WIDE });
