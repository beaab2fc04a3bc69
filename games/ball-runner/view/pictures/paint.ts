import { CanvasTexture } from 'three';

/** Without what older iPhones lack. */
export type Brush = Omit<CanvasRenderingContext2D, 'roundRect' | 'reset' | 'createConicGradient' | 'filter'>;

/**
 * A texture drawn with the browser's own pen: no file, and sharp at any size. Its canvas is empty but for the moment in
 * which the graphics card takes the picture: all together would hold as much as the card.
 */
export class Painting extends CanvasTexture<HTMLCanvasElement> {
  /** What it shows is still on its way. */
  isBlank = false;

  constructor(
    private readonly wide: number,
    private readonly high: number,
    private draw: (brush: Brush) => void,
  ) {
    super(document.createElement('canvas'));
    this.source.data.width = 0;
    // The road is seen at a flat angle.
    this.anisotropy = 8;
    this.onUpdate = () => {
      this.source.data.width = 0;
    };
  }

  /** Asked for when the graphics card has no picture or an old one. */
  override get image(): HTMLCanvasElement {
    const canvas: HTMLCanvasElement = this.source.data;
    if (canvas.width === 0) this.paint(this.draw);
    return canvas;
  }

  /** Shows something else from now on. */
  show(draw: (brush: Brush) => void): void {
    this.draw = draw;
    this.source.data.width = 0;
    this.needsUpdate = true;
  }

  /** Paints what is at hand only now, and for one upload. */
  paint(draw: (brush: Brush) => void): void {
    const canvas: HTMLCanvasElement = this.source.data;
    canvas.width = this.wide;
    canvas.height = this.high;
    // So the processor paints it: it is many times as fast as to have it painted on the graphics card and handed over.
    draw(canvas.getContext('2d', { willReadFrequently: true })!);
  }
}

export const paint = (width: number, height: number, draw: (brush: Brush) => void): Painting =>
  new Painting(width, height, draw);

/** Colours that run into each other, by their places from 0 to 1. */
export function blended(gradient: CanvasGradient, colours: Readonly<Record<number, string>>): CanvasGradient {
  for (const [at, colour] of Object.entries(colours)) gradient.addColorStop(Number(at), colour);
  return gradient;
}

/** So far beside the texture that nothing of it shows. */
const FAR = 10_000;

/** Shows only the white shadow of what is drawn, with a soft edge: Safari knows no filters here. */
export function soften(brush: Brush, blur: number, draw: () => void): void {
  brush.save();
  brush.shadowColor = '#ffffff';
  brush.shadowBlur = 2 * blur;
  brush.shadowOffsetX = FAR;
  brush.translate(-FAR, 0);
  draw();
  brush.restore();
}

export function box(brush: Brush, colour: string, x: number, y: number, w: number, h: number, round = 0): void {
  brush.fillStyle = colour;
  roundedPath(brush, x, y, w, h, round);
  brush.fill();
}

export function oval(brush: Brush, colour: string | CanvasGradient, x: number, y: number, rx: number, ry = rx): void {
  brush.fillStyle = colour;
  brush.beginPath();
  brush.ellipse(x, y, rx, ry, 0, 0, 2 * Math.PI);
  brush.fill();
}

/** Begins the path of a box with round corners. */
export function roundedPath(brush: Brush, x: number, y: number, w: number, h: number, round: number): void {
  const [right, below] = [x + w, y + h];
  const radius = Math.min(round, w / 2, h / 2);
  brush.beginPath();
  brush.moveTo(x + radius, y);
  brush.arcTo(right, y, right, below, radius);
  brush.arcTo(right, below, x, below, radius);
  brush.arcTo(x, below, x, y, radius);
  brush.arcTo(x, y, right, y, radius);
  brush.closePath();
}
