/*
 * Runs one plot of the garden: the plant on it, its mood, and what it throws. The record from the
 * garden data is the lasting state, and `refresh` and `updateState` work out the plant, its state
 * and the page from it. Petting raises `happyvalue`; once that is full, `beginSpell` starts a run
 * of bursts that ends in sleep. A count each second switches between rest and song and wakes the
 * sleeper. The timers `happy`, `tire` and `burst` carry the delayed steps, and any change that
 * overrides a mood must clear those that would still act on the old one.
 */
import type { BlockDataVO } from '../../player/garden-data';
import { Getweight, RandomBetween, RandomBetweenInt } from '../../shell/math-utils';
import { PlantsCardConfig } from '../../tables/records';
import type { PlantsCardRow } from '../../tables/rows';
import { GameDef } from '../shell/game-def';
import { numbered } from '../tables/numbered';
import type { GardenDropData } from './garden-drop';
import { type Carried, EPickType, GardenItem, type PickItem, placeIn } from './garden-item';
import { EnumPlantGardenState, GardenPlant } from './garden-plant';
import { type Place, plot, plots } from './ground';
import type { Yard } from './yard';

const { Normal, Sing, Exciting, Sleep, Happy } = EnumPlantGardenState;

/** What stands below the plant: nothing, how long it still sleeps, or how happy it is. */
export const EBlockViewState = { Normal: 0, Sleep: 1, Happy: 2 } as const;
export type EBlockViewState = (typeof EBlockViewState)[keyof typeof EBlockViewState];

/** Seconds between two songs. */
const SONG = [4, 8] as const;
/** The second thing of a burst comes so much later. */
const APART_MS = 500;
const SAY_MS = 3000;
/** Room that a speech bubble needs to the right. */
const BUBBLE = 110;

/** A plot, and the mood of the plant on it: one that is petted often enough sings, throws loot, and sleeps. */
export class GardenBlock extends GardenItem {
  protected override readonly depth = plot.touch.y + plot.touch.height / 2;
  Plant: GardenPlant | null = null;
  PlantState: EnumPlantGardenState = Normal;
  page: EBlockViewState = EBlockViewState.Normal;
  /** What is in the player's hand. */
  carried: 'plot' | 'plant' | null = null;
  /**
   * Set by `pet` alone. The second number is not capped at the maximum, and the pair stays as it
   * was when a spell puts `happyvalue` back to 0.
   */
  happiness: readonly [before: number, after: number] = [0, 0];
  /** What it says. */
  saying: string | null = null;
  /**
   * Changed in place by the methods below, which is how moods reach the saved data.
   */
  private record: BlockDataVO;
  /**
   * Seconds spent in the present stretch of rest or song.
   */
  private normalTimer = 0;

  constructor(rooms: Yard, index: number) {
    super(rooms);
    const { engine, events } = rooms.game;
    this.record = rooms.garden.getBlockByIndex(index)!;
    this.stand(this.record, plots[index]!);
    events.on('PLANT_SUNSHINE_INGARDEN', this, (isOn) => this.shine(isOn));
    events.on('PLANT_AllPlant_EXCITING_BYOFFTIME', this, () => this.excite());
    events.on('PLANT_SETKILLANI', this, ({ isShow }) => this.Plant?.SetKillAni(isShow));
    engine.timers.every(this, 1000, () => this.count());
    // Has to come last: a record that is already full of happiness starts a spell at once, and its
    // first loot falls from the place set by `stand`.
    this.refresh();
  }

  get data(): BlockDataVO {
    return this.record;
  }

  set data(record: BlockDataVO) {
    this.record = record;
    this.refresh();
  }

  get touchview(): Place {
    return placeIn(this, plot.touch);
  }

  get touchplant(): Place {
    return placeIn(this, plot.plant);
  }

  /** It speaks to the left, where there is more room. */
  get isTurned(): boolean {
    return this.x > this.rooms.game.drops.width - plot.width - BUBBLE;
  }

  /** How much of its sleep is over, in per cent, and how long the rest lasts. */
  get sleep(): { readonly share: number; readonly left: number } {
    const { sleepstart, sleepend } = this.record;
    const total = sleepend! - sleepstart!;
    const left = sleepend! - this.rooms.game.now;
    // With a sleep of 8000 ms and 2000 left, the share is 100 * 6000 / 8000 = 75. Past the end it
    // goes above 100, so callers compare with >=, while `left` stops at 0. A sleep of no length
    // counts as over, which also avoids dividing by zero.
    return { share: total > 0 ? Math.floor((100 * (total - left)) / total) : 100, left: Math.max(0, left) };
  }

  // What the player does.

  override click(): void {
    // A plant that is still happy from the last tap is not petted again; `calm` must run first.
    if (this.Plant && (this.PlantState === Normal || this.PlantState === Sing)) this.pet();
  }

  override startDrag(pick: PickItem): Carried | null {
    const { x, y, Plant } = this;
    const level = Plant?.level;
    // The plot itself can be moved in any mood, so this comes before the check that keeps a
    // sleeping plant in its place.
    if (pick.Type === EPickType.Block) {
      this.carried = 'plot';
      return { kind: 'plot', home: { x, y }, width: plot.width, height: plot.height, level };
    }
    if (this.PlantState === Sleep) return null;
    super.startDrag(pick);
    this.carried = 'plant';
    const { x: left, y: top, width, height } = this.touchplant;
    return { kind: 'plant', home: { x: left, y: top }, width, height, level };
  }

  override stopDrag(pick: PickItem): void {
    if (this.carried === 'plot') this.keepPlace(this.record);
    else super.stopDrag(pick);
    this.carried = null;
  }

  override returnToHouse(): void {
    this.rooms.garden.returnPlant(this.record);
  }

  // What it says.

  checkCanSay(): boolean {
    if (!this.Plant) return false;
    return this.PlantState === Normal || (this.PlantState === Sing && !this.rooms.sunshine.isOn);
  }

  PlantShowSay(): void {
    const { game, garden } = this.rooms;
    const sayings = garden.GardenLevel <= 3 ? garden.plantSayList1 : garden.plantSayList2;
    this.saying = sayings[RandomBetweenInt(game.engine.random, sayings.length)]!;
    const fall = (): void => {
      this.saying = null;
    };
    game.engine.timers.after(this, SAY_MS, fall, { name: 'say' });
  }

  // What it throws.

  /** Coins or gems, and experience. */
  getDropItem(): GardenDropData[] {
    const { game, garden } = this.rooms;
    const card = this.card;
    if (!card) return [];
    const { buffs, enemies, engine } = game;
    // The draw picks a kind by the weights of the card. Any kind but 1 and 2 means an empty throw,
    // without even experience.
    const kind = Getweight(engine.random, numbered(card, 'Weight'));
    if (kind !== 1 && kind !== 2) return [];
    // A function, so that the random factor is drawn only when coins are really thrown.
    const coins = (): number => enemies.getSmallEnemyReward() * RandomBetween(engine.random, ...card.Float1);
    const found: GardenDropData[] = [
      kind === 1 ? { type: 'goldInGarden', count: coins() } : { type: 'diamondInGarden', count: card.Gem1 },
    ];
    // Compares what the day has brought so far, not counting this throw. With `EXP1` 10 and an
    // increase of 0.2 the throw is worth 12.
    if (garden.getDailyAddExp() < GameDef.Garden_Online_MaxEXP) {
      found.push({ type: 'ExpInGarden', count: card.EXP1 * (1 + buffs.getGardenExpIncreases()) });
    }
    return found;
  }

  dropOneItem(): void {
    const { drops, game } = this.rooms;
    const { random, timers } = game.engine;
    // Drawn once per burst, so both things get the same value, somewhere around 180 and within 50
    // of it.
    const deep = 180 - RandomBetweenInt(random, -50, 50);
    for (const [index, data] of this.getDropItem().entries()) {
      // Reads `x` and `y` when it runs, so the second thing falls from where the plot stands by
      // then.
      const fall = (): void => {
        drops.CreateDropItemInGarden({ x: this.x + plot.width / 2 - 20, y: this.y }, data, { deep, rise: 0 });
      };
      if (index === 0) fall();
      else timers.after(this, APART_MS * index, fall);
    }
  }

  /** A tap on a sleeping plant shortens its sleep. No control does so. */
  _clickSleep(): void {
    if (this.PlantState !== Sleep) return;
    this.record.sleepend! -= GameDef.Garden_Sleeptime / GameDef.Garden_SleepWakeUp_ClickCount;
    // Checked at once, so that the tap which uses up the last of the sleep need not wait for the
    // next count.
    this.watchSleep();
    this.rooms.game.gameMgr.SaveData();
  }

  // How it feels.

  private refresh(): void {
    const { garden, sunshine } = this.rooms;
    const { itemindex } = this.record;
    const item = itemindex === null ? undefined : garden.getItemByIndex(itemindex);
    const level = item && this.rooms.game.config.GetData(PlantsCardConfig, item.configid)?.Level;
    // An empty plot and an item whose card has no level both end up without a plant. A plant of
    // unchanged level is kept as the same object.
    if (level === undefined) this.Plant = null;
    else if (this.Plant?.level !== level) this.Plant = new GardenPlant(level, this.rooms.game.common.settings.debug);
    this.normalTimer = 0;
    this.updateState();
    // Must follow `updateState`, because sunshine wipes happiness and sleep and overrides whatever
    // mood was just chosen.
    if (sunshine.isOn) this.shine(true);
  }

  private updateState(): void {
    const { timers } = this.rooms.game.engine;
    const { happyvalue, sleepend } = this.record;
    if (!this.Plant) {
      // If the plant left during a spell, `tire` would otherwise still fire, write sleep times
      // into the record and show the empty plot as asleep.
      timers.clear(this, 'burst');
      timers.clear(this, 'tire');
      this.feel(Normal);
    } else if (happyvalue >= GameDef.Garden_Happy_Max) this.beginSpell();
    else if (sleepend && this.rooms.game.now < sleepend) this.feel(Sleep);
    else this.feel(Normal);
  }

  private feel(state: EnumPlantGardenState, force = false): void {
    // Renamed because the outer `Normal`, `Sleep` and `Happy` are states of the plant, not pages.
    // Song and excitement have no page of their own and fall back to `none`.
    const { Normal: none, Sleep: asleep, Happy: happy } = EBlockViewState;
    this.PlantState = state;
    this.page = state === Sleep ? asleep : state === Happy ? happy : none;
    this.Plant?.setGardenState(state, force);
  }

  private pet(): void {
    const { engine, gameMgr } = this.rooms.game;
    const [least, most] = GameDef.Garden_ClickPlant_Happy_Value;
    // A happiness that is missing or not a number counts as 0; otherwise every later sum would be
    // spoilt too.
    const before = Number.isFinite(this.record.happyvalue) ? this.record.happyvalue : 0;
    this.feel(Happy);
    this.record.happyvalue = before + RandomBetweenInt(engine.random, least, most + 1);
    this.happiness = [before, this.record.happyvalue];
    // A full measure is acted on only here, so the spell begins after the happy moment and not on
    // the tap itself.
    const calm = (): void => {
      this.updateState();
    };
    engine.timers.after(this, GameDef.Garden_ClickHappy_Time_MS, calm, { name: 'happy' });
    gameMgr.SaveData();
  }

  private beginSpell(): void {
    const { game, garden } = this.rooms;
    garden.addDailyExcitingCountStr();
    garden.setBankDiamondCount(garden.getBankDiamondCount() + GameDef.Garden_Click_Exciting_AddGem);
    // Emptied before anything can call `updateState` again, which would start a second spell.
    this.record.happyvalue = 0;
    // Written now and again at the end of the spell. With a spell of 10 s and a sleep of 60 s, the
    // record first says 60 s from the start and in the end 70 s.
    this.tire();
    this.feel(Exciting, true);
    this.dropOneItem();
    this.burstEvery(1000 * this.card!.Time1);
    const sleep = (): void => {
      game.engine.timers.clear(this, 'burst');
      this.tire();
      this.feel(Sleep);
    };
    game.engine.timers.after(this, GameDef.Garden_Exciting_Time_MS, sleep, { name: 'tire' });
  }

  /** It will need its sleep, also when the page closes meanwhile. */
  private tire(): void {
    this.record.sleepstart = this.rooms.game.now;
    this.record.sleepend = this.rooms.game.now + GameDef.Garden_Sleeptime;
  }

  private burstEvery(ms: number): void {
    this.rooms.game.engine.timers.every(this, ms, () => this.dropOneItem(), { name: 'burst' });
  }

  /** In the sun no plant sleeps, and all throw twice as often. */
  private shine(isOn: boolean): void {
    if (!this.Plant) return;
    const { engine, gameMgr } = this.rooms.game;
    // A leftover `happy` or `tire` would change the mood in the middle of the sunshine, and an old
    // `burst` would keep its slower pace. When the sun goes, this is also what stops the bursts.
    for (const timer of ['happy', 'tire', 'burst']) engine.timers.clear(this, timer);
    Object.assign(this.record, { happyvalue: 0, sleepstart: 0, sleepend: 0 });
    this.feel(isOn ? Exciting : Normal);
    // With a `Time1` of 4 this is every 2000 ms, against 4000 ms in an ordinary spell.
    if (isOn) this.burstEvery(500 * this.card!.Time1);
    gameMgr.SaveData();
  }

  /** The player was away for long. */
  private excite(): void {
    if (!this.Plant) return;
    // A late `calm` would find happiness at 0 and a sleep that ends in the future, and would put
    // the plant to sleep while its bursts go on.
    this.rooms.game.engine.timers.clear(this, 'happy');
    this.record.happyvalue = GameDef.Garden_Happy_Max;
    this.updateState();
  }

  private count(): void {
    this.watchSleep();
    const { PlantState, rooms } = this;
    if (!this.Plant || (PlantState !== Normal && PlantState !== Sing)) return;
    this.normalTimer += 1;
    if (PlantState === Sing && rooms.sunshine.isOn) return;
    // The limit is drawn anew each second: up to 4 seconds nothing can change, above 8 it must,
    // and in between it is chance.
    if (this.normalTimer <= RandomBetween(rooms.game.engine.random, ...SONG)) return;
    this.normalTimer = 0;
    this.feel(PlantState === Sing ? Normal : Sing);
  }

  private watchSleep(): void {
    if (this.PlantState === Sleep && this.sleep.share >= 100) this.updateState();
  }

  /**
   * Undefined without a plant. `beginSpell` and `shine` rely on a card being there, and both are
   * reached only when a plant stands on the plot.
   */
  private get card(): PlantsCardRow | undefined {
    return this.Plant ? this.rooms.game.config.GetData(PlantsCardConfig, this.Plant.level) : undefined;
  }
}
