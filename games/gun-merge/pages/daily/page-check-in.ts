import { Picture } from '#engine/controls/picture';
import { letThrough } from '#engine/touch/touch';
import { comeLate } from '#kit/moments/come-late';
import { AD_POS, DIAMOND_FROM } from '../../platform/ad-positions';
import { today } from '../../shell/days';
import { type Around, PageBase } from '../page-base';
import { close, fill, good, mainBox, out, page, panel, purse, video } from '../pieces';
import { Rocking } from '../restless';
import { RewardOffer } from '../rewards/reward-offer';

/** Comes with the second check-in, in place of diamonds. */
const HERO = { day: 2, id: 3 };
const DAYS = 7;
/** The stamp waits for the prize to close, and hits the paper so long after it has begun to fall. */
const LOOK_MS = 100;
const LANDING_MS = 120;
/** From the middle: so far to the right the way out leaves room for the plain claim. */
const ASIDE = 203;

const cells = ['ImgDay1', 'ImgDay2', 'ImgDay3', 'ImgDay4', 'ImgDay5', 'ImgDay6', 'ImgDay7'] as const;
/** From the seventh check-in on it is always the last one. */
const cellOf = (number: number): (typeof cells)[number] => cells[Math.min(number, DAYS) - 1]!;

const day = <const I extends string>(id: I, index: number) => {
  const last = index === DAYS - 1;
  const box = last
    ? ({ l: 31, r: 31, t: 340, h: 138 } as const)
    : ({ l: 31 + (index % 3) * 158, t: 40 + Math.floor(index / 3) * 150, w: 152, h: 143 } as const);
  return {
    k: 'img',
    id,
    src: last ? 'ui/card-rose' : 'ui/card',
    ghost: true,
    box,
    kids: [
      { k: 'img', id: 'ImgYellow', src: 'ui/card-gold', hidden: true, box: fill },
      { k: 'txt', text: `第${index + 1}天`, size: 26, box: last ? { cx: 92, t: 18 } : { cx: 0, t: 6 } },
      {
        k: 'img',
        id: 'Image',
        src: `s1/signin_${index + 1}`,
        box: last ? { cx: -110, cy: -4, w: 160, h: 112 } : { cx: 0, cy: -2, w: 96, h: 70 },
        kids: [],
      },
      {
        k: 'txt',
        id: 'Text',
        size: last ? 50 : 28,
        face: 'number',
        box: last ? { cx: 92, cy: 16 } : { cx: 0, b: 13, w: 140 },
      },
      { k: 'img', id: 'ImgHave', src: 'icon/check', hidden: true, box: { cx: 0, cy: -6, w: 64, h: 64 } },
    ],
  } as const;
};

const week = page([
  panel('ImgBg', { title: '七天签到', guest: 'fox', height: 564, straddled: true }, [
    ...cells.map(day),
    { k: 'txt', id: 'LabelHaveGot', size: 25, face: 'plain', ...good, hidden: true, box: { l: 30, r: 30, b: 40 } },
  ]),
  // Above the panel: on short phones its ribbon reaches up to the money.
  ...purse,
  video('ImgDoubleGet', '2倍领取', mainBox(336)),
  out('LabelReward', '普通领取'),
  close('ImgClose'),
]);

/** Something for every day on which the player comes. Missed days don't matter. */
export class PageCheckIn extends PageBase<typeof week> {
  /** For the day that is being claimed, counted from the first check-in. */
  override readonly offer = new RewardOffer<number>(this.game, {
    adId: () => AD_POS.checkIn,
    buttons: [this.parts.ImgDoubleGet],
    grant: (number) => this.grantDouble(number),
    // The day itself can be claimed again after a restart.
    owes: (number) => ({ diamonds: this.extraFor(number) }),
  });
  /** Calls the player back on the second day. */
  private readonly hero = new Rocking(this.engine, this.parts[`ImgBg/${cells[HERO.day - 1]!}/Image`]);

  constructor(game: Around) {
    super(game, week);
    const { parts } = this;
    for (const [i, cell] of cells.entries()) {
      const { diamondNum } = game.tables.checkIn.getConfigByDay(i + 1)!;
      parts[`ImgBg/${cell}/Text`].text = i + 1 === HERO.day ? '×1' : `×${diamondNum}`;
    }
    parts.ImgDoubleGet.onTap(() => this.offer.ask(game.playerData.totalCheckInDays + 1));
    parts.LabelReward.onTap(() => this.getAward(1));
  }

  override onEnable(): void {
    this.setUI();
  }

  override onComeBack(): void {
    this.setUI();
  }

  override onDisable(): void {
    this.hero.on = false;
  }

  private setUI(): void {
    const { parts, game, engine } = this;
    const { tweens } = engine;
    const { playerData, tables } = game;
    const due = playerData.hasCheckInReward();
    const done = playerData.totalCheckInDays;
    const current = due ? Math.min(done, DAYS - 1) : -1;
    for (const [i, cell] of cells.entries()) {
      parts[`ImgBg/${cell}/ImgHave`].visible = i < done && i !== current;
      parts[`ImgBg/${cell}`].alpha = i < done && i !== current ? 0.75 : 1;
      parts[`ImgBg/${cell}/ImgYellow`].visible = i === current;
      tweens.clear(parts[`ImgBg/${cell}`].scale);
      parts[`ImgBg/${cell}`].scale.set(1);
    }
    if (due) tweens.breathe(parts[`ImgBg/${cells[current]!}`], [1.06, 1.01], 500, { ease: 'sineIn', owner: this });
    this.hero.on = !playerData.hasCharacter(HERO.id);
    // A hero can't be had twice.
    const isHero = done + 1 === HERO.day;
    parts.ImgDoubleGet.visible = due && !isHero;
    parts.LabelReward.visible = due && isHero;
    // Who wants the double for a video may come back for it.
    parts.ImgClose.moveTo({ ...close('ImgClose').box, cx: due ? ASIDE : 0 });
    if (due && !isHero) comeLate(this, parts.LabelReward, this.game.playerData.settings.getPageValue(2));
    const label = parts['ImgBg/LabelHaveGot'];
    const hero = tables.character.getConfig(HERO.id)?.name;
    label.visible = !due;
    label.text = playerData.hasCharacter(HERO.id)
      ? '今天已领取，欢迎明天再来！'
      : `第二天签到可获得\n   新角色‘${hero}’！`;
  }

  /** What a video adds to a day. */
  private extraFor(number: number): number {
    return number === HERO.day ? 0 : this.game.tables.checkIn.getConfigByDay(number)!.diamondNum;
  }

  /** A video that ended after the plain claim still pays the second half. */
  private grantDouble(number: number): void {
    const { playerData } = this.game;
    if (playerData.hasCheckInReward() && number === playerData.totalCheckInDays + 1) this.getAward(2);
    else playerData.addDiamondNum(this.extraFor(number), DIAMOND_FROM.checkInDoubled);
  }

  private getAward(times: 1 | 2): void {
    const { game } = this;
    const { playerData, tables, engine } = game;
    if (!playerData.hasCheckInReward()) return;
    const number = playerData.totalCheckInDays + 1;
    const cell = cellOf(number);
    playerData.playSound('merge', true);
    const { year, month, date } = today(engine.clock);
    if (number === HERO.day) this.giveHero();
    else this.giveDiamonds(tables.checkIn.getConfigByDay(number)!.diamondNum * times, number, times);
    playerData.saveCheckInData(year, month, date, number);
    this.setUI();
    this.parts[`ImgBg/${cell}/ImgHave`].visible = false;
    this.stampLater(cell);
    tables.achievement.checkCheckInDays();
  }

  private giveHero(): void {
    const { playerData, tables, tip, pages } = this.game;
    playerData.giveCharacter(HERO.id);
    tip.showTip(`角色【${tables.character.getConfig(HERO.id)!.name}】已解锁`);
    pages.page('PageRewardItem').showWithHeroUnlock(HERO.id);
  }

  private giveDiamonds(diamonds: number, number: number, times: 1 | 2): void {
    const { playerData, tip, pages } = this.game;
    const source = times === 1 ? DIAMOND_FROM.checkIn : DIAMOND_FROM.checkInDoubled;
    const toast = (): void => tip.showTip(`获得${diamonds}钻石`);
    playerData.addDiamondNum(diamonds, source, !this.visible);
    // The video ended late: by now the player may be in a fight, with no hand free for a popup.
    if (!this.visible) {
      toast();
      return;
    }
    pages.page('PageMain').counters.playDiamondFlyEffect(diamonds, this.parts[`ImgBg/${cellOf(number)}`]);
    pages.page('PageRewardItem').showWith(`×${diamonds}`, `s1/signin_${Math.min(number, DAYS)}`, toast, '获得奖励！');
  }

  /** Only once the player sees the week again: the prize is shown over it. */
  private stampLater(cell: (typeof cells)[number]): void {
    const { engine, game } = this;
    if (game.pages.isPageVisible('PageRewardItem')) engine.timers.after(this, LOOK_MS, () => this.stampLater(cell));
    else this.stamp(cell);
  }

  /** The tick comes down on the day like a stamp. */
  private stamp(cell: (typeof cells)[number]): void {
    const tick = this.parts[`ImgBg/${cell}/ImgHave`];
    const copy = letThrough(new Picture(this.engine.files, 'icon/check'));
    tick.parent!.addChild(copy);
    copy.fit(tick.wide, tick.high);
    copy.scale.set(4);
    copy.alpha = 0.5;
    const { tweens, timers, motion } = this.engine;
    const land = (): void => {
      motion.play('squash', { thing: this.parts[`ImgBg/${cell}/Image`] });
      this.game.playerData.playSound('set0', true);
    };
    timers.after(this, LANDING_MS, land);
    tweens.to(copy, { alpha: 1 }, 1000);
    tweens.to(copy.scale, { x: 1, y: 1 }, 1000, {
      owner: copy,
      ease: 'elasticOut',
      done: () => {
        copy.destroy({ children: true });
        tick.visible = true;
      },
    });
  }
}
