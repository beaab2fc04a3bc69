import type { Debts } from '#kit/record/debts';
import { type HostPage, ownPage } from '#kit/videos/host-player';
import type { RulesEngine } from './platform/ground';
import { noRedService, type RedService } from './platform/red-service';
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
import { Income } from './player/income';
import { MissionMgr } from './player/mission-mgr';
import { NewPlants } from './player/new-plants';
import { NoticeMgr } from './player/notice-mgr';
import { Offers } from './player/offers';
import { type Owings, owedIn } from './player/owed';
import { PlantPrices } from './player/plant-prices';
import type { PlayerDataVO } from './player/player-data';
import { PlayerDataMgr } from './player/player-data-mgr';
import { type Prize, payWhatIsOwed, Reward, type RewardPlan } from './player/rewards';
import { ShopMgr } from './player/shop-mgr';
import { SpeedUp } from './player/speed-up';
import { _checkOfflineTime } from './player/start-queue';
import { Welfare } from './player/welfare/welfare';
import { Battery, hydrantKind, popcornKind } from './rules/battery';
import type { Battle } from './rules/battle';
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

/** So long after the start the first window may open. */
const GREETING_MS = 200;

/** Without a view no window opens. */
const closed: WindowOpener = {
  isCovered: false,
  knows: () => false,
  showWindow() {},
  showWindowByQueue() {},
  showWhenCalm() {},
};

/** What the game stands on: it is there before the first of its parts is made. */
class Needs {
  constructor(
    readonly engine: RulesEngine,
    protected readonly around: Surroundings = {},
  ) {}
}

/** The whole game without its looks. The view listens to its parts; tests step it by hand. */
export class FlowerDefence extends Needs implements Battle {
  readonly events = new EventMgr();
  readonly notice = new Notice();
  readonly timer = new TimeMgr(this.engine);
  readonly config = new ConfigMgr(this.engine.log);
  readonly common = new ZkCommon(this.engine, this.around.settings ?? platform, this.around.cloud);
  /** Keeps account of the play money. */
  redService: RedService = noRedService;
  readonly policy: ZKCommonMgr = new ZKCommonMgr(this);
  windows: WindowOpener = closed;

  readonly gameMgr: GameMgr = new GameMgr(this);
  readonly player: PlayerDataMgr = new PlayerDataMgr(this);
  owed!: Debts<Owings>;
  /** Rewards for videos. */
  readonly share = new ShareMgr(this, this.gameMgr, this.around.page ?? ownPage());
  readonly prices = new PlantPrices(this.config, this.player);
  /** How plants are to be had. */
  readonly shop = new ShopMgr(this);
  /** What time brings. */
  readonly income = new Income(this);
  /** What comes up by itself. */
  readonly offers = new Offers(this);
  /** What the honeybee sells. */
  readonly airDrop = new AirDrop(this);
  readonly exchange = new GoldExchange(this, this.shop);
  readonly missions = new MissionMgr(this, this.share, this.shop);
  /** Plants and zombies that the player has met. */
  readonly handbook = new HandbookMgr(this);
  /** What the operators have to say. */
  readonly news = new NoticeMgr(this);
  /** Red packets, sign-in, wheel, lottery and fairies. */
  readonly welfare = new Welfare(this);

  readonly buffs = new Buffs();
  readonly entities = new EntityListInView();
  readonly plants: PlantMgr = new PlantMgr(this);
  readonly enemies: EnemyMgr = new EnemyMgr(this);
  readonly bullets: BulletMgr = new BulletMgr(this);
  /** What stands beside the path. */
  readonly hydrant = new Battery(hydrantKind, this);
  readonly popcorn = new Battery(popcornKind, this);
  /** The first minute. */
  readonly guide = new GuideMgr(this);
  readonly board: GameRoot = new GameRoot(this, this.guide, this.offers, [this.hydrant, this.popcorn]);
  readonly drops: DropItemMgr = new DropItemMgr(this, this.board);
  readonly hamster = new Enemy_Hamste(this, this.drops);

  /** The button below the board. */
  readonly buying = new BuyPlant(this, this.guide);
  readonly newPlants = new NewPlants(this, this.shop, this.guide);
  /** Plants that come by themselves. */
  readonly deliveries = new DropMgr(this, this.shop, this.guide);
  readonly speedUp = new SpeedUp(this, this.plants);
  readonly flow = new LevelFlow(this, this.enemies);
  /** What opens from level to level. */
  readonly functions = new FunctionUnlockMgr(this);
  readonly bossResult = new BossResult(this, this.welfare, this.functions, this.enemies);
  /** The treasure zombie's sign, with the button that calls it. */
  readonly treasure = new Treasure(this, this.share, this.guide, this.enemies);
  /** A finger that shows what to do next. */
  readonly hints = new Hints(this, this.guide, this.buying, this.bossResult);

  constructor(engine: RulesEngine, around?: Surroundings) {
    super(engine, around);
    this.entities.fixed.push(this.hydrant, this.popcorn, this.hamster);
    engine.onStep((ms) => this.entities.step(ms));
  }

  get now(): number {
    return this.common.servertime.now;
  }

  get own(): PlayerDataVO {
    return this.gameMgr.data.playerData;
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
    if (this.guide.IsGuide) return;
    const { income, news, welfare } = this;
    this.engine.timers.after(this, GREETING_MS, () => _checkOfflineTime(this, income, news, welfare.signIn));
  }
}
