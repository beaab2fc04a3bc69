/*
 * Announces a plant level with its picture, name, attack and pace, and offers diamonds for a
 * video. The constructor fills the skin from the seed row of that level and starts the entrance,
 * the glow and the sounds. Both ways out lead to offerNext(), which puts one more proposal before
 * the player. The plain way gets there at once through CloseUI(), the video way after a delay that
 * leaves the flying diamonds in view.
 */
import { component } from '#engine/layout/component';
import { ease } from '#engine/time/tweens';
import { glow } from '#kit/moments/glow';
import { bar, leaf, moment, out, page, spring, video } from './pieces';
import { expectPlant, largePortrait } from './portrait';
import { type Pages, UIBase } from './ui-base';

/** A new plant on the turntable, at twice its size; what it can do below it. */
export class UINewTankSkin extends component({
  ...page([
    moment([
      { k: 'img', id: 'image', src: 'ui/rays', box: { cx: 0, cy: -70, w: 1080, h: 1080 } },
      { k: 'txt', id: 'img', text: '新植物！', size: 124, shine: leaf, box: { cx: 0, t: 30, w: 660 } },
      { k: 'img', src: 'page/stand', box: { cx: 0, t: 468, w: 470, h: 176 } },
      { k: 'fig', id: 'gView', scale: 2.9, box: { cx: 0, t: 546, w: 390, h: 0 } },
      { k: 'img', src: 'ui/ribbon', box: { cx: 0, t: 590, w: 500, h: 112 } },
      { k: 'txt', id: 'tankName', size: 46, face: 'plain', box: { cx: 0, t: 597, w: 290, h: 82 } },
      {
        k: 'img',
        id: 'group',
        src: 'ui/notice',
        box: { cx: 0, t: 712, w: 480, h: 136 },
        kids: [
          bar('sliderAtk_396', 'icon/attack', 'ui/fill-orange-small', { l: 26, r: 34, t: 17 }),
          bar('sliderSpd_396', 'icon/pace', 'ui/fill-blue-small', { l: 26, r: 34, t: 71 }),
        ],
      },
    ]),
    {
      ...video('btnVideo', ''),
      kids: [
        { k: 'img', src: 'icon/diamond', ghost: true, box: { cx: 4, cy: -7, w: 88, h: 88 } },
        { k: 'num', id: 'reward', size: 66, box: { l: 312, cy: -7, w: 150 } },
      ],
    },
    out('btnClose', '确定'),
  ]),
  moves: {
    /** The light, the plant and what it can do, and the two ways on. */
    blast: [
      ['img', 'scale', 0.4, 1, 0, 320, ease.backOut],
      ...spring('image', 0),
      ...spring('gView', 150),
      ...spring('group', 150),
      ...spring('btnVideo', 500),
      ...spring('btnClose', 650),
    ],
  },
}) {}

/** Seconds of play until the first diamonds have come home. */
const HOME_S = 1.2;

/** Announces a level that the player owns for the first time. */
export class UINewTank extends UIBase<typeof UINewTankSkin> {
  constructor(pages: Pages, newTankId: number) {
    super(pages, UINewTankSkin, true);
    const { engine, parts } = this;
    const { game } = pages;
    const { audio, flights, shop } = game;
    const { name, showAtk, showSpd, rewardStars } = game.allSeeds.tanks[newTankId]!;
    parts.gView.figure = largePortrait(engine, newTankId);
    expectPlant(engine, newTankId + 1);
    parts.tankName.text = name;
    // The seeds count to 100 and the bars to 1: a showAtk of 45 fills 0.45 of the bar.
    parts.sliderAtk_396.value = showAtk / 100;
    parts.sliderSpd_396.value = showSpd / 100;
    parts.reward.text = `+${rewardStars}`;
    this.BandVideo(parts.btnVideo, () => {
      // Paid before the check below, so a video that ends after the page has closed still brings
      // its diamonds. Only the closing and the next offer are then skipped, because CloseUI() has
      // seen to both.
      flights.FlyStars(this.middle, rewardStars);
      if (!this.isOpen) return;
      // It has to be super: the override below would call offerNext() at once, and the delayed
      // call would then make the offer a second time.
      super.CloseUI();
      // The diamonds are seen on their way before another window covers them.
      game.field.delays.RunDelay(HOME_S, this.offerNext, this);
    });
    parts.blast.play();
    glow(this, parts.image);
    audio.PlaySoundByName('points4_m4a', 1);
    audio.PlaySoundByName('newplant', 1);
    shop.UpdateCurrBuyTankID();
  }

  /**
   * The guard keeps a repeated call from making the next offer twice.
   */
  override CloseUI(): void {
    if (!this.isOpen) return;
    super.CloseUI();
    this.offerNext();
  }

  private offerNext(): void {
    const { ads, dungeons, gifts, ui } = this.pages.game;
    // The lucky bag goes first, but it is paid for with a video, so without a playable one the
    // dungeon invitation takes its turn.
    if (gifts.isLuckyOffered && ads.canPlay) ui.UILuckyBag.Show();
    else dungeons.invite('恭喜您战力增加，赶紧去挑战BOSS，获得丰厚的奖励吧');
  }
}
