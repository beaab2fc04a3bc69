/*
 * Builds enemies from what is handed to enemy: a look, a table of clips by name, and sometimes
 * extra parts with a track of their own. A look comes from the shared cast, extends it, or is
 * written out here. Its functions return SVG text, and what is joined later is painted on top, so
 * the order of the pieces matters. Clips come from the movement makers, which take milliseconds;
 * extras hang on a named bone and move with it.
 */
import { at, bead, cluster, cord, ellipse, flat, rrect, smooth, soft, stroke, vol } from '../../kit/draw';
import { cast } from '../../kit/figures/cast';
import type { Extra } from '../../kit/figures/extras';
import { fiveStar, neckline, PRINTS } from '../../kit/figures/prints';
import * as wear from '../../kit/figures/wear';
import { enemy } from './actor';
import { flop, squash, twirl } from './falls';
import { armoured, flip, maul, run, shamble, sleepwalk } from './moves';
import { held, raised } from './props';

/**
 * The bubble hangs on the head, so it sways with the sleepwalk. It swells from .35 to 1.05 by
 * mid-round and is down to .3 at .97, close to its first key, so the restart hardly shows.
 */
const sleeper = enemy(
  cast.sleeper,
  {
    walk: sleepwalk(),
    attack: maul(),
    dead: flop,
  },
  [
    {
      name: 'bubble',
      parent: 'head',
      x: -27,
      y: -35,
      svg:
        flat(ellipse(-17, 8, 19, 18), '#bfeaff', 'opacity=".55"') +
        stroke(ellipse(-17, 8, 19, 18), '#ffffff', 2.6, 'opacity=".9"') +
        stroke('M-28 4Q-27 -4 -19 -6', '#ffffff', 4),
      over: 'hat',
      track: '0 0 0 0 .35 .35, .5 0 0 0 1.05 1.05, .6 0 0 0 .95 .95, .97 0 0 0 .3 .3',
    },
  ],
);

const farmer = enemy(
  {
    ...cast.farmer,
    grip: true,
    // The helmet has to be the hat: armoured works on the track of that name, so walk_e and
    // attack_e show it, dead_2 throws it off, and the plain clips hide it. The tuft is a separate
    // piece, for when the helmet is gone.
    wear: () => ({
      hat: wear.melonHelmet(),
      hair: wear.tuft('#8a5a3a', '-16 -128 -14 12, 8 -132 8 13'),
      hold: held(
        -64,
        vol('-34 -8 .1, 34 -8 .1, 26 14, 0 26, -26 14', '#f0485a', {
          soft: 5,
          inside:
            cord(smooth('-34 -8, -26 14, 0 26, 26 14, 34 -8', false), '#eaf7c6', 5, '#2f8a3d', 13) +
            flat(ellipse(-12, 2, 2, 3) + ellipse(2, 6, 2, 3) + ellipse(14, 1, 2, 3), '#3a1230'),
        }),
      ),
    }),
  },
  armoured(shamble(), maul()),
);

const miner = enemy(
  {
    skin: '#d6a0b8',
    mouth: 'gums',
    shape: 'flat',
    nose: 'ball',
    eyes: { big: 17, small: 20, lid: [0.12, 0.3], iris: '#5ab52f' },
    beard: wear.fullBeard('#6b4a3a'),
    grip: true,
    top: {
      color: '#e0603c',
      inside: PRINTS.checks('#a83a2a'),
      pad: cluster([ellipse(-9, -10, 8, 6), ellipse(2, -13, 9, 7), ellipse(10, -8, 6, 5)], '#7a4f33', { soft: 3 }),
      // The belt is painted after the braces to cover their lower ends: they stop at -6, and it
      // spans -16 to 4. For w = 34 it runs from -37 to 36, a little past the body on both sides.
      over: (w, h, f) =>
        cord(`M${f - 14} ${-h + 4}V-6M${f + 16} ${-h + 4}V-6`, '#4c5fa8', 5, '#2a3560', 9) +
        vol(rrect(-w - 3, -16, 2 * w + 5, 20, 5), '#4c5fa8', { soft: 4 }),
    },
    legs: { color: '#4c5fa8' },
    shoes: '#5a3a2a',
    sole: '#2d2038',
    w: 34,
    h: 54,
    belly: 9,
    armR: 13,
    wear: () => ({
      hat:
        vol('-58 -84 .3, -52 -118, -20 -138, 20 -138, 52 -118, 60 -82 .3, 30 -92, -28 -92', '#ffc42e', {
          soft: 10,
          inside: stroke('M-4 -146Q-8 -116 -6 -88M12 -146Q14 -116 12 -88', '#e8961a', 4),
        }) +
        vol('-76 -82 .4, -30 -96, 30 -96, 66 -84 .4, 62 -74, 28 -84, -30 -84, -72 -72', '#ffb51f', { soft: 4 }) +
        soft(-34, -112, 46, 40, '#fff9c0', 0.95) +
        vol(ellipse(-30, -112, 15, 16), '#8a90b0', { soft: 4 }) +
        vol(ellipse(-33, -112, 10, 12), '#fffbd6', { soft: 3, line: 2.2 }),
    }),
  },
  { walk: shamble(1050), attack: maul(), dead: squash },
  [
    raised(
      vol(rrect(-5, -96, 10, 130, 5), '#a8683a', { soft: 4 }) +
        vol('-62 -62 .1, -34 -92, 0 -100 | 30 -76, 0 -80, -30 -76', '#c3cbe2', { soft: 5 }),
    ),
  ],
);

/**
 * flip takes the moment of release, not the length: its default of 700 ms is a fifth of the clip,
 * which therefore lasts 3500 ms.
 */
const chef = enemy(cast.chef, { walk: shamble(1250), attack: flip(), dead: squash });

/** A coin that falls out of his sack at some time of each round. */
const lost = (name: string, start: number): Extra => {
  // Squeezes one fall into .48 of the round: start 0 ends at .48, start .5 at .98, so the two
  // coins never overlap and no key passes 1. Rounding removes float noise. The later coin needs an
  // extra hidden key at 0; for start 0 that would double the first key, so it is left empty and
  // filtered out.
  const key = (way: number, rest: string): string => `${+(start + way * 0.48).toFixed(3)} ${rest}`;
  return {
    name,
    parent: 'torso',
    x: 74,
    y: -14,
    svg: bead(0, 0, 10, '#ffd23f') + stroke(ellipse(0, 0, 5.4), '#d9861a', 2.6),
    over: 'nothing',
    track: [
      start > 0 ? '0 0 0 0 1 1 0' : '',
      key(0, '0 0 0 1 1 0'),
      key(0.1, '60 6 6 1 1 1'),
      key(0.5, '200 34 22 .4 1'),
      key(0.9, '360 70 66 1 1 1'),
      key(1, '400 78 70 1 1 0'),
    ]
      .filter(Boolean)
      .join(', '),
  };
};

const tycoon = enemy(
  {
    skin: '#6fc4b4',
    mouth: 'comb',
    shape: 'pear',
    grip: true,
    // The dark star is 6 larger than the pink one on it, which leaves a rim. The last stroke
    // starts at f + 42 but ends at a fixed 56, so only its front end follows the face.
    face: (f) =>
      [-23, 20]
        .map((x, i) =>
          at(
            [x + f, -61],
            fiveStar(0, 0, i ? 29 : 26, '#3a1a3e') +
              fiveStar(0, 0, i ? 23 : 20, '#ff4f9a') +
              fiveStar(-3, -3, 9, '#ffc0de'),
          ),
        )
        .join('') + stroke(`M${f + 42} -64L56 -62`, '#3a1a3e', 5),
    top: {
      color: '#ffc42e',
      inside: (w, h, f) => neckline(f, h, '#ffffff', 14) + PRINTS.tie('#a35cf0')(w, h, f),
    },
    legs: { color: '#ffb51f' },
    shoes: '#ffffff',
    sole: '#a35cf0',
    w: 34,
    belly: 14,
    wear: () => ({
      hat:
        vol('-46 -104 .2, 50 -102 .2, 42 -152 .2, -38 -154 .2', '#ffce3a', {
          soft: 9,
          inside: stroke('M-60 -112H60', '#a35cf0', 12),
        }) + vol('-72 -98, 0 -112, 74 -96, 64 -86, 0 -98, -64 -88', '#ffb51f', { soft: 5 }),
      hair: wear.sides('#e8d8f0'),
      back:
        vol('16 -76, 40 -104, 78 -102, 104 -60, 96 -14, 58 2, 22 -14', '#c9874a', {
          soft: 11,
          inside: stroke('M40 -110Q70 -60 60 10', '#a8683a', 4),
        }) +
        vol(ellipse(66, -46, 20), '#ffd23f', { soft: 5 }) +
        fiveStar(66, -46, 12, '#d9861a'),
    }),
  },
  { walk: run(700), attack: maul(3000), dead: twirl },
  [lost('coin', 0), lost('dime', 0.5)],
);

/** Those that a player meets in the first three stages. */
export const firstEnemies = { sleeper, farmer, miner, chef, tycoon };
