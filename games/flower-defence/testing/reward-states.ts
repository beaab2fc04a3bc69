/*
 * Opens the windows for rewards, offers, missions and the handbook, each in a state worth looking
 * at. Entries first bring the player's data or the day's counts into shape and open the window
 * afterwards, so that it finds them ready. Steps then let it unfold, and some entries tap on
 * through window.drive, which must exist by then.
 */
import type { FlowerDefence } from '../flower-defence';

type Show = (game: FlowerDefence, step: (count: number) => void) => void;

/**
 * Shared by both notice states, so that they differ only in whether the reward was taken.
 */
const noticeInfo = '园丁们：<dr>花园迎来了新的春天！蜜蜂带来了更多的植物，地鼠也有了新的笑声。<dr>大家种得开心！';

/** Rewards and offers around the battle. */
export const rewardStates: Readonly<Record<string, Show>> = {
  'reward: coins': (game) => game.windows.showWindow('WinGetReward', { type: 'gold', count: game.player.Coin }),
  'reward: gems': (game, step) => {
    game.windows.showWindow('WinGetReward', { type: 'diamond', count: 100 });
    step(180);
  },
  'reward: doubled': ({ windows }, step) => {
    const { drive } = window;
    // Not each opening offers the double.
    for (let i = 0; i < 30 && !drive!.find('btn_getDouble'); i++) {
      windows.showWindow('WinGetDoubleReword', { type: 'diamond', count: 150, winType: 'WinMission', taskType: 1 });
    }
    step(200);
  },
  'new plant': ({ events }, step) => {
    events.event('UNLOCK_NEW_PLANT', { level: 12 });
    step(200);
  },
  'new plant: bought': ({ windows }) => windows.showWindow('WinGetNewPlant', { level: 9, type: 1 }),
  'new plant: won': ({ windows }) => windows.showWindow('WinGetNewPlant', { level: 8, type: 2 }),
  'new plant: fairy': ({ windows }) => windows.showWindow('WinGetNewPlant', { level: 1, type: 1, isFloral: true }),
  'idle pay': ({ player, windows }, step) => {
    windows.showWindow('WinTimeReward', { amount: player.Coin, time: 7_512_000 });
    step(200);
  },
  purse: ({ windows }, step) => {
    windows.showWindow('WinHamsetReward', { amount: 42.6 });
    step(200);
  },
  'lucky coins': ({ windows }) => windows.showWindow('WinGetLuckyCoins'),
  'gold for gems': ({ windows }) => windows.showWindow('WinExchangeGold'),
  'gold for gems: no more today': ({ gameMgr, windows }) => {
    // The day's count is raised before the window opens, so that it opens with nothing left to
    // exchange.
    gameMgr.data.playerData.exchangeGoldCount = 10;
    windows.showWindow('WinExchangeGold');
  },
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
  shop: (game, step) => {
    // The highest level is lowered by 4 to leave plants still to be unlocked: with 16 in the save
    // it becomes 12, and the discount goes to level 11. The shop is sorted only after that, since
    // its order rests on the new level.
    const level = game.gameMgr.data.playerData.maxPlantLevel - 4;
    game.player.SetMaxUnlockPlantLevel(level);
    game.shop._refreshSort();
    game.own.shop_Discount = { plantLevel: level - 1, discount: 7, refreshTime: game.common.servertime.now };
    step(60);
    game.windows.showWindow('WinShop');
  },
  missions: ({ events, player, windows }) => {
    // Progress is made through the same events that play sends, before the window opens, so the
    // missions show counts of different height.
    for (let i = 0; i < 10; i++) events.event('MERGE_PLANTS', { level: 7 });
    events.event('GET_ONCE_DRONE');
    for (let i = 0; i < 4; i++) events.event('ENEMY_CLEER_INMAP', { IsBoss: false });
    player.addMissionCount('A1');
    windows.showWindow('WinMission');
  },
  'missions: for good': ({ events, windows }) => {
    for (let i = 0; i < 6; i++) events.event('MERGE_PLANTS', { level: 7 });
    windows.showWindow('WinMission');
  },
  handbook: ({ windows }) => windows.showWindow('WinHandbook'),
  'handbook: zombies': ({ windows }, step) => {
    windows.showWindow('WinHandbook');
    // The window needs these steps to open, or the tap would find no button.
    step(30);
    window.drive!.tap('btn_achieve');
  },
  'handbook: one of them': ({ windows }, step) => {
    windows.showWindow('WinHandbook');
    step(30);
    window.drive!.tap('btn_achieve');
    // The second tap is meant for the page that the first one opens, so it has to wait as well.
    step(30);
    window.drive!.tap('card');
  },
  'handbook: a plant': ({ windows }, step) => {
    windows.showWindow('WinHandbook');
    step(30);
    // One from the middle of the list.
    window.drive!.tap('list_achieve');
  },
  notice: ({ common, windows }) => {
    common.config.platformConfig = { noticeInfo };
    windows.showWindow('WinNotice');
  },
  'notice: taken': ({ common, news, windows }) => {
    common.config.platformConfig = { noticeInfo };
    // Taken before the window opens, so that it shows the reward as gone.
    news.getReward();
    windows.showWindow('WinNotice');
  },
  'new function': (game) => {
    // The level decides which functions are open, so it is set first, then refreshed, and the
    // window comes last.
    game.gameMgr.SetLevel(9);
    game.functions.refreshWin();
    game.windows.showWindow('WinFunctionUnlock');
  },
};
