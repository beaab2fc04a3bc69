/*
 * Offers one gift for a video and pays it out. showPageAirGift turns a table record into a reward,
 * keeps both as the offer's item and fills in the page; once the offer grants the item, getAward
 * closes the page and pays. The amounts are settled when the page opens, so the player gets what
 * was shown even if his level changes meanwhile.
 */
import { AD_POS, DIAMOND_FROM } from '../../platform/ad-positions';
import { payReward } from '../../player/pay-reward';
import { numberToString } from '../../shell/number-text';
import type { Reward } from '../../shell/reward';
import { DAILY_TASK } from '../../tables/daily-task-config';
import type { AirGiftRecord } from '../../tables/records';
import { type Around, PageBase } from '../page-base';
import { close, gold, moment, onDark, page, purse, rays, video } from '../pieces';
import { RewardOffer } from '../rewards/reward-offer';

/**
 * The floor for a coin gift: if the gun table says 400, the player still gets 1000.
 */
const LEAST_COINS = 1000;

const crate = page([
  ...rays,
  ...purse,
  moment([
    { k: 'txt', text: '空投补给', size: 74, shine: gold, box: { cx: 0, cy: -280 } },
    { k: 'img', id: 'ImgIcon', src: 's2/SomeCoin', ghost: true, box: { cx: 0, cy: -52, w: 300, h: 230 } },
    // In front of the horns that some guns have.
    { k: 'txt', text: '发现你的空投补给箱！', size: 27, ...onDark, box: { cx: 0, cy: -218 } },
    { k: 'txt', id: 'LabelName', size: 72, face: 'number', shine: gold, box: { cx: 0, cy: 128, w: 500 } },
    {
      k: 'txt',
      id: 'LabelGuns',
      text: '打开可获得大量枪支！',
      size: 26,
      face: 'plain',
      ...onDark,
      box: { cx: 0, cy: 198 },
    },
  ]),
  video('ImgFree', '马上领取'),
  close('ImgClose'),
]);

interface Gift {
  readonly record: AirGiftRecord;
  readonly reward: Reward;
}

/** What the balloon has dropped: coins, diamonds, guns or double time. */
export class PageAirGift extends PageBase<typeof crate> {
  override readonly offer = new RewardOffer<Gift>(this.game, {
    adId: () => AD_POS.airGift,
    buttons: [this.parts.ImgFree],
    grant: (gift) => this.getAward(gift),
    // Names the goods alone, as the record only serves the page and the toasts.
    owes: ({ reward }) => reward,
  });

  constructor(game: Around) {
    super(game, crate);
  }

  showPageAirGift(id: number): void {
    const record = this.game.tables.airGift.getConfig(id);
    // An unknown id opens nothing and leaves the current offer as it was.
    if (!record) return;
    this.offer.item = { record, reward: this.rewardOf(record) };
    this.describe(this.offer.item);
    this.show();
  }

  /**
   * In the record, coin and diamond only switch a kind on: how much is paid comes from the gun
   * table. The number of guns and the seconds are taken as they stand, and all guns are of the one
   * kind recommended at this moment.
   */
  private rewardOf({ coin, diamond, carCnt, doubleSecond }: AirGiftRecord): Reward {
    const { tables, playerData } = this.game;
    return {
      coins: coin > 0 ? Math.max(LEAST_COINS, tables.gun.GetFreeCoinByCarLvMax()) : 0,
      diamonds: diamond > 0 ? tables.gun.GetFreeDiamondByCarLvMax() : 0,
      guns: Array.from({ length: carCnt }, () => playerData.curRecommendCarId),
      doubleSeconds: doubleSecond,
    };
  }

  private describe({ record, reward }: Gift): void {
    const { parts, game } = this;
    const { coins = 0, diamonds = 0, guns = [] } = reward;
    // Guns go first: with any in the gift, the icon and the number are theirs. Then come coins,
    // then diamonds, and what has none of these shows the record's name and the double time icon.
    const gun = guns[0] === undefined ? null : game.tables.gun.getConfig(guns[0]);
    parts.LabelGuns.visible = gun !== null;
    parts.LabelName.text = gun
      ? `x${guns.length}`
      : coins + diamonds > 0
        ? numberToString(coins + diamonds)
        : record.name;
    parts.ImgIcon.src = gun?.res ?? (coins > 0 ? 's2/SomeCoin' : diamonds > 0 ? 's2/SomeDiamond' : 's2/double-time');
  }

  private getAward({ record, reward }: Gift): void {
    const { playerData, tables, tip, pages } = this.game;
    // Guns and diamonds are taken out of what payReward gets, because both are paid separately
    // below and would otherwise be handed over twice.
    const { guns = [], diamonds = 0, ...rest } = reward;
    playerData.playSound('merge', true);
    this.hide();
    payReward(playerData, rest);
    if (diamonds > 0) playerData.addDiamondNum(diamonds, DIAMOND_FROM.airGift);
    if (guns.length > 0) {
      // Not all guns may find a place. With 5 guns and 3 landed, one toast tells of the 3 and a
      // second promises the other 2 once there is room.
      const landed = pages.page('PageMain').giftBoxes.giveCarsFromAirGift(guns);
      if (landed > 0) tip.showTip(`获得${landed}把枪`);
      if (guns.length > landed) tip.showTip(`空出位置时给予剩余${guns.length - landed}把枪`);
    }
    if (record.doubleSecond > 0) tip.showTip(record.name);
    tables.dailyTask.checkTask(DAILY_TASK.airGift);
  }
}
