import {
  GROUND,
  GROUND_PIECE,
  GROUND_SHARPNESS,
  type MapObjectPicture,
  type MapPictures,
  mapPictures,
  OBJECT_SHARPNESS,
} from '../map-pictures';
import type { MapBlock, MapPiece, MapTile, Point } from '../records';

/** Where the objects of a map stand, and the corners of the ground on which the hero may walk. */
interface MapPlan {
  b1: Point[];
  b2: Point[];
  walkable: Point[];
}

/** "-330,290 120,-40": x and y of each. */
const places = (text: string): Point[] =>
  text.split(' ').map((place) => {
    const [x, y] = place.split(',').map(Number) as [number, number];
    return { x, y };
  });

/** The hero enters at (0, -100). No plan reaches beyond x -500 to 500 and y -600 to 460: there the ground ends. */
const plans: readonly MapPlan[] = [
  {
    b1: places('-330,-330 290,-440 340,170'),
    b2: places('-250,190 180,-210'),
    walkable: places('-440,-600 440,-600 500,-520 500,380 440,460 -440,460 -500,380 -500,-520'),
  },
  {
    b1: places('-260,-400 260,-400 -260,240 260,240'),
    b2: places('-380,-90 390,-60'),
    // A crossing: the corners belong to the houses.
    walkable: places(
      '-300,-600 300,-600 330,-480 500,-450 500,310 330,340 300,460 -300,460 -330,340 -500,310 -500,-450 -330,-480',
    ),
  },
  {
    b1: places('-300,-160 230,-370 120,250 400,60'),
    b2: places('-130,-450 -310,260'),
    walkable: places(
      '-360,-560 -40,-600 320,-570 470,-420 500,-60 460,300 280,440 -100,460 -390,410 -500,200 -480,-300',
    ),
  },
  {
    b1: places('-330,-400 -170,-400 170,-400 330,-400 -330,160 330,160'),
    b2: places('-150,290 230,-130'),
    walkable: places('-500,-600 500,-600 500,460 -500,460'),
  },
  {
    b1: places('-280,-270 310,130'),
    b2: places('240,-400 -230,220 30,330'),
    // A spit of sand with water on both sides.
    walkable: places(
      '-260,-600 300,-590 450,-430 420,-180 500,80 430,350 210,460 -240,450 -440,320 -500,60 -410,-210 -450,-440',
    ),
  },
  {
    b1: places('-360,-420 350,-340 -380,130 300,290'),
    b2: places('-130,-330 190,60'),
    walkable: places('-330,-600 330,-600 500,-400 500,260 330,460 -330,460 -500,260 -500,-400'),
  },
  {
    b1: places('-300,-370 300,200'),
    b2: places('300,-370 -300,200 0,300 0,-420'),
    // A round ring.
    walkable: places(
      '0,-600 250,-530 433,-335 500,-70 433,195 250,390 0,460 -250,390 -433,195 -500,-70 -433,-335 -250,-530',
    ),
  },
];

export interface MapRows {
  id: number;
  maps: MapPiece[];
  tiles: MapTile[];
  blocks: MapBlock[];
}

export const maps: readonly MapRows[] = mapPictures.map((pictures, i) => {
  const plan = plans[i]!;
  return {
    id: pictures.id,
    maps: ground(pictures),
    tiles: [...plan.b1.map(tile(pictures, 'b1')), ...plan.b2.map(tile(pictures, 'b2'))],
    blocks: [
      { type: -1, points: plan.walkable },
      ...plan.b1.map((place) => foot(pictures.b1, place)),
      ...plan.b2.map((place) => foot(pictures.b2, place)),
    ],
  };
});

/** Four pictures, from the top left to the bottom right. */
function ground({ set }: MapPictures): MapPiece[] {
  const { width, height } = GROUND_PIECE;
  return [0, 1, 2, 3].map((i) => ({
    name: `${set}_0${i + 1}`,
    x: GROUND.left + (i % 2) * width,
    y: GROUND.top + Math.floor(i / 2) * height,
    pivotX: 0,
    pivotY: 0,
    sx: 1 / GROUND_SHARPNESS,
    sy: 1 / GROUND_SHARPNESS,
    zOrder: -10000,
  }));
}

function tile(pictures: MapPictures, kind: 'b1' | 'b2'): (place: Point) => MapTile {
  const [footX, footY] = pictures[kind].foot;
  const scale = 1 / OBJECT_SHARPNESS;
  return ({ x, y }) => ({
    name: `${pictures.set}_${kind}`,
    type: 0,
    x,
    y,
    pivotX: footX * OBJECT_SHARPNESS,
    pivotY: footY * OBJECT_SHARPNESS,
    sx: scale,
    sy: scale,
  });
}

/** An ellipse of eight corners, a little larger than the object's own foot. */
function foot({ blocks: [blocksX, blocksY] }: MapObjectPicture, { x, y }: Point): MapBlock {
  const room = 10;
  const corner = (i: number): Point => ({
    x: Math.round(x + (blocksX + room) * Math.cos((i * Math.PI) / 4)),
    y: Math.round(y + (blocksY + room) * Math.sin((i * Math.PI) / 4)),
  });
  return { type: 0, points: Array.from({ length: 8 }, (_, i) => corner(i)) };
}
