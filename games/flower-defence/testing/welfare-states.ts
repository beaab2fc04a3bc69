/*
 * Puts a running game into a named state of its welfare features, looked up by key. Where a state
 * depends on the player's data, that data is changed first and the window asked for, or the event
 * sent, afterwards. States that need time also run the engine for some steps. A few go on through
 * `window.drive` or the opened window itself, and so need a game that runs in a page.
 */
import type { FlowerDefence } from '../flower-defence';
import type { ViewMgr } from '../pages/view-mgr';
import type { WinLottery } from '../pages/welfare/win-lottery';
import { TYPE_PHONE, TYPE_RED } from '../player/welfare/lottery';

type Show = (game: FlowerDefence, step: (count: number) => void) => void;

const own = (game: FlowerDefence) => game.gameMgr.data.playerData;

/** The small festivals, each at the moment in which there is most to see. */
export const welfareStates: Readonly<Record<string, Show>> = {
  'sign-in': (game) => {
    // A time of 0 lies far before today, so the day's award is still open; 'sign-in: taken' writes
    // the server's present time instead.
    Object.assign(own(game), { getawardtime: 3, lastAwardTime: 0 });
    game.windows.showWindow('WinSign');
  },
  'sign-in: gems': (game) => {
    Object.assign(own(game), { getawardtime: 7, signFloral: 1, lastAwardTime: 0 });
    game.windows.showWindow('WinSign');
  },
  'sign-in: taken': (game) => {
    Object.assign(own(game), { getawardtime: 5, lastAwardTime: game.timer.ServerTime });
    game.windows.showWindow('WinSign');
  },
  wheel: (game) => game.windows.showWindow('WinSpinTable'),
  'wheel: no tickets': (game) => {
    game.player.addDailyFreeSpinTableUseCount();
    game.own.LastAdLotteyTime = game.common.servertime.now;
    game.player.ADLotteyAmount = 0;
    game.windows.showWindow('WinSpinTable');
  },
  packets: (game) => {
    own(game).levelRewards = [1, 1, 0, 1];
    game.windows.showWindow('WinLevelReward');
  },
  'packet of a level': (game) => {
    own(game).isRedFirstShow = false;
    own(game).isFirstRedpacket = false;
    game.windows.showWindow('WinRedPacket', 3);
  },
  'the first packet': (game) => game.windows.showWindow('WinRedPacket', 1),
  'red packet': (game) => game.windows.showWindow('WinRedOpen', { count: 0.2 }),
  'red packet: opened': (game, step) => {
    game.windows.showWindow('WinRedOpen', { count: 0.2 });
    // The window is fetched by name right after this, so it gets a third of a second to open
    // first.
    step(20);
    // `request` is not in the type that `getWindow` returns, hence the cast by way of `unknown`; a
    // renamed `pay` would fail only when this runs.
    const win = (game.windows as ViewMgr).getWindow('WinRedOpen') as unknown as { request: { pay(): void } };
    win.request.pay();
  },
  'rain: soon': (game, step) => {
    game.windows.showWindow('WinFallRed');
    step(150);
  },
  rain: (game, step) => {
    game.windows.showWindow('WinFallRed');
    // The same window as in 'rain: soon', only later: at 60 steps a second, 520 are about 8.7
    // seconds, against 2.5 for 150.
    step(520);
  },
  lottery: (game) => {
    Object.assign(own(game), { lotteryCount: 3, redPieces: 38, phonePieces: 61, lotterySignCount: 2 });
    game.windows.showWindow('WinLottery');
  },
  'lottery: below': (game, step) => {
    game.windows.showWindow('WinLottery');
    step(10);
    ((game.windows as ViewMgr).getWindow('WinLottery') as WinLottery).parts.page.sheet.offset = 800;
  },
  pieces: (game) => game.windows.showWindow('WinWelfareGet', 20_500),
  'about pieces': (game) => game.windows.showWindow('WinWelfareTips', TYPE_PHONE),
  'about pieces of packets': (game) => game.windows.showWindow('WinWelfareTips', TYPE_RED),
  fairies: (game) => {
    own(game).welfare.count = 4;
    game.windows.showWindow('WinWelfare');
  },
  'fairies: merged': (game, step) => {
    own(game).welfare.count = 5;
    game.windows.showWindow('WinWelfare');
    step(30);
    // This is the browser's `window`, not the game's windows. The button is tapped by name, so its
    // page must have been opened and stepped before.
    window.drive!.tap('btn_mix');
    step(5);
  },
  'about fairies': (game) => game.windows.showWindow('WinWelfareTip'),
  'boss challenge': (game) => game.windows.showWindow('WinChallengeBoss'),
  favourites: (game) => game.windows.showWindow('WinCollect'),
  'favourites: then': (game, step) => {
    game.windows.showWindow('WinCollect');
    step(30);
    window.drive!.tap('btn_col_next');
  },
  menu: () => void window.drive!.tap('setBtn'),
  'purse: the first packet': (game, step) => {
    Object.assign(own(game), { redMoney: 6.66, red_packet_guide: false });
    // No window is asked for: the event alone sets things going, once the money is in place.
    game.events.event('UI_GET_REDPACKET');
    step(60);
  },
  winner: (game, step) => {
    game.welfare.winners.told.send('恭喜“[color=#FFFF00]戴草帽的僵尸[/color]”合成花仙子！');
    step(60);
  },
  'figure of the day': (game) => game.windows.showWindow('WinRed'),
  'play money': (game) => {
    own(game).redMoney = 3;
    game.windows.showWindow('WinExtractRed');
  },
  ledger: (game) => game.windows.showWindow('WinRedDividend'),
};
