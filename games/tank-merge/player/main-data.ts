import type { Engine } from '#engine/engine';
import { SavedRecord } from '#kit/record/saved-record';
import { GUtil } from '../shell/g-util';
import type { UI } from '../shell/ui';
import { Setting } from '../tables/game-value';
import type { SD_AllSeeds } from '../tables/sd-all-seeds';
import type { SD_PlayerRank } from '../tables/sd-rows';
import { type GD_Role, newRole, readRole } from './gd-role';

export const SAVE_KEY = 'Quimb_Save100';
const DEVICE_KEY = 'KK32_rtbghdeXUDecq11Acw';

/** The two cards, by their numbers. */
export const CARD = { discount: 1, attack: 2 } as const;

/** Moments that the record keeps: when something ends, may be had again, or has begun. */
const MOMENTS = {
  role: ['spdUpTick', 'autoComposeTick'],
  custom: ['X5_Money_EndTick', 'freeLvTick', 'Compose_freeLvTick', 'shop_videobuy_cdTick', 'HintTimer'],
  daily: ['Task_4', 'dayOnlineTick'],
} as const;

/** What the player owns, and the rules that many pages share: prices, rates, times and daily counts. */
export class MainData {
  /** This device's number, 32 digits. Nothing in this build asks for it. */
  readonly uid: string;
  readonly record: SavedRecord<GD_Role>;
  private readonly util: GUtil;
  /** The player was asked what to do about a refused write, and hears no more of it until one has worked. */
  private askedAboutSaving = false;
  /** The latest moment that the game has seen, also in earlier visits. */
  private latest: number;

  constructor(
    private readonly engine: Pick<Engine, 'storage' | 'timers' | 'later' | 'clock' | 'random' | 'log'>,
    readonly allSeeds: SD_AllSeeds,
    private readonly ui: Pick<UI, 'UIPopTips' | 'UIPopDialog' | 'UIBuyDiamond'>,
  ) {
    this.util = new GUtil(engine);
    this.uid = this.deviceId();
    let isNew = true;
    this.record = new SavedRecord<GD_Role>(engine, {
      key: SAVE_KEY,
      fresh: () => newRole(this.now),
      read: (text) => {
        const role = readRole(text, allSeeds);
        isNew = !role;
        if (isNew) engine.log.note('本地存档读取失败');
        return role;
      },
      stamp: (role) => {
        role.saveCount += 1;
      },
    });
    this.latest = this.GetRefreshData('dayOnlineTick');
    if (isNew) this.SetCustomData('gameStartTime', this.util.SystemDay());
    engine.log.note(isNew ? '==> 未找到本地存档，使用新的存档。' : `==> 读取到本地存档${this.role.saveCount}`);
    engine.timers.every(this, 1000, () => this.mindRefusal());
  }

  get role(): GD_Role {
    return this.record.data;
  }

  private get now(): number {
    return this.engine.clock.now();
  }

  /** Changes are stored by themselves within half a second; this is for what must not wait. */
  SaveGame(): void {
    this.record.save();
  }

  /** What a new day brings back. An earlier day, after the clock was set back, counts as the same one. */
  UpdateDayTick(): void {
    this.mindClock();
    const today = this.util.SystemDay();
    const last = this.GetCustomData('game_day');
    if (today === last) return;
    this.SetCustomData('game_day', today);
    if (today < last) return;
    this.role.autoRefreshData = {};
    this.role.dayOnlineTime = 0;
    this.startCounting();
  }

  /** The player is here: notes the time away, and from when on today's time counts. */
  welcome(): void {
    const { role, now } = this;
    this.mindClock();
    if (role.offlineTick > 0) {
      const away = Math.min((now - role.offlineTick) / 1000, this.GameValue(Setting.offlineMost));
      role.offlineTime = Math.max(role.offlineTime, away);
    }
    role.offlineTick = 0;
    this.UpdateDayTick();
    this.startCounting();
  }

  /** The page hides, and may never come back. */
  farewell(): void {
    this.role.offlineTick = this.now;
    this.role.dayOnlineTime = this.GetDayOnlineTime();
    this.SetRefreshData('dayOnlineTick', this.now);
    this.record.write();
  }

  GameValue(key: number): number {
    return this.allSeeds.GameValue(key);
  }

  GetRefreshData(key: string): number {
    return this.role.autoRefreshData[key] ?? 0;
  }

  SetRefreshData(key: string, value: number): void {
    this.role.autoRefreshData[key] = value;
  }

  AddRefreshDataValue(key: string, by: number): void {
    this.SetRefreshData(key, this.GetRefreshData(key) + by);
  }

  GetCustomData(key: string): number {
    return this.role.customData[key] ?? 0;
  }

  SetCustomData(key: string, value: number): void {
    this.role.customData[key] = value;
  }

  AddCustomDataValue(key: string, by: number): void {
    this.SetCustomData(key, this.GetCustomData(key) + by);
  }

  /** Sunshine for the next plant of this level: each purchase makes it dearer. */
  GetTankCost(level: number): number {
    const { price, priceRate } = this.allSeeds.tanks[level]!;
    return Math.floor(price * priceRate ** (this.role.buyHistory[level] ?? 0)) * this.GetCostRate();
  }

  GetCostRate(): number {
    return this.role.costRate - this.rateOf(CARD.discount);
  }

  GetAtkRate(): number {
    return this.role.atkRate + this.rateOf(CARD.attack);
  }

  GetPrivilegesLv(card: number): number {
    return this.role.privileges[card] ?? 0;
  }

  /** What a card changes by itself, from 0 to 1. */
  rateOf(card: number): number {
    return this.allSeeds.privilegs[card]?.lvs[this.GetPrivilegesLv(card)]?.rate ?? 0;
  }

  /** The highest rank ever reached decides what things cost in diamonds. */
  private get bestRank(): SD_PlayerRank {
    return this.allSeeds.playerRanks[this.role.maxPlayerRank]!;
  }

  GetAutoComposeCostStar(): number {
    return this.bestRank.autoComposeCostStar;
  }

  GetBankCostStar(): number {
    return this.bestRank.getMoney2CostStar;
  }

  GetBankMaxValue(): number {
    return this.bestRank.maxMoney2;
  }

  /** Milliseconds of double speed that are left. */
  GetSpdUpDuration(): number {
    return Math.max(0, this.role.spdUpTick - this.now);
  }

  GetAutoComposeDuration(): number {
    return this.role.autoComposeTick - this.now;
  }

  GetX5MoneyDuration(): number {
    return this.GetCustomData('X5_Money_EndTick') - this.now;
  }

  GetActivityDisEndTime(): number {
    return Math.max(0, this.GetCustomData('activity51Tick') - this.now);
  }

  GetDayOnlineTime(): number {
    return this.role.dayOnlineTime + this.now - this.GetRefreshData('dayOnlineTick');
  }

  GetBuyDiamondData(): { readonly lv: number; readonly count: number } {
    if (this.GetRefreshData('BuyDiamond_Lv') === 0) this.SetRefreshData('BuyDiamond_Lv', 1);
    return { lv: this.GetRefreshData('BuyDiamond_Lv'), count: this.GetRefreshData('BuyDiamond_Count') };
  }

  CanSign(): boolean {
    return this.GetRefreshData('SignedToday') !== 1;
  }

  GetLuckyWheelFreeCount(): number {
    return Math.max(0, this.GameValue(Setting.wheelVideos) - this.GetRefreshData('luckywheel_videobuy_count'));
  }

  GetLuckWheelDay(): number {
    return this.GameValue(Setting.wheelFree) - this.GetRefreshData('LuckyWheel_buy_one');
  }

  GetDungeonCountToday(): number {
    return this.GameValue(Setting.dungeonsADay) - this.GetRefreshData('dungeon_dayCount');
  }

  /** One free double speed in a player's life. */
  GetSundat(): number {
    return 1 - this.GetCustomData('sunsday');
  }

  GetCompound(): number {
    return this.GameValue(Setting.freeAutoComposes) - this.GetCustomData('ConmPound');
  }

  GetVideoBuySunCount(): number {
    return this.GetRefreshData('BuySunCount');
  }

  SoundOn(): boolean {
    return this.engine.storage.get('SettingSound') !== 'Off';
  }

  MusicOn(): boolean {
    return this.engine.storage.get('SettingMusic') !== 'Off';
  }

  Alert_NotEnoughStar(): void {
    this.ui.UIPopTips.ShowTips('当前钻石不足!');
    this.engine.timers.after(this, 500, () => this.ui.UIBuyDiamond.Show(), { name: 'diamonds' });
  }

  Alert_NotEnoughMoney(): void {
    this.ui.UIPopTips.ShowTips('阳光不足！');
  }

  Alert_NotEmptySlot(): void {
    this.ui.UIPopTips.ShowTips('没有空位了！');
  }

  /** Whatever runs or waits as the clock is set back has as much time left as before. */
  private mindClock(): void {
    const { now, role } = this;
    const back = this.latest - now;
    this.latest = now;
    if (back <= 0) return;
    const moved = (moment: number): number => Math.max(0, moment - back);
    for (const key of MOMENTS.role) role[key] = moved(role[key]);
    for (const key of MOMENTS.custom) this.SetCustomData(key, moved(this.GetCustomData(key)));
    for (const key of MOMENTS.daily) this.SetRefreshData(key, moved(this.GetRefreshData(key)));
  }

  /** Also when midnight finds the player at play. */
  private startCounting(): void {
    this.SetRefreshData('Task_1', 1);
    if (this.GetRefreshData('Task_4') === 0) this.SetRefreshData('Task_4', this.now);
    this.SetRefreshData('dayOnlineTick', this.now);
  }

  private deviceId(): string {
    const { storage, random } = this.engine;
    const known = storage.get(DEVICE_KEY);
    if (known) return known;
    const group = (): string =>
      Math.floor((1 + random()) * 0x10000)
        .toString(16)
        .slice(1);
    const made = Array.from({ length: 8 }, group).join('');
    storage.set(DEVICE_KEY, made);
    return made;
  }

  /** A browser that stores nothing: the player decides whether to try again. */
  private mindRefusal(): void {
    const { refuses } = this.engine.storage;
    if (!refuses) this.askedAboutSaving = false;
    if (!refuses || this.askedAboutSaving) return;
    this.askedAboutSaving = true;
    const again = (): void => {
      this.role.saveCount += 1;
      this.record.write();
    };
    this.ui.UIPopDialog.ShowOKCANCEL('存档失败，是否重新存档？', null, again, () => {});
  }
}
