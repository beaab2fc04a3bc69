import type { Sheet } from '../kit/sheet';
import { drawn, plantOf } from './garden';

/** By their levels. */
export default {
  figures: Object.fromEntries(Array.from({ length: drawn }, (_, i) => [`plant-${i + 1}`, plantOf(i + 1)])),
  scale: 1.5,
} satisfies Sheet;
