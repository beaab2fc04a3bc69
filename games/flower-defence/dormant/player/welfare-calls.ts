/*
 * Gives callers a flat set of functions that hand out welfare rewards through the running game.
 * Piece rewards share one helper; the others pass straight to the lottery, the events or the rain.
 */
import type { FlowerDefence } from '../../flower-defence';
import type { LotteryPrizeCode } from '../../player/welfare/lottery';

/** Rewards that outside callers give at once, without a video or a turning light. */
export function welfareCalls(game: FlowerDefence) {
  const { events, gameMgr, welfare, windows } = game;
  // The window gets kind and count in one number: three phone pieces give 20000 + 100 * 3 = 20300.
  const give = (kind: 'phonePieces' | 'redPieces', code: number, count: number): void => {
    game.own[kind] += count;
    gameMgr.SaveData();
    windows.showWindow('WinWelfareGet', code + 100 * count);
  };
  return {
    getLotteryAward: (code: LotteryPrizeCode) => welfare.lottery.take(code).give(),
    // sign() may return nothing, and then nothing is given.
    sign: () => welfare.lottery.sign()?.(),
    onGetGem: (amount: number) => events.event('GET_MANY_GEM', { amount, eventID: -1 }),
    onGetPhone: (count: number) => give('phonePieces', 20_000, count),
    onGetRed: (count: number) => give('redPieces', 30_000, count),
    startFallRed(): void {
      welfare.rain.book();
      windows.showWindow('WinFallRed');
    },
  };
}
