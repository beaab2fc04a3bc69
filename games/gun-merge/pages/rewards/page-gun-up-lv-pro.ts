/*
 * Offers a further rise in level for a newly merged gun, with coins on top, in return for a video,
 * or a share once a video has failed. Opening the page fixes the amount of coins and stores it
 * with the offer. The RewardOffer later hands that same object to the grant, which changes the
 * player's gun first and then the main page, the tip and the coins.
 */
import { AD_POS } from '../../platform/ad-positions';
import { numberToString } from '../../shell/number-text';
import type { LuckyMergeOffer } from '../../shell/page-calls';
import { type Around, PageBase } from '../page-base';
import { close, gold, moment, page, rays, video } from '../pieces';
import { RewardOffer } from './reward-offer';

/**
 * A floor for the gift: a table value of 320 pays 500, one of 1200 pays 1200.
 */
const LEAST_COINS = 500;

/**
 * Both guns use the same inner ids, and the outer id keeps them apart, as in 'Gun1/lv' and
 * 'Gun2/lv'. Picture and texts stay unset until showWith.
 */
const gun = <const I extends string>(id: I, cx: number) =>
  ({
    k: 'img',
    id,
    large: /gun/,
    ghost: true,
    box: { cx, cy: -42, w: 190, h: 133 },
    kids: [
      { k: 'txt', id: 'lv', size: 38, fill: '#ffe9b0', box: { cx: 0, t: -64 } },
      { k: 'txt', id: 'name', size: 28, box: { cx: 0, b: -48, w: 230 } },
    ],
  }) as const;

const luckyMerge = page([
  ...rays,
  moment([
    { k: 'txt', text: '幸运合成', size: 82, shine: gold, box: { cx: 0, cy: -292 } },
    gun('Gun1', -150),
    gun('Gun2', 150),
    { k: 'img', id: 'ImgArrow', src: 'page/arrow-right', ghost: true, box: { cx: 0, cy: -42, w: 70, h: 70 } },
    { k: 'txt', text: '再附赠金币', size: 28, face: 'plain', fill: '#e9dcff', box: { cx: 0, cy: 138 } },
    { k: 'img', id: 'ImgGold', src: 'icon/coin', ghost: true, box: { cx: -70, cy: 190, w: 56, h: 56 } },
    { k: 'num', id: 'coin2', size: 44, fill: '#ffe14a', box: { cx: 34, cy: 190 } },
  ]),
  video('ImgDoubleGet', '免费升级'),
  close('ImgClose'),
]);

/**
 * The amount is fixed at opening, so that what is shown, owed and paid stays the same even if the
 * table's value changes before the video ends.
 */
interface Lucky extends LuckyMergeOffer {
  readonly coins: number;
}

/** A lucky merge: the new gun may rise by up to three more levels. */
export class PageGunUpLvPro extends PageBase<typeof luckyMerge> {
  override readonly offer = new RewardOffer<Lucky>(this.game, {
    adId: () => AD_POS.luckyMerge,
    buttons: [this.parts.ImgDoubleGet],
    grant: (lucky) => this.raise(lucky),
    // Slot 4, new level 9 and 500 coins become { raise: { slot: 4, level: 9 }, coins: 500 }.
    owes: ({ curParkIdx: slot, newLv: level, coins }) => ({ raise: { slot, level }, coins }),
  });

  constructor(game: Around) {
    super(game, luckyMerge);
  }

  showWith(offer: LuckyMergeOffer): void {
    const { parts } = this;
    const { gun: guns } = this.game.tables;
    const coins = Math.max(LEAST_COINS, guns.GetFreeCoinByCarLvMax());
    // A new object at each opening: RewardOffer compares items by identity, so even an equal offer
    // gets its own callback.
    this.offer.item = { ...offer, coins };
    for (const [part, level] of [
      ['Gun1', offer.curUpLvCarId],
      ['Gun2', offer.newLv],
    ] as const) {
      // Both values are levels, curUpLvCarId too, in spite of its name. A level without a row
      // would throw at the next line.
      const record = guns.getConfigByLv(level)!;
      parts[part].src = record.res;
      parts[`${part}/lv`].text = `Lv${level}`;
      parts[`${part}/name`].text = record.name;
    }
    parts.coin2.text = numberToString(coins);
    this.show();
  }

  override onEnable(): void {
    const { ImgArrow } = this.parts;
    const { x } = ImgArrow.rest;
    // Both ends are counted from the resting place, not from where the arrow is now, so reopening
    // the page can't make it drift.
    this.engine.tweens.repeat(ImgArrow, { x: x - 25, alpha: 0 }, { x: x + 25, alpha: 1 }, 1000, this);
  }

  /** A gun that has meanwhile gone from its slot can't rise, and then there are no coins either. */
  private raise({ curParkIdx, newLv, coins }: Lucky): void {
    const { playerData, pages, tip } = this.game;
    playerData.playSound('merge', true);
    this.hide();
    if (!playerData.UpgradeCarLvl(curParkIdx, newLv)) return;
    const main = pages.page('PageMain');
    main.park.refreshParkUI(curParkIdx);
    main.mergeTip.clearParkTipShadow();
    tip.showTip(`枪升级成功！获得金币${numberToString(coins)}`);
    main.counters.playCoinFlyEffect(coins, this.parts.ImgGold);
    playerData.addCoinNum(coins, false);
  }
}
