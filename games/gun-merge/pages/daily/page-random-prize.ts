import { layout } from '#engine/layout/layout';
import { PageBase } from '../../framework/page-base';
import type { GunMerge } from '../../gun-merge';
import { AD_POS, DIAMOND_FROM } from '../../platform/ad-positions';
import type { Reward } from '../../player/owed';
import { DAILY_TASK } from '../../tables/daily-task-config';
import type { PrizeRecord } from '../../tables/records';
import { numberToString } from '../../utils/number-text';
import { close, fill, frame, mainBox, purse, rays, title } from '../pieces';
import { turn } from '../rewards/glow';
import { RewardOffer } from '../rewards/reward-offer';

/** Eight prizes stand this far from each other; the pan rests with the first one under the pointer. */
const SECTOR = 45;
const REST = 22.5;
const TURNS = 1080;
const TURN_MS = 5000;
/** Steps from one tick of the pointer to the next, however fast the pan turns. */
const TICK_EVERY = 4;
const TICK = 0.5;
const HERO_PRIZE = 7;
const LAST_PRIZE = 8;
const BIG_FACTOR = 7;
/** Characters of this type come by checking in. */
const BY_CHECK_IN = 1;
/** Coin prizes are never smaller than this. */
const leastCoins: Readonly<Record<number, number>> = { 0.2: 500, 0.5: 1000, 0.8: 1500 };

const slot = <const I extends string>(id: I, index: number) => {
  // Prizes turn with the pan: the first one stands under the pointer when the pan rests.
  const angle = index * SECTOR - REST;
  const way = ((angle - 90) * Math.PI) / 180;
  return {
    k: 'grp',
    id,
    angle,
    box: { cx: Math.cos(way) * 152, cy: Math.sin(way) * 152, w: 110, h: 120 },
    kids: [
      { k: 'txt', id: 'Name', size: 26, box: { cx: 0, t: 4, w: 110 } },
      { k: 'img', id: 'Icon', box: { cx: 0, t: 40, w: 66, h: 66 } },
    ],
  } as const;
};

const wheel = layout({
  size: [frame.width, frame.height],
  root: [
    rays[0],
    ...purse,
    {
      k: 'grp',
      design: [frame.width, 700],
      box: { l: 0, r: 0, t: 158, b: 334 },
      kids: [
        { k: 'grp', box: { l: 16, r: 16, t: 56, h: 10 }, kids: [title('幸运转盘', 'boss')] },
        {
          k: 'grp',
          id: 'ImgBg',
          box: { cx: 0, b: 10, w: 530, h: 540 },
          kids: [
            {
              k: 'img',
              id: 'Pan',
              src: 'page/wheel',
              ghost: true,
              angle: REST,
              box: { cx: 0, cy: 0, w: 500, h: 500 },
              kids: [
                slot('Prize1', 0),
                slot('Prize2', 1),
                slot('Prize3', 2),
                slot('Prize4', 3),
                slot('Prize5', 4),
                slot('Prize6', 5),
                slot('Prize7', 6),
                slot('Prize8', 7),
              ],
            },
            { k: 'img', id: 'ImageCenter', src: 'page/wheel-rim', ghost: true, box: { cx: 0, cy: 0, w: 530, h: 530 } },
            {
              k: 'img',
              id: 'ImaArrow',
              src: 'page/wheel-pointer',
              ghost: true,
              box: { cx: 0, t: -26, w: 76, h: 92 },
              kids: [{ k: 'grp', id: 'flag', box: { cx: 0, cy: 0, w: 2, h: 2 } }],
            },
            // Over the prize that stands under the pointer.
            {
              k: 'grp',
              id: 'Win',
              ghost: true,
              alpha: 0,
              box: { cx: 0, cy: -150, w: 420, h: 360 },
              kids: [
                { k: 'img', src: 'page/card-light', box: { cx: 0, cy: 0, w: 320, h: 320 } },
                { k: 'img', src: 'page/sparks', box: fill },
              ],
            },
          ],
        },
      ],
    },
    {
      k: 'img',
      id: 'ImgKuang',
      src: 'ui/button-quiet',
      ghost: true,
      box: { cx: 0, b: 274, w: 396, h: 52 },
      kids: [{ k: 'txt', id: 'LabelYesBig', size: 26, fill: '#ffe9a0', box: { cx: 0, cy: 0 } }],
    },
    {
      k: 'btn',
      id: 'ImgGet',
      skin: 'video',
      box: mainBox(354),
      kids: [
        { k: 'txt', id: 'LabelTxt', text: '抽奖', size: 42, box: { l: 98, r: 14, t: 12 } },
        { k: 'txt', id: 'LabelFreeTip', size: 22, face: 'plain', box: { l: 98, r: 14, b: 20 } },
      ],
    },
    close('ImgClose'),
  ],
});

const slots = ['Prize1', 'Prize2', 'Prize3', 'Prize4', 'Prize5', 'Prize6', 'Prize7', 'Prize8'] as const;

/** What a spin has won, decided before the pan turns. */
interface Draw {
  readonly prize: PrizeRecord;
  readonly isBig: boolean;
  readonly character: number;
  readonly coins: number;
  readonly diamonds: number;
}

/** The lucky wheel: five spins a day, the first one free, the fifth a great one. */
export class PageRandomPrize extends PageBase<typeof wheel> {
  private lotterying = false;
  /** The sector under the pointer when it last ticked, and the step. */
  private passed = 0;
  private tickedAt = 0;
  private readonly offer: RewardOffer;

  constructor(game: GunMerge) {
    super(game, 'PageRandomPrize', wheel);
    const { parts } = this;
    this.offer = new RewardOffer(game, {
      adId: () => AD_POS.wheel,
      buttons: [parts.ImgGet],
      grant: () => this.spinOrKeep(),
      owes: (): Reward => ({ freeSpin: true }),
    });
    parts.ImgGet.onTap(() => this.onClickGo());
    parts.ImgClose.onTap(() => {
      if (!this.lotterying) this.hide();
    });
  }

  override onEnable(): void {
    const { parts, game } = this;
    this.lotterying = false;
    this.offer.open();
    this.turnTo(REST);
    for (const [i, name] of slots.entries()) {
      const prize = game.tables.prize.getConfigById(i + 1)!;
      parts[`ImgBg/Pan/${name}/Icon`].src = prize.icon;
      parts[`ImgBg/Pan/${name}/Name`].text = this.nameOf(prize);
    }
    turn(this, parts.ImgLight);
    this.refresh();
  }

  override onDisable(): void {
    this.engine.tweens.clear(this.parts.ImgLight);
    this.game.pages.getPage('PageMain')?.redPoints.RefreshAllRedPoint();
  }

  private nameOf({ id, type, count }: PrizeRecord): string {
    if (id === HERO_PRIZE) return '新英雄';
    if (type === 2 || type === 4) return String(count);
    return numberToString(this.coinsOf(count));
  }

  private coinsOf(count: number): number {
    return Math.max(leastCoins[count] ?? 0, count * this.game.tables.gun.GetFreeCoinByCarLvMax());
  }

  private refresh(): void {
    const { parts, game } = this;
    const { playerData } = game;
    const { randomPrizeCnt, lotteryYesBigCnt } = playerData;
    const isFree = randomPrizeCnt > 0 && playerData.isLotteryFree();
    parts.ImgGet.skin = isFree ? 'gold' : this.offer.skin;
    parts['ImgGet/LabelTxt'].text = isFree ? '免费抽奖' : '抽奖';
    parts['ImgGet/LabelFreeTip'].text = `今日剩余抽奖 ${randomPrizeCnt} 次`;
    const l = isFree ? 14 : 98;
    parts.ImgGet.move(parts['ImgGet/LabelTxt'], { l, r: 14, t: 12 });
    parts.ImgGet.move(parts['ImgGet/LabelFreeTip'], { l, r: 14, b: 20 });
    parts.ImgKuang.visible = randomPrizeCnt > 0;
    parts['ImgKuang/LabelYesBig'].text = lotteryYesBigCnt <= 0 ? '本次必得大奖！' : `${lotteryYesBigCnt}次后必得大奖！`;
  }

  private onClickGo(): void {
    const { playerData, tip } = this.game;
    if (this.lotterying) return;
    if (playerData.randomPrizeCnt <= 0) tip.showTip('今日抽奖次数已用完，明天再来吧！');
    else if (playerData.isLotteryFree()) this.lotteryGO();
    else this.offer.ask();
  }

  /** Whoever left the wheel, or has no spin left today, finds the next one free. */
  private spinOrKeep(): void {
    const { playerData } = this.game;
    if (this.visible && !this.lotterying && playerData.randomPrizeCnt > 0) this.lotteryGO();
    else playerData.owed.keep('spin', {});
  }

  private lotteryGO(): void {
    if (this.lotterying) return;
    const { game } = this;
    const { playerData, tables, block } = game;
    this.lotterying = true;
    block.showBlock(999999);
    playerData.playSound('buycar');
    tables.dailyTask.checkTask(DAILY_TASK.wheel);
    const draw = this.draw(playerData.lotteryYesBigCnt === 0);
    // The prize is safe before the pan moves: who closes the page now finds it at the next start.
    playerData.owed.keep('wheel', { coins: draw.coins, diamonds: draw.diamonds, character: draw.character });
    playerData.cutLotteryCnt();
    this.refresh();
    this.turn(draw);
  }

  private draw(isBig: boolean): Draw {
    const { playerData, tables } = this.game;
    const { prize: prizes } = tables;
    const hero = isBig
      ? tables.character.getAllConfig().find(({ id, type }) => type !== BY_CHECK_IN && !playerData.hasCharacter(id))
      : undefined;
    const prize = (isBig ? prizes.getConfigById(hero ? HERO_PRIZE : LAST_PRIZE) : prizes.getRandomPrize())!;
    if (hero) return { prize, isBig, character: hero.id, coins: 0, diamonds: 0 };
    const times = playerData.curRandomPrizeMul * (isBig ? BIG_FACTOR : 1);
    const inDiamonds = prize.type === 2 || prize.type === 4;
    playerData.resetRandomPrizeMul();
    return {
      prize,
      isBig,
      character: 0,
      coins: inDiamonds ? 0 : this.coinsOf(prize.count) * times,
      diamonds: inDiamonds ? prize.count * times : 0,
    };
  }

  private turn(draw: Draw): void {
    const pan = this.parts['ImgBg/Pan'];
    const end = REST - SECTOR * (draw.prize.id - 1);
    this.engine.tweens.clear(pan);
    this.engine.tweens.to(pan, { angle: end - TURNS }, TURN_MS, {
      ease: 'quintInOut',
      each: () => this.tick(),
      done: () => {
        this.turnTo(end);
        const { motion } = this.engine;
        motion.play('count', { number: this.parts[`ImgBg/Pan/${slots[draw.prize.id - 1]!}/Icon`] });
        motion.play('merge', { flash: this.parts['ImgBg/Win'] });
        this.give(draw);
      },
    });
  }

  /** The pointer snaps over each border between two prizes. */
  private tick(): void {
    const { engine, parts, game } = this;
    const sector = Math.floor(parts['ImgBg/Pan'].angle / SECTOR);
    if (sector === this.passed || engine.steps - this.tickedAt < TICK_EVERY) return;
    this.passed = sector;
    this.tickedAt = engine.steps;
    engine.motion.play('flickBack', { pointer: parts['ImgBg/ImaArrow'] });
    game.playerData.playSoundSetVolum('set0', TICK, true);
  }

  private turnTo(angle: number): void {
    this.parts['ImgBg/Pan'].angle = angle;
  }

  private give({ character, coins, diamonds, isBig }: Draw): void {
    const { playerData, pages, block } = this.game;
    const popup = pages.page('PageRewardItem');
    const { counters } = pages.page('PageMain');
    const from = this.parts['ImgBg/ImaArrow'];
    const pay = (): void => {
      playerData.owed.settle('wheel');
      if (coins > 0) {
        counters.playCoinFlyEffect(coins, from);
        playerData.addCoinNum(coins, false);
      }
      if (diamonds > 0) {
        counters.playDiamondFlyEffect(diamonds, from);
        playerData.addDiamondNum(diamonds, DIAMOND_FROM.wheel, false);
      }
    };
    if (character > 0) {
      playerData.owed.settle('wheel');
      playerData.giveCharacter(character);
      popup.showWithHeroUnlock(character);
    } else if (isBig) {
      const icon = coins > 0 ? 's2/SomeCoin' : 's2/SomeDiamond';
      popup.showWith(`×${numberToString(coins + diamonds)}`, icon, pay, '获得大奖');
    } else pay();
    playerData.playSound('Upgrade', true);
    block.clearBlock();
    playerData.refreshLotteryTime();
    this.lotterying = false;
    this.refresh();
  }
}
