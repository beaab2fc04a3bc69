import type { Pictures } from '../kit/sheet';
import { grown } from '../kit/ui/grown';
import { interfacePictures } from '../kit/ui/interface';

/** Pieces that all games share, as large as this stage needs them. */
export const shared = (names: readonly string[]): Pictures =>
  Object.fromEntries(
    names.map((name) => {
      const piece = interfacePictures[name];
      if (!piece || typeof piece === 'string') throw new Error(`The kit has no piece ${name}`);
      return [name, grown(piece)];
    }),
  );
