import type { FlowerDefence } from '../flower-defence';
import { TYPE_PHONE } from '../player/welfare/lottery';

type Show = (game: FlowerDefence, step: (count: number) => void) => void;

const own = (game: FlowerDefence) => game.gameMgr.data.playerData;

/** The small festivals, each at the moment in which there is most to see. */
export const welfareStates: Readonly<Record<string, Show>> = {
  'sign-in': (game) => {
    own(game).getawardtime = 3;
    game.windows.showWindow('WinSign');
  },
  'sign-in: gems': (game) => {
    Object.assign(own(game), { getawardtime: 7, signFloral: 1 });
    game.windows.showWindow('WinSign');
  },
  'sign-in: taken': (game) => {
    Object.assign(own(game), { getawardtime: 5, lastAwardTime: game.timer.ServerTime });
    game.windows.showWindow('WinSign');
  },
  wheel: (game) => game.windows.showWindow('WinSpinTable'),
  'wheel: no tickets': (game) => {
    game.player.addDailyFreeSpinTableUseCount();
    game.player.LastAdLotteyTime = game.common.servertime.now;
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
  'rain: soon': (game, step) => {
    game.windows.showWindow('WinFallRed');
    step(150);
  },
  rain: (game, step) => {
    game.windows.showWindow('WinFallRed');
    step(520);
  },
  lottery: (game) => {
    Object.assign(own(game), { lotteryCount: 3, redPieces: 38, phonePieces: 61, lotterySignCount: 2 });
    game.windows.showWindow('WinLottery');
  },
  pieces: (game) => game.windows.showWindow('WinWelfareGet', 20_500),
  'about pieces': (game) => game.windows.showWindow('WinWelfareTips', TYPE_PHONE),
  fairies: (game) => {
    own(game).welfare.count = 4;
    game.windows.showWindow('WinWelfare');
  },
  'fairies: merged': (game, step) => {
    own(game).welfare.count = 5;
    game.windows.showWindow('WinWelfare');
    step(30);
    game.welfare.fairies.mixSprite();
  },
  'about fairies': (game) => game.windows.showWindow('WinWelfareTip'),
  'boss challenge': (game) => game.windows.showWindow('WinChallengeBoss'),
  favourites: (game) => game.windows.showWindow('WinCollect'),
  winner: (game, step) => {
    game.welfare.winners.told.send('恭喜“[color=#FFFF00]戴草帽的僵尸[/color]”合成花仙子！');
    step(60);
  },
  'figure of the day': (game) => game.windows.showWindow('WinRed'),
  'play money': (game) => game.windows.showWindow('WinExtractRed'),
  ledger: (game) => game.windows.showWindow('WinRedDividend'),
};
