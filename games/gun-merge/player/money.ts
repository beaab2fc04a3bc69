import { DIAMOND_FROM } from '../platform/ad-positions';
import { numberToString } from '../shell/number-text';
import type { PlayerData } from './player-data';

/** Free gifts of diamonds a day. */
export const MAX_FREE_DIAMOND_CNT = 5;

/**
 * Adds coins, or spends them when the amount is negative. With an advert position a player who can't pay is offered a
 * video.
 */
export function addCoinNum(this: PlayerData, amount: number, showFly = true, adPos = 0): boolean {
  const whole = Math.ceil(amount);
  if (whole >= 0) {
    this.coinNum += whole * (1 + this.coinAddByDriver / 100);
    if (showFly) this.screens.main.playCoinFlyEffect(whole);
  } else if (this.coinNum >= -whole) {
    this.coinNum += whole;
  } else {
    if (adPos > 0) this.offerFree('coins', adPos);
    return false;
  }
  this.saved.write('coinNum', this.coinNum);
  for (const listener of this.onCoinChange) listener(this.coinNum, whole);
  return true;
}

/** Coins or diamonds for a video: minutes of the park's income, or what the best gun is worth. */
export function offerFree(this: PlayerData, kind: 'coins' | 'diamonds', adPos: number, onSuccess?: () => void): void {
  const inCoins = kind === 'coins';
  const amount = inCoins ? 300 * this.offlineCarsProfit(true) : this.tables.gun.GetFreeDiamondByCarLvMax();
  this.screens.offers.showFreeReward({
    adPos,
    title: inCoins ? '免费金币' : '免费钻石',
    amountText: numberToString(amount),
    icon: inCoins ? 's2/SomeCoin.png' : 's2/SomeDiamond.png',
    reward: { [kind]: amount },
    onSuccess: () => {
      if (inCoins) this.addCoinNum(amount);
      else this.addDiamondNum(amount, DIAMOND_FROM.shortfallOffer);
      onSuccess?.();
    },
  });
}

/** The same for diamonds. `from` names the place in the game that gives or takes them. */
export function addDiamondNum(this: PlayerData, amount: number, _from = 0, showFly = true, adPos = 0): boolean {
  const whole = Math.ceil(amount);
  if (whole >= 0) {
    this.diamondNum += whole;
    if (showFly) this.screens.main.playDiamondFlyEffect(whole);
  } else if (this.diamondNum >= -whole) {
    this.diamondNum += whole;
  } else {
    if (this.todayGetFreeDiamondCnt >= MAX_FREE_DIAMOND_CNT) this.screens.tip.showTip('钻石不足');
    else if (adPos > 0) this.offerFree('diamonds', adPos);
    return false;
  }
  this.saved.write('diamondNum', this.diamondNum);
  for (const listener of this.onDiamondChange) listener(this.diamondNum);
  return true;
}

/** Pays what a gun of this level costs at present: coins, or diamonds for the better ones. */
export function payForGun(this: PlayerData, level: number, from = 0, adPos = 0): boolean {
  const { kind, price } = this.tables.gun.getPrice(level);
  if (kind === 1) return this.addCoinNum(-price, true, adPos);
  return kind === 2 && this.addDiamondNum(-price, from, true, adPos);
}

/** The main page gave free diamonds. */
export function countFreeDiamondGift(this: PlayerData): void {
  this.todayGetFreeDiamondCnt += 1;
  this.saved.write('todayGetFreeDiamondCnt', this.todayGetFreeDiamondCnt);
}
