/*
 * Describes which groups of enemies each stage sends, and picks the description for a given stage.
 * Small builder functions turn a short flow into a group with the right waiting flags, and two
 * tables combine such groups into rules for boss and normal stages. stageKey maps a stage number
 * to a row, and stageRule returns that row's groups, softened on the first pass. EnemyOutManager
 * makes one OutUnit of each group and keeps their order, on which the waiting flags depend.
 */
import { ENDLESS, type OutRule } from './out-unit';

/** How a group comes. Times are in seconds. */
interface Flow {
  /**
   * Becomes enemyNum, from which OutUnit also takes its initial count. Groups with ENDLESS here
   * are left out of the wave bar's progress.
   */
  count: number;
  /**
   * The manager sends at most one enemy of a group per tick of 0.1 seconds. Shorter intervals,
   * such as 0.01 or 0.03, therefore all amount to about ten a second until the cap is reached.
   */
  every: number;
  /**
   * Counted from the moment when the group could otherwise send its first enemy, not from the
   * start of the battle. A key wave with the usual 3 seconds thus comes 3 seconds after everything
   * before it is dead.
   */
  delay?: number;
  /** The group waits while this many enemies live. */
  cap?: number;
  /** Gentler values for the first time that a player meets this rule. */
  first?: { count?: number; every?: number };
}

interface Group extends OutRule {
  /**
   * Only stageRule reads this; it is taken off before a group becomes an OutUnit.
   */
  first?: Flow['first'];
}

/**
 * Order matters. needPrevBegin looks at the group just before, needPrevAllDead at all groups
 * before. An endless group doesn't finish by itself, so a group that waits for all earlier ones to
 * die must stand ahead of it. Each rule also needs key enemies: their death is what stops the
 * endless group at its end and lets the stage be won.
 */
type StageRule = readonly Group[];

/** A crowd without a word of warning. */
const swarm = (enemyIds: number[], { count, every, delay = 3, cap = ENDLESS, first }: Flow): Group => ({
  enemyIds,
  enemyNum: count,
  intervalTime: every,
  delayTime: delay,
  enemyMaxActiveNum: cap,
  first,
});

/** The first enemies, announced. */
const opening = (enemyIds: number[], flow: Flow): Group => ({ ...swarm(enemyIds, flow), isBeginWave: true });

/** Those that decide the stage. They come when all before them are dead. */
const keyWave = (enemyIds: number[], flow: Flow): Group => ({
  ...swarm(enemyIds, flow),
  isNewWave: true,
  needPrevBegin: true,
  needPrevAllDead: true,
  isKeyEnemy: true,
  isBoss: true,
});

/** Runners that carry coins, once the key wave is here. */
const loot = (flow: Flow): Group => ({ ...swarm([17], flow), needPrevBegin: true });

/** Company for the key wave, for as long as it lives. */
const endless = (enemyIds: number[], flow: Omit<Flow, 'count'>): Group => ({
  ...swarm(enemyIds, { ...flow, count: ENDLESS, delay: 0 }),
  needPrevBegin: true,
});

/** Most battles begin with five miners. */
const afterMiners = (...groups: StageRule): StageRule => [opening([16], { count: 5, every: 0.3 }), ...groups];

/** By boss stage: 4, 7, 10, 13, 16, then 19 and all over again. */
const bossRules: Record<number, StageRule> = {
  0: afterMiners(
    swarm([19], { count: 15, every: 0.1, delay: 6, cap: 5 }),
    keyWave([7, 6], { count: 2, every: 7 }),
    loot({ count: 6, every: 6 }),
    endless([5], { every: 3, cap: 5 }),
  ),
  1: afterMiners(
    swarm([13], { count: 16, every: 0.03, delay: 6, cap: 5, first: { count: 8, every: 0.1 } }),
    keyWave([9], { count: 1, every: 2 }),
    loot({ count: 5, every: 7 }),
    endless([13], { every: 0.2, cap: 5, first: { every: 0.9 } }),
  ),
  2: [
    opening([16], { count: 3, every: 0.5 }),
    swarm([22], { count: 16, every: 0.01, delay: 6, cap: 6, first: { count: 8, every: 0.05 } }),
    keyWave([8], { count: 2, every: 7 }),
    loot({ count: 5, every: 4 }),
    endless([22], { every: 0.3, cap: 5 }),
  ],
  3: afterMiners(
    swarm([1], { count: 10, every: 0.025, delay: 6, cap: 3 }),
    keyWave([10], { count: 1, every: 7 }),
    loot({ count: 6, every: 4 }),
    endless([3], { every: 1, cap: 5 }),
  ),
  4: afterMiners(
    swarm([19], { count: 15, every: 0.1, delay: 6, cap: 5 }),
    keyWave([7], { count: 1, every: 7 }),
    loot({ count: 6, every: 4 }),
    endless([5], { every: 1.2, cap: 5 }),
  ),
  5: afterMiners(
    swarm([13], { count: 16, every: 0.03, delay: 6, cap: 5 }),
    keyWave([9, 8], { count: 2, every: 5 }),
    loot({ count: 6, every: 6 }),
    endless([13], { every: 0.4, cap: 5 }),
  ),
};

/** By stage, and all over again from stage 24 on. */
const normalRules: Record<number, StageRule> = {
  0: afterMiners(
    swarm([13], { count: 12, every: 0.01, delay: 6, cap: 5 }),
    keyWave([5, 25], { count: 8, every: 5 }),
    endless([3], { every: 0.3, cap: 5 }),
  ),
  1: [
    opening([22], { count: 15, every: 0.05, cap: 3, first: { count: 8, every: 0.17 } }),
    keyWave([13], { count: 3, every: 4 }),
    { ...endless([22], { every: 0.2, cap: 5, first: { every: 0.4 } }), isBeginWave: true },
  ],
  2: [
    opening([16, 13], { count: 20, every: 0.03, cap: 4, first: { count: 8, every: 0.12 } }),
    { ...swarm([16], { count: 3, every: 0.5, delay: 3 }), isNewWave: true, needPrevAllDead: true },
    { ...swarm([16], { count: 3, every: 4, delay: 5 }), needPrevBegin: true, isKeyEnemy: true, isBoss: true },
    endless([22], { every: 0.15, cap: 5, first: { every: 0.3 } }),
  ],
  3: [
    opening([16], { count: 3, every: 0.5 }),
    swarm([22], { count: 16, every: 0.03, delay: 6, cap: 5, first: { count: 8, every: 0.11 } }),
    keyWave([14], { count: 3, every: 5 }),
    loot({ count: 5, every: 6 }),
    endless([13], { every: 0.3, cap: 5, first: { every: 0.5 } }),
  ],
  4: [
    opening([3, 22], { count: 15, every: 0.3, cap: 5, first: { count: 8, every: 0.6 } }),
    keyWave([14], { count: 3, every: 5 }),
    endless([3], { every: 0.2, cap: 5, first: { every: 0.5 } }),
  ],
  5: [
    opening([16], { count: 3, every: 0.5 }),
    swarm([22], { count: 15, every: 0.03, delay: 6, cap: 6, first: { count: 8, every: 0.06 } }),
    keyWave([19], { count: 3, every: 5 }),
    endless([3], { every: 0.3, cap: 5, first: { every: 0.5 } }),
  ],
  6: afterMiners(
    swarm([13], { count: 15, every: 0.03, delay: 6, cap: 6, first: { count: 8, every: 0.06 } }),
    keyWave([1], { count: 3, every: 7 }),
    loot({ count: 5, every: 2 }),
    endless([13], { every: 0.22, cap: 5, first: { every: 0.4 } }),
  ),
  7: afterMiners(
    swarm([18], { count: 12, every: 0.02, delay: 5, cap: 5 }),
    keyWave([19], { count: 4, every: 5 }),
    endless([18], { every: 0.22, cap: 5 }),
  ),
  8: afterMiners(
    swarm([13], { count: 12, every: 0.025, delay: 5, cap: 5 }),
    keyWave([5], { count: 5, every: 7 }),
    endless([3], { every: 0.3, cap: 5 }),
  ),
  9: [
    opening([1], { count: 6, every: 0.8, cap: 3 }),
    keyWave([2], { count: 3, every: 7 }),
    loot({ count: 6, every: 2 }),
    endless([22], { every: 0.1, cap: 5 }),
  ],
  10: afterMiners(
    swarm([3], { count: 12, every: 0.03, delay: 6, cap: 5 }),
    keyWave([15], { count: 5, every: 7 }),
    endless([5], { every: 0.3, cap: 5 }),
  ),
  11: afterMiners(
    swarm([18], { count: 12, every: 0.02, delay: 6, cap: 5 }),
    keyWave([4], { count: 4, every: 7 }),
    endless([18], { every: 0.22, cap: 5 }),
  ),
  12: [
    swarm([18], { count: 10, every: 0.02, delay: 3, cap: 5 }),
    keyWave([23], { count: 3, every: 7 }),
    loot({ count: 6, every: 2 }),
    endless([1], { every: 0.22, cap: 5 }),
  ],
  13: afterMiners(
    swarm([3], { count: 12, every: 0.03, delay: 6, cap: 5 }),
    keyWave([12], { count: 5, every: 8 }),
    endless([22], { every: 0.012, cap: 8 }),
  ),
  14: [
    swarm([18], { count: 12, every: 0.02, delay: 3, cap: 5 }),
    keyWave([11], { count: 3, every: 12 }),
    endless([12], { every: 1, cap: 5 }),
  ],
  15: [
    swarm([19], { count: 10, every: 0.02, delay: 3, cap: 5 }),
    keyWave([6], { count: 1, every: 0 }),
    loot({ count: 6, every: 2 }),
    endless([1], { every: 0.2, cap: 5 }),
  ],
  16: [
    swarm([12], { count: 10, every: 0.04, delay: 3, cap: 5 }),
    keyWave([24], { count: 2, every: 7 }),
    endless([5], { every: 0.2, cap: 5 }),
  ],
  17: afterMiners(
    swarm([23], { count: 2, every: 3, delay: 6, cap: 5 }),
    keyWave([21], { count: 3, every: 10 }),
    endless([22], { every: 0.04, cap: 10 }),
  ),
  18: afterMiners(
    swarm([12], { count: 10, every: 0.04, delay: 6, cap: 5 }),
    keyWave([25], { count: 3, every: 8 }),
    loot({ count: 6, every: 2 }),
    endless([3], { every: 0.8, cap: 6 }),
  ),
  19: [
    opening([16], { count: 5, every: 0.2 }),
    swarm([18], { count: 12, every: 0.01, delay: 6, cap: 5 }),
    keyWave([19, 12], { count: 8, every: 3 }),
    endless([18], { every: 0.2, cap: 5 }),
  ],
  20: afterMiners(
    swarm([3], { count: 12, every: 0.02, delay: 6, cap: 5 }),
    keyWave([15, 4], { count: 8, every: 4 }),
    endless([5], { every: 0.3, cap: 5 }),
  ),
  21: [
    swarm([18], { count: 10, every: 0.02, delay: 3, cap: 5 }),
    keyWave([23, 2], { count: 6, every: 5 }),
    loot({ count: 6, every: 2 }),
    endless([1], { every: 0.3, cap: 5 }),
  ],
  22: [
    opening([3, 22], { count: 12, every: 0.1, cap: 5 }),
    keyWave([14, 24], { count: 5, every: 5 }),
    endless([3], { every: 0.3, cap: 5 }),
  ],
};

/** How many normal rules there are. */
export const totalStageLoop = 23;
/**
 * Must equal the number of rows in bossRules, as totalStageLoop must for normalRules. With a
 * larger value some stages would find no row, and stageRule would throw.
 */
const totalBossLoop = 6;

/** Which rule a stage follows, and whether the player meets it for the first time. */
export interface StageKey {
  readonly isBoss: boolean;
  /**
   * From 0 to 5 for a boss and from 0 to 22 otherwise. The demonstration's enemy tables use the
   * same keys.
   */
  readonly key: number;
  /**
   * True for boss stages 4 to 16 and for normal stages 0 to 22.
   */
  readonly isFirstPass: boolean;
}

/**
 * The stage must be a whole number from 0 up, or the key may name no row. A boss and a normal
 * battle can share a stage number: winning stage 3 leads to stage 4 in boss mode, and winning that
 * leads to the normal stage 4.
 */
export function stageKey(stage: number, isBossMode: boolean): StageKey {
  // Boss battles are fought at stages 4, 7, 10 and so on; only a damaged save names another one.
  const bossStage = (stage - 1) / 3;
  // Stage 4 gives (4 - 1) / 3 = 1 and so boss rule 1; stage 19 gives 6, which wraps to rule 0 and
  // is no longer a first pass. Stage 1 would give a whole 0 and has to be excluded by name. Boss
  // mode at stage 5 gives 4 / 3 and falls back to normal rule 5.
  return isBossMode && stage !== 1 && Number.isInteger(bossStage)
    ? { isBoss: true, key: bossStage % totalBossLoop, isFirstPass: bossStage < totalBossLoop }
    : { isBoss: false, key: stage % totalStageLoop, isFirstPass: stage < totalStageLoop };
}

/** The groups of a stage, in the order in which they may send an enemy. */
export function stageRule(stage: number, isBossMode: boolean): readonly OutRule[] {
  const { isBoss, key, isFirstPass } = stageKey(stage, isBossMode);
  // The rest pattern makes a new object for each group. The gentler values below are written to
  // that copy, so the tables keep the full ones for later passes.
  return (isBoss ? bossRules : normalRules)[key]!.map(({ first, ...group }) => {
    if (first && isFirstPass) {
      // Each value is replaced on its own, and a missing one leaves the regular value. Normal rule
      // 2 opens with 8 enemies every 0.12 seconds at stage 2, but with 20 every 0.03 at stage 25.
      // The endless group of boss rule 1 names only an interval, so it slows from 0.2 to 0.9
      // seconds and stays endless.
      if (first.count) group.enemyNum = first.count;
      if (first.every) group.intervalTime = first.every;
    }
    return group;
  });
}
