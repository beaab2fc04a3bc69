/*
 * Plays through an opened page step by step and checks what the player sees: banners, hints, the
 * side menu, the fence sign, flying pieces and dialogs. A test sends the game's own signals or
 * taps by name, lets `drive.step` pass some time, then reads the result by its label or from the
 * stage. State carries over from line to line within a test, so the order of sends and steps
 * matters, while each test opens a page of its own.
 */
import type { Container } from 'pixi.js';
import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { PlantType } from '../shell/constant';
import { menuHandle, middleOf, slotPlace } from '../shell/places';
import { openedPage } from '../testing/opened-page';
import { progress } from '../testing/page-states';
import { Scraps } from './scraps';

it('a level that is announced under a dialog, or just before one, is read once the field is free again', async () => {
  const { engine, game } = await openedPage();
  const { drive } = engine;
  const { banners, guide, layers } = game;
  drive.step(40);
  guide.hideGuide();
  drive.step(200);
  // The banner must be gone ten steps after a dialog opens, whether it was waiting or already on
  // show.
  const open = (): void => {
    layers.openScene('dialog/PlayTips.scene');
    drive.step(10);
    expect(drive.find('levelBanner')).toBeNull();
  };
  // Ten steps after closing the banner stands there with its words; 150 more and it has left, so
  // the next case starts on an empty field.
  const close = (): void => {
    for (const dialog of layers.dialogs) dialog.close();
    drive.step(10);
    expect(drive.find('levelBanner')?.text).toBe('第7关');
    drive.step(150);
    expect(drive.find('levelBanner')).toBeNull();
  };

  // First case: the level is announced while the dialog is already open, so nothing may show until
  // it closes.
  open();
  banners.shown.send('level', 7);
  close();

  // Second case: the banner has had 20 steps when the dialog comes. It has to vanish and then be
  // shown again, not count as read.
  banners.shown.send('level', 7);
  drive.step(20);
  open();
  close();
});

it('who has read the help for long is told the present wave only', async () => {
  const { engine, game } = await openedPage();
  const { drive } = engine;
  drive.step(40);
  game.guide.hideGuide();
  drive.step(200);
  game.layers.openScene('dialog/PlayTips.scene');
  drive.step(10);
  for (const wave of [7, 8]) game.banners.showBoShu(wave);
  game.layers.dialogs[0]!.close();
  // Thirty looks, ten steps apart, cover 300 steps, so an outdated wave that came late would be
  // caught too. `match` gives null where no wave is on show, hence the empty list.
  const seen = Array.from({ length: 30 }, () => {
    drive.step(10);
    return drive.find('view')!.text.match(/第[78]波/g) ?? [];
  });
  // The set drops repeats: wave 8 may be seen in many looks, but wave 7 in none.
  expect([...new Set(seen.flat())]).toEqual(['第8波']);
});

it('words about a plant hide no other one, and no hand hides them', async () => {
  const { engine, game } = await openedPage();
  const { drive } = engine;
  game.guide.hideGuide();
  // One slot from each of the three rows that begin at 0, 5 and 10.
  for (const slot of [2, 7, 12]) {
    game.hints.drawn.send(slotPlace(slot), slotPlace(slot));
    game.hints.said.send('空闲的植物可以拖去帮忙打僵尸');
    drive.step();
    const { height, y } = drive.find('speech')!;
    // A row counts as hidden when the y of its first slot lies strictly between the top and the
    // bottom of the bubble. The slot number goes into the comparison below only so that a failure
    // tells which one it was.
    const hidden = [0, 5, 10].filter((row) => slotPlace(row).y > y && slotPlace(row).y < y + height);
    expect([slot, hidden]).toEqual([slot, []]);
    game.hints.pointed.send(slotPlace(slot));
    game.hints.said.send('点一下花盆，看看里面有什么');
    drive.step();
    const words = drive.find('speech')!;
    // The hand has to begin below the lower edge of the words, or it would cover them.
    expect(drive.find('hand')!.y).toBeGreaterThan(words.y + words.height);
  }
});

it('a hint keeps clear of the edges of the window, also when the phone is turned meanwhile', async () => {
  const { engine, game } = await openedPage();
  const { drive, stage } = engine;
  const { guide, hints } = game;
  drive.step(40);
  guide.hideGuide();
  // One step lets the hints settle before they are read; rounding keeps tiny fractions from
  // counting as a difference.
  const places = (): unknown[] => {
    drive.step();
    return ['hand', 'speech'].map((name) => {
      const { x, y } = drive.find(name)!;
      return [Math.round(x), Math.round(y)];
    });
  };
  const begins = [
    () => hints.offered.send(PlantType.Range),
    () => hints.pointed.send(middleOf(menuHandle)),
    () => hints.drawn.send(slotPlace(0), slotPlace(4)),
  ];
  for (const begin of begins) {
    // The two sides add up to 1234, so the first round begins at 844 by 390 and the second at 390
    // by 844. Both end at 844 by 390, and a hint that was given before the turn must stand exactly
    // where one given in the final window does.
    const [turned, anew] = [844, 390].map((width) => {
      stage.fit(width, 1234 - width);
      begin();
      hints.said.send('群攻型植物会对一定范围内的僵尸造成范围伤害');
      stage.fit(844, 390);
      return places();
    });
    expect(turned).toEqual(anew);
  }
});

it('words about the menu leave the counters free, in a short window too', async () => {
  const { engine, game } = await openedPage();
  const { drive } = engine;
  engine.stage.fit(360, 640);
  drive.step(40);
  game.guide.hideGuide();
  // Where the handle is while the menu is closed. Later comparisons with it tell whether the
  // drawer is out or back.
  const handle = drive.find('showOrHideBtn');
  const openMenu = (): void => {
    drive.tap('showOrHideBtn');
    drive.step(30);
    expect(drive.find('showOrHideBtn')).not.toEqual(handle);
  };
  openMenu();
  // Pointing at the handle makes the open menu slide shut, which the last check of this part
  // relies on.
  game.hints.pointed.send(middleOf(menuHandle));
  game.hints.said.send('图鉴里有钻石可以领取');
  drive.step(30);
  const { height, y } = drive.find('purse')!;
  expect(drive.find('speech')!.y).toBeGreaterThan(y + height);
  // In an open menu the hand would tap on the sound.
  expect(drive.find('showOrHideBtn')).toEqual(handle);
  // A player who comes back from a page sees the whole field.
  const visit = (button: string): void => {
    drive.tap(button);
    drive.step(60);
    game.layers.dialogs[0]!.close();
    drive.step(60);
    expect(drive.find('showOrHideBtn')).toEqual(handle);
  };
  openMenu();
  visit('tujianBtn');
  // Also where the menu is still on its way out.
  drive.tap('showOrHideBtn');
  // After only four steps the page opens while the drawer may still be moving; its way out is then
  // cut short and it has to end at the same resting place.
  drive.step(4);
  visit('shopBtn');
});

it('the sign on the fence comes with the first monsters that can break it, and leads on from level 10', async () => {
  const { engine, game } = await openedPage();
  const { drive } = engine;
  // Sets the stored level and tells whether the sign and its upgrade mark are there. The calls
  // below change the same player one after another.
  const shown = (guanka: number): boolean[] => {
    game.gameData.userData.guanka = guanka;
    drive.step(2);
    return ['hpCon', 'hpCon/upgradeImg'].map((part) => drive.find(part) !== null);
  };
  expect(shown(5)).toEqual([false, false]);
  game.messages.dispatch('monster_init_complete');
  // The stored number is one less than the level in the title: 8 still shows the sign alone, 9
  // brings the upgrade mark.
  expect([shown(5), shown(8), shown(9)]).toEqual([
    [true, false],
    [true, false],
    [true, true],
  ]);
});

it('what flies about lands and is gone, however much bursts at once', async () => {
  const { engine } = await openedPage();
  const scraps = new Scraps(engine);
  // A burst of splinters asks for 7 pieces, so 100 bursts would make 700. The cap of 140 is
  // reached after 20 of them, and the bounds below leave some room to tune it.
  for (let i = 0; i < 100; i++) scraps.burst('splinters', { x: 300, y: 600 });
  const { length } = scraps.layer.children;
  expect(length).toBeGreaterThan(50);
  expect(length).toBeLessThan(200);
  // Sixty updates make a full second, while splinters live 620 ms: the 38th update already removes
  // them.
  for (let i = 0; i < 60; i++) scraps.update(1000 / 60);
  expect(scraps.layer.children).toHaveLength(0);
});

it('a plant that another one merges with is never hidden behind its neighbour', async () => {
  const { engine, game } = await openedPage({ storage: new MemoryStorage({ ...progress }) });
  engine.drive.step(60);
  game.grid.press(slotPlace(0));
  game.grid.move(slotPlace(1));
  game.grid.release();
  engine.drive.step(2);
  // The views share one label, so the right one is found by its place: the plant's present x and
  // the y of its slot.
  const node = (slot: number): Container => {
    const { x } = game.grid.plantAt(slot)!;
    return engine.stage.root
      .getChildrenByLabel('plant', true)
      .find((plant) => plant.x === x && plant.y === slotPlace(slot).y)!;
  };
  const [merging, neighbour] = [node(1), node(2)];
  // Makes sure that the plant really stands well to the right of its slot, towards slot 2. Without
  // that overlap the order of drawing would prove nothing.
  expect(merging.x).toBeGreaterThan(slotPlace(1).x + 40);
  const layer = merging.parent!;
  // Pixi sorts children by their zIndex only when needed. Sorting now makes the index equal to the
  // order of drawing, where a later child covers an earlier one.
  layer.sortChildren();
  expect(layer.getChildIndex(merging)).toBeGreaterThan(layer.getChildIndex(neighbour));
});

it('nothing hangs in the air once a level is won or lost', async () => {
  const { engine, game } = await openedPage({ storage: new MemoryStorage({ ...progress }) });
  const { effects, ground, levels, messages } = game;
  // Both ends are forced by setting the numbers first and then sending the message that goes with
  // them.
  const ends = {
    lost: () => {
      ground.currHp = 1;
      messages.dispatch('groud_hp_update');
    },
    won: () => {
      levels.currTurn = levels.maxTurn;
      levels.monsterDeadCount = 1000;
      messages.dispatch('monster_dead_update');
    },
  };
  const field = engine.stage.root.getChildByLabel('gameBox', true)!;
  // The effect has no label to go by, so it is known by its unusual place, two levels below the
  // field.
  const explosion = (): Container | undefined =>
    field.children.flatMap(({ children }) => children).find(({ x, y }) => x === 321 && y === 123);
  const warning = field.getChildByLabel('pathImg1')!;
  // Both ends run on the same page, so the second round also shows that a new explosion is fully
  // visible after the first end had faded everything out.
  for (const end of [ends.lost, ends.won]) {
    game.hints.warned.send(1);
    engine.drive.step(150);
    effects.play('y-baozha', { x: 321, y: 123 });
    engine.drive.step(15);
    expect(explosion()?.alpha).toBe(1);
    end();
    engine.drive.step(30);
    // The explosion must still exist here with an alpha of 0; were it removed, the undefined value
    // would fail.
    expect([explosion()?.alpha, warning.alpha]).toEqual([0, 0]);
    // The last meteors come down while the battle stands still.
    effects.play('starRockBoom', { x: 321, y: 123 });
    engine.drive.step(60);
    for (const dialog of game.layers.dialogs) dialog.close();
    engine.drive.step(2);
    expect(explosion()).toBeUndefined();
  }
});

it('the warning of a boss hides the number of the wave, and a dialog the gold that a monster was worth', async () => {
  const { engine, game } = await openedPage();
  const { drive, stage } = engine;
  game.banners.showBoShu(3);
  drive.step(30);
  game.banners.shown.send('boss', 1);
  drive.step(12);
  expect(stage.root.getChildByLabel('wave', true)?.alpha).toBe(0);
  // The last argument is the sum, which makes the gold come with a rising `+70`, begun 74 above
  // the given place, at y 226.
  game.core.showFlyGold({ x: 300, y: 300 }, 1, 1, undefined, 70);
  expect(drive.find('view')!.text).toContain('+70');
});

it('a new monster that flies off to the menu covers no dialog', async () => {
  const { engine, game } = await openedPage();
  const { layers } = game;
  game.guide.hideGuide();
  layers.openScene('dialog/UnlockMonster.scene', game.confings.tuJianCfg[3]!);
  engine.drive.step(30);
  layers.dialogs[0]!.close();
  engine.drive.step(30);
  const pages = engine.stage.root.getChildByLabel('dialogLayer')!;
  expect(pages.children).toHaveLength(1);
  const [monster] = pages.children;
  layers.openScene('dialog/Shop.scene');
  engine.drive.step(2);
  // Children are drawn in order, so the monster at index 0 lies beneath both things that came with
  // the shop.
  expect([pages.children.length, pages.children[0]]).toEqual([3, monster]);
  engine.drive.step(120);
  expect(pages.children).not.toContain(monster);
});
