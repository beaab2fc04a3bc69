import { EnumAward, EnumBallGenre } from '../shell/enums';

const { Diamond, Skin, Scene } = EnumAward;
const { Normal, Colour, Flower, Pattern } = EnumBallGenre;

export interface SignRow {
  readonly day: number;
  readonly type: EnumAward;
  /** Diamonds, or the id of what is given. */
  readonly param: number;
  /** 1 for the first seven claims, 2 ever after. */
  readonly week: 1 | 2;
}

export const signData: readonly SignRow[] = [
  { day: 1, type: Diamond, param: 200, week: 1 },
  { day: 2, type: Skin, param: 2, week: 1 },
  { day: 3, type: Diamond, param: 300, week: 1 },
  { day: 4, type: Diamond, param: 400, week: 1 },
  { day: 5, type: Diamond, param: 500, week: 1 },
  { day: 6, type: Skin, param: 3, week: 1 },
  { day: 7, type: Scene, param: 2, week: 1 },
  { day: 1, type: Diamond, param: 200, week: 2 },
  { day: 2, type: Diamond, param: 300, week: 2 },
  { day: 3, type: Diamond, param: 400, week: 2 },
  { day: 4, type: Diamond, param: 200, week: 2 },
  { day: 5, type: Diamond, param: 300, week: 2 },
  { day: 6, type: Diamond, param: 400, week: 2 },
  { day: 7, type: Diamond, param: 500, week: 2 },
];

/** Gifts for staying: each ripens so many seconds after the start of the game. */
export interface OnlineRow {
  readonly id: number;
  readonly time: number;
  readonly type: EnumAward;
  readonly param: number;
}

export const onlineData: readonly OnlineRow[] = [
  { id: 1, time: 0, type: Diamond, param: 50 },
  { id: 2, time: 120, type: Diamond, param: 75 },
  { id: 3, time: 300, type: Diamond, param: 100 },
  { id: 4, time: 600, type: Diamond, param: 150 },
  { id: 5, time: 1800, type: Diamond, param: 200 },
  { id: 6, time: 3600, type: Diamond, param: 250 },
  { id: 7, time: 7200, type: Diamond, param: 300 },
];

/** Balls that are offered for a video after a run, in this order. */
export interface PushRow {
  readonly id: number;
  readonly ballId: number;
  readonly genre: EnumBallGenre;
}

const offers: readonly (readonly [EnumBallGenre, readonly number[]])[] = [
  [Normal, [31, 36, 35]],
  [Flower, [7, 9, 10, 14]],
  [Pattern, [11, 12, 16, 18]],
  [Colour, [17, 19, 20, 21, 22]],
];

export const pushData: readonly PushRow[] = offers
  .flatMap(([genre, balls]) => balls.map((ballId) => ({ ballId, genre })))
  .map((row, index) => ({ id: index + 1, ...row }));
