/*
 * Runs the player's entry into the garden and the way out, and pays for the time between. Entering
 * stops the battle, turns the time away into drops on the ground and starts a timer by the minute;
 * leaving takes back the stop and the timer. Earnings are reckoned for each plant in whole ticks,
 * then split into drops. The offer of sunshine is a check of its own, with its time and count in
 * the save.
 */
import type { Offers } from '../../player/offers';
import type { Battle } from '../../rules/battle';
import type { Point } from '../../shell/game-def';
import { RandomBetween } from '../../shell/math-utils';
import { IsSameDay } from '../../shell/time-utils';
import { PlantsCardConfig } from '../../tables/records';
import { GameDef } from '../shell/game-def';
import { ReportDef } from '../shell/report-def';
import type { GardenDropData } from './garden-drop';
import type { GardenLand } from './garden-land';
import { ground } from './ground';
import type { Yard } from './yard';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** So long after the last visit the sun is offered again. */
const SUNSHINE_INTERVAL = 3 * MINUTE;
/**
 * Drops lie at least this far from each side of the ground.
 */
const EDGE = 20;

/**
 * The flag can be written here, while the land and the manager only read it.
 */
interface Visited extends Yard {
  readonly game: Battle & { readonly offers: Offers };
  readonly land: GardenLand;
  isGardenShown: boolean;
}

/** What happens when the player enters the garden, and when they leave. The battle stands still meanwhile. */
export class GardenVisit {
  constructor(private readonly rooms: Visited) {}

  enter(): void {
    const { rooms } = this;
    const { common, engine, gameMgr, policy } = rooms.game;
    common.mpsdk.reportEvent(ReportDef.EVENT_ENTER_GARDEN);
    rooms.isGardenShown = true;
    // The visit itself is the key, and leave deletes the same one, so other reasons to stand still
    // aren't touched.
    gameMgr.stoppedBy.add(this);
    policy.setScene(false);
    // Reads the time of the last visit, so it has to come before any update of that time.
    this._checkLevelEvent();
    rooms.garden.updateLevelTime();
    // The name lets leave clear this timer.
    engine.timers.every(this, MINUTE, () => rooms.garden.updateLevelTime(), { name: 'time' });
  }

  leave(): void {
    const { rooms } = this;
    const { engine, gameMgr, policy } = rooms.game;
    rooms.isGardenShown = false;
    gameMgr.stoppedBy.delete(this);
    rooms.garden.updateLevelTime();
    engine.timers.clear(this, 'time');
    policy.setScene(true);
  }

  /** The button that leads back counts as a visit, too. */
  goBack(): void {
    this.rooms.game.own.gardenSunshineTimer = this.rooms.game.timer.ServerTime;
  }

  /** Twice a day, and not at every visit. */
  _checkSunshine(): void {
    const { offers, own, timer, windows } = this.rooms.game;
    const { ServerTime: now } = timer;
    // Compares with the time of the last check, so it has to run before that time is overwritten
    // below.
    if (!IsSameDay(own.gardenSunshineTimer, now)) own.gardenSunshineCount = 0;
    const isDue = now - own.gardenSunshineTimer >= SUNSHINE_INTERVAL;
    // Set at each check, offer or not. Checks two minutes apart would therefore never be due.
    own.gardenSunshineTimer = now;
    if (isDue && own.gardenSunshineCount < GameDef.Garden_Sunshine_Count) {
      own.gardenSunshineCount += 1;
      windows.showWindow('WinGardenSunshine');
    } else offers.CheckShowInterstitial();
    this.rooms.game.gameMgr.SaveData();
  }

  /** What the plants have earned since the last visit. */
  private _checkLevelEvent(): void {
    const { game, garden } = this.rooms;
    const left = garden.getLevelTime();
    const away = game.now - left;
    // A time of 0 means no earlier visit is known; without this test it would count as an absence
    // since the clock's zero.
    if (left === 0 || away <= GameDef.Garden_OffReward_MinTime_MS) return;
    // The shortest absence that counts is taken off first, then the rest is capped.
    const span = Math.min(away - GameDef.Garden_OffReward_MinTime_MS, GameDef.Garden_OffReward_MaxTime_MS);
    const { coins, gems, exp } = this.earned(span);
    // A longer absence gives more drops but no more coins, as the sum is shared out: 600 coins
    // after a span of 90 minutes are 15 drops of 40.
    const count = span < HOUR ? 10 : span < 2 * HOUR ? 15 : span < 3 * HOUR ? 20 : 30;
    if (coins > 0) for (let i = 0; i < count; i++) this.scatter({ type: 'goldInGarden', count: coins / count });
    if (exp > 0) this.scatter({ type: 'ExpInGarden', count: exp * (1 + game.buffs.getGardenExpIncreases()) });
    if (gems > 0) garden.setBankDiamondCount(garden.getBankDiamondCount() + gems);
    // Measured by the whole absence, not by the shortened span.
    if (away > GameDef.Garden_ExcitingTime_ByLevelTime) game.events.event('PLANT_AllPlant_EXCITING_BYOFFTIME');
  }

  private earned(span: number) {
    const { game, land } = this.rooms;
    const sum = { coins: 0, gems: 0, exp: 0 };
    for (const { Plant } of land.BlockList) {
      const card = Plant && game.config.GetData(PlantsCardConfig, Plant.level);
      if (!card) continue;
      // Time2 counts in seconds. A span of ten minutes with a Time2 of 60 makes 10 ticks, and a
      // part of a tick is lost.
      const ticks = Math.floor(span / (1000 * card.Time2));
      // Coins need a loop because the random factor is drawn for each tick; gems and experience
      // are the same in each and are multiplied.
      for (let tick = 0; tick < ticks; tick++) {
        sum.coins += game.enemies.getSmallEnemyReward() * RandomBetween(game.engine.random, ...card.Float2);
      }
      sum.gems += ticks * card.Gem2;
      sum.exp += ticks * card.EXP2;
    }
    return sum;
  }

  private scatter(data: GardenDropData): void {
    const { drops, game } = this.rooms;
    const { random } = game.engine;
    const place: Point = {
      x: RandomBetween(random, EDGE, ground.width - EDGE),
      y: RandomBetween(random, EDGE, ground.height - EDGE),
    };
    drops.CreateDropItemInGarden(place, data, { deep: -100, rise: 0 });
  }
}
