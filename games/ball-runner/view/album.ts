import type { Texture } from 'three';

/** Pictures by number, each drawn when it is first needed. */
export class Album {
  private readonly pictures = new Map<number, Texture>();

  constructor(private readonly draw: (index: number) => Texture) {}

  get(index: number): Texture {
    const picture = this.pictures.get(index) ?? this.draw(index);
    this.pictures.set(index, picture);
    return picture;
  }
}
