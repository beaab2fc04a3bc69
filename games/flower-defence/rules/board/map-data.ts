import type { Point } from '../../shell/game-def';
import type { MapUnlockRow } from '../../tables/rows';
import type { Plant } from '../plant';

/** A plot of the board. Locked ones hold nothing. */
export interface MapData {
  readonly index: number;
  readonly pos: Point;
  readonly price: number;
  /** The best plant that opens it. */
  readonly unLockLevel: number;
  isLock: boolean;
  plantLevel: number;
  plant: Plant | null;
}

export const plotOf = ({ ID, PosX, PosY, Coin, UnlockLevel }: MapUnlockRow, isLock: boolean): MapData => ({
  index: ID - 1,
  pos: { x: PosX, y: PosY },
  price: Coin,
  unLockLevel: UnlockLevel,
  isLock,
  plantLevel: 0,
  plant: null,
});
