/*
 * Gathers the live parts of one game into a single record, under the names that scripts know. Most
 * of the work is joining: together puts small adapters in front of a live object, so a script's
 * call meets the adapter first and reaches the object for the rest. Values that change during a
 * run are passed on by getters, so that reading them later gives the present state. The functions
 * below build the hub, the race and the portal. The listener for videos belongs to the module and
 * is therefore shared by all records made here.
 */
import { STEP_MS } from '#engine/time/step';
import { together } from '#kit/dormant/together';
import { pagePortal } from '#kit/videos/portal-player';
import type { BallRunner } from '../ball-runner';
import type { GameScene } from '../rules/game-scene';
import { processBeHitAIBall } from '../rules/rivals';
import { AI_NAME_NUM, DEAD_COLORS, PLANE_COLORS } from '../rules/skin-manager';
import * as enums from '../shell/enums';
import { GameConfig } from '../shell/game-define';
import * as texts from '../shell/number-texts';
import { StateName } from '../shell/states';
import { UIID } from '../shell/uiid';
import { ResConfigData } from '../tables/res-config-data';
import { ColorTool, leftovers } from './colours';
import * as controls from './controls';
import { CurvedGlitterMaterial, CurvedMaterial } from './curved-materials';
import * as names from './names';
import { managersOf } from './screens';
import { GameRankUI, rankButton, ShareToQZoneUI } from './unused-screens';
import { MatchPlayerData, Pool, TimeUtil, uiUtil } from './utilities';
import { vibrate } from './vibration';
import { widgetsOf } from './widgets';

/** The parts of the game by name, for scripts that drive it from outside. */
export function classesOf(game: BallRunner): Readonly<Record<string, unknown>> {
  const { gameScene, storageData } = game;
  // This is one object literal, so where a spread brings a name that stands further up, the later
  // one wins.
  return {
    game,
    ...enums,
    ...names,
    GameConfig,
    GlobalStateHolder: game.states,
    GameState: game.states.getState(StateName.Game),
    GameModule: hubByName(game),
    GameDataMoudle: single(game.gameData),
    StorageData: together(
      {
        maxFakerCount: Number.MAX_VALUE,
        isDebug: false,
        get isNewData() {
          return storageData.IsNewData;
        },
        updateTickets(count: number): void {
          // The count is added to the tickets held; it does not replace them.
          storageData.diamondTickets += count;
        },
      },
      storageData,
    ),
    ResConfigData,
    MathUtil: together(
      { ...texts, presentNowTime: () => texts.presentTime(game.engine.clock.now()) },
      leftovers(game.engine.random),
      game.dice,
    ),
    UIModule: game.uiCenter,
    ...managersOf(game.uiCenter),
    ...controls,
    H5API: together(portal, game.h5),
    AchieveControl: game.achieveControl,
    CongratulationOpenParam: game.awards,
    ResultOpenParam: game.resultOpenParam,
    DiamondResultOpenParam: game.diamondResultOpenParam,
    Notice: game.notice,
    ...widgetsOf(game),
    ...raceByName(gameScene),
    ColorTool,
    CurvedGlitterMaterial,
    CustomMaterial: CurvedMaterial,
    GameRankUI,
    MatchPlayerData,
    Pool,
    ShareToQZoneUI,
    btnRank: rankButton(game),
    vibrateWith: vibrate.bind(undefined, game),
    TimeUtil,
    UIUtil: uiUtil(game.engine),
  };
}

/** Hears what becomes of a video: the last who asked for one, whoever it was played for. */
let listener: ((result: PortalAdResult) => void) | undefined;

/** The portal as such: a video without a reward of ours, and the player's account. */
const portal = {
  playAd(caller: unknown, told: (result: PortalAdResult) => void): void {
    // A new request pushes out the listener before it, even if that one's video is still running.
    // Binding lets told find its caller as this.
    listener = told.bind(caller);
    const page = pagePortal();
    // The listener is looked up when the answer comes, not when the video is asked for. If first
    // and second both ask, the end of the first video is told to second. Handing over told itself
    // would answer both.
    if (page?.playAd) page.playAd((result) => listener?.(result));
    else listener({ code: -1, message: 'error' });
  },
  // The video itself is not stopped; its answer finds no listener and is dropped.
  cancelPlayAd(): void {
    listener = undefined;
  },
  // The portal is looked up anew on each call, and counts as not logged in where it is absent or
  // has no such method.
  isLogin: () => pagePortal()?.isLogin?.() ?? false,
  login(done: (user: unknown) => void): void {
    const page = pagePortal();
    // Without an account service the caller still gets an answer, at once, with the user 0 and no
    // name.
    if (page?.login) page.login(done);
    else done({ uId: 0, userName: '' });
  },
  getUserAvatar: (user: unknown) => pagePortal()?.getUserAvatar?.(user) ?? '',
  getUserSmallAvatar: (user: unknown) => pagePortal()?.getUserSmallAvatar?.(user) ?? '',
  getUserBigAvatar: (user: unknown) => pagePortal()?.getUserBigAvatar?.(user) ?? '',
};

/** Some know only the class and ask it for its one object. */
function single(...parts: readonly object[]): object {
  // The getter reads whole only when a script asks for it, and by then it is set. A plain property
  // would read it while it is still being made, and that throws.
  const whole: object = together(
    {
      get instance() {
        return whole;
      },
    },
    ...parts,
  );
  return whole;
}

/**
 * Joins the game module and the flow into one object that also answers to instance. Its own event
 * stands in front of the module's and flattens lists by one level: event('Achieve', [150, x])
 * raises 'Achieve' with 150 and x.
 */
function hubByName({ gameModule, flow, gameScene, uiCenter, achieveControl, calendar }: BallRunner): object {
  // Bound to the module, so raise goes straight to its event, keeps this, and does not come back
  // to the wrapper below.
  const raise: (name: string, ...given: unknown[]) => void = gameModule.event.bind(gameModule) as never;
  return single(
    {
      achieveControl,
      gameScene,
      uiCenter,
      /** What comes with an event may also come as a list. */
      event: (name: string, ...given: unknown[]) => raise(name, ...given.flat()),
      onLoop: () => calendar.refill(),
      showIndexView: () => uiCenter.openUI(UIID.IndexView),
      hideIndexView: () => uiCenter.closeUI(UIID.IndexView),
      showGameView: () => uiCenter.openUI(UIID.GameView),
      hideGameView: () => uiCenter.closeUI(UIID.GameView),
      showMatchDialog: () => uiCenter.openUI(UIID.MatchDialog),
    },
    gameModule,
    flow,
  );
}

/** The files of crates and grounds, by the run's mode and by the player's choice. */
const textureUrl = ['res/skin/cube.png', 'res/skin/cube1.png'];
/**
 * Place 0 gives res/skin/plane.png and place 1 gives res/skin/plane1.png, so the choice of ground
 * is the index.
 */
const planeTexture = ['', 1, 2, 3, 4, 5].map((ground) => `res/skin/plane${ground}.png`);

/** The race. A piece of the road may be laid from any place on; the road goes on from its end. */
function raceByName(scene: GameScene): object {
  const { course, player, skinManager, blockControl, diamondControl, planeControl } = scene;
  // Sets where the next piece begins. Left out, z is the present end of the road, read at the time
  // of the call, so the road simply goes on.
  const from = (z = course.blockPosZ): void => {
    course.blockPosZ = z;
  };
  const cursor = {
    // A getter, because the cursor moves with each piece laid; a copied number would stay where
    // the road ended when the record was made.
    get blockPosZ() {
      return course.blockPosZ;
    },
  };
  const road = {
    textureUrl,
    get cameraDownPosZ() {
      return course.cameraDownPosZ;
    },
    updateBlock(
      score: number,
      z?: number,
      downTemp = blockControl.downTemp,
      cameraDownPosZ = course.cameraDownPosZ,
    ): void {
      // The cursor and both values have to be set before blocks are laid, since the real
      // updateBlock gets only the score and finds the rest in the shared objects.
      from(z);
      // The value stays in blockControl after the call, and a later call without it starts from
      // whatever stands there then.
      blockControl.downTemp = downTemp;
      course.cameraDownPosZ = cameraDownPosZ;
      blockControl.updateBlock(score);
    },
  };
  const diamonds = {
    update(z?: number): void {
      // Moves the cursor first, as the diamonds are laid from it.
      from(z);
      diamondControl.update();
    },
    singleDiamonds(score: number, z?: number): void {
      from(z);
      diamondControl.singleDiamonds(score);
    },
  };
  const ball = {
    getSpeed: () => player.speed,
    getDestPosX: () => player.destPosX,
    setDestPosX: (lane: number) => {
      player.destPosX = lane;
    },
  };
  // Scene, rivals and course answer as one GameScene, so a script finds blockPosZ there although
  // the course holds it. createPlane takes three coordinates and uses only the third.
  return {
    GameScene: together(
      { processBeHitAIBall, onLoop: (ms = STEP_MS) => scene.onLoop(ms) },
      scene,
      scene.rivals,
      course,
    ),
    SkinManager: together({ AI_NAME_NUM, PLANE_COLORS, DEAD_COLORS, bgColors: skinManager.fogColors }, skinManager),
    BlockControl: together(road, cursor, blockControl),
    DiamondControl: together(diamonds, cursor, diamondControl),
    PlaneControl: together(
      { planeTexture, createPlane: (_x: number, _y: number, z: number) => planeControl.createPlane(z) },
      planeControl,
    ),
    PlayerScript: together(ball, player),
  };
}
