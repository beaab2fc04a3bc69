/*
 * Pins down which groups of enemies a stage sends and how a running battle lets them in. The first
 * two tests only read the lists from stageRule. The others build a battle with waves, mostly let
 * time run with pass, and then count the living enemies or read the wave bar.
 */
import { expect, it } from 'vitest';
import { newBattle, pass, type TestBattle } from '../../testing/new-battle';
import { ENDLESS, type OutRule, OutUnit } from './out-unit';
import { stageRule } from './stage-rules';

/** Who comes in which order, as "8x22". */
const crowd = (stage: number, isBossMode: boolean): string[] =>
  stageRule(stage, isBossMode).map(
    ({ enemyIds, enemyNum }) => `${enemyNum === ENDLESS ? 'ever' : enemyNum}x${enemyIds}`,
  );

// Stage 24 starts the 23 rules again: its list is that of stage 1, but with 15 in the first group
// instead of 8. Bosses come every third stage from 4 and start again at 22.
it.each([
  { what: 'the first stage, gently', stage: 1, boss: false, comes: ['8x22', '3x13', 'everx22'] },
  { what: 'the same rule later', stage: 24, boss: false, comes: ['15x22', '3x13', 'everx22'] },
  { what: 'the last rule', stage: 23, boss: false, comes: ['5x16', '12x13', '8x5,25', 'everx3'] },
  { what: 'no boss at stage 1', stage: 1, boss: true, comes: ['8x22', '3x13', 'everx22'] },
  { what: 'the first boss, gently', stage: 4, boss: true, comes: ['5x16', '8x13', '1x9', '5x17', 'everx13'] },
  { what: 'the same boss later', stage: 22, boss: true, comes: ['5x16', '16x13', '1x9', '5x17', 'everx13'] },
  { what: 'the sixth boss', stage: 19, boss: true, comes: ['5x16', '15x19', '2x7,6', '6x17', 'everx5'] },
  { what: 'a boss where none is due', stage: 5, boss: true, comes: ['3x16', '8x22', '3x19', 'everx3'] },
])('sends $what', ({ stage, boss, comes }) => {
  expect(crowd(stage, boss)).toEqual(comes);
});

it('has one key wave and an endless last group in every rule', () => {
  // Stages 24 to 46 take each of the 23 rules once, and boss stages 22, 25 and on to 37 each of
  // the 6 bosses once.
  const stages = Array.from({ length: 23 }, (_, i) => ({ stage: i + 24, boss: false }));
  const bosses = Array.from({ length: 6 }, (_, i) => ({ stage: 3 * i + 22, boss: true }));
  for (const { stage, boss } of [...stages, ...bosses]) {
    const rule = stageRule(stage, boss);
    expect(rule.filter((group) => group.isKeyEnemy)).toHaveLength(1);
    expect(rule.filter((group) => group.isNewWave && group.enemyNum! < ENDLESS)).toHaveLength(1);
    expect(rule.at(-1)).toMatchObject({ enemyNum: ENDLESS, needPrevBegin: true, delayTime: 0 });
  }
});

/** A battle with groups of its own. */
function waves(...rules: OutRule[]): TestBattle {
  const game = newBattle();
  game.startBattle();
  game.player.autoShoot = false;
  game.hero.HERO_NOT_BE_HURT = true;
  // The spread comes last, so a rule's own enemyIds replace the default 22.
  game.enemyOutManager.enemyOutList = rules.map((rule, i) => new OutUnit(i, { enemyIds: [22], ...rule }));
  return game;
}

it('lays out the wave bar by the groups that end', () => {
  const game = waves(
    { enemyNum: 4 },
    { enemyNum: 6, isNewWave: true },
    { enemyNum: ENDLESS },
    { enemyNum: 5, isNewWave: true },
    { enemyNum: 9 },
  );
  // The 10 is 4 + 6, so a group marked isNewWave still counts towards the stretch before its mark.
  // The endless group adds nothing.
  expect(game.enemyOutManager.getProgressInfo()).toEqual([0, 10, 1 / 3, 5, 2 / 3]);
});

it('ticks ten times a second and sends at most one of a group each time', () => {
  const game = waves({ enemyNum: ENDLESS, intervalTime: 0.01 });
  pass(game, 1);
  expect(game.enemies.getEnemyCnt()).toBe(10);
});

it('counts the living once a tick, so two capped groups may overshoot together', () => {
  const group = { enemyNum: ENDLESS, enemyMaxActiveNum: 5 };
  const game = waves(group, group);
  pass(game, 2);
  // The living go 2, 4, 6: at 4 both groups are still under 5, so both send. The cap looks at all
  // the living, or the two groups would reach 10.
  expect(game.enemies.getEnemyCnt()).toBe(6);
});

it('lets a group wait until all before it are dead', () => {
  const game = waves(
    { enemyNum: 2 },
    { enemyNum: 1, enemyIds: [13], needPrevAllDead: true },
    { enemyNum: ENDLESS, enemyMaxActiveNum: 0 },
  );
  const came = (): number => game.enemies.enemyArr.filter(({ config }) => config.id === 13).length;
  pass(game, 3);
  // Both are taken before either dies, so the second stays at hand whatever happens to the array.
  const [first, second] = game.enemies.enemyArr;
  first!.onDead();
  pass(game, 2);
  expect(came()).toBe(0);
  second!.onDead();
  pass(game, 0.2);
  expect(came()).toBe(1);
});

it('draws the two ends of a mixed group half as often', () => {
  const game = waves({ enemyNum: ENDLESS, enemyIds: [22, 13, 18] });
  const came = { 22: 0, 13: 0, 18: 0 };
  for (let i = 0; i < 400; i++) {
    pass(game, 0.1);
    for (const { config } of game.enemies.enemyArr) came[config.id as keyof typeof came] += 1;
    // Emptying the field after each tick makes every enemy count once.
    game.enemies.destroyAllEnemy();
  }
  // One decimal place allows less than 0.05 either way, so 13 must come more than 180 and fewer
  // than 220 times.
  expect(came[13] / 400).toBeCloseTo(0.5, 1);
  expect(came[22] / 400).toBeCloseTo(0.25, 1);
});
