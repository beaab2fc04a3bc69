import type { Sheet } from '../kit/sheet';
import { garden } from './plants';

/** What grows after weeks. */
export default {
  pictures: { ...garden('single', 7), ...garden('range', 7), ...garden('buff', 5) },
  scale: 1.4,
  quality: 84,
} satisfies Sheet;
