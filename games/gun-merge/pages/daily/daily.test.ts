/*
 * Plays the daily pages through a whole game without a browser: the wheel, the check-in, double
 * time, the change of day and the sound switch. Each test starts a home of its own from saved
 * values, taps parts by their names, and moves time by hand, with pass for seconds and the
 * engine's clock for days. What it expects is read from the player's data, the labels on the pages
 * and the count of videos asked for.
 */
import { expect, it } from 'vitest';
import { today } from '../../shell/days';
import { DAILY_TASK } from '../../tables/daily-task-config';
import { type AtHome, atHome } from '../../testing/at-home';
import type { GoalRow } from '../lists/goal-page';

const day = 24 * 60 * 60 * 1000;
const allHeroes = { characterList: '1,1|2,1|3,1|4,1|5,1|6,1' };

/** Spins once, for a video unless it is free. Tells how far and how long the pan has turned, and where it rests. */
function spin({ game, engine, host, pass, tap }: AtHome): { turn: number; seconds: number; slot: number } {
  const pan = game.pages.page('PageRandomPrize').parts['ImgBg/Pan'];
  const { asked } = host;
  tap('ImgGet');
  // Only a spin that isn't free asks for a video. It has to be closed, and its answer given time,
  // before the pan turns.
  if (host.asked > asked) {
    host.close();
    pass(2.4);
  }
  const from = engine.steps;
  const start = pan.angle;
  let least = start;
  // The blocker lies over the page for as long as the pan turns.
  while (game.block.visible) {
    engine.step();
    // The pan turns towards smaller angles. The lowest one counts, so the turn is measured to its
    // farthest point even if the pan rests elsewhere.
    least = Math.min(least, pan.angle);
  }
  // Eight slots of 45 degrees, the first in place at 22.5: a pan at rest at -247.5 gives 1 + 270 /
  // 45 = 7.
  const slot = 1 + Math.round((22.5 - pan.angle) / 45);
  return { turn: Math.round(start - least), seconds: (engine.steps - from) / 60, slot };
}

it.each([
  { what: 'a hero of the wheel', saved: { characterList: '1,1|3,1' } },
  { what: 'seven times the last prize, when all heroes are there', saved: allHeroes },
])('gives five spins a day, and with the fifth $what', async ({ saved }) => {
  // With this seed the first prize comes twice in a row.
  const home = await atHome({ ...saved, coinNum: '0', diamondNum: '0' }, 6);
  const { game, host, pass } = home;
  const { playerData, pages, tables } = game;
  const wheel = pages.showPage('PageRandomPrize');
  pass(0.5);
  expect([wheel.parts['ImgGet/LabelTxt'].text, wheel.parts['ImgKuang/LabelYesBig'].text]).toEqual([
    '免费抽奖',
    '4次后必得大奖！',
  ]);
  for (let i = 0; i < 4; i++) {
    const { turn, seconds, slot } = spin(home);
    expect(turn).toBeGreaterThanOrEqual(764);
    expect(turn).toBeLessThanOrEqual(1395);
    expect(seconds).toBeGreaterThan(4.4);
    // Slot 7 holds the hero, and he must not come before the fifth spin.
    expect(slot).not.toBe(7);
  }
  // Four spins but three videos, as the first was free.
  expect([host.asked, wheel.parts['ImgKuang/LabelYesBig'].text]).toEqual([3, '本次必得大奖！']);
  const { diamondNum } = playerData;
  const owned = playerData.characters.ids.length;
  const { slot } = spin(home);
  pass(0.5);
  // Compared by identity: only the second case passes this very object.
  const isHero = saved !== allHeroes;
  expect([slot, playerData.characters.ids.length - owned]).toEqual(isHero ? [7, 1] : [8, 0]);
  home.tap('ImgOK');
  // The hero case pays no diamonds. The other pays seven times what slot 8 has in the table.
  expect(playerData.diamondNum - diamondNum).toBe(isHero ? 0 : 7 * tables.prize.getConfigById(8)!.count);
  home.tap('ImgGet');
  expect(home.toasts()).toContain('今日抽奖次数已用完，明天再来吧！');
  expect([playerData.randomPrizeCnt, playerData.getTask(DAILY_TASK.wheel)?.finishNum]).toEqual([0, 3]);
});

it('counts check-ins, not days: the second brings a hero, the eighth pays like the seventh', async () => {
  const home = await atHome({ diamondNum: '0' });
  const { game, engine, pass } = home;
  const { playerData, pages, tables } = game;
  const page = pages.page('PageCheckIn');
  const paid: number[] = [];
  for (let number = 1; number <= 8; number++) {
    // Taken anew in each round, so that paid holds the gain of one check-in and not a running sum.
    const before = playerData.diamondNum;
    page.show();
    pass(0.5);
    // It can wait.
    home.tap('ImgClose');
    page.show();
    pass(0.5);
    // A hero is won only once.
    expect([page.parts.ImgDoubleGet.visible, page.parts.LabelReward.visible]).toEqual([number !== 2, number === 2]);
    // The hero rocks until the player owns him.
    const angles = Array.from({ length: 120 }, () => {
      engine.step();
      return Math.round(page.parts['ImgBg/ImgDay2/Image'].angle);
    });
    // Measured before the claim, so he still rocks at the second check-in and is still from the
    // third on.
    expect([Math.min(...angles), Math.max(...angles)]).toEqual(number <= 2 ? [-15, 15] : [0, 0]);
    home.tap('LabelReward');
    home.tap('ImgOK');
    expect([playerData.hasCheckInReward(), playerData.hasCharacter(3)]).toEqual([false, number >= 2]);
    expect(page.parts.ImgDoubleGet.visible).toBe(false);
    paid.push(playerData.diamondNum - before);
    page.hide();
    // Three days are missed after the first check-in, and the next one must still count as the
    // second.
    engine.clock.pass(number === 1 ? 4 * day : day);
  }
  // The eighth check-in is looked up as day 7. Day 2 stays in the list, but its diamonds are
  // replaced by 0 below, because the hero comes instead.
  const table = [1, 2, 3, 4, 5, 6, 7, 7].map((number) => tables.checkIn.getConfigByDay(number)!.diamondNum);
  expect(paid).toEqual(table.map((diamonds, i) => (i === 1 ? 0 : diamonds)));
});

it('adds ten minutes of double time, the first of a day for nothing', async () => {
  const home = await atHome();
  const { game, host, pass } = home;
  const { playerData } = game;
  const uses: unknown[] = [];
  for (let i = 0; i < 2; i++) {
    home.tap('ImgDouble');
    home.tap('ImgDoubleGet');
    host.close();
    pass(3);
    // Counted in units of ten minutes. Rounding hides the few seconds that may have run off
    // meanwhile.
    uses.push([host.asked, Math.round(playerData.doubleRemainTime / 600)]);
  }
  expect(uses).toEqual([
    [0, 1],
    [1, 2],
  ]);
});

it('begins the new day on pages that stayed open overnight', async () => {
  const { game, engine, pass } = await atHome({ totalCheckInDays: '2', doubleTimeFreeCnt: '0', randomPrizeCnt: '0' });
  const { playerData, pages } = game;
  const { year, month, date } = today(engine.clock);
  // Today is already claimed as the third check-in, so nothing is due until the date changes.
  playerData.saveCheckInData(year, month, date, 3);
  playerData.doubleTimeFreeCnt = playerData.randomPrizeCnt = 0;
  playerData.tables.dailyTask.checkTask(DAILY_TASK.merge, 5);
  const main = pages.showPage('PageMain');
  const checkIn = pages.showPage('PageCheckIn');
  const wheel = pages.showPage('PageRandomPrize');
  const tasks = pages.showPage('PageDailyTask').parts['ImgBg/ItemList'];
  main.onOtherPageAllHide();
  pass(0.5);
  // Read again after the night from the same open pages, so none of them is shown anew in between.
  const said = (): unknown[] => [
    main.parts['ImgDouble/ImgFree'].visible,
    checkIn.parts.ImgDoubleGet.visible,
    wheel.parts['ImgGet/LabelFreeTip'].text,
    (tasks.rowAt(0) as GoalRow).parts.progress.text,
  ];
  expect(said()).toEqual([false, false, '今日剩余抽奖 0 次', '5/20']);
  engine.clock.pass(day);
  // The clock has moved before this call, so the pages refresh with the new date.
  game.comeBack(day);
  expect(said()).toEqual([true, true, '今日剩余抽奖 5 次', '0/20']);
});

it('is silent to the last button once sounds are off, also after a restart', async () => {
  const home = await atHome();
  const { engine, game } = home;
  game.pages.showPage('PageSetting');
  home.pass(0.5);
  home.tap('ImgSound');
  // Taken after the switch was tapped, so a sound of that tap itself doesn't count.
  const heard = engine.sound.played.length;
  home.tap('ImgClose');
  expect([engine.storage.get('isSoundOpen'), engine.sound.played.length - heard]).toEqual(['2', 0]);
  const again = await atHome({ isSoundOpen: '2' });
  again.tap('ImgShop');
  expect(again.engine.sound.played).toEqual([]);
});
