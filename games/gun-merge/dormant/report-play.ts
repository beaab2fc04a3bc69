import { around, watch } from '#kit/dormant/hear';
import type { GunMerge } from '../gun-merge';
import type { PageName } from '../pages/page-names';
import { AD_POS } from '../platform/ad-positions';
import type { PlayerData } from '../player/player-data';
import type { Reports } from './reports';

/** Lessons by the steps that they lead from and to. */
const lessons: Readonly<Record<string, number>> = {
  '2 3': 2,
  '4 5': 3,
  '6 7': 4,
  '8 9': 5,
  '100 101': 7,
  '101 102': 8,
  '102 0': 9,
};

/** This lesson ends with the first merge; its step goes on only once the new gun's reward is taken. */
const MERGE = 9;

/** Reports what the player does, anywhere in the game. */
export function reportPlay({ playerData: player, gameManager: battle, pages }: GunMerge, reports: Reports): void {
  watch(player, 'newbieGuideStep', (from, to) => {
    const lesson = lessons[`${from} ${to}`];
    if (lesson) reports.trackTutorial(lesson);
  });
  around(pages.page('PageMain'), 'onClickStartBtn', (go) => {
    go();
    if (player.newbieGuideStep === 1) reports.trackTutorial(1);
  });
  around(battle, 'startBattle', (go, stage) => {
    reports.trackInGame(stage ?? player.stageId, player.stageMode !== 0);
    go();
  });
  around(battle.outcome, 'showResult', (go, isWin) => {
    const { lastStageId, lastStageMode, reviveCntLeft, MAX_REVIVE_NUM } = battle.outcome;
    go();
    reports.trackLevelChallenge(lastStageId, isWin, lastStageMode !== 0, MAX_REVIVE_NUM - reviveCntLeft);
  });
  for (const skill of [1, 2, 3] as const) {
    around(battle.skills, `playSkill${skill}`, (go) => {
      reports.trackSkillUse(skill, player.stageId, player.stageMode !== 0);
      go();
    });
  }
  around(player, 'saveCheckInData', (go, _year, _month, _date, totalDays) => {
    reports.trackSignIn(totalDays);
    go();
  });
  around(player, 'addDiamondNum', (go, amount, from) => {
    const isDone = go();
    // As the player's account counts them.
    if (isDone && from) reports.trackGemUseOrGain(Math.ceil(amount), from);
    return isDone;
  });
  around(player, 'UpgradeCar', (go) => {
    const top = player.carMaxLvl;
    const isMerged = go();
    if (player.carMaxLvl > top) {
      if (player.newbieGuideStep === MERGE) reports.trackTutorial(6);
      reports.trackGun(player.carMaxLvl);
    }
    return isMerged;
  });
  reportWheel(player, reports);
  for (const [list, name] of [
    ['characters', 'trackHero'],
    ['pets', 'trackPet'],
    ['skills', 'trackSkill'],
  ] as const) {
    around(player[list], 'upgrade', (go, id, levels) => {
      // Two levels are reported as two, also where only one was left.
      const level = player[list].level(id) + levels;
      const isDone = go();
      if (isDone) reports[name](id, level);
      return isDone;
    });
  }
}

/** The day's free spin has ended: the wheel, which is still open, asks for a video from now on. */
function reportWheel(player: PlayerData, reports: Reports): void {
  let wasFree = false;
  around(player, 'cutLotteryCnt', (go) => {
    wasFree = player.lotteryFreeTime <= 0;
    go();
  });
  around(player, 'refreshLotteryTime', (go) => {
    go();
    if (wasFree && player.randomPrizeCnt > 0) reports.trackAdsExposure(AD_POS.wheel);
    wasFree = false;
  });
}

/** Pages with a video to offer: where it is asked for, and when there is one. */
const offers: Partial<Record<PageName, readonly [position: number, isOffered?: (game: GunMerge) => boolean]>> = {
  PageOfflineReward: [1],
  PageCheckIn: [2, ({ pages }) => pages.page('PageCheckIn').parts.ImgDoubleGet.visible],
  PageRandomPrize: [3, ({ playerData }) => playerData.randomPrizeCnt > 0 && !playerData.isLotteryFree()],
  PageDoubleProfit: [5, ({ playerData }) => playerData.doubleTimeFreeCnt <= 0],
  PageShop: [6, ({ playerData }) => playerData.curFreeCarId > 0],
  PageRevive: [9, ({ pages }) => !pages.page('PageRevive').freeRevive],
  PageFinish: [10, ({ pages }) => pages.page('PageFinish').parts['ImgBg/ImgDoubleGet'].visible],
  PageAirGift: [11],
  PageGunUpLvPro: [13],
  PageFeeTry: [17],
  PageParkBonus: [18],
  PageSkill: [19, ({ playerData }) => playerData.skills.growing().length > 0],
  PageCharacter: [20, ({ playerData }) => playerData.characters.growing().length > 0],
  PagePet: [21, ({ playerData }) => playerData.pets.growing().length > 0],
};

/** The player sees an offer. */
export function reportOffer(game: GunMerge, name: PageName, reports: Reports): void {
  const [position, isOffered] = offers[name] ?? [];
  if (position && (isOffered?.(game) ?? true)) reports.trackAdsExposure(position);
}
