// What the gun-merge shooter costs at its worst, and whether it grows while it is played for an hour.
import type { Browser, Page } from 'playwright-core';
import type { PageName } from '../../games/gun-merge/framework/pages';
import type { GunMerge } from '../../games/gun-merge/gun-merge';

/** Somebody with a flame gun before the stage that sends the largest crowd, with most pages to open. */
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
const FRAMES = 240;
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

async function play(browser: Browser, address: string): Promise<Page> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.addInitScript((texts) => {
    for (const [key, text] of Object.entries(texts)) localStorage.setItem(key, text);
  }, saved);
  await page.goto(address);
  await page.waitForFunction(() => window.drive);
  await page.evaluate(() => window.drive!.ready);
  await page.evaluate(() => window.drive!.pause());
  return page;
}

/** Nobody falls, so the crowd is as large as the stage allows, and the flame never stops. Milliseconds for each frame. */
async function timeBattle(frames: number): Promise<number[]> {
  const drive = window.drive!;
  const { gameManager, pages, engine } = drive.game.game as GunMerge;
  pages.page('PageMain').onClickStartBtn();
  for (const name of ['PageNewZombie', 'PageFeeTry'] as const) pages.hidePage(name);
  gameManager.pauseBattle(false);
  gameManager.hero.HERO_NOT_BE_HURT = true;
  gameManager.enemies.ENEMY_NOT_BE_HURT = true;
  for (let i = 0; i < 60 * 60; i++) engine.step();
  const times: number[] = [];
  for (let i = 0; i < frames; i++) {
    await new Promise(requestAnimationFrame);
    const start = performance.now();
    drive.step();
    times.push(performance.now() - start);
  }
  return times;
}

/** Pages stay in memory once they have been open, and their lists keep the rows that were scrolled into view. */
function openEverything(names: readonly PageName[]): void {
  const drive = window.drive!;
  const { pages, engine } = drive.game.game as GunMerge;
  for (const name of names) {
    for (const part of Object.values(pages.showPage(name).parts)) {
      for (let row = 0; 'offset' in part && row < 50; row++) {
        part.offset = 100 * row;
        drive.step();
      }
    }
    for (let i = 0; i < 60; i++) engine.step();
    drive.step();
    pages.hidePage(name);
  }
}

/** A minute in which somebody taps anywhere, many times at each place. Now and then it is drawn. */
function playMinute(): void {
  const { engine, step } = window.drive!;
  const { touches, stage, random } = engine;
  let place = { id: 1, x: 0, y: 0 };
  for (let i = 1; i <= 3600; i++) {
    if (i % 100 === 0) place = { id: 1, x: stage.width * random(), y: stage.height * random() };
    // Most pages have their way out here.
    if (i % 300 === 0) place = { id: 1, x: stage.width / 2, y: stage.height - 75 };
    if (i % 5 === 0) {
      touches.report({ kind: 'down', ...place });
      touches.report({ kind: 'up', ...place });
    }
    if (i % 600 === 0) step();
    else engine.step();
  }
}

/** Megabytes in use after so many minutes of play, each counted from the start. */
async function memoryAfter(page: Page, minutes: readonly number[]): Promise<number[]> {
  const devtools = await page.context().newCDPSession(page);
  const used: number[] = [];
  let played = 0;
  for (const end of minutes) {
    for (; played < end; played++) await page.evaluate(playMinute);
    await devtools.send('HeapProfiler.collectGarbage');
    const { usedSize } = await devtools.send('Runtime.getHeapUsage');
    used.push(usedSize / 1024 / 1024);
  }
  return used;
}

export async function measureGunMerge(browser: Browser, address: string): Promise<void> {
  const battle = await play(browser, address);
  const times = (await battle.evaluate(timeBattle, FRAMES)).sort((a, b) => a - b);
  await battle.context().close();
  const at = (share: number): string => `${times[Math.floor(share * (times.length - 1))]!.toFixed(2)} ms`;
  console.log('\ngun-merge');
  console.log(`  step and draw, fullest wave with a flame gun   median ${at(0.5)}, 95 % under ${at(0.95)}`);

  const home = await play(browser, address);
  await home.evaluate(openEverything, largePages);
  const [early = 0, late = 0] = await memoryAfter(home, [20, 60]);
  await home.context().close();
  const growth = `${late >= early ? '+' : ''}${(100 * (late / early - 1)).toFixed(0)} %`;
  console.log(
    `  memory, all pages seen, after 20 and 60 min     ${early.toFixed(1)} MB, ${late.toFixed(1)} MB (${growth})`,
  );
}
