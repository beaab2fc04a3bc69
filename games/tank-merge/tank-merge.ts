import type { RulesEngine } from '#engine/engine';
import type { VideoPlayer } from '#kit/videos/videos';
import { ADSDK } from './platform/adsdk';
import { Achievements } from './player/achievements';
import { Buffs } from './player/buffs';
import { Flights } from './player/flights';
import { GiftBags } from './player/gift-bags';
import { Goods } from './player/goods';
import { LuckyWheel } from './player/lucky-wheel';
import { MainData } from './player/main-data';
import { Offers } from './player/offers';
import { Ranks } from './player/ranks';
import { Returns } from './player/returns';
import { TankShop } from './player/tank-shop';
import { Tasks } from './player/tasks';
import { Dungeons } from './rules/dungeons';
import { FlyBox } from './rules/fly-box';
import { GBattle } from './rules/g-battle';
import { GTime } from './rules/g-time';
import { REST_S } from './rules/waves';
import type { World } from './rules/world';
import { GAudio } from './shell/g-audio';
import { GUtil } from './shell/g-util';
import { plainUI, type UI } from './shell/ui';
import { SD_AllSeeds } from './tables/sd-all-seeds';

/** Seconds away for a box. */
const BOX_S = 20;
/** Seconds of play for a free turn of the wheel. */
const FREE_TURN_S = 300;

/** The whole game without its looks. The view listens to its parts; tests step it by hand. */
export class TankMerge implements World {
  /** All figures. */
  readonly allSeeds: SD_AllSeeds;
  /** The player's record and what follows from it. */
  readonly data: MainData;
  /** Time that pages can stop. */
  readonly time: GTime;
  readonly util: GUtil;
  readonly audio: GAudio;
  /** Rewarded videos. */
  readonly ads: ADSDK;
  /** Sunshine and diamonds on their way. */
  readonly flights: Flights;
  /** The pages; plain answers until the view brings its own. */
  readonly ui: UI = { ...plainUI };
  readonly ranks: Ranks;
  /** The field with the player's own plants. */
  readonly field: GBattle;
  /** The button that sells plants. */
  readonly shop: TankShop;
  /** The shop's two pages. */
  readonly goods: Goods;
  /** For players who have run out of something. */
  readonly offers: Offers;
  /** For players who come back. */
  readonly returns: Returns;
  readonly buffs: Buffs;
  readonly tasks: Tasks;
  readonly achievements: Achievements;
  readonly wheel: LuckyWheel;
  readonly gifts: GiftBags;
  readonly flyBox: FlyBox;
  readonly dungeons: Dungeons;
  /** Seconds towards the next free turn. */
  _51FreeTick = 0;

  constructor(
    readonly engine: RulesEngine,
    seeds: unknown,
    player: VideoPlayer,
  ) {
    this.allSeeds = new SD_AllSeeds(seeds);
    const { version, createTime } = this.allSeeds;
    engine.log.note(`读取种子成功 版本号:${version} 创建时间:${createTime}`);
    this.util = new GUtil(engine);
    this.data = new MainData(engine, this.allSeeds, this.ui);
    this.ranks = new Ranks(this.data);
    this.ranks.payOwed();
    this.time = new GTime(engine.log);
    this.audio = new GAudio(engine.sound);
    this.ads = new ADSDK(engine, player, this.time, this.data);
    this.flights = new Flights(engine, this.data, this.util, () => this.field.delays);
    this.field = new GBattle(this, this.data.role.tanks);
    this.shop = new TankShop(this.field, this);
    this.field.breached.on(this, () => this.adviseRank());
    this.offers = new Offers(this.data, this.flights);
    this.goods = new Goods(this, this.field, this.offers, this.shop);
    this.returns = new Returns(this.data, this.flights, this.field);
    this.buffs = new Buffs(this.data, engine.clock);
    this.tasks = new Tasks(this.data, engine.clock, this.flights);
    this.achievements = new Achievements(this.data, this.flights);
    this.wheel = new LuckyWheel(this);
    this.gifts = new GiftBags(this.data, this.field);
    this.flyBox = new FlyBox(this.field, this);
    this.dungeons = new Dungeons(this, this.field);
  }

  /** The battlefield that is shown. */
  get gbattle(): GBattle {
    return this.dungeons.fight?.battle ?? this.field;
  }

  /** All is loaded: zombies may come. */
  StartGame(): void {
    const { audio, data, time } = this;
    audio.soundOn = data.SoundOn();
    audio.bgmOn = data.MusicOn();
    audio.PlayBGM('Battle_mp3');
    this.OnEnterGame();
    this.wheel.payOwed();
    // Only a shop that this box hasn't would make it last longer.
    data.SetCustomData('activity51Tick', this.util.SystemMillionSecond());
    time.startTick(this.updateBattle, this);
    time.startTick(this.Update_51FreeCount, this, true, true);
    // Midnight may pass during play.
    time.startTick(data.UpdateDayTick, data, true, true);
  }

  /** The player is here, for the first time or again. */
  OnEnterGame(): void {
    const { data, field } = this;
    const { offlineTick } = data.role;
    const away = offlineTick > 0 ? (this.util.SystemMillionSecond() - offlineTick) / 1000 : 0;
    const boxes = away > BOX_S ? Math.min(Math.floor(away / BOX_S), field.GetEmptySlotCount()) : 0;
    if (boxes > 0) field.boxes.add(boxes);
    data.welcome();
    if (this.dungeons.fight) return;
    const { returns, ui } = this;
    if (returns.isDue) ui.UIOfflineReward.Show();
    // In front of what the time away has brought.
    if (returns.isDayDue) ui.UISignDay.Show();
  }

  /** The page hides, and may never come back. */
  OnPauseGame(): void {
    this.data.farewell();
  }

  /** One step of the engine. */
  step(): void {
    this.time.step();
  }

  private updateBattle(): void {
    this.gbattle.Update();
    if (!this.dungeons.fight) this.flyBox.Update();
  }

  /** Also while a page has stopped the battle. */
  private Update_51FreeCount(): void {
    this._51FreeTick += this.time.deltaTime;
    if (this._51FreeTick < FREE_TURN_S) return;
    this._51FreeTick = 0;
    this.data.AddCustomDataValue('51FreeCount', 1);
  }

  /** A player who is overrun and too weak for the next rank learns of the way down: once at each rank. */
  private adviseRank(): void {
    const { data, field, ranks, ui } = this;
    const told = `advised_${data.role.lv}`;
    if (data.GetCustomData('BattleFailedGuide_Passed') <= 0 || data.GetCustomData(told) > 0) return;
    if (field.PlayerPower() >= ranks.next.rightPower) return;
    data.SetCustomData(told, 1);
    // First the piggy bank has its harvest.
    field.delays.RunDelay(REST_S, () => ui.UIRank.Show(), this);
  }
}
