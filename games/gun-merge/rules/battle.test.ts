/*
 * Runs whole battles without drawing and checks waves, pausing, rewards, revives and the size of
 * the crowd. Time passes only through `pass`, `until` or a direct engine step, so every wait is
 * counted in steps. Pages are replaced by small recorders that catch warnings, offers and results.
 * Where a reload matters, a new player is built from a copy of the storage and paid what is owed.
 */
import { expect, it, vi } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import type { PageCalls, ReviveOffer } from '../shell/page-calls';
import { DAILY_TASK } from '../tables/daily-task-config';
import { emptyField, newBattle, pass, type TestBattle } from '../testing/new-battle';
import { newPlayer } from '../testing/new-player';
import { noPages } from '../testing/no-pages';

/** Steps until something is true; fails if that takes longer than the given seconds. Returns the time it took. */
function until(game: TestBattle, seconds: number, isTrue: () => boolean): number {
  // Looks before each step, so 0 comes back if it is already true. The last look comes after
  // exactly `seconds` × 60 steps.
  for (let step = 0; step <= seconds * 60; step++) {
    if (isTrue()) return step / 60;
    game.engine.step();
  }
  throw new Error(`Nothing happened within ${seconds} s`);
}

it('goes on behind the home page and changes nothing that is saved', () => {
  const game = newBattle();
  const { player, enemies, hero } = game;
  let most = 0;
  for (let second = 0; second < 180; second++) {
    pass(game, 1);
    // Sampled once a second for three minutes; the peak shows that the crowd stays limited.
    most = Math.max(most, enemies.getEnemyCnt());
  }
  expect(most).toBe(7);
  expect(hero.hp).toBe(hero.hpMax);
  // The demonstration may kill enemies, but neither the player's counts nor the outcome may show
  // it.
  expect(player).toMatchObject({ stageId: 1, stageMode: 0, killEnemyCount: 0 });
  expect(game.outcome).toMatchObject({ killEnemyCount: 0, coinGot: 0 });
});

it('fights the first stage as its rule says', () => {
  const warnings: string[] = [];
  const results: unknown[] = [];
  const tip = { ...noPages.tip, showWarningTip: (text: string) => warnings.push(text) };
  const offers = { ...noPages.offers, showResult: (result: unknown) => results.push(result) };
  const game = newBattle({ screens: { tip, offers } });
  const { enemies, hud } = game;
  const { waveBar } = hud;
  const keys = (): number => enemies.enemyArr.filter(({ isKeyEnemy }) => isKeyEnemy).length;
  // The hero cannot fall, so the battle can end only through its enemies.
  game.hero.HERO_NOT_BE_HURT = true;
  game.startBattle();

  until(game, 0.1, () => warnings.length > 0);
  expect(warnings).toEqual(['嘿嘿，我来了~~~~']);
  expect(until(game, 4, () => enemies.getEnemyCnt() > 0)).toBeCloseTo(3, 1);

  let most = 0;
  // The condition also keeps the peak, and only up to the first key enemy, since the later crowd
  // would raise it.
  until(game, 120, () => {
    if (keys() === 0) most = Math.max(most, enemies.getEnemyCnt());
    return keys() > 0;
  });
  expect(most).toBe(3);
  expect(warnings).toEqual(['嘿嘿，我来了~~~~', '僵尸大军正在靠近...', '嘿嘿，我来了~~~~']);
  // Eight before it, the first key enemy, and the first of the endless crowd.
  expect(waveBar.progressV).toBeCloseTo((0.5 * 10) / 11);
  // The bar does not jump: it still takes about 0.4 s to reach the half.
  expect(until(game, 1, () => waveBar.progressV === 0.5)).toBeCloseTo(0.4);

  // Two key enemies fall: the crowd goes on.
  until(game, 20, () => game.enemyOutManager.enemyOutList[1]!.enemyNum === 0);
  // The hero must stop shooting, or it could kill the last key enemy before the test does.
  game.player.autoShoot = false;
  const alive = enemies.enemyArr.filter(({ isKeyEnemy, hp }) => isKeyEnemy && hp > 0);
  // All living key enemies but the first one fall. While that one stands, the battle may not end.
  for (const enemy of alive.slice(1)) enemy.onDead();
  pass(game, 5);
  expect(enemies.enemyArr.filter(({ hp }) => hp > 0).length).toBeGreaterThan(1);

  alive[0]!.onDead();
  // With the last key enemy the rest of the crowd dies too, and only then is the battle finished.
  until(game, 1.3, () => enemies.enemyArr.every(({ hp }) => hp === 0));
  until(game, 1.5, () => game.isFinish);
  expect(enemies.getEnemyCnt()).toBe(0);
  expect(game.player.stageId).toBe(2);
  expect(waveBar.progressV).toBe(1);
  // The result page follows about 2 s after the finish. Other tests here choose their waits by
  // that.
  expect(until(game, 3, () => results.length > 0)).toBeCloseTo(2, 1);
});

it('stands still while it is paused, and goes on as it was', () => {
  const game = emptyField();
  const enemy = game.enemies.createEnemy(22, 200, -100)!;
  // One second of play first, so that there is movement and a clock to hold still.
  pass(game, 1);
  const before = { x: enemy.s.x, coins: game.player.coinNum, clock: game.enemyOutManager.currTime };
  game.pauseBattle(true);
  pass(game, 10);
  expect({ x: enemy.s.x, coins: game.player.coinNum, clock: game.enemyOutManager.currTime }).toEqual(before);
  game.pauseBattle(false);
  pass(game, 1);
  // The enemy walks to the left, so a smaller x shows that it goes on.
  expect(enemy.s.x).toBeLessThan(before.x);
});

/** Ends the battle at once. */
function win(game: TestBattle): void {
  game.startBattle();
  game.outcome.finishTest();
}

// Winning stage 3 leads to the boss at stage 4, and beating the boss stays at stage 4 in mode 0.
// The stage before a boss pays with twice the usual factor.
it.each([
  { what: 'a stage', stageId: 1, stageMode: 0, next: { stageId: 2, stageMode: 0 }, factor: 1.5 },
  { what: 'the stage before a boss', stageId: 3, stageMode: 0, next: { stageId: 4, stageMode: 1 }, factor: 3 },
  { what: 'a boss battle', stageId: 4, stageMode: 1, next: { stageId: 4, stageMode: 0 }, factor: 1.5 },
])('pays for $what and moves on', ({ stageId, stageMode, next, factor }) => {
  const game = newBattle();
  Object.assign(game.player, { stageId, stageMode });
  win(game);
  expect(game.player).toMatchObject(next);
  const { player, tables } = game;
  // With factor 1.5 this is the income of 22.5 s and a tenth of the free coins for the best gun.
  // The sum is rounded down.
  const prize = factor * 15 * player.currCarOutputPerSec + 0.1 * tables.gun.GetFreeCoinByCarLvMax();
  expect(game.outcome.coinGot).toBe(Math.floor(prize));
});

it('pays and counts a won battle even if the page closes before its result, or before it is claimed', () => {
  // The result page does nothing, so the reward is never claimed.
  const offers = { ...noPages.offers, showResult: () => {} };
  const game = emptyField({ screens: { offers } });
  const storage = game.engine.storage as MemoryStorage;
  // Stands for closing the page and starting again. The player gets a copy of the storage, so the
  // running battle is not disturbed. The difference in coins is what the new start has been paid.
  const afterClosing = (): unknown[] => {
    const texts = Object.fromEntries(storage.texts);
    const player = newPlayer({ storage: new MemoryStorage(texts), time: game.engine.clock.now() });
    player.onEnterGame();
    return [player.coinNum - game.player.coinNum, player.killEnemyCount, player.getTask(DAILY_TASK.battle)?.finishNum];
  };
  const enemy = game.enemies.createEnemy(22, 300, -100)!;
  enemy.onBeAttack(enemy.hp);
  pass(game, 4);
  // The kill is already counted, but the battle task is not, as the battle is still going on. The
  // coins are left out of this comparison.
  expect(afterClosing().slice(1)).toEqual([1, 0]);
  game.outcome.finishTest();
  const { coinGot } = game.outcome;
  expect(coinGot).toBeGreaterThan(0);
  // The waits add up: at once, after 1 s and after 4 s. That is before and after the result
  // appears, and each time the reward must arrive exactly once.
  for (const wait of [0, 1, 3]) {
    pass(game, wait);
    expect(afterClosing()).toEqual([coinGot, 1, 1]);
  }
});

// The enemy drops 3 or 4 diamonds, each worth 1 at stage 1 and 3 at stage 60.
it.each([
  [1, 1],
  [60, 3],
])('owes what has sprung out of an enemy before it reaches the counter: stage %i', (stage, worth) => {
  const game = emptyField();
  game.player.stageId = stage;
  const boss = game.enemies.createEnemy(13, 300, -100, true, true)!;
  boss.onBeAttack(boss.hp);
  pass(game, 1.5);
  const inAir = game.player.owed.get('battle')!;
  // Nothing has reached the counter yet, but the full sum is already owed, so closing now would
  // lose nothing.
  expect([game.outcome.diamondGot, [3, 4].includes(inAir.diamonds! / worth)]).toEqual([0, true]);
  pass(game, 2);
  expect(game.outcome.diamondGot).toBe(inAir.diamonds);
  // On arrival the counter rises and the debt stays the same; otherwise the diamonds would be owed
  // twice.
  expect(game.player.owed.get('battle')).toEqual(inAir);
});

it('claims a result once', () => {
  const claims: (() => void)[] = [];
  const offers: PageCalls['offers'] = {
    ...noPages.offers,
    // The claim is held back for the test to call, with a factor of 4.
    showResult: ({ collect }) => claims.push(() => collect(4)),
  };
  const game = newBattle({ screens: { offers } });
  win(game);
  game.outcome.earn(0, 5);
  // Just longer than the 2 s until the result is shown.
  pass(game, 2.1);
  const { coinGot } = game.outcome;
  const before = game.player.coinNum;
  claims[0]!();
  // A second claim must change nothing: the balance rises by 4 × `coinGot`, not by 8.
  claims[0]!();
  expect(game.player.coinNum).toBe(before + 4 * coinGot);
  expect(game).toMatchObject({ gameStatus: 0, autoHandling: true });

  // The diamonds are still on their way when the next battle earns its first one and the page closes.
  game.startBattle();
  game.outcome.earn(0, 1);
  // Only the debts are handed over, so all 21 diamonds come from them: 4 × 5 claimed and 1 of the
  // new battle.
  const next = newPlayer({ storage: new MemoryStorage({ owed: game.engine.storage.get('owed')! }) });
  next.onEnterGame();
  expect(next.diamondNum).toBe(21);
  pass(game, 0.5);
  // The 20 have arrived and are no longer owed, while the diamond of the running battle still is.
  expect([game.player.diamondNum, game.player.owed.get('battle')]).toMatchObject([20, { coins: 0, diamonds: 1 }]);
});

it('offers two revives, each with full hearts and three seconds of protection', () => {
  const offered: ReviveOffer[] = [];
  const results = vi.fn();
  const offers = { ...noPages.offers, showRevive: (offer: ReviveOffer) => offered.push(offer), showResult: results };
  const game = emptyField({ screens: { offers } });
  const { hero } = game;
  const fall = (): void => {
    // One more than full health, so that the blow is surely deadly.
    hero.onBeAttack(hero.hpMax + 1);
    expect(hero.hp).toBe(0);
    pass(game, 1.1);
  };
  for (const count of [1, 2]) {
    fall();
    expect(offered).toHaveLength(count);
    offered[count - 1]!.revive();
    expect(hero.hp).toBe(hero.hpMax);
    // 2.9 s lie inside the protection, and the hit takes nothing. The 0.2 s below carry it past
    // its end, or the next blow would fail.
    pass(game, 2.9);
    hero.onBeAttack(1);
    expect(hero.hp).toBe(hero.hpMax);
    pass(game, 0.2);
  }
  // The third fall brings no offer but the result, and the lost battle leaves the stage as it was.
  fall();
  expect(offered).toHaveLength(2);
  pass(game, 1);
  expect(results).toHaveBeenCalledOnce();
  expect(game.player.stageId).toBe(1);
});

it('lets the children of a key enemy live until they are beaten', () => {
  const game = emptyField();
  const { enemies, enemyOutManager } = game;
  // Carries two children.
  const key = enemies.createEnemy(1, 200, -100, true)!;
  // An ordinary enemy beside the key enemy: it must die with it, unlike the children.
  enemies.createEnemy(22, -200, -100);
  const [unit] = enemyOutManager.enemyOutList;
  // The unit is marked by hand as having sent everyone, with this key enemy as its own. Its death
  // then leaves no key enemy to wait for.
  Object.assign(unit!, { isKeyEnemy: true, isFinish: true });
  unit!.enemyList.push(key);
  key.onDead();
  pass(game, 4);
  // Exactly the two children are left, and the battle waits for them.
  expect(enemies.enemyArr.map(({ isKeyEnemyChild, hp }) => isKeyEnemyChild && hp > 0)).toEqual([true, true]);
  expect(game.isFinish).toBe(false);
  for (const child of enemies.enemyArr) child.onDead();
  until(game, 1.5, () => game.isFinish);
});

it('lets no crowd grow behind an unclaimed result', () => {
  const offers = { ...noPages.offers, showResult: () => {} };
  const game = emptyField({ screens: { offers } });
  // Throws children.
  game.enemies.createEnemy(21, 200, -100);
  pass(game, 10);
  // With no revive left, the blow leads straight to the result.
  game.outcome.reviveCntLeft = 0;
  game.hero.onBeAttack(99);
  pass(game, 2);
  const before = game.enemies.getEnemyCnt();
  // More than one enemy proves that children were thrown before the end; otherwise the equal count
  // below would show nothing.
  expect(before).toBeGreaterThan(1);
  pass(game, 120);
  expect(game.enemies.getEnemyCnt()).toBe(before);
});

it('lets no crowd grow at home around a weak gun', () => {
  // A late stage against a single gun 1, so enemies come faster than they are beaten.
  const game = newBattle({ saved: { stageId: '22', gunList: '1,0|' } });
  let most = 0;
  for (let second = 0; second < 300; second++) {
    pass(game, 1);
    most = Math.max(most, game.enemies.getEnemyCnt());
  }
  // The crowd must really build up, or the upper limit would be met without being tested.
  expect(most).toBeGreaterThan(6);
  expect(most).toBeLessThan(15);
});
