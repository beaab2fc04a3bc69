import { type Container, NineSliceSprite } from 'pixi.js';
import type { Files } from '../files/files';
import type { Natural } from '../layout/place';
import { Area } from './area';

/** A picture that fills from left to right. It changes its width, since masks are dear. */
export class Bar extends Area {
  private readonly fill: NineSliceSprite;
  private part: number;

  constructor(files: Files, src: string, value = 0) {
    super({ label: src });
    this.eventMode = 'none';
    const texture = files.picture(src);
    const end = Math.floor(texture.height / 2);
    const { left, right, top, bottom } = texture.defaultBorders ?? { left: end, right: end, top: 0, bottom: 0 };
    this.fill = this.addChild(
      new NineSliceSprite({ texture, leftWidth: left, rightWidth: right, topHeight: top, bottomHeight: bottom }),
    );
    this.part = value;
  }

  /** From 0 to 1. */
  get value(): number {
    return this.part;
  }

  set value(value: number) {
    this.part = Math.min(1, Math.max(0, value || 0));
    this.stretch();
  }

  override get natural(): Natural {
    return { wide: this.fill.texture.width, high: this.fill.texture.height };
  }

  override fit(wide: number, high: number): void {
    super.fit(wide, high);
    this.stretch();
  }

  private stretch(): void {
    const fill: Container = this.fill;
    const ends = this.fill.leftWidth + this.fill.rightWidth;
    // Below the width of its two round ends the picture would fold over itself: it grows out of the left end instead.
    const wide = this.part * this.wide;
    fill.visible = wide > 0.5;
    fill.width = Math.max(wide, ends);
    fill.height = this.high;
    fill.scale.x = wide < ends ? wide / ends : 1;
  }
}
