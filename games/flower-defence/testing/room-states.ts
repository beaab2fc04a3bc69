import type { FlowerDefence } from '../flower-defence';
import type { ViewMgr } from '../pages/view-mgr';

type Step = (count: number) => void;
type Show = (game: FlowerDefence, step: Step) => void | Promise<void>;

const games = [
  { appid: 'a', title: '植物合合合', icon: 'icon/fairy', count: 120 },
  { appid: 'b', title: '豌豆大作战', icon: 'icon/pepper' },
];

/** Windows over the battle that no button opens. */
export const roomStates: Readonly<Record<string, Show>> = {
  'games: tried': async (game, step) => {
    await (game.windows as ViewMgr).fetchRooms();
    game.windows.showWindow('WinGuessReward', { count: 100, data: games[0]! });
    step(120);
  },
  investments: async (game, step) => {
    const { investments } = (await (game.windows as ViewMgr).fetchRooms()).rules;
    investments.initData();
    const [first, second, third] = game.gameMgr.data.playerData.investmentData;
    Object.assign(first!, { count: 3 });
    Object.assign(second!, { count: 1, state: 1, investmentTime: game.common.servertime.now - 7_300_000 });
    Object.assign(third!, { count: 1, state: 1, investmentTime: game.common.servertime.now - 1_000_000 });
    game.windows.showWindow('WinInvestment');
    step(30);
  },
};
