import { expect, it } from 'vitest';
import { type BattleReport, campaign } from '../testing/campaign';
import { newBattle } from '../testing/new-battle';

/** Fights up to a stage with good guns. */
function play(lastStage: number): BattleReport[] {
  return [...campaign(newBattle({ seed: 5 }), lastStage, (stage) => stage + 12)];
}

it('is won stage by stage, and meets every enemy and every weapon on the way', () => {
  const start = process.cpuUsage();
  const reports = play(18);
  const seconds = reports.reduce((sum, report) => sum + report.seconds, 0);
  // A processor of its own takes less than a hundredth of the time, one that others keep busy several times as long.
  expect(process.cpuUsage(start).user / 1e6).toBeLessThan(seconds / 20);

  const won = reports.filter(({ isWin }) => isWin).map(({ stage, isBoss }) => (isBoss ? `boss ${stage}` : stage));
  const stages = Array.from({ length: 18 }, (_, i) => i + 1);
  expect(won).toEqual(stages.flatMap((stage) => (stage > 3 && stage % 3 === 1 ? [`boss ${stage}`, stage] : [stage])));

  const enemies = new Set(reports.flatMap((report) => [...report.enemies]));
  const bullets = new Set(reports.flatMap((report) => [...report.bullets]));
  expect([...enemies].sort((a, b) => a - b)).toEqual(Array.from({ length: 25 }, (_, i) => i + 1));
  expect([...bullets].sort((a, b) => a - b)).toEqual([1, 2, 3, 6, 7, 8, 9]);
});

it('goes the same way with the same seed', () => {
  expect(play(4)).toEqual(play(4));
});
