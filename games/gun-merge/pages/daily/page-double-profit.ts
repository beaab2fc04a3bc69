/*
 * Sells or gives away ten minutes of doubled income and shows what that would bring per second. A
 * tap on the button either spends a free claim or asks the reward offer, and both routes end in
 * the same method, which gives the time and closes the page. The button's look follows the count
 * of free claims in the player data, read anew when the page opens and when the player comes back
 * to it.
 */
import { AD_POS } from '../../platform/ad-positions';
import { numberToString } from '../../shell/number-text';
import { type Around, PageBase } from '../page-base';
import { close, fill, gold, mainBox, moment, onDark, page, purse, rays } from '../pieces';
import { RewardOffer } from '../rewards/reward-offer';

/**
 * In seconds: 600 is the ten minutes that the texts on the page promise, so a new value needs new
 * texts as well.
 */
const SECONDS = 600;

const coin = (cx: number) => ({ k: 'img', src: 'icon/coin', box: { cx, cy: -10, w: 84, h: 84 } }) as const;

const income = <const I extends string>(id: I, cx: number, caption: string, fillColour: string, doubled = false) =>
  ({
    k: 'img',
    id,
    src: doubled ? 'ui/card-gold' : 'ui/card',
    ghost: true,
    box: { cx, cy: -32, w: 210, h: 230 },
    kids: [
      { k: 'txt', text: caption, size: 30, box: { cx: 0, t: 14 } },
      ...(doubled ? [coin(-28), coin(28)] : [coin(0)]),
      { k: 'txt', id: 'Text1', size: 34, face: 'number', fill: fillColour, box: { cx: 0, b: 26, w: 190 } },
    ],
  }) as const;

const double = page([
  rays[0],
  ...purse,
  {
    k: 'grp',
    id: 'ImgBg1',
    box: fill,
    kids: [
      moment([
        { k: 'txt', text: '双倍收益', size: 82, shine: gold, box: { cx: 0, cy: -282 } },
        { k: 'txt', text: '十分钟内，金币翻倍', size: 27, ...onDark, box: { cx: 0, cy: -214 } },
        income('Desc1', -140, '现在', '#ffffff'),
        income('Desc2', 140, '双倍', '#ffe14a', true),
        { k: 'img', id: 'ImgArrow', src: 'page/arrow-right', ghost: true, box: { cx: 0, cy: -32, w: 64, h: 64 } },
      ]),
      {
        k: 'btn',
        id: 'ImgDoubleGet',
        skin: 'video',
        box: mainBox(380),
        kids: [{ k: 'txt', id: 'LabelTxt', text: '加速10分钟', size: 42, box: { l: 104, r: 16, cy: -5 } }],
      },
    ],
  },
  close('ImgClose'),
]);

/** Ten minutes in which the park pays twice: once a day free, else for a video. */
export class PageDoubleProfit extends PageBase<typeof double> {
  /**
   * Set up as soon as super() returns and before the tap handler is added, so the base class has
   * to have game and parts ready by then.
   */
  override readonly offer = new RewardOffer(this.game, {
    adId: () => AD_POS.doubleTime,
    buttons: [this.parts['ImgBg1/ImgDoubleGet']],
    grant: () => this.getAward(),
    owes: () => ({ doubleSeconds: SECONDS }),
  });

  constructor(game: Around) {
    super(game, double);
    this.parts['ImgBg1/ImgDoubleGet'].onTap(() => this.onClickDoubleGet());
  }

  override onEnable(): void {
    const { parts, game, engine } = this;
    const profit = game.playerData.reCalCarOutputPerSec();
    this.showPrice();
    parts['ImgBg1/Desc1/Text1'].text = `${numberToString(profit)}/秒`;
    parts['ImgBg1/Desc2/Text1'].text = `${numberToString(2 * profit)}/秒`;
    const arrow = parts['ImgBg1/ImgArrow'];
    // The sweep is measured from the arrow's rest and not from where it happens to be, so opening
    // the page again halfway through does not shift it.
    const { x } = arrow.rest;
    engine.tweens.repeat(arrow, { x: x - 19, alpha: 0 }, { x: x + 19, alpha: 1 }, 1000, this);
  }

  override onComeBack(): void {
    this.showPrice();
  }

  /** Nothing, or a video. */
  private showPrice(): void {
    const button = this.parts['ImgBg1/ImgDoubleGet'];
    const isFree = this.game.playerData.doubleTimeFreeCnt > 0;
    button.skin = isFree ? 'gold' : this.offer.skin;
    // With a free claim both margins are 16 and the words sit in the middle; otherwise they keep
    // the left margin of 104 from the layout.
    button.move(this.parts['ImgBg1/ImgDoubleGet/LabelTxt'], { l: isFree ? 16 : 104, r: 16, cy: -5 });
  }

  private onClickDoubleGet(): void {
    const { playerData } = this.game;
    if (playerData.doubleTimeFreeCnt <= 0) {
      this.offer.ask();
      return;
    }
    // The claim is taken and saved before the time is given. From a count of 1 it drops to 0, and
    // the next tap goes to the offer instead.
    playerData.doubleTimeFreeCnt -= 1;
    playerData.saveDoubleTimeFreeCnt();
    this.getAward();
  }

  /**
   * Reached from a free tap and from the offer's grant. It leaves the free count alone, so a
   * reward earned through the offer costs no free claim.
   */
  private getAward(): void {
    const { playerData, tip } = this.game;
    playerData.playSound('merge', true);
    playerData.GiveDoubleTime(SECONDS);
    tip.showTip('双倍时间累加成功！');
    this.hide();
  }
}
