import * as bestiary from './data/bestiary';
import * as buying from './data/buy-plant';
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
import { getPathCenterX, pathWidth } from './places';
import type { PlantMerge } from './plant-merge';

const rules: Readonly<Record<string, unknown>> = {
  ...bestiary,
  ...buying,
  ...diamondOffers,
  ...fences,
  ...gates,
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

/** The record with all rules that change it: `GameData.buyPlant(plant)`. */
function withRules(data: GameData): object {
  const bound = Object.entries(rules).map(([name, rule]) => [
    name,
    typeof rule === 'function' ? (...given: unknown[]) => rule(data, ...given) : rule,
  ]);
  return Object.assign(Object.create(data), Object.fromEntries(bound), { getPathCenterX, pathWidth });
}

/** The parts of the game by name, for whoever drives it from outside. */
export function byName(game: PlantMerge): Readonly<Record<string, unknown>> {
  return {
    Confings: game.confings,
    GameData: withRules(game.gameData),
    MessageCenter: game.messages,
    CoreFunction: game.core,
    SoundManager: game.sounds,
    AudioManager: game.sounds,
    LayerRoot: game.layers,
    PlantView: game.grid,
    PlantBoxManager: game.pots,
    GameControl: game.gameControl,
    MonsterManager: game.spawner,
    GroundView: game.ground,
    BuffManager: game.buffs,
    FramePlayerManager: game.framePlayers,
    EffectView: game.effects,
    Levels: game.levels,
    Hints: game.hints,
    GuideView: game.guide,
    StartScene: game.scene,
    SkillButton: game.scene.skills,
    HttpNet: game.httpNet,
    WxSDK: game.wxSDK,
    VideoManager: game.videoManager,
    ShareManager: game.shareManager,
    game,
  };
}
