/*
 * Points a tapping hand and a line of text at the speed-up or the shop button of the main scene.
 * `shown` names the hint that is up; while it is set another is refused, so the first one stays
 * until its own hide call. The speed-up's goes with the end of the boss, and the shop's with a tap
 * on the shop or after five seconds.
 */
import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';
import { onTouch } from '#engine/touch/touch';
import { Hand } from '#kit/lessons/hand';
import { placeOf } from '#kit/lessons/spotlight';
import { fui_guideLabel } from '../../../pages/components/board';
import type { fui_MainScene } from '../../../pages/components/main-scene';
import type { ViewMgr } from '../../../pages/view-mgr';
import type { Household } from '../../../player/household';
import type { GuideMgr } from '../../../rules/lessons/guide-mgr';
import { ExtraGuideType } from '../../../rules/lessons/guide-mgr';
import { GameDef } from '../../shell/game-def';

const SHOP_MS = 5000;

type Hint = 'speed' | 'shop';

/** A hand that taps on the speed-up, or on the shop, and says what it is for. Each comes until the player has been there. */
export class ButtonHints {
  shown: Hint | null = null;
  private readonly hand: Hand;
  private readonly words: fui_guideLabel;

  constructor(
    private readonly engine: Engine,
    private readonly game: Household & { readonly guide: GuideMgr },
    view: ViewMgr,
    private readonly parts: fui_MainScene,
  ) {
    const { popup } = view.screens.layers;
    this.hand = popup.addChild(new Hand(engine));
    this.words = popup.addChild(new fui_guideLabel(engine));
    this.words.fit(480, 76);
    this.words.visible = false;
    game.events.on('ENEMY_BOSS_END', this, this.hideGuideSpeedUp);
    onTouch(parts.btn_Shop, { tap: () => this.hideGuideByShop() });
  }

  get isShowShopGuide(): boolean {
    return this.shown === 'shop';
  }

  /**
   * Nothing here notes the speed-up lesson as learnt, so this hint can come back after each boss
   * until something else notes it.
   */
  checkShowGuideSpeedUp(): void {
    const { gameMgr, guide } = this.game;
    const isKnown = guide.CheckExtraGudieByType(ExtraGuideType.SpeedUp);
    if (gameMgr.level >= GameDef.Guide_tip_SpeedUp_level && !isKnown) this.showGuideSpeedUp();
  }

  showGuideSpeedUp(): void {
    this.show('speed', this.parts.btn_Buff, '点击加速来强化植物攻速');
  }

  hideGuideSpeedUp(): void {
    this.hide('speed');
  }

  showGuideByShop(): void {
    // When the other hint is up this one is refused and the lesson isn't noted, so the shop can
    // still be pointed out later.
    if (!this.show('shop', this.parts.btn_Shop, '花店中可以购买植物')) return;
    this.game.guide.SetExtraGudieByType(ExtraGuideType.Shop);
    this.engine.timers.after(this, SHOP_MS, () => this.hideGuideByShop());
  }

  hideGuideByShop(): void {
    this.hide('shop');
  }

  private show(hint: Hint, button: Area, text: string): boolean {
    if (this.shown) return false;
    const { engine, hand, words } = this;
    const place = placeOf(button, engine.stage.root);
    this.shown = hint;
    // The hand gets a function and can look up the button again, while the words are placed once,
    // 160 above where the button is now.
    hand.tap(() => placeOf(button, engine.stage.root));
    words.t_describle.text = text;
    words.position.set(engine.stage.width / 2, place.y - 160);
    words.visible = true;
    return true;
  }

  private hide(hint: Hint): void {
    // A tap on the shop, for example, must not take away the speed-up's hint.
    if (this.shown !== hint) return;
    this.shown = null;
    // Without this, the timer of a shop hint that was closed early could cut a later hint for the
    // shop short.
    this.engine.timers.clear(this);
    this.hand.hide();
    this.words.visible = false;
  }
}
