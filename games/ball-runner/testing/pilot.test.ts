import { expect, it } from 'vitest';
import { newRace } from './by-hand';
import { Pilot, type Taste } from './pilot';

/** Two minutes on the road. A crash costs nothing. */
function drive(seed: number, taste: Taste) {
  const { scene, step } = newRace({ seed });
  const pilot = new Pilot(scene, taste);
  let score = 0;
  for (let i = 0; i < 2 * 60 * 60; i++) {
    scene.player.gameOver = false;
    pilot.steer();
    step();
    score = Math.max(score, scene.exceedNum);
  }
  const { player, camera, bend, road, aiBalls } = scene;
  return { score, state: JSON.stringify({ player, camera, bend: [bend.x, bend.y], road, aiBalls }) };
}

it('is raced far faster than real time, and twice alike for one seed', () => {
  const times: number[] = [];
  // The processor's time, since others may be busy on it.
  const timed = (seed: number) => {
    const start = process.cpuUsage();
    const run = drive(seed, { pads: true });
    times.push(process.cpuUsage(start).user / 1000);
    return run;
  };
  const first = timed(7);
  expect(timed(7)).toEqual(first);
  expect(timed(8).state).not.toBe(first.state);
  // A hundredth of the two minutes is enough on an idle machine.
  expect(Math.min(...times)).toBeLessThan(3000);
});

it('is won by driving for the pads', () => {
  const seeds = [1, 2, 3];
  const mean = (taste: Taste): number => seeds.reduce((sum, seed) => sum + drive(seed, taste).score, 0) / seeds.length;
  expect(mean({ pads: true })).toBeGreaterThan(120);
  expect(mean({ pads: false })).toBeLessThan(30);
});
