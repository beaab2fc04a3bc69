import type { Reward } from '../shell/reward';
import type { PlayerData } from './player-data';

/** Hands a reward over. Guns that find no free slot wait for one. */
export function payReward(player: PlayerData, reward: Reward): void {
  const { coins = 0, diamonds = 0, guns = [], doubleSeconds = 0, character = 0, upgrade, raise, freeSpin } = reward;
  if (coins > 0) player.addCoinNum(coins);
  if (diamonds > 0) player.addDiamondNum(diamonds);
  addWaitingGuns(player, guns);
  if (doubleSeconds > 0) player.GiveDoubleTime(doubleSeconds);
  player.giveCharacter(character);
  if (upgrade) player.ownedOf(upgrade.of).upgrade(upgrade.id, upgrade.levels);
  if (raise) player.UpgradeCarLvl(raise.slot, raise.level);
  if (freeSpin) player.owed.keep('spin', {});
  if (reward.fought) player.countBattle(reward.fought);
  landWaitingGuns(player);
}

/** Guns that wait for a free slot. */
export const waitingGuns = (player: PlayerData): readonly number[] => player.owed.get('guns')?.guns ?? [];

export function addWaitingGuns(player: PlayerData, guns: readonly number[]): void {
  if (guns.length > 0) player.owed.keep('guns', { guns: [...waitingGuns(player), ...guns] });
}

/** Puts waiting guns into free slots, as many as there are. Tells the slots that were filled. */
export function landWaitingGuns(player: PlayerData): number[] {
  const waiting = [...waitingGuns(player)];
  const filled: number[] = [];
  while (waiting.length > 0 && player.getEmptyParkIdx() >= 0) {
    const slot = player.getEmptyParkIdx();
    player.AddCar(waiting.shift()!, slot);
    filled.push(slot);
  }
  if (filled.length > 0 && waiting.length > 0) player.owed.keep('guns', { guns: waiting });
  if (waiting.length === 0) player.owed.settle('guns');
  return filled;
}

/** At the start of the game: what the last run still owed. Guns and spins wait for their moment. */
export function payWhatIsOwed(player: PlayerData): void {
  const pay = (reward: Reward): void => payReward(player, reward);
  const onTheWay = { battle: pay, claimed: pay, wheel: pay, offline: pay, levelUp: pay, luckyBox: pay, lesson: pay };
  const video = (reward: Reward): void => {
    pay(reward);
    player.addWatchAdCount();
  };
  player.owed.payAll({ ...onTheWay, video }, player.world.log);
  landWaitingGuns(player);
}
