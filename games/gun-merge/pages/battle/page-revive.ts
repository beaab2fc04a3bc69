import { AD_POS } from '../../platform/ad-positions';
import type { ReviveOffer } from '../../shell/page-calls';
import { type AroundBattle, PageBase } from '../page-base';
import { gold, mainBox, moment, out, page, rays } from '../pieces';
import { RewardOffer } from '../rewards/reward-offer';

/** Seconds until the player may give up. */
const COUNTDOWN = 5;
/** Up to this stage the first revive of a battle is free. */
const FREE_UNTIL_STAGE = 5;

const revive = page([
  rays[0],
  moment([
    { k: 'txt', text: '还能再战', size: 88, shine: gold, box: { cx: 0, cy: -342 } },
    { k: 'img', id: 'ImgRing', src: 'ui/ring-arc', ghost: true, box: { cx: 0, cy: -140, w: 250, h: 250 } },
    { k: 'num', id: 'LabelCount', size: 130, text: '5', box: { cx: 0, cy: -146 } },
    { k: 'img', src: 'battle/shadow', ghost: true, box: { cx: 0, cy: 190, w: 320, h: 70 } },
    // On his back.
    { k: 'fig', id: 'Hero', scale: 1.35, angle: 88, box: { cx: -16, cy: 110, w: 200, h: 260 } },
  ]),
  {
    k: 'btn',
    id: 'ImgRevive',
    skin: 'video',
    box: mainBox(392),
    kids: [{ k: 'txt', id: 'ImgTxt', text: '原地复活', size: 46, box: { l: 104, r: 16, cy: -5 } }],
  },
  out('LabelNo', '认 输'),
]);

/** The hero lies on the ground: back on his feet, or the end. */
export class PageRevive extends PageBase<typeof revive, AroundBattle> {
  override readonly offer = new RewardOffer<ReviveOffer>(this.game, {
    adId: () => AD_POS.revive,
    buttons: [this.parts.ImgRevive],
    grant: (wanted) => this.standUp(wanted),
    failed: () => this.goOn(),
    again: () => this.goOn(),
  });
  /** This one costs no video. */
  freeRevive = false;

  constructor(game: AroundBattle) {
    super(game, revive);
    this.parts.ImgRevive.onTap(() => this.onClickRevive());
    this.parts.LabelNo.onTap(() => this.end()?.noRevive());
  }

  showWith(chance: ReviveOffer): void {
    this.offer.item = chance;
    this.show();
  }

  override onEnable(): void {
    const { parts, game, engine } = this;
    const { playerData, gameManager } = game;
    const { outcome } = gameManager;
    this.freeRevive = playerData.stageId <= FREE_UNTIL_STAGE && outcome.reviveCntLeft === outcome.MAX_REVIVE_NUM;
    parts.ImgRevive.skin = this.freeRevive ? 'green' : this.offer.skin;
    const words = { r: 16, cy: -5, l: this.freeRevive ? 16 : 104 };
    parts.ImgRevive.move(parts['ImgRevive/ImgTxt'], words);
    // He may be on trial.
    const { res } = gameManager.hero.characterConfig!;
    const hero = engine.animations.figure(res);
    hero.dress('head', `${res}/ouch`);
    hero.play('idle', { loop: true });
    parts.Hero.figure = hero;
    this.beginCountDown();
  }

  /** Counts from five; only then the player may give up. */
  private beginCountDown(): void {
    const { parts, engine } = this;
    engine.timers.clear(this);
    engine.tweens.clear(parts.ImgRing);
    parts.LabelNo.visible = false;
    parts.ImgRing.visible = true;
    engine.tweens.repeat(parts.ImgRing, { angle: 0 }, { angle: 360 }, 1765, this);
    this.tick(COUNTDOWN);
    for (let second = 1; second <= COUNTDOWN; second++) {
      engine.timers.after(this, second * 1000, () => this.tick(COUNTDOWN - second));
    }
  }

  private tick(left: number): void {
    const { parts, engine } = this;
    parts.LabelCount.text = left > 0 ? String(left) : '';
    if (left > 0) {
      engine.motion.play('count', { number: parts.LabelCount });
      return;
    }
    parts.ImgRing.visible = false;
    parts.LabelNo.visible = true;
  }

  private onClickRevive(): void {
    const { item } = this.offer;
    if (!item) return;
    // The countdown goes on: where no answer ever comes, the player can still give up.
    if (this.freeRevive) this.standUp(item);
    else this.offer.ask(item);
  }

  /** An answer that comes after the page was left does nothing. */
  private standUp(wanted: ReviveOffer): void {
    if (this.offer.item !== wanted) return;
    this.end();
    this.game.tip.showTip('已复活');
    this.game.playerData.playSound('merge', true);
    wanted.revive();
  }

  /** No video, no share: another countdown, unless the player could already give up. */
  private goOn(): void {
    if (this.visible && !this.parts.LabelNo.visible) this.beginCountDown();
  }

  private end(): ReviveOffer | null {
    const { item } = this.offer;
    this.offer.item = null;
    this.hide();
    return item;
  }
}
