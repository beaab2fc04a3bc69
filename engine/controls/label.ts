import { CanvasTextMetrics, FillGradient, type PointData, Text, type TextStyleOptions } from 'pixi.js';
import type { Natural, Size } from '../layout/place';
import { type Align, anchorOf } from './align';
import { Area } from './area';
import { noteLetters } from './late-letters';

/** `title`: the playful face, for titles and buttons. `number`: amounts. `plain`: sentences and small print. */
export type Face = 'title' | 'number' | 'plain';

export interface LabelLook {
  readonly size: number;
  readonly face?: Face;
  readonly fill?: string;
  /** The colour around the letters; none on light paper. */
  readonly outline?: string | 'none';
  readonly align?: Align;
  /** Breaks long text into lines of the area's width. Otherwise it shrinks until it fits. */
  readonly wrap?: boolean;
  /** Lettering for great moments: two colours from top to bottom, with a bright rim. */
  readonly shine?: readonly [top: string, bottom: string];
  /** Finds words of another colour, all over the text: its first group is the colour, its second one the words. */
  readonly marks?: RegExp;
}

const INK = '#3b1a36';

/** Digits in Chinese captions come from the second face: the first one holds none. */
const FAMILIES: Record<Face, string[]> = {
  title: ['ZCOOL KuaiLe', 'Toybox', 'Noto Sans SC'],
  number: ['Toybox', 'Noto Sans SC'],
  plain: ['Noto Sans SC'],
};

/** Shares of the letters' size. The playful face has one weight: a stroke in its own colour makes it bold. */
const BOLD: Record<Face, number> = { title: 0.012, number: 0, plain: 0 };
const OUTLINE: Record<Face, number> = { title: 0.2, number: 0.18, plain: 0.2 };
const DEPTH = 0.06;
/** From one line to the next. */
const LINE = 1.3;
/** The right half of this sign is empty: in the middle of a button its words would lie too far to the left. */
const HALF_EMPTY = /^[^\n]*！$/;
/** Of lettering: the dark outside, the bright rim inside it, how thick the letters look, and their own dark edge. */
const RIM = { dark: 0.32, bright: 0.16, depth: 0.1, edge: 0.04 };

/** Pixels of the screen to one of the stage: no letter needs to be drawn sharper. */
export const lettering = { sharpness: 1 };

/** No line begins with a comma, and none ends with an opening bracket or in the middle of a Latin word. */
CanvasTextMetrics.canBreakChars = (char, next) =>
  !/[，。！？、：；）”》~,.!?:;)]/.test(next) && !/[（“《(]/.test(char) && !(/\w/.test(char) && /\w/.test(next));

/** Each pair of colours once, since every gradient keeps a canvas of its own. */
const gradients = new Map<string, FillGradient>();

function gradient([top, bottom]: readonly [string, string]): FillGradient {
  const key = top + bottom;
  const known = gradients.get(key);
  if (known) return known;
  const colorStops = [
    { offset: 0.15, color: top },
    { offset: 0.85, color: bottom },
  ];
  const made = new FillGradient({ end: { x: 0, y: 1 }, colorStops });
  gradients.set(key, made);
  return made;
}

/** A text. Its size is known as soon as it is set. */
export class Label extends Area {
  /** The same letters with strokes of different widths; the last ones are on top. */
  private readonly layers: Text[] = [];
  /** From where a layer's picture begins to where its letters do. Strokes and shadows make it larger than they are. */
  private readonly margins: PointData[] = [];
  private readonly look: LabelLook;
  private content = '';
  private colour: string;

  constructor(look: LabelLook, text = '') {
    super({ label: 'label' });
    this.look = look;
    this.colour = look.fill ?? '#ffffff';
    this.eventMode = 'none';
    const { face = 'title', size, outline = INK, shine } = look;
    const bold = BOLD[face] * size;
    if (shine) {
      this.addLayer(outline, outline, RIM.dark * size, RIM.depth * size);
      this.addLayer('#fffbe8', '#fffbe8', RIM.bright * size, 0);
      this.addLayer(gradient(shine), shine[1], RIM.edge * size, 0);
    } else {
      if (outline !== 'none') this.addLayer(outline, outline, OUTLINE[face] * size + bold, DEPTH * size);
      if (outline === 'none' || bold > 0) this.addLayer(this.colour, this.colour, bold, 0);
      else this.recolour();
    }
    this.text = text;
  }

  get text(): string {
    return this.content;
  }

  set text(text: string) {
    if (text === this.content) return;
    this.content = text;
    noteLetters(text, this.layers);
    if (this.look.marks) this.write(text, this.look.marks);
    else for (const layer of this.layers) layer.text = text;
    this.arrange();
    this.outgrown?.();
  }

  get fill(): string {
    return this.colour;
  }

  set fill(colour: string) {
    if (colour === this.colour) return;
    this.colour = colour;
    this.recolour();
  }

  /** The width of the letters as they are shown. */
  get textWidth(): number {
    const letters = this.layers.at(-1)!;
    return letters.width;
  }

  /** The height of all its lines. */
  get textHeight(): number {
    const letters = this.layers.at(-1)!;
    return letters.height;
  }

  override get extent(): Size {
    const { scale } = this.layers.at(-1)!;
    const { high } = this.natural;
    return { wide: this.look.wrap ? this.wide : this.textWidth / scale.x, high: high ?? this.textHeight / scale.y };
  }

  override get natural(): Natural {
    return { wide: 0, high: this.look.wrap ? null : this.look.size * 1.25 };
  }

  override fit(wide: number, high: number): void {
    if (this.look.wrap && wide > 0) {
      for (const layer of this.layers) layer.style.wordWrapWidth = wide;
    }
    super.fit(wide, high);
  }

  private addLayer(fill: string | FillGradient, stroke: string, strokeWidth: number, depth: number): void {
    const { face = 'title', size, wrap = false, align = 'center' } = this.look;
    const style: TextStyleOptions = {
      fontFamily: FAMILIES[face],
      fontSize: size,
      fontWeight: face === 'plain' ? '900' : 'normal',
      fill,
      align,
      lineHeight: size * LINE,
      padding: size * 0.25,
      wordWrap: wrap,
      breakWords: wrap,
      wordWrapWidth: this.wide || 10000,
    };
    if (strokeWidth > 0) style.stroke = { color: stroke, width: strokeWidth, join: 'round' };
    if (depth > 0) style.dropShadow = { color: stroke, distance: depth, angle: Math.PI / 2, blur: 0, alpha: 1 };
    const side = anchorOf(align);
    this.margins.push({ x: strokeWidth / 2 - side * (strokeWidth + depth), y: strokeWidth / 2 });
    const options = { text: this.content, style, resolution: lettering.sharpness, anchor: { x: side, y: 0 } };
    this.layers.push(this.addChild(new Text(options)));
  }

  /** PixiJS colours words between tags; those of the outline keep its colour. */
  private write(text: string, marks: RegExp): void {
    const letters: Record<string, TextStyleOptions> = {};
    const outline: Record<string, TextStyleOptions> = {};
    const tagged = text.replace(marks, (_, colour: string, words: string) => {
      const tag = `c${colour.replace(/\W/g, '')}`;
      letters[tag] = this.inColour(colour);
      outline[tag] = {};
      return `<${tag}>${words}</${tag}>`;
    });
    for (const layer of this.layers) {
      layer.style.tagStyles = layer === this.layers.at(-1) ? letters : outline;
      layer.text = tagged;
    }
  }

  private recolour(): void {
    if (this.look.shine) return;
    Object.assign(this.layers.at(-1)!.style, this.inColour(this.colour));
  }

  /** A stroke in the letters' own colour is there to make them bold. */
  private inColour(colour: string): TextStyleOptions {
    const { face = 'title', size } = this.look;
    const stroke = { color: colour, width: BOLD[face] * size, join: 'round' } as const;
    return { fill: colour, ...(BOLD[face] > 0 && { stroke }) };
  }

  protected override arrange(): void {
    const { align = 'center', size, wrap = false } = this.look;
    const letters = this.layers.at(-1)!;
    letters.scale.set(1);
    // All layers shrink alike, or the outline would leave its letters. Measuring is dear, so only a label that must fit
    // does it.
    const room = this.wide > 0 && !wrap ? Math.min(1, this.wide / Math.max(1, letters.width)) : 1;
    const high = (wrap && this.wide > 0) || this.content.includes('\n') ? letters.height : LINE * size;
    const hang = align === 'center' && !wrap && HALF_EMPTY.test(this.content) ? (size * room) / 4 : 0;
    const x = this.wide * anchorOf(align) + hang;
    const y = (this.high - high * room) / 2;
    for (const [index, layer] of this.layers.entries()) {
      const margin = this.margins[index]!;
      if (layer.resolution !== lettering.sharpness) layer.resolution = lettering.sharpness;
      layer.scale.set(room);
      layer.position.set(x - margin.x * room, y - margin.y * room);
    }
  }
}
