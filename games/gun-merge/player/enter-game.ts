import { today } from '../utils/days';
import { numberToString } from '../utils/number-text';
import { payWhatIsOwed } from './pay-reward';
import type { PlayerData } from './player-data';

/** So many seconds away are paid at most. */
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

export function hasOfflineReward(this: PlayerData): boolean {
  return (
    !this.offlineRewardWasShown && this.lastOfflineTime > 0 && this.haveCarCountInPark() > 0 && !this.isNewbiePlayer
  );
}

function offerOfflineReward(player: PlayerData): void {
  const amount = Math.min(player.lastOfflineTime, MAX_OFFLINE_TIME) * player.offlineCarsProfit(true);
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
  player.screens.block.showBlock(999999);
  player.world.timers.after(player, 500, () => player.screens.guide.showStartLesson(), { name: 'tutorial' });
}
