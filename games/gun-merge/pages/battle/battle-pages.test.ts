/*
 * Drives the pages around a battle with taps, touches and passing time, and checks what the player
 * sees, owns and has saved. Most tests begin with a saved state or with inBattle; fall brings the
 * hero to the revive page. A video ends when a test calls host.close(), so it can end before or
 * after other taps, which is where rewards could be paid twice or too late.
 */
import { expect, it } from 'vitest';
import { type AtHome, atHome } from '../../testing/at-home';

/** In a battle of this stage, with no enemy on the field. */
async function inBattle(stage: number, saved: Readonly<Record<string, string>> = {}): Promise<AtHome> {
  const home = await atHome({ ...saved, stageId: String(stage) });
  const { game } = home;
  game.pages.page('PageMain').onClickStartBtn();
  // The order matters: from stage 3 on, closing PageNewZombie may itself open PageFeeTry, which
  // has to be closed after it.
  for (const page of ['PageNewZombie', 'PageFeeTry'] as const) game.pages.hidePage(page);
  game.gameManager.pauseBattle(false);
  home.pass(0.1);
  return home;
}

/** The hero falls, and the page that follows has come in. */
function fall({ game, pass }: AtHome): void {
  // One blow of 99 takes every heart at once; the 1.5 s cover the wait for the next page.
  game.gameManager.hero.onBeAttack(99);
  pass(1.5);
}

// Of these cases just the first fall in stage 5 is free. A second fall there, or a first one in
// stage 6, takes a video.
it.each([
  { stage: 5, deaths: 1, free: true },
  { stage: 5, deaths: 2, free: false },
  { stage: 6, deaths: 1, free: false },
])('stage $stage, fall $deaths: the revive is free: $free', async ({ stage, deaths, free }) => {
  const home = await inBattle(stage);
  const { game, host, pass } = home;
  const { hero, outcome } = game.gameManager;
  // Earlier falls are played through first: with deaths at 2 this runs once and uses up the free
  // revive.
  for (let death = 1; death < deaths; death++) {
    fall(home);
    home.tap('ImgRevive');
    pass(4);
  }
  fall(home);
  home.tap('ImgRevive');
  // A free revive works at the tap and asks for no video. Otherwise one video is asked for, and
  // the hero stays down until it closes.
  expect([host.asked, hero.hp > 0]).toEqual([free ? 0 : 1, free]);
  host.close();
  pass(2.5);
  // A battle allows two revives: 1 is left after the first, 0 after the second.
  expect([hero.hp > 0, outcome.reviveCntLeft]).toEqual([true, 2 - deaths]);
});

it('lets one give up after 5 s, also when no video ever comes, and nothing revives the hero after that', async () => {
  const home = await inBattle(6);
  const { engine, game, host, pass } = home;
  const { LabelNo } = game.pages.page('PageRevive').parts;
  fall(home);
  home.tap('ImgRevive');
  // fall has already let 1.5 s go by, so the label is still hidden 5.2 s after the blow and must
  // be there at 5.7 s.
  pass(3.7);
  expect(LabelNo.visible).toBe(false);
  pass(0.5);
  // The sound is off while a video is awaited, and giving up has to bring it back although that
  // video has not ended.
  expect([LabelNo.visible, engine.sound.muted]).toEqual([true, true]);
  home.tap('LabelNo');
  expect(engine.sound.muted).toBe(false);
  expect(game.pages.isPageVisible('PageLuckyBonus')).toBe(true);
  // The video ends after the player has given up: the battle must stay finished and the hero at 0.
  host.close();
  pass(3);
  expect(game.gameManager).toMatchObject({ isFinish: true, hero: { hp: 0 } });
  expect(game.pages.openPages().map(({ pageName }) => pageName)).toEqual(['PageLuckyBonus']);
});

// In the last case the plain claim pays one share and the video that ends later pays the other
// three, which again makes four.
it.each([
  { how: 'plainly', tap: 'LabelReward', times: 1 },
  { how: 'for a video', tap: 'ImgDoubleGet', times: 4 },
  { how: 'plainly while the video still plays', tap: 'ImgDoubleGet', leave: 'LabelReward', times: 4 },
])('a result is claimed $how: $times times', async ({ tap, leave, times }) => {
  const home = await inBattle(2);
  const { game, host, pass } = home;
  const { playerData, gameManager, pages } = game;
  const { parts } = pages.page('PageFinish');
  playerData.carParkList.fill(0);
  gameManager.outcome.earn(100, 5);
  gameManager.outcome.finishTest();
  // The result opens about 2 s after the battle ends: not yet after 1.9 s, but after 2.1 s.
  pass(1.9);
  expect(pages.isPageVisible('PageFinish')).toBe(false);
  pass(0.2);
  const { coinGot: coins, diamondGot: diamonds } = gameManager.outcome;
  // By now the outcome holds more than the 100 coins put in, but just the 5 diamonds.
  expect([coins > 100, diamonds]).toEqual([true, 5]);
  expect([parts['ImgBg/ImgDoubleGet'].visible, parts['ImgBg/LabelReward'].visible]).toEqual([true, false]);
  pass(1.8);
  // The plain claim comes late. It is still hidden here, and the next 0.6 s give it time to appear
  // before it may be tapped.
  expect(parts['ImgBg/LabelReward'].visible).toBe(false);
  pass(0.6);
  const before = { coins: playerData.coinNum, diamonds: playerData.diamondNum };
  // Some still fell when the result opened.
  const late = leave ? 0 : 7;
  // These coins arrive after the page has read its amounts, yet the claim must include them: with
  // coins at 120 a video pays 4 × 127 = 508.
  gameManager.outcome.earn(late, 0);
  home.tap(tap);
  if (leave) home.tap(leave);
  host.close();
  pass(3);
  expect(playerData.coinNum - before.coins).toBe(times * (coins + late));
  expect(playerData.diamondNum - before.diamonds).toBe(times * diamonds);
  // Once claimed, nothing of the battle may still be owed, or it could be paid again.
  expect([pages.isPageVisible('PageMain'), playerData.owed.get('battle')]).toEqual([true, undefined]);
});

it('lends a gun for one battle, without a trace in what is saved', async () => {
  const home = await atHome({ stageId: '3', gunId: '2', characterList: '1,1|2,1|3,1|4,1|5,1|6,1' });
  const { game, host, pass, engine } = home;
  const { gameManager, playerData, pages } = game;
  home.tap('ImgStartGame');
  home.tap('ImgOK');
  expect(pages.isPageVisible('PageFeeTry')).toBe(true);
  // Box1 shows a level, so it holds a gun; as heroes come first, all cards are guns here, and the
  // first is the strongest.
  const best = Number(pages.page('PageFeeTry').parts['Box1/lv'].text);
  expect(best).toBeGreaterThan(playerData.carMaxLvl);
  expect(gameManager.stopUpdate).toBe(true);
  // Two taps and two endings stand for hasty fingers; the gun must still be lent in good order.
  home.tap('Box1/ImgGet');
  home.tap('Box1/ImgGet');
  host.close();
  host.close();
  // The battle waits until nothing blocks the player's hands.
  expect([gameManager.stopUpdate, game.block.visible]).toEqual([true, true]);
  pass(2.5);
  expect(gameManager).toMatchObject({ stopUpdate: false, tryGunId: best });
  expect(gameManager.heroGun.gunConfig?.id).toBe(best);
  // The loan changes neither the player's own gun nor the one in storage.
  expect([playerData.carId, engine.storage.get('gunId')]).toEqual([2, '2']);
  gameManager.outcome.finishTest();
  pass(3);
  // Nine taps fill the box from 0.5 if no time passes; three more make up for what the bar sinks
  // between steps.
  for (let i = 0; i < 12; i++) {
    engine.drive.tap('ImgGet');
    engine.step();
  }
  // The box bursts for 1 s before the page with the prize comes, whose button is tapped next.
  pass(1.5);
  home.tap('ImgOK');
  expect(pages.isPageVisible('PageFinish')).toBe(true);
  expect([gameManager.tryGunId, engine.storage.get('gunId')]).toEqual([0, '4']);
});

it('lends nothing to who has left the offer before its video ended', async () => {
  const home = await atHome({ stageId: '3' });
  const { game, host, pass } = home;
  home.tap('ImgStartGame');
  home.tap('ImgOK');
  home.tap('Box1/ImgGet');
  pass(4);
  home.tap('ImgClose');
  // Leaving the offer closes the page and starts the battle at once, with the video still open.
  expect([game.pages.isPageVisible('PageFeeTry'), game.gameManager.stopUpdate]).toEqual([false, false]);
  host.close();
  pass(0.1);
  // The fight goes on, and so do the thumbs.
  expect(game.block.visible).toBe(false);
  pass(2.4);
  // The video did end, but its card belonged to an offer that was closed, so no gun is lent.
  expect(game.gameManager.tryGunId).toBe(0);
});

it('opens the lucky box for nine quick taps, and keeps its prize when the page closes', async () => {
  const home = await atHome({ coinNum: '0' });
  const { game, engine, pass } = home;
  const { playerData, pages } = game;
  const box = pages.page('PageLuckyBonus');
  let finished = 0;
  box.showWith(1, () => (finished += 1));
  // Slow fingers get it when its countdown ends.
  pass(29);
  // After 29 of the 30 seconds nothing has been drawn yet.
  expect(playerData.owed.get('luckyBox')).toBeUndefined();
  // Enough for the last second of the countdown, the burst of 1 s and the prize page.
  pass(3);
  engine.drive.tap('ImgOK');
  pass(1);
  expect([box.visible, finished]).toEqual([false, 1]);
  box.showWith(1, () => (finished += 1));
  // Eight taps reach 0.5 + 8 × 0.06 = 0.98 and the ninth fills the bar. step(0) handles a tap
  // without letting time pass, so nothing sinks in between.
  for (let tap = 1; tap <= 9; tap++) {
    expect(playerData.owed.get('luckyBox')).toBeUndefined();
    engine.drive.tap('ImgGet');
    engine.step(0);
  }
  // The prize is owed from the ninth tap on, before the burst has ended or anything was confirmed.
  const { coins = 0, diamonds = 0 } = playerData.owed.get('luckyBox')!;
  expect(coins + diamonds).toBeGreaterThan(0);
  pass(1.5);
  const before = playerData.coinNum + playerData.diamondNum;
  engine.drive.tap('ImgOK');
  engine.step(0);
  // One of the two amounts is 0, so comparing the sums is enough whichever was drawn.
  expect(playerData.coinNum + playerData.diamondNum - before).toBe(coins + diamonds);
  expect([finished, playerData.owed.get('luckyBox')]).toEqual([2, undefined]);
});

it('begins each battle with an empty wave bar', async () => {
  const { game, pass } = await inBattle(5);
  const { pages, gameManager } = game;
  const bar = pages.page('PageGaming').parts['ImgBarBg/ImgProgress'];
  gameManager.hud.waveBar.progressV = 1;
  // The bar follows its value over time, so it gets half a second to rise.
  pass(0.5);
  expect(bar.value).toBeGreaterThan(0.5);
  pages.hidePage('PageGaming');
  gameManager.hud.waveBar.progressV = 0;
  pages.showPage('PageGaming');
  // No time passes after the page is shown: the bar has to start at 0, not slide down from the
  // last battle.
  expect(bar.value).toBe(0);
});

it('steers with the thumb that began, and fires no skill where it lifts', async () => {
  const { game, engine } = await inBattle(2);
  const { joystick, skills } = game.gameManager.hud;
  const skill = game.pages.page('PageGaming').parts.ImgSkill1;
  // A point on the skill button, turned into the coordinates in which touches are reported.
  const { x, y } = engine.stage.root.toLocal({ x: 40, y: 40 }, skill);
  engine.touches.report({ kind: 'down', id: 1, x: 281, y: 800 });
  engine.touches.report({ kind: 'down', id: 2, x: 200, y: 700 });
  // The first thumb slides onto the skill while the second one lifts; the joystick must still
  // belong to the first.
  engine.touches.report({ kind: 'move', id: 1, x, y });
  engine.touches.report({ kind: 'up', id: 2, x: 200, y: 700 });
  engine.step();
  expect(joystick.knob).not.toBeNull();
  engine.touches.report({ kind: 'up', id: 1, x, y });
  engine.step();
  // A cooldown of 0 shows that lifting over the button did not fire the skill.
  expect([joystick.knob, skills[0]!.cooldown, game.gameManager.steering.dragging]).toEqual([null, 0, false]);
});

it('waits for the thumb of who comes back, and nothing recovers meanwhile', async () => {
  const { engine, game, pass } = await inBattle(13);
  const { enemies, hero, hud } = game.gameManager;
  const { ImgWait } = game.pages.page('PageGaming').parts;
  const enemy = enemies.createEnemy(1, hero.role.x + 200, hero.role.y)!;
  enemies.iceAllEnemy(3);
  hud.skills[0]!.press();
  pass(1);
  const state = (): unknown[] => [ImgWait.visible, hud.skills[0]!.cooldown, enemy.iceDuration, enemy.s.x];
  // Drops the first entry, whether ImgWait shows, and keeps the cooldown, the ice and the enemy's
  // place for comparison.
  const [, ...before] = state();
  game.hide();
  game.comeBack(5000);
  // Even 20 s after the return all three are unchanged, as no thumb has touched the screen.
  pass(20);
  expect(state()).toEqual([true, ...before]);
  engine.touches.report({ kind: 'down', id: 1, x: 281, y: 900 });
  pass(1);
  // The cooldown has lost just the 1 s since the touch, and nothing for the time away.
  expect([ImgWait.visible, hud.joystick.knob !== null, hud.skills[0]!.cooldown]).toEqual([
    false,
    true,
    Number(before[0]) - 1,
  ]);
});

it('gives a revived hero room and a place in front of all enemies, and shows a boss’s life large', async () => {
  const home = await inBattle(2);
  const { game, pass } = home;
  const { enemies, hero, outcome } = game.gameManager;
  const { Boss1 } = game.pages.page('PageGaming').parts;
  outcome.lastStageMode = 1;
  // Placed about 21 units from the hero, so that the revive has to make room.
  const boss = enemies.createEnemy(9, hero.role.x + 5, hero.role.y + 20, true, true)!;
  // A quarter of its life is gone, hence the 0.75 on the bar below.
  boss.onBeAttack(boss.hpMax / 4);
  fall(home);
  expect([Boss1.visible, game.pages.page('PageGaming').parts['Boss1/Life'].value]).toEqual([true, 0.75]);
  home.tap('ImgRevive');
  expect(Math.hypot(boss.s.x - hero.role.x, boss.s.y - hero.role.y)).toBeGreaterThan(200);
  expect(game.battleView.hero.zIndex).toBeGreaterThan(boss.drawn.y);
  pass(3);
  // The place in front is for a while only; afterwards the hero is sorted by height on the field
  // again.
  expect(game.battleView.hero.zIndex).toBe(hero.role.y);
});
