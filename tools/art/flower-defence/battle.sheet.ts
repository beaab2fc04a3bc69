import { at } from '../kit/draw';
import { centred, type Sheet } from '../kit/sheet';
import { shots, tail } from './bullets';
import { zombies } from './zombies';

/** Whom and what one meets on the first ten levels. */
export default {
  pictures: {
    ...Object.fromEntries(Object.entries(shots).map(([name, { svg }]) => [`bullet/${name}`, centred(svg, 48)])),
    'bullet/tail': { svg: at(0, 10, 1, tail()), w: 130, h: 20, anchor: [0, 0.5] },
  },
  figures: zombies,
  scale: 1.2,
} satisfies Sheet;
