import { readdirSync, readFileSync } from 'node:fs';
import type { BookPlace } from '../../../games/flower-defence/tables/rows';
import { twoDigits } from './columns';

interface Bounds {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

const folder = new URL('../../../assets/flower-defence/', import.meta.url);

/** How large each figure was drawn. */
const bounds: Readonly<Record<string, Bounds>> = Object.fromEntries(
  readdirSync(folder)
    .filter((file) => file.endsWith('-figures.json'))
    .flatMap((file) => {
      const { figures } = JSON.parse(readFileSync(new URL(file, folder), 'utf8'));
      return Object.entries<{ bounds: Bounds }>(figures).map(([name, figure]) => [name, figure.bounds]);
    }),
);

/** The handbook's cards, and the place for one of them at large. */
const CARD = { wide: 146, high: 138, most: 1.4 };
const ALONE = { wide: 400, high: 290, most: 2.6 };

/** In the middle of its place and on its lower edge, as large as it can be. */
function placeIn(figure: string, { wide, high, most }: typeof CARD): BookPlace {
  const own = bounds[figure];
  if (!own) throw new Error(`No figure is called ${figure}`);
  const { x, y, width, height } = own;
  const scale = twoDigits(Math.min(most, wide / width, high / height));
  return [Math.round(-scale * (x + width / 2)), Math.round(scale * (y + height)), scale];
}

/** Where a figure stands in the handbook. */
export const bookPlaces = (figure: string) => ({
  BookLocation: placeIn(figure, CARD),
  BookScaleIn: placeIn(figure, ALONE),
});
