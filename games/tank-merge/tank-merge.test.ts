import { expect, it } from 'vitest';
import { soakMinutes } from '#engine/headless/soak-minutes';
import { seeded } from '#engine/seams/random';
import { MemoryStorage } from '#engine/seams/storage';
import { letChildPlay } from '#kit/testing/child';
import type { TankMerge } from './tank-merge';
import { openedPage } from './testing/opened-page';
import { Player } from './testing/player';
import { SteppedGame } from './testing/stepped-game';

/** What the player would miss. What is on its way is his already. */
function belongings({ data, field }: TankMerge) {
  const { role } = data;
  const with_ = (kind: 'money' | 'money2' | 'star'): number => role[kind] + data.GetCustomData(`owed_${kind}`);
  const boxes = field.boxes.needDropBox + field.boxes.boxList.size;
  return {
    money: with_('money'),
    bank: with_('money2'),
    stars: with_('star') + data.GetCustomData('owed_rank'),
    boxes,
    tanks: Object.entries(role.tanks).filter(([, level]) => level > 0),
    ranks: [role.lv, role.maxPlayerRank, role.exp, role.atkRate, role.costRate],
  };
}

/** The game as the next start finds it. */
const restarted = (storage: MemoryStorage): TankMerge => new SteppedGame({ storage: storage.copy() }).game;

it('runs a day of forty minutes in no time, and twice alike', () => {
  const [one, two] = [1, 1].map((seed) => {
    const stepped = new SteppedGame({ seed });
    const player = new Player(stepped);
    player.play(40);
    return stepped.game.data.role;
  });
  expect(one).toEqual({ ...two });
  expect(one!.lv).toBeGreaterThanOrEqual(10);
});

it('gives a free turn of the wheel for every five minutes, also while a page is open', () => {
  const one = new SteppedGame();
  const { data, time } = one.game;
  time.Pause();
  one.step(17990);
  expect(data.GetCustomData('51FreeCount')).toBe(0);
  one.step(20);
  expect(data.GetCustomData('51FreeCount')).toBe(1);
});

it('loses nothing when the page closes at any moment, and gives nothing twice', () => {
  const one = new SteppedGame({ seed: 5 });
  const player = new Player(one);
  const random = seeded(5);
  for (let visit = 0; visit < 150; visit++) {
    player.play(0.1);
    one.step(Math.floor(random() * 60));
    one.game.OnPauseGame();
    expect(belongings(restarted(one.storage)), `visit ${visit}`).toEqual(belongings(one.game));
  }
});

it.each([
  { seed: 1, role: {} },
  {
    seed: 2,
    role: { lv: 9, maxPlayerRank: 9, highestTank: 11, money: 1e7, star: 50, tanks: { 0: 9, 1: 9, 5: 3, 6: 3 } },
  },
])('survives a child who taps everywhere (seed $seed), and remembers everything', async ({ seed, role }) => {
  const storage = new MemoryStorage({ Quimb_Save100: JSON.stringify(role) });
  const { engine, errors, game, page, portal } = await openedPage({ seed, storage });
  const close = (): void => expect(belongings(restarted(storage))).toEqual(belongings(game));
  letChildPlay(soakMinutes * 3600, { engine, page, random: seeded(seed), videos: portal, close });
  expect(errors).toEqual([]);
});
