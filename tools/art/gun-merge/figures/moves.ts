import type { Clip } from '#engine/figures/clip';
import { cast } from '../../kit/figures/cast';
import { clip, clips } from '../../kit/figures/clips';
import { HIDDEN } from '../../kit/figures/extras';
import { grounded } from '../../kit/figures/rig';
import { zombie } from '../../kit/figures/zombie';

import { topple } from './falls';

// Legs and arms: plus is forward. Head and torso: plus is backward. Knee (foot bone): minus is bent.
// A clip without a word about the hips keeps its feet on the ground.

type Tracks = Readonly<Record<string, string>>;

/** A movement with some bones doing something else. */
export const but = (base: Clip, tracks: Tracks): Clip => ({
  ...base,
  tracks: { ...base.tracks, ...clip<string>(1, tracks).tracks },
});

const loop = (ms: number, tracks: Tracks): Clip => clip<string>(ms, tracks, { loop: true });

// Walking -------------------------------------------------------------------------

/** One leg steps, the other drags. So many milliseconds a round. */
export const shamble = (ms = 1100): Clip => ({ ...clips.walk, ms });

/** Arms stretched out, the head anywhere. */
export const sleepwalk = (ms = 1250): Clip =>
  but(shamble(ms), {
    torso: '0 -2, .25 4, .5 0, .75 5',
    head: '.1 14, .35 4, .6 16, .85 6',
    armB: '0 94, .5 88',
    foreB: '0 -6, .5 0',
    armF: '0 8, .5 30',
    foreF: '.1 6, .6 14',
  });

/** Hips high between two steps: for a moment both feet are in the air. */
const hopping = (steps: Clip, height: number): Clip => {
  const { hip = [], ...tracks } = grounded(zombie(cast.jogger), steps, 16).tracks;
  const lifted = hip.map(([at, degrees, dx = 0, dy = 0]) => {
    const up = height * Math.sin(2 * Math.PI * (at - 0.08)) ** 2;
    return [at, degrees, dx, +(dy - up).toFixed(1)] as const;
  });
  return { ...steps, tracks: { ...tracks, hip: lifted } };
};

export const run = (ms = 620): Clip =>
  hopping(
    loop(ms, {
      legF: '0 46, .22 4, .46 -44, .62 -30, .84 40',
      footF: '0 -18, .22 -14, .46 -30, .64 -88, .86 -44',
      legB: '0 -40, .12 -30, .34 40, .5 46, .72 4, .96 -44',
      footB: '0 -50, .14 -88, .36 -44, .5 -18, .72 -14, .96 -30',
      torso: '0 -16, .25 -11, .5 -16, .75 -11',
      head: '.06 12, .31 5, .56 12, .81 5',
      jaw: '.05 0 0 1, .3 4 0 7, .55 0 0 1, .8 4 0 7',
      armB: '0 74, .5 14',
      foreB: '0 54, .5 66',
      armF: '0 -38, .5 58',
      foreF: '0 62, .5 50',
      hat: '.06 -4, .31 3, .56 -4, .81 3',
    }),
    13,
  );

/** A toddler's gait: the arms up, always about to fall. */
export const toddle = (ms = 560): Clip =>
  loop(ms, {
    legF: '0 26, .25 0, .5 -24, .75 10',
    footF: '0 -6, .5 0, .72 -46',
    legB: '0 -24, .25 10, .5 26, .75 0',
    footB: '0 0, .22 -46, .5 -6',
    torso: '0 -12, .25 6, .5 -12, .75 4',
    head: '.1 14, .35 -8, .6 14, .85 -6',
    armB: '0 112, .5 128',
    foreB: '0 34, .5 14',
    armF: '0 -58, .5 -44',
    foreF: '0 -20, .5 -40',
  });

/** Every step shakes the ground, and the whole weight comes after it. */
export const stomp = (ms = 1500): Clip =>
  loop(ms, {
    legF: '0 30, .2 16, .5 -26, .66 -4, .84 44, .95 36',
    footF: '0 -26, .2 -16, .5 14, .68 -50, .86 -40',
    legB: '0 -26, .16 -4, .34 44, .45 36, .5 30, .7 16',
    footB: '0 14, .18 -50, .36 -40, .5 -26, .7 -16',
    torso: '0 -4, .1 -14, .36 4, .5 -4, .6 -14, .86 4',
    head: '.06 6, .18 14, .42 -2, .56 6, .68 14, .92 -2',
    jaw: '.02 0 0 0, .12 4 0 6, .4 0 0 1, .52 0 0 0, .62 4 0 6, .9 0 0 1',
    armB: '0 52, .5 24',
    foreB: '.05 18, .55 34',
    armF: '0 2, .5 34',
    foreF: '.05 34, .55 18',
    hat: '.04 -4, .12 3, .3 0, .54 -4, .62 3, .8 0',
  });

// Attacking -----------------------------------------------------------------------

/**
 * Both hands on the hero, again and again. The blow counts the moment it begins: so the clip starts with the hit,
 * draws back slowly, and comes round just in time for the next one.
 */
export const maul = (ms = 1500): Clip =>
  loop(ms, {
    hip: '0 0 -12 0, .1 0 -14 2, .35 0 0 0, .82 0 10 2, .93 0 2 -4',
    torso: '0 -24, .1 -28, .35 -6, .8 14, .92 6',
    head: '.03 12, .14 16, .4 2, .84 14, .95 2',
    jaw: '0 0 0 0, .1 0 0 1, .5 3 0 3, .84 10 0 11, .96 2 0 2',
    armB: '0 84, .1 54, .35 66, .8 142, .92 120',
    foreB: '0 -12, .12 12, .4 14, .8 46, .93 20',
    armF: '0 94, .1 60, .35 46, .78 -62, .92 20',
    foreF: '0 -10, .12 10, .4 20, .78 74, .93 30',
    legB: '0 36, .12 36, .4 16, .82 6',
    footB: '0 -36, .12 -36, .4 -16, .82 -6',
    legF: '0 -32, .12 -32, .4 -12, .82 -4',
    footF: '0 14, .12 14, .4 12, .82 4',
    hat: '.05 -6, .2 3, .4 0, .85 4',
  });

/** A breath of fire, right away; then a long one in. */
export const breatheFire = (ms = 2600): Clip =>
  but(maul(ms), {
    hip: '0 0 -8 0, .16 0 -10 0, .3 0 0 0, .8 0 0 0, .92 0 10 0, 1 0 -8 0',
    torso: '0 -20, .06 -26, .16 -24, .3 -6, .8 -4, .92 18, 1 -20',
    head: '0 10, .16 14, .3 4, .8 6, .92 16, 1 10',
    jaw: '0 10 0 12, .16 10 0 14, .26 0 0 1, .8 0 0 0, .9 0 0 0, .96 10 0 12, 1 10 0 12',
    armF: '0 70, .16 80, .3 50, .8 54, .92 10, 1 70',
    foreF: '0 20, .3 30, .92 60, 1 20',
    armB: '0 60, .3 50, .92 20, 1 60',
    foreB: '0 10, .3 20, .92 40, 1 10',
  });

/** What the near hand holds comes down from above, with the same timing. */
export const smash = (ms = 1500): Clip =>
  but(maul(ms), {
    armF: '0 66, .08 44, .3 30, .72 190, .86 206, .94 160',
    foreF: '0 0, .1 16, .3 24, .72 20, .9 34',
    armB: '0 40, .1 30, .35 60, .8 84, .92 60',
    foreB: '0 30, .4 20, .8 10',
  });

/** Swaying while nothing is left to throw. */
const waiting = {
  hip: '0 0, .1 0 10 2, .19 0 -10 0, .3 0 -8 0, .45 0 0 0, .7 0 0 2, 1 0',
  torso: '0 -6, .1 16, .17 8, .2 -20, .28 -24, .45 -6, .7 -9, 1 -6',
  head: '0 4, .1 8, .2 12, .3 10, .5 6, .75 2, 1 4',
  jaw: '0 0 0 1, .12 8 0 9, .2 0 0 0, .5 3 0 4, .75 0 0 1, 1 0 0 1',
  legB: '0 14, .12 50, .17 44, .2 38, .3 36, .45 14, 1 14',
  footB: '0 -14, .12 -60, .2 -36, .3 -36, .45 -14, 1 -14',
  legF: '0 -12, .12 0, .2 -30, .3 -30, .45 -12, 1 -12',
  footF: '0 12, .12 0, .2 14, .3 14, .45 12, 1 12',
} satisfies Tracks;

// Throws let go after a fifth of the clip; the rest is a breath until the next one.
const RELEASE = 0.2;
const throwing = (release: number, arms: Tracks): Clip => clip<string>(release / RELEASE, { ...waiting, ...arms });

/** Over the shoulder. */
export const pitch = (release = 700): Clip =>
  throwing(release, {
    armF: '0 40, .06 60, .12 214, .17 206, .2 104, .25 34, .45 40, .7 46, 1 40',
    foreF: '0 30, .12 60, .17 76, .2 0, .26 16, .45 30, 1 30',
    armB: '0 74, .12 104, .2 10, .3 4, .45 74, 1 74',
    foreB: '0 10, .12 6, .2 50, .45 10, 1 10',
  });

/** From far behind, close to the ground. */
export const bowl = (release = 700): Clip =>
  throwing(release, {
    torso: '0 -6, .1 -2, .15 -14, .2 -26, .27 -18, .45 -6, .7 -9, 1 -6',
    armF: '0 44, .05 60, .12 -96, .16 -70, .2 74, .25 128, .33 110, .48 44, 1 44',
    foreF: '0 40, .12 0, .2 0, .26 10, .48 40, 1 40',
    armB: '0 74, .12 60, .2 -20, .3 -10, .45 74, 1 74',
    foreB: '0 10, .2 30, .45 10, 1 10',
  });

/** A flick of the pan, and off it goes. */
export const flip = (release = 700): Clip =>
  throwing(release, {
    torso: '0 -6, .12 -16, .16 -14, .2 8, .26 10, .45 -6, .7 -9, 1 -6',
    armF: '0 52, .12 8, .16 10, .2 92, .25 112, .4 64, .5 52, .7 56, 1 52',
    foreF: '0 18, .12 34, .16 36, .2 30, .25 40, .45 18, 1 18',
    armB: '0 74, .12 60, .2 110, .45 74, 1 74',
    foreB: '0 10, .2 30, .45 10, 1 10',
  });

/** Something heavy, with both hands and the whole back. */
export const heave = (release = 920): Clip =>
  throwing(release, {
    torso: '0 -6, .06 -20, .14 22, .17 16, .2 -22, .28 -26, .45 -6, .7 -9, 1 -6',
    armF: '0 50, .06 70, .12 190, .17 200, .2 110, .26 60, .45 50, 1 50',
    foreF: '0 16, .12 30, .17 40, .2 0, .45 16, 1 16',
    armB: '0 60, .06 76, .12 186, .17 196, .2 106, .26 64, .45 60, 1 60',
    foreB: '0 10, .12 30, .17 40, .2 0, .45 10, 1 10',
  });

/** Several rounds of a walk within one clip. */
const rounds = (walk: Clip, count: number): Clip => ({
  ms: walk.ms * count,
  tracks: Object.fromEntries(
    Object.entries(walk.tracks).map(([bone, keys]) => [
      bone,
      Array.from({ length: count }, (_, round) =>
        keys.map(([at, ...key]) => [+((at + round) / count).toFixed(3), ...key] as unknown as (typeof keys)[number]),
      ).flat(),
    ]),
  ),
});

/** Throws a small zombie at 920 ms, and walks on all the while. */
export const heaveOnTheWay = (walk: Clip): Clip => {
  const { jaw: _jaw, ...steps } = rounds({ ...walk, ms: 1000 }, 2).tracks;
  return but(
    { ms: 2000, tracks: steps },
    {
      torso: '0 -6, .15 -16, .34 20, .4 16, .46 -20, .56 -24, .75 -6, 1 -6',
      head: '0 4, .2 -4, .36 14, .46 8, .6 14, .8 4, 1 4',
      jaw: '0 0 0 1, .34 10 0 11, .46 0 0 0, .7 4 0 5, 1 0 0 1',
      armF: '0 30, .12 50, .3 186, .4 200, .46 110, .56 60, .75 30, 1 30',
      foreF: '0 20, .3 30, .4 40, .46 0, .75 20, 1 20',
      armB: '0 50, .12 66, .3 180, .4 194, .46 106, .56 64, .75 50, 1 50',
      foreB: '0 14, .3 30, .4 40, .46 0, .75 14, 1 14',
    },
  );
};

/** Head first, straight ahead. */
export const charge = (ms = 520): Clip =>
  but(run(ms), {
    torso: '0 -38, .25 -32, .5 -38, .75 -32',
    head: '.06 26, .31 20, .56 26, .81 20',
    armB: '0 96, .5 84',
    foreB: '0 20, .5 30',
    armF: '0 70, .5 84',
    foreF: '0 34, .5 20',
  });

/** The charge has met its man: a bounce, and a moment to enjoy it. */
export const bump = (ms = 1670): Clip =>
  clip<string>(ms, {
    hip: '0 0 -20 0, .06 4 -30 -14, .16 6 -6 -30, .26 0 6 0, .32 0 6 8, .4 0 4 0, 1 0',
    torso: '0 -34, .06 -40, .16 14, .28 10, .34 -8, .42 2, .7 -2, 1 -6',
    head: '0 20, .08 28, .18 -4, .34 12, .44 0, .6 8, .8 0, 1 4',
    jaw: '0 0 0 0, .1 8 0 10, .3 0 0 2, .45 6 0 8, .55 0 0 2, .65 6 0 8, .75 0 0 2, 1 0 0 1',
    armB: '0 100, .08 120, .18 40, .34 30, .45 150, .6 130, .75 150, 1 50',
    foreB: '0 0, .3 30, .45 20, .6 50, .75 20, 1 20',
    armF: '0 94, .08 116, .18 -30, .34 10, .45 140, .6 160, .75 140, 1 30',
    foreF: '0 0, .3 30, .45 50, .6 20, .75 50, 1 20',
    legB: '0 30, .1 60, .2 30, .28 20, 1 14',
    footB: '0 -30, .1 -20, .2 -60, .28 -20, 1 -14',
    legF: '0 -30, .1 10, .2 -10, .28 -14, 1 -12',
    footF: '0 10, .1 -70, .2 -20, .28 14, 1 12',
  });

/** In the air: the legs hang behind, everything bobs. */
export const fly = (ms = 900): Clip =>
  loop(ms, {
    hip: '0 0 0 -34, .5 0 0 -46',
    torso: '0 -24, .5 -20',
    head: '.1 18, .6 12',
    jaw: '0 0 0 2, .3 5 0 7, .6 0 0 2',
    armB: '0 112, .5 104',
    foreB: '0 -10, .5 0',
    armF: '0 30, .5 44',
    foreF: '0 40, .5 30',
    legB: '0 -30, .5 -16',
    footB: '.1 -50, .6 -30',
    legF: '0 -14, .5 -34',
    footF: '.1 -24, .6 -54',
  });

/** What the bullets have loosened flies off. For a moment its owner can only stand there. */
const broken = clip<string>(600, {
  hip: '0 0 0 0, .15 6 10 -10, .4 0 4 0, 1 0',
  torso: '0 -6, .15 22, .45 8, 1 -6',
  head: '0 4, .12 -22, .3 16, .5 -10, .7 8, 1 4',
  jaw: '0 0 0 1, .12 8 0 11, .7 4 0 6, 1 0 0 1',
  armB: '0 70, .18 150, .5 120, 1 70',
  foreB: '0 10, .2 30, 1 10',
  armF: '0 50, .18 -80, .5 -40, 1 50',
  foreF: '0 16, .2 40, 1 16',
  legB: '0 14, .15 40, .4 14, 1 14',
  footB: '0 -14, .15 -40, .4 -14, 1 -14',
  legF: '0 -12, 1 -12',
  footF: '0 12, 1 12',
  hat: '0 0, .15 -12 6 -44, .4 46 44 -96, .7 120 100 -40, 1 170 136 50 1 1 0',
});

/** An enemy with a helmet has every clip twice: with it, and without. */
export const armoured = (walk: Clip, attack: Clip): Readonly<Record<string, Clip>> => {
  const bare = (movement: Clip): Clip => but(movement, { hat: HIDDEN });
  return {
    walk_e: walk,
    attack_e: attack,
    dead_2: broken,
    walk: bare(walk),
    attack: bare(attack),
    dead: bare(topple),
  };
};
