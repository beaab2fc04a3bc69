/*
 * Opens and closes each listed window many times on one shared page and checks that timers, tweens
 * and animations do not pile up. The count after a single opening is the measure for the count
 * after many more. Then the window opens once again, and its text is searched for amounts of
 * money. As the page is shared, what one window leaves behind is still there for the next.
 */
import { beforeAll, expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import type { WindowName } from '../shell/windows';
import { openedPage } from '../testing/opened-page';
import { saved } from '../testing/stepped-game';
import type { ViewMgr } from './view-mgr';

/**
 * With 5 or fewer, one leftover per opening would vanish in the allowance of 5 made below.
 */
const TIMES = Number(process.env.OPENINGS ?? 20);

let opened: Awaited<ReturnType<typeof openedPage>>;

beforeAll(async () => {
  const rich = { maxPlantLevel: 12, coinAmount: 1e9, gemAmount: 1e6, red_packet_guide: true };
  const storage = new MemoryStorage(saved({ player: rich, level: 9, plants: { 1: 8 } }));
  opened = await openedPage({ storage });
});

/**
 * A function, because the table below is built before the page is opened, and because the plant
 * should be the one standing there at that moment.
 */
const plant = () => opened.game.board.plantMap[1]!.plant!;

const windows: readonly { readonly name: WindowName; readonly param?: () => unknown }[] = [
  { name: 'WinShowBoss' },
  { name: 'WinShowTreasure' },
  { name: 'winFinishTurn', param: () => ({ index: 0 }) },
  { name: 'WinGetReward', param: () => ({ type: 'gold', count: 5 }) },
  { name: 'WinGetDoubleReword', param: () => ({ type: 'diamond', count: 5 }) },
  { name: 'WinGetNewPlant', param: () => ({ level: 5, type: 1 }) },
  { name: 'WinSuperLevelUp', param: () => ({ fromPlant: plant(), toLevel: 10, configId: 1 }) },
  { name: 'WinGetLuckyCoins' },
  { name: 'WinExchangeGold' },
  { name: 'WinLuckyBox', param: plant },
  { name: 'winAirDrop' },
  { name: 'WinBuff' },
  { name: 'WinHamsetReward', param: () => ({ amount: 3 }) },
  { name: 'WinTimeReward', param: () => ({ amount: 3, time: 3 }) },
  { name: 'WinShop' },
  { name: 'WinMission' },
  { name: 'WinHandbook' },
  { name: 'WinNotice' },
  { name: 'WinFunctionUnlock' },
  { name: 'WinSpinTable' },
  { name: 'WinLevelReward' },
  { name: 'WinRedPacket', param: () => 3 },
  { name: 'WinRedOpen', param: () => ({ count: 0.2 }) },
  { name: 'WinFallRed' },
  { name: 'WinLottery' },
  { name: 'WinWelfare' },
  { name: 'WinWelfareGet', param: () => 20_500 },
  { name: 'WinWelfareTip' },
  { name: 'WinWelfareTips', param: () => 1 },
  { name: 'WinRed' },
  { name: 'WinExtractRed' },
  { name: 'WinRedDividend' },
  { name: 'WinCollect' },
  { name: 'WinSign' },
  { name: 'WinChallengeBoss' },
];

it.each(windows)(
  '$name leaves nothing running behind, however often it opens, and calls play money so',
  ({ name, param }) => {
    const { engine, errors, game } = opened;
    const { drive } = engine;
    const view = game.windows as ViewMgr;
    const show = (): void => (view.showWindow as (name: WindowName, param?: unknown) => void)(name, param?.());
    const hide = (): void => {
      view.getWindow(name)!.Hide();
      // No zombie comes up the path meanwhile.
      game.gameMgr.IsPause = true;
      drive.step(1);
    };
    const running = (times: number): number[] => {
      for (let i = 0; i < times; i++) {
        show();
        // Every tenth opening, the first included, gets 40 steps; the others are closed after 3,
        // so closing early is tried as well.
        drive.step(i % 10 === 0 ? 40 : 3);
        hide();
      }
      // Coins fly for a while.
      drive.step(150);
      return [engine.timers.count, engine.tweens.count, engine.animations.count];
    };
    // One round first, so that what a window makes once and keeps is not taken for a leftover.
    const before = running(1);
    // The garden itself has a few more or less.
    const more = running(TIMES).map((count, index) => Math.max(0, count - before[index]! - 5));
    expect([more, view.isCovered]).toEqual([[0, 0, 0], false]);
    // Errors that mention sound are let through; any other fails the case.
    expect(errors.filter((error) => !`${error}`.includes('sound'))).toEqual([]);

    show();
    drive.step(40);
    const text = drive.find('dialog')?.text ?? '';
    // A digit before 元, with or without a space, is an amount of money, and the dialog must then
    // carry the notice. One without an amount passes unchecked.
    if (/\d ?元/.test(text)) expect(text).toContain('游戏币，不可提现');
    hide();
  },
);
