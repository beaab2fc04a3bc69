/*
 * Turns calls about what happens in the game into events for an analytics client. One table holds,
 * for each call, a function that makes the event's name and fields from the arguments. The
 * reporting functions are built from that table, and so are their types, so a new event needs an
 * entry only there. Each call then passes its event to the client at once, stamped with the game
 * clock.
 */
import type { WallClock } from '#engine/seams/wall-clock';
import { type Analytics, adUnitOf, type HostSettings } from './host';

const flag = (is: boolean): number => Number(is);

/** Every event by the call that reports it, with its name and what it tells. */
const events = (settings: HostSettings) => {
  const adsid = (position: number): string => adUnitOf(settings, position);
  return {
    trackLogin: (isNew: boolean) => ['Login', { is_new: flag(isNew) }],
    trackLoading: (step: number) => ['Loading', { loading_step: step }],
    trackTutorial: (step: number) => ['Tutorial', { tutorial_step: step }],
    trackInGame: (level: number, isBoss: boolean) => ['InGame', { level, is_boss: flag(isBoss) }],
    // Days past the seventh are reported as 7: day 3 stays 3, day 9 becomes 7.
    trackSignIn: (day: number) => ['SignIn', { sign_in: Math.min(7, day) }],
    trackHero: (id: number, level: number) => ['Hero', { id, level }],
    trackPet: (id: number, level: number) => ['Pet', { id, level }],
    trackSkill: (id: number, level: number) => ['Skill', { id, level }],
    trackLevelChallenge: (level: number, isWin: boolean, isBoss: boolean, revives: number) => [
      'LevelChallenge',
      { current_level: level, is_win: flag(isWin), is_boss: flag(isBoss), revive_cnt: revives },
    ],
    trackGun: (level: number) => ['Gun', { level_gun: level }],
    trackAdsExposure: (position: number) => ['AdsExposure', { adsid: adsid(position) }],
    trackAdsExposureByAdUnit: (unit: string) => ['AdsExposure', { adsid: unit }],
    trackAdsButtonClick: (position: number) => ['AdsButtonClick', { adsid: adsid(position) }],
    trackAdsPlayRet: (position: number, result: -1 | 0 | 1) => [
      'AdsPlayRet',
      { adsid: adsid(position), playret: result },
    ],
    trackSkillUse: (skill: number, level: number, isBoss: boolean) => [
      'SkillUse',
      { skill, level, is_boss: flag(isBoss) },
    ],
    // The sign and the size travel apart: -30 is sent as gem_type 0 with gem_num 30. An amount of
    // 0 counts as a gain.
    trackGemUseOrGain: (amount: number, place: number) => [
      'Gems',
      { gem_type: flag(amount >= 0), gem_num: Math.abs(amount), gem_place: place },
    ],
    trackAppJump: (appId: string, isDone: boolean) => [
      'AppJump',
      { jump_appid: appId, jump_click: flag(isDone), jump_position: 1, jump_icon: 1 },
    ],
  } satisfies Record<string, (...args: never[]) => [name: string, tells: object]>;
};

type Events = ReturnType<typeof events>;

export type Reports = { readonly [E in keyof Events]: (...args: Parameters<Events[E]>) => void } & {
  trackRewardOL(): void;
};

/** Sends what happens in the game to the analytics client. */
export function reportsTo(client: Analytics, clock: WallClock, settings: HostSettings): Reports {
  // Object.entries loses which arguments belong to which name, hence the casts; the Reports type
  // gives them back to callers.
  const calls = Object.entries(events(settings)).map(([name, event]) => [
    name,
    (...args: unknown[]) => {
      const [title, tells] = (event as (...all: unknown[]) => [string, object])(...args);
      // The clock is read for each event, not once when the reports are built.
      client.track(title, tells, new Date(clock.now()));
    },
  ]);
  // What time in the game brings isn't counted.
  return { ...Object.fromEntries(calls), trackRewardOL() {} } as Reports;
}
