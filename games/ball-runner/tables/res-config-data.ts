import { type BallRow, ballSkin } from './balls';
import { diamondLv, type LevelRow, normalLv } from './levels';
import { type OnlineRow, onlineData, pushData, type SignRow, signData } from './rewards';
import { type SceneRow, sceneSkin } from './scenes';
import { type TrailRow, trailSkin } from './trails';

/** The last row holds for all scores beyond the table. */
const levelAt = (rows: readonly LevelRow[], score: number): LevelRow =>
  rows.find(({ start, end }) => start <= score && score <= end) ?? rows.at(-1)!;

/** Answers what the tables say. */
export class ResConfigData {
  readonly ballSkin = ballSkin;
  readonly trailSkin = trailSkin;
  readonly sceneSkin = sceneSkin;
  readonly pushData = pushData;

  /** The reward for the n-th sign-in: a first week of its own, then the second one again and again. */
  getSignDataByDay(n: number): SignRow {
    const week = n > 7 ? 2 : 1;
    const day = n % 7 || 7;
    return signData.find((row) => row.week === week && row.day === day) ?? signData.at(-1)!;
  }

  getSignArrByWeek(week: number): SignRow[] {
    return signData.filter((row) => row.week === week);
  }

  getOnlineDataById(id: number): OnlineRow | undefined {
    return onlineData.find((row) => row.id === id);
  }

  getNormalLvBlockByExceed(score: number): LevelRow {
    return levelAt(normalLv, score);
  }

  getDiamondLvBlockByExceed(score: number): LevelRow {
    return levelAt(diamondLv, score);
  }

  getBallConfigById(id: number): BallRow | undefined {
    return ballSkin.find((row) => row.id === id);
  }

  getTrailSkinById(id: number): TrailRow | undefined {
    return trailSkin.find((row) => row.id === id);
  }

  getSceneSkinById(id: number): SceneRow | undefined {
    return sceneSkin.find((row) => row.id === id);
  }
}
