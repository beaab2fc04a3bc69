import type { Built } from '#engine/layout/build';
import { layout } from '#engine/layout/layout';
import { AD_POS, DIAMOND_FROM } from '../../platform/ad-positions';
import { numberToString } from '../../shell/number-text';
import type { Growing, Reward } from '../../shell/reward';
import type { UpgradePrice } from '../../tables/records';
import type { Around } from '../page-base';
import { fill, paper, starNames } from '../pieces';
import { RewardOffer } from '../rewards/reward-offer';
import { type ListLook, ListPage } from './list-page';

const star = <const I extends string>(id: I, index: number) =>
  ({ k: 'img', id, src: 'ui/star', ghost: true, box: { r: 78 - index * 32, t: 12, w: 30, h: 30 } }) as const;

/** A portrait, what the next level brings, and two ways to get there. */
const upgradeRow = layout({
  size: [478, 194],
  root: [
    { k: 'btn', id: 'ImgBg', box: fill, kids: [{ k: 'img', id: 'ImgRow', src: 'ui/row', box: fill }] },
    {
      k: 'img',
      src: 'ui/portrait',
      ghost: true,
      box: { l: 10, t: 12, w: 120, h: 166 },
      kids: [
        { k: 'img', id: 'Icon', box: { cx: 0, cy: -10, w: 100, h: 110 } },
        { k: 'img', id: 'ImgSelect', src: 'ui/tag-on', box: { cx: 0, t: -8 } },
        { k: 'txt', id: 'TextClickTip', size: 22, face: 'plain', box: { cx: 0, b: 8 } },
      ],
    },
    // Skills have longer names, and no stars beside them.
    { k: 'txt', id: 'Name', size: 29, ...paper, box: { l: 144, t: 12, w: 320 } },
    { k: 'txt', id: 'Desc1', size: 21, face: 'plain', ...paper, box: { l: 144, t: 48, w: 320 } },
    { k: 'txt', id: 'Desc2', size: 21, face: 'plain', ...paper, box: { l: 144, t: 74, w: 320 } },
    ...starNames.map(star),
    {
      k: 'btn',
      id: 'BtnBuy',
      skin: 'green',
      box: { l: 142, b: 12, w: 156, h: 76 },
      kids: [
        { k: 'txt', id: 'LabelTip', text: '升级', size: 26, box: { cx: 0, t: 3 } },
        { k: 'img', id: 'ImgIcon', src: 'icon/coin', box: { l: 24, b: 12, w: 30, h: 30 } },
        { k: 'txt', id: 'LabelPrice', size: 24, face: 'number', fill: '#fff3a0', box: { l: 56, r: 10, b: 13 } },
      ],
    },
    {
      k: 'btn',
      id: 'BtnUp2Lv',
      skin: 'video',
      box: { r: 10, b: 12, w: 164, h: 76 },
      kids: [{ k: 'txt', text: '升2级', size: 26, box: { l: 62, r: 8, cy: -4 } }],
    },
    { k: 'img', id: 'lvMax', src: 'ui/tag-max', ghost: true, box: { cx: 66, b: 24 } },
    {
      k: 'grp',
      id: 'ImgUnlock',
      box: { l: 142, r: 10, b: 12, h: 76 },
      kids: [
        { k: 'txt', id: 'unlockTip', size: 24, face: 'plain', ...paper, box: { l: 0, cy: 0, w: 320 } },
        { k: 'btn', id: 'BtnUnlock', skin: 'blue', label: '去转盘', size: 32, box: fill },
        { k: 'btn', id: 'BtnUnlockCheckIn', skin: 'blue', label: '去签到', size: 32, box: fill },
      ],
    },
  ],
});

export type UpgradeRow = Built<typeof upgradeRow>;

/** What such a page knows of one of its heroes, pets or skills. */
export interface Upgradable {
  readonly id: number;
  readonly name: string;
  readonly icon: string;
  /** 0 while the player doesn't own it. */
  readonly level: number;
  readonly maxLevel: number;
  readonly stars: number;
  readonly desc1: string;
  readonly desc2: string;
  /** What a hero or pet says while it fights; false while another one does. */
  readonly inUse?: string | false;
  /** How to get it. */
  readonly unlockTip: string;
}

interface UpgradeLook extends ListLook {
  readonly kind: Growing;
  /** How many there are. */
  readonly count: number;
}

/** The list that heroes, pets and skills share: one level for money, two for a video. */
export abstract class UpgradePage<G extends Around = Around> extends ListPage<G> {
  private readonly kind: Growing;
  override readonly offer = new RewardOffer<number>(this.game, {
    adId: () => AD_POS[`${this.kind}Upgrade`],
    buttons: [],
    grant: (index) => this.grantTwo(index),
    owes: (index): Reward => ({ upgrade: { of: this.kind, id: this.read(index).id, levels: 2 } }),
    failed: () => this.list.refresh(),
  });
  /** The row that has just risen by a level. */
  private risen = -1;
  /** The id of the one that has just been chosen. */
  private chosen = 0;

  constructor(game: G, { kind, count, ...look }: UpgradeLook) {
    super(game, look, 202);
    this.kind = kind;
    this.list.show(upgradeRow, count, (row, index) => this.onRender(row, index));
  }

  protected abstract read(index: number): Upgradable;
  /** Says how a locked one is won. */
  protected abstract explainLock(item: Upgradable): void;
  /** What the row shows beyond the common things. */
  protected draw(_row: UpgradeRow, _item: Upgradable, _index: number): void {}

  override onEnable(): void {
    this.list.offset = 0;
    this.list.refresh();
  }

  /** One level for coins or diamonds. */
  onClickLvlUp(index: number): void {
    const { kind } = this;
    const { playerData } = this.game;
    const item = this.read(index);
    if (item.level === 0) {
      this.explainLock(item);
      return;
    }
    if (item.level >= item.maxLevel) return;
    const { type, num } = this.priceOf(item);
    const lacksMoney = AD_POS[`${kind}LacksMoney`];
    const paid =
      type === 0
        ? playerData.addCoinNum(-num, false, lacksMoney)
        : playerData.addDiamondNum(-num, DIAMOND_FROM[`${kind}Upgrade`], false, lacksMoney);
    if (paid && playerData.ownedOf(kind).upgrade(item.id, 1)) this.celebrate(index);
  }

  /** Two levels for a video. */
  onClickLvlUp_2(index: number): void {
    this.offer.ask(index);
  }

  private onRender(row: UpgradeRow, index: number): void {
    const { parts } = row;
    const item = this.read(index);
    const owned = item.level > 0;
    const canRise = owned && item.level < item.maxLevel;
    parts.Icon.src = item.icon;
    parts.Icon.colour = owned ? '#ffffff' : '#4a3d66';
    parts.Name.text = `${item.name} LV.${Math.max(1, item.level)}`;
    parts.Desc1.text = item.desc1;
    parts.Desc2.text = item.desc2;
    for (const [i, name] of starNames.entries()) {
      parts[name].visible = item.stars > 0;
      parts[name].src = i < item.stars ? 'ui/star' : 'ui/star-off';
    }
    parts.ImgUnlock.visible = !owned;
    parts['ImgUnlock/unlockTip'].text = item.unlockTip;
    parts['ImgUnlock/BtnUnlock'].visible = parts['ImgUnlock/BtnUnlockCheckIn'].visible = false;
    parts.BtnBuy.visible = parts.BtnUp2Lv.visible = canRise;
    parts.lvMax.visible = owned && !canRise;
    parts.ImgSelect.visible = Boolean(item.inUse);
    parts.TextClickTip.visible = owned && item.inUse !== undefined;
    parts.TextClickTip.text = item.inUse || '点击选取';
    parts['ImgBg/ImgRow'].src = item.inUse ? 'ui/row-ready' : 'ui/row';
    if (canRise) {
      const { type, num } = this.priceOf(item);
      parts['BtnBuy/ImgIcon'].src = type === 0 ? 'icon/coin' : 'icon/diamond';
      parts['BtnBuy/LabelPrice'].text = numberToString(num);
    }
    parts.BtnUp2Lv.skin = this.offer.skin;
    parts.BtnBuy.onTap(() => this.onClickLvlUp(index));
    parts.BtnUp2Lv.onTap(() => this.onClickLvlUp_2(index));
    this.draw(row, item, index);
    if (index === this.risen) this.showRise(row);
    if (item.id === this.chosen) this.showChoice(parts);
  }

  /** Redraws the list once another one fights, or none: 0. */
  protected choose(id: number): void {
    this.chosen = id;
    this.list.refresh();
    this.chosen = 0;
  }

  /** What has become better jumps out of its row. */
  private showRise({ parts }: UpgradeRow): void {
    const { motion } = this.engine;
    motion.play('count', { number: parts.Icon });
    for (const word of ['Name', 'Desc1', 'Desc2'] as const) motion.play('nod', { number: parts[word] });
  }

  private priceOf({ id, level }: Upgradable): UpgradePrice {
    return this.game.tables[this.kind].getUpgradePrice(id, level);
  }

  private grantTwo(index: number): void {
    if (this.game.playerData.ownedOf(this.kind).upgrade(this.read(index).id, 2)) this.celebrate(index);
  }

  private celebrate(index: number): void {
    const { game } = this;
    game.tip.showTipAndClearOtherTips('升级成功');
    game.playerData.playSound('Upgrade', true);
    this.risen = index;
    this.list.refresh();
    this.risen = -1;
    // A fast second tap would buy the next level at a price that the player hasn't read yet.
    this.engine.touches.startle();
  }
}
