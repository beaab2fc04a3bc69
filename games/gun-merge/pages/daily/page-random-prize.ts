/*
 * Runs a wheel whose result is drawn before it turns, so the animation merely leads to a prize
 * that is already fixed. A free tap or a granted offer starts the spin: touches are blocked, the
 * prize is noted as owed, the count of spins is lowered, and then the pan turns to the sector of
 * the prize. At the stop the prize is paid at once or handed to a popup, and the block is lifted.
 * The flag lotterying covers this whole stretch and keeps out a second spin as well as the close
 * button.
 */
import { turnWheel } from '#kit/moments/turn-wheel';
import { AD_POS, DIAMOND_FROM } from '../../platform/ad-positions';
import { drawWheel, HERO_PRIZE, isInDiamonds, nextHero, prizeCoins, type WheelDraw } from '../../player/wheel-draw';
import { numberToString } from '../../shell/number-text';
import { UNTIL_CLEARED } from '../../shell/page-calls';
import type { Reward } from '../../shell/reward';
import { DAILY_TASK } from '../../tables/daily-task-config';
import type { PrizeRecord } from '../../tables/records';
import { type Around, PageBase } from '../page-base';
import { RewardOffer } from '../rewards/reward-offer';
import { REST, SECTOR, slots, wheel } from './wheel-layout';

/** Three whole turns on the way to the prize. */
const TURNS = 1080;
const TURN_MS = 5000;
/** On the rim; they run on once in so many steps. */
const LIGHTS = { count: 14, steps: 50 } as const;
/** The volume of a tick. */
const TICK = 0.5;

/** The lucky wheel: five spins a day, the first one free, the fifth a great one. */
export class PageRandomPrize extends PageBase<typeof wheel> {
  private lotterying = false;
  override readonly offer = new RewardOffer(this.game, {
    adId: () => AD_POS.wheel,
    buttons: [this.parts.ImgGet],
    grant: () => this.spinOrKeep(),
    owes: (): Reward => ({ freeSpin: true }),
  });

  constructor(game: Around) {
    super(game, wheel);
    const { parts } = this;
    parts.ImgGet.onTap(() => this.onClickGo());
    parts.ImgClose.onTap(() => {
      if (!this.lotterying) this.hide();
    });
  }

  override onEnable(): void {
    const { parts, game } = this;
    this.lotterying = false;
    parts['ImgBg/Pan'].angle = REST;
    for (const [i, name] of slots.entries()) {
      // Table ids count from 1 and slots from 0, so Prize1 shows id 1 and Prize8 id 8. The table
      // must hold all eight.
      const prize = game.tables.prize.getConfigById(i + 1)!;
      // When no hero is left to win, the slot keeps the icon from the table, and nameOf says that
      // the collection is complete.
      const hero = prize.id === HERO_PRIZE ? nextHero(game.playerData) : undefined;
      parts[`ImgBg/Pan/${name}/Icon`].src = hero?.headIcon ?? prize.icon;
      parts[`ImgBg/Pan/${name}/Name`].text = this.nameOf(prize);
    }
    // Its lights are yellow and white in turn: so they run.
    this.engine.timers.everySteps(this, LIGHTS.steps, () => {
      // One jump is the distance between two lights, 360 / 14 or about 25.7 degrees. The remainder
      // keeps the angle below a full turn.
      parts['ImgBg/ImageCenter'].angle = (parts['ImgBg/ImageCenter'].angle + 360 / LIGHTS.count) % 360;
    });
    this.refresh();
  }

  override onComeBack(): void {
    this.refresh();
  }

  private nameOf(prize: PrizeRecord): string {
    if (prize.id === HERO_PRIZE) return nextHero(this.game.playerData)?.name ?? '已集齐';
    return isInDiamonds(prize) ? String(prize.count) : numberToString(prizeCoins(this.game.tables, prize));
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
    // The count is already lowered when a spin starts, so during the last spin of the day it is 0
    // and only the flag keeps this board on show.
    parts.ImgKuang.visible = randomPrizeCnt > 0 || this.lotterying;
    const big = lotteryYesBigCnt <= 0 ? '本次必得大奖！' : `${lotteryYesBigCnt}次后必得大奖！`;
    const state = this.lotterying ? '抽奖中...' : isFree ? '可免费抽奖' : '';
    parts['ImgKuang/LabelTime'].text = state;
    // It counts the spin that turns now only once that has ended.
    if (!this.lotterying) parts['ImgKuang/LabelYesBig'].text = big;
    // With a state on the left, this text is 232 wide at the right: on a board of 440 it begins at
    // 184, just past the state, which ends at 174. Without a state it takes the whole width.
    parts.ImgKuang.move(parts['ImgKuang/LabelYesBig'], state ? { r: 24, cy: 0, w: 232 } : { l: 24, r: 24, cy: 0 });
  }

  private onClickGo(): void {
    const { playerData, tip } = this.game;
    if (this.lotterying) return;
    // Asked first, so that a player without spins gets a toast and is not sent to the offer.
    if (playerData.randomPrizeCnt <= 0) tip.showTip('今日抽奖次数已用完，明天再来吧！');
    else if (playerData.isLotteryFree()) this.lotteryGO();
    else this.offer.ask();
  }

  /** With the wheel closed, or no spin left today, the next one is free. */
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
    // No time limit ends this block; give lifts it once the pan has stopped.
    block.showBlock(UNTIL_CLEARED);
    playerData.playSound('buycar');
    tables.dailyTask.checkTask(DAILY_TASK.wheel);
    const draw = drawWheel(playerData);
    // The prize is safe before the pan moves: a page closed now pays it at the next start.
    playerData.owed.keep('wheel', { coins: draw.coins, diamonds: draw.diamonds, character: draw.character });
    playerData.cutLotteryCnt();
    this.refresh();
    this.turn(draw);
  }

  private turn(draw: WheelDraw): void {
    const { engine, game, parts } = this;
    const pan = parts['ImgBg/Pan'];
    // Each prize stands 45 degrees further round than the one before, so the pan turns back by as
    // much. For id 3 that is 22.5 - 90 = -67.5, which cancels the slot's own 67.5; with the three
    // turns the pan runs to -1147.5.
    const angle = REST - SECTOR * (draw.prize.id - 1);
    turnWheel(engine, {
      disc: pan,
      pointer: parts['ImgBg/ImaArrow'],
      sectors: slots.length,
      rest: REST,
      legs: [{ to: { angle: angle - TURNS }, ms: TURN_MS, ease: 'quintInOut' }],
      tick: () => game.playerData.playSoundSetVolum('set0', TICK, true),
      done: () => {
        // The next turn begins here, and is as long from every prize.
        pan.angle = angle;
        engine.motion.play('count', { number: parts[`ImgBg/Pan/${slots[draw.prize.id - 1]!}/Icon`] });
        engine.motion.play('merge', { flash: parts['ImgBg/Win'] });
        this.give(draw);
      },
    });
  }

  private give({ character, coins, diamonds, isBig }: WheelDraw): void {
    const { playerData, pages, block } = this.game;
    const popup = pages.page('PageRewardItem');
    const { counters } = pages.page('PageMain');
    const from = this.parts['ImgBg/ImaArrow'];
    // A big prize hands this to the popup, so it stays noted as owed until the function runs.
    // Settling comes first here, so the note is gone before the amounts are added.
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
    // A hero is settled and given before the popup opens, so nothing waits for the popup to be
    // closed.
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
    // Lowered before the refresh, which holds back the new count to the big prize as long as the
    // flag is up.
    this.lotterying = false;
    this.refresh();
  }
}
