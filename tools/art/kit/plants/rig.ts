import type { RigPoint } from '#engine/figures/rig';
import { at } from '../draw';
import { clip } from '../figures/clips';
import { sizedPoints } from '../figures/extras';
import type { Actor } from '../figures/figure-file';
import { puppet } from '../figures/parts';

/**
 * The joints of every plant that moves. `root` stays on the ground; all else hangs on `body`, or on a `head` on it.
 * `crest` is whatever grows on top: leaves, a comb, a hat. `muzzle` is what shoots, if that isn't the mouth.
 */
export type PlantBone = 'root' | 'body' | 'tail' | 'head' | 'eyes' | 'jaw' | 'muzzle' | 'crest' | 'ear';

type Tracks = Parameters<typeof clip<PlantBone>>[1];

/** By where a plant looks. Each attack ends as it began, so that it can follow itself. */
const MOVES = {
  /** Sways from side to side. It draws its breath, throws its head forward and bounces back; the shot leaves at 0.36. */
  left: {
    idle: {
      body: '0 0 0 0 1 1, .5 0 0 0 1.025 .965',
      head: '0 -1.5 0 0, .28 1 0 1, .55 2.5 0 2, .8 0 0 .5',
      eyes: '0 0 0 0 1 1, .8 0 0 0 1 1, .84 0 0 0 1.06 .1, .88 0 0 0 1 1',
      tail: '0 -7, .25 8, .5 -7, .75 8',
      crest: '.1 -3, .6 4',
      ear: '.12 -4, .62 6',
      jaw: '0 0 0 0, .5 0 0 1',
      muzzle: '0 0 0 0 1 1, .5 0 0 0 1.03 .98',
    },
    attack: {
      body: '0 0 0 0 1 1, .24 6 4 0 1.09 .9, .36 -6 -6 0 .95 1.07, .5 3 2 0 1.03 .97, .7 0 0 0 1 1, 1 0 0 0 1 1',
      head: '0 0 0 0, .24 10 6 3, .36 7 -8 -1, .5 3 2 0, .7 0 0 0, 1 0 0 0',
      tail: '0 0, .24 -16, .38 20, .55 -10, .75 6, 1 0',
      crest: '0 0 0 0 1 1, .24 -8 0 0 1 .92, .38 13 0 0 1 1.1, .54 -8 0 0 1 1, .76 3 0 0 1 1, 1 0 0 0 1 1',
      ear: '0 0, .24 -10, .4 22, .56 -12, .78 4, 1 0',
      jaw: '0 0 0 0, .26 -2 0 0, .35 -13 0 3, .5 -6 0 1, .64 0 0 0, 1 0 0 0',
      muzzle: '0 0 0 0 1 1, .24 0 3 0 .82 1.12, .36 0 -3 0 1.24 1.16, .5 0 0 0 .96 1, .68 0 0 0 1 1, 1 0 0 0 1 1',
    },
  },
  /** Faces the player and breathes. It ducks at once under what it fires above its brow. */
  up: {
    idle: {
      root: '0 0 0 0 1 1, .5 0 0 0 1.05 .96',
      body: '0 -1 0 0 1 1, .5 1 0 0 .975 1.035',
      eyes: '0 0 0 0 1 1, .8 0 0 0 1 1, .84 0 0 0 1.06 .1, .88 0 0 0 1 1',
      jaw: '0 0 0 0 1 1, .5 0 0 0 1.05 .92',
      crest: '0 0, .55 0 0 -1.5',
    },
    attack: {
      root: '0 0 0 0 1 1, .25 0 0 0 1.12 .86, 1 0 0 0 1 1',
      body: '0 0 0 0 1 1, .22 0 0 0 1.11 .87, .6 0 0 0 .96 1.05, 1 0 0 0 1 1',
      eyes: '0 0 0 0 1 1, .22 0 0 0 1.08 .72, .7 0 0 0 1 1.06, 1 0 0 0 1 1',
      jaw: '0 0 0 0 1 1, .22 0 0 0 1.25 1.3, 1 0 0 0 1 1',
      crest: '0 0, .22 0 0 1, .6 0 0 -4, 1 0',
    },
  },
} satisfies Record<string, Record<'idle' | 'attack', Tracks>>;

export interface PlantPlan {
  readonly looks: keyof typeof MOVES;
  /** From back to front. Those of `root` and `body` hang on the hip, the others on `body` or `head`. */
  readonly parts: Parameters<typeof puppet<PlantBone>>[1];
  /** How much larger it is than drawn, with its joints and points. */
  readonly size?: number;
  /** So high above its foot lies the figure's origin. */
  readonly origin?: number;
  readonly attack?: {
    readonly ms: number;
    readonly loop?: boolean;
    /** When shots leave, in milliseconds. */
    readonly labels?: Readonly<Record<string, number>>;
  };
  /** Where they leave. */
  readonly points?: Readonly<Record<string, RigPoint & { readonly bone: PlantBone }>>;
}

/**
 * A plant that can do two things: "idle" and "attack". A family is one function from a level to such a plan, and moves
 * by itself. Each level shows at a glance: more, larger, then gold.
 *
 *     const melon = (level: Level): Actor =>
 *       plant({
 *         looks: 'left',
 *         parts: [
 *           { bone: 'root', parent: 'hip', x: 0, y: 0, svg: leaves(level) },
 *           { bone: 'body', parent: 'hip', x: 0, y: 0, svg: stem(level) },
 *           { bone: 'head', parent: 'body', x: 0, y: -30, svg: face(level) },
 *         ],
 *         points: { loc1: { bone: 'head', x: -50, y: -8 } },
 *         attack: { ms: 1000, labels: { atk: 360 } },
 *       });
 */
export function plant({ looks, parts, size = 1, origin = 0, attack, points }: PlantPlan): Actor {
  const { ms = 1000, loop, labels } = attack ?? {};
  const moves = MOVES[looks];
  return {
    puppet: puppet<PlantBone>(
      -origin,
      parts.map((part) => ({
        ...part,
        x: part.x * size,
        y: part.y * size,
        svg: part.svg && at([0, 0, size], part.svg),
      })),
    ),
    clips: {
      idle: clip<PlantBone>(1800, moves.idle, { loop: true }),
      attack: clip<PlantBone>(ms, moves.attack, { ...(loop && { loop }), ...(labels && { labels }) }),
    },
    ...(points && { points: sizedPoints(points, size) }),
  };
}
