import { Def } from '../def';
import { Bitmap } from '../engine/bitmap';
import type { Sprite } from '../engine/sprite';
import type { Stage } from '../engine/stage';
import { type Looks, Text } from '../engine/text';
import type { Friend } from '../host';
import type { Utils } from '../utils';

export interface Surroundings {
  readonly def: Def;
  readonly stage: Stage;
  readonly utils: Utils;
}

/** Asks for its friends when it is shown, and draws them when they come. */
export abstract class View {
  protected top = 0;

  constructor(protected readonly around: Surroundings) {}

  protected load(): void {
    this.around.utils.loadCloudData(
      [Def.CLOUDKEY_BESTSCORE],
      this.ifStillOpen((friends) => this.render(friends)),
    );
  }

  render(_friends: readonly Friend[]): void {}

  /** Draws nothing when all was closed in the meantime. */
  protected ifStillOpen<T>(draw: (friends: readonly T[]) => void): (friends: readonly T[]) => void {
    const { stage } = this.around;
    const { closings } = stage;
    return (friends) => {
      if (friends.length && closings === stage.closings) draw(friends);
    };
  }
}

/** Needs to know only where it begins. */
export abstract class Panel extends View {
  show(top: number): void {
    this.top = top;
    this.load();
  }
}

/** Puts a picture of this size at this place of another node. */
export function picture(def: Def, on: Sprite, [x, y]: Pair, [width, height]: Pair, skin?: string): Bitmap {
  const bitmap = new Bitmap(def.images).size(width, height).pos(x, y);
  if (skin !== undefined) bitmap.skin = skin;
  on.addChild(bitmap);
  return bitmap;
}

export function text(def: Def, on: Sprite, [x, y]: Pair, looks: Partial<Looks>): Text {
  const line = new Text(def.ruler, looks).pos(x, y);
  on.addChild(line);
  return line;
}

type Pair = readonly [number, number];
