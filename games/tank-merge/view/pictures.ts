import type { GD_Role } from '../player/gd-role';
import { pondFile, sceneryFiles } from './scenery';

const ALWAYS = ['ui-0.json', 'field-0.json', 'shots-0.json', 'ranks-0.json'];

const figures = (name: string): string[] => [`${name}-0.json`, `${name}-figures.json`];

/** Files, and the rank or the level of a plant from which on something of them is seen. */
const groups: readonly (readonly [files: readonly string[], rank: number, level: number])[] = [
  [figures('plants'), 1, 1],
  [figures('zombies'), 1, 1],
  [['pages-0.json'], 3, 2],
  [['gifts-0.json'], 41, 4],
  [figures('zombies-2'), 3, 16],
  [['ranks-2-0.json'], 10, 16],
  [figures('plants-2'), 41, 5],
  [figures('plants-3'), 41, 10],
  [figures('plants-4'), 41, 15],
  [['shots-2-0.json'], 41, 15],
  [figures('plants-5'), 41, 20],
  [figures('plants-6'), 41, 25],
  [figures('plants-7'), 41, 30],
  [figures('plants-8'), 41, 35],
  [figures('plants-9'), 41, 40],
  [figures('plants-10'), 41, 45],
];

/** What must be there before the field can be shown. */
export function neededPictures({ highestTank, maxPlayerRank }: GD_Role): string[] {
  const own = groups.flatMap(([files, rank, level]) => (maxPlayerRank >= rank || highestTank >= level ? files : []));
  return [...sceneryFiles, ...ALWAYS, ...own];
}

/** The bosses and their pond. */
export const dungeonPictures: readonly string[] = [
  'pages-0.json',
  'heads-0.json',
  pondFile,
  ...figures('bosses'),
  ...figures('bosses-2'),
];

/** All others, what the player meets first first. */
export const laterPictures: readonly string[] = [...groups.flatMap(([files]) => files), ...dungeonPictures];
