/*
 * Shows or hides the floating gift as the player's data reports that one has come or gone, and
 * hands a tap on to the gift's page. The flag `airGiftVisible` guards both changes, so repeated
 * reports do nothing. While the gift is shown, a step timer owned by this object moves it.
 */
import type { Home } from './main-layout';

/** It sways this far to either side, once in forty seconds, and bobs on its way. */
const SWAY = { width: 210, perMs: 0.00005, top: 285, bob: 20 };

/** A balloon with a gift that drifts over the page. */
export class AirGift {
  private airGiftVisible = false;
  private phase = 0;

  constructor(private readonly page: Home) {
    const { playerData } = page.game;
    playerData.onCreateAirGift.push(() => this.createAirGift());
    playerData.onDestroyAirGift.push(() => this.destroyAirGift());
    page.parts.ImgAirGift.onTap(() => this.onClickAirGift());
  }

  open(): void {
    const { parts, engine, game } = this.page;
    parts['ImgAirGift/Balloon'].figure = engine.animations.figure('reqiqiu').play('idle', { loop: true });
    parts.ImgAirGift.visible = false;
    if (game.playerData.airGiftId > 0) this.createAirGift();
  }

  close(): void {
    this.destroyAirGift(true);
  }

  private createAirGift(): void {
    const { engine, parts, visible } = this.page;
    // A gift that comes while the page is hidden isn't drawn; `open()` shows it later if
    // `airGiftId` is still above 0.
    if (this.airGiftVisible || !visible) return;
    const gift = parts.ImgAirGift;
    this.airGiftVisible = true;
    // An earlier fade-out may still run, and its end would hide the new gift.
    engine.tweens.clear(gift);
    gift.visible = true;
    gift.alpha = 0;
    engine.tweens.to(gift, { alpha: 1 }, 1000);
    engine.timers.everySteps(this, 1, () => this.drift());
    this.drift();
  }

  private destroyAirGift(immediate = false): void {
    if (!this.airGiftVisible) return;
    const { engine, parts } = this.page;
    const gift = parts.ImgAirGift;
    // Cleared before the fade, so that a tap on the fading balloon opens nothing.
    this.airGiftVisible = false;
    engine.timers.clear(this);
    engine.tweens.clear(gift);
    if (immediate) gift.visible = false;
    else engine.tweens.to(gift, { alpha: 0 }, 1000, { done: () => (gift.visible = false) });
  }

  private drift(): void {
    const gift = this.page.parts.ImgAirGift;
    this.phase += this.page.engine.lastMs * SWAY.perMs;
    // The phase reaches 0.5 after 10 s: x is then 210 right of rest, and y, at sin(7.5π) = -1, is
    // 20 above it.
    gift.x = gift.rest.x + SWAY.width * Math.sin(this.phase * Math.PI);
    gift.y = gift.rest.y + SWAY.bob * Math.sin(15 * this.phase * Math.PI);
  }

  private onClickAirGift(): void {
    const { game } = this.page;
    const { playerData, pages } = game;
    if (!this.airGiftVisible || game.guide.isGuiding) return;
    playerData.playSound('merge', true);
    // Read now, because the lucky bonus may call `open` only after `openAirGift()` below has run.
    const { airGiftId } = playerData;
    const open = (): void => pages.page('PageAirGift').showPageAirGift(airGiftId);
    if (playerData.canShowLuckyBonusBeforeAirGift()) pages.page('PageLuckyBonus').showWith(0, open);
    else open();
    playerData.openAirGift();
  }
}
