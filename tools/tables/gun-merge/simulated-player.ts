import type { PlayerData } from '../../../games/gun-merge/player/player-data';
import { DAY, keepPark, sleepOver } from '../../../games/gun-merge/testing/park-keeper';

/** Seconds of a round: at home the player buys and merges, in battle the park only pays. */
const ROUND = { home: 40, battle: 80 };
/** What a won battle pays: seconds of the park's output, and a share of the free-coin amount. */
const WIN = { output: 22.5, freeCoins: 0.1 };

/**
 * An average player who wins every battle and never watches a video. Calls back with each new top level and the seconds
 * played so far.
 */
export function playPark(player: PlayerData, seconds: number, onLevel: (level: number, at: number) => void): void {
  let best = player.carMaxLvl;
  let at = 0;
  for (let days = 1; at < seconds; ) {
    keepPark(player, ROUND.home, () => {
      at += 1;
      while (best < player.carMaxLvl) onLevel(++best, at);
    });
    for (let second = 0; second < ROUND.battle; second++, at++) player.update(1);
    const freeCoins = player.tables.gun.GetFreeCoinByCarLvMax();
    player.addCoinNum(WIN.output * player.currCarOutputPerSec + WIN.freeCoins * freeCoins);
    player.setStageId(player.stageId + 1);
    if (at < days * DAY * 60) continue;
    days += 1;
    sleepOver(player);
  }
}
