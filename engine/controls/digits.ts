import { BitmapFont, BitmapText, Cache } from 'pixi.js';
import type { Natural, Size } from '../layout/place';
import { type Align, anchorOf } from './align';
import { Area } from './area';
import { lettering } from './label';

const FONT = 'digits';
/** Drawn once at this size and shrunk: sharp enough for every number on the stage. */
const DRAWN = 56;
/** The largest are a little soft on the finest screens: sharper pictures would take too much memory. */
const SHARPEST = 1.5;

/** Draws the pictures of all digits, once and only when a number is shown. Needs the number face to be loaded. */
function installDigits(): void {
  if (Cache.has(`${FONT}-bitmap`)) return;
  BitmapFont.install({
    name: FONT,
    style: {
      fontFamily: ['Toybox'],
      fontSize: DRAWN,
      fill: '#ffffff',
      stroke: { color: '#3b1a36', width: DRAWN * 0.18, join: 'round' },
    },
    chars: ' 0123456789.,:+-−×x/%KMBTabcdefghijklmnopqrstuvwyzACDEFGHIJLNOPQRSUVWXYZ',
    resolution: Math.min(SHARPEST, lettering.sharpness),
    // The stroke makes room of its own; with more, they would fill a second canvas.
    padding: 2,
    dynamicFill: false,
    // Digits have none. To look for it, every pair is measured, and the browser keeps 10 MB of measures.
    skipKerning: true,
  });
}

export interface DigitsLook {
  readonly size: number;
  readonly fill?: string;
  readonly align?: Align;
}

/** A number that changes often: setting it costs next to nothing. */
export class Digits extends Area {
  private readonly letters: BitmapText;

  constructor(
    private readonly look: DigitsLook,
    text = '',
  ) {
    super({ label: 'digits' });
    installDigits();
    this.eventMode = 'none';
    this.letters = this.addChild(new BitmapText({ text, style: { fontFamily: FONT, fontSize: look.size } }));
    this.letters.tint = look.fill ?? '#ffffff';
  }

  get text(): string {
    return this.letters.text;
  }

  set text(text: string) {
    if (this.letters.text === text) return;
    this.letters.text = text;
    this.outgrown?.();
  }

  get fill(): number {
    return this.letters.tint;
  }

  set fill(colour: number | string) {
    this.letters.tint = colour;
  }

  override get extent(): Size {
    return { wide: this.letters.width, high: this.look.size * 1.25 };
  }

  override get natural(): Natural {
    return { wide: 0, high: this.look.size * 1.25 };
  }

  override fit(wide: number, high: number): void {
    super.fit(wide, high);
    const side = anchorOf(this.look.align);
    this.letters.anchor.set(side, 0.5);
    this.letters.position.set(wide * side, high / 2);
  }
}
