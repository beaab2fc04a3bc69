import type { FlowerDefence } from '../flower-defence';

type Show = (game: FlowerDefence, step: (count: number) => void) => void;

/** Rewards and offers around the battle. */
export const rewardStates: Readonly<Record<string, Show>> = {
  'reward: coins': (game) => game.windows.showWindow('WinGetReward', { type: 'gold', count: 12_400 }),
  'reward: gems': (game, step) => {
    game.windows.showWindow('WinGetReward', { type: 'diamond', count: 100 });
    step(180);
  },
  'reward: doubled': ({ windows }) =>
    windows.showWindow('WinGetDoubleReword', { type: 'diamond', count: 150, winType: 'WinMission', taskType: 1 }),
  'new plant': ({ events }, step) => {
    events.event('UNLOCK_NEW_PLANT', { level: 12 });
    step(200);
  },
  'new plant: bought': ({ windows }) => windows.showWindow('WinGetNewPlant', { level: 9, type: 1 }),
  'new plant: fairy': ({ windows }) => windows.showWindow('WinGetNewPlant', { level: 1, type: 1, isFloral: true }),
  'idle pay': ({ windows }, step) => {
    windows.showWindow('WinTimeReward', { amount: 58_300, time: 7_512_000 });
    step(200);
  },
  purse: ({ windows }, step) => {
    windows.showWindow('WinHamsetReward', { amount: 42.6 });
    step(200);
  },
  'lucky coins': ({ windows }) => windows.showWindow('WinGetLuckyCoins'),
  'gold for gems': ({ windows }) => windows.showWindow('WinExchangeGold'),
  'lucky box': ({ board, windows }) => windows.showWindow('WinLuckyBox', board.plantMap[1]!.plant!),
  'speed-up': ({ plants, windows }) => {
    plants.startViolent();
    windows.showWindow('WinBuff');
  },
  'air drop': ({ windows }) => windows.showWindow('winAirDrop'),
  bee: ({ events }, step) => {
    events.event('SHOWAIR');
    step(200);
  },
  'super level-up': ({ board, windows }) =>
    windows.showWindow('WinSuperLevelUp', { fromPlant: board.plantMap[4]!.plant!, toLevel: 8, configId: 1 }),
};
