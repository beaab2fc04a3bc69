import { EnumBallGenre, EnumCurrency } from '../shell/enums';

export interface BallRow {
  /** Its icon has this number, its texture the one below. Ball 0 is the choice of a random owned ball for each run. */
  readonly id: number;
  readonly currency: EnumCurrency;
  /** Diamonds, videos or the day of the sign-in, as the currency says. */
  readonly param: number;
  readonly genre: EnumBallGenre;
}

const { Random, Default, Sign, Diamonds, Video } = EnumCurrency;
const { Normal, Colour, Flower, Pattern } = EnumBallGenre;

const balls = (ids: readonly number[], currency: EnumCurrency, param: number, genre: EnumBallGenre): BallRow[] =>
  ids.map((id) => ({ id, currency, param, genre }));

/** In the order of the wardrobe. */
export const ballSkin: readonly BallRow[] = [
  ...balls([0], Random, 0, Normal),
  ...balls([31, 32, 33, 34, 35, 36, 37], Video, 4, Normal),
  ...balls([4, 17], Video, 3, Colour),
  ...balls([19, 20, 21, 22], Diamonds, 500, Colour),
  ...balls([23, 25, 26], Diamonds, 800, Colour),
  ...balls([29, 30], Diamonds, 1000, Colour),
  ...balls([1], Default, 0, Flower),
  ...balls([2], Sign, 2, Flower),
  ...balls([7, 8, 9, 10, 13, 14, 15], Video, 3, Flower),
  ...balls([24, 27], Diamonds, 800, Flower),
  ...balls([3], Sign, 6, Pattern),
  ...balls([5, 6, 11, 12, 16], Video, 3, Pattern),
  ...balls([18], Diamonds, 500, Pattern),
  ...balls([28], Diamonds, 1000, Pattern),
];
