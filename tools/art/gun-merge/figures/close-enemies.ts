/*
 * Builds eight enemies as actors, each from a look, clips by name and sometimes extra parts. Four
 * start from a look in `cast`; the others are written out here. `but` takes a finished clip and
 * gives single parts other tracks, which is how the punk comes to play and the rugby player to
 * lean. Swimmer, toddler, jogger and punk bring a fall of their own; the rest get the usual one
 * from `enemy`. The constants are built as the module loads, so helpers and extras must stand
 * above the enemy that uses them.
 */
import { at, bead, cord, ellipse, flat, limb, rrect, type Svg, soft, stroke, vol } from '../../kit/draw';
import { cast } from '../../kit/figures/cast';
import { type Extra, HIDDEN } from '../../kit/figures/extras';
import type { Actor } from '../../kit/figures/figure-file';
import { fiveStar, PRINTS } from '../../kit/figures/prints';
import * as wear from '../../kit/figures/wear';
import { enemy } from './actor';
import { flop, twirl } from './falls';
import { armoured, breatheFire, bump, but, charge, maul, run, shamble, toddle } from './moves';
import { child, guitar, held, raised, steam } from './props';

/**
 * x and y are the middle of the shield. The ring hangs a little lower and is painted first, so the
 * shield covers part of it.
 */
const dummy = (x: number, y: number, color: `#${string}`): Svg =>
  stroke(ellipse(x - 3, y + 6, 8), '#fff4e0', 4) +
  vol(ellipse(x, y, 13, 9), color, { soft: 3, line: 2.4 }) +
  bead(x - 2, y, 5, '#fff4e0', { line: 2 });

const diver = enemy(
  {
    ...cast.diver,
    // Replaces the `wear` of the cast's diver as a whole, so all he should carry has to be listed
    // here. The valve is painted over the top of the tank, and the hose starts at the valve's
    // upper edge.
    wear: () => ({
      hat: wear.fishbowl(),
      hair: wear.tuft('#e0a33a', '-6 -134 -2 13, 14 -130 12 11'),
      back:
        vol(rrect(22, -74, 26, 70, 12), '#ffd23f', { soft: 6, inside: stroke('M10 -50H60M10 -22H60', '#4a4f74', 7) }) +
        vol(rrect(30, -86, 10, 14, 3), '#8f95bd', { soft: 3 }) +
        stroke('M36 -86Q40 -104 14 -96', '#2a3050', 7),
    }),
  },
  armoured(shamble(1300), maul()),
);

/**
 * Drawn in the foot's own coordinates, with the blade running left to x -52. The colour of the
 * ankle is written out here and doesn't follow the swimmer's look.
 */
const flipper: Svg =
  vol(limb(0, -2, 9, 0, 16, 8), '#6fc4b4', { soft: 4, open: [-2, 40], form: limb(0, -24, 9, 0, 34, 8) }) +
  vol('-9 6, 10 8, 15 20, 12 28 .3, -46 28 .2, -52 21 .3, -32 17, -14 11', '#ffb02e', {
    soft: 5,
    inside: stroke('M-2 16L-46 25M2 20L-34 28', '#d9781a', 3),
  });

/** He never takes them off. */
const inFlippers = ({ puppet, ...rest }: Actor): Actor => ({
  ...rest,
  puppet: {
    ...puppet,
    parts: puppet.parts.map((part) => (part.name.startsWith('foot') ? { ...part, svg: flipper } : part)),
  },
});
/**
 * The feet are exchanged after the actor is built. Every part whose name starts with `foot` gets
 * the flipper, while names, joints and clips stay, so the feet still move as before.
 */
const swimmer = inFlippers(enemy(cast.swimmer, { walk: shamble(760), attack: maul(2000), dead: twirl }));

const daddy = enemy(
  {
    skin: '#c89ad6',
    mouth: 'gape',
    shape: 'pear',
    eyes: { big: 18, small: 16, lid: [0.5, 0.44], iris: '#3f8ad8' },
    face: wear.glasses('#3d8fe0'),
    grip: true,
    top: {
      color: '#58b548',
      inside: PRINTS.hoops('#dff5c8'),
      // The strap starts at the shoulder, which moves with `f` and `h`, but ends at a fixed 26
      // -12. It has the colour of the carrier on his back.
      over: (_w, h, f) => cord(`M${f - 16} ${-h + 6}Q${f - 20} -20 26 -12`, '#e8488a', 8, '#8a2a5a', 13),
    },
    legs: { color: '#c9a86a', short: true },
    shoes: '#7a5fd0',
    belly: 9,
    // Here the children come first and the carrier is painted over them, so they look out of it.
    wear: () => ({
      hair: wear.sides('#6b4a2a'),
      back:
        child(60, -92, 0.44, '#b79ae4', '#ff8b2c') +
        child(96, -70, 0.4, '#6fc4b4', '#5a3fa0') +
        vol('22 -70 .4, 66 -70, 114 -54 .4, 106 -12, 66 4, 24 -8', '#e8488a', {
          soft: 8,
          inside: fiveStar(70, -32, 13, '#ffd0e4'),
        }),
    }),
  },
  { walk: shamble(), attack: maul() },
  [
    raised(
      vol(rrect(-11, -44, 22, 40, 7), '#f4fbff', { soft: 4, inside: flat(rrect(-20, -28, 40, 40), '#ffe9b0') }) +
        vol(rrect(-12, -52, 24, 10, 3), '#3d8fe0', { soft: 3 }) +
        vol('-7 -52, -4 -64, 4 -64, 7 -52', '#ffb07a', { soft: 2, line: 2.4 }),
    ),
  ],
);

/**
 * The only one here with a `jump`: the same toddling as the walk, at 500 instead of 420.
 */
const toddler = enemy(
  {
    skin: '#d6a0b8',
    mouth: 'gums',
    shape: 'round',
    eyes: { big: 22, small: 22, lid: [0.06, 0.06], tilt: [0, 0], iris: '#3f8ad8' },
    face: (f) => dummy(f - 2, -20, '#f4493f'),
    top: {
      color: '#ffd23f',
      // The bib scales with `h`: at 40 it runs from y -38 down to a tip at -9.6, with the star at
      // -24.8.
      over: (_w, h, f) =>
        vol(
          [
            [f - 20, -h + 2],
            [f + 20, -h + 2],
            [f + 17, -h * 0.42],
            [f, -h * 0.24],
            [f - 17, -h * 0.42],
          ],
          '#ffffff',
          { soft: 4, line: 2.6, inside: fiveStar(f, -h * 0.62, 8, '#f4493f') },
        ),
    },
    legs: { color: '#fdfbff', short: true },
    w: 26,
    h: 40,
    legR: 12,
    armR: 10,
    armL: 0.86,
    wear: () => ({
      hair: cord('M2 -116Q-16 -140 6 -146Q22 -146 16 -132', '#c9824a', 4, '#5a3324', 8),
    }),
  },
  { walk: toddle(420), attack: maul(), jump: toddle(500), dead: twirl },
);

const jogger = enemy(cast.jogger, { walk: run(720), attack: maul(), dead: flop });

/** The guitar hangs on his back until he plays it. */
const played: Extra = {
  name: 'guitar',
  parent: 'torso',
  x: -14,
  y: -26,
  svg: at([0, 0, 0.86, -64], guitar()),
  over: 'torso',
  track: HIDDEN,
};

/**
 * It has no track and so shows in each clip that doesn't hide it. The attack hides it by name
 * while it brings out the other guitar; otherwise he would have two.
 */
const slung: Extra = {
  name: 'slung',
  parent: 'torso',
  x: 44,
  y: -40,
  svg: at([0, 0, 0.8, 24], guitar()),
  over: 'armB',
};

/**
 * Playing replaces nearly the whole pose of `maul`. Head, strumming arm and hip reach their far
 * points together at .12, .37, .62 and .87, which makes four beats in a loop; move one key and the
 * others must go along. Legs and feet have a single key each and stand still. As the clip has a
 * track for the hip, `enemy` doesn't pass it through `grounded`.
 */
const punk = enemy(
  cast.punk,
  {
    walk: shamble(2000),
    dead: twirl,
    attack: but(maul(1700), {
      guitar: '0 0 0 0, .25 -6, .5 0, .75 -6',
      slung: HIDDEN,
      hip: '0 0 0 0, .12 0 0 4, .25 0 0 0, .37 0 0 4, .5 0 0 0, .62 0 0 4, .75 0 0 0, .87 0 0 4',
      torso: '0 8, .25 14, .5 8, .75 14',
      head: '0 -16, .12 20, .25 -16, .37 20, .5 -16, .62 20, .75 -16, .87 20',
      jaw: '0 8 0 10, .25 4 0 6, .5 8 0 12, .75 4 0 6',
      armB: '0 94, .5 86',
      foreB: '0 20, .5 30',
      armF: '0 20, .12 44, .25 20, .37 44, .5 20, .62 44, .75 20, .87 44',
      foreF: '0 66, .5 60',
      legB: '0 24',
      footB: '0 -24',
      legF: '0 -20',
      footF: '0 16',
    }),
  },
  [slung, played],
);

/**
 * Smoke and fumes are made by the same helper under different names, as each is a part of its own.
 * `parent` and `over` come after the spread so that they win over what the helper sets.
 */
const griller = enemy(
  {
    skin: '#d6a0b8',
    eyes: { big: 16, small: 20, lid: [0.3, 0.12], iris: '#5ab52f' },
    mouth: 'saw',
    shape: 'flat',
    face: wear.moustache('#2a1f3a'),
    top: { color: '#e8503a', inside: PRINTS.hoops('#ffd0a0') },
    legs: { color: '#6a4a3a' },
    shoes: '#3a2a3a',
    belly: 10,
    w: 37,
    h: 56,
    grip: true,
    // Painted from the bottom up: glow, coals, grate, then the food. Each piece takes its colour
    // by its index, so a fourth position needs a fourth colour; the cast would keep the compiler
    // from noticing that it's missing.
    wear: () => ({
      hat: wear.bandana('#3d6fc4', '#ffffff'),
      belt:
        soft(-24, -44, 50, 26, '#ffb02e', 0.7) +
        vol('-62 -36 .2, 20 -36 .2, 12 -6, -14 4, -52 -6', '#4a4560', {
          soft: 7,
          inside: stroke('M-48 -18v8M-34 -16v8M-20 -14v8M-6 -16v8', '#ff7a2a', 6),
        }) +
        vol(rrect(-68, -42, 94, 9, 4), '#7a7f9c', { soft: 3 }) +
        [-52, -30, -8]
          .map((x, i) => bead(x, -46, 8, ['#a8502a', '#58b548', '#f4493f'][i] as `#${string}`, { line: 2.2 }))
          .join(''),
    }),
  },
  { walk: shamble(980), attack: breatheFire() },
  [
    raised(
      cord('M0 34V-60', '#e8d8c0', 3, '#3a1a2e', 6) +
        bead(0, -12, 10, '#a8502a') +
        bead(0, -29, 9, '#58b548') +
        bead(0, -46, 10, '#f4493f'),
    ),
    { ...steam('smoke', -44, -56), parent: 'torso', over: 'belt' },
    { ...steam('fumes', -14, -56, true), parent: 'torso', over: 'belt' },
  ],
);

/**
 * He runs bent forward. The head turns against the torso to keep facing ahead, and its keys come
 * .08 after those of the torso, so it follows each sway slightly late.
 */
const rugby = enemy(
  {
    skin: '#74b4cc',
    mouth: 'saw',
    shape: 'wide',
    browTilt: 6,
    top: {
      color: '#3f9a3a',
      pad: vol('-26 2, -24 -16, 0 -26, 26 -14, 26 6, 0 12', '#2f7a34', {
        soft: 6,
        inside: stroke('M-30 -4Q0 -16 30 -2', '#ffffff', 5),
      }),
      // The number is a single line that goes across and then slants down. Both it and its white
      // patch are placed by `f` and `h`; at h 62 it runs from y -43.4 to about -22.3.
      inside: (_w, h, f) =>
        flat(rrect(f - 16, -h * 0.8, 32, 34, 4), '#ffffff') +
        stroke(`M${f - 7} ${-h * 0.7}H${f + 7}L${f - 2} ${-h * 0.36}`, '#3f9a3a', 6),
    },
    legs: { color: '#fbf7ff', short: true },
    shoes: '#2a1f3a',
    w: 46,
    h: 62,
    armR: 14,
    handS: 1.15,
    grip: true,
    wear: () => ({
      hat:
        vol(
          '-50 -84 .3, -54 -112, -20 -136, 26 -134, 60 -104, 64 -52, 52 -26 .3, 34 -34, 36 -74, 10 -90, -24 -92',
          '#3f9a3a',
          { soft: 10, inside: stroke('M0 -142Q10 -110 8 -86M16 -142Q26 -110 26 -80', '#ffffff', 5) },
        ) +
        cord(
          'M34 -50Q-20 -34 -66 -44M36 -34Q-20 -16 -62 -26M-62 -84Q-72 -50 -62 -24M-28 -92Q-36 -50 -30 -22',
          '#e8ecf8',
          4,
          '#2a2f4a',
          8,
        ),
      hold: held(
        -40,
        vol('-32 0 .2, -14 -18 | 14 18, -14 18', '#b0562a', {
          soft: 7,
          inside: stroke('M-20 -24V24M20 -24V24', '#fff4e0', 5),
        }) + stroke('M-8 0H8M-5 -4V4M0 -4V4M5 -4V4', '#fff4e0', 2.6),
      ),
    }),
    hatShade: false,
  },
  {
    walk: but(shamble(900), { torso: '0 -22, .25 -14, .5 -20, .75 -12', head: '.08 20, .33 10, .58 18, .83 8' }),
    attack: charge(480),
    attack_2: bump(),
  },
);

/** Those that come close. */
export const closeEnemies = { diver, swimmer, daddy, toddler, jogger, punk, griller, rugby };
