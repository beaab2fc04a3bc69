/*
 * Holds the shipped JSON against the rules and tables of the game. The folder is read once, while
 * the module loads, into a set of picture names and a map of figures, and the tests only look
 * things up in these two. They ask whether each named picture is there, whether clips last as long
 * as the rules say, and whether figures have the size and the muzzle that the rules reckon with.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { describe, expect, it } from 'vitest';
import { Pose } from '#engine/figures/pose';
import type { FigureData } from '#engine/figures/rig';
import { type FigureFile, readFigures } from '#engine/files/figure-file';
import type { Timeline } from '#engine/time/play-head';
import {
  hamsterClips,
  hydrantClips,
  plantClips,
  popcornClips,
  zombieClips,
} from '../../../games/flower-defence/rules/clips';
import { muzzleOf, ZOMBIE_FIGURE, zombieSize } from '../../../games/flower-defence/rules/measures';
import { flipBooks } from '../../../games/flower-defence/view/flip-books';
import { mapUnlock } from '../../tables/flower-defence/board';
import { plants } from '../../tables/flower-defence/plants';
import { zombies } from '../../tables/flower-defence/zombies';

// What is shipped must have everything that the tables name and the rules rely on.

const folder = new URL('../../../assets/flower-defence/', import.meta.url);
/**
 * The name is resolved against folder, whose closing slash is needed: without it the last
 * directory would be replaced. The result is unknown, and the casts of the callers check nothing.
 */
const read = (file: string): unknown => JSON.parse(readFileSync(new URL(file, folder), 'utf8'));
const files = readdirSync(folder);
const pictures = new Set(
  files
    .filter((file) => /-\d+\.json$/.test(file))
    .flatMap((file) => Object.keys((read(file) as { frames: object }).frames)),
);
/**
 * Keyed by the figure's own name, not the file's. If two files held the same name, the later one
 * would win.
 */
const figures = new Map<string, FigureData>(
  files
    .filter((file) => file.endsWith('-figures.json'))
    .flatMap((file) => readFigures(read(file) as FigureFile))
    .map((figure) => [figure.name, figure]),
);

/** Only what the rules go by: lengths and labels. */
const timesOf = (clips: Readonly<Record<string, Timeline>>, names: readonly string[]) =>
  Object.fromEntries(names.map((name) => [name, [clips[name]?.ms, clips[name]?.labels?.[0]?.at]]));

/**
 * Goes by the clips that the rules name, so a figure may have more. A figure that is missing gives
 * undefined for its lengths and fails under its name instead of throwing.
 */
const expectClips = (name: string, clips: Readonly<Record<string, Timeline>>): void => {
  const names = Object.keys(clips);
  expect(timesOf(figures.get(name)?.clips ?? {}, names), name).toEqual(timesOf(clips, names));
};

describe('the pictures of the flower defence', () => {
  it('show all that the tables and the battle name', () => {
    // Flip books count from 0, so a count of 3 asks for name/0 to name/2, while pots count from 1.
    const named = [
      ...plants.map(({ Bullet }) => Bullet),
      ...Object.entries(flipBooks).flatMap(([name, { count }]) =>
        Array.from({ length: count }, (_, i) => `${name}/${i}`),
      ),
      ...[1, 2, 3, 4].map((pot) => `pot/${pot}`),
      ...['gold-1', 'gold-2', 'gold-3', 'diamond', 'purse', 'mystery', 'red_packets'].map((name) => `drop/${name}`),
    ];
    // Comparing what is left with an empty list makes a failure show all the missing names at
    // once.
    expect(named.filter((name) => !pictures.has(name))).toEqual([]);
  });

  it('move in the time that the rules count on', () => {
    for (const { Skin } of zombies) expectClips(Skin, zombieClips);
    for (const { Level } of plants) expectClips(`plant-${Level}`, plantClips);
    expectClips('hydrant', hydrantClips);
    expectClips('popcorn', popcornClips);
    expectClips('hamster', hamsterClips);
  });

  it('let a battery shoot before its next shot is due, also in a frenzy', () => {
    for (const [plot, { attack }] of [
      [13, hydrantClips],
      [14, popcornClips],
    ] as const) {
      // AtkSpd counts shots in a second: at 2, the attack clip must take less than 500 ms. A plot
      // without a row in the table throws here.
      const { AtkSpd } = mapUnlock.find(({ ID }) => ID === plot)!;
      expect(attack.ms).toBeLessThan(1000 / AtkSpd!);
    }
  });

  it('stand where the rules hit them and shoot from where they are drawn', () => {
    for (const { Skin } of zombies) {
      const { width, height } = figures.get(Skin)!.bounds;
      // Dividing by ZOMBIE_FIGURE brings the rules' size into the figure's own measure. The
      // drawing may fall short by less than 15 per cent; a larger one passes.
      expect(width, Skin).toBeGreaterThan((0.85 * zombieSize.wide) / ZOMBIE_FIGURE);
      expect(height, Skin).toBeGreaterThan((0.85 * zombieSize.high) / ZOMBIE_FIGURE);
    }
    for (const { Level } of plants) {
      const { clips, rig } = figures.get(`plant-${Level}`)!;
      const pose = new Pose(rig);
      pose.follow(clips.idle);
      pose.set(0, 1);
      const { x, y } = pose.point('loc1', { x: 0, y: 0 });
      const muzzle = muzzleOf(Level);
      // Distance in a straight line: 18 to the side and 24 up make exactly 30, which already
      // fails.
      expect(Math.hypot(x - muzzle.x, y - muzzle.y), `plant-${Level}`).toBeLessThan(30);
    }
  });
});
