import { EnumCurrency } from '../shell/enums';

/** A look of the ground. */
export interface SceneRow {
  readonly id: number;
  /** The achievement that unlocks it … */
  readonly currency: EnumCurrency;
  /** … and how much of it. */
  readonly param: number;
  readonly desc: string;
}

export const sceneSkin: readonly SceneRow[] = [
  { id: 0, currency: EnumCurrency.Default, param: 0, desc: '默认场景' },
  { id: 1, currency: EnumCurrency.Exceed, param: 150, desc: '单局超过150位玩家解锁' },
  { id: 2, currency: EnumCurrency.Sign, param: 7, desc: '第7天签到解锁' },
  { id: 3, currency: EnumCurrency.Balls, param: 20, desc: '累计拥有20个小球解锁' },
  { id: 4, currency: EnumCurrency.Relive, param: 30, desc: '累计复活30次解锁' },
];
