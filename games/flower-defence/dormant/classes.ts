/*
 * Wires a running game into one record of names, through which outside callers reach its parts. It
 * first puts checks around some methods of the live view, config and entity managers, then builds
 * the helpers that several entries share, and at last joins them with the game's own objects under
 * the outside names. The entries work on the same state as the game, so a call through them
 * changes the game being played. The checks stay on the objects passed in, so a second call for
 * the same game would check twice.
 */
import type { Engine } from '#engine/engine';
import { around } from '#kit/dormant/hear';
import { together } from '#kit/dormant/together';
import type { FlowerDefence } from '../flower-defence';
import type { ViewMgr } from '../pages/view-mgr';
import { SceneID_WX } from '../platform/zk-common-def';
import { FLORAL_SKES } from '../player/welfare/fairies';
import * as lotteryCodes from '../player/welfare/lottery';
import { GetMinLevelPlantInView, GetTwoCanMergePlant } from '../rules/board/hints';
import type { EntityMgr } from '../rules/entity-mgr';
import { ExtraGuideType } from '../rules/lessons/guide-mgr';
import { EnumPlantState } from '../rules/plant';
import { GuideType } from '../shell/events';
import { defs } from '../shell/game-def';
import { platform } from '../shell/platform';
import { EGEM_ADD, EGEM_CONSUME } from '../shell/report-def';
import { SoundDef } from '../shell/sound-def';
import * as TimeUtils from '../shell/time-utils';
import { fileOf, sheetNames } from '../tables/sheets';
import { picturedPlant } from '../view/plant-figure';
import { battleCalls } from './board/battle-calls';
import { guideCalls } from './board/guide-calls';
import { Binders } from './components/binders';
import { hostCalls, missingCalls } from './hosts/host-calls';
import { gateOf } from './hosts/join-host';
import { moneyCalls } from './hosts/money-calls';
import { CSLoginNetVO, CSRedMoneyDrawNetVO, CSUpdateRedMoney } from './hosts/net-mgr';
import { ShareRequests } from './hosts/share-requests';
import { shellCalls } from './hosts/shell-calls';
import { zk_common_share } from './hosts/zk-common-share';
import { Main } from './open/main';
import { viewParts } from './pages/view-parts';
import { advertUnits, LTV_TEST_LIST } from './platform/advert-units';
import type { Host } from './platform/host';
import { hostConfig, unreadConfig } from './platform/host-config';
import { StandInHost } from './platform/stand-in-host';
import { zk_common_def } from './platform/zk-common-def';
import { eventTexts } from './platform/zk-common-event';
import { DataMgr, EDataType } from './player/data-mgr';
import { savingProperties } from './player/saving-properties';
import { unaskedRules } from './player/unasked-rules';
import { welfareCalls } from './player/welfare-calls';
import { properties } from './properties';
import { roomClassesOf } from './room-classes';
import { Amounts } from './shell/amounts';
import { DebugPictures } from './shell/debug-pictures';
import { Dictionary } from './shell/dictionary';
import { EngineUtility } from './shell/engine-utility';
import * as Enums from './shell/enums';
import { eventCalls } from './shell/event-calls';
import { GameDef } from './shell/game-def';
import { mathCalls } from './shell/math-calls';
import { ReportDef } from './shell/report-def';
import * as TimeTexts from './shell/time-texts';
import { Vector2D } from './shell/vector-2d';
import { single } from './single';
import * as records from './tables/records';
import { sheetGetters } from './tables/sheet-getters';
import * as ViewUtils from './view/view-utils';

/** The game's parts by their own names, for callers that drive it from outside. */
export function classesOf(engine: Engine, game: FlowerDefence, view: ViewMgr): Readonly<Record<string, unknown>> {
  const { board, common, config } = game;
  // Outside callers pass no board, so these two bind the game's own.
  const hints = {
    GetTwoCanMergePlant: () => GetTwoCanMergePlant(board),
    GetMinLevelPlantInView: () => GetMinLevelPlantInView(board),
  };
  // The pictures need the utility, and the utility's callback needs the pictures. The callback
  // looks them up when it runs, so the utility can be made first.
  const utility = new EngineUtility(engine, common.settings.debug);
  const pictures = new DebugPictures(engine, utility);
  utility.Initilaize(() => pictures.DumpAllFontAtlasTexture());
  // The comparison has to come before `go()`, because showing the scene may make it the current
  // one and the check would then fail for a proper change.
  around(view, 'showScene', (go, scene) => {
    utility.assert(scene !== view.currentScene, '[error]ViewMgr::CreateScene->创建场景与当前场景相同');
    go();
  });
  // The rows are looked up by the sheet's file name, so a sheet that wasn't loaded is reported by
  // that name. The result of `go()` must be handed on, as callers want the list.
  around(config, 'GetDataList', (go, { sheet }) => {
    utility.assert(config.AllConfig[fileOf(sheet)], 'load sheet failed! %s', fileOf(sheet));
    return go();
  });
  // Seen as their common base type, the three managers can share one check.
  for (const entities of [game.enemies, game.plants, game.bullets] as readonly EntityMgr[]) {
    around(entities, 'RemoveEntityFromView', (go, entity) => {
      // Asked before the removal, while the entity should still be in the list of its own name.
      utility.assert(entities.GetListByType(entity.entityName).includes(entity), 'find entity failed!');
      go();
    });
  }
  // The check sits on the single plant, so it is added as the plant is created, and the plant is
  // then returned as the caller expects.
  around(game.plants, 'CreatePlantInViewByLevel', (go) => {
    const plant = go();
    around(plant, 'setState', (set, state) => {
      // An unknown state passes the check if the plant has a pot, but it isn't set either: `set()`
      // runs for known states alone, and the plant keeps the state it had.
      const isKnown = Object.values(EnumPlantState).includes(state);
      utility.assert(isKnown || plant.pot, 'Plant setState error');
      if (isKnown) set();
    });
    return plant;
  });
  const battle = battleCalls(engine, game);
  // One instance for the view's parts, `UIPackages` and the three binders below, so that they all
  // work on the same bindings.
  const binders = new Binders(engine);
  // If the game already shares through this class, its own object is used, and otherwise one is
  // made for the game. Both `platform` and `share` below take it, so they have the same requests.
  const gate = common.share instanceof zk_common_share ? common.share : gateOf(engine, game);
  // Built once and given to both `GameMgr` and `PlayerDataMgr`, which answer to these names alike.
  const unasked = together(unaskedRules(game), savingProperties(game.gameMgr));
  // Keeps the records that belong to a sheet; the base classes are listed by hand below. `in`
  // throws on a plain number or string, so every export of the records has to be an object or a
  // class.
  const sheets = Object.entries(records).filter(([, record]) => 'sheet' in record);
  // Nearly everything here is made at once, while `openRooms` waits until it is called to fetch
  // its rooms. In a literal like this a later key replaces an earlier one of the same name, so a
  // new record must not be called like an entry further down.
  return {
    game,
    view,
    /** Fetches the rooms that no button opens, and shows their parts by their names. */
    openRooms: async (host?: Host) => roomClassesOf(await view.fetchRooms(host)),
    /** A host for them, and what draws on its canvas. */
    StandInHost,
    FriendRanking: Main,
    platform,
    zk_common: together(
      {
        // Callers pass four values in a row, and `common.init` takes them as one object. The order
        // of the parameters is therefore part of what callers rely on.
        init: (gameid: number, gamePath: string, shareImage: string, shareTitle: string) =>
          common.init({ gameid, gamePath, shareImage, shareTitle }),
        config: together(
          advertUnits(common),
          common.config,
          hostConfig(common, engine.random),
          unreadConfig(common, engine.random),
        ),
        platform: together(
          hostCalls(engine, game),
          common.platform,
          shellCalls(common),
          common.platform.host,
          gate.shares,
          missingCalls,
        ),
        share: together(gate, gate.shares, properties({ lastTrueShareTime: () => common.lastTrueShareTime })),
      },
      common,
    ),
    zk_common_def: { ...zk_common_def, ...eventTexts, LTV_TEST_LIST },
    SceneID_WX,
    ConfigMgr: single(config, sheetGetters(config)),
    ConfigDef: Object.fromEntries(sheetNames.map((name) => [name, fileOf(name)])),
    ConfigBase: records.ConfigBase,
    BaseVO: records.BaseVO,
    ...Object.fromEntries(
      sheets.map(([name, record]) => [
        name,
        {
          // The record is filled in here, so callers name just the class. `config.GetDataList` is
          // looked up at the call, so the check for loaded sheets applies here as well.
          GetDataList: () => config.GetDataList(record as records.RecordClass),
          GetData: (key: string | number) => config.GetData(record as records.RecordClass, key),
        },
      ]),
    ),
    EventMgr: single(game.events, eventCalls(game.events)),
    TimeMgr: single(game.timer),
    DataMgr: single(new DataMgr(engine)),
    GameMgr: single(
      game.gameMgr,
      game.gameMgr.today,
      game.prices,
      game.income,
      game.offers,
      game.buffs,
      hints,
      unasked,
    ),
    PlayerDataMgr: single(game.player, unasked),
    NetMgr: single(moneyCalls(common, engine.log)),
    CSUpdateRedMoney,
    CSRedMoneyDrawNetVO,
    CSLoginNetVO,
    ShopMgr: single(game.shop),
    MissionMgr: single(game.missions),
    HandbookMgr: single(game.handbook),
    NoticeMgr: single(game.news),
    PlantMgr: single(battle.plants, game.plants),
    EnemyMgr: single(battle.enemies, game.enemies),
    BulletMgr: single(battle.bullets, game.bullets),
    FireHydrant: single(game.hydrant),
    PopcornMachine: single(game.popcorn),
    Enemy_Hamste: single(game.hamster),
    DropMgr: single(game.deliveries),
    DropItemMgr: single(game.drops),
    ShareMgr: single(game.share, new ShareRequests(game)),
    ZKCommonMgr: single(game.policy, {
      // Does nothing, so that callers can still call it. The four below are functions, which read
      // the config and the news at the time of the call rather than keep what was there at the
      // start.
      showGameClubButton() {},
      noticeInfo: () => common.config.text('noticeInfo'),
      noticeReward: () => game.news.reward,
      noticeShow: () => common.config.number('noticeShow', 0),
      noticeVersion: () => game.news.version,
    }),
    GuideMgr: single(guideCalls(game.guide), game.guide, game.hints),
    FunctionUnlockMgr: single(game.functions),
    WelfareMgr: single(
      welfareCalls(game),
      game.welfare.levelPackets,
      game.welfare.plantPackets,
      game.welfare.fairies,
      game.welfare.lottery,
      game.welfare.rain,
      game.welfare.winners,
      lotteryCodes,
      { FLORAL_SKES, getAniPlant: (fairy: number) => picturedPlant(engine, FLORAL_SKES[fairy]!) },
    ),
    ViewMgr: single(view, viewParts(engine, view, common.settings, binders), {
      GameRoot: board,
      // A getter, so that the board is asked at each reading; a plain value would keep the map
      // that was there when this record was built.
      get plantMap() {
        return board.plantMap;
      },
    }),
    Notice: game.notice,
    EngineUtility: together(utility, pictures),
    UIPackages: binders,
    loadingBinder: { bindAll: () => binders.bindAll('loading') },
    gameBinder: { bindAll: () => binders.bindAll('game') },
    gardenBinder: { bindAll: () => binders.bindAll('garden') },
    MathUtils: together(new Amounts(), mathCalls(engine.random)),
    TimeUtils: { ...TimeUtils, ...TimeTexts },
    ViewUtils,
    Vector2D,
    Dictionary,
    GameDef,
    defs,
    EDataType,
    Enums,
    GuideType,
    ExtraGuideType,
    ReportDef,
    EGEM_ADD,
    EGEM_CONSUME,
    SoundDef,
  };
}
