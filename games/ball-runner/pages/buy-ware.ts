import type { Screen } from '#engine/screens/screen';
import type { BallRunner } from '../ball-runner';
import { EnumAward, EnumCurrency } from '../shell/enums';
import type { BallRow } from '../tables/balls';
import type { TrailRow } from '../tables/trails';

/** Sells a ball or a trail of the wardrobe, for diamonds or for so many videos. `refresh` shows what has changed. */
export function buyWare(
  { storageData: record, awards, notice, h5 }: BallRunner,
  page: Screen,
  kind: EnumAward.Skin | EnumAward.Trail,
  { id, currency, param }: BallRow | TrailRow,
  refresh: () => void,
): void {
  const isBall = kind === EnumAward.Skin;
  const unlock = (): void => {
    awards.give(kind, id);
    if (page.isOpen) refresh();
  };
  /** The video counts for this ware, whatever the player picks meanwhile. */
  const pay = (): void => {
    if (isBall) record.addVideoNum(id);
    else record.addTrailVideoNum(id);
    const watched = isBall ? record.videoNums[id]! : record.trailVideoNum(id);
    const isOwned = isBall ? record.isUnlockSkin(id) : record.isUnlockTrail(id);
    if (watched >= param && !isOwned) unlock();
    else if (page.isOpen) refresh();
  };
  if (currency === EnumCurrency.Diamonds) {
    if (record.diamond < param) notice.show('钻石不足！');
    else {
      record.diamond -= param;
      unlock();
    }
  } else if (currency === EnumCurrency.Video) {
    const failure = isBall ? '视频播放失败，不能获得奖励' : '播放广告失败，请重试';
    if (h5.canPlayAd()) h5.playAd({ asker: page, failure, pay });
    else notice.show('今日视频已看完，明天再来吧!');
  }
}
