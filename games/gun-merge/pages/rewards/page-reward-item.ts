import { type Around, PageBase } from '../page-base';
import { gold, main, moment, page, purse, rays } from '../pieces';

const reward = page([
  ...rays,
  ...purse,
  moment([
    { k: 'txt', id: 'LabelTitle', size: 76, shine: gold, box: { cx: 0, cy: -282, w: 520 } },
    {
      k: 'img',
      id: 'RewardIcon1',
      whole: 'middle',
      large: /signin|online|skill/,
      ghost: true,
      box: { cx: 0, cy: -62, w: 300, h: 240 },
    },
    { k: 'fig', id: 'Figure', scale: 1.2, box: { cx: 0, cy: -62, w: 300, h: 260 } },
    { k: 'txt', id: 'RewardName', size: 64, shine: gold, box: { cx: 0, cy: 128, w: 520 } },
  ]),
  main('ImgOK', 'gold', '领取'),
]);

/** What the popup shows: a picture, or the figure of a new hero or pet. */
interface Gain {
  readonly title: string;
  readonly name: string;
  readonly icon?: string;
  readonly figure?: string;
  readonly button?: string;
  /** Runs once, when the player takes it. */
  onGet?(): void;
}

/** The one popup for gains and unlocks. Several wait in a row and come one after another. */
export class PageRewardItem extends PageBase<typeof reward> {
  private readonly pageParamList: Gain[] = [];
  private onOk: (() => void) | undefined;

  constructor(game: Around) {
    super(game, reward);
    this.parts.ImgOK.onTap(() => {
      const { onOk } = this;
      this.onOk = undefined;
      game.playerData.playSound('merge', true);
      onOk?.();
      this.hide();
    });
  }

  /** An amount with its picture. */
  showWith(amountText: string, icon: string, onGet?: () => void, title = '获得奖励', button = '领取'): void {
    this.request({ title, name: amountText, icon, button, onGet });
  }

  showWithPetUnlock(id: number): void {
    const { tables, pages } = this.game;
    const pet = tables.pet.getConfig(id);
    if (!pet) return;
    const isFirst = id === tables.pet.FIRST_PET;
    if (isFirst) pages.page('PageMain').unlocks.NEED_GUIDE_PET = true;
    this.request({ title: isFirst ? '恭喜获得' : '解锁新宠物', name: pet.name, figure: pet.res, button: '确定' });
  }

  showWithHeroUnlock(id: number): void {
    const hero = this.game.tables.character.getConfig(id);
    if (hero) this.request({ title: '解锁新角色', name: hero.name, figure: hero.res, button: '确定' });
  }

  showWithSkillUnlock(id: number): void {
    const { skill } = this.game.tables;
    this.request({ title: '解锁新技能', name: skill.getSkillName(id), icon: skill.getSkillIcon(id), button: '确定' });
  }

  get isShowingOrCacheNotEmpty(): boolean {
    return this.visible || this.pageParamList.length > 0;
  }

  override onDisable(): void {
    this.onOk = undefined;
    if (this.pageParamList.length === 0) return;
    // The short wait lets the player see that one thing has ended and another begins.
    this.game.pages.screens.stayDark();
    this.game.block.showBlock(0.1);
    this.engine.timers.after(this.game, 100, () => this.showNext());
  }

  /** Another gain may have come meanwhile: then the next one waits again, behind all others. */
  private showNext(): void {
    const next = this.pageParamList.shift();
    if (next) this.request(next);
  }

  private request(gain: Gain): void {
    if (this.visible) {
      this.pageParamList.push(gain);
      return;
    }
    const { parts, engine } = this;
    parts.LabelTitle.text = gain.title;
    parts.RewardName.text = gain.name;
    parts.ImgOK.text = gain.button ?? '领取';
    parts.RewardIcon1.visible = gain.icon !== undefined;
    if (gain.icon) parts.RewardIcon1.src = gain.icon;
    // The gain before may have had one, and still be fading.
    parts.Figure.figure = gain.figure ? engine.animations.figure(gain.figure).play('idle', { loop: true }) : null;
    this.onOk = gain.onGet;
    this.show();
    engine.motion.play('popupIn', { prize: gain.figure ? parts.Figure : parts.RewardIcon1 });
  }
}
