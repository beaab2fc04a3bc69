import type { Area } from '#engine/controls/area';
import type { Playing } from '#engine/sound/sound';
import { together } from '#kit/dormant/together';
import { comeLate } from '#kit/moments/come-late';
import type { GunMerge } from '../gun-merge';
import type { PageBase } from '../pages/page-base';
import type { PageName } from '../pages/page-names';
import * as pageTypes from '../pages/page-types';
import type { AwardAdCallback, ShareCallback } from '../platform/platform-manager';
import type { PlayerData } from '../player/player-data';
import { PlayerSaveKeys } from '../player/saved';
import * as depths from '../rules/ground/depths';
import { getDateFromTimestamp, getTimestamp, getTotalSecondsCurrDay, isSameDay } from '../shell/days';
import * as geometry from '../shell/geometry';
import { numberToString } from '../shell/number-text';
import { randomInteger } from '../shell/random-integer';
import type { EffectName } from '../shell/sound-names';
import { decodeConfigDataToString } from '../tables/scramble';
import { Adverts } from './adverts';
import { battleByName } from './battle-by-name';
import { displayTools } from './display-tools';
import { formatZero } from './format-zero';
import { type Analytics, adUnitOf, type HostSettings } from './host';
import { SHARE } from './host-platform';
import { pagesByName } from './pages-by-name';
import { playerByName } from './player-by-name';
import { pointInRect } from './point-in-rect';
import { reportsTo } from './reports';
import { ClickScaleEffect, GameConfig, ShakeEffect } from './scene-scripts';
import { figureTables } from './tables-by-name';
import { testControls } from './test-controls';

/** The game as `window.drive` shows it: classes by name. */
export function classesOf(game: GunMerge): Readonly<Record<string, unknown>> {
  const { tables, playerData, gameManager, battleView } = game;
  // Spreading an object reads its getters at once. That suits the battle, whose entries are plain
  // values, but would create each page here, so the pages are added below by their property
  // descriptors.
  const classes = {
    game,
    PageBase: frameworkByName(game),
    NewbieGuide: game.guide,
    testControls: testControls(game),
    ...battleByName(gameManager, battleView),
    PlayerData: playerByName(playerData),
    GameConfig,
    ClickScaleEffect,
    ShakeEffect,
    PlatformManager: platformByName(game),
    GameUtils: together(displayTools(game.engine), utilsByName(playerData)),
    PlayerSaveKeys,
    CommonConfig: playerData.settings,
    GunConfig: together({ configGunMap: tables.gun.configMap }, tables.gun),
    ...figureTables(tables),
    SkillConfig: tables.skill,
    MapConfig: together(
      { ...depths, prevLoadMapImage: (stage: number) => battleView.ground.preload(stage) },
      tables.map,
    ),
    AchievementConfig: tables.achievement,
    DailyTaskConfig: tables.dailyTask,
    PrizeConfig: tables.prize,
    CheckInConfig: tables.checkIn,
    AirGiftConfig: together({ configAirGift: tables.airGift.configMap }, tables.airGift),
    OnlinePrizeConfig: together(
      {
        configList: tables.onlinePrize.configMap,
        // The same lookup as getConfig, under a second name.
        getConfigById: (step: number) => tables.onlinePrize.getConfig(step),
      },
      tables.onlinePrize,
    ),
  };
  // Pages are made when they are first read.
  return Object.defineProperties(classes, Object.getOwnPropertyDescriptors(pagesByName(game)));
}

/**
 * Width and height are getters, so they follow the stage when its size changes.
 */
const frameworkByName = ({ pages, engine }: GunMerge): object =>
  together(
    {
      get w() {
        return engine.stage.width;
      },
      get h() {
        return engine.stage.height;
      },
      // An unknown name ends here with null and never reaches the pages, which have nothing to
      // show for it.
      showPage: (name: string) => (name in pageTypes ? pages.showPage(name as PageName) : null),
    },
    pages,
  );

/** The box has no adverts of other kinds, no other games of its own and no analytics. */
const noHost: HostSettings = {
  adUnitIdArr: [],
  interstitialAdUnit: '',
  appBoxAdUnit: '',
  bannerAdUnit: '',
  jumps: [{ appId: '', name: '' }],
  gameid: '',
  resources: '',
};
/**
 * Each method takes its call and does nothing, so the reports can run their usual way and send
 * nothing.
 */
const noAnalytics: Analytics = {
  setDynamicSuperProperties() {},
  userSetOnce() {},
  userSet() {},
  init() {},
  track() {},
};

/** `{ AD_POS1: 1, AD_POS2: 2 }` and so on. */
const numbered = (name: string, count: number): Record<string, number> =>
  Object.fromEntries(Array.from({ length: count }, (_, i) => [`${name}${i + 1}`, i + 1]));

/** Answers may be asked for with the object that they belong to. */
const platformByName = ({ engine, platformManager: platform, playerData: player }: GunMerge): object => {
  // One set of reports serves both the adverts and the outside names, with the game's own clock.
  const reports = reportsTo(noAnalytics, player.world.clock, noHost);
  return together(
    {
      ...numbered('AD_POS', 21),
      ...numbered('DIAMOND_FROM', 17),
      ...noHost,
      shareTitle: SHARE.title,
      shareImgUrl: SHARE.imageUrl,
      // Position numbers match the names made above: AD_POS4 is 4.
      getAdUnitId: (position: number) => adUnitOf(noHost, position),
      // The handler runs with `receiver` as its `this`. Without a handler nothing is bound and
      // undefined is passed on. This has to stand before `platform`, whose own method of that name
      // doesn't take a receiver.
      tryShowAwardAd: (position: number, handler?: AwardAdCallback, receiver?: object) =>
        platform.tryShowAwardAd(position, handler?.bind(receiver)),
      shareGame: (handler?: ShareCallback, receiver?: object) => platform.shareGame(handler?.bind(receiver)),
    },
    platform,
    new Adverts(player, noHost, reports, engine),
    reports,
  );
};

/**
 * Most helpers here need a clock or a source of chance that outside callers don't have, so these
 * are filled in from the player's world. Settings, sound and player come last and answer for the
 * names that no helper has taken.
 */
function utilsByName(player: PlayerData): object {
  const { clock, random, sound } = player.world;
  return together(
    {
      ...geometry,
      pointInRect,
      getDateFromTimestamp,
      isSameDay,
      numberToString,
      formatZero,
      decodeConfigDataToString,
      playMusic: (name: string) => sound.music(name),
      /** The hero's gun begins without a sound and is turned up; others want to hear it at once. */
      playSoundLoop(name: EffectName, force?: boolean): Playing | undefined {
        // No channel may come back, and then there is nothing to turn up and the caller gets
        // undefined.
        const channel = player.playSoundLoop(name, force);
        if (channel) channel.volume = 1;
        return channel;
      },
      // The page number only looks up the setting that tells comeLate how to hold the button back.
      delayShowPageBtnByConfig: (page: number, button: Area, owner: PageBase) =>
        comeLate(owner, button, player.settings.getPageValue(page)),
      // Sets the switch and also returns the new value.
      switchEffects: (on: boolean) => (sound.effectsOn = on),
      getTimestamp: () => getTimestamp(clock),
      getTotalSecondsCurrDay: () => getTotalSecondsCurrDay(clock),
      randomInteger: (low: number, high: number) => randomInteger(random, low, high),
      // Replaces the function of the same name spread from `geometry` above, because in one
      // literal the later entry wins. Callers leave out the source of chance that the original
      // wants first.
      getPointCircleRandom: (x: number, y: number, radius: number) =>
        geometry.getPointCircleRandom(random, x, y, radius),
    },
    player.settings,
    sound,
    // Plays effects by `playSound` and its like.
    player,
  );
}
