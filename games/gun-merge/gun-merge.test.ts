import { expect, it, vi } from 'vitest';
import type { Headless } from '#engine/headless';
import { RandomTaps } from '#engine/headless/random-taps';
import { seeded } from '#engine/seams/random';
import { MemoryStorage } from '#engine/seams/storage';
import type { GunMerge } from './gun-merge';
import type { Reward } from './player/owed';
import { onTheWay } from './player/pay-reward';
import type { PlayerData } from './player/player-data';
import { Newcomer } from './testing/newcomer';
import { playedGame } from './testing/played-game';
import { ReadyHost } from './testing/ready-host';

// On a busy machine.
vi.setConfig({ testTimeout: 60_000 });

it('leads a new player to his first pet, touching only what the lessons leave open', async () => {
  const { engine, game } = await playedGame();
  const newcomer = new Newcomer(engine, game);
  const { playerData, guide } = game;
  const steps: number[] = [];
  for (let i = 0; i < 60 * 600 && !(steps.length > 5 && playerData.newbieGuideStep === 0); i++) {
    if (steps.at(-1) !== playerData.newbieGuideStep) steps.push(playerData.newbieGuideStep);
    newcomer.play();
    engine.step();
  }
  expect(steps).toEqual([1, 2, 3, 4, 5, 6, 8, 9, 10, 100, 101, 102]);
  const before = playerData.diamondNum;
  for (let i = 0; i < 300; i++) {
    newcomer.play();
    engine.step();
  }
  expect(playerData.getPetLvl(game.tables.pet.FIRST_PET)).toBe(2);
  expect(playerData.diamondNum).toBe(before + 100);
  expect(guide.isGuiding).toBe(false);
});

/** A player who has most things to press. */
const someWeeks = {
  coinNum: '1000000',
  diamondNum: '2000',
  gunMaxLvl: '9',
  gunId: '8',
  gunList: '9,0|7,1|7,2|3,3|',
  stageId: '7',
  petList: '1,1',
  skillList: '1,2|2,1',
};

const onItsWay = ({ owed }: PlayerData): Reward[] => onTheWay.map((debt) => owed.get(debt) ?? {});

/** What a reload must show again: also what was on its way to the player when the page closed. */
const state = ({ playerData: p }: GunMerge) => ({
  coins: p.coinNum + onItsWay(p).reduce((sum, { coins = 0 }) => sum + Math.ceil(coins), 0),
  diamonds: p.diamondNum + onItsWay(p).reduce((sum, { diamonds = 0 }) => sum + Math.ceil(diamonds), 0),
  // Those that wait for a free slot land with the start.
  guns: [...p.carParkList.filter((gun) => gun > 0), ...(p.owed.get('guns')?.guns ?? [])].sort((a, b) => a - b),
  equipped: p.carId,
  top: p.carMaxLvl,
  stage: [p.stageId, p.stageMode],
  hero: p.driverId,
  pet: p.petId,
  tasks: p.taskList,
  achievements: p.achiList,
  spins: p.randomPrizeCnt,
});

/** Lets a small child tap everywhere. Nothing may fail, and no balance may stop being a number. */
async function childPlays(seed: number, minutes: number): Promise<{ engine: Headless; game: GunMerge }> {
  const errors: unknown[] = [];
  const error = (text: string, cause?: unknown): void => void (cause && errors.push([text, cause]));
  const host = new ReadyHost();
  const storage = new MemoryStorage({ ...someWeeks });
  const { engine, game } = await playedGame({ seed, log: { note: () => {}, error }, storage }, host);
  // Pictures that are missing here.
  errors.length = 0;
  const random = seeded(seed);
  const child = new RandomTaps(engine, random);
  for (let i = 0; i < minutes * 3600; i++) {
    child.play();
    if (i % 90 === 0) host.answer(random);
    engine.step();
    const { coinNum, diamondNum } = game.playerData;
    if (!(coinNum >= 0 && diamondNum >= 0 && coinNum + diamondNum < Number.POSITIVE_INFINITY)) {
      throw new Error(`After ${i} steps there are ${coinNum} coins and ${diamondNum} diamonds`);
    }
  }
  expect(errors).toEqual([]);
  return { engine, game };
}

it.each([1, 2, 3])('survives a child who taps everywhere (seed %i), and remembers everything', async (seed) => {
  const { engine, game } = await childPlays(seed, Number(process.env.SOAK_MINUTES ?? 6));
  // A video whose countdown still runs would count as watched at the next start.
  while (game.playerData.owed.get('video')) engine.step();
  game.hide();
  const before = state(game);
  const { storage, clock } = engine;
  const { game: again } = await playedGame({ seed, storage, now: clock.now() });
  expect(state(again)).toEqual(before);
});

it('plays the same ten minutes again in the same way', async () => {
  const play = async (): Promise<unknown[]> => {
    const { engine } = await childPlays(4, 10);
    return [Object.fromEntries(engine.storage.texts), engine.random()];
  };
  expect(await play()).toEqual(await play());
});
