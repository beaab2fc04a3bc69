/*
 * Opens a gift box that lies on a slot of the park. A random draw decides whether its gun is
 * placed at once, without the page, or whether coins, diamonds and gun are offered together for a
 * video. Either way the box's onFinish runs: directly after the draw, or when the page closes. A
 * video may outlast the page, so the grant first checks whether its box is still on offer.
 */
import { comeLate } from '#kit/moments/come-late';
import { AD_POS, DIAMOND_FROM } from '../../platform/ad-positions';
import { numberToString } from '../../shell/number-text';
import { type Around, PageBase } from '../page-base';
import type { GiftBox } from '../page-names';
import { gold, moment, out, page, rays, video } from '../pieces';
import { RewardOffer } from './reward-offer';

const prize = <const I extends string>(id: I, cx: number, src: string) =>
  ({
    k: 'img',
    id,
    src: 'ui/card',
    ghost: true,
    box: { cx, cy: -22, w: 160, h: 210 },
    kids: [
      { k: 'img', id: 'Icon', src, box: { cx: 0, cy: -26, w: 116, h: 90 } },
      { k: 'txt', id: 'name', size: 26, box: { cx: 0, b: 44, w: 146 } },
      { k: 'txt', id: 'name2', size: 22, face: 'plain', box: { cx: 0, b: 16, w: 146 } },
    ],
  }) as const;

/**
 * Takes just the light from rays, without the sparks.
 */
const giftBox = page([
  rays[0],
  moment([
    { k: 'txt', text: '惊喜礼盒', size: 82, shine: gold, box: { cx: 0, cy: -292 } },
    prize('ImgIcon1', -176, 's2/SomeCoin'),
    prize('ImgIcon2', 0, 's2/SomeDiamond'),
    prize('ImgIcon3', 176, 's2/lb2'),
  ]),
  video('ImgGet', '全部拿走'),
  out('LabelNo', '含泪拒绝'),
]);

/** A gift box: mostly it turns straight into a gun, else all that it holds is offered for a video. */
export class PageParkBonus extends PageBase<typeof giftBox> {
  override readonly offer = new RewardOffer<GiftBox>(this.game, {
    adId: () => AD_POS.parkBonus,
    buttons: [this.parts.ImgGet],
    grant: (box) => this.giveAll(box),
    owes: ({ coins, diamonds, gunId }) => ({ coins, diamonds, guns: [gunId] }),
  });

  constructor(game: Around) {
    super(game, giftBox);
    this.parts.LabelNo.onTap(() => this.refuse());
  }

  showWith(box: GiftBox): void {
    const { playerData, tables, engine } = this.game;
    // With odds of 0.7, a draw of 0.35 places the gun at once and one of 0.85 opens the page.
    if (engine.random() < playerData.settings.parkBonusGunOdds) {
      this.placeGun(box);
      box.onFinish();
      return;
    }
    const { parts } = this;
    const gun = tables.gun.getConfig(box.gunId)!;
    this.offer.item = box;
    parts['ImgIcon1/name'].text = numberToString(box.coins);
    parts['ImgIcon2/name'].text = numberToString(box.diamonds);
    parts['ImgIcon3/name'].text = gun.name;
    // The third card alone fills its second line, with the gun's level.
    parts['ImgIcon3/name2'].text = `${gun.level}级`;
    parts['ImgIcon3/Icon'].src = gun.res;
    this.show();
  }

  override onEnable(): void {
    comeLate(this, this.parts.LabelNo, this.game.playerData.settings.getPageValue(4));
  }

  override onDisable(): void {
    const { item } = this.offer;
    // Cleared before onFinish, so that a box is reported once and a later grant sees that it is no
    // longer on offer.
    this.offer.item = null;
    item?.onFinish();
  }

  private giveAll(box: GiftBox): void {
    const { playerData, tables, pages, tip } = this.game;
    const { counters } = pages.page('PageMain');
    playerData.playSound('merge', true);
    playerData.addCoinNum(box.coins, false);
    counters.playCoinFlyEffect(box.coins, this.parts.ImgIcon1);
    // The counters hold back what is still flying: Purse subtracts it from the new total.
    playerData.addDiamondNum(box.diamonds, DIAMOND_FROM.parkBonus, false);
    counters.playDiamondFlyEffect(box.diamonds, this.parts.ImgIcon2);
    tip.showTip(`获得 ${tables.gun.getConfig(box.gunId)!.name}`);
    // The box was refused while the video still played: its gun takes another slot.
    if (this.offer.item === box) {
      // The comparison and the placing come before hide(), because closing clears the item.
      this.placeGun(box);
      this.hide();
    } else pages.page('PageMain').giftBoxes.giveCarsFromAirGift([box.gunId]);
  }

  private placeGun({ slot, gunId }: GiftBox): void {
    const { playerData, pages } = this.game;
    // The box has to leave the slot before the gun takes it.
    playerData.deleteParkBonus(slot);
    playerData.AddCar(gunId, slot);
    pages.page('PageMain').park.playMegreEffect(slot, 700, 0.8);
  }

  private refuse(): void {
    const { item } = this.offer;
    // The item stays set here, since onDisable still needs it to call onFinish.
    if (item) this.game.playerData.deleteParkBonus(item.slot);
    this.hide();
  }
}
