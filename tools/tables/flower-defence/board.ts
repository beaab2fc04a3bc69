/*
 * Lays out the plots of the board with their places and prices, and the functions that open at
 * later levels. A plot's number is its position in the list, and that number also picks its
 * extras, so the order of the list matters.
 */
import type { FunctionUnlockRow, MapUnlockRow } from '../../../games/flower-defence/tables/rows';

const plots: readonly (readonly [x: number, y: number, coin: number])[] = [
  [384, 875, 0],
  [510, 805, 0],
  [620, 735, 0],
  [283, 810, 0],
  [400, 735, 0],
  [520, 665, 100],
  [185, 740, 1600],
  [310, 665, 11955],
  [425, 595, 88929.4],
  [90, 670, 337932],
  [215, 600, 898901],
  [335, 540, 2391077],
  [110, 1050, 16918305],
  [627, 1030, 300035906913],
];

/** What sets a plot apart, by its number. */
const special: Readonly<Record<number, Partial<MapUnlockRow>>> = {
  12: { Invite: 1 },
  // The fire hydrant and the popcorn machine.
  13: { Atk: 1.4, AtkSpd: 0.5 },
  14: { Atk: 1, AtkSpd: 0.7 },
};

/**
 * The extras are spread last and win over the common values. A plot inserted before number 12
 * would hand `Invite` to its new neighbour.
 */
export const mapUnlock: readonly MapUnlockRow[] = plots.map(([PosX, PosY, Coin], index) => ({
  ID: index + 1,
  PosX,
  PosY,
  Coin,
  UnlockLevel: 0,
  Unlock: 1,
  ...special[index + 1],
}));

/**
 * IDs 3 and 4 are left out, so an ID here is not a position.
 */
export const functionUnlock: readonly FunctionUnlockRow[] = [
  { ID: 1, Function: '地鼠', UnlockLevel: 2, Icon: 'icon2', Introduce: '点击可以获得大量金币和钻石' },
  { ID: 2, Function: '宝藏僵尸', UnlockLevel: 4, Icon: 'icon4', Introduce: '消灭它可开启神秘宝藏\n快来消灭它吧！' },
  {
    ID: 5,
    Function: '消防栓',
    UnlockLevel: 10,
    Icon: 'icon5',
    Introduce: '能产生高额伤害\n快摆上你最高级别的植物吧！',
  },
  { ID: 6, Function: '眩晕炮', UnlockLevel: 20, Icon: 'icon6', Introduce: '能造成大面积伤害' },
];
