/*
 * Plays the lessons without a screen, from a fresh or a prepared save, and watches where the light
 * allows a touch, how far the stored step is and whether time stands still. The stored step
 * decides how a game begins: none starts the first minutes, 1 waits for the full bar, and 99
 * leaves just the later hints. Some tests let a simulated newcomer play on until a condition
 * holds; others step the engine and tap by name, to place an event at an exact moment.
 */
import { describe, expect, it } from 'vitest';
import { soakMinutes } from '#engine/headless/soak';
import { seeded } from '#engine/seams/random';
import { MemoryStorage } from '#engine/seams/storage';
import { TestPortal } from '#kit/testing/test-portal';
import type { GD_Role } from '../../player/gd-role';
import { BIN } from '../../rules/g-battle';
import { DECK } from '../../tables/places';
import { Newcomer } from '../../testing/newcomer';
import { openedPage } from '../../testing/opened-page';
import type { GGuide } from './g-guide';

const SAVE = 'Quimb_Save100';
const STEP = 'GameOnEnterGuide_Step';

interface Given {
  readonly hasVideos?: boolean;
  readonly storage?: MemoryStorage;
  readonly pace?: () => number;
}

/**
 * Passing the storage of an earlier game continues that player's save; without one each call
 * begins as a stranger. Without videos the portal has none to offer, which changes what the game
 * can advise.
 */
async function start({ hasVideos = true, storage = new MemoryStorage(), pace }: Given = {}) {
  const opened = await openedPage({ storage }, new TestPortal(hasVideos));
  const { GGuide: guide } = opened.page.classes as { GGuide: GGuide };
  const { engine, game } = opened;
  const player = new Newcomer(engine, game, guide, pace);
  // The condition is asked once before every step, so tests also use it as a hook to count or to
  // probe while the newcomer plays.
  const playUntil = (isDone: () => boolean, seconds = 120): number => {
    let steps = 0;
    while (!isDone() && steps++ < seconds * 60) {
      player.play();
      engine.step();
    }
    // Running out of time raises the count once more: 120 seconds end at 7201 steps, a little over
    // 120, so a check for less than 120 fails. A condition met after 600 steps gives 10.
    return steps / 60;
  };
  return { ...opened, storage, guide, playUntil, step: () => game.data.GetCustomData(STEP) };
}

const stored = (role: Partial<GD_Role>) => new MemoryStorage({ [SAVE]: JSON.stringify(role) });

describe('the first lessons', () => {
  it.each([true, false])('lead a stranger to rank 2 within two minutes (videos: %s)', async (hasVideos) => {
    const { errors, game, playUntil, step } = await start({ hasVideos });
    expect(playUntil(() => step() === 99)).toBeLessThan(120);
    // A skip would store 99 as well, so rank 2 is what proves that the lessons were played
    // through.
    expect([game.data.role.lv, errors]).toEqual([2, []]);
  });

  it('leave a player the time to read what a new rank means', async () => {
    const { engine, game, guide, playUntil } = await start();
    playUntil(() => game.data.GetCustomData('RankUpCount') > 0);
    let toldAt = 0;
    Object.assign(game.ui.UIPopTips, {
      ShowTips: () => {
        toldAt = engine.steps;
      },
    });
    // The player looks on.
    for (let step = 0; step < 600 && !guide.stage.isLit; step++) engine.step();
    expect([toldAt > 0, guide.stage.isLit, engine.steps - toldAt > 80]).toEqual([true, true, true]);
  });

  it('lead all who take their time or hurry, none of whom needs the small cross', async () => {
    const stuck: number[] = [];
    // With one soak minute 8 seeds are tried, and from 13 minutes on the cap of 100 holds. Failing
    // seeds are collected, not thrown at once, so the result names each one and it can be played
    // again.
    for (let seed = 1; seed <= Math.min(100, 8 * soakMinutes); seed++) {
      const random = seeded(seed);
      const { game, playUntil, step } = await start({ pace: () => 18 + 102 * random() });
      if (playUntil(() => step() === 99, 240) >= 240 || game.data.role.lv !== 2) stuck.push(seed);
    }
    expect(stuck).toEqual([]);
  });

  it('let nobody touch anything beside the light', async () => {
    const { engine, game, guide, playUntil, step } = await start();
    const { touches, stage } = engine;
    const random = seeded(3);
    // Money and plants show a purchase or a move, and the number of children in each layer shows a
    // page that has opened.
    const state = (): string => {
      const { money, tanks } = game.data.role;
      return JSON.stringify([money, tanks, stage.root.children.map(({ children }) => children.length)]);
    };
    let lit = 0;
    playUntil(() => {
      // Probes just while a light is on in the first part, at steps 35, 80, 125 and so on; on all
      // other steps this is the plain end condition.
      const { way } = guide;
      // Shortly before the stranger does something himself.
      if (!way || step() !== 0 || engine.steps % 45 !== 35) return step() === 99;
      lit++;
      const before = state();
      for (let i = 0; i < 8; i++) {
        const place = { x: random() * stage.width, y: random() * stage.height };
        if (way.contains(place.x, place.y)) continue;
        // Raw touches can land anywhere, while drive.tap needs a part with a name.
        touches.report({ kind: 'down', id: 1, ...place, isSure: true });
        touches.report({ kind: 'up', id: 1, ...place });
        engine.step();
      }
      expect(state()).toBe(before);
      return false;
    });
    // Without this the test would also pass if no light had ever been probed. The first part shows
    // up to five.
    expect(lit).toBeGreaterThanOrEqual(4);
  });

  it('begin again for whoever leaves during the first part, and wait for the full bar later', async () => {
    const one = await start();
    one.playUntil(() => one.game.field.tanks.some((tank) => tank?.lv === 2));
    one.page.hide();
    const two = await start({ storage: one.storage });
    // The first minutes hold back all saving, so leaving after the merge stores nothing and the
    // second visit starts from zero. Step 1 is saved when they end, and from there the third visit
    // goes on.
    expect([one.storage.get(SAVE), two.game.data.role.money, two.step()]).toEqual([null, 1000, 0]);
    two.playUntil(() => two.step() === 1);
    two.page.hide();
    const three = await start({ storage: two.storage });
    three.engine.drive.step(120);
    // At step 1 the lesson waits for the full bar without holding time or showing a light;
    // otherwise the player could never fill it.
    expect([three.step(), three.guide.way, three.game.time._pause]).toEqual([1, null, false]);
    three.playUntil(() => three.step() === 99);
    expect(three.game.data.role.lv).toBe(2);
  });

  it('sell nothing before they are over', async () => {
    const { game, playUntil } = await start();
    const { field, ui } = game;
    playUntil(() => field.tanks.some((tank) => tank?.lv === 2));
    let asked = 0;
    Object.assign(ui, { UISellPopDialog: { Show: () => asked++ } });
    const throwAway = (): void => {
      const tank = field.tanks.find(Boolean)!;
      Object.assign(tank, { x: BIN.x, y: DECK - BIN.bottom - BIN.size });
      field.TankMove(tank);
    };
    throwAway();
    expect(asked).toBe(0);
    // The counter-check: the same move does ask once the lock is off, so the plant really was over
    // the bin before.
    field._guide_lockSale = false;
    throwAway();
    expect(asked).toBe(1);
  });

  // With 0 the merge starts before the lesson can begin. With 60 the light is already on, since
  // its pause of 700 ms takes about 42 steps, and it has to step back for the window.
  it.each([0, 60])('give way to the window of a new plant that opens %i steps later', async (steps) => {
    const tanks = { 5: 2, 6: 2 };
    const { engine, game, guide } = await start({
      storage: stored({ customData: { [STEP]: 1 }, highestTank: 2, tanks }),
    });
    const { drive } = engine;
    drive.step(30);
    // Fills the bar of the first rank, which is what the lesson at step 1 waits for.
    game.data.role.exp = 20;
    drive.step(steps);
    game.field.merging.ComposeTank(game.field.tanks[5]!, game.field.tanks[6]!);
    drive.step(200);
    expect([drive.find('tankName') !== null, guide.way]).toEqual([true, null]);
    drive.tap('btnClose');
    drive.step(30);
    // The boss asks next.
    drive.step(240);
    drive.tap('btnClose');
    drive.step(120);
    expect(guide.way).not.toBeNull();
    // The lesson must have lasted through both windows: the button it points at still opens the
    // rank page.
    drive.tap('btnRankUp');
    drive.step(30);
    expect(drive.find('rankPanel')).not.toBeNull();
  });

  it('step aside for the question what to do when nothing can be stored', async () => {
    const { engine, guide } = await start();
    // By step 150 the first light would long be on, so a missing way here is due to the question
    // lying in front.
    engine.storage.refuses = true;
    engine.drive.step(150);
    expect([engine.drive.find('lText')?.text, guide.way]).toEqual(['存档失败，是否重新存档？', null]);
    engine.drive.tap('btnCANCEL');
    engine.drive.step(60);
    expect([engine.drive.find('lText'), guide.way === null]).toEqual([null, false]);
  });

  it('end with a skip, for good', async () => {
    const one = await start({ storage: stored({ exp: 20, customData: { [STEP]: 1 }, highestTank: 2 }) });
    one.engine.drive.step(120);
    expect(one.guide.way).not.toBeNull();
    one.engine.drive.tap('skipGuide');
    one.engine.drive.step(10);
    // Closing the stage also lets time run again; the lesson had stopped it before pointing at the
    // button.
    expect([one.step(), one.guide.way, one.game.time._pause]).toEqual([99, null, false]);
    expect(JSON.parse(one.storage.get(SAVE)!).customData[STEP]).toBe(99);
  });
});

describe('what is shown later', () => {
  const weak = { lv: 14, maxPlayerRank: 14, highestTank: 9, customData: { [STEP]: 99, PrivilegeGuide: 1 }, money: 0 };
  // The bench begins at place 5, so the levels 1, 2, 3 become { 5: 1, 6: 2, 7: 3 }.
  const bench = (levels: readonly number[]) => Object.fromEntries(levels.map((level, index) => [index + 5, level]));

  it.each([true, false])('leaves a way after three breaches in a row (videos: %s)', async (hasVideos) => {
    const tanks = bench([1, 2, 3, 4, 5, 6, 7, 8, 9, 1]);
    const { engine, errors, game, guide, playUntil } = await start({ hasVideos, storage: stored({ ...weak, tanks }) });
    let breaches = 0;
    game.field.breached.on(engine, () => breaches++);
    let stuck = 0;
    let longest = 0;
    playUntil(() => {
      // Nothing moves, no page is open, and nothing can be touched.
      const isStuck = game.time._pause && !guide.way && !engine.drive.find('panel') && !engine.drive.find('rankPanel');
      // Counts steps in a row and starts over at the first one that offers a way on. The longest
      // stretch has to stay under 120 steps, two seconds.
      stuck = isStuck ? stuck + 1 : 0;
      longest = Math.max(longest, stuck);
      return breaches >= 3;
    }, 600);
    expect([breaches, errors]).toEqual([3, []]);
    expect(longest).toBeLessThan(120);
  });

  it.each([true, false])('points at a lower rank once at each rank (videos: %s)', async (hasVideos) => {
    const { engine, game } = await start({ hasVideos, storage: stored({ ...weak, star: 9 }) });
    game.field.pause = true;
    // The second breach at rank 14 must stay silent, and the change to 13 must bring the advice
    // back. The taps aren't checked, because in the silent rounds there may be nothing to tap.
    const seen = [14, 14, 13].map((lv) => {
      game.data.role.lv = lv;
      game.field.breached.send();
      engine.drive.step(120);
      const text = engine.drive.find('lDesc')?.text;
      engine.drive.tap('skipGuide');
      engine.drive.step(30);
      engine.drive.tap('btnClose');
      engine.drive.step(30);
      return text;
    });
    const advice = hasVideos ? '战力不足，\n可以暂时降低段位' : undefined;
    expect(seen).toEqual([advice, undefined, advice]);
    expect([game.data.GetCustomData('BattleFailedGuide_Passed'), game.time._pause]).toEqual([0, false]);
  });

  it('is over when a boss fight closes the page at whose button it points', async () => {
    const { engine, game, guide } = await start({ storage: stored({ ...weak, star: 9 }) });
    game.data.role.lv = 14;
    game.field.pause = true;
    game.field.breached.send();
    engine.drive.step(120);
    expect(guide.way).not.toBeNull();
    // The fight destroys the page with the lit button. The stage notices the destroyed target and
    // closes the lesson, which would otherwise wait for a tap that can't come.
    game.dungeons.StartDungeon(game.allSeeds.dungeons[1]!);
    game.dungeons.leave();
    engine.drive.step(90);
    engine.drive.tap('dialog/btnBack');
    engine.drive.step(60);
    expect(guide.isFree).toBe(true);
  });

  it('shows who hesitates what to buy, but not over the open drawer', async () => {
    const { engine } = await start({ storage: stored({ customData: { [STEP]: 99 }, highestTank: 3, money: 1e4 }) });
    const { drive } = engine;
    const seen = [0, 1, 2].map(() => {
      drive.step(300);
      // Asks for the hand in the top layer, since the one of the buy hint lives in the view layer.
      // The menu button is tapped after each look, so the drawer is open only in the second round.
      const isShown = drive.find('top/hand') !== null;
      drive.tap('btnMenu');
      return isShown;
    });
    expect(seen).toEqual([true, false, true]);
  });

  it.each([3, 6])(
    'points at the buy button also after the phone was turned, with a best plant of %i',
    async (highestTank) => {
      const { engine } = await start({ storage: stored({ customData: { [STEP]: 99 }, highestTank, money: 1e4 }) });
      const { drive, stage } = engine;
      drive.step(400);
      const gaps = [1500, 1280].map((height) => {
        stage.fit(750, height);
        drive.step(2);
        return drive.find('hand')!.y - drive.find('btnBuy')!.y;
      });
      // Closeness with 0 digits allows a difference of less than half a unit: the hand has to move
      // along with the button when the height changes.
      expect(gaps[0]).toBeCloseTo(gaps[1]!, 0);
    },
  );

  it('points at merging by itself when the bench is full, once', async () => {
    const tanks = bench([1, 2, 3, 4, 5, 6, 7, 8, 9]);
    const { engine, game, step } = await start({ storage: stored({ ...weak, tanks, money: 1e6 }) });
    engine.drive.step(30);
    // Nine plants leave one place of the bench free; this one fills it and is a twin of the level
    // 3 plant already there.
    game.field.CreateNewTank(3);
    engine.drive.step(120);
    expect([engine.drive.find('lDesc')?.text, step()]).toEqual(['点击免费开启自动合成', 99]);
    // It isn't seen in a boss fight.
    game.dungeons.StartDungeon(game.allSeeds.dungeons[1]!);
    engine.drive.step(2);
    expect(engine.drive.find('lDesc')).toBeNull();
    game.dungeons.leave();
    engine.drive.step(90);
    engine.drive.tap('dialog/btnBack');
    engine.drive.step(60);
    expect(engine.drive.find('lDesc')).not.toBeNull();
    // Nor for a moment between a page and the banner of the bonus that was taken there.
    engine.drive.tap('btnSpdup');
    engine.drive.step(30);
    engine.drive.tap('btnUseStar1');
    // Looks after every single step, because a light that flashes up for one step would be missed
    // by a check at the end.
    const seen = [1, 2, 3, 4, 5].map(() => {
      engine.drive.step();
      return engine.drive.find('lDesc') !== null;
    });
    expect(seen).not.toContain(true);
    engine.drive.step(120);
    expect(engine.drive.find('lDesc')).not.toBeNull();
    engine.drive.tap('btnAuto');
    engine.drive.step(30);
    engine.drive.tap('btnStar1');
    engine.drive.step(5);
    expect(engine.drive.find('lDesc')).toBeNull();
    expect(game.data.GetAutoComposeDuration()).toBeGreaterThan(59_000);
  });
});
