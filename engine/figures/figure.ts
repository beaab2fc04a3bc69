import { Container, type Matrix, type PointData, Rectangle, Sprite, Texture } from 'pixi.js';
import type { Pictures } from '../files/pictures';
import { PlayHead, type PlayOptions } from '../time/play-head';
import { Pose } from './pose';
import type { FigureData } from './rig';

/** Long enough to take the jerk out of a change of clips, too short to blur a blow. */
const BLEND_MS = 90;

/** A part. It shares the matrix of its bone, so PixiJS has no place to work out. */
class PartSprite extends Sprite {
  /** The name of its picture; null shows nothing. */
  worn: string | null = null;

  constructor(
    label: string,
    readonly bone: number,
    place: Matrix,
  ) {
    super({ label });
    this.localTransform = place;
  }

  override updateLocalTransform(): void {}

  show(texture: Texture): void {
    this.texture = texture;
    const { x, y } = texture.defaultAnchor ?? { x: 0.5, y: 0.5 };
    this.anchor.set(x, y);
  }
}

/** Carries ordinary nodes along with a bone. */
class Rider extends Container {
  constructor(label: string, place: Matrix | undefined) {
    super({ label });
    if (place) this.localTransform = place;
  }

  override updateLocalTransform(): void {}
}

/**
 * A figure of many parts that plays its clips. All parts are siblings in drawing order and are moved by bones.
 * The play head goes on with every step; the bones are worked out only when the figure is drawn or a caller asks
 * where something is, so a hidden figure costs next to nothing.
 */
export class Figure extends Container {
  /** The clock of its clips: their rate, and signals for labels and ends. Clips are started by the figure itself. */
  readonly head: Omit<PlayHead, 'play' | 'step'>;
  /** Milliseconds of going over from one clip to the next; 0 changes at once. */
  blend = BLEND_MS;
  private readonly clock: PlayHead;
  private pose: Pose;
  private parts: readonly PartSprite[];
  private own: FigureData;
  /** What parts were given, by their names. */
  private readonly dressed = new Map<string, string | null>();
  private readonly riders = new Map<string, Rider>();
  private sinceChange = 0;
  private flashLeft = 0;
  private stale = true;

  constructor(
    data: FigureData,
    private readonly pictures: Pictures,
  ) {
    super({ label: data.name });
    this.own = data;
    this.clock = new PlayHead(data.clips);
    this.head = this.clock;
    this.pose = new Pose(data.rig);
    this.parts = this.build();
  }

  get data(): FigureData {
    return this.own;
  }

  /** For one that was made before its files had come: it gets its parts, and what it plays begins anew. */
  become(data: FigureData): void {
    for (const part of this.parts) part.destroy();
    this.own = data;
    this.pose = new Pose(data.rig);
    this.parts = this.build();
    for (const [bone, rider] of this.riders) {
      rider.localTransform = this.pose.placeOf(bone) ?? rider.localTransform;
      this.addChild(rider);
    }
    this.clock.learn(data.clips);
    this.pose.follow(data.clips[this.clock.clip]);
    this.stale = true;
    this.askToBePlaced();
  }

  /** Plays a clip by its name or number. Asking for the one that runs already changes nothing. */
  play(clip: string | number, options?: PlayOptions): this {
    const { clock, data, pose } = this;
    this.settle();
    const first = clock.clip === '';
    if (!clock.play(clip, options)) return this;
    const movement = data.clips[clock.clip];
    if (!movement) this.pictures.missing(`Clip ${clip} of ${data.name}`);
    pose.follow(movement);
    this.sinceChange = first ? this.blend : 0;
    this.stale = true;
    this.askToBePlaced();
    return this;
  }

  /** Gives a part another picture: another hat, another gun. Null takes it off. */
  dress(part: string, picture: string | null): void {
    this.dressed.set(part, picture);
    const sprite = this.parts.find(({ label }) => label === part);
    if (!sprite) {
      this.pictures.missing(`Part ${part} of ${this.data.name}`);
      return;
    }
    sprite.worn = picture;
    sprite.show(this.pictureOf(sprite));
  }

  /** A node for whatever shall ride on a bone. It is drawn just in front of the bone's own parts. */
  bone(name: string): Container {
    const known = this.riders.get(name);
    if (known) return known;
    const place = this.pose.placeOf(name);
    if (!place) this.pictures.missing(`Bone ${name} of ${this.data.name}`);
    const rider = new Rider(name, place);
    const front = this.parts[this.data.rig.parts.map(({ bone }) => bone).lastIndexOf(name)];
    this.addChildAt(rider, front ? this.getChildIndex(front) + 1 : this.children.length);
    this.riders.set(name, rider);
    return rider;
  }

  /** Where a point of the rig is now, in the figure's own space. */
  point<P extends PointData>(name: string, out: P): P {
    this.settle();
    return this.pose.point(name, out);
  }

  /** All white for a moment, as if hit. */
  flash(ms = 40): void {
    this.flashLeft = ms;
    for (const part of this.parts) part.show(this.pictureOf(part));
  }

  step(ms: number): void {
    const { clock } = this;
    const passed = ms * clock.rate;
    if (passed > 0 && (clock.playing || this.sinceChange < this.blend)) {
      this.sinceChange += passed;
      this.stale = true;
      clock.step(ms);
      if (this.destroyed) return;
    }
    if (this.flashLeft > 0) {
      this.flashLeft -= ms;
      if (this.flashLeft <= 0) for (const part of this.parts) part.show(this.pictureOf(part));
    }
    if (this.stale) this.askToBePlaced();
  }

  /** Takes its parts and whatever rides on its bones along, but never the pictures: others share them. */
  override destroy(): void {
    super.destroy({ children: true });
  }

  /** PixiJS calls this before it looks at the figure's children, be it to draw them or to find their place. */
  override updateLocalTransform(): void {
    super.updateLocalTransform();
    this.settle();
  }

  private build(): readonly PartSprite[] {
    const { rig, bounds } = this.own;
    this.boundsArea = new Rectangle(bounds.x, bounds.y, bounds.width, bounds.height);
    return rig.parts.map(({ name, bone, picture }) => {
      const index = this.pose.indexOf(bone);
      const part = this.addChild(new PartSprite(name, index, this.pose.places[index]!));
      part.worn = (this.dressed.has(name) ? this.dressed.get(name) : picture) ?? null;
      part.show(this.pictureOf(part));
      return part;
    });
  }

  private pictureOf({ worn }: PartSprite): Texture {
    if (worn === null) return Texture.EMPTY;
    return this.flashLeft > 0 ? this.pictures.white(worn) : this.pictures.picture(worn);
  }

  /** Has PixiJS go through this figure before the next drawing, as if it had been moved. Not while it is hidden. */
  private askToBePlaced(): void {
    for (let node: Container | null = this; node; node = node.parent) if (!node.visible) return;
    this._onUpdate();
  }

  private settle(): void {
    if (!this.stale) return;
    this.stale = false;
    const { clock, pose, parts, blend } = this;
    pose.set(clock.way, this.sinceChange < blend ? this.sinceChange / blend : 1);
    for (const part of parts) {
      const alpha = pose.alphaOf(part.bone);
      if (part.alpha !== alpha) part.alpha = alpha;
    }
  }
}
