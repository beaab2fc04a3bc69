/*
 * Turns a stored figure file into single figures, with the key of their clips resolved.
 */
import type { FigureData } from '../figures/rig';

/** Figures as they are stored. Many of them share their clips. */
export interface FigureFile {
  readonly clips: Readonly<Record<string, FigureData['clips']>>;
  readonly figures: Readonly<Record<string, Pick<FigureData, 'rig' | 'bounds'> & { readonly clips: string }>>;
}

export const isFigureFile = (data: object): data is FigureFile => 'figures' in data && 'clips' in data;

export function readFigures({ clips, figures }: FigureFile): FigureData[] {
  return Object.entries(figures).map(([name, figure]) => {
    const own = clips[figure.clips];
    if (!own) throw new Error(`${name} wants clips that are not there: ${figure.clips}`);
    // `clips` comes after the spread and so replaces the key. Figures with the same key hold the
    // same object, not copies.
    return { ...figure, name, clips: own };
  });
}
