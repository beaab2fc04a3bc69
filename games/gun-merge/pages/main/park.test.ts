/*
 * Drives the home page with drags, taps and passing time, and checks what the player is left with.
 * Each test starts its own game through `atHome` from a few saved strings, acts on it, and then
 * reads the park, the coins, the toasts or the places of the pictures. The first tests are about
 * dropping guns and buying them, the next about the advice given to an idle player, and the last
 * about a page that is left while much on it is moving.
 */
import { expect, it } from 'vitest';
import type { Area } from '#engine/controls/area';
import { type AtHome, atHome } from '../../testing/at-home';

/** Slots 1 to 10 with guns 3, 3, 2, a gift box, the top gun 5, and the rest free. */
const guns = { gunMaxLvl: '5', gunId: '5', gunList: '3,0|3,1|2,2|5,4|' };

/**
 * Gives a function instead of the node, because the rows of the table are built before a test has
 * started its game.
 */
const slot = (n: number) => (home: AtHome) => home.game.pages.page('PageMain').park.slots[n]!.node;
const part = (name: 'ImgDelete' | 'ImgBuy') => (home: AtHome) => home.game.pages.page('PageMain').parts[name];
const bare = () => ({ x: 281, y: 420 });
/** Left of the first slot. */
const ground = ({ engine, game }: AtHome) => {
  const { ImgMergeBg } = game.pages.page('PageMain').parts;
  // The spot is 4 pixels in from the left edge of the park's background and halfway down it,
  // turned into the stage's pixels.
  const { x, y } = engine.stage.root.toLocal({ x: 4, y: ImgMergeBg.high / 2 }, ImgMergeBg);
  return { x, y };
};

// `park` lists what the first slots hold afterwards, with 0 for a free slot and also for the gift
// box in slot 3. Gun 3 dropped on the gun 3 in slot 1 leaves 0 in slot 0 and a 4 in slot 1.
// `sold`, `says` and `equips` stand only in rows where that is expected.
it.each([
  { what: 'an equal gun: they merge', from: 0, to: slot(1), park: [0, 4, 2, 0, 5] },
  { what: 'another gun: they swap', from: 0, to: slot(2), park: [2, 3, 3, 0, 5] },
  { what: 'a free slot: it moves', from: 0, to: slot(9), park: [0, 3, 2, 0, 5, 0, 0, 0, 0, 3] },
  { what: 'a gift box: refused', from: 0, to: slot(3), park: [3, 3, 2, 0, 5] },
  { what: 'its own slot: nothing', from: 0, to: slot(0), park: [3, 3, 2, 0, 5] },
  { what: 'a button: nothing', from: 0, to: part('ImgBuy'), park: [3, 3, 2, 0, 5] },
  { what: 'the ground of the park: nothing', from: 0, to: ground, park: [3, 3, 2, 0, 5] },
  { what: 'the bin: sold', from: 0, to: part('ImgDelete'), park: [0, 3, 2, 0, 5], sold: 3 },
  {
    what: 'the bin, from the top level: kept',
    from: 4,
    to: part('ImgDelete'),
    park: [3, 3, 2, 0, 5],
    says: '不能删除当前最高级枪',
  },
  { what: 'the bare page: equipped', from: 2, to: bare, park: [3, 3, 2, 0, 5], says: '已装备：', equips: 2 },
])('a gun dropped on $what', async ({ from, to, park, sold, says, equips }) => {
  const home = await atHome(guns);
  const { playerData, tables } = home.game;
  playerData.giveParkBonus(3);
  // Read after the gift box is in place, so that the difference further down comes from the drop
  // alone.
  const before = playerData.coinNum;
  home.drag(slot(from)(home), to(home));
  // Compares only as many slots as the row lists: five in most rows, but ten where the gun moves
  // to slot 9.
  expect(playerData.carParkList.slice(0, park.length)).toEqual(park);
  expect(playerData.coinNum - before).toBe(sold ? tables.gun.getConfig(sold)!.sellCoin : 0);
  // Gun 5 is equipped at the start and must stay so, except in the row that drops gun 2 on the
  // bare page.
  expect(playerData.carId).toBe(equips ?? 5);
  expect(home.toasts().join()).toContain(says ?? '');
  // A row without a message must not raise a toast at all.
  if (!says) expect(home.toasts()).toEqual([]);
});

it('heeds one finger: another one neither drops nor moves the gun that the first one holds', async () => {
  const { engine, game } = await atHome(guns);
  const { park } = game.pages.page('PageMain');
  const at = (n: number) => ({ x: park.middleOf(park.slots[n]!).x, y: park.middleOf(park.slots[n]!).y });
  engine.touches.report({ kind: 'down', id: 1, ...at(0) });
  engine.touches.report({ kind: 'down', id: 2, ...at(2) });
  // The second finger went down on the gun 2 in slot 2 and lifts over the free slot 9. Had it
  // carried that gun along, slot 9 would now hold 2 instead of 0.
  engine.touches.report({ kind: 'up', id: 2, ...at(9) });
  engine.step();
  expect(game.playerData.carParkList[9]).toBe(0);
  // The first finger still holds the gun from slot 0: let go over slot 1, the two guns 3 become a
  // 4, and slot 2 keeps its 2.
  engine.touches.report({ kind: 'up', id: 1, ...at(1) });
  engine.step();
  expect(game.playerData.carParkList.slice(0, 3)).toEqual([0, 4, 2]);
});

it('shows a dragged gun above all slots, also where guns have merged', async () => {
  const home = await atHome(guns);
  const { root, parts } = home.game.pages.page('PageMain');
  // Compares the parents, since these are the children of the root whose order decides what covers
  // what.
  const depth = (part: Area): number => root.getChildIndex(part.parent!);
  home.drag(slot(0)(home), slot(1)(home));
  for (const seconds of [1, 1]) {
    home.pass(seconds);
    // Sorts what lies there, as a drawing would.
    home.engine.touches.at(0, 0);
  }
  // `Park.bringForward` lifts a place with sparks to the highest index among the slots. The
  // dragged gun has to lie higher still, or it would slip behind that slot.
  expect(depth(parts.ImgDrag)).toBeGreaterThan(depth(slot(1)(home)));
});

it('takes no coins for a gun that finds no place', async () => {
  // Ten guns 4, one in each slot from 0 to 9, so that no slot is free for a bought one.
  const home = await atHome({ coinNum: '100000', gunList: Array.from({ length: 10 }, (_, i) => `4,${i}|`).join('') });
  const { playerData, pages } = home.game;
  playerData.carLastOutputTi.fill(0);
  const before = playerData.coinNum;
  home.engine.drive.tap('ImgBuy');
  home.engine.drive.step(5);
  expect(home.toasts()).toEqual(['位置已满，请合成或回收枪']);
  // The bin swings for 150 + 300 + 150 = 600 ms and ends at angle 0, so it has to be looked at
  // while it is still under way.
  expect(pages.page('PageMain').parts.ImgDelete.angle).not.toBe(0);
  // `onClickBuyBtn` looks for a free slot before it calls `pay`, so a full park costs nothing.
  expect(playerData.coinNum).toBe(before);
  expect(playerData.haveCarCountInPark()).toBe(10);
});

// `from` and `to` are slots, or the bin. With a 3 in slots 1 and 2 the advice leads from one to
// the other; a gift box has one point only. In the third row ten different guns fill the park, so
// nothing merges and the gun 1 in slot 9 is the one to go.
it.each([
  { shows: 'two equal guns', guns: '4,0|3,1|3,2|', from: 1, to: 2 },
  { shows: 'a gift box', guns: '4,1|', from: 0, to: undefined },
  { shows: 'the weakest gun the bin', guns: '10,0|9,1|8,2|7,3|6,4|5,5|4,6|3,7|2,8|1,9|', from: 9, to: 'bin' },
  { shows: 'only the price of the next gun', guns: '4,1|3,2|', from: undefined, to: undefined },
])('shows $shows to who is idle', async ({ shows, guns, from, to }) => {
  const home = await atHome({ gunMaxLvl: '10', gunList: guns, coinNum: '1e9' });
  const { mergeTip, park, parts, giftBoxes, root } = home.game.pages.page('PageMain');
  if (shows === 'a gift box') giftBoxes.checkAndGiveCar();
  home.pass(3);
  const place = (at: number | string | undefined) =>
    typeof at === 'number' ? park.middleOf(park.slots[at]!) : at && parts.ImgDelete.middleIn(root);
  // Where a row names no place, both sides are undefined, so having no advice at all passes as
  // well.
  expect([mergeTip.advice?.[0], mergeTip.advice?.[1]]).toEqual([place(from), place(to)]);
  if (from === undefined) return;
  // Follows the advice. The gift box has no target, so it is dragged onto its own slot, which
  // amounts to a tap.
  home.drag(park.slots[from]!.car, to === 'bin' ? parts.ImgDelete : park.slots[Number(to ?? from)]!.node);
  expect(mergeTip.advice).toBeNull();
});

it('shows a newcomer the way into battle when the park needs nothing, and the park again when it does', async () => {
  const home = await atHome({ coinNum: '0', gunList: '4,0|3,1|' });
  const { mergeTip, giftBoxes, park } = home.game.pages.page('PageMain');
  home.pass(3);
  // Kept from the first advice, because the gift box replaces it before this point is pressed.
  const [at] = mergeTip.advice!;
  giftBoxes.checkAndGiveCar();
  home.pass(3);
  // Guns lie in slots 0 and 1, so the box lands in slot 2. The advice is now that single point.
  expect(mergeTip.advice).toEqual([park.middleOf(park.slots[2]!)]);
  home.drag(at, at);
  expect(home.game.pages.isPageVisible('PageGaming')).toBe(true);
});

it('leads a newcomer into battle after a minute at home, also while guns could be merged', async () => {
  const home = await atHome({ gunList: '1,0|1,1|' });
  const { mergeTip } = home.game.pages.page('PageMain');
  // Past the full minute, with three more seconds as in the other tests. The two guns 1 could
  // still merge, yet the point shown must lead into battle.
  home.pass(63);
  const [at] = mergeTip.advice!;
  home.drag(at, at);
  expect(home.game.pages.isPageVisible('PageGaming')).toBe(true);
});

/** How a part stands: what movements change. */
const look = ({ x, y, alpha, angle, scale, rest }: Area) => ({
  x: Math.round(x - rest.x),
  y: Math.round(y - rest.y),
  alpha: Math.round(alpha * 100),
  angle: Math.round(angle),
  scale: Math.round(scale.x * 100),
});

it('is whole again after a battle that began in the middle of everything', async () => {
  const home = await atHome({ coinNum: '100000', onlinePrizeRemainTime: '1' });
  const { game, engine } = home;
  const main = game.pages.page('PageMain');
  const { park, parts, sidePanel } = main;
  home.pass(3);
  home.tap('ImgPanel');
  engine.drive.tap('ImgBuy');
  main.giftBoxes.checkAndGiveCar();
  game.playerData.owed.keep('guns', { guns: [2] });
  main.giftBoxes.onEmptyPark();
  park.ShowImgDeleteTween();
  game.playerData.GiveDoubleTime(600);
  // Few steps only, so that the movements begun above are still under way when the battle starts.
  engine.drive.step(6);
  expect(main.offers.rain.on).toBe(true);
  engine.drive.tap('ImgStartGame');
  engine.drive.step(2);
  expect(main.visible).toBe(false);
  expect(main.offers.rain.on).toBe(false);
  home.pass(1);
  game.pages.showPage('PageMain');
  // `look` measures from the place of rest and counts alpha and scale in hundredths, so a part at
  // rest has 0 for its offsets and angle, and 100 for the other two.
  const rest = { x: 0, y: 0, alpha: 100, angle: 0, scale: 100 };
  for (const { car, badge } of park.slots) expect([look(car), look(badge)]).toEqual([rest, rest]);
  expect([look(parts.ImgDelete), look(parts.ImgPanel)]).toEqual([rest, rest]);
  expect(sidePanel.panelOpen).toBe(false);
  home.pass(1);
  // This light has to turn again after the return, unlike the parts above, which must stand still.
  expect(parts['ImgOnlinePrize/ImgLight'].angle).not.toBe(0);
});
