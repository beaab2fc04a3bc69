// All components of the game's largest package.

export * from '../../pages/components/board';
export * from '../../pages/components/collect';
export * from '../../pages/components/handbook';
export * from '../../pages/components/main-scene';
export * from '../../pages/components/marquee';
export * from '../../pages/components/mission';
export * from '../../pages/components/notice';
export * from '../../pages/components/offers';
export * from '../../pages/components/red-money';
export * from '../../pages/components/red-packets';
export * from '../../pages/components/rewards';
export * from '../../pages/components/shared';
export * from '../../pages/components/shop';
export * from '../../pages/components/sign';
export * from '../../pages/components/spin-table';
export * from '../../pages/components/tab';
export * from '../../pages/components/welfare';
export * from './cards';
export * from './garden-windows';
export * from './gm';
export * from './guess-you-like';
export * from './offers';
export * from './promotion';
export * from './ranking';
export * from './unused';
