import type { Picture } from '#engine/controls/picture';
import type { Files } from '#engine/files/files';

/** Balls, trails and grounds of the wardrobe, and the heads of the opponents. */
const ATLASES = ['shelf-0.json', 'heads-0.json'];

/** Pictures that nobody waits for at the start. A screen that is open sooner gets them as they arrive. */
export class LatePictures {
  private isHere = false;
  private readonly wanted = new Map<Picture, string>();

  constructor(private readonly files: Files) {}

  async load(): Promise<void> {
    await this.files.load(ATLASES);
    this.isHere = true;
    for (const [picture, name] of this.wanted) picture.src = name;
    this.wanted.clear();
  }

  show(picture: Picture, name: string): void {
    if (this.isHere || this.files.has(name)) {
      this.wanted.delete(picture);
      picture.src = name;
    } else {
      if (!this.wanted.has(picture)) picture.once('destroyed', () => this.wanted.delete(picture));
      this.wanted.set(picture, name);
    }
  }
}
