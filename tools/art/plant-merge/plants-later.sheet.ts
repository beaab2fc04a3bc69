import type { Sheet } from '../kit/sheet';
import { garden } from './plants';

/** What grows after weeks. */
export default {
  pictures: { ...garden('single', 7, 12), ...garden('range', 7, 12), ...garden('buff', 5, 7) },
  scale: 1.4,
  quality: 84,
} satisfies Sheet;
