/*
 * Shows how a battle ended and pays out what it earned. showWithData puts the result into the
 * offer and opens the page; the plain claim and the video both lead to getAward, which pays and
 * goes home. The offer's item stands for a result that is still unclaimed, and clearing it keeps a
 * second tap from paying again. A video that ends after the plain claim goes through grantFour and
 * adds just the missing shares. In two steps of the beginner's lesson a single button replaces
 * that choice.
 */
import type { Digits } from '#engine/controls/digits';
import { countUp } from '#kit/gains/count-up';
import { comeLate } from '#kit/moments/come-late';
import { AD_POS } from '../../platform/ad-positions';
import { numberToString } from '../../shell/number-text';
import type { BattleResult } from '../../shell/page-calls';
import { type AroundBattle, PageBase } from '../page-base';
import { fill, frame, gold, main, mainBox, out, page, paper, rays, video } from '../pieces';
import { RewardOffer } from '../rewards/reward-offer';

/**
 * Rows are 66 high and begin every 70, at 0, 70 and 140, which leaves a gap of 4.
 */
const tip = <const T extends string>(text: T, icon: string, index: number) =>
  ({
    k: 'img',
    src: 'ui/row',
    box: { cx: 0, t: index * 70, w: 456, h: 66 },
    kids: [
      { k: 'img', src: icon, box: { l: 20, cy: -2, w: 70, h: 50 } },
      { k: 'txt', text, size: 27, face: 'plain', ...paper, box: { l: 112, cy: -2 } },
    ],
  }) as const;

/**
 * Both spoils call their number LabelNum; the id of the group makes the path unique, as in
 * 'ImgCoin/LabelNum'.
 */
const spoil = <const I extends string>(id: I, src: string, l: number, w: number) =>
  ({
    k: 'grp',
    id,
    box: { l, t: 0, b: 0, w },
    kids: [
      { k: 'img', src, box: { l: 14, cy: 0, w: 60, h: 60 } },
      { k: 'num', id: 'LabelNum', size: 42, box: { l: 78, r: 8, cy: 0 } },
    ],
  }) as const;

const result = page([
  { ...rays[0], id: 'ImgLight' },
  {
    k: 'grp',
    id: 'ImgBg',
    box: fill,
    kids: [
      {
        k: 'grp',
        design: [frame.width, 560],
        ghost: true,
        box: { l: 0, r: 0, t: 54, b: 380 },
        kids: [
          { k: 'txt', id: 'LabelWon', text: '胜利', size: 150, shine: gold, box: { cx: 0, t: 0 } },
          { k: 'fig', id: 'ImgEffectRoot', scale: 1, box: { cx: 0, b: 20, w: 420, h: 300 } },
        ],
      },
      {
        k: 'grp',
        id: 'LabelTitle1',
        box: { l: 0, r: 0, b: 366, h: 254 },
        kids: [
          { k: 'fig', id: 'ImgLoss', scale: 0.72, box: { cx: 0, t: -386, w: 300, h: 174 } },
          {
            k: 'txt',
            id: 'LabelLost',
            text: '失败',
            size: 130,
            shine: ['#cfe3ff', '#5a8cf0'],
            box: { cx: 0, t: -240 },
          },
          { k: 'txt', id: 'LabelTitle', text: '胜利三秘诀：', size: 30, box: { cx: 0, t: -44 } },
          tip('1、合成新武器！', 'icon/shop', 0),
          tip('2、多用技能！', 'icon/skill', 1),
          tip('3、带上宠物！', 'icon/pet', 2),
          {
            k: 'txt',
            id: 'AddTip',
            text: '激励：下次战斗攻击力大幅提升！',
            size: 25,
            face: 'plain',
            fill: '#ffe14a',
            box: { cx: 0, b: 6 },
          },
        ],
      },
      {
        k: 'img',
        src: 'ui/button-quiet',
        ghost: true,
        box: { cx: 0, b: 276, w: 456, h: 88 },
        kids: [spoil('ImgCoin', 'icon/coin', 0, 250), spoil('ImgDiamond', 'icon/diamond', 250, 196)],
      },
      video('ImgDoubleGet', '4倍领取', mainBox(392)),
      out('LabelReward', '普通领取'),
      main('ImgGuideGet', 'gold', '领取'),
    ],
  },
]);

/** The end of a battle: what it has earned, once, or four times for a video. */
export class PageFinish extends PageBase<typeof result, AroundBattle> {
  override readonly offer = new RewardOffer<BattleResult>(this.game, {
    adId: () => AD_POS.battleResult,
    buttons: [this.parts['ImgBg/ImgDoubleGet']],
    // The result is passed along as it was when asked for, because the offer's item may be empty
    // by the time the video ends.
    grant: (wanted) => this.grantFour(wanted),
    // The plain amount is owed already.
    owes: ({ coins, diamonds }) => ({ coins: 3 * coins, diamonds: 3 * diamonds }),
  });

  constructor(game: AroundBattle) {
    super(game, result);
    const { parts } = this;
    parts['ImgBg/LabelReward'].onTap(() => this.getAward(1));
    parts['ImgBg/ImgGuideGet'].onTap(() => {
      const { playerData, guide } = game;
      // onEnable has moved step 5 on to 6, so the claim finishes that part of the lesson with 7.
      // In step 10 the number stays.
      if (playerData.newbieGuideStep === 6) playerData.newbieGuideStep = 7;
      guide.clearGuideMask();
      this.getAward(1);
    });
  }

  showWithData(outcome: BattleResult): void {
    const { parts, game, engine } = this;
    const { isWin, coins, diamonds } = outcome;
    // Set before the page shows: without an item getAward returns at once and no button would pay.
    this.offer.item = outcome;
    parts['ImgBg/LabelWon'].visible = isWin;
    parts['ImgBg/LabelTitle1'].visible = !isWin;
    const figure = engine.animations.figure(isWin ? 'win_boss' : 'loss_boss').play(0);
    // The figure goes where the matching title is: beside the one for a win, or inside the group
    // that shows for a loss.
    parts[isWin ? 'ImgBg/ImgEffectRoot' : 'ImgBg/LabelTitle1/ImgLoss'].figure = figure;
    this.show();
    game.playerData.playSound(isWin ? 'Tutorial_Win' : 'Tutorial_Lose', true);
    this.count(parts['ImgBg/ImgCoin/LabelNum'], coins, 200);
    // Starts 250 ms after the coins, so the two counts don't begin together.
    this.count(parts['ImgBg/ImgDiamond/LabelNum'], diamonds, 450);
    engine.motion.play('popupIn', { prize: parts[isWin ? 'ImgBg/LabelWon' : 'ImgBg/LabelTitle1/LabelLost'] });
  }

  private count(label: Digits, amount: number, delay: number): void {
    const { engine, playerData } = this.game;
    // Puts 0 there first, so an earlier result isn't seen during the delay. An amount of 0 simply
    // stays so.
    label.text = numberToString(0);
    if (amount <= 0) return;
    const clink = (): void => playerData.playSoundSetVolum('get_coin', 0.45, true);
    // Rounded on the way, so just whole amounts show: halfway to 105 the label reads 53.
    countUp(engine, label, (way) => numberToString(Math.round(amount * way)), { delay, clink });
  }

  override onEnable(): void {
    const { parts, game } = this;
    const { playerData, guide } = game;
    // Read once, before it may change below: inLesson has to hold for step 5 even after that has
    // become 6.
    const step = playerData.newbieGuideStep;
    const inLesson = step === 5 || step === 10;
    parts['ImgBg/ImgDoubleGet'].visible = !inLesson;
    parts['ImgBg/ImgGuideGet'].visible = inLesson;
    // In a lesson it stays hidden; otherwise comeLate brings it in after the delay from the
    // settings, so the video button stands alone at first.
    parts['ImgBg/LabelReward'].visible = false;
    if (step === 5) playerData.newbieGuideStep = 6;
    if (inLesson) guide.showLater('claim', parts['ImgBg/ImgGuideGet']);
    else comeLate(this, parts['ImgBg/LabelReward'], playerData.settings.getPageValue(1));
  }

  /** Takes the reward and goes home. */
  private getAward(times: 1 | 4): void {
    const { item } = this.offer;
    // The result has been claimed already, for instance by a quick second tap.
    if (!item) return;
    const { pages, tables, tip } = this.game;
    // Emptied before anything is paid, so that a video ending later finds no item and pays three
    // shares instead of four.
    this.offer.item = null;
    this.hide();
    pages.showPage('PageMain');
    // The result pays itself out, so coins that fell after the page opened are included.
    item.collect(times);
    // splice(0) empties the shared list while handing over its texts, so each one is shown once.
    for (const text of tables.achievement.achiFinishTips.splice(0)) tip.showTipAndClearOtherTips(text);
    if (times === 4) tip.showTip('成功获取四倍奖励！');
    pages.page('PageMain').onOtherPageAllHide();
  }

  /** A video that ended after the plain claim still pays the other three quarters. */
  private grantFour(wanted: BattleResult): void {
    // Still the same unclaimed result: all four shares are paid in one go, and the page closes.
    if (this.offer.item === wanted) {
      this.getAward(4);
      return;
    }
    const { playerData, tip } = this.game;
    // For 100 coins the plain claim has paid 100, and these 300 bring it to 400. The player is
    // home already, so no page is touched.
    playerData.addCoinNum(3 * wanted.coins);
    playerData.addDiamondNum(3 * wanted.diamonds);
    tip.showTip('成功获取四倍奖励！');
  }
}
