import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { openedRooms } from '../../../testing/opened-rooms';
import { saved } from '../../../testing/stepped-game';
import { type Host, nobody, type Promotion } from '../../platform/host';

const games: readonly Promotion[] = ['a', 'b', 'c'].map((appid) => ({ appid, title: appid, icon: 'icon/gift' }));

/** Whoever goes to another game arrives there. */
const Ad: Host['Ad'] = {
  ...nobody.Ad,
  getExcitationList: async () => [...games],
  clickSync: (_game, _place, answer) => answer(true),
};

type Opened = Awaited<ReturnType<typeof openedRooms>>;

/** The player taps, is away for so long, and comes back. */
function comeBack({ engine, game }: Opened, ms: number, tap: () => void): void {
  tap();
  engine.clock.pass(ms);
  game.common.event.event('EVT_PLATFORM_ONSHOW');
  engine.drive.step(60);
}

it('pays for a game of the strip that was tried for 15 s, though the page closes before the player takes it', async () => {
  const storage = new MemoryStorage(saved({ level: 7 }));
  const visit = async () => {
    const opened = await openedRooms({ storage, host: { Ad: { ...Ad, getExcitationList: async () => [games[0]!] } } });
    const { engine, game, rooms, view } = opened;
    const tap = (): void => {
      const { x, y } = engine.drive.find('list_Game')!;
      for (const kind of ['down', 'up'] as const) {
        engine.touches.report({ kind, id: 1, x: x + 80, y: y + 60, isSure: true });
      }
      engine.drive.step(2);
    };
    /** Whether a reward follows. */
    const tryFor = async (ms: number): Promise<boolean> => {
      rooms.guessYouLike.showGuessYouLike(true);
      await Promise.resolve();
      engine.drive.step(30);
      comeBack(opened, ms, tap);
      return view.isWindowShow('WinGuessReward');
    };
    return { ...opened, tryFor, gems: () => game.player.Gem };
  };
  const first = await visit();
  const before = first.gems();
  expect([await first.tryFor(14_000), await first.tryFor(15_000), first.gems()]).toEqual([false, true, before]);

  const second = await visit();
  expect([second.gems(), await second.tryFor(15_000)]).toEqual([before + 100, false]);
  second.engine.clock.pass(86_400_000);
  expect(await second.tryFor(15_000)).toBe(true);
  second.engine.drive.tap('btn_get');
  second.engine.drive.step(2);
  expect(second.gems()).toBe(before + 150);
});
