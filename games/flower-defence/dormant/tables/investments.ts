import type { InvestRow } from './rows';

/** 20 gems each. The longer the player waits, the more of them come back. */
export const investments: readonly InvestRow[] = [
  { ID: 1, Name: '小花盆', Icon: 'pot/1', Description: '30分钟', Gem: 24, Time: 30, Count: 3 },
  { ID: 2, Name: '大花盆', Icon: 'pot/2', Description: '2小时', Gem: 30, Time: 120, Count: 2 },
  { ID: 3, Name: '钻石花盆', Icon: 'pot/3', Description: '8小时', Gem: 42, Time: 480, Count: 1 },
  { ID: 4, Name: '钻石花园', Icon: 'duozuanshi', Description: '1天', Gem: 60, Time: 1440, Count: 1 },
];
