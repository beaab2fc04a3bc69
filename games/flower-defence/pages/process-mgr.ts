import type { Engine } from '#engine/engine';
import type { FlowerDefence } from '../flower-defence';
import { ReportDef } from '../shell/report-def';
import { IsSameDay } from '../shell/time-utils';
import type { LoadingReport, LoadMgr } from './load-mgr';

/** What the game is called by its services. */
const identity = {
  gameid: 0,
  gamePath: 'tolmervax',
  shareImage: 'res/hua3.jpg',
  shareTitle: '有一天，花花王国来了一群僵尸...',
} as const;

/** From the first request to the board. Answers may come in any order; the steps never change. */
export class ProcessMgr {
  constructor(
    private readonly engine: Pick<Engine, 'log'>,
    private readonly game: FlowerDefence,
    private readonly load: LoadMgr,
  ) {}

  /** `report` shows how far it is, `enter` the board. Fails when the game can't go on. */
  async Start(report: LoadingReport, enter: () => void): Promise<void> {
    const { common, gameMgr } = this.game;
    const chosen = new Promise<object | undefined>((choose) => common.event.once('EVT_SD_SERVERDATA_OK', this, choose));
    await common.init(identity);
    common.platform.host.setKeepScreenOn();
    await this.load.loadLoading();
    common.mpsdk.reportEvent(ReportDef.EVENT_SHOWLOADING);
    const copy = await chosen;
    const since = common.servertime.now;
    await this.load.loadGame(report);
    gameMgr.init(copy);
    this.enter();
    enter();
    common.mpsdk.reportEvent(ReportDef.EVENT_LOADINGOVER, `${Math.round(common.servertime.now - since)}`);
  }

  private enter(): void {
    const { common, gameMgr, player, policy } = this.game;
    this.game.enter();
    common.sound.bgmState = common.sound.soundState = 1;
    policy.playMusic();
    common.event.on('EVT_PLATFORM_ONSHOW', this, () => this.engine.log.note('The game is seen again'));
    gameMgr.sendRankData();
    policy.init();
    common.mpsdk.reportEvent(ReportDef.EVENT_ENTERGAME, `${player.Coin}`, `${player.Gem}`);
    this.countDay();
  }

  /** Each day on which the game was started counts once, by the device's clock. */
  private countDay(): void {
    const { gameMgr, own, timer } = this.game;
    if (IsSameDay(timer.ServerTime, own.loadTime)) return;
    own.loadTime = timer.ServerTime;
    own.loadDays += 1;
    gameMgr.SaveData();
  }
}
