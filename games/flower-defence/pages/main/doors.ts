import type { FlowerDefence } from '../../flower-defence';
import type { EventName } from '../../shell/events';
import type { WindowName } from '../windows';

/** A control of the main scene that opens a window. */
export interface Door {
  readonly part: 'btn_Shop' | 'btn_Quest' | 'btn_Handbook' | 'btn_Buff';
  readonly opens: WindowName;
  /** When it shows; always, if it doesn't say. */
  readonly isThere?: (game: FlowerDefence) => boolean;
  /** Whether something waits behind it: then its red point is lit. */
  readonly isLit?: (game: FlowerDefence) => boolean;
  /** What may change either. */
  readonly hears?: readonly EventName[];
}

/** One whose window nobody has written yet stays out of sight. */
export const doors: readonly Door[] = [
  { part: 'btn_Shop', opens: 'WinShop', isLit: ({ shop }) => shop.getADIndex() >= 0, hears: ['SHOP_UPDATE'] },
  { part: 'btn_Quest', opens: 'WinMission' },
  { part: 'btn_Handbook', opens: 'WinHandbook' },
  { part: 'btn_Buff', opens: 'WinBuff' },
];
