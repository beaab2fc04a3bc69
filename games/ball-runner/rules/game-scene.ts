import { EGameState } from '../shell/enums';
import { GameDefine } from '../shell/game-define';
import { GameEvent } from '../shell/game-event';
import type { GameModule } from '../shell/game-module';
import type { MathUtil } from '../shell/math-util';
import { SoundDefine } from '../shell/sound-define';
import { Bend } from './bend';
import { BlockControl } from './block-control';
import { Buildings } from './buildings';
import { Camera } from './camera';
import { findContacts } from './contacts';
import { DiamondControl } from './diamond-control';
import { Finger } from './finger';
import { layRoad } from './lay-road';
import { PlaneControl } from './plane-control';
import { PlayerScript, TOP_SPEED, type Touchable } from './player-script';
import type { Choices, Race, RaceNeeds } from './race';
import { Rivals } from './rivals';
import { NO_ROOF, Road, startOfCourse } from './road';
import { SkinManager, splatColour } from './skin-manager';

/** The ball may lean this far out of the outer lanes. */
const EDGE = 2.1;
/** Stage pixels of a drag to one lane. */
const LANE = 100;
const START_Z = 3.5;
/** A second life begins this long after it was won. */
const REVIVE_MS = 3000;

/**
 * The race by its rules: one ball that a finger steers, four that steer themselves, and a road that is laid before
 * them. The view only looks at it.
 */
export class GameScene implements Race {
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
  readonly rivals: Rivals;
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
    private readonly needs: RaceNeeds,
    private readonly hub: GameModule,
    readonly dice: MathUtil,
  ) {
    const { road, course } = this;
    this.bend = new Bend(dice, 739);
    this.skinManager = new SkinManager(dice);
    this.blockControl = new BlockControl(road, course, dice, hub);
    this.diamondControl = new DiamondControl(road, course, dice, hub);
    this.planeControl = new PlaneControl(road, () => this.sceneIndex);
    this.buildings = new Buildings(road, dice, this.skinManager);
    for (let i = 0; i < GameDefine.MAX_BUILD_NUM; i++) this.buildings.nextColour(this.planeControl.goal);

    this.player = new PlayerScript(false, needs.random());
    this.rivals = new Rivals(this, needs, dice);
    // Only in the first race of a visit they start 4 apart.
    this.lineUp(4);
  }

  get aiBalls(): readonly PlayerScript[] {
    return this.rivals.balls;
  }

  /** Wears what the player has chosen, now and after each change, and begins to listen. */
  init(choices: Choices): void {
    const { hub, player } = this;
    const applyChoices = (): void => {
      player.skinIndex = choices.showSkinIndex;
      player.trailIndex = choices.trailIndex;
      this.sceneIndex = choices.sceneIndex;
      this.rivals.changeTwins();
    };
    applyChoices();
    for (const event of [GameEvent.CHANGE_SKIN, GameEvent.ChangeTrail, GameEvent.ChangeScene]) {
      hub.on(event, this, applyChoices);
    }
    hub.on(GameEvent.START, this, () => this.onStart());
    hub.on(GameEvent.REVIVE, this, () => this.onRevive());
    for (const event of [GameEvent.RESET, GameEvent.BACK, GameEvent.START_AGAIN]) {
      hub.on(event, this, () => this.onReset());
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
    layRoad(this, player, this.exceedNum);
    for (let left = this.road.leaveBehind(this.camera); left > 0; left--) this.countPassed();
    if (this.gameState !== EGameState.GAME) this.finger.rest();
    else if (player.gameOver) this.crash(ms);
    else this.run(ms);
    for (const ball of this.balls) findContacts(ball, this.road, (thing) => this.onContact(ball, thing));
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

  countOvertaken(): void {
    if (this.exceedNum > 0) this.setScore(this.exceedNum - 1);
  }

  createDeadPoint({ x, z, skinIndex }: PlayerScript): void {
    this.road.splats.push({ x, y: 0.005, z, colour: splatColour(skinIndex), size: 0.05 });
  }

  /** Back to the start, with an empty road and other opponents. */
  onReset(): void {
    const { needs, skinManager, finger } = this;
    // A revive that was still counting down.
    needs.timers.clear(this);
    Object.assign(this.course, startOfCourse());
    this.road.clear();
    this.exceedNum = this.diamond = 0;
    this.hub.event(GameEvent.DIAMOND, 0);
    this.setScore(0);
    finger.press(0);
    this.bend = new Bend(this.dice, 2000);
    this.lineUp(2);
    this.rivals.drawSpeeds();
    for (const ball of this.balls) {
      needs.timers.clear(ball);
      ball.trailShown = false;
    }
    skinManager.curSkinIndex = (skinManager.curSkinIndex + 1) % skinManager.fogColors.length;
    this.gameState = EGameState.WAIT;
    this.planeControl.colorIndex = 0;
    this.diamondControl.onReset();
  }

  /** The crashed ball waits on the middle lane of a free road, and a moment later it runs on at full speed. */
  onRevive(): void {
    const { player, needs } = this;
    this.road.clearAhead(player);
    this.course.cameraDownPosZ = NO_ROOF;
    player.shown = true;
    player.put(0, player.z);
    this.camera.rest(player.z);
    needs.timers.after(this, REVIVE_MS, () => this.onReviveStart());
  }

  private get balls(): readonly PlayerScript[] {
    return [this.player, ...this.aiBalls];
  }

  /** The player starts behind the others. */
  private lineUp(apart: number): void {
    const { player } = this;
    player.gameOver = false;
    player.shown = true;
    player.speed = player.getInitSpeed();
    player.put(0, START_Z);
    this.camera.rest(START_Z);
    this.rivals.lineUp(apart);
  }

  private run(ms: number): void {
    const { player, course, finger } = this;
    const roofAway = Math.abs(player.z - course.cameraDownPosZ);
    player.x = Math.min(EDGE, Math.max(-EDGE, player.x + finger.take() / LANE));
    player.rollOn(ms / 1000);
    this.camera.follow(player, roofAway);
    this.rivals.step(ms);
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

  private onReviveStart(): void {
    const { player, needs } = this;
    needs.timers.clear(this);
    needs.sound.music(SoundDefine.BGM_GAME);
    this.gameState = EGameState.GAME;
    player.gameOver = false;
    player.speed = TOP_SPEED;
  }

  private onPause(paused: boolean): void {
    // A second life that was still counting down begins now, and waits for the player as any run does.
    if (paused && this.gameState === EGameState.GAME_OVER && this.player.shown) this.onReviveStart();
    if (this.gameState === EGameState.GAME || this.gameState === EGameState.PAUSE) {
      this.gameState = paused ? EGameState.PAUSE : EGameState.GAME;
    }
  }

  private showTrails(): void {
    for (const ball of this.balls) ball.trailShown = true;
  }
}
