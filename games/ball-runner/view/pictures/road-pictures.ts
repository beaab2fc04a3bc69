import type { Texture } from 'three';
import type { Files } from '#engine/files/files';
import { PackedPicture } from '#engine/files/packed-picture';
import { Album } from '../album';
import { paint } from './paint';

/** It is among the files that the game waits for before home opens. */
const ATLAS = 'road-0.json';

/** What comes drawn: balls, trails, crates and splats, by their numbers. Each picture is blank until the atlas is there. */
export class RoadPictures {
  readonly balls = this.album('res/skin/skin', 360, 180);
  readonly tails = this.album('res/tail/', 48, 192);
  readonly crates = this.album('res/skin/cube', 256, 256);
  /** The shape of a splat, and the light on it. */
  readonly splats = this.album('res/skin/splat', 160, 160);
  /** What is drawn as soon as the atlas is there. */
  private waiting: (() => void)[] | null = [];

  constructor(private readonly files: Files) {
    void files.load([ATLAS]).then(() => {
      const { waiting } = this;
      this.waiting = null;
      for (const draw of waiting ?? []) draw();
    });
  }

  private album(name: string, width: number, height: number): Album {
    return new Album((index) => this.cut(`${name}${index}`, width, height));
  }

  /** A texture of its own for a part of the atlas: only so can it be seen from far away. */
  private cut(name: string, width: number, height: number): Texture {
    const draw = (): void => {
      const { source, frame, trim } = this.files.picture(name);
      const { x, y, width: wide, height: high } = frame;
      if (!(source instanceof PackedPicture)) return;
      source.paint((pixels) => {
        texture.paint((brush) => brush.drawImage(pixels, x, y, wide, high, trim?.x ?? 0, trim?.y ?? 0, wide, high));
        texture.needsUpdate = true;
        texture.isBlank = false;
      });
    };
    const texture = paint(width, height, () => !this.waiting && draw());
    texture.isBlank = true;
    if (this.waiting) this.waiting.push(draw);
    else draw();
    return texture;
  }
}
