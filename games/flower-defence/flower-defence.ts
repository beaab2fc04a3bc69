import type { Debts } from '#kit/record/debts';
import { type HostPage, ownPage } from '#kit/videos/host-player';
import type { RulesEngine } from './platform/ground';
import { nobodyHears, type RedService } from './platform/red-service';
import { ShareMgr } from './platform/share-mgr';
import { ZkCommon } from './platform/zk-common';
import { ZKCommonMgr } from './platform/zk-common-mgr';
import type { CloudSave } from './platform/zk-common-serverdata';
import { AirDrop } from './player/air-drop';
import { Buffs } from './player/buffs';
import { BuyPlant } from './player/buy-plant';
import { catchUp } from './player/catch-up';
import { GameMgr } from './player/game-mgr';
import { GoldExchange } from './player/gold-exchange';
import { HandbookMgr } from './player/handbook-mgr';
import type { Household } from './player/household';
import { Income } from './player/income';
import { MissionMgr } from './player/mission-mgr';
import { NewPlants } from './player/new-plants';
import { NoticeMgr } from './player/notice-mgr';
import { Offers } from './player/offers';
import { type Owings, owedIn } from './player/owed';
import { PlantPrices } from './player/plant-prices';
import { PlayerDataMgr } from './player/player-data-mgr';
import { type Prize, payWhatIsOwed, Reward, type RewardPlan } from './player/rewards';
import { ShopMgr } from './player/shop-mgr';
import { SpeedUp } from './player/speed-up';
import { StartQueue } from './player/start-queue';
import { Welfare } from './player/welfare/welfare';
import { Battery, hydrantKind, popcornKind } from './rules/battery';
import { GameRoot } from './rules/board/game-root';
import { BossResult } from './rules/boss-result';
import { BulletMgr } from './rules/bullet-mgr';
import { DropMgr } from './rules/drop-mgr';
import { EnemyMgr } from './rules/enemy-mgr';
import { EntityListInView } from './rules/entity-mgr';
import { Enemy_Hamste } from './rules/hamster';
import { FunctionUnlockMgr } from './rules/lessons/function-unlock-mgr';
import { GuideMgr } from './rules/lessons/guide-mgr';
import { Hints } from './rules/lessons/hints';
import { LevelFlow } from './rules/level-flow';
import { DropItemMgr } from './rules/loot/drop-item-mgr';
import { PlantMgr } from './rules/plant-mgr';
import { Treasure } from './rules/treasure';
import { EventMgr } from './shell/event-mgr';
import { Notice } from './shell/notice';
import { type PlatformSettings, platform } from './shell/platform';
import { TimeMgr } from './shell/time-mgr';
import type { WindowOpener } from './shell/windows';
import { ConfigMgr } from './tables/config-mgr';

export interface Surroundings {
  readonly settings?: PlatformSettings;
  readonly cloud?: CloudSave;
  /** The window through which the host shows videos. */
  readonly page?: HostPage;
}

/** Without a view no window opens. */
const closed: WindowOpener = {
  isCovered: false,
  knows: () => false,
  showWindow() {},
  showWindowByQueue() {},
  showWhenCalm() {},
};

/** The whole game without its looks. The view listens to its parts; tests step it by hand. */
export class FlowerDefence implements Household {
  /** Carries events from part to part. */
  readonly events = new EventMgr();
  /** Short messages. */
  readonly notice = new Notice();
  /** The game's own timers. */
  readonly timer: TimeMgr;
  /** All figures. */
  readonly config: ConfigMgr;
  /** The host around the page. */
  readonly common: ZkCommon;
  /** Hears of the play money. */
  redService: RedService = nobodyHears;
  /** When which advert and which sound comes. */
  readonly policy: ZKCommonMgr;
  /** Rewards for videos. */
  readonly share: ShareMgr;
  /** Opens windows. */
  windows: WindowOpener = closed;

  /** The save. */
  readonly gameMgr: GameMgr;
  /** The purse and all counters. */
  readonly player: PlayerDataMgr;
  /** What is on its way to the player. It is read with the save. */
  owed!: Debts<Owings>;
  /** What cards and the garden add to the battle. */
  readonly buffs = new Buffs();
  /** What plants cost. */
  readonly prices: PlantPrices;
  /** What time brings. */
  readonly income: Income;
  /** What comes up by itself. */
  readonly offers: Offers;
  /** The button below the board. */
  readonly buying: BuyPlant;
  /** How plants are to be had. */
  readonly shop: ShopMgr;
  /** Plants that are new to the player. */
  readonly newPlants: NewPlants;
  readonly speedUp: SpeedUp;
  /** What the honeybee sells. */
  readonly airDrop: AirDrop;
  readonly exchange: GoldExchange;
  readonly missions: MissionMgr;
  /** Whom the player has met. */
  readonly handbook: HandbookMgr;
  /** What the operators have to say. */
  readonly news: NoticeMgr;
  /** What waits for a player who comes back. */
  readonly startQueue: StartQueue;
  /** Red packets, sign-in, wheel, lottery and fairies. */
  readonly welfare: Welfare;

  /** All entities on the board. */
  readonly entities = new EntityListInView();
  readonly plants: PlantMgr;
  /** The levels, and who comes in them. */
  readonly enemies: EnemyMgr;
  readonly bullets: BulletMgr;
  /** The plots, and the player's hand. */
  readonly board: GameRoot;
  /** What stands beside the path. */
  readonly hydrant: Battery;
  readonly popcorn: Battery;
  readonly hamster: Enemy_Hamste;

  /** What lies on the board. */
  readonly drops: DropItemMgr;
  /** Plants that come by themselves. */
  readonly deliveries: DropMgr;
  readonly flow: LevelFlow;
  readonly bossResult: BossResult;
  /** The zombie with the treasure, and how to call him. */
  readonly treasure: Treasure;

  /** The first minute. */
  readonly guide: GuideMgr;
  /** A finger that shows what to do next. */
  readonly hints: Hints;
  /** What opens from level to level. */
  readonly functions: FunctionUnlockMgr;

  constructor(
    readonly engine: RulesEngine,
    { settings = platform, cloud, page = ownPage() }: Surroundings = {},
  ) {
    this.timer = new TimeMgr(engine);
    this.config = new ConfigMgr(engine.log);
    this.common = new ZkCommon(engine, settings, cloud);
    this.policy = new ZKCommonMgr(this);
    this.gameMgr = new GameMgr(this);
    this.share = new ShareMgr(this, this.gameMgr, page);
    this.player = new PlayerDataMgr(this);
    this.prices = new PlantPrices(this.config, this.gameMgr, this.player);
    this.income = new Income(this);
    this.offers = new Offers(this, this.prices);
    this.guide = new GuideMgr(this);
    this.buying = new BuyPlant(this, this.prices, this.guide);
    this.shop = new ShopMgr(this, this.prices);
    this.newPlants = new NewPlants(this, this.shop, this.guide);
    this.airDrop = new AirDrop(this);
    this.exchange = new GoldExchange(this.gameMgr, this.player, this.shop);
    this.missions = new MissionMgr(this, this.share, this.shop);
    this.handbook = new HandbookMgr(this);
    this.news = new NoticeMgr(this);
    this.welfare = new Welfare(this, this.prices);
    this.plants = new PlantMgr(this);
    this.enemies = new EnemyMgr(this);
    this.bullets = new BulletMgr(this);
    this.board = new GameRoot(this);
    this.hydrant = new Battery(hydrantKind, this);
    this.popcorn = new Battery(popcornKind, this);
    this.hamster = new Enemy_Hamste(this);
    this.entities.fixed.push(this.hydrant, this.popcorn, this.hamster);
    this.drops = new DropItemMgr(this);
    this.deliveries = new DropMgr(this);
    this.flow = new LevelFlow(this);
    this.bossResult = new BossResult(this);
    this.treasure = new Treasure(this);
    this.hints = new Hints(this);
    this.functions = new FunctionUnlockMgr(this);
    this.speedUp = new SpeedUp(this, this.plants);
    this.startQueue = new StartQueue(this, this.income, this.news, this.welfare.signIn);
    engine.onStep((ms) => this.entities.step(ms));
  }

  /** The save is there: each part takes its share of it. */
  enter(): void {
    this.player.Init();
    this.owed = owedIn(this.gameMgr);
    payWhatIsOwed(this, this.deliveries);
    this.income.init();
    this.shop.init();
    this.newPlants.init();
    this.missions.init();
    this.handbook.init();
    this.welfare.init();
    this.buying.update();
    this.guide.init();
    this.hints.init();
    this.functions.init();
    this.plants.init();
    this.enemies.Init();
    this.flow.init();
    this.drops.init();
    this.deliveries.init();
    this.treasure.init();
  }

  /** Something is won. It is owed until the player has taken it. */
  win(prize: Prize, plan?: RewardPlan): Reward {
    return new Reward(this, prize, plan);
  }

  /** The board is shown. */
  play(): void {
    this.board.Init();
    this.hamster.Init();
    this.board.Start();
    catchUp(this);
    // During the first lessons nothing opens.
    if (!this.guide.IsGuide) this.startQueue.init();
  }
}
