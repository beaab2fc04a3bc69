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
};
