/*
 * Ties the home page together: it builds the helpers that share its parts, connects the buttons to
 * other pages, and opens and closes the helpers with the page. Opening first brings the park,
 * counters and offers up to date and only then decides whether something may pop up by itself.
 * Closing ends what is under way and puts the parts back at rest. The start button hands over to
 * the battle page and, where a stage brings a new enemy, pauses the battle behind its
 * introduction.
 */
import { type AroundBattle, PageBase } from '../page-base';
import { AirGift } from './air-gift';
import { Counters } from './counters';
import { GiftBoxes } from './gift-boxes';
import { GunDrag } from './gun-drag';
import { mainLayout } from './main-layout';
import { MergeTip } from './merge-tip';
import { Merging } from './merging';
import { newEnemyOf } from './new-enemy';
import { OnlinePrize } from './online-prize';
import { Park } from './park';
import { RecommendedGun } from './recommended-gun';
import { RedPoints } from './red-points';
import { SidePanel } from './side-panel';
import { StageRoad } from './stage-road';
import { TimedOffers } from './timed-offers';
import { Unlocks } from './unlocks';

/** Home: the park of guns, the way into battle, and the door to every other page. */
export class PageMain extends PageBase<typeof mainLayout, AroundBattle> {
  override readonly layer = 'view';
  override readonly entrance = 'page';
  /**
   * The order of these fields matters where a helper reads another one while it is built: GunDrag
   * goes through park.slots in its constructor, so park must stand before drag. MergeTip uses park
   * only later and may come first.
   */
  readonly mergeTip = new MergeTip(this);
  readonly park = new Park(this);
  readonly drag = new GunDrag(this);
  readonly merging = new Merging(this);
  readonly recommended = new RecommendedGun(this);
  readonly giftBoxes = new GiftBoxes(this);
  readonly counters = new Counters(this);
  readonly offers = new TimedOffers(this);
  readonly onlinePrize = new OnlinePrize(this);
  readonly airGift = new AirGift(this);
  readonly redPoints = new RedPoints(this);
  readonly sidePanel = new SidePanel(this);
  readonly road = new StageRoad(this);
  readonly unlocks = new Unlocks(this);
  /** A stage was won: the road shows it at the next opening. */
  toUpdateBonusStageUI = false;

  constructor(game: AroundBattle) {
    super(game, mainLayout);
    // The page's own free ground: a gun that is dropped there is put on.
    this.root.takeTouches();
    const { parts } = this;
    parts.ImgStartGame.onTap(() => this.onClickStartBtn());
    parts.ImgShop.onTap(() => game.pages.showPage('PageShop'));
    parts.ImgHero.onTap(() => game.pages.showPage('PageCharacter'));
    parts.ImgSkill.onTap(() => game.pages.showPage('PageSkill'));
    parts.ImgRandomPrize.onTap(() => game.pages.showPage('PageRandomPrize'));
    parts.ImgPet.onTap(() => {
      game.guide.clearGuideMask();
      game.pages.showPage('PagePet');
    });
  }

  override onEnable(): void {
    const { playerData, pages } = this.game;
    const wonStage = this.toUpdateBonusStageUI;
    // The flag is spent here, so a won stage is passed to the road at one opening only.
    this.toUpdateBonusStageUI = false;
    this.park.open();
    this.mergeTip.open();
    this.giftBoxes.open();
    this.road.open(wonStage);
    this.recommended.RefreshRecommendCar(false);
    this.airGift.open();
    this.counters.open();
    this.offers.open();
    this.onlinePrize.open();
    this.redPoints.open();
    this.guideToBuy();

    // Called before the checks below, so it also runs during the lessons. From here on the first
    // thing that applies wins: lessons, offline reward, news, then check-in or the wheel.
    const hasNews = this.unlocks.open();
    if (playerData.newbieGuideStep > 0) return;
    if (playerData.hasOfflineReward()) {
      playerData.onComeHome();
      return;
    }
    if (hasNews) return;
    pages.announce(() => {
      // A due check-in goes first; the wheel opens by itself only with a count of at least 5 and
      // no free time left to wait.
      if (playerData.isCheckInDue()) pages.showPage('PageCheckIn');
      else if (playerData.randomPrizeCnt >= 5 && playerData.lotteryFreeTime <= 0) pages.showPage('PageRandomPrize');
    });
  }

  override onDisable(): void {
    this.drag.endDrag();
    this.merging.close();
    this.mergeTip.clearParkTipShadow();
    this.giftBoxes.close();
    this.airGift.close();
    this.counters.close();
    this.offers.close();
    this.sidePanel.close();
    this.recommended.stopBuyFingerTipAnimate();
    // Position, angle and scale are reset for all parts, but not alpha or visibility; those are
    // left to the helpers.
    for (const part of Object.values(this.parts)) {
      // Nothing shall hang half-way when the page opens again.
      this.engine.tweens.clear(part);
      part.position.set(part.rest.x, part.rest.y);
      part.angle = part.rest.angle;
      part.scale.set(1);
    }
  }

  override onComeBack(): void {
    this.offers.refreshFreeUse();
  }

  override onOtherPageAllHide(): void {
    this.redPoints.RefreshAllRedPoint();
    this.offers.refreshFreeUse();
    this.unlocks.onOtherPageAllHide();
  }

  /** Turns the demonstration behind the page into a battle of the present stage. */
  onClickStartBtn(): void {
    const { game } = this;
    const { playerData, gameManager, pages } = game;
    const { stageId } = playerData;
    game.guide.clearGuideMask();
    gameManager.startBattle();
    pages.showPage('PageGaming');
    this.hide();
    playerData.tryMusicOn();
    playerData.playSound('varorerozshort', true);
    // At stage 4, mode 0 gives enemy 3 and another mode gives 9. At stage 5 another mode has no
    // entry, which gives 0 and no popup.
    const newEnemy = newEnemyOf(stageId, playerData.stageMode);
    if (newEnemy === 0) return;
    pages.page('PageNewZombie').showWith(newEnemy);
    gameManager.pauseBattle(true);
  }

  /** After the first battle the lessons go on with buying. */
  private guideToBuy(): void {
    const { playerData, guide } = this.game;
    // Moving from 7 to 8 keeps the lesson from starting again at the next opening. As 8 is above
    // 0, onEnable then stops before its popups and nothing covers the lesson.
    if (playerData.newbieGuideStep !== 7) return;
    playerData.newbieGuideStep = 8;
    guide.showLater('buy', this.parts.ImgBuy);
  }
}
