/*
 * Turns game events into progress on missions and pays for the finished ones. Rows of the
 * achievement table become MissionData objects at init, joined with the counts in the player's
 * data. After that both are kept in step: the object drives the windows, the stored count survives
 * a restart. An event passes through count, which may complete a mission and then sums up the
 * day's total. A claim goes through a video, then marks the mission as taken, pays by its kind and
 * saves. A timer starts the daily missions anew when the day changes.
 */
import type { VideoRequest } from '#kit/videos/videos';
import type { ShareMgr } from '../platform/share-mgr';
import { EGEM_ADD, ReportDef } from '../shell/report-def';
import { TimeBindType } from '../shell/time-mgr';
import { IsSameDay } from '../shell/time-utils';
import { AchievementConfigConfig } from '../tables/records';
import type { Household } from './household';
import type { ShopMgr } from './shop-mgr';

export const MissionType = { DAILY: 1, ACHIEVE: 2 } as const;

export const MissionTargetType = { TOTAL: 1, MERGE: 2, PASS: 3, AD: 4, GETAIR: 5, HAMSTER: 6 } as const;
export type MissionTargetType = (typeof MissionTargetType)[keyof typeof MissionTargetType];

/** Over when all other missions of the day are. */
const TOTAL_ID = 'Q1';

const { TOTAL, MERGE, PASS, AD, GETAIR, HAMSTER } = MissionTargetType;

/**
 * The Record type asks for an entry per target type, so a new target without a report id does not
 * compile.
 */
const reports: Readonly<Record<MissionTargetType, number>> = {
  [TOTAL]: ReportDef.EVENT_MISSION_ALL,
  [MERGE]: ReportDef.EVENT_MISSION_MIXPLANT,
  [PASS]: ReportDef.EVENT_MISSION_ZOMBIE,
  [AD]: ReportDef.EVENT_MISSION_VIDEO,
  [GETAIR]: ReportDef.EVENT_MISSION_HONEYBEE,
  [HAMSTER]: ReportDef.EVENT_MISSION_HAMSTE,
};

/**
 * complete and hasGot are not true together: a claim clears the first as it sets the second, and a
 * new day clears both.
 */
export interface MissionData {
  readonly id: string;
  readonly type: 1 | 2;
  readonly targetType: MissionTargetType;
  cur: number;
  readonly quest: number;
  /** Of merges: the level that they must make. 0 for any. */
  readonly limit: number;
  /** Its reward waits. */
  complete: boolean;
  hasGot: boolean;
  readonly rewardType: 'gold' | 'diamond';
  /**
   * Missions for gold load with 0 here and get their amount from priceGold.
   */
  reward: number;
  /** From this best plant on it is listed. */
  readonly showLevel: number;
}

/** Missions for every day, and goals for good. They count from the first start on, listed or not. */
export class MissionMgr {
  private dailies: MissionData[] = [];
  private achieves: MissionData[] = [];
  private readonly requests = new Map<string, VideoRequest>();

  constructor(
    private readonly parts: Household,
    private readonly share: ShareMgr,
    private readonly shop: ShopMgr,
  ) {}

  init(): void {
    const { events, timer } = this.parts;
    const rows = this.parts.config.GetDataList(AchievementConfigConfig);
    // The total is itself a daily row, so it is taken off: with 6 daily rows its quest is 5.
    const count = rows.filter(({ Type }) => Type === MissionType.DAILY).length - 1;
    const missions = rows.filter(({ Type }) => Type).map((row) => this.load(row, count));
    this.dailies = missions.filter(({ type }) => type === MissionType.DAILY);
    this.achieves = missions.filter(({ type }) => type === MissionType.ACHIEVE);
    this.priceGold();
    events.on('ENEMY_CLEER_INMAP', this, () => this.count(PASS));
    events.on('MERGE_PLANTS', this, ({ level }) => this.count(MERGE, level));
    events.on('GET_ONCE_DRONE', this, () => this.count(GETAIR));
    events.on('UI_WINFAILVIDEOOK', this, () => this.count(AD));
    events.on('UPDATE_HAMSTER', this, () => this.count(HAMSTER));
    events.on('UNLOCK_NEW_PLANT', this, () => {
      this.priceGold();
      events.event('MISSION_UPDATE');
    });
    // The day is checked before the total is summed up. The other way round, yesterday's finished
    // missions could complete and report a total that is then wiped at once.
    this._checkDaily();
    this.sumUp();
    timer.addTimeEvent(1000, TimeBindType.Loop, this._checkDaily, this);
  }

  // What is listed.

  get daily(): MissionData[] {
    return this.listed(this.dailies);
  }

  /** Of each row of goals the lowest that wasn't taken. */
  get achieve(): MissionData[] {
    return this.listed(this.achieves.filter(({ hasGot }) => !hasGot));
  }

  getDailyTotal(): MissionData | undefined {
    return this.dailies.find(({ id }) => id === TOTAL_ID);
  }

  hasFinshDaily(): boolean {
    // Looks at the full list, so the total and missions that are not listed count here too.
    return this.dailies.some(({ complete }) => complete);
  }

  hasFinshAchieve(): boolean {
    return this.achieves.some(({ complete }) => complete);
  }

  hasFinishQuest(): boolean {
    return this.hasFinshDaily() || this.hasFinshAchieve();
  }

  /** Milliseconds until all missions of the day begin anew. */
  get untilTomorrow(): number {
    const { now } = this.parts;
    // Hour 24 is the coming midnight in the device's time zone. At 22:30 this gives 5,400,000 ms
    // on an ordinary day.
    return new Date(now).setHours(24, 0, 0, 0) - now;
  }

  // Rewards.

  /** Each of them asks for a video. */
  getMissionReward(id: string): void {
    if (!this.waiting(id)) return;
    // One request object is kept per mission, so asking again for the same reward hands over the
    // same object and not a second one.
    const request = this.requests.get(id) ?? { pay: () => this.claim(id) };
    this.requests.set(id, request);
    this.share.ask(request);
  }

  /** Two videos for the same pay once. */
  private claim(id: string): void {
    // Looked up again, because the mission may have been taken or reset by a new day while the
    // video ran. In that case nothing is paid.
    const mission = this.waiting(id);
    if (!mission) return;
    const { events, player, policy } = this.parts;
    policy.playSound('CLICK');
    mission.complete = false;
    mission.hasGot = true;
    // Marked as taken before pay, since coin and gem events make PlayerDataMgr save on its own,
    // and that save should already hold the mark.
    player.getMissionReward(id);
    this.report(mission, 'receive');
    // What a window shows is owed: in the same write it is taken here and owed there.
    this.pay(mission);
    this.sumUp();
    events.event('MISSION_UPDATE');
    this.parts.gameMgr.SaveData();
  }

  /**
   * Goals pay straight into the purse, the day's total opens the window for a double reward, and
   * other daily missions show their reward first. Gems carry a reason for the report; coins have
   * none.
   */
  private pay({ id, type, reward: count, rewardType }: MissionData): void {
    const { events, windows } = this.parts;
    const isGold = rewardType === 'gold';
    if (type === MissionType.ACHIEVE) {
      if (isGold) events.event('GET_MANY_COIN', { amount: count });
      else events.event('GET_MANY_GEM', { amount: count, eventID: EGEM_ADD.GEM_ACHIEVE_TASKS });
    } else if (id === TOTAL_ID) {
      windows.showWindow('WinGetDoubleReword', { type: rewardType, count, winType: 'WinMission', taskType: TOTAL });
    } else {
      events.event('SHOW_GET_REWARD', {
        type: rewardType,
        count,
        ...(!isGold && { eventID: EGEM_ADD.GEM_DAILY_TASKS }),
      });
    }
  }

  private waiting(id: string): MissionData | undefined {
    return [...this.dailies, ...this.achieves].find((mission) => mission.id === id && mission.complete);
  }

  // Counting.

  private count(target: MissionTargetType, value = 0): void {
    // One event can move several missions, listed or not. value matters for merges only: a mission
    // with limit 5 counts merges that make level 5, one with limit 0 counts them all.
    const { events, gameMgr, player } = this.parts;
    let hasCounted = false;
    for (const mission of [...this.achieves, ...this.dailies]) {
      const { complete, hasGot, id, limit, quest, targetType } = mission;
      // Taken missions must be skipped: their stored count is -1, and adding 1 would make it 0 and
      // lose the mark.
      if (targetType !== target || complete || hasGot || (limit !== 0 && limit !== value)) continue;
      hasCounted = true;
      mission.cur += 1;
      player.addMissionCount(id);
      if (mission.cur >= quest) this.complete(mission);
    }
    // Has to run before the save below, as it may change the stored count of the total.
    this.sumUp();
    if (!hasCounted) return;
    events.event('MISSION_UPDATE');
    gameMgr.SaveData();
  }

  private complete(mission: MissionData): void {
    mission.cur = mission.quest;
    mission.complete = true;
    this.report(mission, 'true');
  }

  /** How many of the others are over. */
  private sumUp(): void {
    const total = this.getDailyTotal();
    // A taken total must keep its stored -1, which setMissionCount would overwrite. A finished one
    // must not be reported twice.
    if (!total || total.complete || total.hasGot) return;
    // The total is in this list too but can't count itself, as it is neither complete nor taken
    // here. Taken missions still count, so a claim does not lower the sum.
    total.cur = this.dailies.filter(({ complete, hasGot }) => complete || hasGot).length;
    this.parts.player.setMissionCount(total.id, total.cur);
    if (total.cur >= total.quest) this.complete(total);
  }

  /** Days change also while the page is open. */
  _checkDaily(): void {
    const { events, gameMgr, now, own, player } = this.parts;
    if (IsSameDay(own.lastMissionTime, now)) return;
    own.lastMissionTime = now;
    gameMgr.SaveData();
    for (const mission of this.dailies) {
      // A finished mission whose reward was not claimed loses it with the day. Goals are left
      // alone.
      Object.assign(mission, { cur: 0, complete: false, hasGot: false });
      player.setMissionCount(mission.id);
    }
    events.event('MISSION_UPDATE');
  }

  /** Two thirds of the price of the best plant for coins, until there is a better one. */
  private priceGold(): void {
    const { shop } = this;
    const plant = shop.getMaxGoldPlant();
    // At a price of 100 this gives 66. Without such a plant the reward is 0.
    const gold = plant ? Math.floor((shop.getCostCoin(plant) / 3) * 2) : 0;
    // Finished missions that still wait for their claim are priced anew as well.
    for (const mission of [...this.dailies, ...this.achieves]) if (mission.rewardType === 'gold') mission.reward = gold;
  }

  private load(row: AchievementConfigConfig, others: number): MissionData {
    const { ID: id, Type = 1, Type2 = MERGE, Quest1 = 0, Quest2: limit = 0, Gem = 0, PlanteLevel = 0 } = row;
    const { player } = this.parts;
    // The total takes its quest from the number of other daily rows, not from its own row, so it
    // follows when rows are added or removed.
    const quest = id === TOTAL_ID ? others : Quest1;
    const hasGot = player.hasGotReward(id);
    // Caps a stored count above the quest, as after a table change: 7 stored with a quest of 5
    // loads as 5 and is complete.
    const cur = Math.min(quest, player.getMissionsCount(id));
    return {
      id,
      type: Type,
      targetType: Type2,
      cur,
      quest,
      limit,
      complete: !hasGot && cur >= quest,
      hasGot,
      rewardType: Gem > 0 ? 'diamond' : 'gold',
      reward: Gem,
      showLevel: PlanteLevel,
    };
  }

  private listed(missions: readonly MissionData[]): MissionData[] {
    const best = this.parts.player.GetMaxUnlockPlantLevel();
    const known = new Set<string>();
    return missions.filter(({ id, limit, showLevel, targetType }) => {
      const key = `${targetType}_${limit}`;
      // Per target and limit the first row in table order wins, so the table must list easier
      // goals first. A row hidden by its level returns before its key is noted and does not block
      // a later one.
      if (id === TOTAL_ID || showLevel < 0 || showLevel > best || known.has(key)) return false;
      known.add(key);
      return true;
    });
  }

  private report({ targetType }: MissionData, step: string): void {
    this.parts.common.mpsdk.reportEvent(reports[targetType], step);
  }
}
