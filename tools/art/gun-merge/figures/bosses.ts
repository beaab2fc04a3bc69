/*
 * Builds the four bosses as actors that can be animated. Each call of `enemy` takes a look, mostly
 * `cast.boss` with parts replaced, then clips by name, then extra parts that hang on the body. An
 * extra's own `track` is its movement unless a clip names that part and moves it otherwise. None
 * of them brings a `dead` clip, so `enemy` gives them all its usual fall, along with the crosses
 * and the soul.
 */
import {
  at,
  bead,
  cluster,
  cord,
  ellipse,
  flat,
  moved,
  poly,
  rrect,
  type Svg,
  scatter,
  soft,
  stroke,
  vol,
} from '../../kit/draw';
import { cast } from '../../kit/figures/cast';
import * as wear from '../../kit/figures/wear';
import { enemy } from './actor';
import { bump, but, charge, heave, heaveOnTheWay, maul, smash, stomp } from './moves';
import { raised } from './props';

/**
 * The cast's `wear` is called and only its `hold` is emptied, because the club is a part of its
 * own here, fixed to the forearm. That lets the clips turn it: it sways as he walks, while the
 * attack holds it at -188. The name `club` must be the same in the clip and in the extra.
 */
const scrapKing = enemy(
  { ...cast.boss, grip: true, wear: (turn) => ({ ...cast.boss.wear(turn), hold: '' }) },
  { walk: stomp(1800), attack: but(smash(), { club: '0 -188' }) },
  [
    {
      name: 'club',
      parent: 'foreF',
      x: 0,
      y: 64,
      svg: at([0, -40], wear.signClub(0)),
      over: 'head',
      track: '0 6, .25 12, .5 -4, .75 8',
    },
  ],
);

/**
 * Each string ends at 0 0, so several balloons share one knot, and that is the point the whole
 * bunch turns about. For 36 -120 the string leaves the balloon at 36 -100 and bends by way of 21.6
 * -48.
 */
const balloon = (x: number, y: number, color: `#${string}`): Svg =>
  stroke(`M${x} ${y + 20}Q${x * 0.6} ${y * 0.4} 0 0`, '#5a3a6a', 2.6) +
  vol(`${x} ${y - 24}, ${x + 20} ${y - 8}, ${x + 8} ${y + 20}, ${x - 8} ${y + 20}, ${x - 20} ${y - 8}`, color, {
    soft: 7,
  });

/**
 * `marks: []` takes off whatever marks the boss look has. The first attack is laid over a stomp of
 * 1000, against 1500 in the walk.
 */
const showman = enemy(
  {
    ...cast.boss,
    skin: '#b79ae4',
    mouth: 'comb',
    marks: [],
    grip: true,
    // Both halves start at 0 -30 and mirror each other in x, so a change to one belongs in the
    // other too.
    face: (f) =>
      at(
        [f, 0],
        cord('M0 -30Q-26 -40 -40 -24Q-50 -10 -38 -12M0 -30Q26 -40 40 -24Q50 -10 38 -12', '#5a3a7a', 4, '#2a1440', 11),
      ),
    top: {
      color: '#e0303f',
      pad:
        vol('-24 -8, 0 -24, 24 -8, 20 6, -20 6', '#ffc42e', { soft: 4 }) +
        stroke('M-16 6v12M-8 6v14M0 6v14M8 6v14M16 6v12', '#d9861a', 4),
      // The shirt front narrows to a point at a tenth of `h`, but the bars keep their full width
      // of 48, so the lower ones reach out over the coat. With h 100 they lie at y -66, -46 and
      // -26.
      inside: (_w, h, f) =>
        flat(
          poly([
            [f - 26, -h - 4],
            [f + 22, -h - 4],
            [f - 2, -h * 0.1],
          ]),
          '#fff8ea',
        ) + scatter('0.66, 0.46, 0.26', (k) => stroke(`M${f - 26} ${-h * k}H${f + 22}`, '#ffc42e', 5)),
    },
    legs: { color: '#fff4e0' },
    shoes: '#2a1440',
    sole: '#5a3a7a',
    cuff: '#ffc42e',
    // The brim is painted last to cover the crown's lower edge, and the bead hides the tip of the
    // top.
    wear: () => ({
      hat:
        vol('-54 -112 .2, 52 -112 .2, 44 -176 .1, -44 -176 .1', '#f4493f', {
          soft: 9,
          inside: scatter('-44, -16, 12, 40', (x) => flat(rrect(x, -190, 13, 90), '#fff4e0')),
        }) +
        vol('-60 -166 .2, 0 -216 .1, 60 -166 .2, 30 -158, 0 -164, -30 -158', '#ffc42e', {
          soft: 7,
          inside: flat(poly('-30 -150, 0 -220, -6 -150') + poly('30 -150, 0 -220, 14 -150'), '#f4493f'),
        }) +
        bead(0, -214, 9, '#58c8ff') +
        vol('-78 -104, 0 -122, 76 -102, 66 -92, 0 -104, -66 -94', '#7a3fd0', { soft: 5 }),
    }),
  },
  { walk: stomp(1500), attack: heaveOnTheWay(stomp(1000)), attack_2: heave() },
  [
    {
      name: 'balloons',
      parent: 'torso',
      x: 50,
      y: -60,
      svg:
        balloon(36, -120, '#3fa9e8') +
        balloon(84, -96, '#ffcf3f') +
        balloon(66, -150, '#58c94f') +
        balloon(112, -136, '#ff6ab0'),
      over: 'nothing',
      track: '0 -3, .25 4, .5 -3, .75 5',
    },
  ],
);

/**
 * Top and skin share one colour because the chest is bare. The `undefined` values are needed:
 * without them the boss's shoes and cuffs would come through the spread.
 */
const sumo = enemy(
  {
    ...cast.boss,
    skin: '#d6a0b8',
    mouth: 'comb',
    marks: ['plaster'],
    browTilt: 7,
    top: {
      color: '#d6a0b8',
      bare: true,
      inside: (_w, h, f) =>
        stroke(`M${f - 36} ${-h * 0.62}q18 16 34 0M${f + 8} ${-h * 0.62}q16 16 34 0`, '#9a5a7a', 4.5) +
        flat(ellipse(f - 6, -h * 0.24, 4.5, 6), '#9a5a7a'),
    },
    legs: { color: '#3b4f9a', short: true },
    shoes: undefined,
    cuff: undefined,
    w: 70,
    h: 84,
    belly: 30,
    armR: 21,
    // Twelve cords, 17 apart, run from x -104 to 83 and so cross the whole belt. The four strips
    // are one outline moved sideways, painted after the belt to hang over it.
    wear: () => ({
      hair:
        cluster(
          [
            '-54 -82 .2, -46 -112, 0 -124, 46 -110, 58 -76 .2, 30 -100, -10 -104, -36 -98',
            '-6 -118 .3, -18 -140, 0 -154, 34 -148, 40 -132, 20 -134, 14 -116 .3',
          ],
          '#2a1f4a',
          { soft: 6 },
        ) + vol(rrect(-10, -128, 24, 8, 4), '#f4493f', { soft: 2, line: 2.4 }),
      belt:
        vol('-98 -26 .3, -40 -8, 0 -4, 40 -8, 76 -26 .3, 76 0 .3, 40 18, 0 22, -50 18, -98 2 .3', '#fdf6e4', {
          soft: 8,
          inside: Array.from({ length: 12 }, (_, i) => stroke(`M${-104 + i * 17} 24q12 -20 8 -54`, '#d9c49a', 4)).join(
            '',
          ),
        }) +
        scatter('-62, -28, 6, 40', (x) =>
          vol(poly(moved('-7 12, 7 12, 7 24, 14 24, 6 44, -2 34, -9 34', x)), '#ffffff', { soft: 2.5, line: 2.6 }),
        ),
    }),
  },
  { walk: stomp(1300), attack: charge(560), attack_2: bump() },
);

/**
 * Drawn upright around the foot of its body and then turned as a whole about that point. The body
 * covers the top of the stick, and the tip covers the upper edge of the body.
 */
const rocket = (x: number, y: number, turn: number, color: `#${string}`): Svg =>
  at(
    [x, y, 1, turn],
    stroke('M0 0V46', '#8a5a3a', 5) +
      vol(rrect(-10, -52, 20, 54, 4), color, {
        soft: 5,
        inside: stroke('M-16 -8L16 -24M-16 -26L16 -42', '#fff4e0', 6),
      }) +
      vol('-14 -50 .2, 0 -80 .1, 14 -50 .2', '#ffd23f', { soft: 4 }),
  );

/**
 * `walkAttack` uses the same stomp of 1600 as the walk, so the steps keep their pace while arms,
 * head and torch get tracks of their own. The spark on the fuse turns only 180 degrees in a loop:
 * its star looks the same after half a turn, and its size ends at .8 where it began, so the loop
 * closes without a jump.
 */
const fireworker = enemy(
  {
    ...cast.boss,
    skin: '#6fc4b4',
    mouth: 'bite',
    marks: ['bruise'],
    beard: wear.fullBeard('#7a3a24'),
    grip: true,
    eyes: { big: 20, small: 16, lid: [0.1, 0.06], tilt: [0.1, -0.1], iris: '#ff7a2a' },
    top: {
      color: '#d8323f',
      // The bars follow `f` and `h`, but the four dots stand at fixed places, each with its own
      // radius as the third number.
      inside: (_w, h, f) =>
        stroke(`M${f} ${-h}V10`, '#ffc42e', 7) +
        scatter('0.75, 0.5, 0.25', (k) => stroke(`M${f - 14} ${-h * k}H${f + 14}`, '#ffc42e', 5)) +
        scatter('-44 -50 9, 34 -62 8, 44 -24 9, -30 -16 8', (x, y, r) => flat(ellipse(x, y, r), '#ffc42e')),
    },
    legs: { color: '#3b2f4a' },
    shoes: '#5a2f2a',
    cuff: '#ffc42e',
    // The hat's cord ends at 26 -172, and the extra called `fuse` burns at 30 -172 on the same
    // head. Move one and the other has to follow.
    wear: () => ({
      back: rocket(46, -92, 24, '#3d8fe0') + rocket(74, -70, 42, '#e8488a') + rocket(14, -104, 8, '#58b548'),
      hat:
        vol('-50 -106 .3, -46 -142, 0 -154, 46 -140, 54 -104 .3, 0 -114', '#f24a3a', {
          soft: 9,
          inside: stroke('M-60 -118Q0 -130 60 -116', '#ffc42e', 8),
        }) + cord('M4 -150Q8 -172 26 -172', '#c98f57', 4, '#3a1a2a', 8),
    }),
  },
  {
    walk: stomp(1600),
    attack: maul(),
    walkAttack: but(stomp(1600), {
      armB: '0 120, .25 140, .5 120, .75 140',
      foreB: '0 30, .5 20',
      raised: '0 -150, .5 -160',
      head: '0 -14, .5 -6',
    }),
  },
  [
    raised(
      at(
        [0, 0, 1.6],
        cord('M0 14V-36', '#a8683a', 6, '#3a1a2e', 10) +
          soft(0, -46, 26, 28, '#ffb02e', 0.9) +
          flat('0 -30, -12 -42, -4 -56, 0 -70 .1, 8 -54, 12 -42', '#ff7a2a') +
          flat('0 -32, -6 -42, 0 -56 .1, 6 -42', '#fff2a0'),
      ),
      { y: 64 },
    ),
    {
      name: 'fuse',
      parent: 'head',
      x: 30,
      y: -172,
      svg:
        soft(0, 0, 26, 26, '#ffe66a', 0.95) +
        flat('M0 -18L4 -5L18 0L5 4L0 18L-4 5L-18 0L-5 -4Z', '#ffb02e') +
        flat(ellipse(0, 0, 6), '#ffffff'),
      over: 'hat',
      track:
        '0 0 0 0 .8 .8, .15 40 0 0 1.2 1.2, .3 80 0 0 .7 .7, .5 120 0 0 1.1 1.1, .7 150 0 0 .8 .8, .85 170 0 0 1.2 1.2, 1 180 0 0 .8 .8',
    },
  ],
);

/** They are drawn larger than all others, and sharper. */
export const bosses = { 'scrap-king': scrapKing, showman, sumo, fireworker };
