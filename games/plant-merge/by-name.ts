/*
 * Builds one table that maps fixed names to the running game's parts, so that code outside can
 * reach them by string. Some entries are the live objects themselves, others are joined by
 * together() with small adapters that take flat arguments or forward to another part. The rule
 * functions take the record as their first argument, so withRules binds it and callers leave it
 * out. byName must run after login(), because the record is picked up once and login() puts
 * another object in its place.
 */
import { together } from '#engine/together';
import * as Constant from './constant';
import { Amount } from './core/amount';
import { decimalFormat } from './core/decimal-format';
import { randomInt } from './core/random-int';
import * as bestiary from './data/bestiary';
import * as buying from './data/buy-plant';
import * as invites from './data/daily-invites';
import * as diamondOffers from './data/diamond-offers';
import * as fences from './data/fences';
import type { GameData } from './data/game-data';
import * as gates from './data/gates';
import * as levelGold from './data/level-gold';
import * as merging from './data/merge-plants';
import * as newDay from './data/new-day';
import * as openLevel from './data/open-level';
import * as slots from './data/plant-slot-vo';
import * as prices from './data/prices';
import * as skills from './data/skills';
import * as subscriptions from './data/subscriptions';
import * as talents from './data/talents';
import { newPlayer } from './data/user-data';
import { GameConfig, getPathCenterX, groundRect, pathWidth } from './places';
import type { PlantMerge } from './plant-merge';

/**
 * Exports are spread in this order, so if two modules shared a name, the later one would silently
 * win. The unknown type means the compiler notices no such clash.
 */
const rules: Readonly<Record<string, unknown>> = {
  ...bestiary,
  ...buying,
  ...diamondOffers,
  ...fences,
  ...gates,
  ...invites,
  ...levelGold,
  ...merging,
  ...newDay,
  ...openLevel,
  ...slots,
  ...prices,
  ...skills,
  ...subscriptions,
  ...talents,
};

/** The record with its fields and all rules that change it: `GameData.buyPlant(plant)`. */
function withRules(data: GameData): object {
  // Functions get the record put in front of their arguments: GameData.checkDiamondBuyByType(2)
  // runs checkDiamondBuyByType(data, 2). Constants pass through unchanged.
  const bound = Object.entries(rules).map(([name, rule]) => [
    name,
    typeof rule === 'function' ? (...given: unknown[]) => rule(data, ...given) : rule,
  ]);
  const { userData } = data;
  const more = {
    // Overwrites the fields in place instead of assigning a new record, since this closure and the
    // joined object hold on to this very userData.
    clearData: () => void Object.assign(userData, newPlayer()),
    checkSubscribeId: (id: string) => id === '' || userData.subscribeIds.includes(id),
    getPathCenterX,
    groundRect,
    pathWidth,
  };
  return together({ ...Object.fromEntries(bound), ...more }, data, userData);
}

/** Dialogs by their paths. Those that are open always stay open, whatever comes second. */
function openScene({ layers }: PlantMerge, path: string, _closeOthers = false, parameter?: unknown): void {
  // The cast lets any string through as a path, so a misspelt one shows up only at run time.
  const open = layers.openScene.bind(layers) as (path: string, ...parameter: unknown[]) => void;
  // An undefined parameter is left out of the call altogether, while null is still handed on.
  if (path !== '') open(path, ...(parameter === undefined ? [] : [parameter]));
}

/** The parts of the game by name, for whoever drives it from outside. */
export function byName(game: PlantMerge): Readonly<Record<string, unknown>> {
  const { banners, core, engine, gameControl, guide, hints, layers, levels, scene } = game;
  // Turns flat numbers into points: showFlyGold(100, 200, 12, 13) becomes core.showFlyGold({ x:
  // 100, y: 200 }, 12, 13, { x: 0, y: 0 }).
  const flight =
    (name: 'showFlyGold' | 'showFlyDiamond') =>
    (x: number, y: number, min: number, max: number, offsetX = 0, offsetY = 0) =>
      core[name]({ x, y }, min, max, { x: offsetX, y: offsetY });
  return {
    Constant,
    GameConfig,
    MathEx: { randomInt: (min: number, max: number) => randomInt(engine.random, min, max) },
    StringUtil: { decimalFormat: (amount: Amount | number | string) => decimalFormat(new Amount(amount)) },
    Confings: game.confings,
    GameData: withRules(game.gameData),
    MessageCenter: game.messages,
    CoreFunction: together({ showFlyGold: flight('showFlyGold'), showFlyDiamond: flight('showFlyDiamond') }, core),
    SoundManager: game.sounds,
    AudioManager: game.sounds,
    LayerRoot: together({ openScene: openScene.bind(undefined, game) }, layers),
    PlantView: together({ PlantMax: slots.PlantMax }, game.grid),
    PlantBoxManager: game.pots,
    GameControl: together(
      {
        // The list is looked up when monsters is read, not while this literal is built.
        get monsters() {
          return gameControl.monsterList;
        },
        // Passes the turn that is current at the moment of the call.
        showBoShu: () => banners.showBoShu(levels.currTurn),
      },
      levels,
      gameControl,
      hints,
    ),
    MonsterManager: game.spawner,
    GroundView: game.ground,
    BuffManager: game.buffs,
    FramePlayerManager: game.framePlayers,
    EffectView: game.effects,
    GuideView: together({ tiaoguoGuide: () => guide.hideGuide() }, guide),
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
    SkillButton: scene.skills,
    HttpNet: game.httpNet,
    WxSDK: game.wxSDK,
    VideoManager: game.videoManager,
    ShareManager: game.shareManager,
    game,
  };
}
