import type { PlayerData } from '../player/player-data';

/** After so many minutes of play a player puts the phone away until the next day. */
export const DAY = 40;
/** The park pays for so many seconds of absence. */
const PAID_ABSENCE = 7200;

/** A gift box falls so often while the home page is open; most turn into a gun. */
const GIFT_BOX = { every: 20, gunOdds: 0.7 };

/** An average player's stay at home: opens boxes, buys what is recommended and merges what can be merged. */
export function keepPark(player: PlayerData, seconds: number, eachSecond: () => void = () => {}): void {
  for (let second = 1; second <= seconds; second++) {
    player.update(1);
    if (second % GIFT_BOX.every === 0) openGiftBox(player);
    tidyPark(player);
    eachSecond();
  }
}

export function sleepOver(player: PlayerData): void {
  player.addCoinNum(PAID_ABSENCE * player.offlineCarsProfit());
}

function openGiftBox(player: PlayerData): void {
  const slot = player.getEmptyParkIdx();
  if (slot >= 0 && player.world.random() < GIFT_BOX.gunOdds) player.AddCar(Math.max(1, player.carMaxLvl - 3), slot);
}

/** One purchase a second, and every merge that it allows. */
function tidyPark(player: PlayerData): void {
  mergeAll(player);
  if (player.getEmptyParkIdx() < 0) player.deleteCar(lowestSlot(player));
  if (!player.payForGun(player.curRecommendCarId)) return;
  player.AddCar(player.curRecommendCarId, player.getEmptyParkIdx());
  player.setRecommendCar(player.tables.gun.RandomOneBuyCar());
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
