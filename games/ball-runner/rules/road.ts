import type { Colour } from './colour';

/**
 * The road runs towards smaller z, so what lies ahead has the smaller z. Its five lanes are at x −2 to 2, its surface
 * is at y 0. Lengths are in lanes, speeds in lanes a second.
 */
export interface Place {
  x: number;
  y: number;
  z: number;
}

/** A cube of 1 around its place. */
export interface Block extends Place {
  readonly kind: 'block';
  /** Sliders are red. */
  readonly slides: Slide | null;
  /** A second cube that goes with this one, on its right. */
  readonly rider: Block | null;
  /** Which crate it wears: that of a race or that of a diamond run. */
  look: number;
}

export interface Slide {
  readonly from: number;
  readonly to: number;
  right: boolean;
}

/** A speed pad. */
export interface Pad extends Place {
  readonly kind: 'Accelerate';
}

export interface Diamond extends Place {
  readonly kind: 'diamond';
}

/** A tower beside the road that bobs up and down. */
export interface Building extends Place {
  readonly colour: Colour;
  readonly rate: number;
  rises: boolean;
}

/** What a crashed ball leaves on the road. */
export interface Splat extends Place {
  readonly colour: Colour;
  /** From a spot to 1, its full size. */
  size: number;
}

/** 100 of road. */
export interface Plane extends Place {
  /** Shared by all tiles that change together. */
  readonly colour: Colour;
}

/** A tile's place is its middle: it stays until all of it is behind. */
const HALF_TILE = 50;

/** Everything that lies or stands along the road. The rules change it, the view mirrors it. */
export class Road {
  blocks: Block[] = [];
  pads: Pad[] = [];
  diamonds: Diamond[] = [];
  buildings: Building[] = [];
  splats: Splat[] = [];
  planes: Plane[] = [];

  /** A splat spreads within five steps. */
  growSplats(ms: number): void {
    for (const splat of this.splats) splat.size = Math.min(1, splat.size + ms / 75);
  }

  /** Takes away what lies behind this place, and returns how many splats were among it. */
  leaveBehind(camera: Place): number {
    const isAhead = ({ z }: Place): boolean => z <= camera.z;
    this.blocks = this.blocks.filter(isAhead);
    this.diamonds = this.diamonds.filter(isAhead);
    this.pads = this.pads.filter(isAhead);
    this.buildings = this.buildings.filter(isAhead);
    this.planes = this.planes.filter(({ z }) => z <= camera.z + HALF_TILE);
    const splats = this.splats.length;
    this.splats = this.splats.filter(isAhead);
    return splats - this.splats.length;
  }

  /** Makes room for a ball that begins its second life here. */
  clearAhead({ z: start }: Place): void {
    const isBeyond = (free: number) => (thing: Place) => thing.z < start - free;
    this.blocks = this.blocks.filter(isBeyond(60));
    this.pads = this.pads.filter(isBeyond(30));
    this.diamonds = this.diamonds.filter(isBeyond(30));
  }

  clear(): void {
    Object.assign(this, new Road());
  }
}

/** How far the road has been laid: each mark is the z of the next thing of its kind. */
export interface Course {
  /** Rows of obstacles and diamonds take turns on this one. */
  blockPosZ: number;
  buildPosZ: number;
  planePosZ: number;
  accPosZ: number;
  /** The last roof over the road, near which the camera ducks. */
  cameraDownPosZ: number;
}

/** Behind every camera. */
export const NO_ROOF = 100;

export const startOfCourse = (): Course => ({
  blockPosZ: -55,
  buildPosZ: 0,
  planePosZ: -40,
  accPosZ: -7,
  cameraDownPosZ: NO_ROOF,
});
