/*
 * Plays through the gifts and incomes of the main page on a simulated game: boxes, guns from the
 * air, double time and coins in flight. Tests start from `atHome`, some with saved values, move
 * time on with `pass` or single steps, and then compare the player's data with what the page
 * shows. The numbers expected here follow from constants in the page's helpers, such as the 20 s
 * between boxes, so a change there shows up here.
 */
import { expect, it } from 'vitest';
import { Digits } from '#engine/controls/digits';
import { numberToString } from '../../shell/number-text';
import { DAILY_TASK } from '../../tables/daily-task-config';
import { atHome } from '../../testing/at-home';
import { newPlayer } from '../../testing/new-player';

/**
 * Saved values with guns in the first `10 - free` slots, written as `level,slot|`. Slot 0 holds
 * the top gun and the others stay below it: `full(8, 1)` gives levels 8, 2, 3, 4, 5, 6, 7, 1, 2
 * and leaves slot 9 free. `top` must be above 1, or the remainder is taken by zero.
 */
const full = (top: number, free = 0) => ({
  gunMaxLvl: String(top),
  gunList: Array.from({ length: 10 - free }, (_, i) => `${i === 0 ? top : 1 + (i % (top - 1))},${i}|`).join(''),
});

// Steps 1 and 9 are both ends of the range that blocks boxes, and the open shop blocks the third
// try. Four free rounds then give 1, 2, 3 and again 3.
it('drops a box every 20 s, three at most, and none during the first lessons or over a list', async () => {
  const { game, pass, saved } = await atHome();
  const { playerData, pages } = game;
  const boxes: number[] = [];
  for (const step of [1, 9]) {
    playerData.newbieGuideStep = step;
    pass(20);
    boxes.push(playerData.getBonusParkCount());
  }
  playerData.newbieGuideStep = 0;
  pages.showPage('PageShop');
  pass(20);
  boxes.push(playerData.getBonusParkCount());
  pages.hidePage('PageShop');
  for (let i = 0; i < 4; i++) {
    pass(20);
    boxes.push(playerData.getBonusParkCount());
  }
  expect(boxes).toEqual([0, 0, 0, 1, 2, 3, 3]);
  // Boxes aren't saved as guns: a player loaded from the same storage has nine free slots again.
  expect(playerData.world.storage.get('gunList')).toBe('4,0|');
  expect(newPlayer({ storage: saved() }).getEmptyParkCount()).toBe(9);
});

// The gun is three levels below the best, but at least 1: top 10 gives 7, top 2 gives 1. A draw of
// 0.69 hands it over at once, while 0.71 opens a page that waits for an answer.
it.each([
  { what: 'mostly a gun', random: 0.69, top: 10, gun: 7 },
  { what: 'never a gun below level 1', random: 0, top: 2, gun: 1 },
  { what: 'else everything for a video', random: 0.71, top: 10, gun: 7, answer: 'ImgGet' },
  { what: 'or nothing', random: 0.71, top: 10, gun: 0, answer: 'LabelNo' },
])('a gift box holds $what', async ({ random, top, gun, answer }) => {
  const home = await atHome({ gunMaxLvl: String(top) });
  const { game, host, pass } = home;
  const { playerData, pages, tables } = game;
  const { giftBoxes, park } = pages.page('PageMain');
  giftBoxes.checkAndGiveCar();
  // Longer than the fall of 600 ms, so the box has landed and begun to hop before it is opened.
  pass(1);
  Object.assign(game.engine, { random: () => random });
  giftBoxes.onClickPark(park.slots[1]!);
  pass(0.4);
  expect(park.slots[1]!.car.scale.x).toBeCloseTo(1, 1);
  pass(0.6);
  expect(pages.isPageVisible('PageParkBonus')).toBe(answer !== undefined);
  // Taken before the answer, so the differences below are what the answer brought: `ImgGet` adds
  // one to the gun's count and pays the diamonds, `LabelNo` does neither.
  const before = { diamonds: playerData.diamondNum, bought: playerData.GetCarHasBuyCount(gun) };
  if (answer) {
    home.tap(answer);
    host.close();
    pass(3);
  }
  expect(playerData.isBonusPark(1)).toBe(false);
  expect(playerData.getCarIdByIdx(1)).toBe(gun);
  expect(playerData.GetCarHasBuyCount(gun) - before.bought).toBe(answer === 'ImgGet' ? 1 : 0);
  expect(playerData.diamondNum - before.diamonds).toBe(answer === 'ImgGet' ? tables.gun.GetFreeDiamondByCarLvMax() : 0);
  expect(pages.isPageVisible('PageParkBonus')).toBe(false);
});

// One gun lands in slot 9 and two wait. Emptying slots 3 and 4 brings these down one by one, and
// slot 5 then stays empty because none is left.
it('lets three guns from the air fall into the one free slot, and then into each that comes free', async () => {
  const home = await atHome(full(8, 1));
  const { game, host, pass } = home;
  const { playerData, pages } = game;
  pages.page('PageAirGift').showPageAirGift(4);
  pass(0.5);
  home.tap('ImgFree');
  host.close();
  pass(2.5);
  expect(home.toasts()).toEqual(['获得1把枪', '空出位置时给予剩余2把枪']);
  expect([playerData.getCarIdByIdx(9), playerData.getEmptyParkCount()]).toEqual([1, 0]);
  expect(playerData.getTask(DAILY_TASK.airGift)?.finishNum).toBe(1);
  const { park, parts } = pages.page('PageMain');
  const said = [];
  for (const slot of [3, 4, 5]) {
    // Without this, the messages of the previous slot would be counted again.
    game.tip.clearTip();
    home.drag(park.slots[slot]!.car, parts.ImgDelete);
    said.push(home.toasts());
    // Lets the gun finish its fall before the next slot is emptied.
    pass(1);
  }
  expect(said).toEqual([['获得空投礼包枪x1', '剩余空投礼包枪x1'], ['获得空投礼包枪x1'], []]);
  expect([3, 4, 5].map((slot) => playerData.getCarIdByIdx(slot))).toEqual([1, 1, 0]);
});

it('shows twice the income in yellow while double time runs, and not a frame longer', async () => {
  const { game, pass, engine } = await atHome();
  const { playerData, pages, tables } = game;
  const { parts, root, offers } = pages.page('PageMain');
  const plain = parts.LabelCoinOutput.text;
  const output = (): unknown[] => [parts.LabelCoinOutput.text, parts.LabelCoinOutput.fill, offers.rain.on];
  const before = output();
  playerData.GiveDoubleTime(65);
  expect(parts['ImgDouble/remainTime'].text).toBe('1:05');
  // The slice strips the plus sign and the two characters of `/秒`, which leaves the bare number to
  // double.
  expect(output()).toEqual([`+${2 * Number(plain.slice(1, -2))}/秒`, '#fff400', true]);
  playerData.carLastOutputTi.fill(9);
  engine.step();
  const incomes = root.getChildByLabel('incomes', true)!.children;
  const gains = incomes.flatMap(({ children }) => children).filter((part) => part instanceof Digits);
  // The label keeps the plain income of the level 4 gun and adds `x2`; the number itself isn't
  // doubled.
  expect(gains.map(({ text }) => text)).toContain(`${tables.gun.getConfig(4)!.output_gold}x2`);
  // Less than one step is left, so the very next step must end the double time and restore text,
  // colour and rain.
  playerData.doubleRemainTime = 0.01;
  engine.step();
  expect(output()).toEqual(before);
  expect(parts['ImgDouble/remainTime'].text).toBe('×2');
  // Coins already in the air fall on after the rain ends. At 0.32 pixels a millisecond they cover
  // 1600 in this time, enough to leave the stage and be destroyed.
  pass(5);
  expect(game.engine.stage.root.getChildByLabel('coin-rain')!.children).toHaveLength(0);
});

it('rains coins one after the other, also when the stage becomes lower', async () => {
  const { game, pass, engine } = await atHome();
  game.playerData.GiveDoubleTime(60);
  pass(3.8);
  engine.stage.fit(768, 1024);
  engine.step();
  const { children: coins } = engine.stage.root.getChildByLabel('coin-rain')!;
  // All 26 coins must differ in height. Each goes back up by the same distance, so gaps survive:
  // on a stage 1000 high, coins at 1100 and 1120 return to 20 and 40. A fixed starting height
  // would put them on one line.
  expect(new Set(coins.map(({ y }) => Math.round(y))).size).toBe(26);
});

it('lets an income rise from its gun, also when the stage becomes lower', async () => {
  const { game, pass, engine } = await atHome();
  const { park, root } = game.pages.page('PageMain');
  game.playerData.carLastOutputTi.fill(9);
  pass(0.5);
  const [income] = root.getChildByLabel('incomes', true)!.children;
  // Measured from the income itself, so the values hold only if the income and its slot move
  // together when the stage changes. No step runs in between, as the income would rise on.
  const { x, y } = park.slots[0]!.node.middleIn(income!);
  engine.stage.fit(768, 1024);
  expect(park.slots[0]!.node.middleIn(income!)).toMatchObject({ x: expect.closeTo(x), y: expect.closeTo(y) });
});

it('counts a gain as its coins arrive', async () => {
  const { game, pass } = await atHome({ coinNum: '100' });
  const { playerData, pages } = game;
  // Without guns no income can mix with the gain.
  playerData.carParkList.fill(0);
  const { 'ImgCoin/LabelCoin': label } = pages.page('PageMain').parts;
  pass(3);
  const had = playerData.coinNum;
  playerData.addCoinNum(600);
  // Looks at 0.7, 1.1 and 2.6 s. The gain flies as six icons worth 100 each, and the one with the
  // number lands last, at 1.8 s, so the middle look must find only a part.
  const said = [0.7, 0.4, 1.5].map((seconds) => {
    pass(seconds);
    return Number(label.text) - had;
  });
  expect([said[0], said[2]]).toEqual([0, 600]);
  expect(said[1]).toBeGreaterThan(0);
  expect(said[1]).toBeLessThan(600);
});

it('says what a gun costs now that others like it have come as a gift', async () => {
  const { game } = await atHome();
  const { giftBoxes, parts } = game.pages.page('PageMain');
  const before = parts['ImgBuy/LabelPrice'].text;
  // Nine slots are free, so all three land at once, and the label must show the new price without
  // another step.
  giftBoxes.giveCarsFromAirGift([1, 1, 1]);
  const now = numberToString(game.tables.gun.getPrice(1).price);
  expect(now).not.toBe(before);
  expect(parts['ImgBuy/LabelPrice'].text).toBe(now);
});
