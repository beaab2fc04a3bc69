import { Setting } from '../tables/game-value';
import type { MainData } from './main-data';

const FREE_MS = 60_000;

/** Double speed, merging by itself and fivefold sunshine: all for a while. No gift shortens what runs already. */
export class Buffs {
  constructor(
    private readonly data: MainData,
    private readonly clock: { now(): number },
  ) {}

  /** One free minute in a player's life. */
  speedFree(): void {
    if (this.data.GetSundat() <= 0) return;
    this.data.AddCustomDataValue('sunsday', 1);
    this.speedUp(FREE_MS);
  }

  speedByVideo(): void {
    this.speedUp(2 * this.seconds(Setting.spdUpSeconds));
  }

  /** Buttons for more show as long as there is room for it. */
  get hasRoomForSpeed(): boolean {
    return this.data.GetSpdUpDuration() < this.mostSpeed - this.seconds(Setting.spdUpSeconds);
  }

  /** How much of the most that can be had is left, from 0 to 1. */
  get speedLeft(): number {
    return Math.min(1, this.data.GetSpdUpDuration() / this.mostSpeed);
  }

  mergeFree(): void {
    const { data, clock } = this;
    if (data.GetCompound() <= 0) return;
    data.AddCustomDataValue('ConmPound', 1);
    this.merge(Math.max(data.role.autoComposeTick, clock.now() + FREE_MS));
  }

  mergeByVideo(): void {
    const { data, clock } = this;
    const running = Math.max(data.role.autoComposeTick, clock.now());
    this.merge(running + 2 * this.seconds(Setting.autoComposeSeconds));
  }

  fivefold(): void {
    const running = Math.max(this.data.GetCustomData('X5_Money_EndTick'), this.clock.now());
    this.data.SetCustomData('X5_Money_EndTick', running + this.seconds(Setting.x5Seconds));
  }

  /** Won, not asked for: it has no limit, and today's point stays on the button. */
  giveSpeed(seconds: number): void {
    const { role } = this.data;
    role.spdUpTick = Math.max(role.spdUpTick, this.clock.now()) + 1000 * seconds;
  }

  private get mostSpeed(): number {
    return this.seconds(Setting.spdUpMost);
  }

  private seconds(setting: number): number {
    return 1000 * this.data.GameValue(setting);
  }

  private speedUp(ms: number): void {
    const { data, clock } = this;
    const { role } = data;
    const now = clock.now();
    const most = Math.max(role.spdUpTick, now + this.mostSpeed);
    role.spdUpTick = Math.min(Math.max(now, role.spdUpTick) + ms, most);
    data.SetRefreshData('btnSpd', 1);
  }

  private merge(end: number): void {
    this.data.role.autoComposeTick = end;
    this.data.SetRefreshData('btnAutoCompose', 1);
  }
}
