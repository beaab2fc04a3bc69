import type { Clip } from '#engine/figures/clip';
import { shadow } from '../../kit/draw';
import { clip } from '../../kit/figures/clips';
import { cross, type Extra, extended, HIDDEN } from '../../kit/figures/extras';
import type { Actor } from '../../kit/figures/figure-file';
import type { Look } from '../../kit/figures/look';
import type { FigurePart } from '../../kit/figures/parts';
import { zombie } from '../../kit/figures/zombie';

// They walk towards the player. How long each clip takes is fixed: the rules count on it.

type Tracks = Readonly<Record<string, string>>;

export const walk: Tracks = {
  torso: '0 5, .5 -5',
  head: '.08 -9, .58 9',
  jaw: '0 0 0 6, .25 0 0 1, .5 0 0 6, .75 0 0 1',
  armB: '0 22, .5 56',
  foreB: '.1 8, .6 42',
  armF: '0 -56, .5 -22',
  foreF: '.1 -42, .6 -8',
  legB: '0 6 0 -13, .25 0 0 0, .75 0 0 0',
  legF: '0 0 0 0, .25 0 0 0, .5 -6 0 -13, .75 0 0 0',
  hip: '0 3 5 0, .25 0 0 -5, .5 -3 -5 0, .75 0 0 -5',
  hat: '.1 3, .6 -3',
};

/** Legs still, the whole body up and down: for riders. */
export const ride: Tracks = {
  ...walk,
  torso: '0 3, .5 -3',
  legB: '0 0',
  legF: '0 0',
  hip: '0 -2 0 0, .25 0 0 -5, .5 2 0 0, .75 0 0 -5',
};

const attack: Tracks = {
  torso: '0 0, .3 0 0 -8 .97 1.05, .48 0 0 12 1.08 .96, .7 0 0 8 1.02 1, 1 0',
  head: '0 0, .3 -6 0 -10, .48 5 0 12 1.08 1.08, .7 0 0 8 1 1, 1 0',
  jaw: '0 0 0 1, .3 0 0 12, .5 0 0 0, 1 0 0 2',
  armB: '0 26, .3 150, .48 30, .7 30, 1 26',
  foreB: '0 14, .3 20, .48 -20, 1 14',
  armF: '0 -26, .3 -150, .48 -30, .7 -30, 1 -26',
  foreF: '0 -14, .3 -20, .48 20, 1 -14',
};

/** Up in the air, onto the back, one bounce. */
const fall: Tracks = {
  hip: '0 0 0 0, .16 -10 0 -22, .42 74 -12 26, .5 88 -12 34, .6 78 -12 18, .7 88 -12 34, 1 88 -12 34',
  torso: '0 0, .16 -8, .5 4, 1 2',
  head: '0 0, .16 14, .5 -20, .64 8, 1 -6',
  jaw: '0 0 0 1, .16 0 0 13, .5 0 0 4, 1 0 0 7',
  armB: '0 26, .16 130, .5 50, .64 84, 1 70',
  foreB: '0 10, .3 30, 1 10',
  armF: '0 -26, .16 -130, .5 -50, .64 -90, 1 -74',
  foreF: '0 -10, .3 -30, 1 -10',
  legB: '0 0, .2 24, .5 -6, .62 14, 1 4',
  legF: '0 0, .2 -24, .5 8, .62 -16, 1 -4',
  hat: '0 0, .16 8 0 -22, .46 40 26 -62, .6 70 40 -34, .7 62 38 -40, 1 66 38 -36',
  crosses: '0 0 0 0 1 1 0, .08 0 0 0 1 1 1, 1 0 0 0 1 1 1',
};

interface Monster {
  /** Instead of the common ways to walk, to strike and to fall. */
  readonly walk?: Tracks;
  readonly atk?: Tracks;
  readonly extras?: readonly Extra[];
  /** Parts that it lacks: legs of a ghost, the arm of a broken king. */
  readonly without?: readonly string[];
}

const knockedOut: Extra = {
  name: 'crosses',
  parent: 'head',
  x: 0,
  y: 0,
  svg: cross(-26, -62, 19, 8) + cross(18, -63, 20, 8),
  over: 'head',
  track: HIDDEN,
};

export function monster(
  look: Look,
  { walk: way = walk, atk = attack, extras = [], without = [] }: Monster = {},
): Actor {
  const puppet = zombie({ ...look, turn: 0.12 });
  // Raised arms go behind the head: the face is what one knows them by.
  const arms = ['foreF', 'armF'];
  const own: FigurePart[] = puppet.parts.filter(({ name }) => !without.includes(name));
  const neck = own.findIndex(({ name }) => name === 'jaw');
  const parts: FigurePart[] = [
    { name: 'shadow', bone: 'shadow', x: 0, y: 0, svg: shadow(28 + (look.w ?? 30)) },
    ...own.slice(0, neck),
    ...own.filter(({ name }) => arms.includes(name)),
    ...own.slice(neck).filter(({ name }) => !arms.includes(name)),
  ];
  const all = [knockedOut, ...extras];
  const bones = new Set(['hip', ...parts.map(({ bone }) => bone), ...all.map(({ name }) => name)]);
  const moves = (ms: number, tracks: Tracks, loop = false): Clip =>
    clip<string>(ms, Object.fromEntries(Object.entries(tracks).filter(([bone]) => bones.has(bone))), { loop });
  const clips = { walk: moves(1100, way, true), atk: moves(700, atk), dead: moves(900, fall) };
  return extended({ puppet: { hip: puppet.hip, parts }, clips }, all);
}
