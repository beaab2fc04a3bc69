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

const ball = (id: number, currency: EnumCurrency, param: number, genre: EnumBallGenre): BallRow => ({
  id,
  currency,
  param,
  genre,
});

/** In the order of the wardrobe. */
export const ballSkin: readonly BallRow[] = [
  ball(0, Random, 0, Normal),
  ball(31, Video, 4, Normal),
  ball(32, Video, 4, Normal),
  ball(33, Video, 4, Normal),
  ball(34, Video, 4, Normal),
  ball(35, Video, 4, Normal),
  ball(36, Video, 4, Normal),
  ball(37, Video, 4, Normal),
  ball(4, Video, 3, Colour),
  ball(17, Video, 3, Colour),
  ball(19, Diamonds, 500, Colour),
  ball(20, Diamonds, 500, Colour),
  ball(21, Diamonds, 500, Colour),
  ball(22, Diamonds, 500, Colour),
  ball(23, Diamonds, 800, Colour),
  ball(25, Diamonds, 800, Colour),
  ball(26, Diamonds, 800, Colour),
  ball(29, Diamonds, 1000, Colour),
  ball(30, Diamonds, 1000, Colour),
  ball(1, Default, 0, Flower),
  ball(2, Sign, 2, Flower),
  ball(7, Video, 3, Flower),
  ball(8, Video, 3, Flower),
  ball(9, Video, 3, Flower),
  ball(10, Video, 3, Flower),
  ball(13, Video, 3, Flower),
  ball(14, Video, 3, Flower),
  ball(15, Video, 3, Flower),
  ball(24, Diamonds, 800, Flower),
  ball(27, Diamonds, 800, Flower),
  ball(3, Sign, 6, Pattern),
  ball(5, Video, 3, Pattern),
  ball(6, Video, 3, Pattern),
  ball(11, Video, 3, Pattern),
  ball(12, Video, 3, Pattern),
  ball(16, Video, 3, Pattern),
  ball(18, Diamonds, 500, Pattern),
  ball(28, Diamonds, 1000, Pattern),
];
