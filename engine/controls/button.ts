import { Rectangle } from 'pixi.js';
import type { Engine } from '../engine';
import type { Box, Natural } from '../layout/place';
import { onTouch, type Touch } from '../touch/touch';
import { Area } from './area';
import { type Face, Label } from './label';
import { Picture } from './picture';

/** What a button's colour means stays the same in all games. */
export type ButtonSkin =
  'green' | 'gold' | 'blue' | 'red' | 'violet' | 'grey' | 'video' | 'share' | 'quiet' | 'close' | 'plate';

export interface ButtonLook {
  /** Without a skin the button is what its kids draw. */
  readonly skin?: ButtonSkin;
  readonly label?: string;
  /** The label's size and letters. */
  readonly size?: number;
  readonly face?: Face;
  /** A picture left of the label, or in the middle where there is none. */
  readonly icon?: string;
}

/** Shares of the height: the film at the left end of a video button, and the lip below each button's face. */
const FILM = 0.86;
const LIP = 0.042;
/** Beside the label. */
const EDGE = 14;

/** The smallest thing that a thumb hits for sure. */
const THUMB = 72;
/** A held button is so much larger to the finger: it has shrunk below it, and would slip away at its edges. */
const GRIP = 1.1;

/** Shrinks below the finger and acts when the finger lifts on it. */
export class Button extends Area {
  readonly caption: Label | null = null;
  readonly icon: Picture | null = null;
  /** Not for buttons on which a finger often begins to scroll. */
  soundsOnPress: boolean;
  private readonly face: Picture | null = null;
  private readonly hasFilm: boolean;
  private skinName: ButtonSkin | undefined;
  private usable = true;
  private held = false;
  private act: (touch: Touch) => void = () => {};

  constructor(
    private readonly engine: Engine,
    { skin, label, size = 32, face, icon }: ButtonLook,
  ) {
    super({ label: label ?? icon ?? 'button' });
    this.skinName = skin;
    this.hasFilm = skin === 'video' || skin === 'share';
    this.soundsOnPress = engine.soundsOnPress;
    if (skin) {
      this.face = new Picture(engine.files, `ui/button-${skin}`);
      this.lay(this.face, { l: 0, r: 0, t: 0, b: 0 });
    }
    if (icon) {
      this.icon = new Picture(engine.files, icon);
      this.lay(this.icon, label === undefined ? {} : { l: 16, cy: -3 });
    }
    if (label !== undefined) {
      this.caption = new Label({ size, face }, label);
      this.lay(this.caption);
    }
    onTouch(this, {
      press: ({ isBlind }) => !isBlind && this.press(true),
      // Lifting elsewhere does nothing, and it shows.
      move: (touch) => this.held && touch.over() !== this && this.press(false),
      release: () => this.press(false),
      cancel: () => this.press(false),
      tap: (touch) => {
        touch.stop();
        if (!this.usable) return;
        if (!this.soundsOnPress) engine.click();
        this.act(touch);
      },
    });
  }

  /** What the button does. A row that is used again gets a new task in place of the old one. */
  onTap(act: (touch: Touch) => void): void {
    this.act = act;
  }

  /** A disabled button stays visible in grey and does nothing. */
  get enabled(): boolean {
    return this.usable;
  }

  set enabled(enabled: boolean) {
    const isNew = enabled !== this.usable;
    this.usable = enabled;
    this.showFace(false);
    // The grey face has no film.
    if (isNew && this.hasFilm && this.caption) this.move(this.caption);
  }

  get skin(): ButtonSkin | undefined {
    return this.skinName;
  }

  set skin(skin: ButtonSkin | undefined) {
    this.skinName = skin;
    this.showFace(false);
  }

  /** What it says. Its `label` is only the name by which it is found. */
  get text(): string {
    return this.caption?.text ?? '';
  }

  set text(text: string) {
    if (this.caption) this.caption.text = text;
  }

  override get natural(): Natural {
    return this.face?.natural ?? super.natural;
  }

  override takeTouches(): void {
    const grip = this.held ? GRIP : 1;
    const wide = grip * Math.max(THUMB, this.wide);
    const high = grip * Math.max(THUMB, this.high);
    this.ground = new Rectangle((this.wide - wide) / 2, (this.high - high) / 2, wide, high);
  }

  override fit(wide: number, high: number): void {
    super.fit(wide, high);
    this.takeTouches();
  }

  /** The label has what film and icon leave of the button's face. */
  protected override put(node: Area, box: Box): void {
    if (node !== this.caption) {
      super.put(node, box);
      return;
    }
    const iconRoom = this.icon ? (this.icon.natural.wide ?? 0) + 16 : 0;
    const filmRoom = this.hasFilm && this.usable ? FILM * this.high - EDGE : 0;
    super.put(node, { l: EDGE + iconRoom + filmRoom, r: EDGE, cy: -LIP * this.high });
  }

  private press(down: boolean): void {
    if (down ? !this.usable : !this.held) return;
    this.held = down;
    this.takeTouches();
    if (down && this.soundsOnPress) this.engine.click();
    this.showFace(down);
    this.engine.motion.play(down ? 'press' : 'release', { button: this });
  }

  /** Up, down or disabled. */
  protected showFace(down: boolean): void {
    if (!this.face) return;
    const skin = this.usable ? this.skinName : 'grey';
    this.face.src = `ui/button-${skin}${down ? '-down' : ''}`;
  }
}
