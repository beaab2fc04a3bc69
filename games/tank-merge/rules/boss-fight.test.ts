/*
 * Plays boss fights step by step, from their start through victory or defeat to the way back to
 * the main field. The helper begin builds a new game, lets the main field run for a while and
 * starts a level directly; the game, the fight and the list of offered diamonds are shared
 * variables that it sets anew. Level 2 is begun before each test, and a test that wants another
 * level calls begin again, which replaces them.
 */
import { beforeEach, expect, it } from 'vitest';
import { SteppedGame } from '../testing/stepped-game';
import type { BossFight } from './boss-fight';

let one: SteppedGame;
let fight: BossFight;
/** Diamonds offered after each win. */
let rewards: number[];

/** A fight with strong plants in front. */
function begin(level: number, lv = 50, role = {}): void {
  one = new SteppedGame({
    role: { highestTank: 50, tanks: { 0: lv, 1: lv, 2: lv, 3: lv, 4: lv, 5: 7, 6: 7 }, ...role },
  });
  rewards = [];
  const plain = one.game.ui.UIDungeonReward;
  const Show: typeof plain.Show = (stars, take, leave) => {
    rewards.push(stars);
    plain.Show(stars, take, leave);
  };
  Object.assign(one.game.ui, { UIDungeonReward: { Show } });
  // Brings zombies onto the main field first, so that there is something to be kept for the way
  // back.
  one.seconds(4);
  // Goes past choose, so neither a video nor a cleared level is needed and the fight is there at
  // once.
  fight = one.game.dungeons.StartDungeon(one.game.allSeeds.dungeons[level]!);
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
  // Both would show if the fight shared the main field's rules: the speed in isFast, the
  // experience as more than 3.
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
  // Owed money is added, so that a reward still on its way would show as well.
  const money = data.role.money + data.GetCustomData('owed_money');
  battle.waves._enemys[0]!.Die(false);
  expect([data.role.money + data.GetCustomData('owed_money'), data.role.exp]).toEqual([money, 3]);

  one.game.dungeons.leave();
  expect([field.tanks[5]!.lv, field.tanks[6]!.lv, data.role.tanks[5]]).toEqual([7, 7, 7]);
  expect([field.waves._enemys, field.boxes.boxList.size, field.pause]).toEqual([enemies, boxes, false]);
});

it('is won as the last boss falls, also for who leaves at once', () => {
  begin(1);
  const { data, dungeons } = one.game;
  const { star } = data.role;
  while (!fight.result) one.step();
  expect([fight.result, data.role.currentDungeonId]).toEqual(['won', 2]);
  // Closed now, the page brings the diamonds at its next start.
  one.game.OnPauseGame();
  expect(new SteppedGame({ storage: one.storage.copy() }).game.data.role.star).toBe(star + 15);
  // Leaving tells the victory early. The call that waits two seconds after the win must not tell
  // it again, so rewards holds one entry.
  dungeons.leave();
  one.seconds(5);
  expect([rewards, dungeons.fight, data.role.star]).toEqual([[15], undefined, star + 15]);
  dungeons.choose(1);
  const again = dungeons.fight!;
  while (!again.result) one.step();
  one.seconds(5);
  expect([rewards, data.role.currentDungeonId, data.role.star]).toEqual([[15, 0], 2, star + 15]);
});

it('opens the next level for a video, which counts until that fight is over', () => {
  const { dungeons, ui, ads } = one.game;
  const said: string[] = [];
  Object.assign(ui, { UIPopTips: { ShowTips: (text: string) => said.push(text) } });
  Object.assign(ui, { UIEnterDungeon: { Show: () => said.push('gate') } });
  dungeons.leave();
  one.portal.hasVideos = false;
  one.seconds(2);
  // Level 2 lies beyond the current level 1 and is ignored without a word; level 1 brings the tip,
  // as there is no video.
  for (const level of [2, 1]) dungeons.choose(level);
  one.portal.hasVideos = true;
  one.seconds(2);
  dungeons.choose(1);
  expect([said, dungeons.fight, ads.canPlay]).toEqual([['暂时没有广告', 'gate'], undefined, true]);
  dungeons.admit();
  dungeons.choose(1);
  one.game.OnPauseGame();
  // The page was closed in the middle of the fight.
  const { dungeons: later } = new SteppedGame({ storage: one.storage.copy() }).game;
  later.choose(1);
  expect(later.fight).toBeDefined();
  // Leaving ends the fight and uses up the entry with it, so the next tap starts no fight.
  later.leave();
  later.choose(1);
  expect(later.fight).toBeUndefined();
});

it('is lost, once, when a boss reaches the deck', () => {
  begin(10, 1);
  const said: string[] = [];
  Object.assign(one.game.ui, { UIPopDialog: { ShowOKOnly: (text: string) => said.push(text) } });
  one.seconds(60);
  expect([fight.result, said, fight.battle.pause, one.game.field.pause]).toEqual(['lost', ['挑战失败!'], true, true]);
});

it('goes on when the phone is turned, with the bosses as near as before', () => {
  begin(10, 1);
  const { battle } = fight;
  battle.fit(1623);
  // Share of the way from y 248 to the deck, for the foremost zombie: with a deck at 1248, a y of
  // 748 would give 0.5.
  const near = (): number => Math.max(...battle.waves._enemys.map(({ y }) => (y - 248) / (battle.deckY - 248)));
  while (near() < 0.9) one.step();
  const before = near();
  battle.fit(1250);
  expect(near()).toBeCloseTo(before);
  one.step(10);
  expect(fight.result).toBeUndefined();
});

it('can be won on every level, with all that strengthens plants', () => {
  const lost: number[] = [];
  for (let level = 1; level <= 50; level++) {
    begin(level, 50, { atkRate: 1.2, privileges: { 2: 15 }, currentDungeonId: 51 });
    // At most 60 s of play; a fight still undecided then counts as lost.
    for (let step = 0; step < 3600 && !fight.result; step++) one.step();
    if (fight.result !== 'won') lost.push(level);
  }
  expect(lost).toEqual([]);
});

it('has music of its own, more of it once the bosses are announced, and the field comes back softly', () => {
  const { game, sound } = one;
  const heard = [[sound.track, sound.rise, sound.tension]];
  one.seconds(2.1);
  heard.push([sound.track, sound.rise, sound.tension]);
  game.dungeons.leave();
  one.seconds(1);
  heard.push([sound.track, sound.rise, sound.tension]);
  expect(heard).toEqual([
    ['MoonPond', 0, 0],
    ['MoonPond', 0, 1],
    ['Battle', 2, 0],
  ]);
});

it('is calm again after a win that came before the bosses were announced', () => {
  begin(1);
  const [boss] = fight.bossList;
  fight.battle.aim = boss;
  // Stops before the 2 s at which the bosses are announced. Were that call not cancelled by the
  // win, it could raise the tension afterwards.
  one.seconds(1.5);
  expect(fight.result).toBe('won');
  one.seconds(5);
  expect([one.game.dungeons.fight, one.sound.tension]).toEqual([undefined, 0]);
});
