/*
 * Pays out what was earned during an absence, through callbacks that come with the offer. Both the
 * plain claim and a video that ends in time go through take, which empties the offer before it
 * pays. A video that ends after the plain claim finds the offer gone and adds the amount once
 * more: 500 plain and 500 late make the same 1000 as a double claim.
 */
import { comeLate } from '#kit/moments/come-late';
import { AD_POS } from '../../platform/ad-positions';
import type { OfflineOffer } from '../../shell/page-calls';
import { type Around, PageBase } from '../page-base';
import { gold, moment, out, page, purse, rays, video } from '../pieces';
import { RewardOffer } from './reward-offer';

const offline = page([
  ...rays,
  ...purse,
  moment([
    { k: 'txt', text: '离线收益', size: 82, shine: gold, box: { cx: 0, cy: -282 } },
    {
      k: 'img',
      id: 'ImgIcon',
      src: 's2/SomeCoin',
      ghost: true,
      box: { cx: 0, cy: -62, w: 300, h: 240 },
      kids: [{ k: 'txt', id: 'LabelName', size: 80, face: 'number', shine: gold, box: { cx: 0, b: -110 } }],
    },
  ]),
  video('ImgDoubleGet', '2倍领取'),
  out('LabelReward', '普通领取'),
]);

/** What the park has earned while the player was away: once, or twice for a video. */
export class PageOfflineReward extends PageBase<typeof offline> {
  override readonly offer = new RewardOffer<OfflineOffer>(this.game, {
    adId: () => AD_POS.offlineReward,
    buttons: [this.parts.ImgDoubleGet],
    // A video that ended after the plain claim still pays the second half.
    grant: (earned) =>
      this.offer.item === earned ? this.take('takeDouble') : this.game.playerData.addCoinNum(earned.amount),
    // The plain amount is owed already.
    owes: ({ amount }) => ({ coins: amount }),
  });

  constructor(game: Around) {
    super(game, offline);
    this.parts.LabelReward.onTap(() => this.take('takePlain'));
  }

  showWith(earned: OfflineOffer): void {
    this.offer.item = earned;
    this.parts['ImgIcon/LabelName'].text = `×${earned.amountText}`;
    this.show();
  }

  override onEnable(): void {
    comeLate(this, this.parts.LabelReward, this.game.playerData.settings.getPageValue(3));
  }

  override onDisable(): void {
    // Closing the page leads on to a due check-in, whichever way the reward was taken.
    const { playerData, pages } = this.game;
    if (playerData.isCheckInDue()) pages.showPage('PageCheckIn');
  }

  private take(how: 'takeDouble' | 'takePlain'): void {
    const { item } = this.offer;
    // Emptied before the callback runs, so that a second call finds null and pays nothing.
    this.offer.item = null;
    item?.[how]();
    this.hide();
  }
}
