/*
 * Turns an unlock row into an empty plot; IDs count from 1, indexes from 0.
 */
import type { MapUnlockRow } from '../../tables/rows';
import type { MapData } from '../plant';

export const plotOf = ({ ID, PosX, PosY, Coin, UnlockLevel }: MapUnlockRow, isLock: boolean): MapData => ({
  index: ID - 1,
  pos: { x: PosX, y: PosY },
  price: Coin,
  unLockLevel: UnlockLevel,
  isLock,
  plantLevel: 0,
  plant: null,
});
