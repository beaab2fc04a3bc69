import { Signal } from '#engine/signal';
import { maxInviteCount } from '../../player/talents';
import { Dialog } from '../../rules/dialogs/dialog';
import { TianFuAlertDialog } from './notices';

const FREE_DRAWS = 1;
const STOP_MS = 200;

/** Draws a talent: one a day for nothing, and one for each invited friend. */
export class TianFuDialog extends Dialog {
  readonly rows = this.game.confings.getTianFuCfgs();
  /** The light stands on this talent now. */
  readonly selected = new Signal<[id: number]>();
  /** Drawn already, but the light still runs. */
  private coming: number | undefined;

  override onOpened(): void {
    const { core, messages } = this.game;
    messages.addListener('notice_wx_onshow', () => core.tipMsg('成功邀请好友后获得抽奖次数'), this);
  }

  /** Whether it is seen as the player's. */
  isDrawn(id: number): boolean {
    return id !== this.coming && this.game.gameData.userData.tianfuIds.includes(id);
  }

  get hasAll(): boolean {
    return this.game.gameData.userData.tianfuIds.length >= this.rows.length;
  }

  get freeLeft(): number {
    return FREE_DRAWS - this.game.gameData.userData.tianfuFreeTimes;
  }

  get invitesLeft(): number {
    return Math.max(0, maxInviteCount - this.game.gameData.userData.tianfuYaoqingTimes);
  }

  onFree(): void {
    if (this.freeLeft > 0) this.draw('tianfuFreeTimes');
    else this.game.core.tipMsg('今日次数已用完');
  }

  onInvite(): void {
    if (this.invitesLeft > 0) this.draw('tianfuYaoqingTimes');
    else this.game.core.tipMsg('邀请好友获得抽奖次数');
  }

  private draw(times: 'tianfuFreeTimes' | 'tianfuYaoqingTimes'): void {
    const { confings, engine, gameData, layers } = this.game;
    const { userData } = gameData;
    const id = confings.getTianFuCfgByTimes(userData.tianfuIds.length)?.id ?? 1;
    if (this.isDrawn(id)) {
      engine.log.note(`获取的天赋id${id}重复`);
      return;
    }
    const others = this.rows.map((talent) => talent.id).filter((each) => each !== id && !this.isDrawn(each));
    userData[times] += 1;
    userData.tianfuIds.push(id);
    this.coming = id;
    gameData.upload();
    layers.changed.send(this);
    // The light runs over all that are left, in any order, and ends on the one that was drawn.
    const stops = [...this.mixed(others), id];
    stops.forEach((stop, index) => {
      engine.timers.after(this, index * STOP_MS, () => this.selected.send(stop));
    });
    engine.timers.after(this, stops.length * STOP_MS, () => {
      this.coming = undefined;
      layers.changed.send(this);
      layers.open(new TianFuAlertDialog(this.game, 'dialog/TianFuAlert.scene', id));
    });
  }

  private mixed(ids: readonly number[]): number[] {
    const { random } = this.game.engine;
    return ids
      .map((id) => ({ id, at: random() }))
      .sort((a, b) => a.at - b.at)
      .map(({ id }) => id);
  }
}
