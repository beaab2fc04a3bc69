import { readPoint } from './map-config';
import type { Point } from './records';

/**
 * The seven battlefields. Each is one large picture of the ground, cut into four ("lawn_01.webp" top left, "_02" top
 * right, "_03" bottom left, "_04" bottom right), and two kinds of objects ("lawn_b1.png", "lawn_b2.png") that stand on
 * it and block the way. All is seen from above at a slant: a circle on the ground is half as high as wide.
 */

/** The ground around the map's origin. It reaches as far as a 9:21 screen shows from any point where the hero can stand. */
export const GROUND = { left: -784, top: -1160, width: 1568, height: 2380 } as const;
/** One of its four pieces. */
export const GROUND_PIECE = { width: GROUND.width / 2, height: GROUND.height / 2 } as const;

/** Pixels for one unit in the ground. */
export const GROUND_SHARPNESS = 9 / 7;
/** The same for objects: they stand beside figures that are as sharp. */
export const OBJECT_SHARPNESS = 1.5;

type Pair = readonly [x: number, y: number];

export interface MapObject {
  readonly size: Pair;
  /** The middle of its foot in the picture: the point that stands on the map. */
  readonly foot: Pair;
  /** Half width and half depth of the ground that it blocks. */
  readonly blocks: Pair;
  /** Where the map has one. */
  readonly places: readonly Point[];
}

export interface MapPlan {
  /** First part of all its file names. */
  readonly set: string;
  readonly b1: MapObject;
  readonly b2: MapObject;
  /** The corners of the ground on which the hero may walk. */
  readonly walkable: Point[];
}

/** "-330,290 120,-40": x and y of each. */
const places = (text: string): Point[] => text.split(' ').map(readPoint);

const object = (size: Pair, footY: number, blocks: Pair, at: string): MapObject => ({
  size,
  foot: [size[0] / 2, footY],
  blocks,
  places: places(at),
});

/** The hero enters at (0, -100). No plan reaches beyond x -500 to 500 and y -600 to 460: there the ground ends. */
export const mapPictures: readonly MapPlan[] = [
  {
    set: 'lawn',
    b1: object([168, 190], 172, [34, 18], '-330,-330 290,-440 340,170'),
    b2: object([150, 100], 82, [66, 18], '-250,190 180,-210'),
    walkable: places('-440,-600 440,-600 500,-520 500,380 440,460 -440,460 -500,380 -500,-520'),
  },
  {
    set: 'street',
    b1: object([120, 196], 180, [22, 13], '-260,-400 260,-400 -260,240 260,240'),
    b2: object([156, 150], 128, [64, 24], '-380,-90 390,-60'),
    // A crossing: the corners belong to the houses.
    walkable: places(
      '-300,-600 300,-600 330,-480 500,-450 500,310 330,340 300,460 -300,460 -330,340 -500,310 -500,-450 -330,-480',
    ),
  },
  {
    set: 'desert',
    b1: object([110, 150], 134, [26, 15], '-300,-160 230,-370 120,250 400,60'),
    b2: object([150, 110], 90, [62, 24], '-130,-450 -310,260'),
    walkable: places(
      '-360,-560 -40,-600 320,-570 470,-420 500,-60 460,300 280,440 -100,460 -390,410 -500,200 -480,-300',
    ),
  },
  {
    set: 'graves',
    b1: object([110, 110], 92, [42, 17], '-330,-400 -170,-400 170,-400 330,-400 -330,160 330,160'),
    b2: object([150, 166], 148, [30, 16], '-150,290 230,-130'),
    walkable: places('-500,-600 500,-600 500,460 -500,460'),
  },
  {
    set: 'beach',
    b1: object([170, 170], 148, [48, 20], '-280,-270 310,130'),
    b2: object([150, 120], 98, [60, 26], '240,-400 -230,220 30,330'),
    // A spit of sand with water on both sides.
    walkable: places(
      '-260,-600 300,-590 450,-430 420,-180 500,80 430,350 210,460 -240,450 -440,320 -500,60 -410,-210 -450,-440',
    ),
  },
  {
    set: 'snow',
    b1: object([150, 190], 170, [36, 18], '-360,-420 350,-340 -380,130 300,290'),
    b2: object([110, 140], 122, [38, 18], '-130,-330 190,60'),
    walkable: places('-330,-600 330,-600 500,-400 500,260 330,460 -330,460 -500,260 -500,-400'),
  },
  {
    set: 'fair',
    b1: object([150, 170], 148, [56, 22], '-300,-370 300,200'),
    b2: object([140, 160], 138, [44, 19], '300,-370 -300,200 0,300 0,-420'),
    // A round ring.
    walkable: places(
      '0,-600 250,-530 433,-335 500,-70 433,195 250,390 0,460 -250,390 -433,195 -500,-70 -433,-335 -250,-530',
    ),
  },
];
