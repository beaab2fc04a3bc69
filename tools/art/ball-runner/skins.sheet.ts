import { ballTexturePiece } from '../kit/balls';
import type { Sheet } from '../kit/sheet';
import { skins } from './skins';

/** What the balls wear on the road. */
export default {
  pictures: Object.fromEntries(skins.map((skin, k) => [`res/skin/skin${k}`, ballTexturePiece(skin)])),
  scale: 1,
  quality: 80,
} satisfies Sheet;
