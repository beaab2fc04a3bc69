import { GameDef } from '../../../games/flower-defence/shell/game-def';
import { mapUnlock } from '../../tables/flower-defence/board';

// Where things lie on the board, in pixels of its picture: the rules say it.

export const BOARD = {
  width: 720,
  height: 1360,
  /** So far the picture goes on above and below: the tallest phones show 160 of it. */
  more: 160,
} as const;

type Place = readonly [x: number, y: number];

const place = ({ x, y }: { readonly x: number; readonly y: number }): Place => [x, y];

/** A plant's foot stands here. The last two work the fire hydrant and the popcorn machine. */
export const PLOTS: readonly Place[] = mapUnlock.map(({ PosX, PosY }) => [PosX, PosY]);

/** Zombies come in on the left, turn beyond the right edge, and end at the door. */
export const PATH: readonly Place[] = GameDef.PathPointList.map(place);

export const HYDRANT = place(GameDef.Battery_Special1_Point);
export const POPCORN = place(GameDef.Battery_Special2_Point);
