/*
 * Keeps the player's coins, gems, red packet money and counters, nearly all of them in the
 * playerData of the save. Rewards arrive as events that Init subscribes to, run through the same
 * methods that direct callers use, and go out again as update events for the display. Most changes
 * save at once; mission counts, points and RedMoney leave that to the caller. A few values lie in
 * the device's storage instead, apart from the save.
 */
import type { Ground } from '../platform/ground';
import type { RedService } from '../platform/red-service';
import type { RewardFlight } from '../shell/events';
import { ReportDef } from '../shell/report-def';
import { TimeBindType } from '../shell/time-mgr';
import { IsSameDay } from '../shell/time-utils';
import { AddDailyStorageCount, GetDailyStorageCount } from './daily-count';
import type { PlantMapDataVO } from './game-data';
import type { GameMgr } from './game-mgr';
import type { PlayerDataVO } from './player-data';

const IS_FIRST_FAIL_INLEVEL = 'IS_FIRST_FAIL_INLEVEL';
const DAILY_BANNER_REFRESH_COUNT = 'DAILY_BANNER_REFRESH_COUNT';

/** The play money that is shown, and the last packet. Other pages of the box know them by these names. */
const gameMoney = 'gameMoney';
/** The page has stored it for a newcomer, where the browser stores anything. */
const FIRST_BALANCE = 20;
const updateMoney = 'updateMoney';

/**
 * Number.isFinite converts nothing, so NaN, infinities and numeric text are refused along with
 * negatives. 0 is an amount.
 */
const isAmount = (value: unknown): value is number => Number.isFinite(value) && (value as number) >= 0;

/** The purse, and the counters of everything that has a limit. */
export class PlayerDataMgr {
  hasNewFriend = false;

  constructor(private readonly parts: Ground & { readonly gameMgr: GameMgr; readonly redService: RedService }) {}

  /**
   * The garden variants of the coin and gem events share the handlers of the plain ones. Rewards
   * sent before this call reach nobody here.
   */
  Init(): void {
    const { events, timer } = this.parts;
    events.on('GET_MANY_COIN', this, this._onGetManyCoin);
    events.on('GET_MANY_COIN_INGARDEN', this, this._onGetManyCoin);
    events.on('GET_MANY_GEM', this, this._onGetManyGem);
    events.on('GET_MANY_GEM_INGARDEN', this, this._onGetManyGem);
    events.on('GET_REDPACKET', this, this._updateRedPack);
    timer.addTimeEvent(1000, TimeBindType.Loop, this._updateFriend, this);
  }

  // The purse.

  get Coin(): number {
    return this.own.coinAmount;
  }

  /** What is no amount changes nothing. */
  AddCoin(coins: number): void {
    if (!isAmount(coins)) return;
    this.own.coinAmount += coins;
    this.changed('UPDATE_GOLD');
  }

  ReduceCoin(coins: number): void {
    // With too few coins nothing is taken and the caller is not told, so ask CheckCoinEnough
    // first.
    if (!isAmount(coins) || this.Coin < coins) return;
    this.own.coinAmount -= coins;
    this.changed('UPDATE_GOLD');
  }

  CheckCoinEnough(price: number, showTip = false): boolean {
    const isEnough = this.Coin >= price;
    if (!isEnough && showTip) {
      this.parts.notice.show('金币不足');
      this.parts.policy.playSound('ERROR');
    }
    return isEnough;
  }

  get Gem(): number {
    return this.own.gemAmount;
  }

  set Gem(gems: number) {
    // Takes the new total, not a difference. With 30 gems a move of -50 would come to -20, which
    // is refused, and 30 remain. Ask CheckGemEnough before spending.
    if (!isAmount(gems)) return;
    this.own.gemAmount = gems;
    this.changed('UPDATE_DIAMOND');
  }

  /** Says so when there are too few. */
  CheckGemEnough(price: number): boolean {
    const isEnough = this.Gem >= price;
    if (!isEnough) this.parts.notice.show('钻石不足');
    return isEnough;
  }

  /** Gems that come or go. Their reason is reported, if they have one. */
  moveGems(more: number, reason = -1): void {
    this.Gem += more;
    if (reason < 0) return;
    const id = more > 0 ? ReportDef.GEM_ADD : ReportDef.GEM_CONSUME;
    // The gems are moved by now, so the second part is the new total: 20 more on top of 30 with
    // reason 3 reports "3" and "20_50".
    this.parts.common.mpsdk.reportEvent(id, `${reason}`, `${Math.abs(more)}_${this.Gem}`);
  }

  get RedMoney(): number {
    return this.own.redMoney;
  }

  set RedMoney(yuan: number) {
    // Does not save, unlike the setter for gems; _updateRedPack does so afterwards.
    if (isAmount(yuan)) this.own.redMoney = yuan;
  }

  /** What the top bar shows, in yuan. */
  get balance(): number {
    // Missing or empty text falls back to the first balance, while a stored "0" is text that
    // counts and stays 0. What can't be read as an amount shows as 0.
    const stored = Number(this.parts.engine.storage.get(gameMoney) || FIRST_BALANCE);
    return isAmount(stored) ? stored : 0;
  }

  get redReceiveCount(): number {
    return this.own.redReceiveCount;
  }

  /** One more packet was opened. */
  countRedPacket(): void {
    this.redReceiveCount = 1;
  }

  /** Adds to the count. */
  set redReceiveCount(more: number) {
    // Assigning 1 to a count of 3 makes 4. Don't use += from outside: it would add the old count
    // once more and give 7.
    this.own.redReceiveCount += more;
    this.save();
  }

  // Plants and the board.

  GetPlantMapData(): PlantMapDataVO[] {
    return this.parts.gameMgr.data.levelData.plantMapData;
  }

  GetMaxUnlockPlantLevel(): number {
    return this.own.maxPlantLevel;
  }

  SetMaxUnlockPlantLevel(level: number): void {
    const { events, gameMgr } = this.parts;
    this.own.maxPlantLevel = level;
    this.save();
    // The new best must be in place before this event, because listeners such as NewPlants and
    // MissionMgr work out rewards from it. The level is not compared with the old one; callers
    // must pass a higher one.
    events.event('UNLOCK_NEW_PLANT', { level });
    gameMgr.sendDataToServer();
  }

  /**
   * PlantPrices uses this count as the exponent of its growth: at 1.175, two purchases make the
   * plant cost about 1.38 times its base price.
   */
  addPlantsCount(level: number): void {
    this.own.plantsCount[level] = this.getPlantsCount(level) + 1;
    this.save();
  }

  getPlantsCount(level: number): number {
    return this.own.plantsCount[level] ?? 0;
  }

  CanThreeLevelFirstFreeGem(): boolean {
    return this.own.threeLevelFirstFreeGemCount < 1;
  }

  AddThreeLevelFirstFreeGemCount(): void {
    this.own.threeLevelFirstFreeGemCount += 1;
    this.save();
  }

  // The wheel.

  GetADLotteyAmount(): number {
    return this.own.ADLotteyAmount;
  }

  set ADLotteyAmount(left: number) {
    // Takes the number that is left, not a difference as redReceiveCount does.
    this.own.ADLotteyAmount = left;
    this.parts.events.event('UPDATE_SPIN');
    this.save();
  }

  getDailyFreeSpinTableUseCount(): number {
    return this.GetDailyStorageCount(this.own.dailyFreeSpinTableUseCount);
  }

  addDailyFreeSpinTableUseCount(): void {
    this.own.dailyFreeSpinTableUseCount = this.AddDailyStorageCount(this.own.dailyFreeSpinTableUseCount);
    this.save();
  }

  // Missions and marks. Callers that change them save.

  addMissionCount(id: string): void {
    // Not for missions whose reward was taken: -1 plus 1 would be 0, and the reward could be
    // earned again.
    this.own.missions[id] = this.getMissionsCount(id) + 1;
  }

  /**
   * Without a count it resets to 0, which also removes the mark of a taken reward. This is how
   * daily missions open again.
   */
  setMissionCount(id: string, count = 0): void {
    this.own.missions[id] = count;
  }

  /** −1 when its reward was taken. */
  getMissionsCount(id: string): number {
    return this.own.missions[id] ?? 0;
  }

  /**
   * Only sets the mark; MissionMgr pays.
   */
  getMissionReward(id: string): void {
    this.own.missions[id] = -1;
  }

  hasGotReward(id: string): boolean {
    return this.own.missions[id] === -1;
  }

  /** Something that is reported once in a player's life. */
  addPoint(id: number): void {
    this.own.point[id] = id;
  }

  hasPoint(id: number): boolean {
    // The id itself is the stored mark, so an id of 0 would read as not reported.
    return Boolean(this.own.point[id]);
  }

  /** The first time only. */
  reportOnce(id: number): void {
    if (this.hasPoint(id)) return;
    this.parts.common.mpsdk.reportEvent(id);
    this.addPoint(id);
    this.save();
  }

  GetExtraGuideList(): number[] {
    return this.own.extraGuideList;
  }

  SetExtraGuideList(id: number): void {
    this.own.extraGuideList.push(id);
    this.save();
  }

  getIsFirstFailInLevel(): boolean {
    // Kept on the device, not in the save. Before the first write it reads as false.
    return this.parts.engine.storage.get(IS_FIRST_FAIL_INLEVEL) === '1';
  }

  setIsFirstFailInLevel(hasFailed: boolean): void {
    this.parts.engine.storage.set(IS_FIRST_FAIL_INLEVEL, hasFailed ? '1' : '0');
  }

  // Times, on the platform's clock.

  getLastGetTimeRewardsTime(): number {
    return this.own.lastGetTimeRewardsTime;
  }

  setLastGetTimeRewardsTime(time: number): void {
    this.own.lastGetTimeRewardsTime = time;
    this.save();
  }

  // Counts that hold for a day.

  GetDailyStorageCount(text: string | null | undefined): number {
    // Read a text with the clock it was written by. Income keeps its daily count by ServerTime and
    // therefore calls the functions directly.
    return GetDailyStorageCount(text, this.parts.now);
  }

  AddDailyStorageCount(text: string | null | undefined, more = 1): string {
    return AddDailyStorageCount(text, this.parts.now, more);
  }

  GetDailyLocalStorageCount(key: string): number {
    return this.GetDailyStorageCount(this.parts.engine.storage.get(key));
  }

  AddDailyLocalStorageCount(key: string, more = 1): void {
    this.parts.engine.storage.set(key, this.AddDailyStorageCount(this.parts.engine.storage.get(key), more));
  }

  GetDailyBannerRefreshCount(): number {
    return this.GetDailyLocalStorageCount(DAILY_BANNER_REFRESH_COUNT);
  }

  SetDailyBannerRefreshCount(): void {
    this.AddDailyLocalStorageCount(DAILY_BANNER_REFRESH_COUNT);
  }

  getDailySuperLevelUpCountByID(id: number): number {
    const taken = this.own.dailySuperLevelUpStr;
    // One time stamp holds for the counts of all ids, so on another day each id reads as 0.
    return taken && IsSameDay(taken.time, this.parts.now) ? (taken.dataobj[id] ?? 0) : 0;
  }

  setDailySuperLevelUpCountByID(id: number, more = 1): void {
    const taken = this.own.dailySuperLevelUpStr;
    const count = this.getDailySuperLevelUpCountByID(id) + more;
    // On the same day 2 taken and 1 more make 3. On a new day the whole record is replaced, which
    // drops the counts of the other ids, and this one starts at 1.
    if (taken && IsSameDay(taken.time, this.parts.now)) taken.dataobj[id] = count;
    else this.own.dailySuperLevelUpStr = { time: this.parts.now, dataobj: { [id]: count } };
    this.save();
  }

  private get own(): PlayerDataVO {
    // Fetched on each use, so no method here holds on to an old object if the save's data is
    // replaced.
    return this.parts.gameMgr.data.playerData;
  }

  private save(): void {
    this.parts.gameMgr.SaveData();
  }

  private changed(event: 'UPDATE_GOLD' | 'UPDATE_DIAMOND'): void {
    this.save();
    this.parts.events.event(event);
  }

  private _onGetManyCoin(flight?: RewardFlight): void {
    // A missing flight or an amount of 0 ends here, without a save or an update event.
    if (flight?.amount) this.AddCoin(flight.amount);
  }

  private _onGetManyGem(flight?: RewardFlight): void {
    // A flight without an eventID falls back to -1 in moveGems and is not reported.
    if (flight?.amount) this.moveGems(flight.amount, flight.eventID);
  }

  private _updateRedPack(yuan: number): void {
    if (!isAmount(yuan)) return;
    this.RedMoney += yuan;
    this.parts.engine.storage.set(updateMoney, `${yuan}`);
    // Rounded to cents, so that binary fractions don't pile up in the text. A first packet of 1.5
    // on an empty storage gives 20 + 1.5 and stores "21.5".
    this.parts.engine.storage.set(gameMoney, `${Math.round(100 * (this.balance + yuan)) / 100}`);
    this.save();
    this.parts.events.event('UI_GET_REDPACKET');
    this.parts.redService.report(this.RedMoney, this.parts.gameMgr.level);
  }

  private _updateFriend(): void {
    const { friendOpenidlist } = this.parts.common.mpsdk;
    // Only an id that is not known yet gets past this. An empty list, or one that merely lost
    // friends, changes nothing.
    if (friendOpenidlist.every((id) => this.own.friend.includes(id))) return;
    // A copy, because with the platform's own array in the save, ids added to it later would
    // already look known.
    this.own.friend = [...friendOpenidlist];
    this.hasNewFriend = true;
    this.save();
  }
}
