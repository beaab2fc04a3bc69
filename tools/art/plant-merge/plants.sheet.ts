import { centred, type Sheet } from '../kit/sheet';
import { specialBullets } from './bullets';
import { garden } from './plants';

/** What grows from the sixth level on. */
export default {
  pictures: {
    ...garden('single', 3, 6),
    ...garden('range', 2, 6),
    ...garden('buff', 2, 4),
    ...Object.fromEntries(Object.entries(specialBullets).map(([name, svg]) => [`plant/${name}`, centred(svg, 100)])),
  },
  scale: 1.4,
  quality: 84,
} satisfies Sheet;
