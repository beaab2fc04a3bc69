/*
 * Turns a set of looks into a ready list of drawing steps. Each look is an accessor on the
 * instance, and setting one rebuilds the whole list, which Sprite then replays in every frame. A
 * text created without any looks has no steps until the first one is set.
 */
import { Graphics } from './graphics';
import { Sprite } from './sprite';

const looks = {
  text: '',
  color: '#000',
  fontSize: 14,
  fontFamily: 'sans-serif',
  italic: false,
  bold: false,
  align: 'left' as CanvasTextAlign,
  valign: 'top' as CanvasTextBaseline,
  /** None when empty. */
  bgColor: '',
  width: 0,
  height: 0,
};

export type Looks = typeof looks;

/** One line of text. It prepares its drawing whenever something about it changes, never while it is drawn. */
export class Text extends Sprite {
  declare text: string;
  declare color: string;
  declare fontSize: number;
  declare fontFamily: string;
  declare italic: boolean;
  declare bold: boolean;
  declare align: CanvasTextAlign;
  declare valign: CanvasTextBaseline;
  declare bgColor: string;
  /**
   * A copy of its own, since the setters write into it and the defaults are shared.
   */
  private readonly looks: Looks = { ...looks };

  constructor(ruler: CanvasRenderingContext2D | null, wanted: Partial<Looks> = {}) {
    super();
    for (const key of Object.keys(looks) as (keyof Looks)[]) {
      Object.defineProperty(this, key, {
        get: () => this.looks[key],
        set: (value: never) => {
          this.looks[key] = value;
          // A new text replaces any width set before it, so a wanted width must be set after the
          // text. Writing to looks directly avoids preparing twice.
          if (key === 'text') this.looks.width = ruler?.measureText(this.looks.text).width ?? 0;
          this.prepare();
        },
      });
    }
    Object.assign(this, wanted);
  }

  /** It lasts until the next change. */
  strokeText(text: string, x: number, y: number, maxWidth?: number): void {
    this.actions.push(Graphics.strokeText(text, x, y, maxWidth));
  }

  private prepare(): void {
    const { text, color, fontSize, fontFamily, italic, bold, align, valign, bgColor, width, height } = this.looks;
    const font = `${italic ? 'italic' : 'normal'} ${bold ? 'bold' : 'normal'} ${fontSize}px ${fontFamily}`;
    this.clearAction();
    if (bgColor) this.actions.push(Graphics.beginPath(), Graphics.rect(0, 0, width, height), Graphics.fill(bgColor));
    // The new path is empty, so this fill paints nothing and merely sets the colour for fillText.
    // Without beginPath it would paint over the background.
    this.actions.push(
      Graphics.beginPath(),
      Graphics.fill(color),
      Graphics.fontStyle(font, align, valign),
      Graphics.fillText(text, 0, 0),
    );
  }
}
