import { Picture } from '#engine/controls/picture';
import type { Engine } from '#engine/engine';
import type { FlowerDefence } from '../../../flower-defence';
import { FREE_GEMS } from '../../../pages/main/festivals';
import type { MainScene } from '../../../pages/main-scene';
import type { ViewMgr } from '../../../pages/view-mgr';
import { GuideType } from '../../../shell/events';
import { EGEM_ADD } from '../../../shell/report-def';
import { IsSameDay } from '../../../shell/time-utils';
import type { Rooms } from '../../rooms';
import { GameDef } from '../../shell/game-def';
import { ReportDef } from '../../shell/report-def';
import { WinRecommend } from '../promotion/win-recommend';
import { ButtonHints } from './button-hints';
import { HostSigns } from './host-signs';
import { IncomeBar } from './income-bar';
import { MoreGameIcon } from './more-game-icon';

/** What the main scene can do besides, and no control of it asks for. */
export class SideDoors {
  readonly hints: ButtonHints;
  /** Hidden where the settings say so. */
  readonly income: IncomeBar | undefined;
  readonly moreGame: MoreGameIcon | undefined;
  readonly recommended: WinRecommend | undefined;
  private readonly investDot: Picture;
  private readonly gardenDot: Picture;
  private readonly gems = { shareid: ReportDef.SHARE_SIGN, pay: () => this.giveGems() };

  constructor(
    engine: Engine,
    private readonly rooms: Rooms,
    private readonly view: ViewMgr,
    readonly scene: MainScene,
  ) {
    const { game } = rooms;
    this.investDot = new Picture(engine.files, 'ui/dot');
    scene.parts.btn_invest.lay(this.investDot, { r: -4, t: -8, w: 36, h: 36 });
    rooms.investments.lit.on(this, (isLit) => this.setInvestRedPoint(isLit));
    this.setInvestRedPoint(false);
    this.gardenDot = new Picture(engine.files, 'ui/dot');
    scene.parts.btn_Garden.redPoint.lay(this.gardenDot, { w: 36, h: 36 });
    for (const event of ['ON_CARD_UPDATE', 'ON_CARD_BOOK_UPDATE', 'UPDATE_DIAMOND'] as const) {
      game.events.on(event, this, () => this.markGarden());
    }
    new HostSigns(engine, game, view, scene.parts);
    this.markGarden();
    this.hints = new ButtonHints(engine, game, view, scene.parts);
    const { btn_bonus, btn_freeDiamond, btn_More } = scene.parts;
    btn_bonus.onTap(() => view.showWindow('WinRedDividend'));
    for (const button of [btn_freeDiamond, btn_More.btn_demo]) button.onTap(() => this.askForGems());
    if (game.common.settings.app) return;
    this.income = new IncomeBar(engine, game, scene.parts);
    this.moreGame = new MoreGameIcon(engine, rooms, scene.parts);
    this.recommended = new WinRecommend(engine, rooms, scene.root);
  }

  /** Gems for nothing; on some hosts for a video, or for a look at another game. */
  private askForGems(): void {
    const { common, share } = this.game;
    const { isAndroid, iswxgame } = common.platform;
    if (!common.settings.app) this.view.showWindow('WinFreeEarn');
    else if (isAndroid || iswxgame) share.forceVideo(this.gems);
    else this.giveGems();
  }

  private giveGems(): void {
    const gift = { type: 'diamond', count: FREE_GEMS, eventID: EGEM_ADD.GEM_DEMO } as const;
    this.game.events.event('SHOW_GET_REWARD', gift);
  }

  /** A lesson on the garden's button. */
  _gardenGuide(): void {
    const { btn_Garden } = this.scene.parts;
    btn_Garden.visible = true;
    this.game.events.event('GUIDE_STEP_START', { id: 0, type: GuideType.CLICK, param: btn_Garden });
  }

  /** Not on the day on which the account was made. */
  _canOpenGarden(): boolean {
    const { common, timer } = this.game;
    return common.settings.debug || !IsSameDay(common.mpsdk.account?.createTime ?? 0, timer.ServerTime);
  }

  /** A card can rise or be put down, or a set of cards is complete. */
  private markGarden(): void {
    const { cardBooks, cards } = this.rooms;
    this.gardenDot.visible =
      cards.hasRedPoint(cards.getUnlockCards()) || cards.canPutPlant() || cardBooks.hasBookReward();
  }

  /** An investment can begin, or has paid off. */
  setInvestRedPoint(isLit: boolean): void {
    this.investDot.visible = isLit;
  }

  _onInvest(): void {
    this.view.showWindow('WinInvestment');
  }

  _onShare(): void {
    this.game.share.tell(ReportDef.SHARE_SETINGINMAIN);
  }

  /** Calls the zombie with the treasure as soon as enough others have fallen. */
  TreasureAuto(): void {
    const { common, own, treasure } = this.game;
    const isOver = own.treasureAppearTimes >= GameDef.TreasureCount;
    if (treasure.kills < treasure.goal || isOver) return;
    common.mpsdk.reportEvent(ReportDef.MYSTERY_AUTO);
    treasure._onImmediately();
  }

  private get game(): FlowerDefence {
    return this.rooms.game;
  }
}
