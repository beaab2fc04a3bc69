import type { Pictures } from '../../kit/sheet';
import { grown } from '../../kit/ui/grown';
import { interfacePictures } from '../../kit/ui/interface';

/** The stage is 720 wide; the pieces of the kit are drawn for one of 562. */
const GROWTH = 720 / 562;

/** Pieces that all games share, as large as this stage needs them. */
export const shared = (names: readonly string[], growth = GROWTH): Pictures =>
  Object.fromEntries(
    names.map((name) => {
      const piece = interfacePictures[name];
      if (!piece || typeof piece === 'string') throw new Error(`The kit has no piece ${name}`);
      return [name, grown(piece, growth)];
    }),
  );
