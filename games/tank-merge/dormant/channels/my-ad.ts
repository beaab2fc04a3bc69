import type { ADSDK } from '../../platform/adsdk';
import type { MainData } from '../../player/main-data';
import type { KitPlayer } from './kds';
import type { Shares } from './share';

/** Where shares can take the place of videos. */
const [BANK, WHEEL, DIAMONDS, ACHIEVEMENT] = [19, 20, 22, 27];
/** So many a day come in the first way, later ones in the other. */
const FIRST = 2;

/** Asks for videos by the points at which pages offer them. On one channel some of them are paid with a share. */
export class MYAD {
  constructor(
    private readonly ads: Pick<ADSDK, 'ShowVideoAD_KDS'>,
    private readonly player: KitPlayer,
    private readonly data: Pick<MainData, 'GetRefreshData' | 'AddRefreshDataValue'>,
    /** Only where shares pay. */
    private readonly shares?: Shares,
  ) {}

  Video(point: number, onSucc: () => void, onFail?: () => void): void {
    const { ads, data, player, shares } = this;
    const video = (): void => {
      player.video_adPoint = point;
      ads.ShowVideoAD_KDS(onSucc, onFail);
    };
    const isEarly = (key: string): boolean => data.GetRefreshData(key) < FIRST;
    if (!shares) video();
    else if (point === ACHIEVEMENT) shares.Share(onSucc);
    else if (point === DIAMONDS && isEarly('qqShare_22')) {
      shares.Share(() => {
        onSucc();
        data.AddRefreshDataValue('qqShare_22', 1);
      });
    } else if (point === BANK || point === WHEEL) {
      const key = `qqVideo_${point}`;
      if (!isEarly(key)) shares.Share(onSucc);
      else {
        data.AddRefreshDataValue(key, 1);
        video();
      }
    } else video();
  }
}
