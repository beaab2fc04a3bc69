/*
 * Gathers balls, splats, crates and trails into one sheet, each named by its place in its list.
 */
import { ballTexturePiece } from '../kit/balls';
import type { Pictures, Piece, Sheet } from '../kit/sheet';
import { crates } from './crates';
import { skins } from './skins';
import { splat } from './splat';
import { TAIL, tail, tails } from './tails';

/**
 * The first piece gets 0, so moving or inserting a piece renames all that follow.
 */
const numbered = (name: string, pieces: readonly Piece[]): Pictures =>
  Object.fromEntries(pieces.map((piece, index) => [`${name}${index}`, piece]));

/** What the race is covered with: balls, their trails, what stands in the way. */
export default {
  pictures: {
    ...numbered('res/skin/skin', skins.map(ballTexturePiece)),
    ...numbered('res/skin/splat', splat),
    ...numbered('res/skin/cube', crates),
    ...numbered(
      'res/tail/',
      tails.map((_, index) => ({ svg: tail(index), ...TAIL })),
    ),
  },
  scale: 1,
  quality: 66,
} satisfies Sheet;
