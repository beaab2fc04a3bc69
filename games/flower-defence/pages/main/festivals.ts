/*
 * Wires the rain button, the plant packet and the entries of the two small menus, and keeps their
 * look up to date. Counts, marks and visibility come from look(), which reads the game afresh and
 * sets them anew, so it may run as often as events ask. A tap on the rain button goes through
 * rain() to a video, and the outcome comes back through rainVideo.
 */
import type { Engine } from '#engine/engine';
import type { FlowerDefence } from '../../flower-defence';
import { SceneID_WX } from '../../platform/zk-common-def';
import { EGEM_ADD, ReportDef } from '../../shell/report-def';
import { breathe } from '../breathe';
import type { fui_MainScene } from '../components/main-scene';
import { booked } from '../welfare/booked';

const RAIN_AFTER_MS = 1000;
export const FREE_GEMS = 50;

/** Controls that do more than open a window: rain, packets for plants, and the two small menus. */
export class Festivals {
  private readonly rainVideo = booked(
    () => this.game.welfare.rain.book(),
    () => {
      this.report('end');
      // The window waits 1000 ms, while look() below runs at once.
      this.engine.timers.after(this, RAIN_AFTER_MS, () => this.game.windows.showWindow('WinFallRed'));
      this.look();
    },
    () => this.report('false'),
  );

  constructor(
    private readonly engine: Engine,
    private readonly game: FlowerDefence,
    private readonly parts: fui_MainScene,
  ) {
    const { btn_fallred, btn_More, btn_plantred, setting } = parts;
    const { events, welfare, windows } = game;
    btn_fallred.onTap(() => this.rain());
    btn_plantred.onTap(() => welfare.plantPackets.take());
    setting.btn_sign.onTap(() => windows.showWindow('WinSign'));
    btn_More.btn_collection.onTap(() => windows.showWindow('WinCollect'));
    // Only raises an event: MainScene hears it and, since 50 is above zero, opens WinGetReward
    // with this reward.
    btn_More.btn_demo.onTap(() =>
      events.event('SHOW_GET_REWARD', { type: 'diamond', count: FREE_GEMS, eventID: EGEM_ADD.GEM_DEMO }),
    );
    const changes = [
      'GAME_PASSLEVEL',
      'UNLOCK_NEW_PLANT',
      'GET_PLANT_RED',
      'MAIN_PHONE_UPDATE',
      'UI_HIDEWINDOW',
      'GAME_GETREWARDCOLLECTION',
    ] as const;
    for (const event of changes) events.on(event, this, this.look);
    events.on('UI_SHOWWINDOW', this, () => {
      btn_More.state.page = 0;
    });
    this.look();
  }

  private rain(): void {
    const { notice, share, welfare } = this.game;
    // With nothing left it ends before the report, so 'start' is sent only when a video is really
    // asked for.
    if (welfare.rain.left === 0) {
      notice.show('剩余次数不足');
      return;
    }
    this.report('start');
    share.forceVideo(this.rainVideo);
  }

  private report(step: string): void {
    this.game.common.mpsdk.reportEvent(ReportDef.FALL_RED_VIDEO, step);
  }

  private look(): void {
    const { common, gameMgr, income, welfare } = this.game;
    const { btn_bonus_ex, btn_fallred, btn_More, label_plantred, plantPackets: place, setting } = this.parts;
    const { levelPackets, lottery, plantPackets, rain, signIn } = welfare;
    const hasWon = gameMgr.level > 1;
    const hasGift = !income.getHasGetDailyColReward() && common.platform.ShowInBy(SceneID_WX.COLLECT);
    btn_fallred.visible = btn_More.visible = hasWon;
    place.visible = hasWon && plantPackets.hasNext;
    btn_fallred.c1.page = Number(rain.left === 0);
    btn_fallred.label_text.text = `今日免费${rain.left}次`;
    label_plantred.text = `${plantPackets.nextLevel}级可领取`;
    this.shine(plantPackets.plantRedLevel > 0);
    btn_More.btn_collection.c1.page = Number(hasGift);
    btn_More.mark.visible = hasGift || levelPackets.hasUnreceivedRed || lottery.isLit;
    setting.btn_sign.c1.page = Number(!signIn.isTaken);
    setting.red.visible = !signIn.isTaken;
    // 12.5 becomes '12.50': the cells get 1, 2, the point, 5 and 0, and the sixth is emptied, so
    // that no digit of a longer sum stays behind.
    const figures = gameMgr.today.red.toFixed(2);
    const { money_0, money_1, money_2, money_3, money_4, money_5 } = btn_bonus_ex;
    for (const [index, cell] of [money_0, money_1, money_2, money_3, money_4, money_5].entries()) {
      cell.text = figures[index] ?? '';
    }
  }

  /** A packet waits. */
  private shine(isDue: boolean): void {
    const { btn_plantred, img_plantred } = this.parts;
    btn_plantred.mark.visible = isDue;
    const petals = isDue ? 'ui/petals-gold' : 'ui/petals';
    // The picture also serves as memory: look() runs often, but only a change of petals reaches
    // breathe(), so a running breath isn't started anew each time.
    if (img_plantred.src === petals) return;
    img_plantred.src = petals;
    breathe(this.engine, btn_plantred.packet, isDue, 1.08, 420);
  }
}
