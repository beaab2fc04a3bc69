/*
 * Plays through the window of investments: beginning an offer for gems, letting it ripen by the
 * clock, and counting how often each was taken in a day. `offered` opens the rooms over a given
 * storage, so a second call with the same storage stands for the player's next visit. Cells are
 * looked up anew at each reading.
 */
import { expect, it } from 'vitest';
import { Headless } from '#engine/headless';
import type { Built } from '#engine/layout/build';
import { MemoryStorage } from '#engine/seams/storage';
import { openedRooms } from '../../../testing/opened-rooms';
import { saved } from '../../../testing/stepped-game';
import type { fui_InvestForm, fui_investItem } from '../../components/offers';

const MINUTE = 60_000;
const DAY = 1440 * MINUTE;

/** The window, and the offers that it lists. */
async function offered(storage: MemoryStorage) {
  const { engine, game, rooms, tap, view } = await openedRooms({ storage });
  const { investments } = rooms.rules;
  investments.Init();
  view.showWindow('WinInvestment');
  engine.drive.step(30);
  const { list_invest } = (view.getWindow('WinInvestment')!.parts as unknown as fui_InvestForm).iform;
  const cell = (index: number) => (list_invest.rowAt(index) as Built<typeof fui_investItem>).parts;
  const first = (): string[] => [cell(0).load_title.text, cell(0).txt_time.text];
  return { engine, game, investments, view, cell, tap, first, gems: () => game.player.Gem };
}

it('takes 20 gems for an offer that can begin, and owes what it brings', async () => {
  // 59 gems are enough for two offers: 59 - 20 = 39, then 39 - 20 = 19. The third tap finds too
  // few, so its cell stays on page 0.
  const storage = new MemoryStorage(saved({ level: 7, player: { gemAmount: 59 } }));
  const { engine, cell, first, gems, tap, view } = await offered(storage);
  tap(cell(0).btn_invest);
  expect([gems(), ...first()]).toEqual([39, '小花盆', '剩余00:30:00']);
  tap(cell(1).btn_invest);
  tap(cell(2).btn_invest);
  expect([gems(), cell(1).txt_time.text, cell(2).state.page]).toEqual([19, '剩余02:00:00', 0]);

  // 121 minutes are longer than both the 30 of the first offer and the 120 of the second, so both
  // can be taken.
  engine.clock.pass(121 * MINUTE);
  engine.drive.step(60);
  expect([first()[0], cell(0).state.page, cell(1).state.page]).toEqual(['小花盆', 2, 2]);
  tap(cell(0).btn_can_get);
  expect([view.isWindowShow('WinGetDoubleReword'), gems()]).toEqual([true, 19]);
  // The page closes here.
  const next = await offered(storage);
  // The 24 gems weren't added when the window opened, yet the next visit has them: 19 + 24 = 43.
  // One of three turns is used.
  expect([next.gems(), ...next.first()]).toEqual([19 + 24, '小花盆', '(1/3)']);
});

it('offers each so many times a day, from midnight to midnight', async () => {
  const now = new Headless({ design: { width: 1, height: 1, fit: 'width' } }).clock.now();
  const spent = [1, 2, 3, 4].map((id) => ({ id, investmentTime: 0, count: 3, state: 0 }));
  const visit = (investmentRefreshTime: number) =>
    offered(new MemoryStorage(saved({ level: 7, player: { investmentData: spent, investmentRefreshTime } })));
  const same = await visit(now);
  // With 500 gems, a refusal can only come from the spent turns and not from the price.
  same.game.player.Gem = 500;
  expect([0, 1, 2, 3].map((index) => same.cell(index).state.page)).toEqual([3, 3, 3, 3]);
  expect([same.investments.investById(1), same.gems()]).toEqual([false, 500]);
  // The same counts of 3, last refreshed a day earlier, start again at 0.
  expect((await visit(now - DAY)).first()).toEqual(['小花盆', '(0/3)']);
});
