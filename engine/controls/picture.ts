import { type Container, type DestroyOptions, NineSliceSprite, Sprite, type Texture, TilingSprite } from 'pixi.js';
import type { Files } from '../files/files';
import type { Natural } from '../layout/place';
import { Area } from './area';

export interface PictureLook {
  /** Repeats the picture instead of stretching it. */
  readonly tiled?: boolean;
  /** Keeps its proportions, in the middle of its place or standing on the lower edge. */
  readonly whole?: 'middle' | 'foot';
  /** Names of what is shown at several times its usual size: its large drawing is fetched and takes its place. */
  readonly large?: RegExp;
}

/** A picture that may hold others, stretched by its borders where it has some. */
export class Picture extends Area {
  private drawn: Sprite | NineSliceSprite | TilingSprite;
  private shown: string;

  constructor(
    private readonly files: Files,
    src: string,
    private readonly look: PictureLook = {},
  ) {
    super({ label: src });
    this.shown = src;
    this.drawn = this.addChild(this.draw(files.picture(src)));
    this.awaitFile();
    this.refine();
  }

  get src(): string {
    return this.shown;
  }

  /** Shows another picture in the same place. */
  set src(name: string) {
    const texture = this.files.picture(name);
    // Its file may have come since the name was set first.
    if (name === this.shown && texture === this.texture) return;
    this.shown = name;
    this.texture = texture;
    this.awaitFile();
    this.refine();
  }

  get texture(): Texture {
    return this.drawn.texture;
  }

  set texture(texture: Texture) {
    const { tint } = this.drawn;
    this.files.arrived.off(this);
    this.drawn.destroy();
    this.drawn = this.addChildAt(this.draw(texture), 0);
    this.drawn.tint = tint;
    this.stretch();
    this.outgrown?.();
  }

  get colour(): number {
    return this.drawn.tint;
  }

  /** Multiplies the picture with a colour; white leaves it as it is. */
  set colour(colour: number | string) {
    this.drawn.tint = colour;
  }

  override get natural(): Natural {
    const { texture } = this.drawn;
    return { wide: texture.width, high: texture.height };
  }

  override fit(wide: number, high: number): void {
    super.fit(wide, high);
    this.stretch();
  }

  override destroy(options?: DestroyOptions): void {
    this.files.arrived.off(this);
    super.destroy(options);
  }

  /** Shown too early, it fills in by itself. */
  private awaitFile(): void {
    const { files, shown } = this;
    if (files.has(shown)) return;
    files.arrived.on(this, () => {
      const texture = files.picture(shown);
      if (texture === this.texture && !files.has(shown)) return;
      this.texture = texture;
      this.moveTo();
      this.refine();
    });
  }

  private refine(): void {
    const { files, look, shown } = this;
    if (!look.large?.test(shown) || !files.has(shown)) return;
    void files.large(shown).then((large) => {
      if (large && !this.destroyed && shown === this.shown) this.texture = large;
    });
  }

  private draw(texture: Texture): Sprite | NineSliceSprite | TilingSprite {
    if (this.look.tiled) return new TilingSprite({ texture });
    const borders = texture.defaultBorders;
    // A plain 0 would leave the anchor of the picture itself in force.
    if (!borders) return new Sprite({ texture, anchor: { x: 0, y: 0 } });
    return new NineSliceSprite({
      texture,
      leftWidth: borders.left,
      topHeight: borders.top,
      rightWidth: borders.right,
      bottomHeight: borders.bottom,
    });
  }

  private stretch(): void {
    const drawn: Container = this.drawn;
    const { width, height } = this.drawn.texture;
    const { whole } = this.look;
    const scale = Math.min(this.wide / width, this.high / height);
    const [wide, high] = whole ? [width * scale, height * scale] : [this.wide, this.high];
    // Lower than it was drawn, borders would leave nothing to stretch between them: they shrink along.
    const shrunk = (drawn instanceof NineSliceSprite && Math.min(1, high / height)) || 1;
    if (drawn instanceof NineSliceSprite) drawn.scale.set(shrunk);
    drawn.width = wide / shrunk;
    drawn.height = high / shrunk;
    drawn.position.set((this.wide - wide) / 2, (this.high - high) / (whole === 'foot' ? 1 : 2));
  }
}
