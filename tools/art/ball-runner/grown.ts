import { at } from '../kit/draw';
import type { Pictures, Piece } from '../kit/sheet';
import { interfacePictures } from '../kit/ui/interface';

/** The stage is 750 wide; the pieces of the kit are drawn for one of 562. */
const GROWTH = 4 / 3;

function grown(piece: Piece): Piece {
  const [left, top, right, bottom] = piece.borders ?? [0, 0, 0, 0];
  return {
    ...piece,
    svg: at(0, 0, GROWTH, piece.svg),
    w: piece.w * GROWTH,
    h: piece.h * GROWTH,
    ...(piece.borders && { borders: [left * GROWTH, top * GROWTH, right * GROWTH, bottom * GROWTH] }),
  };
}

/** Pieces that all games share, as large as this stage needs them. */
export const shared = (names: readonly string[]): Pictures =>
  Object.fromEntries(
    names.map((name) => {
      const piece = interfacePictures[name];
      if (!piece || typeof piece === 'string') throw new Error(`The kit has no piece ${name}`);
      return [name, grown(piece)];
    }),
  );
