import type { FreeRewardOffer } from '../../shell/page-calls';
import { type Around, PageBase } from '../page-base';
import { close, gold, moment, page, purse, rays, video } from '../pieces';
import { RewardOffer } from './reward-offer';

const offer = page([
  ...rays,
  ...purse,
  moment([
    { k: 'txt', id: 'LabelTitle', size: 76, shine: gold, box: { cx: 0, cy: -282, w: 520 } },
    { k: 'img', id: 'ImgIcon', src: 's2/SomeCoin', ghost: true, box: { cx: 0, cy: -62, w: 300, h: 240 } },
    { k: 'txt', id: 'LabelName', size: 80, face: 'number', shine: gold, box: { cx: 0, cy: 118, w: 520 } },
  ]),
  video('ImgAdGet', '免费获得'),
  close('ImgClose'),
]);

/** One reward for one video: free coins, free diamonds, the prize of a new level. */
export class PageAdReward extends PageBase<typeof offer> {
  override readonly offer = new RewardOffer<FreeRewardOffer>(this.game, {
    adId: ({ adPos }) => adPos,
    buttons: [this.parts.ImgAdGet],
    grant: (wanted) => this.grant(wanted),
    owes: ({ reward }) => reward,
  });

  constructor(game: Around) {
    super(game, offer);
    this.parts.ImgClose.onTap(() => this.leave());
  }

  /** Another offer while the page is open takes the place of the first. */
  showWith(wanted: FreeRewardOffer): void {
    const { parts } = this;
    this.offer.item = wanted;
    parts.LabelTitle.text = wanted.title;
    parts.LabelName.text = `×${wanted.amountText}`;
    parts.ImgIcon.src = wanted.icon;
    parts.ImgAdGet.text = wanted.button ?? '免费获得';
    this.show();
  }

  /** An offer that was declined meanwhile gives nothing. */
  private grant(wanted: FreeRewardOffer): void {
    if (this.offer.item !== wanted) return;
    this.leave();
    wanted.onSuccess();
  }

  private leave(): void {
    this.offer.item = null;
    this.hide();
  }
}
