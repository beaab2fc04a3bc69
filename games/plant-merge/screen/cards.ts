/*
 * Turns a dialog object into plain card data: texts, picture paths and the actions behind its
 * buttons. A table pairs dialog classes with functions that read the fields of that dialog, and
 * cardOf picks the pair by the dialog's class. The functions only read and wrap; a dialog's own
 * methods run later, when a button calls act. Texts are therefore those of the moment the card was
 * built, while the actions work on the living dialog.
 */
import { Amount } from '../core/amount';
import { decimalFormat } from '../core/decimal-format';
import { plainText } from '../core/marked-text';
import type { Dialog } from '../dialogs/dialog';
import { DIAMONDS, FlySkillBoxAlertDialog } from '../dialogs/fly-skill-box-alert-dialog';
import { FreeGoldDialog } from '../dialogs/free-gold-dialog';
import { GuankaFailDialog } from '../dialogs/guanka-fail-dialog';
import { GuankaWinDialog } from '../dialogs/guanka-win-dialog';
import { LuckyHechengDialog } from '../dialogs/lucky-hecheng-dialog';
import { LuckyPlantBoxDialog } from '../dialogs/lucky-plant-box-dialog';
import { PlantBianyiDialog } from '../dialogs/plant-bianyi-dialog';
import { UnlockMonsterDialog } from '../dialogs/unlock-monster-dialog';
import { UnlockNewModule } from '../dialogs/unlock-new-module';
import { UnlockPlantDialog } from '../dialogs/unlock-plant-dialog';
import { UnlockZhaLanDialog } from '../dialogs/unlock-zha-lan-dialog';

interface Choice {
  readonly label: string;
  /**
   * Wrapped in an arrow function in the table, so the dialog method keeps its own this.
   */
  act(): void;
}

/** What a dialog shows on its card. */
export interface Card {
  readonly title: string;
  /**
   * Without a path the card screen hides its picture.
   */
  readonly picture?: string;
  /**
   * Name of an animated figure, which the monster card gives in place of a picture.
   */
  readonly figure?: string;
  readonly name?: string;
  readonly text?: string;
  /**
   * Ready to print, sign included. Leaving it out hides the whole row with the coin.
   */
  readonly amount?: string;
  readonly amountIcon?: string;
  /** Seen while a video can play. */
  readonly video?: Choice;
  /** The plain way out. */
  readonly plain: Choice;
}

/**
 * Made to be spread into a card, so that the sum and its coin come together. A plain number and an
 * Amount are both wrapped in a new Amount before formatting.
 */
const gold = (amount: number | Amount): Pick<Card, 'amount' | 'amountIcon'> => ({
  amount: `+${decimalFormat(new Amount(amount))}`,
  amountIcon: 'icon/coin',
});

interface Entry<D extends Dialog<never>> {
  /**
   * With never[] as parameters, classes fit here whatever their constructors take. Nothing is
   * constructed through it; it serves the instanceof test.
   */
  readonly Kind: new (...given: never[]) => D;
  readonly show: (dialog: D) => Card;
}
/**
 * Returns its arguments unchanged in one object. It is there for the types: D is inferred from the
 * class, so show gets its dialog typed without a note at each entry.
 */
const entry = <D extends Dialog<never>>(Kind: Entry<D>['Kind'], show: Entry<D>['show']): Entry<D> => ({ Kind, show });

/**
 * The search takes the first class that matches. A subclass of a listed dialog needs its entry
 * above that of its parent, or it would get the parent's card.
 */
const cards = [
  entry(GuankaWinDialog, (dialog) => ({
    title: '通关成功',
    picture: 'icon/gift',
    name: `关卡 ${dialog.game.gameData.guanka}`,
    ...gold(dialog.gold),
    video: { label: '三倍领取', act: () => dialog.onShare() },
    plain: { label: '单倍领取', act: () => dialog.close() },
  })),
  entry(GuankaFailDialog, (dialog) => ({
    title: '栅栏被攻破',
    picture: 'icon/skull',
    name: '攻击力 +30%',
    text: dialog.tip,
    video: { label: '免费复活', act: () => dialog.onShare() },
    plain: { label: '重新挑战', act: () => dialog.close() },
  })),
  entry(LuckyHechengDialog, (dialog) => ({
    title: '幸运合成',
    picture: `plant/${dialog.lucky.pic}`,
    name: `${dialog.lucky.name}  LV.${dialog.lucky.level}`,
    text: 'tip：幸运合成可以将低级植物越级合成高级植物~',
    video: { label: '幸运合成', act: () => dialog.onShare() },
    plain: { label: '普通合成', act: () => dialog.normalHencheng() },
  })),
  entry(LuckyPlantBoxDialog, (dialog) => ({
    title: '幸运花盆',
    picture: `plant/${dialog.cfg.pic}`,
    name: `${dialog.cfg.name}  LV.${dialog.cfg.level}`,
    video: { label: '免费领取', act: () => dialog.onGet() },
    plain: dialog.hasVideo
      ? { label: '关闭', act: () => dialog.close() }
      : { label: '免费领取', act: () => dialog.onFree() },
  })),
  entry(PlantBianyiDialog, (dialog) => ({
    title: '变异合成',
    picture: `plant/${dialog.plant?.pic}`,
    name: dialog.mutation?.name,
    text: plainText(dialog.mutation?.dsc ?? ''),
    plain: { label: '变异合成', act: () => dialog.close() },
  })),
  entry(FlySkillBoxAlertDialog, (dialog) => ({
    title: '飞行宝箱',
    picture:
      dialog.prize === DIAMONDS ? 'icon/diamonds' : `main/${dialog.game.confings.getSkillById(dialog.prize)?.pic}`,
    name: `${dialog.awardName} +${dialog.awardCount}`,
    video: { label: '免费领取', act: () => dialog.onShare() },
    plain: { label: '关闭', act: () => dialog.close() },
  })),
  entry(FreeGoldDialog, (dialog) => ({
    title: '免费金币',
    picture: 'icon/coins',
    ...gold(dialog.gold),
    text: `每日免费次数: ${dialog.timesLeft}/10`,
    video: { label: '免费领取', act: () => dialog.onShare() },
    plain: { label: '关闭', act: () => dialog.close() },
  })),
  entry(UnlockPlantDialog, (dialog) => ({
    title: '解锁新植物',
    picture: `plant/${dialog.cfg.pic}`,
    name: `${dialog.cfg.name}  攻击 ${decimalFormat(new Amount(dialog.cfg.attack))}`,
    text: dialog.cfg.desc,
    ...gold(dialog.cfg.newTurret),
    video: { label: '三倍领取', act: () => dialog.onShare() },
    plain: { label: '狠心放弃', act: () => dialog.close() },
  })),
  entry(UnlockMonsterDialog, (dialog) => ({
    title: '新的僵尸',
    figure: dialog.monster?.bone,
    name: dialog.monster?.name,
    text: plainText(dialog.monster?.desc ?? ''),
    plain: { label: '关闭', act: () => dialog.close() },
  })),
  entry(UnlockNewModule, (dialog) => ({
    title: '解锁新功能',
    picture: 'main/vupra_icon_1',
    text: dialog.rows.map((row) => row.join('：')).join('\n'),
    plain: { label: '关闭', act: () => dialog.close() },
  })),
  entry(UnlockZhaLanDialog, (dialog) => ({
    title: '解锁新栅栏',
    picture: 'icon/shield',
    name: dialog.fence.name,
    text: dialog.fence.desc,
    plain: { label: '关闭', act: () => dialog.close() },
  })),
];

export function cardOf(dialog: Dialog<never>): Card {
  // A dialog shown as a card must have an entry in the table; without one the find gives undefined
  // and this line throws.
  const { show } = cards.find(({ Kind }) => dialog instanceof Kind)!;
  // The table mixes functions for different dialogs, so the compiler cannot tell which one fits.
  // The instanceof test just above is what justifies the cast.
  return (show as (dialog: Dialog<never>) => Card)(dialog);
}
