import { getTimestamp, today } from '../shell/days';
import { numberToString } from '../shell/number-text';
import { UNTIL_CLEARED } from '../shell/page-calls';
import { payWhatIsOwed } from './pay-reward';
import type { PlayerData } from './player-data';

/** Seconds of absence that are paid at most. */
const MAX_OFFLINE_TIME = 7200;

/** The main page is up and the demonstration runs. */
export function onEnterGame(this: PlayerData): void {
  this.isMusicOn = false;
  if (this.saved.text('isMusicOn') === '' || this.saved.number('isMusicOn') === 1) this.musicOn();
  const { year, month, date } = today(this.world.clock);
  this.saveLoginDate(year, month, date);

  payWhatIsOwed(this);
  if (this.hasOfflineReward()) offerOfflineReward(this);
  if (this.isNewbiePlayer) beginTutorial(this);
}

/** The browser page was hidden for long: a new day may have begun, and the park has earned meanwhile. */
export function onComeBack(this: PlayerData): void {
  this.getDoubleTimeData();
  this.getLotteryData();
  this.initTask();
  this.screens.main.RefreshAllRedPoint();
  const away = Math.max(0, getTimestamp(this.world.clock) - this.saved.number('logouttime'));
  this.lastOfflineTime = away + (this.isBackFromAway ? this.lastOfflineTime : 0);
  this.offlineRewardWasShown = false;
  this.saveLogoutTime();
  this.isBackFromAway = true;
  this.isNewbiePlayer = false;
  if (this.screens.main.isOpen && this.newbieGuideStep <= 0) this.onComeHome();
}

/** After a return in the middle of a battle or a lesson, earnings are told at home. */
export function onComeHome(this: PlayerData): void {
  if (this.isBackFromAway && this.hasOfflineReward()) offerOfflineReward(this);
  this.isBackFromAway = false;
}

export function hasOfflineReward(this: PlayerData): boolean {
  return (
    !this.offlineRewardWasShown && this.lastOfflineTime > 0 && this.haveCarCountInPark() > 0 && !this.isNewbiePlayer
  );
}

function offerOfflineReward(player: PlayerData): void {
  // An offer that was still open when the page closed is part of the next one.
  const { coins: unclaimed = 0 } = player.owed.get('offline') ?? {};
  const earned = Math.min(player.lastOfflineTime, MAX_OFFLINE_TIME) * player.offlineCarsProfit(true);
  const amount = earned + unclaimed;
  const take = (times: number) => {
    player.owed.settle('offline');
    player.addCoinNum(times * amount);
    player.playSound('merge', true);
  };
  player.offlineRewardWasShown = true;
  player.owed.keep('offline', { coins: amount });
  player.screens.offers.showOfflineReward({
    amount,
    amountText: numberToString(amount),
    takeDouble: () => take(2),
    takePlain: () => take(1),
  });
}

function beginTutorial(player: PlayerData): void {
  player.offlineRewardWasShown = true;
  player.newbieGuideStep = 1;
  player.screens.block.showBlock(UNTIL_CLEARED);
  player.world.timers.after(player, 500, () => player.screens.guide.showStartLesson(), { name: 'tutorial' });
}
