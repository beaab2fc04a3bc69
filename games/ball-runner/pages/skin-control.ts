/*
 * Shows the wardrobe with its three tabs: balls, trails and scenes. The ball page is left to its
 * own control, while this screen renders the other two lists from their tables and the player's
 * record. Buying or using something changes the record and then redraws all three pages, and so
 * does a change of tab or a UseSkin event. The ball control is created in the constructor but
 * filled only on opening, together with the lists and the listeners.
 */
import type { Built } from '#engine/layout/build';
import { Screen } from '#engine/screens/screen';
import type { BallRunner } from '../ball-runner';
import { EnumAward, EnumCurrency } from '../shell/enums';
import { GameEvent } from '../shell/game-event';
import { formatNumber } from '../shell/number-texts';
import { UIID } from '../shell/uiid';
import { ResConfigData } from '../tables/res-config-data';
import type { SceneRow } from '../tables/scenes';
import type { TrailRow } from '../tables/trails';
import { buyWare } from './buy-ware';
import { CYAN } from './pieces';
import { SkinBallTabConrol } from './skin-ball-tab-conrol';
import { SkinDialogUI, WARE_PITCH, WareItemUI } from './skin-dialog-ui';

type Row = Built<typeof WareItemUI>;

/** The wardrobe. The balls have a control of their own. */
export class SkinControl extends Screen<typeof SkinDialogUI> {
  override readonly entrance = 'cut';
  private readonly balls: SkinBallTabConrol;

  constructor(private readonly game: BallRunner) {
    super(game.engine, SkinDialogUI);
    this.balls = new SkinBallTabConrol(game, this, this.parts.pageBalls);
    this.parts.btnClose.onTap(() => game.uiCenter.closeUI(UIID.SkinDialog));
    this.parts.tabWare.picked = (index) => this.onTabWare(index);
  }

  override opened(): void {
    const { parts, game, engine } = this;
    const { gameModule, latePictures } = game;
    const { trailSkin, sceneSkin } = ResConfigData;
    // The pictures are requested without waiting, so the lists are set up at once.
    void latePictures.need(['shelf-0.json']);
    parts.listTrail.show(WareItemUI, trailSkin.length, (row, i) => this.onTrailSkinRender(row, trailSkin[i]!));
    // With five scenes a list 1143 high gives each 228.6. At 770 the share would be 154, so the
    // pitch stays at 182 and the content, 910 long, has to scroll.
    parts.listScene.show(
      WareItemUI,
      sceneSkin.length,
      (row, i) => this.onSceneSkinRender(row, sceneSkin[i]!),
      // They are few: on a tall stage they share its room.
      () => Math.max(WARE_PITCH, parts.listScene.high / sceneSkin.length),
    );
    // The count is the same as before; setting it again makes the list work out its pitch for the
    // new height.
    engine.stage.resized.on(this, () => parts.listScene.setCount(sceneSkin.length));
    this.setDiamonds();
    gameModule.on(GameEvent.Diamonds, this, () => this.setDiamonds());
    gameModule.on(GameEvent.UseSkin, this, () => this.refresh());
    this.balls.initialize();
  }

  private setDiamonds(): void {
    this.parts['boxDiamond/tfDiamond'].text = String(this.game.storageData.diamond);
  }

  private onTabWare(index: number): void {
    const { pageBalls, listTrail, listScene } = this.parts;
    // The order must match the tab labels: 0 is the balls, 1 the trails, 2 the scenes.
    for (const [at, page] of [pageBalls, listTrail, listScene].entries()) page.visible = at === index;
    this.refresh();
    this.game.gameModule.event(GameEvent.SelectedTab, index);
  }

  /** Everything that says what is owned and in use. */
  private refresh(): void {
    this.parts.listTrail.refresh();
    this.parts.listScene.refresh();
    this.balls.update();
  }

  /**
   * Runs again at every refresh, so it sets each property for both cases and doesn't rely on what
   * the row showed before.
   */
  private onTrailSkinRender(row: Row, trail: TrailRow): void {
    const { id, currency, param } = trail;
    const { parts } = row;
    const { storageData } = this.game;
    const isOwned = storageData.isUnlockTrail(id);
    const isVideo = currency === EnumCurrency.Video;
    parts.imgTrail.src = `store/img_trail${id}`;
    parts.tfUnlockDesc.visible = false;
    parts.btnTrailBuy.visible = !isOwned;
    parts.btnTrailBuy.skin = isVideo ? 'video' : 'green';
    parts['btnTrailBuy/imgDiamond'].visible = !isVideo;
    // With two of three videos watched the button reads "2/3 点击解锁"; a diamond price is just the
    // number.
    const price = isVideo ? `${storageData.trailVideoNum(id)}/${param}` : formatNumber(param);
    parts['btnTrailBuy/tfWareNum'].text = `${price} 点击解锁`;
    parts.btnTrailBuy.onTap(() => buyWare(this.game, this, EnumAward.Trail, trail, () => this.refresh()));
    this.showUse(row, isOwned, storageData.trailIndex === id, () => (storageData.trailIndex = id));
  }

  /**
   * A scene isn't sold here, so its buy button stays hidden. A locked one shows its condition and
   * how far the player has come, such as "(12/20)".
   */
  private onSceneSkinRender(row: Row, { id, currency, param, desc }: SceneRow): void {
    const { parts } = row;
    const { storageData } = this.game;
    const isOwned = storageData.isUnlockScene(id);
    parts.imgTrail.src = `store/img_scene${id}`;
    parts.btnTrailBuy.visible = false;
    parts.tfUnlockDesc.visible = !isOwned;
    parts.tfUnlockDesc.text = `${desc}\n(${this.progress(currency)}/${param})`;
    this.showUse(row, isOwned, storageData.sceneIndex === id, () => (storageData.sceneIndex = id));
  }

  /**
   * Shared by both lists; the caller passes the assignment that puts its own kind to use. The
   * button of the thing in use stays visible but can't be pressed.
   */
  private showUse({ parts }: Row, isOwned: boolean, isUsed: boolean, use: () => void): void {
    parts.imgRow.src = isUsed ? 'night/card-on' : 'night/card';
    parts.btnTrailUse.visible = isOwned;
    parts.btnTrailUse.enabled = !isUsed;
    parts['btnTrailUse/tfUse'].text = isUsed ? '已使用' : '使 用';
    parts['btnTrailUse/tfUse'].fill = isUsed ? CYAN : '#ffffff';
    parts.btnTrailUse.onTap(() => {
      use();
      // The whole page is redrawn, because the row that was in use until now has to lose its mark
      // too.
      this.refresh();
    });
  }

  private progress(currency: EnumCurrency): number {
    const { storageData } = this.game;
    if (currency === EnumCurrency.Sign) return storageData.signCount;
    // The random choice is no ball.
    if (currency === EnumCurrency.Balls) return storageData.getUnlockSkins().length - 1;
    if (currency === EnumCurrency.Exceed) return storageData.record;
    // A currency without a counter here reads as 0.
    return currency === EnumCurrency.Relive ? storageData.reLiveCount : 0;
  }
}
