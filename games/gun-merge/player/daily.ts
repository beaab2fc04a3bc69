/*
 * Holds what depends on the day: the lucky wheel's spins, the check-in, the last login and the
 * draws for the lucky box. State is read from the save into the player's fields, and each change
 * is written back at once. The wheel needs an order: `getLotteryData` first settles the number of
 * spins, then `refreshLotteryTime` derives from it whether the next one is free.
 */
import { drawInWindow, type LuckyAdWindow } from '../shell/common-config';
import { getTimestamp, getTotalSecondsCurrDay, isSameDate, isSameDay, today } from '../shell/days';
import type { PlayerData } from './player-data';
import { readDay, writeDay } from './saved-day';

const SPINS_A_DAY = 5;
/**
 * Starting from 4, the first four spins of a day take the counter to 3, 2, 1 and 0. The fifth
 * starts at 0 and puts it back to 4.
 */
const SPINS_TO_BIG_PRIZE = 4;

/** The lucky wheel; its spins are refilled at the first start of a day. */
export function getLotteryData(this: PlayerData): void {
  const { saved } = this;
  this.curRandomPrizeMul = saved.number('curRandomPrizeMul');
  // A multiplier of zero or less would wipe out a prize, so it becomes the neutral 1.
  if (this.curRandomPrizeMul <= 0) this.curRandomPrizeMul = 1;
  this.randomPrizeCnt = saved.count('randomPrizeCnt');
  this.lotteryYesBigCnt = saved.count('lotteryYesBigCnt');

  const now = getTimestamp(this.world.clock);
  // A refill sets the counts instead of adding to them, so unused spins don't carry over to the
  // next day. The time is written only with a refill, which makes a second call on the same day
  // harmless.
  if (!isSameDay(saved.number('preLotteryRefreshTime'), now)) {
    this.randomPrizeCnt = SPINS_A_DAY;
    this.lotteryYesBigCnt = SPINS_TO_BIG_PRIZE;
    saved.write('randomPrizeCnt', this.randomPrizeCnt);
    saved.write('lotteryYesBigCnt', this.lotteryYesBigCnt);
    saved.write('preLotteryRefreshTime', now);
  }
  this.refreshLotteryTime();
}

/** Uses a spin. The one that starts with the second counter at 0 wins the big prize. */
export function cutLotteryCnt(this: PlayerData): void {
  // A spin that isn't free uses up the one kept under 'spin'. This has to look at
  // `lotteryFreeTime` as it was before the spin, and the field keeps that value until
  // `refreshLotteryTime` is called.
  if (this.lotteryFreeTime > 0) this.owed.settle('spin');
  this.randomPrizeCnt -= 1;
  this.lotteryYesBigCnt = this.lotteryYesBigCnt > 0 ? this.lotteryYesBigCnt - 1 : SPINS_TO_BIG_PRIZE;
  this.saved.write('randomPrizeCnt', this.randomPrizeCnt);
  this.saved.write('lotteryYesBigCnt', this.lotteryYesBigCnt);
}

/** Only the day's first spin is free. */
export function refreshLotteryTime(this: PlayerData): void {
  // With 5 spins left the result is 0, with 4 to 1 it is 0.01, and with none it is 0 again. The
  // code here tests only whether the value is above 0, so `isLotteryFree` is also true when no
  // spin is left; the count must be looked at separately.
  this.lotteryFreeTime = this.randomPrizeCnt >= 1 && this.randomPrizeCnt < SPINS_A_DAY ? 0.01 : 0;
}

export function isLotteryFree(this: PlayerData): boolean {
  // A spin already owed to the player counts as free, since it needn't be earned again.
  return this.lotteryFreeTime <= 0 || this.owed.get('spin') !== undefined;
}

export function resetRandomPrizeMul(this: PlayerData): void {
  this.curRandomPrizeMul = 1;
  this.saved.write('curRandomPrizeMul', 1);
}

export function getCheckInData(this: PlayerData): void {
  this.preCheckIn = readDay(this.saved, 'preCheckIn');
  this.totalCheckInDays = this.saved.count('totalCheckInDays');
}

export function hasCheckInReward(this: PlayerData): boolean {
  // Any date other than today's will do, not just an earlier one.
  return !isSameDate(this.preCheckIn, today(this.world.clock));
}

/** Whether the check-in page should open by itself. */
export function isCheckInDue(this: PlayerData): boolean {
  return this.hasCheckInReward() && this.stageId >= this.SHOW_CHECKIN_PAGE_STATEID;
}

export function saveCheckInData(this: PlayerData, year: number, month: number, date: number, totalDays: number): void {
  this.preCheckIn = { year, month, date };
  this.totalCheckInDays = totalDays;
  writeDay(this.saved, 'preCheckIn', this.preCheckIn);
  this.saved.write('totalCheckInDays', totalDays);
}

export function getLoginData(this: PlayerData): void {
  this.preLogin = readDay(this.saved, 'preLogin');
}

export function saveLoginDate(this: PlayerData, year: number, month: number, date: number): void {
  this.preLogin = { year, month, date };
  writeDay(this.saved, 'preLogin', this.preLogin);
}

/** Whether the lucky box comes first, each time a new draw. */
export function canShowLuckyBonusBeforeAirGift(this: PlayerData): boolean {
  return drawBox(this, this.settings.airBonusLuckyAdConfig);
}

export function canShowLuckyBonusBeforeFinishPage(this: PlayerData): boolean {
  return drawBox(this, this.settings.finishPageLuckyAdConfig);
}

/** Whether an advert comes with it. */
export function canShowLuckyBonusAdBeforeAirGift(this: PlayerData): boolean {
  return drawAd(this, this.settings.airBonusLuckyAdConfig);
}

export function canShowLuckyBonusAdBeforeFinishPage(this: PlayerData): boolean {
  return drawAd(this, this.settings.finishPageLuckyAdConfig);
}

/**
 * Box and advert have their own hours and odds within one window setting and are drawn
 * independently, so the draw of one says nothing about the other.
 */
function drawBox({ world }: PlayerData, window: LuckyAdWindow): boolean {
  const { beginDayTimeShow, endDayTimeShow, showOdds } = window;
  return drawInWindow(world.random, getTotalSecondsCurrDay(world.clock), beginDayTimeShow, endDayTimeShow, showOdds);
}

function drawAd({ world }: PlayerData, window: LuckyAdWindow): boolean {
  const { beginDayTimeAd, endDayTimeAd, adOdds } = window;
  return drawInWindow(world.random, getTotalSecondsCurrDay(world.clock), beginDayTimeAd, endDayTimeAd, adOdds);
}
