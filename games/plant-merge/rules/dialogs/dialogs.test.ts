/*
 * Opens dialogs over a running game and checks what they offer, what they pay and what is
 * remembered. Some cases step the bare game through `stepped`, fetch the open dialog with `top`
 * and call its methods; others open a whole page and tap its parts by name. Where videos are
 * offered, `portal.answer` decides how one ended. A reload is played by starting a second game on
 * the same storage. After `openScene` time has to pass before a dialog can be used, hence the
 * short runs.
 */
import { describe, expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { TestPortal } from '#kit/testing/test-portal';
import { Amount } from '../../shell/amount';
import { decimalFormat } from '../../shell/decimal-format';
import { openedPage } from '../../testing/opened-page';
import { dialogStates, progress } from '../../testing/page-states';
import { SteppedGame } from '../../testing/stepped-game';
import type { Dialog } from './dialog';
import { FreeGoldDialog } from './free-gold-dialog';
import { GuankaWinDialog } from './guanka-win-dialog';
import { MonsterListDialog } from './monster-list-dialog';
import { ShopDialog } from './shop-dialog';
import { ZhaLanSelectDialog } from './zha-lan-select-dialog';
import { sectors, TURN_MS, ZhuanPanDialog } from './zhuan-pan-dialog';

/**
 * Parsed, so that a case can lay single fields over it, as the bestiary does with its diamonds.
 */
const veteran = JSON.parse(progress.udataCache!) as Record<string, unknown>;

/** A game on its way, and the tips that it has shown. */
function stepped(given: ConstructorParameters<typeof SteppedGame>[0]) {
  const game = new SteppedGame(given);
  const tips: string[] = [];
  game.game.core.shown.on(tips, (text) => tips.push(text));
  game.run(400);
  // A spread copies an object's own fields but no methods of its class, so `run` is handed on by a
  // function that keeps its `this`.
  return { ...game, tips, run: (ms: number) => game.run(ms), game: game.game, stepped: game };
}

/**
 * Gives the uppermost dialog. One of another kind, or none, fails here with its name instead of
 * later with a missing field.
 */
function top<D extends Dialog>({ game }: SteppedGame, Kind: new (...given: never[]) => D): D {
  const dialog = game.layers.dialogs.at(-1);
  if (!(dialog instanceof Kind)) throw new Error(`${dialog?.constructor.name} is open`);
  return dialog;
}

describe('free gold', () => {
  it('is offered to a player who is short of it, ten times a day', () => {
    const {
      game,
      portal,
      run,
      stepped: player,
      tips,
    } = stepped({ record: { gold: '10', freeGoldTimes: 8, lastDay: '2026-01-05' }, videos: true });
    // Eight of the ten are used up in the record, so two offers are left, then one.
    for (const left of [2, 1]) {
      game.scene.onBuyPlant(1);
      run(20);
      const offer = top(player, FreeGoldDialog);
      expect([decimalFormat(offer.gold), offer.timesLeft]).toEqual(['180', left]);
      offer.onShare();
      portal.answer();
      // Poor again, or the next purchase would succeed and bring no offer.
      game.gameData.gold = new Amount(10);
    }
    // The tenth offer is spent, so the player gets only the tip.
    game.scene.onBuyPlant(1);
    run(2000);
    expect(game.layers.dialogs).toEqual([]);
    expect(tips).toContain('金币不足');
  });
});

describe('the shop', () => {
  it('sells every plant in three lists, dearer each time', () => {
    const { game, run, stepped: player } = stepped({ record: veteran });
    // A second tap on the button must not stack a second shop.
    for (let tap = 0; tap < 2; tap++) game.layers.openScene('dialog/Shop.scene');
    run(20);
    expect(game.layers.dialogs.length).toBe(1);
    const shop = top(player, ShopDialog);
    const lengths = [0, 1, 2].map((tab) => {
      shop.tabIndex = tab;
      return shop.rows.length;
    });
    expect(lengths).toEqual([48, 28, 48]);
    shop.tabIndex = 0;
    const [plant] = shop.rows;
    const { gameData } = game;
    const paid = [1, 2].map(() => {
      const before = gameData.gold;
      shop.buyForGold(plant!);
      return before.minus(gameData.gold).toNumber();
    });
    // Each purchase raises the price by 12 %: after 100 the next costs 112.
    expect(paid[1]).toBeCloseTo(paid[0]! * 1.12);
    // Only one slot is left: the second plant has nowhere to go once it is filled.
    while (gameData.slots.some(({ id, isUnlock }) => isUnlock && id === 0)) shop.buyForGold(plant!);
    // All unlocked slots are full from here on, and a purchase without a place must not take any
    // gold.
    const before = gameData.gold;
    shop.buyForGold(plant!);
    expect(gameData.gold).toEqual(before);
  });
});

describe('the lucky wheel', () => {
  const open = (given: ConstructorParameters<typeof SteppedGame>[0]) => {
    const made = stepped(given);
    made.game.layers.openScene('dialog/ZhuanPan.scene');
    made.run(20);
    return { ...made, wheel: top(made.stepped, ZhuanPanDialog) };
  };

  it('draws each prize as often as it should', () => {
    const { game, portal, wheel } = open({ record: veteran, videos: true });
    const drawn = sectors.map(() => 0);
    wheel.turned.on(drawn, (sector) => drawn[sectors.indexOf(sector)]!++);
    for (let i = 0; i < 20_000; i++) {
      // Both free turns count as used and no video does, so each round is a first video turn.
      Object.assign(game.gameData.userData, { zhuanpanFreeTimes: 2, zhuanpanAdTimes: 0 });
      // A prize is owed until the wheel has stopped. No time passes in this loop, so the debts are
      // cleared by hand.
      for (const money of ['gold', 'diamond'] as const) game.gameData.debts.settle(money);
      // Unlocks the wheel, which would otherwise refuse taps until the turn is over.
      wheel.optioning = false;
      wheel.onShare();
      portal.answer();
    }
    drawn.forEach((count, type) => {
      // 20,000 draws divided by 200 give percent: 4,000 hits are 20. Each sector may be off by
      // less than one point.
      expect(Math.abs(count / 200 - sectors[type]!.percent)).toBeLessThan(1);
    });
  });

  it('has a sector of its own for each prize', () => {
    // Sorted as numbers, since the default order compares text and would put 120 before 60.
    expect(sectors.map(({ angle }) => angle).sort((a, b) => a - b)).toEqual([0, 60, 120, 180, 240, 300]);
  });

  it('turns twice for nothing and ten times for a video, and takes no tap while it turns', () => {
    const { game, portal, run, tips, wheel } = open({ record: veteran, videos: true });
    const turns: number[] = [];
    wheel.turned.on(turns, () => turns.push(wheel.timesLeft));
    // Three rounds more than the 2 + 10 turns there are, so the last ones run into the limit.
    for (let i = 0; i < 15; i++) {
      if (wheel.isFree) wheel.onFree();
      else {
        wheel.onShare();
        // A video that fails costs nothing and locks nothing.
        portal.answer(10010);
        wheel.onShare();
        portal.answer();
      }
      // These two taps come during the turn. If one counted, `turns` would get extra entries.
      wheel.onFree();
      wheel.onShare();
      run(TURN_MS + 800);
    }
    // One free turn is left after the first. After the second the count goes over to the ten
    // videos and runs down to 0.
    expect(turns).toEqual([1, 10, 9, 8, 7, 6, 5, 4, 3, 2, 1, 0]);
    expect(tips).toContain('今日视频次数已用完！');
    // Each prize was paid out in the end, so nothing is left for the next start.
    expect(game.gameData.userData.owed).toEqual([]);
  });

  it('pays at the next start when the page closes during the turn', () => {
    const { game, run, storage, wheel } = open({ record: veteran, videos: true });
    let prize = new Amount(0);
    wheel.turned.on(wheel, (sector) => {
      prize = wheel.getMoneyByType(sectors.indexOf(sector));
    });
    const { diamond, gold } = game.gameData;
    wheel.onFree();
    // Well before the wheel stops, so the prize is drawn but not yet shown.
    run(300);
    // No further word from this page.
    const { gameData } = new SteppedGame({ storage }).game;
    // The prize is either gold or diamonds. Adding both gains finds it without asking which.
    const gained = gameData.gold.minus(gold).plus(gameData.diamond.minus(diamond));
    expect(gained).toEqual(prize);
    // The turn stays spent: the reload pays the prize but doesn't give the try back.
    expect(gameData.userData.zhuanpanFreeTimes).toBe(1);
  });

  it('shows the prize that it pays under the pointer', async () => {
    const portal = new TestPortal(true);
    const { engine, game } = await openedPage({ seed: 4 }, portal);
    const { drive } = engine;
    drive.step(40);
    game.guide.hideGuide();
    game.gameData.userData.guanka = 7;
    game.layers.openScene('dialog/ZhuanPan.scene');
    drive.step(30);
    const texts = new Set<string>();
    for (let turn = 0; turn < 8; turn++) {
      const { diamond, gold } = game.gameData;
      drive.tap(turn < 2 ? 'freeBtn' : 'adBtn');
      drive.step();
      // The first two turns are free and ask for no video, so there is nothing to answer.
      if (turn >= 2) portal.answer();
      drive.step(230);
      const labels = sectors.map((_, type) => drive.find(`award${type}/goldTxt`)!);
      // The pointer is at the top and y grows downwards, so the label with the smallest y is the
      // one it shows.
      const highest = labels.reduce((best, label) => (label.y < best.y ? label : best));
      const paid = game.gameData.gold.minus(gold).plus(game.gameData.diamond.minus(diamond));
      expect(highest.text).toBe(decimalFormat(paid));
      texts.add(highest.text);
    }
    // With one and the same prize each time, a label that never moved could pass as well.
    expect(texts.size).toBeGreaterThan(2);
  });
});

it('on level 12 two fences can be used, the next has a name, and the others are a secret', () => {
  const { game, run, stepped: player } = stepped({ record: veteran });
  game.layers.openScene('dialog/ZhaLanSelect.scene');
  run(20);
  const list = top(player, ZhaLanSelectDialog);
  const look = list.rows.map((fence) => [list.isOwned(fence), list.isSecret(fence), list.progressOf(fence)]);
  expect(look).toEqual([
    [true, false, ''],
    [true, false, ''],
    [false, false, '第20关解锁'],
    [false, true, '第?关解锁'],
    [false, true, '第?关解锁'],
    [false, true, '第?关解锁'],
  ]);
  // This fence is still locked, so the choice changes nothing and the maximum stays at 4.
  list.choose(list.rows[2]!);
  expect(game.ground.maxHp).toBe(4);
  list.choose(list.rows[1]!);
  // The stronger fence raises the maximum to 5 but mends nothing: the 4 that were left stay 4.
  expect([game.ground.currHp, game.ground.maxHp]).toEqual([4, 5]);
});

it('the bestiary pays for the first monster once, also after a reload', () => {
  const { game, run, stepped: player, storage } = stepped({ record: { ...veteran, tujianAwardIds: [], diamond: '0' } });
  game.layers.openScene('dialog/MonsterList.scene');
  run(20);
  const book = top(player, MonsterListDialog);
  // The second take finds the reward already collected.
  for (let i = 0; i < 2; i++) book.take(book.rows[0]!);
  // The player has not met this one.
  book.take(book.rows[8]!);
  run(600);
  const { gameData } = new SteppedGame({ storage }).game;
  // Read from the storage by a new game: 50 diamonds once, and the first entry marked as
  // collected.
  expect([`${gameData.diamond}`, gameData.userData.tujianAwardIds]).toEqual(['50', [1]]);
});

it('the bestiary opens where diamonds wait', async () => {
  const { engine, game } = await openedPage({ storage: new MemoryStorage(progress) });
  const { drive } = engine;
  const { gameData, confings, layers } = game;
  const met = confings.tuJianCfg.slice(0, 8);
  gameData.userData.tujianIds = met.map(({ monsterid }) => monsterid);
  // Seven of the eight rewards are collected, so only the last monster met still has diamonds.
  gameData.userData.tujianAwardIds = met.slice(0, 7).map(({ id }) => id);
  drive.step(40);
  const { diamond } = gameData;
  layers.openScene('dialog/MonsterList.scene');
  drive.step(60);
  // The tap goes to the right edge of the list at half its height. It finds the waiting reward
  // only if the list has opened scrolled to that row.
  const { height, width, x, y } = drive.find('panel/list')!;
  for (const kind of ['down', 'up'] as const)
    engine.touches.report({ kind, id: 1, x: x + width - 80, y: y + height / 2 });
  drive.step(2);
  expect(gameData.diamond.minus(diamond).toNumber()).toBe(met[7]!.diamond);
});

it('without videos no dialog offers one, and each can be left', async () => {
  const { engine, errors, game } = await openedPage();
  const { drive } = engine;
  drive.step(40);
  game.guide.hideGuide();
  drive.step(60);
  for (const [name, show] of Object.entries(dialogStates)) {
    // The battle behind may have opened something meanwhile.
    for (const dialog of game.layers.dialogs) dialog.close();
    // Halts the battle, so that it can't put a dialog of its own over the one under test.
    game.gameControl.running = false;
    show(game);
    // Long enough for the plain way out, which some offers hold back at first.
    drive.step(200);
    expect([name, game.layers.dialogs.length]).toEqual([name, 1]);
    for (const offer of ['shareBtn', 'adBtn']) expect([name, drive.find(offer)]).toEqual([name, null]);
    // `tap` reports whether it found the part. Dialogs without a close button are left by their
    // main one.
    if (!drive.tap('closeBtn')) drive.tap(drive.find('getBtn') ? 'getBtn' : 'mainBtn');
    drive.step(2);
    expect([name, game.layers.dialogs.length]).toEqual([name, 0]);
    drive.step(60);
  }
  // Outside the dialogs, too, the parts that depend on videos are gone.
  for (const part of ['skillCon', 'zhanpanBtn', 'boxBtn']) expect(drive.find(part)).toBeNull();
  expect(errors).toEqual([]);
});

it('a video makes exactly three times the gold of a level', () => {
  const { game, portal, run, stepped: player } = stepped({ record: veteran, videos: true });
  const { gold } = game.gameData;
  game.layers.openScene('dialog/GuankaWin.scene', [158.4]);
  run(20);
  top(player, GuankaWinDialog).onShare();
  portal.answer();
  // 3 × 158.4, compared as text so that even a tiny rounding remainder would show.
  expect(`${game.gameData.gold.minus(gold)}`).toBe('475.2');
});

it('a dialog cannot be left before it stands', () => {
  const { game, run } = stepped({ record: veteran });
  const { gameData, layers } = game;
  const { gold } = gameData;
  layers.openScene('dialog/GuankaWin.scene', [500]);
  // The first tap comes before the dialog has opened and must do nothing. A later one closes it,
  // and after that `?.` finds none.
  for (let tap = 0; tap < 3; tap++) {
    layers.dialogs[0]?.close();
    run(20);
  }
  // Paid exactly once, in spite of three taps.
  expect([layers.dialogs, `${gameData.gold.minus(gold)}`]).toEqual([[], '500']);
});
