import { ballSkin } from './balls';
import { diamondLv, type LevelRow, normalLv } from './levels';
import { onlineData, pushData, type SignRow, signData } from './rewards';
import { sceneSkin } from './scenes';
import { trailSkin } from './trails';

/** The last row holds for all scores beyond the table. */
const byScore =
  (rows: readonly LevelRow[]) =>
  (score: number): LevelRow =>
    rows.find(({ start, end }) => start <= score && score <= end) ?? rows.at(-1)!;

const byId =
  <T extends { readonly id: number }>(rows: readonly T[]) =>
  (id: number): T | undefined =>
    rows.find((row) => row.id === id);

/** Answers what the tables say. */
export const ResConfigData = {
  ballSkin,
  trailSkin,
  sceneSkin,
  pushData,
  getBallConfigById: byId(ballSkin),
  getTrailSkinById: byId(trailSkin),
  getSceneSkinById: byId(sceneSkin),
  getOnlineDataById: byId(onlineData),
  getNormalLvBlockByExceed: byScore(normalLv),
  getDiamondLvBlockByExceed: byScore(diamondLv),

  /** The reward for the n-th sign-in: a first week of its own, then the second one again and again. */
  getSignDataByDay(n: number): SignRow {
    const week = n > 7 ? 2 : 1;
    const day = n % 7 || 7;
    return signData.find((row) => row.week === week && row.day === day) ?? signData.at(-1)!;
  },

  getSignArrByWeek(week: number): SignRow[] {
    return signData.filter((row) => row.week === week);
  },
} as const;
