/*
 * Runs the gun shop, with one row per configured gun drawn from the player's top level, the gun in
 * hand and the gun on offer for free. A tap on a row equips its gun; a tap on the button needs an
 * empty park slot and then asks for a video or takes payment. Both ways of getting a gun end in
 * tellBought(). They share curFreeCarId in the player's data: onEnable() fills it, the price and
 * the purchase compare it with the row's gun, and grantFree() sets it back to 0.
 */
import type { Built } from '#engine/layout/build';
import { layout } from '#engine/layout/layout';
import { AD_POS, DIAMOND_FROM } from '../../platform/ad-positions';
import { payReward } from '../../player/pay-reward';
import { numberToString } from '../../shell/number-text';
import type { GunRecord } from '../../tables/records';
import type { Around } from '../page-base';
import { faint, fill, paper } from '../pieces';
import { RewardOffer } from '../rewards/reward-offer';
import { ListPage } from './list-page';

const gunRow = layout({
  size: [478, 148],
  root: [
    { k: 'btn', id: 'ImgBg', box: fill, kids: [{ k: 'img', id: 'ImgRow', src: 'ui/row', box: fill }] },
    {
      k: 'img',
      src: 'ui/slot',
      ghost: true,
      box: { l: 8, t: 8, w: 110, h: 98 },
      kids: [
        { k: 'img', id: 'Icon', box: { cx: 0, cy: -12, w: 94, h: 66 } },
        { k: 'txt', id: 'LV', size: 21, face: 'plain', box: { cx: 0, b: 4 } },
      ],
    },
    {
      k: 'img',
      id: 'ImgPick',
      src: 'ui/button-blue',
      ghost: true,
      box: { l: 11, b: 7, w: 104, h: 38 },
      kids: [{ k: 'txt', id: 'TextClickTip', text: '点击选取', size: 20, face: 'plain', box: { cx: 0, cy: -2 } }],
    },
    { k: 'img', id: 'ImgSelect', src: 'ui/tag-on', ghost: true, box: { l: 18, b: 7 } },
    { k: 'txt', id: 'Name', size: 29, ...paper, box: { l: 130, t: 10, w: 190 } },
    { k: 'txt', id: 'Desc1', size: 21, face: 'plain', ...paper, box: { l: 130, t: 46, w: 190 } },
    { k: 'txt', id: 'Desc2', size: 21, face: 'plain', ...paper, box: { l: 130, t: 73, w: 190 } },
    { k: 'txt', id: 'Desc', size: 19, face: 'plain', align: 'left', ...faint, box: { l: 130, r: 12, b: 12 } },
    {
      k: 'btn',
      id: 'BtnBuy',
      skin: 'green',
      box: { r: 10, t: 14, w: 142, h: 80 },
      kids: [
        { k: 'img', id: 'ImgPrice', src: 'icon/coin', ghost: true, box: { l: 12, cy: -5, w: 40, h: 40 } },
        { k: 'txt', id: 'LabelPrice', size: 28, fill: '#fff3a0', box: { l: 54, r: 8, cy: -5 } },
      ],
    },
  ],
});

export type GunRow = Built<typeof gunRow>;

/** All guns: bought into the park, put into the hero's hands, or won for a video. */
export class PageShop extends ListPage {
  override readonly offer = new RewardOffer<GunRecord>(this.game, {
    adId: () => AD_POS.shopFreeGun,
    buttons: [],
    grant: (gun) => this.grantFree(gun),
    // Names the same reward that grantFree() pays out; the two have to agree.
    owes: ({ id }) => ({ guns: [id] }),
    failed: () => this.list.refresh(),
  });
  /**
   * Field initialisers run once super() has returned, so the game is there to read and the array
   * is ready for the constructor's list.show().
   */
  private readonly allConfig = this.game.tables.gun.getAllConfig();

  constructor(game: Around) {
    super(game, { title: '枪械商店', guest: 'courier' }, 156);
    this.list.show(gunRow, this.allConfig.length, (row, index) => this.onRender(row, this.allConfig[index]!));
  }

  override onEnable(): void {
    const { playerData, tables } = this.game;
    // A free gun not yet won is kept from one opening to the next; 0 or less means that a new one
    // is due.
    if (playerData.curFreeCarId <= 0) playerData.curFreeCarId = tables.gun.RandomOneFreeCar();
    this.list.refresh();
  }

  /** From top level 6 on all but the two highest levels are sold, before that only the first gun. */
  private isBuyable({ level }: GunRecord): boolean {
    // Top level 5 sells level 1 alone, top level 6 sells levels 1 to 4.
    const top = this.game.playerData.getCurrCarMaxLvl();
    return top < 6 ? level <= 1 : level <= top - 2;
  }

  private onRender({ parts }: GunRow, gun: GunRecord): void {
    const { playerData } = this.game;
    const isEquipped = playerData.carId === gun.id;
    // Known and buyable differ: at top level 20 the guns 19 and 20 can be put on but not bought.
    const isKnown = gun.level <= playerData.getCurrCarMaxLvl();
    parts.Icon.src = gun.res;
    parts.Icon.colour = isKnown ? '#ffffff' : '#3a2f55';
    parts.Name.text = gun.name;
    parts.Desc.text = gun.desc;
    parts.LV.text = `等级 ${gun.level}`;
    parts.Desc1.text = `攻击力：${gun.showDamage}`;
    parts.Desc2.text = `攻击频率：${gun.bltFreq}`;
    parts.ImgPick.visible = isKnown && !isEquipped;
    parts.ImgSelect.visible = isEquipped;
    parts['ImgBg/ImgRow'].src = isEquipped ? 'ui/row-ready' : 'ui/row';
    this.showPrice(parts, gun);
    parts.BtnBuy.onTap(() => this.onClickBuy(gun));
    // Unknown guns and the one in hand don't react to a tap on the row.
    parts.ImgBg.enabled = isKnown && !isEquipped;
    parts.ImgBg.onTap(() => this.onClickSelect(gun));
  }

  private showPrice(parts: GunRow['parts'], gun: GunRecord): void {
    const { playerData, tables } = this.game;
    const { BtnBuy } = parts;
    const icon = parts['BtnBuy/ImgPrice'];
    const label = parts['BtnBuy/LabelPrice'];
    const buyable = this.isBuyable(gun);
    // Being the free gun isn't enough: it must also be buyable at the present top level, or the
    // row stays locked.
    const free = buyable && playerData.curFreeCarId === gun.id;
    BtnBuy.enabled = buyable;
    BtnBuy.skin = free ? this.offer.skin : 'green';
    icon.visible = !free;
    if (buyable) icon.src = tables.gun.getPrice(gun.level).kind === 2 ? 'icon/diamond' : 'icon/coin';
    else icon.src = 'icon/lock';
    // Three cases: the free gun shows the word for free and no icon, a buyable one its price with
    // a coin or diamond, and a locked one question marks with a lock.
    label.text = free ? '免费' : buyable ? numberToString(tables.gun.getPrice(gun.level).price) : '？？？';
  }

  private onClickSelect(gun: GunRecord): void {
    const { playerData, tip } = this.game;
    if (gun.level > playerData.carMaxLvl || gun.id === playerData.carId) return;
    playerData.changeUseCar(gun.id);
    tip.showTipAndClearOtherTips(`已装备：${gun.name}`);
    // Redraws first, so that the mark is visible on the new row before showChoice() makes it
    // spring up.
    this.list.refresh();
    // A fast second tap was meant for the gun, not for its price.
    this.engine.touches.startle();
    // Finds the row by the record's place in the same array that filled the list. Null means there
    // is no row to animate, and the gun is equipped all the same.
    const row = this.list.rowAt(this.allConfig.indexOf(gun)) as GunRow | null;
    if (row) this.showChoice(row.parts);
  }

  private onClickBuy(gun: GunRecord): void {
    const { playerData, tip, pages } = this.game;
    // Looked for before the free gun and before payment, so a full park costs neither a video nor
    // money.
    const slot = playerData.getEmptyParkIdx();
    if (slot < 0) {
      tip.showTipAndClearOtherTips('位置已满，请合成或回收枪');
      pages.getPage('PageMain')?.park.ShowImgDeleteTween();
      return;
    }
    if (playerData.curFreeCarId === gun.id) {
      this.offer.ask(gun);
      return;
    }
    // Payment comes first, and a refusal ends the purchase. The gun then goes into the slot found
    // above, and success is told when both steps have worked.
    const isPaid = playerData.payForGun(gun.level, DIAMOND_FROM.shop, AD_POS.shopLacksMoney);
    if (isPaid && playerData.AddCar(gun.id, slot)) this.tellBought(gun);
  }

  /** The gun that was asked for, even if the list has moved on. In a full park it waits for a free slot. */
  private grantFree(gun: GunRecord): void {
    const { playerData } = this.game;
    payReward(playerData, { guns: [gun.id] });
    // Cleared before tellBought() redraws the list, or the row would still offer the gun for free.
    // The next opening of the shop picks another.
    playerData.curFreeCarId = 0;
    this.tellBought(gun);
  }

  private tellBought(gun: GunRecord): void {
    const { playerData, tip, pages } = this.game;
    this.list.refresh();
    // The main page may not be there; the purchase is complete without it.
    pages.getPage('PageMain')?.recommended.RefreshRecommendCar(true);
    playerData.playSound('buycar', true);
    tip.showTip(`购买 ${gun.name} 成功`);
  }
}
