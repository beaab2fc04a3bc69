import { beforeEach, expect, it } from 'vitest';
import { SteppedGame } from '../testing/stepped-game';
import type { BossFight } from './boss-fight';

let one: SteppedGame;
let fight: BossFight;
let rewards: [level: number, isFirst: boolean][];

/** A fight with strong plants in front. */
function begin(level: number, lv = 50, role = {}): void {
  one = new SteppedGame({
    role: { highestTank: 50, tanks: { 0: lv, 1: lv, 2: lv, 3: lv, 4: lv, 5: 7, 6: 7 }, ...role },
  });
  rewards = [];
  Object.assign(one.game.ui, { UIDungeonReward: { Show: (...reward: [number, boolean]) => rewards.push(reward) } });
  one.seconds(4);
  fight = one.game.StartDungeon(one.game.allSeeds.dungeons[level]!);
}

beforeEach(() => begin(2));

it('has its bosses and nobody else', () => {
  const { waves } = fight.battle;
  expect(waves._enemys.map(({ x, y, scale }) => [x, y, scale])).toEqual([
    [420, 248 - 30, 1.5],
    [420, 248 - 120, 3],
  ]);
  one.seconds(4);
  expect(waves._enemys).toHaveLength(2);
});

it('has a field of its own: equal plants change places, nothing is sold, nothing pays, nothing is faster', () => {
  const { data, field } = one.game;
  data.role.spdUpTick = 1e15;
  data.role.exp = 3;
  const [enemies, boxes] = [[...field.waves._enemys], field.boxes.boxList.size];
  const { battle } = fight;
  const [tank, other] = [battle.tanks[5]!, battle.tanks[6]!];
  tank.x += 145;
  battle.TankMove(tank);
  other.lockTouch = false;
  one.step(30);
  expect([battle.GetSlotIdxByTank(tank), battle.isFast]).toEqual([6, false]);
  tank.x = 32;
  tank.y = 400;
  battle.TankMove(tank);
  one.step(30);
  expect(battle.tanks[6]).toBe(tank);
  const money = data.role.money + data.GetCustomData('owed_money');
  battle.waves._enemys[0]!.Die(false);
  expect([data.role.money + data.GetCustomData('owed_money'), data.role.exp]).toEqual([money, 3]);

  one.game.ResumeBattle_UIDungeon();
  expect([field.tanks[5]!.lv, field.tanks[6]!.lv, data.role.tanks[5]]).toEqual([7, 7, 7]);
  expect([field.waves._enemys, field.boxes.boxList.size, field.pause]).toEqual([enemies, boxes, false]);
});

it('is won as the last boss falls, also for who leaves at once', () => {
  const { data } = one.game;
  expect(data.role.currentDungeonId).toBe(0);
  begin(1);
  while (!fight.result) one.step();
  expect([fight.result, data === one.game.data, one.game.data.role.currentDungeonId]).toEqual(['won', false, 2]);
  one.game.ResumeBattle_UIDungeon();
  one.seconds(5);
  expect(rewards).toEqual([[1, true]]);
  fight = one.game.StartDungeon(one.game.allSeeds.dungeons[1]!);
  while (!fight.result) one.step();
  one.seconds(3);
  expect([rewards[1], one.game.data.role.currentDungeonId]).toEqual([[1, false], 2]);
});

it('is lost, once, when a boss reaches the deck', () => {
  begin(10, 1);
  const said: string[] = [];
  Object.assign(one.game.ui, { UIPopDialog: { ShowOKOnly: (text: string) => said.push(text) } });
  one.seconds(60);
  expect([fight.result, said, fight.battle.pause, one.game.field.pause]).toEqual(['lost', ['挑战失败!'], true, true]);
});

it('can be won up to the last level, with all that strengthens plants', () => {
  begin(50, 50, { atkRate: 1.2, privileges: { 2: 15 } });
  for (let step = 0; step < 3600 && !fight.result; step++) one.step();
  expect(fight.result).toBe('won');
});
