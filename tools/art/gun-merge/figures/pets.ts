/*
 * Draws the pets and pairs them with their clips; the table at the end is what leaves here.
 * Four-legged ones go through pet, which turns a look into a puppet, and share onFours for idle
 * and walk, so that only the attack differs. The penguin and the bomb are put together bone by
 * bone with puppet. Tracks are tied to parts by bone name, so a bone and its tracks must be
 * renamed together. Parts are listed from back to front.
 */
import { at, bead, type Color, cord, ellipse, flat, flip, rrect, type Svg, soft, stroke, vol } from '../../kit/draw';
import { brightEye } from '../../kit/figures/bright-eye';
import { clip } from '../../kit/figures/clips';
import { extended, sized } from '../../kit/figures/extras';
import type { Actor } from '../../kit/figures/figure-file';
import { slice } from '../../kit/figures/hats';
import { type Puppet, puppet } from '../../kit/figures/parts';
import { pets as cast, type PetLook, pet } from '../../kit/figures/pet';
import type { Clips } from './actor';

// Pets look to the right.

const onFours = (attack: Clips[string]): Clips => ({
  idle: clip<string>(
    1300,
    {
      torso: '0 0, .5 0 0 1.5 1.02 .97',
      head: '0 -2, .3 4, .6 -1, .8 5',
      tail: '0 -10, .17 16, .34 -10, .5 16, .67 -10, .84 16',
    },
    { loop: true },
  ),
  walk: clip<string>(
    440,
    {
      hip: '0 0 0 0, .25 0 0 -7, .5 0 0 0, .75 0 0 -7',
      torso: '0 -5, .25 2, .5 -5, .75 2',
      head: '.08 7, .33 -3, .58 7, .83 -3',
      tail: '0 -16, .25 14, .5 -16, .75 14',
      legBL: '0 38, .5 -38',
      legFR: '0 38, .5 -38',
      legBR: '0 -38, .5 38',
      legFL: '0 -38, .5 38',
      wing: '0 -20, .25 20, .5 -20, .75 20',
    },
    { loop: true },
  ),
  attack,
});

/** A leap at the leg of a trouser, once a second. */
const bite = clip<string>(
  1000,
  {
    hip: '0 0 26 -8, .1 0 22 0, .3 0 0 0, .7 0 -10 2, .86 -14 0 -24',
    torso: '0 12, .1 14, .3 0, .72 -10, .88 -18',
    head: '0 18, .08 -12, .16 18, .24 -10, .36 0, .74 -14, .92 -22',
    tail: '0 30, .15 -20, .3 20, .5 -14, .7 20, .88 40',
    legFL: '0 -50, .12 -10, .3 0, .86 -70',
    legFR: '0 -60, .12 -10, .3 0, .86 -80',
    legBL: '0 50, .12 10, .3 0, .86 60',
    legBR: '0 60, .12 10, .3 0, .86 70',
  },
  { loop: true },
);

/** It winds up, and lets go after 300 ms. */
const toss = clip<string>(700, {
  hip: '0 0 0 0, .3 0 -8 3, .43 0 10 -10, .7 0 0 0, 1 0',
  torso: '0 0, .3 -16, .43 14, .6 10, 1 0',
  head: '0 0, .3 -20, .43 22, .65 6, 1 0',
  tail: '0 -8, .3 -30, .45 40, .7 -8, 1 -8',
  legFL: '0 0, .3 -30, .43 40, .7 0, 1 0',
  legFR: '0 0, .3 -100, .43 -40, .7 0, 1 0',
  wing: '0 0, .3 -40, .45 40, 1 0',
  wingB: '0 0, .3 -60, .45 60, 1 0',
});

/**
 * Without a second argument the pet bites, in a looping clip of 1000 ms. A thrower passes toss,
 * which is not looped and lets go at .43 of 700 ms, about 300.
 */
const beast = (look: PetLook, attack = bite): Actor => ({ puppet: pet(look), clips: onFours(attack) });

/** A slice of toast for a dog who is named after bread. */
const toast = at([-2, -72, 0.62, -8], slice);

/**
 * The glow hangs on the tail and swings with it. Its own track takes it from .8 of its size to
 * 1.15 at mid-round, brightening as it grows.
 */
const fox = extended(beast(cast.fox), [
  {
    name: 'lamp',
    parent: 'tail',
    x: -36,
    y: -44,
    svg: soft(0, 0, 44, 44, '#ffe66a', 0.75),
    over: 'tail',
    track: '0 0 0 0 .8 .8 .7, .5 0 0 0 1.15 1.15 1',
  },
]);
/**
 * The spread has to come first: the four colours after it replace those of the panda.
 */
const raccoon = beast({ ...cast.panda, fur: '#b0aac6', belly: '#f7f4ff', mask: '#4d4668', rings: '#4d4668' }, toss);
const corgi = beast({ fur: '#f0a050', ear: 'point', inEar: '#ffb8a8', blaze: true, scarf: '#f4493f', hat: toast });

const BLUE: Color = '#3d5fb8';

function penguin(): Puppet<string> {
  const foot = vol('-10 -4, 8 -4, 24 6, 20 12 .4, -8 12 .4', '#ff9a2e', { soft: 3 });
  const wing = vol('-9 -6, 8 -8, 14 20, 4 44, -8 40, -14 18', BLUE, { soft: 5 });
  const body = vol('0 -58, 30 -40, 38 0, 24 30, 0 36, -26 30, -38 0, -28 -40', BLUE, {
    soft: 10,
    inside: flat('12 -50, 40 -30, 44 10, 20 40, -6 30, -14 0, -6 -34', '#ffffff'),
  });
  // A box on the back: it spans x = -52 to -26 while the body begins at -38, so its inner edge
  // disappears behind the body.
  const chest =
    vol(rrect(-52, -36, 26, 44, 6), '#e8f4ff', { soft: 5 }) +
    stroke('M-52 -18H-28', '#8ab0d8', 3) +
    stroke('M-34 -30V-24M-34 -10V-2', '#4a6aa8', 4);
  // Later pieces cover earlier ones: the cap lies over the top of the head, and the scarf comes
  // last to hide the join with the body. The right eye is a little smaller, which turns the face
  // to the right.
  const head =
    vol('0 -60, 34 -50, 46 -22, 34 4, 4 10, -28 4, -42 -22, -32 -50', BLUE, {
      soft: 11,
      inside: flat('8 -44, 26 -52, 50 -34, 50 0, 10 14, -16 2, -20 -26, -8 -46', '#ffffff'),
    }) +
    brightEye(-4, -24, 8.5, 11, '#3d8fe0', '#24204a', 0.2) +
    brightEye(28, -24, 7.5, 10.5, '#3d8fe0', '#24204a', 0.2) +
    vol('4 -12, 16 -17, 34 -10, 18 0', '#ff9a2e', { soft: 3, line: 2.4 }) +
    soft(-14, -8, 9, 6, '#ff5a6a', 0.5) +
    cap() +
    vol('-32 2 .3, 4 14, 38 0 .3, 32 18, 4 26, -28 18', '#ff5a4a', { soft: 4 });
  // The fridge has its own name but uses the torso bone, so it moves with the body; it is listed
  // first to be painted behind it. The legs sit 22 below the hip and the soles 12 below that,
  // which makes the 34 given to puppet.
  const whole = puppet<string>(34, [
    { bone: 'wingB', parent: 'torso', x: 26, y: -30, svg: wing },
    { bone: 'legBR', parent: 'hip', x: 14, y: 22, svg: foot },
    { bone: 'legBL', parent: 'hip', x: -12, y: 22, svg: foot },
    { name: 'fridge', bone: 'torso', parent: 'hip', x: 0, y: -6, svg: chest },
    { bone: 'torso', parent: 'hip', x: 0, y: -6, svg: body },
    { bone: 'head', parent: 'torso', x: 4, y: -46, svg: head },
    { bone: 'wing', parent: 'torso', x: -18, y: -32, svg: wing },
  ]);
  return sized(whole, 0.84);
}

/**
 * Drawn in the coordinates of the head. As a const it exists only once this line has run; penguin
 * may name it further up because it is first called in the table at the end.
 */
const cap = (): Svg =>
  vol('-36 -42 .3, -30 -68, 0 -80, 32 -68, 38 -42 .3, 0 -50', '#58c8ff', {
    soft: 7,
    inside: stroke('M-20 -46Q-18 -66 -4 -80M20 -46Q20 -66 6 -80', '#2a8ad0', 3),
  }) +
  vol('-40 -42 .4, 0 -54, 42 -42 .4, 40 -30 .4, 0 -42, -38 -30 .4', '#ffffff', { soft: 4 }) +
  bead(1, -82, 9, '#ffffff');

/**
 * The walk rocks from side to side: the hip leans -9, then 9, and the head turns 7 the other way
 * to stay nearly upright. legBL is lifted by 9 at 0 and legBR at .5, with the body rising 4 in
 * between.
 */
const waddle: Clips = {
  idle: clip<string>(
    1300,
    { torso: '0 0 0 0 1 1, .5 0 0 1 1.03 .97', head: '0 -3, .5 4', wing: '0 8, .5 22', wingB: '0 -8, .5 -22' },
    { loop: true },
  ),
  walk: clip<string>(
    460,
    {
      hip: '0 -9, .25 0 0 -4, .5 9, .75 0 0 -4',
      head: '0 7, .5 -7',
      wing: '0 34, .25 14, .5 34, .75 14',
      wingB: '0 -34, .25 -14, .5 -34, .75 -14',
      legBL: '0 0 0 -9, .25 -20, .5 0 0 0, .75 20',
      legBR: '0 0 0 0, .25 20, .5 0 0 -9, .75 -20',
    },
    { loop: true },
  ),
  attack: toss,
};

const GREEN: Color = '#5ac24a';

/**
 * The first horn and the three spikes are painted before the skull, so that it covers their bases;
 * the scarf comes last. The spikes start 18 apart, at y = -46, -28 and -10.
 */
const dragonHead = (): Svg =>
  vol('-14 -52 .3, -44 -72, -66 -68 .1, -50 -52, -34 -36 .3', '#fff0c8', {
    soft: 4,
    inside: stroke('M-30 -70L-22 -44M-44 -74L-34 -46', '#d9b070', 4),
  }) +
  [-40, -44, -36]
    .map((x, i) =>
      vol(
        [
          [x + 6, -46 + i * 18, 0.3],
          [x - 18, -40 + i * 18, 0.1],
          [x + 6, -30 + i * 18, 0.3],
        ],
        '#ffb02e',
        { soft: 3, line: 2.6 },
      ),
    )
    .join('') +
  vol('-2 -62, 28 -56, 42 -36, 62 -28, 66 -10, 52 2, 20 8, -14 6, -38 -6, -42 -32, -28 -54', GREEN, {
    soft: 11,
    inside: flat('-30 0, 0 -4, 34 -12, 70 -16, 70 10, 20 20, -20 16', '#ffeaa0'),
  }) +
  stroke('M8 -6Q34 2 58 -12', '#24501f', 3.4) +
  vol('26 -3 .2, 36 -4 .2, 32 7', '#ffffff', { soft: 2, line: 2 }) +
  vol('44 -6 .2, 53 -10 .2, 51 1', '#ffffff', { soft: 2, line: 2 }) +
  flat(ellipse(56, -24, 2.6, 3.6) + ellipse(47, -26, 2.4, 3.4), '#24501f') +
  brightEye(-10, -34, 9.5, 12, '#e8502a', '#24401f', 0.2) +
  brightEye(24, -36, 8.5, 11.5, '#e8502a', '#24401f', 0.2) +
  vol('-16 -60 .3, -10 -80 .1, 2 -62 .3', '#fff0c8', { soft: 3, line: 2.6 }) +
  soft(-22, -16, 9, 6, '#ff5a4a', 0.55) +
  vol('-30 2 .3, 0 12, 32 4 .3, 26 20, 2 26, -24 18', '#f4493f', { soft: 4 });

/** A small green one who has eaten too much chilli. */
function dragon(): Actor {
  const figure = pet({ fur: GREEN, belly: '#ffeaa0', paw: '#3a9a3a' });
  const tail =
    vol('8 4, -14 8, -40 2, -56 -22, -54 -44, -46 -44 .3, -38 -26, -22 -14, 6 -10', GREEN, { soft: 6 }) +
    vol('-52 -38 .3, -74 -48 .1, -58 -56, -52 -76 .1, -42 -58, -26 -56 .1, -42 -40 .3', '#ffb02e', { soft: 4 });
  // Swaps only the drawings of tail and head, looked up by part name; the other parts keep theirs.
  // Bones, places and order stay as pet made them, so the shared clips still fit.
  const own: Readonly<Record<string, Svg>> = { tail, head: dragonHead() };
  const parts = figure.parts.map((part) => ({ ...part, svg: own[part.name] ?? part.svg }));
  const wing = vol('6 6 .3, -8 -22, -34 -48 .1, -36 -26, -54 -24 .1, -40 -8, -46 8 .1, -18 8', '#ffb02e', {
    soft: 5,
    inside: stroke('M2 2L-32 -42M0 4L-48 -20M0 6L-40 6', '#d9721a', 3),
  });
  return extended({ puppet: { ...figure, parts }, clips: onFours(toss) }, [
    { name: 'wing', parent: 'torso', x: -8, y: -16, svg: wing, over: 'torso', track: '0 -14, .25 16, .5 -14, .75 16' },
  ]);
}

/** Only its paws are ever seen: they push the bomb out of the ground. */
function bomb(): Actor {
  const clod = (x: number, y: number, r: number): Svg => bead(x, y, r, '#a8713f', { line: 2.4 });
  const ball =
    vol(ellipse(0, -30, 33, 32), '#4a4f74', {
      soft: 11,
      inside: flat('-40 -18, 0 -10, 40 -18, 40 -6, 0 2, -40 -6', '#f4493f'),
    }) +
    vol(rrect(-10, -70, 20, 14, 4), '#8f95bd', { soft: 3 }) +
    brightEye(-11, -32, 8, 9.5, '#ffb02e', '#24102c', 0.15) +
    brightEye(14, -32, 8, 9.5, '#ffb02e', '#24102c', 0.15) +
    stroke('M-24 -44L-6 -40M28 -44L10 -40', '#24102c', 5) +
    cord('M2 -70Q4 -84 18 -84', '#e8c08a', 4, '#3a1a2e', 8);
  // Centred on 0 0, so it turns and swells about its own middle. It hangs on the ball at 20 -84,
  // beside the fuse's end at 18 -84, and rides along when the ball is squashed.
  const spark =
    soft(0, 0, 24, 24, '#ffe66a', 0.95) +
    flat('M0 -15L3 -4L15 0L4 3L0 15L-3 4L-15 0L-4 -3Z', '#ff9a1f') +
    flat(ellipse(0, 0, 5), '#ffffff');
  const paw =
    vol('-13 -4, -8 -16 | 8 8, -8 8', '#8a5a4a', { soft: 4 }) + stroke('M-6 -14V-20M0 -15V-22M6 -14V-20', '#fff0e0', 4);
  // The clods vary by index, not by chance, so the drawing comes out the same every time: here the
  // radii are 9, 10, 11, 9 and the heights -4, 0, -4, 0.
  const hole =
    flat(ellipse(0, 0, 40, 14), '#3a2038') +
    [-40, -26, 30, 42].map((x, i) => clod(x, -4 + (i % 2) * 4, 9 + (i % 3))).join('');
  const heap = [-34, -18, 0, 18, 34].map((x, i) => clod(x, 8 + (i % 2) * 3, 9 + ((i * 2) % 3))).join('');
  // Keys are fractions of the clip, so the same flicker has a key every 140 ms in idle and every
  // 300 ms in show.
  const lit = '0 0 0 0 .8 .8, .2 50 0 0 1.2 1.2, .4 90 0 0 .7 .7, .6 130 0 0 1.15 1.15, .8 160 0 0 .8 .8';
  // The ball rises between the hole behind it and the heap in front. In show it stays invisible
  // until .24 of 1500 ms, that is 360 ms, while the ground opens, and leaps highest at .62, 930
  // ms. Its last key is the pose in which idle begins, so idle can follow without a jump. The paws
  // are sunk and invisible on both sides of that change.
  return {
    puppet: puppet<string>(0, [
      { bone: 'hole', x: 0, y: 0, svg: hole },
      { bone: 'ball', x: 0, y: 4, svg: ball },
      { bone: 'spark', parent: 'ball', x: 20, y: -84, svg: spark },
      { bone: 'pawL', x: -24, y: 2, svg: paw },
      { bone: 'pawR', x: 26, y: 2, svg: flip(paw) },
      { bone: 'heap', x: 0, y: 0, svg: heap },
    ]),
    clips: {
      idle: clip<string>(
        700,
        {
          ball: '0 0 0 0 1 1, .25 -3 0 0 1.05 .95, .5 0 0 0 1 1, .75 3 0 0 1.05 .95',
          spark: lit,
          pawL: '0 0 0 24 1 1 0',
          pawR: '0 0 0 24 1 1 0',
        },
        { loop: true },
      ),
      show: clip<string>(1500, {
        hole: '0 0 0 0 .1 .1 0, .12 0 0 0 .8 .8 1, .2 0 0 0 1.1 1.1, .3 0 0 0 1 1',
        heap: '0 0 0 0 .1 .1 0, .12 0 0 -8 .9 .9 1, .2 0 0 -12 1.1 1.1, .3 0, .55 0 0 -4, .62 0',
        ball: '0 0 0 40 .5 .1 0, .24 0 0 40 .6 .2 0, .26 0 0 34 .7 .3 1, .5 -6 0 12 .9 .8, .62 8 0 -26 1.05 1.15, .74 -4 0 4 1.12 .86, .84 2 0 0 .97 1.04, 1 0',
        spark: lit,
        pawL: '0 0 0 24 1 1 0, .24 0 0 24 1 1 0, .3 -10 0 -4, .5 -20 2 -16, .62 -40 4 -22, .74 10 -8 0, .84 0 0 26, .9 0 0 26 1 1 0, 1 0 0 26 1 1 0',
        pawR: '0 0 0 24 1 1 0, .24 0 0 24 1 1 0, .3 10 0 -4, .5 20 -2 -16, .62 40 -4 -22, .74 -10 8 0, .84 0 0 26, .9 0 0 26 1 1 0, 1 0 0 26 1 1 0',
      }),
    },
  };
}

/** By the names of the table, in its order. */
export const pets = {
  fox,
  raccoon,
  corgi,
  penguin: { puppet: penguin(), clips: waddle } as Actor,
  'mole-bomb': bomb(),
  dragon: dragon(),
};
