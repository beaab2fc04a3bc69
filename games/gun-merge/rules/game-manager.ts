import type { PlayerData, RunningBattle } from '../player/player-data';
import type { PageCalls } from '../shell/page-calls';
import { randomInteger } from '../shell/random-integer';
import type { Tables } from '../tables/tables';
import type { Battle } from './battle';
import type { BattleEngine } from './battle-engine';
import { Drops } from './drops';
import { type Effects, noEffects } from './effects';
import { Enemies } from './enemies/enemies';
import { EnemyBullets } from './enemy-bullets/enemy-bullets';
import { Ground } from './ground/ground';
import { Hero } from './hero/hero';
import { HeroBullets } from './hero/hero-bullets';
import { HeroGun } from './hero/hero-gun';
import { Skills } from './hero/skills';
import { Steering } from './hero/steering';
import { BattleHud } from './hud/battle-hud';
import { Outcome } from './outcome';
import { Pet } from './pet/pet';
import { feeTryOffer, type Tryout } from './try-offer';
import { EnemyOutManager } from './waves/enemy-out-manager';

const DEMO = 0;
const BATTLE = 1;
/** The demonstration sends no enemy while this many live. */
const DEMO_CROWD = 7;

/** The fight: a battle for one stage, or the demonstration that goes on behind the home page. */
export class GameManager implements Battle, RunningBattle {
  /** 0 the demonstration, 1 a battle. */
  gameStatus: typeof DEMO | typeof BATTLE = DEMO;
  /** The battle is won, or the hero lies on the ground. */
  isFinish = false;
  /** The fight stands still, the player's income and waits with it. Effects go on. */
  stopUpdate = true;
  autoHandling = false;
  /** Gun and hero on trial for this battle, 0 for none. */
  tryGunId = 0;
  tryCharacterId = 0;

  /** Whatever flares up on the map and is gone. The view takes it over. */
  effects: Effects = noEffects;
  /** Whether the view has a figure already. The demonstration shows no others. */
  isDrawn: (figure: string) => boolean = () => true;
  readonly hero = new Hero(this);
  readonly ground: Ground;
  readonly steering = new Steering(this);
  readonly skills = new Skills(this);
  readonly heroGun = new HeroGun(this, this.steering, this.skills);
  readonly bullets = new HeroBullets(this);
  readonly enemies = new Enemies(this);
  readonly enemyBullets = new EnemyBullets(this);
  readonly hud = new BattleHud(this, this.steering, this.skills);
  readonly enemyOutManager = new EnemyOutManager(this, this.hud.waveBar);
  readonly outcome = new Outcome(this);
  readonly drops = new Drops(this, this.outcome);
  /** Fights at the hero's side; null while none is equipped. */
  pet: Pet | null = null;

  constructor(
    readonly engine: BattleEngine,
    readonly player: PlayerData,
    readonly tables: Tables,
    readonly screens: PageCalls,
  ) {
    this.ground = new Ground(engine, tables.map, this.hero.role);
    player.battle = this;
    player.onCarUseChange.push((id) => this.heroGun.setGun(id));
    engine.onStep((ms) => this.onUpdate(ms / 1000));
  }

  get isFought(): boolean {
    return this.gameStatus === BATTLE && !this.stopUpdate && !this.isFinish;
  }

  /** Sets up the hero on his map and lets the demonstration run. Tables and player must be loaded. */
  start(): void {
    const { player, engine } = this;
    this.hero.setRole(player.driverId);
    this.heroGun.setGun(player.carId);
    this.stopUpdate = false;
    this.ground.setMap(player.stageId);
    this.autoHandle();
    this.resetPet();
    engine.timers.every(this, 1000, () => this.inviteDemoEnemy());
  }

  /** The order matters: the hero aims at the enemy that the last frame has found, and bullets fly before they hit. */
  onUpdate(dt: number): void {
    if (this.stopUpdate) {
      this.heroGun.hush();
      return;
    }
    this.player.update(dt);
    this.skills.countDown(dt);
    this.hero.update(dt);
    if (this.autoHandling) this.steering.wander(dt);
    this.steering.update(dt);
    this.heroGun.update(dt);
    this.bullets.update(dt, this.heroGun.gunConfig!.bltSpeed);
    this.enemies.update(dt);
    this.enemyBullets.update(dt);
    this.enemyOutManager.update(dt);
    this.pet?.update(dt);
    this.skills.skill3Update(dt);
  }

  /** The demonstration: the hero strolls and shoots, and nothing is won or lost. */
  autoHandle(): void {
    this.enemyOutManager.refreshAutoHandlingEnemyIdList(this.player.stageId);
    this.gameStatus = DEMO;
    this.autoHandling = true;
    this.steering.stroll();
  }

  /** From the start button to the first frame of a battle. */
  startBattle(stage = this.player.stageId): void {
    this.stopAutoHandle();
    this.ground.setMap(stage);
    // On another map its old place may lie in a rock, far from the hero's new one.
    this.resetPet();
    this.enemyOutManager.initRule(stage);
  }

  /** Ends the demonstration: the field is cleared, the hero has all hearts again. */
  stopAutoHandle(): void {
    this.autoHandling = false;
    this.undoTry();
    this.outcome.begin();
    this.skills.skill1Time = 0;
    this.skills.skill3Time = 0;
    this.isFinish = false;
    this.gameStatus = BATTLE;
    this.steering.stop();
    this.hud.reset();
    this.hero.hp = this.hero.hpMax;
    this.enemies.destroyAllEnemy();
    this.enemyBullets.destroyAllEnemyBullet();
    this.bullets.destroyAllBlt();
    this.effects.sweep();
    this.resetPet();
  }

  pauseBattle(isPaused: boolean): void {
    this.stopUpdate = isPaused;
    this.hero.playbackRate = isPaused ? 0 : 1;
    if (isPaused) {
      this.hud.offControl();
      this.enemies.iceAllEnemy(99999, false);
    } else {
      this.enemies.stopIceAllEnemy();
    }
  }

  /** The equipped pet starts anew at the hero's side. */
  resetPet(): void {
    const { player, tables, hero } = this;
    const config = player.petId > 0 ? tables.pet.getConfig(player.petId) : null;
    this.pet = config && new Pet(this, config, hero.role.x, hero.role.y);
  }

  /** What the player may try in the coming battle. */
  showFeeTry(): readonly Tryout[] {
    return feeTryOffer(this);
  }

  /** Gives a tried gun and a tried hero back. */
  undoTry(): void {
    const { player } = this;
    if (this.tryGunId !== 0) {
      this.tryGunId = 0;
      player.changeUseCar(player.carMaxLvl, false, true);
    }
    if (this.tryCharacterId !== 0) {
      this.tryCharacterId = 0;
      player.setCharacterId(player.driverId, false, true);
      this.hero.setRole(player.driverId);
    }
  }

  randomInteger(low: number, high: number): number {
    return randomInteger(this.engine.random, low, high);
  }

  private inviteDemoEnemy(): void {
    const ids = this.enemyOutManager.AUTO_HANDLING_OUT_ENMEY;
    if (!this.autoHandling || ids.length === 0 || this.enemies.getEnemyCnt() >= DEMO_CROWD) return;
    const id = ids[this.randomInteger(0, ids.length - 1)]!;
    if (this.isDrawn(this.tables.enemy.getConfig(id)!.res)) this.enemies.createAutoEnemy(id);
  }
}
