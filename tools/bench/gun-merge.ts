import type { GunMerge } from '../../games/gun-merge/gun-merge';
import type { PageName } from '../../games/gun-merge/pages/page-names';
import type { Load } from './load';

/** A player with a flame gun before the stage that sends the largest crowd, with most pages to open. */
const saved = {
  coinNum: '1e9',
  diamondNum: '2000',
  gunMaxLvl: '38',
  gunId: '38',
  gunList: '38,0|37,1|36,2|36,3|30,4|',
  stageId: '17',
  petList: '1,5',
  petId: '1',
  skillList: '1,5|2,5|3,5',
  characterList: '1,5',
};

/** No enemy falls, so the crowd is as large as the stage allows, and the flame never stops. */
function timeFrames(frames: number): Promise<number[]> {
  const { gameManager, pages } = window.drive!.game.game as GunMerge;
  // Some open by themselves.
  for (const page of pages.openPages()) if (page.pageName !== 'PageMain') page.hide();
  pages.page('PageMain').onClickStartBtn();
  for (const name of ['PageNewZombie', 'PageFeeTry'] as const) pages.hidePage(name);
  gameManager.pauseBattle(false);
  gameManager.hero.HERO_NOT_BE_HURT = true;
  gameManager.enemies.ENEMY_NOT_BE_HURT = true;
  return window.bench!.timeFrames(frames, 3600, () => {});
}

/** Pages stay in memory once they have been open, and their lists keep the rows that were scrolled into view. */
function openEverything(): void {
  /** Those with the most to show. */
  const largePages: readonly PageName[] = [
    'PageShop',
    'PageCharacter',
    'PagePet',
    'PageSkill',
    'PageDailyTask',
    'PageAchi',
    'PageCheckIn',
    'PageRandomPrize',
    'PageDoubleProfit',
    'PageSetting',
  ];
  const drive = window.drive!;
  const { pages } = drive.game.game as GunMerge;
  for (const name of largePages) {
    for (const part of Object.values(pages.showPage(name).parts)) {
      for (let row = 0; 'offset' in part && row < 50; row++) {
        part.offset = 100 * row;
        drive.step();
      }
    }
    window.bench!.wait(60);
    drive.step();
    pages.hidePage(name);
  }
}

/** Many taps at each place. */
function playMinute(): void {
  const { touches, stage, random } = window.drive!.engine;
  let place = { id: 1, x: 0, y: 0 };
  window.bench!.playMinute((i) => {
    if (i % 100 === 0) place = { id: 1, x: stage.width * random(), y: stage.height * random() };
    // Most pages have their way out here.
    if (i % 300 === 0) place = { id: 1, x: stage.width / 2, y: stage.height - 75 };
    if (i % 5 === 0) {
      touches.report({ kind: 'down', ...place });
      touches.report({ kind: 'up', ...place });
    }
  });
}

export const load: Load = {
  saved,
  busiest: 'fullest wave with a flame gun',
  timeFrames,
  openEverything,
  playMinute,
};
