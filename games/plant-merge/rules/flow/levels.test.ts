/*
 * Plays whole waves and levels in stepped time and checks how they follow one another: the arrival
 * of monsters, the banners before them, the pause after a win or a loss, and the reward. Tests
 * reach the end of a wave quickly by taking more blood from the monsters than they have. Many
 * waits are chosen just around the delays of the flow, such as the 1000 ms between the last death
 * and the dialog or the 1900 ms of the level's banner, so a change of those delays shows up here.
 */
import { describe, expect, it } from 'vitest';
import { STEP_MS } from '#engine/time/step';
import { SkillType } from '../../shell/constant';
import { slotPlace } from '../../shell/places';
import { battle } from '../../testing/battle';
import { SteppedGame } from '../../testing/stepped-game';
import { entranceLanes } from '../battle/monster-manager';
import type { GuankaFailDialog } from '../dialogs/guanka-fail-dialog';
import type { GuankaWinDialog } from '../dialogs/guanka-win-dialog';
import type { ZhuanPanDialog } from '../dialogs/zhuan-pan-dialog';

describe('a wave', () => {
  it('of level 1 sends one monster at once and one after 1 to 3 s, each down after six hits', () => {
    const { stepped, game, field } = battle(1, { 1: 10101, 2: 10101 });
    const hits: number[] = [];
    stepped.until(() => field.monsterList.length === 1);
    const start = field.onlineTime;
    const [first] = field.monsterList;
    expect(first).toMatchObject({ path: 2, hp: 30 });
    stepped.until(() => field.monsterList.length === 2);
    // The bounds leave 50 ms on both sides of 1 to 3 s, as time moves in steps.
    expect(field.onlineTime - start).toBeGreaterThan(950);
    expect(field.onlineTime - start).toBeLessThan(3050);
    let hp = first!.hp;
    // The loss of blood is noted before isDead is returned, so the last hit is in the list as
    // well: 30 hp in six hits of 5.
    stepped.until(() => {
      if (first!.hp < hp) hits.push(hp - first!.hp);
      hp = first!.hp;
      return first!.isDead;
    });
    expect(hits).toEqual([5, 5, 5, 5, 5, 5]);
    // One of two monsters is dead and none of them splits, which makes 1 / (2 + 0) = 0.5.
    expect([game.levels.monsterDeadCount, game.levels.progress]).toEqual([1, 0.5]);
    for (const monster of field.monsterList) monster.changeBlood(1000);
    // After the last wave checkNextTurn returns before enterWave, which would set the progress
    // back to 0.
    stepped.run(500);
    // The bar of a won level is full.
    expect(game.levels.progress).toBe(1);
  });

  it('comes down the middle first', () => {
    expect([5, 4, 3, 2, 1].map(entranceLanes)).toEqual([[2, 3, 1, 4, 0], [2, 1, 3, 0], [2, 3, 1], [2, 1], [2]]);
    // Seven monsters on five lanes, who are gone as soon as they come.
    const { stepped, game, field, alone } = battle(7);
    alone();
    const row = { ...game.confings.getGuankaById(701)!, monsterId: '10101', monstrCount: '7', allCount: 7 };
    game.spawner.init(row);
    const lanes: number[] = [];
    for (let step = 0; step < 900; step++) {
      stepped.step();
      for (const monster of field.monsterList) {
        lanes.push(monster.path);
        field.removeMonster(monster);
      }
    }
    expect(lanes[0]).toBe(2);
    // Each of the five lanes gets one monster, and the two left over go to lanes 2 and 3, the
    // first in the order of entrance.
    expect(lanes.sort()).toEqual([0, 1, 2, 2, 3, 3, 4]);
  });

  it('ends although a monster is unknown', () => {
    const { stepped, game, alone } = battle(7);
    alone();
    game.spawner.init({ ...game.confings.getGuankaById(701)!, monsterId: '999', monstrCount: '5', allCount: 5 });
    // The turn moves on only when enough deaths are counted, so monsters that could not be made
    // must not hold the wave up. Each of the five leaves an error.
    stepped.until(() => game.levels.currTurn === 2, 20_000);
    expect(stepped.errors.length).toBe(5);
  });

  it('waits while all monsters are frozen, and goes on where it stood', () => {
    const { stepped, game, field } = battle(8, {}, { seed: 4 });
    stepped.until(() => field.monsterList.length === 1);
    game.scene.skills[SkillType.Ice]!.useSkill();
    const { y } = field.monsterList[0]!;
    stepped.run(14_900);
    // The list with a single y checks two things: the monster has not moved, and no second one has
    // come.
    expect(field.monsterList.map((monster) => monster.y)).toEqual([y]);
    stepped.run(5000);
    expect(field.monsterList.length).toBeGreaterThan(2);
  });
});

describe('announcements', () => {
  /** Seconds from the end of the level's banner, and what is written over the field then. */
  const written = (level: number, ms: number) => {
    const { field, game, stepped } = battle(level);
    // The level's banner stands for 1900 ms and was sent before these listeners were added, so it
    // is missing from the list and its end is second 0.
    const begun = field.onlineTime + 1900;
    const seen: [number, string][] = [];
    // Adding 0 turns a rounded -0 into 0, which toEqual would otherwise tell apart.
    const note = (what: string): void => void seen.push([0 + Math.round((field.onlineTime - begun) / 100) / 10, what]);
    game.banners.shown.on(seen, (banner) => note(banner));
    game.banners.waveShown.on(seen, (wave) => note(`wave ${wave}`));
    game.messages.addListener('monster_init_complete', () => note('monsters'), seen);
    // Monsters are struck down every 100 ms, so the waves pass quickly and the last one is reached
    // in the given time.
    for (let left = ms; left > 0; left -= 100) {
      stepped.run(100);
      for (const monster of field.monsterList) monster.changeBlood(1e6);
    }
    return seen;
  };

  it.each([
    [2, 2, 'last'],
    [11, 3, 'boss'],
  ])('hold back the last wave of level %i until the warning has gone', (level, wave, warning) => {
    const seen = written(level, 60_000);
    const last = seen.findIndex(([, what]) => what === `wave ${wave}`);
    const [at] = seen[last]!;
    // Seconds are counted from the wave's number: the warning comes after 500 ms and stands for
    // 2200 ms, so the monsters follow at 2.7. Fixing one decimal removes what the subtraction of
    // fractions leaves behind.
    expect(seen.slice(last, last + 3).map(([second, what]) => [Number((second - at).toFixed(1)), what])).toEqual([
      [0, `wave ${wave}`],
      [0.5, warning],
      [2.7, 'monsters'],
    ]);
  });

  it('give time to read that a level is made of gold', () => {
    expect(written(4, 7000).slice(0, 3)).toEqual([
      [0, 'gold'],
      [4.2, 'wave 1'],
      [4.2, 'monsters'],
    ]);
  });
});

it('the first fight waits until the player has read what is new', () => {
  const stepped = new SteppedGame({ record: { guanka: 4, guideIds: [1] } });
  const { gameControl, layers } = stepped.game;
  // This is longer than the level's banner, so it is the open dialog that holds the battle back.
  stepped.run(5000);
  expect([gameControl.running, layers.dialogs.length]).toEqual([false, 1]);
  stepped.game.gameData.upload();
  expect(stepped.stored.newModuleIds).toEqual(['skill']);
  layers.dialogs[0]!.close();
  stepped.run(1000);
  expect(gameControl.monsterList.length).toBeGreaterThan(0);
});

it('the battle waits for the last open dialog, also after a revive', () => {
  const { stepped, game, field, dialog } = battle(12, {}, { videos: true });
  /** What the host does with its banner. */
  const banner: string[] = [];
  Object.assign(stepped.portal, {
    showBannerAd: () => banner.push('shown'),
    hideBannerAd: () => banner.push('hidden'),
  });
  game.messages.dispatch('game_over');
  // A second dialog opens during the second before the one for the loss, so that both are open at
  // once.
  game.scene.openWheel();
  stepped.run(1100);
  dialog<GuankaFailDialog>().onShare();
  stepped.portal.answer();
  // The revive has closed its own dialog and called for the battle to go on, but the wheel is
  // still open.
  expect([field.running, game.layers.dialogs.length]).toEqual([false, 1]);
  dialog<ZhuanPanDialog>().close();
  expect(field.running).toBe(true);
  expect(banner).toEqual(['shown', 'hidden']);
});

describe('a won level', () => {
  const win = (videos: boolean) => {
    const played = battle(1, {}, { videos });
    const { stepped, field, game } = played;
    // Level 1 has a single wave, so turn 2 means that it is won. The dialog is still a second
    // away.
    stepped.until(() => {
      for (const monster of field.monsterList) monster.changeBlood(1000);
      return game.levels.currTurn === 2;
    });
    return played;
  };

  it('is stored after a second, pays 158 and leads on', () => {
    const { stepped, game, field, dialog } = win(false);
    expect(field.running).toBe(false);
    // No monster is left to end it a second time.
    game.messages.dispatch('monster_dead_update');
    // After 980 ms nothing is stored yet; the 40 ms that follow carry the time past the 1000 ms.
    stepped.run(980);
    expect(stepped.stored.guanka).toBe(0);
    expect(game.layers.dialogs).toEqual([]);
    stepped.run(40);
    expect(stepped.stored.guanka).toBe(1);
    expect(game.layers.dialogs.length).toBe(1);
    // The level being celebrated is still 1, although the player's next one is already 2.
    expect([game.levels.guanka, game.gameData.currGuanka]).toEqual([1, 2]);
    const won = dialog<GuankaWinDialog>();
    expect(won).toMatchObject({ gold: 158, hasVideo: false, canClose: false });
    stepped.run(2700);
    expect(won.canClose).toBe(true);
    // The gold stays a debt while the dialog is open and is paid when it closes.
    const before = game.gameData.gold;
    won.close();
    expect(game.gameData.gold.minus(before).toNumber()).toBe(158);
    const banners: [string, number][] = [];
    game.banners.waveShown.on(banners, () => banners.push(['wave', field.onlineTime]));
    const closed = field.onlineTime;
    stepped.until(() => banners.length > 0);
    // Inside the listener onlineTime does not yet include the running step, so STEP_MS is added.
    expect(banners[0]![1] + STEP_MS - closed).toBeCloseTo(1900);
    expect(game.levels.guankaCfg!.id).toBe(201);
  });

  it('is the last one again when all are won', () => {
    // The number of the last level is read from a game of its own, because battle needs it at the
    // start.
    const { lastGuanka } = new SteppedGame().game.confings;
    const { stepped, field, game, dialog } = battle(lastGuanka);
    const tips: string[] = [];
    game.core.shown.on(tips, (text) => tips.push(text));
    for (let round = 0; round < 2; round++) {
      stepped.until(() => {
        for (const monster of field.monsterList) monster.changeBlood(1e9);
        return game.levels.currTurn > game.levels.maxTurn;
      });
      stepped.run(1100);
      dialog<GuankaWinDialog>().close();
      stepped.run(3000);
      // Winning the last level again does not raise the count, so the next level to play is beyond
      // the last in both rounds and the tip comes twice.
      expect(game.gameData.guanka).toBe(lastGuanka);
      expect(field.running).toBe(true);
    }
    expect(tips.filter((text) => text === '已是最后一关，再来一次吧').length).toBe(2);
    stepped.until(() => field.monsterList.length > 0);
    // The monsters are as strong as a late level demands, far from the 30 hp of level 1.
    expect(field.monsterList[0]!.maxHp).toBeGreaterThan(1000);
  });

  it('pays three times for a video, and never more', () => {
    for (const closeFirst of [false, true]) {
      const { stepped, game, dialog } = win(true);
      stepped.run(1100);
      const won = dialog<GuankaWinDialog>();
      const before = game.gameData.gold;
      won.onShare();
      // The dialog may be closed before the video is answered. Either way the sum is 3 * 158 =
      // 474, and the second answer adds nothing.
      if (closeFirst) won.close();
      stepped.portal.answer();
      stepped.portal.answer();
      expect(game.gameData.gold.minus(before).toNumber()).toBe(474);
    }
  });

  it('is not lost when the page closes before the gold is paid', () => {
    // At 300 ms the level itself is still owed, at 1500 ms only its gold. Both debts have to
    // survive in the stored record.
    for (const ms of [300, 1500]) {
      const { stepped, game } = win(false);
      stepped.run(ms);
      game.gameData.upload();
      // A new game on the same storage settles the debt, so it has 158 more than the one that was
      // left.
      const next = new SteppedGame({ storage: stepped.storage }).game.gameData;
      expect(next.guanka).toBe(1);
      expect(next.gold.minus(game.gameData.gold).toNumber()).toBe(158);
    }
  });
});

it('without videos there are no skills, pots, boxes or offers, and the first merge is only noted', () => {
  for (const videos of [false, true]) {
    const { stepped, game } = battle(8, { 1: 10101, 2: 10101 }, { videos });
    const seen: string[] = [];
    game.layers.opened.on(seen, (dialog) => {
      seen.push(dialog.constructor.name);
      // Dialogs are closed at once, because an open one would stop the battle and with it the pots
      // and the box.
      dialog.close();
    });
    game.pots.appeared.on(seen, () => seen.push('pot'));
    game.scene.boxChanged.on(seen, () => seen.push('box'));
    game.grid.press(slotPlace(1));
    game.grid.move(slotPlace(2));
    game.grid.release();
    // No monster comes near the fence.
    for (let second = 0; second < 60; second++) {
      stepped.run(1000);
      for (const monster of game.gameControl.monsterList) monster.y = 0;
    }
    expect(game.gameData.userData.hechengPlants).toContain(10102);
    expect(game.scene.skillsVisible).toBe(videos);
    // The order of arrival is left open, but each may come just once in this minute.
    expect(seen.sort()).toEqual(videos ? ['UnlockPlantDialog', 'box', 'pot'] : []);
  }
});

it('the flying box goes with the last video', () => {
  const { stepped, game } = battle(8, {}, { videos: true });
  stepped.until(() => {
    for (const monster of game.gameControl.monsterList) monster.y = 0;
    return game.scene.boxVisible;
  });
  // The request is already under way when the videos run out, and by its answer the box must be
  // gone.
  game.videos.ask({ pay() {} });
  stepped.portal.hasVideos = false;
  stepped.portal.answer();
  expect(game.scene.boxVisible).toBe(false);
});
