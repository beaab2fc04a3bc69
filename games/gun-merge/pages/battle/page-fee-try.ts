/*
 * Offers heroes and guns on four cards before a battle and lends the chosen one. setUI fills the
 * cards and shows the page; a tap hands the card's wish to the offer, which comes back through
 * getAward once it is earned. tryParam is the list now on show, and each wish carries the list it
 * came from, so an answer that arrives after closing is dropped. Closing the page lets the battle
 * go on.
 */
import { glow } from '#kit/moments/glow';
import { AD_POS } from '../../platform/ad-positions';
import type { Tryout } from '../../rules/try-offer';
import { type AroundBattle, PageBase } from '../page-base';
import { gold, onDark, out, page, starNames, video } from '../pieces';
import { RewardOffer } from '../rewards/reward-offer';

/**
 * The stars stand in a column, with their tops at 52, 84 and 116.
 */
const star = <const I extends string>(id: I, index: number) =>
  ({ k: 'img', id, src: 'ui/star', ghost: true, box: { l: 14, t: 52 + index * 32, w: 32, h: 32 } }) as const;

/**
 * The four cards share the ids of their children; the card's own id tells them apart, as in
 * 'Box1/Gun'. The const type parameter keeps that id literal, so such paths can be checked by
 * type.
 */
const card = <const I extends string>(id: I, src: string, cx: number, cy: number) =>
  ({
    k: 'img',
    id,
    src,
    box: { cx, cy, w: 258, h: 350 },
    kids: [
      { k: 'img', src: 'page/card-light', ghost: true, box: { cx: 0, cy: -40, w: 230, h: 230 } },
      { k: 'img', id: 'ImgLight', src: 'ui/rays', ghost: true, box: { cx: 0, cy: -40, w: 256, h: 256 } },
      { k: 'img', id: 'ImgStar', src: 'page/sparks', ghost: true, box: { cx: 0, cy: -40, w: 236, h: 202 } },
      { k: 'img', id: 'Gun', large: /gun/, ghost: true, box: { cx: 20, cy: -42, w: 180, h: 126 } },
      { k: 'fig', id: 'SkeRoot', scale: 0.95, box: { cx: 0, t: 30, w: 200, h: 190 } },
      { k: 'txt', id: 'LabelName', size: 34, box: { cx: 0, b: 76, w: 230 } },
      { k: 'num', id: 'lv', size: 28, fill: '#ffe14a', box: { l: 18, t: 14, w: 50 } },
      ...starNames.map(star),
      video('ImgGet', '试用', { cx: 0, b: -6, w: 214, h: 80 }, 34),
    ],
  }) as const;

const choice = page([
  {
    k: 'grp',
    design: [562, 880],
    box: { l: 0, r: 0, t: 110, b: 112 },
    kids: [
      { k: 'txt', text: '免费试用', size: 82, shine: gold, box: { cx: 0, cy: -386 } },
      card('Box1', 'ui/card-rose', -136, -112),
      card('Box2', 'ui/card-gold', 136, -112),
      card('Box3', 'ui/card-red', -136, 260),
      card('Box4', 'ui/card', 136, 260),
      // In front of what a hero wears on the head.
      { k: 'txt', text: '任选一个，这关就能用', size: 27, ...onDark, box: { cx: 0, cy: -320 } },
    ],
  },
  out('ImgClose', '不用了'),
]);

/** From bright to dark, and back. */
const BEAT_MS = 500;

/**
 * The order in which setUI hands out the cards.
 */
const boxes = ['Box1', 'Box2', 'Box3', 'Box4'] as const;

interface Wish extends Tryout {
  /**
   * The whole list that this card was dealt from, compared by identity and not by content.
   */
  readonly from: readonly Tryout[];
}

/** Before a battle: one hero or gun that the player doesn't have yet, for this battle only. */
export class PageFeeTry extends PageBase<typeof choice, AroundBattle> {
  /** Which battle the cards belong to: an answer for an earlier one is dropped. */
  private tryParam: readonly Tryout[] | null = null;
  override readonly offer = new RewardOffer<Wish>(this.game, {
    adId: () => AD_POS.tryOffer,
    buttons: boxes.map((box) => this.parts[`${box}/ImgGet`]),
    grant: (wanted) => this.getAward(wanted),
  });

  constructor(game: AroundBattle) {
    super(game, choice);
  }

  setUI(tryouts: readonly Tryout[]): void {
    this.tryParam = tryouts;
    // Heroes first, then guns from the strongest down.
    const heroes = tryouts.filter(({ isGun }) => !isGun);
    // filter has made a new array, so sorting it leaves the caller's list as it was.
    const guns = tryouts.filter(({ isGun }) => isGun).sort((a, b) => b.id - a.id);
    // Needs no more than four tryouts, one for each box.
    for (const [i, one] of [...heroes, ...guns].entries()) this.fillCard(boxes[i]!, { ...one, from: tryouts });
    // Among guns alone the weakest one has no light.
    const { parts } = this;
    // With one hero and three guns Box4 holds the weakest gun and still keeps its light.
    parts['Box4/ImgLight'].visible = parts['Box4/ImgStar'].visible = heroes.length > 0;
    this.show();
  }

  override onEnable(): void {
    const { parts, engine } = this;
    for (const [i, box] of boxes.entries()) {
      glow(this, parts[`${box}/ImgLight`]);
      // The sparks beat from card to card.
      const star = parts[`${box}/ImgStar`];
      const beat = [{ alpha: 1 }, { alpha: 0 }];
      // Even cards start bright and odd ones dark, each swinging the other way, so neighbours take
      // turns.
      star.alpha = i % 2;
      engine.tweens.swing(star, i % 2 ? beat.reverse() : beat, BEAT_MS, { owner: this });
    }
  }

  /** However the page closes, the battle begins. */
  override onDisable(): void {
    // From here on no wish matches, so neither a late video nor a second answer can lend anything.
    this.tryParam = null;
    this.game.gameManager.pauseBattle(false);
  }

  private fillCard(box: (typeof boxes)[number], wish: Wish): void {
    const { parts, game, engine } = this;
    const { tables } = game;
    // Just one of gun and hero is set for a known id, and the rest of the card follows from which
    // it is.
    const gun = wish.isGun ? tables.gun.getConfig(wish.id) : null;
    const hero = gun ? null : tables.character.getConfig(wish.id);
    parts[`${box}/Gun`].visible = gun !== null;
    parts[`${box}/lv`].text = gun ? String(gun.level) : '';
    parts[`${box}/LabelName`].text = gun?.name ?? hero?.name ?? '';
    if (gun) parts[`${box}/Gun`].src = gun.res;
    // Guns have all three.
    for (const [i, name] of starNames.entries()) {
      // A hero with 2 stars gets two lit and one dark.
      parts[`${box}/${name}`].src = i < (hero?.starCnt ?? 3) ? 'ui/star' : 'ui/star-off';
    }
    if (hero) {
      parts[`${box}/SkeRoot`].figure = engine.animations.figure(hero.res).play('idle', { loop: true });
    }
    parts[`${box}/ImgGet`].onTap(() => this.offer.ask(wish));
  }

  private getAward({ isGun, id, from }: Wish): void {
    // Compared before hide(), because closing the page clears tryParam.
    if (this.tryParam !== from) return;
    const { playerData, gameManager } = this.game;
    this.hide();
    playerData.playSound('merge', true);
    if (isGun) {
      // The try ids hold for this battle; the player's own gun stays as it was saved.
      gameManager.tryGunId = id;
      playerData.changeUseCar(id, true);
    } else {
      gameManager.tryCharacterId = id;
      playerData.setCharacterId(id, true);
      // The hero already stands on the field, so the role has to be changed there as well.
      gameManager.hero.setRole(id);
    }
  }
}
