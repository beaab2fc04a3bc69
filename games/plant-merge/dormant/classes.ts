/*
 * Builds the table by which callers from outside reach the running game. Its names lead to parts
 * of the game, to plain values and to wrappers for untyped callers, often with several objects
 * joined into one by together. classesOf first hooks extra names and events onto a game that is
 * already built, and then makes the table. With a screen it also reaches looks, skeletons and
 * stage layers; without one it still serves a battle alone.
 */
import type { Engine } from '#engine/engine';
import { together } from '#kit/dormant/together';
import type { PlantMerge } from '../plant-merge';
import { newPlayer } from '../player/user-data';
import { frameAnimations } from '../rules/battle/frame-animations';
import type { Dialog } from '../rules/dialogs/dialog';
import { Amount } from '../shell/amount';
import { randomInt } from '../shell/chance';
import * as Constant from '../shell/constant';
import { decimalFormat } from '../shell/decimal-format';
import type { MessageCenter, Messages } from '../shell/message-center';
import { contains, GameConfig, getPathCenterX, groundRect, MaxPath, overlap, pathWidth } from '../shell/places';
import { AudioInfo } from './audio-info';
import { AudioManager } from './audio-manager';
import { nameBullets } from './bullet-names';
import { ButtonClick } from './button-click';
import * as collections from './collections';
import { ColorFilterTool } from './colours';
import { coreTools } from './core-tools';
import { DateUtil } from './dates';
import { Delegate } from './delegate';
import { allScenes, openAny } from './dialogs/all-dialogs';
import { joinPages } from './dialogs/join-pages';
import { looksByName } from './dialogs/parts-by-name';
import { dialogsByName } from './dialogs-by-name';
import { digestMD5 } from './digest';
import { joinBattleEvents } from './events';
import { fieldByName } from './field-by-name';
import { createChildBullet } from './fragments';
import { SeekingPlayer } from './frame-player';
import { Friends } from './friends';
import { HostPlatform } from './host-platform';
import { ImgAni } from './img-ani';
import { kindsByName } from './kinds-by-name';
import { loginTo } from './login';
import { nameMonsters } from './monster-names';
import { joinOperators } from './operators';
import { namePlants } from './plant-names';
import { playerRules } from './player-rules';
import * as pools from './pools';
import { MonsterAniName, ResConfig } from './res-config';
import { logLines, Settings, soundSwitches, storedText } from './settings';
import { skeletons } from './skeletons';
import { skillsByName } from './skills-by-name';
import { stageLayers, stageSettings } from './stage-layers';
import { tablesByName } from './tables-by-name';
import { viewsByName } from './views-by-name';

/** One for each friend that can be asked on a day. */
const dailySlots = () => Array.from({ length: 20 }, (_, slot) => ({ slot }));

/** The record with its fields and all rules that change it: `GameData.buyPlant(plant)`. */
function withRules(game: PlantMerge): object {
  const { gameData: data } = game;
  // Binds the record in front: `GameData.buyPlant(plant)` calls the rule with data and plant. What
  // isn't a function is handed on as it is.
  const bound = Object.entries<unknown>(playerRules).map(([name, rule]) => [
    name,
    typeof rule === 'function' ? (...given: unknown[]) => rule(data, ...given) : rule,
  ]);
  const { userData } = data;
  const more = {
    // Fills the same object in place, so whoever holds userData sees the new player; a field that
    // newPlayer() doesn't set keeps its value.
    clearData: () => void Object.assign(userData, newPlayer()),
    subscribe: () => game.host.subscribed(),
    // No id, or an empty one, counts as subscribed; otherwise the id must be in the player's list.
    checkSubscribeId: (id?: string) => !id || userData.subscribeIds.includes(id),
    getPathCenterX,
    groundRect,
    pathWidth,
    MaxPath,
    MaxAddSkillTimes: 10,
    dailyInfos: dailySlots(),
    // Puts 20 new entries, slots 0 to 19, in place of the old list. It writes through `this`, so
    // it must be called on its object.
    initDailyInfos() {
      this.dailyInfos = dailySlots();
    },
    // Wraps the rule of the same name. done runs after the rule and before login returns, so it
    // can already read what the rule changed.
    login(done?: () => void) {
      playerRules.login(data);
      done?.();
    },
  };
  // more is spread last, so its entries win over bound rules of the same name; otherwise login
  // would lose its callback. data and userData are joined in so that their fields can be read and
  // written here too.
  return together({ ...Object.fromEntries(bound), ...more }, data, userData);
}

/** Dialogs by their paths; others open nothing. Those that are open always stay open; the second argument is ignored. */
function openScene(
  game: PlantMerge,
  path: keyof typeof allScenes,
  _closeOthers = false,
  parameter?: unknown,
  completion?: (dialog: Dialog | undefined) => void,
  progress?: (share: number) => void,
): void {
  // The type doesn't hold callers back at run time. For an unknown path neither progress nor
  // completion is called.
  if (!(path in allScenes)) return;
  // null and a parameter left out both arrive as undefined.
  openAny(game, path, (parameter ?? undefined) as never);
  // Told later, not within this call: progress gets 1, then completion gets the first open dialog
  // with this path, or undefined if there is none by then.
  game.engine.later.call({}, () => {
    progress?.(1);
    completion?.(game.layers.dialogs.find((dialog) => dialog.path === path));
  });
}

/** Listens where a caller names no object. */
const nobody = {};

/** Callers from outside have no types: what makes no sense changes nothing. */
const patient = (messages: MessageCenter) =>
  together(
    {
      // Nothing is added without a name and a method. Callers that give no object share nobody,
      // which is how removeListener finds their method again.
      addListener(name: keyof Messages, method: (() => void) | undefined, theObj?: object | null) {
        if (name && method) messages.addListener(name, method, theObj ?? nobody);
      },
      removeListener(name: keyof Messages, method: () => void, theObj?: object | null) {
        messages.removeListener(name, method, theObj ?? nobody);
      },
      // Without an object nothing is removed, not even what is kept under nobody.
      removeByThisObj(theObj?: object) {
        if (theObj) messages.removeByThisObj(theObj);
      },
    },
    messages,
  );

/** What no player meets. */
const unused = (game: PlantMerge) => ({
  ...collections,
  ...pools,
  /** One for all callers: what one puts down, the next one picks up. */
  ObjectPool: new pools.ObjectPool(),
  NamedObjectPool: new pools.NamedObjectPool(),
  AudioInfo: AudioInfo.bind(undefined, game.engine.sound),
  ButtonClick: ButtonClick.bind(undefined, game.engine),
  /** Only the first of them is seen: the button beats. */
  ButtonEff: { Eff1: 1, Eff2: 2, Eff3: 3 },
  ColliderUtil: { rectHittest: overlap, rectHitTestPoint: contains },
  ColorFilterTool,
  DateUtil: new DateUtil(game.engine.clock),
  Delegate,
  FramePlayer: SeekingPlayer,
  Friends,
  HostPlatform,
  ImgAni: ImgAni.bind(undefined, game.engine.timers),
  LocalStorageData: {
    load: (key: string) => storedText(game.engine.storage, key),
    // Values are kept as text: true becomes 'true', and 5 becomes '5'.
    save: (key: string, value: unknown) => game.engine.storage.set(key, `${value}`),
  },
  Log: {
    logLines,
    trace: (...values: readonly unknown[]) => {
      for (const line of logLines(values)) game.engine.log.note(line);
    },
    error: (...values: readonly unknown[]) => {
      for (const line of logLines(values)) game.engine.log.error(line);
    },
  },
  ResConfig,
  createChildBullet,
});

/** The parts of the game by name, for callers from outside. */
export function classesOf(game: PlantMerge, screen?: Engine): Readonly<Record<string, unknown>> {
  const { banners, core, engine, gameControl, guide, hints, layers, levels, scene } = game;
  joinBattleEvents(game);
  nameMonsters(game, screen);
  // Puts the accessors on the prototype that bullets share, so a second call of classesOf replaces
  // them, and its screen is the one searched from then on.
  nameBullets(screen);
  namePlants(screen);
  // Made once, since several entries below take their parts from it.
  const field = fieldByName(game, screen);
  if (screen) joinPages(screen);
  // Turns loose numbers into points: showFlyGold(10, 20, 1, 5) calls core with { x: 10, y: 20 },
  // 1, 5 and an offset of 0, 0.
  const flight =
    (name: 'showFlyGold' | 'showFlyDiamond') =>
    (x: number, y: number, min: number, max: number, offsetX = 0, offsetY = 0) =>
      core[name]({ x, y }, min, max, { x: offsetX, y: offsetY });
  const { BuffType, MonsterType } = Constant;
  const { httpNet, shareManager, videoManager } = joinOperators(game);
  // One object for both AudioManager and Settings, so what one writes the other reads.
  const settings = new Settings(engine.storage, engine.log, soundSwitches(engine.sound));
  return {
    ...unused(game),
    ...dialogsByName(game),
    ...kindsByName(game),
    ...viewsByName(game, screen),
    ui: screen && looksByName(game, screen),
    Constant: {
      ...Constant,
      BuffType: { ...BuffType, GoldTimes3: 3 },
      MonsterType: { ...MonsterType, Monster10: 10, Monster11: 11, Monster12: 12 },
      MonsterAniName,
    },
    GameConfig: { ...GameConfig, ...stageSettings },
    MathEx: {
      randomInt: (min: number, max: number) => randomInt(engine.random, min, max),
      // max is applied last and wins when the bounds are crossed: clamp(5, 8, 3) gives 3.
      clamp: (value: number, min: number, max: number) => Math.min(max, Math.max(min, value)),
    },
    StringUtil: {
      // The amount is wrapped first, so a number, a text or an Amount will do.
      decimalFormat: (amount: Amount | number | string) => decimalFormat(new Amount(amount)),
      digestMD5,
      // null, undefined and '' are empty; '0' and a blank are not.
      isNullOrEmpty: (text: string | null | undefined) => !text,
    },
    Confings: tablesByName(game),
    GameData: together(withRules(game), loginTo(game)),
    MessageCenter: patient(game.messages),
    CoreFunction: together(
      { showFlyGold: flight('showFlyGold'), showFlyDiamond: flight('showFlyDiamond') },
      coreTools(game),
      screen ? skeletons(screen) : {},
      core,
    ),
    SoundManager: together({ playGold: () => game.sounds.playName('gold') }, game.sounds),
    AudioManager: together(new AudioManager(engine.sound, engine.log, settings), game.sounds),
    Settings: settings,
    LayerRoot: together({ openScene: openScene.bind(undefined, game) }, screen ? stageLayers(screen) : {}, layers),
    PlantView: together({ PlantMax: playerRules.PlantMax }, field.PlantView, game.grid),
    PlantBoxManager: together(field.PlantBoxManager, game.pots),
    GameControl: together(
      field.GameControl,
      { showBoShu: () => banners.showBoShu(levels.currTurn) },
      levels,
      gameControl,
      hints,
    ),
    MonsterManager: together(field.MonsterManager, game.spawner),
    GroundView: game.ground,
    FramePlayerManager: together(
      {
        // An unknown name gives undefined and adds no player. A known one gives a new player at
        // each call, already added to framePlayers.
        create(name: string) {
          const animation = frameAnimations.get(name);
          return animation && game.framePlayers.add(new SeekingPlayer(animation));
        },
      },
      game.framePlayers,
    ),
    EffectView: together(field.EffectView, game.effects),
    GuideView: together(
      { showGuide: (id: number, steps: number, done = () => {}) => guide.showGuide(id, steps, done) },
      guide,
    ),
    StartScene: together(
      {
        showPathEff: hints.warned.send.bind(hints.warned),
        showHandTween: hints.offered.send.bind(hints.offered),
        showHechengTipTween: hints.drawn.send.bind(hints.drawn),
        showQipao: hints.said.send.bind(hints.said),
        hideHandTween: hints.hidden.send.bind(hints.hidden),
      },
      scene,
    ),
    SkillButton: skillsByName(game),
    HttpNet: httpNet,
    DDSDK: { logEvent: game.reports.add.bind(game.reports) },
    // Without a host there is nothing to show or ask: its other calls do nothing, or fail.
    WxSDK: together(
      game.wxSDK,
      { inviteid: null, inviteopenid: null, invitetype: null, shareAppMessage() {} },
      HostPlatform.prototype,
    ),
    VideoManager: together({ playRewardAd() {}, showBannerAd() {}, hideBannerAd() {} }, videoManager),
    ShareManager: together({ shareTimesDic: {}, init() {}, toTempFilePathSync() {} }, shareManager),
    game,
  };
}
