/**
 * What the seven battlefields show. Each is one large picture of the ground, cut into four ("lawn_01.webp" top left,
 * "_02" top right, "_03" bottom left, "_04" bottom right), and two kinds of objects ("lawn_b1.png", "lawn_b2.png")
 * that stand on it and block the way. All is seen from above at a slant: a circle on the ground is half as high as wide.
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

export interface MapObjectPicture {
  shows: string;
  size: Pair;
  /** The middle of its foot in the picture: the point that stands on the map. */
  foot: Pair;
  /** Half width and half depth of the ground that it blocks. */
  blocks: Pair;
}

export interface MapPictures {
  id: number;
  /** First part of all its file names. */
  set: string;
  /** The walkable middle: calm, so that figures and bullets stand out. */
  ground: string;
  /** A band of about 70 px just outside the walkable area, low enough that zombies can step over it, and what lies beyond. */
  edge: string;
  b1: MapObjectPicture;
  b2: MapObjectPicture;
}

export const mapPictures: readonly MapPictures[] = [
  {
    id: 1,
    set: 'lawn',
    ground: 'Fresh mown lawn of a back garden with clover, daisies and a worn footpath',
    edge: 'Flower beds behind low white pickets; beyond them vegetable rows, a paddling pool and a garden hose',
    b1: { shows: 'Round apple tree with red apples', size: [168, 190], foot: [84, 172], blocks: [34, 18] },
    b2: { shows: 'Wooden garden bench, seen from the front', size: [150, 100], foot: [75, 82], blocks: [66, 18] },
  },
  {
    id: 2,
    set: 'street',
    ground: 'Quiet small-town crossing: violet-grey asphalt with cracks, faded zebra stripes and a manhole cover',
    edge: 'Pale kerb stones with weeds; beyond them paving, parked cars from above and shop awnings',
    b1: { shows: 'Old street lamp that glows softly', size: [120, 196], foot: [60, 180], blocks: [22, 13] },
    b2: {
      shows: 'Newspaper stand with a striped roof and a stack of papers',
      size: [156, 150],
      foot: [78, 128],
      blocks: [64, 24],
    },
  },
  {
    id: 3,
    set: 'desert',
    ground: 'Warm sand with ripples, small bones and pebbles, and the tracks of a lost car',
    edge: 'Rim of rounded red stones and dry scrub; beyond it dunes, a half buried bus and a dried-up water hole',
    b1: { shows: 'Fat cactus with pink flowers', size: [110, 150], foot: [55, 134], blocks: [26, 15] },
    b2: {
      shows: 'Two red boulders with a lizard that suns itself',
      size: [150, 110],
      foot: [75, 90],
      blocks: [62, 24],
    },
  },
  {
    id: 4,
    set: 'graves',
    ground: 'Dusky village churchyard: blue-green grass, bare earth patches, stray candles and a paved cross path',
    edge: 'Low mossy wall with gaps; beyond it mist, pumpkins and rows of small stones',
    b1: { shows: 'Leaning tombstone with a wreath', size: [110, 110], foot: [55, 92], blocks: [42, 17] },
    b2: { shows: 'Bare tree with a hollow and an owl in it', size: [150, 166], foot: [75, 148], blocks: [30, 16] },
  },
  {
    id: 5,
    set: 'beach',
    ground: 'Pale holiday sand with shells, starfish, footprints and two forgotten towels',
    edge: 'Row of coloured pebbles and dune grass; beyond it shallow turquoise water with foam at the sides and below',
    b1: { shows: 'Striped parasol over a deck chair', size: [170, 170], foot: [85, 148], blocks: [48, 20] },
    b2: { shows: 'Big sandcastle with a flag and a bucket', size: [150, 120], foot: [75, 98], blocks: [60, 26] },
  },
  {
    id: 6,
    set: 'snow',
    ground: 'Snowy village square: soft blue shadows, sledge tracks, paw prints and a frozen puddle',
    edge: 'Heaped snow with sticks and lanterns; beyond it white firs, log piles and a snowed-in hut',
    b1: {
      shows: 'Fir tree with thick snow and a few coloured lights',
      size: [150, 190],
      foot: [75, 170],
      blocks: [36, 18],
    },
    b2: {
      shows: 'Snowman with a scarf, a bucket hat and a worried look',
      size: [110, 140],
      foot: [55, 122],
      blocks: [38, 18],
    },
  },
  {
    id: 7,
    set: 'fair',
    ground:
      'Deserted fairground at dusk: plum-coloured boards, confetti, ticket stubs and a painted star in the middle',
    edge: 'Rope with coloured pennants on low posts; beyond it tents, a merry-go-round roof and strings of lights',
    b1: { shows: 'Popcorn cart with a red and white canopy', size: [150, 170], foot: [75, 148], blocks: [56, 22] },
    b2: {
      shows: 'Wooden horse of a merry-go-round on its golden pole',
      size: [140, 160],
      foot: [70, 138],
      blocks: [44, 19],
    },
  },
];
