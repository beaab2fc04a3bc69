import type { Random } from '#engine/seams/random';
import type { Sound } from '#engine/sound/sound';
import type { Timers } from '#engine/time/timers';
import type { StorageData } from '../player/storage-data';
import { EGameState } from '../shell/enums';
import { GameDefine } from '../shell/game-define';
import { GameEvent } from '../shell/game-event';
import type { GameModule } from '../shell/game-module';
import type { MathUtil } from '../shell/math-util';
import { SoundDefine } from '../shell/sound-define';
import type { ResConfigData } from '../tables/res-config-data';
import { Bend } from './bend';
import { BlockControl } from './block-control';
import { Buildings } from './buildings';
import { Camera } from './camera';
import { findContacts } from './contacts';
import { DiamondControl } from './diamond-control';
import { Finger } from './finger';
import { layRoad } from './lay-road';
import { PlaneControl } from './plane-control';
import { PlayerScript, type Touchable } from './player-script';
import { recycle } from './recycle';
import { lineUp, reset } from './reset';
import { revive } from './revive';
import { driveRival } from './rivals';
import { Road, startOfCourse } from './road';
import { AI_NAME_NUM, SkinManager, splatColour } from './skin-manager';

/** The ball may lean this far out of the outer lanes. */
const EDGE = 2.1;
/** Stage pixels of a drag to one lane. */
const LANE = 100;
const NAMES = Array.from({ length: AI_NAME_NUM }, (_, name) => name);

export interface RaceNeeds {
  readonly random: Random;
  readonly timers: Timers;
  readonly sound: Sound;
}

/**
 * The race by its rules: one ball that a finger steers, four that steer themselves, and a road that is laid before
 * them. Whoever shows it only looks at it.
 */
export class GameScene {
  gameState = EGameState.WAIT;
  /** Players passed: the score. */
  exceedNum = 0;
  /** Diamonds picked up in this run. */
  diamond = 0;
  /** Which of the grounds the player has chosen. */
  sceneIndex = 0;

  /** All that lies along the road, and how far it has been laid. */
  readonly road = new Road();
  readonly course = startOfCourse();
  readonly player: PlayerScript;
  readonly aiBalls: readonly PlayerScript[];
  readonly finger = new Finger();
  readonly camera = new Camera();
  /** Where the far road swings. */
  bend: Bend;

  readonly skinManager: SkinManager;
  readonly blockControl: BlockControl;
  readonly diamondControl: DiamondControl;
  readonly planeControl: PlaneControl;
  readonly buildings: Buildings;

  constructor(
    readonly needs: RaceNeeds,
    readonly hub: GameModule,
    readonly dice: MathUtil,
    readonly tables: ResConfigData,
  ) {
    const { road, course } = this;
    this.bend = new Bend(dice, 739);
    this.skinManager = new SkinManager(dice);
    this.blockControl = new BlockControl(road, course, dice, tables, hub);
    this.diamondControl = new DiamondControl(road, course, dice, hub);
    this.planeControl = new PlaneControl(road, () => this.sceneIndex);
    this.buildings = new Buildings(road, dice, this.skinManager);
    for (let i = 0; i < GameDefine.MAX_BUILD_NUM; i++) this.buildings.nextColour(this.planeControl.goal);

    this.player = new PlayerScript(false, needs.random());
    this.aiBalls = Array.from({ length: GameDefine.AI_COUNT }, () => new PlayerScript(true, needs.random()));
    for (const ball of this.aiBalls) ball.trailIndex = dice.pick(tables.trailSkin).id;
    // Only in the first race of a visit they start 4 apart.
    lineUp(this, 4);
  }

  /** Takes the player's choices from the record and begins to listen. */
  init(record: StorageData): void {
    const { hub, player } = this;
    const applyChoices = (): void => {
      player.skinIndex = record.showSkinIndex;
      player.trailIndex = record.trailIndex;
      this.sceneIndex = record.sceneIndex;
      for (const ball of this.aiBalls) if (ball.skinIndex === player.skinIndex) this.disguise(ball);
    };
    applyChoices();
    for (const event of [GameEvent.CHANGE_SKIN, GameEvent.ChangeTrail, GameEvent.ChangeScene]) {
      hub.on(event, this, applyChoices);
    }
    hub.on(GameEvent.START, this, () => this.onStart());
    hub.on(GameEvent.REVIVE, this, () => revive(this));
    for (const event of [GameEvent.RESET, GameEvent.BACK, GameEvent.START_AGAIN]) {
      hub.on(event, this, () => reset(this));
    }
    hub.on(GameEvent.RESTART, this, () => this.onRestart());
    hub.on(GameEvent.PAUSE, this, (paused) => this.onPause(paused));
  }

  /** One step of the race. */
  onLoop(ms: number): void {
    const { player, blockControl, planeControl } = this;
    blockControl.slide();
    planeControl.onPlaneColor();
    this.road.growSplats(ms);
    if (this.gameState === EGameState.PAUSE) return;

    player.slowDown(ms / 1000);
    layRoad(this);
    recycle(this);
    if (this.gameState !== EGameState.GAME) this.finger.rest();
    else if (player.gameOver) this.crash(ms);
    else this.run(ms);
    for (const ball of [player, ...this.aiBalls]) findContacts(ball, this.road, (thing) => this.onContact(ball, thing));
  }

  /** How thick the speed lines fly: none up to 24 units a second. */
  get wind(): number {
    const { speed } = this.player;
    const rolls = this.gameState === EGameState.GAME || this.gameState === EGameState.PAUSE;
    return rolls && speed >= 25 ? 7 * (speed - 24) : 0;
  }

  setScore(score: number): void {
    this.exceedNum = score;
    this.hub.event(GameEvent.SCROE_CHANGE, score);
  }

  /** One more player is left behind. */
  countPassed(): void {
    this.needs.sound.play(SoundDefine.PASS);
    this.setScore(this.exceedNum + 1);
  }

  createDeadPoint({ x, z, skinIndex }: PlayerScript): void {
    this.road.splats.push({ x, y: 0.005, z, colour: splatColour(skinIndex), size: 0.05 });
  }

  /** Another ball under another name, and never the player's own. */
  disguise(ball: PlayerScript): void {
    const skins = this.tables.ballSkin.slice(1).map(({ id }) => id - 1);
    ball.skinIndex = this.dice.pick(skins.filter((skin) => skin !== this.player.skinIndex));
    const free = NAMES.filter((name) => this.aiBalls.every((each) => each.name !== name));
    ball.name = this.dice.pick(free);
  }

  /** For a moment, so that no streak joins the two places of a ball that leaps. */
  hideTrail(ball: PlayerScript): void {
    ball.trailShown = false;
    this.needs.timers.after(ball, 50, () => (ball.trailShown = true), { name: 'trail' });
  }

  private run(ms: number): void {
    const { player, course, finger } = this;
    const roofAway = Math.abs(player.z - course.cameraDownPosZ);
    player.x = Math.min(EDGE, Math.max(-EDGE, player.x + finger.take() / LANE));
    player.rollOn(ms / 1000);
    this.camera.follow(player, roofAway);
    for (const ball of this.aiBalls) driveRival(this, ball, ms);
    this.buildings.bob();
    this.bend.updateBendAngle(player.speed, ms);
  }

  private crash(ms: number): void {
    this.planeControl.clearTimer();
    this.hub.event(GameEvent.DEAD);
    this.needs.sound.stopMusic();
    this.gameState = EGameState.GAME_OVER;
    this.player.shown = false;
    this.createDeadPoint(this.player);
    this.bend.updateBendAngle(this.player.speed, ms);
  }

  private onContact(ball: PlayerScript, thing: Touchable): void {
    ball.onTriggerEnter(thing);
    if (ball.isAI) return;
    const { sound } = this.needs;
    if (thing.kind === 'Accelerate') sound.play(SoundDefine.SPEEDUP);
    else if (thing.kind === 'block') sound.play(SoundDefine.GAME_OVER);
    else {
      sound.play(SoundDefine.DIAMOND);
      this.road.diamonds = this.road.diamonds.filter((each) => each !== thing);
      this.diamond += 1;
      this.hub.event(GameEvent.DIAMOND, this.diamond);
    }
  }

  private onStart(): void {
    this.gameState = EGameState.GAME;
    this.showTrails();
    for (const ball of this.aiBalls) ball.nameShown = true;
    this.blockControl.dress();
  }

  private onRestart(): void {
    this.gameState = EGameState.GAME;
    this.needs.sound.music(SoundDefine.BGM_GAME);
    this.showTrails();
  }

  private onPause(paused: boolean): void {
    if (this.gameState === EGameState.GAME || this.gameState === EGameState.PAUSE) {
      this.gameState = paused ? EGameState.PAUSE : EGameState.GAME;
    }
  }

  private showTrails(): void {
    for (const ball of [this.player, ...this.aiBalls]) ball.trailShown = true;
  }
}
