import type { PlayerData } from '../../../games/gun-merge/player/player-data';

/** Seconds of a round: at home the player buys and merges, in battle the park only pays. */
const ROUND = { home: 40, battle: 70 };
/** A gift box falls so often while the home page is open; most turn into a gun. */
const GIFT_BOX = { every: 20, gunOdds: 0.7 };
/** What a won battle pays: seconds of the park's output, and a share of the free-coin amount. */
const WIN = { output: 22.5, freeCoins: 0.1 };

/** An average player who never watches a video. Calls back with each new top level and the seconds played so far. */
export function playPark(player: PlayerData, seconds: number, onLevel: (level: number, at: number) => void): void {
  let best = player.carMaxLvl;
  const tell = (at: number) => {
    while (best < player.carMaxLvl) onLevel(++best, at);
  };
  for (let at = 0; at < seconds; ) {
    for (let home = 1; home <= ROUND.home; home++, at++) {
      player.update(1);
      if (home % GIFT_BOX.every === 0) openGiftBox(player);
      tidyPark(player);
      tell(at);
    }
    for (let battle = 0; battle < ROUND.battle; battle++, at++) player.update(1);
    const freeCoins = player.tables.gun.GetFreeCoinByCarLvMax();
    player.addCoinNum(WIN.output * player.currCarOutputPerSec + WIN.freeCoins * freeCoins);
    player.setStageId(player.stageId + 1);
  }
}

function openGiftBox(player: PlayerData): void {
  const slot = player.getEmptyParkIdx();
  if (slot >= 0 && player.world.random() < GIFT_BOX.gunOdds) player.AddCar(Math.max(1, player.carMaxLvl - 3), slot);
}

/** One purchase a second, and every merge that it allows. */
function tidyPark(player: PlayerData): void {
  mergeAll(player);
  if (player.getEmptyParkIdx() < 0) player.deleteCar(lowestSlot(player));
  const { gun } = player.tables;
  const { kind, price } = gun.getPrice(player.curRecommendCarId);
  const isPaid = kind === 2 ? player.addDiamondNum(-price) : player.addCoinNum(-price);
  if (!isPaid) return;
  player.AddCar(player.curRecommendCarId, player.getEmptyParkIdx());
  player.setRecommendCar(gun.RandomOneBuyCar());
  mergeAll(player);
}

function mergeAll(player: PlayerData): void {
  for (let pair = findPair(player); pair; pair = findPair(player)) player.UpgradeCar(...pair);
}

function findPair({ carParkList, tables }: PlayerData): [from: number, to: number] | undefined {
  for (const [to, gun] of carParkList.entries()) {
    const from = carParkList.indexOf(gun, to + 1);
    if (gun > 0 && gun < tables.gun.MAX_GUN_LVL && from > 0) return [from, to];
  }
  return undefined;
}

const lowestSlot = ({ carParkList }: PlayerData): number => carParkList.indexOf(Math.min(...carParkList));
