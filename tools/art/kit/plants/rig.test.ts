/*
 * Builds one small plan for each look, poses its attack and compares where the joints lie. All
 * checks share one pose, so a check that reads it directly sees the moment set last.
 */
import { expect, test } from 'vitest';
import { Pose } from '#engine/figures/pose';
import { flat, rrect } from '../draw';
import { rigOf } from '../figures/rig';
import { type PlantPlan, plant } from './rig';

const svg = flat(rrect(-10, -20, 20, 20), '#6cc24a');

test.each<PlantPlan['looks']>(['left', 'up'])(
  'a plant that looks %s attacks on its spot and can go on at once',
  (looks) => {
    const { puppet, clips, points } = plant({
      looks,
      size: 2,
      origin: 60,
      parts: [
        { bone: 'root', parent: 'hip', x: 0, y: 0, svg },
        { bone: 'body', parent: 'hip', x: 0, y: 0, svg },
        { bone: 'head', parent: 'body', x: 0, y: -20, svg },
        { bone: 'jaw', parent: 'head', x: -5, y: -5, svg },
        { bone: 'crest', parent: 'head', x: 0, y: -20, svg },
      ],
      points: { loc1: { bone: 'jaw', x: -10, y: 0 } },
      attack: { ms: 700, labels: { atk: 250 } },
    });
    const pose = new Pose(rigOf(puppet, undefined, points));
    const at = (moment: number): number[][] => {
      pose.follow(clips.attack);
      pose.set(moment, 1);
      return pose.places.map(({ a, b, c, d, tx, ty }) => [a, b, c, d, tx, ty].map((n) => +n.toFixed(3)));
    };
    // `at(1)` runs second and leaves the pose at the attack's end for the next check. There x is
    // (-10 - 5) * 2 = -30, and y is (-5 - 20) * 2 + 60 = 10.
    expect(at(0)).toEqual(at(1));
    // Twice as large as drawn, the foot 60 below the origin.
    expect(pose.point('loc1', { x: 0, y: 0 })).toEqual({ x: -30, y: 10 });
    expect(at(0.3)).not.toEqual(at(0));
    // The pose is back at the start here, since `at(0)` was the last call above.
    const root = pose.placeOf('root')!;
    expect([root.tx, root.ty, clips.attack!.labels]).toEqual([0, 60, [{ at: 250, name: 'atk' }]]);
  },
);
