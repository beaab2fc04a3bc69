/*
 * Defines eight enemies, each by one call of enemy with a look, a set of clips and a list of extra
 * pieces. The look holds colours, measures and clothes. The clips start from shared movements, and
 * but replaces single tracks in them by the name of the bone. The extra pieces are bones of their
 * own, such as a parcel, a plane or a propeller, and a clip can move them through a track with the
 * same name. Renaming such a piece therefore means renaming its tracks as well.
 */
import { at, bead, cluster, cord, ellipse, flat, poly, rrect, scatter, stroke, vol } from '../../kit/draw';
import { cast } from '../../kit/figures/cast';
import { PRINTS } from '../../kit/figures/prints';
import * as wear from '../../kit/figures/wear';
import { enemy } from './actor';
import { flop, squash, twirl } from './falls';
import { bowl, but, fly, heave, heaveOnTheWay, maul, pitch, shamble } from './moves';
import { ballOf, child, held, missile, mitt, parcel, passenger, raised, steam, THROWN, toyPlane } from './props';

/**
 * In the attack the hip sinks by 24 from 0.3 to 0.6 and stays there until 0.9, and the legs fold
 * and unfold at the same times. These tracks belong together: a new time or depth in one needs the
 * same change in the others, or the feet leave their place. The arms and legs end on the values
 * they began with, so the movement can start again without a jump. For the parcel, the track
 * stands after the spread and so wins over any that missile returns.
 */
const courier = enemy(
  cast.courier,
  {
    walk: but(shamble(680), { armF: '0 34, .5 42', foreF: '0 54, .5 46' }),
    attack: but(shamble(2000), {
      hip: '0 0 0 0, .3 0 0 6, .6 0 0 24, .9 0 0 24, 1 0',
      torso: '0 -6, .3 -10, .6 -42, .9 -40, 1 -12',
      head: '0 4, .3 14, .6 22, .9 10, 1 4',
      armF: '0 34, .3 50, .6 66, .9 60, 1 34',
      foreF: '0 54, .6 10, .9 6, 1 54',
      legB: '0 10, .6 60, .9 60, 1 10',
      footB: '0 -10, .6 -76, .9 -76, 1 -10',
      legF: '0 -10, .6 34, .9 34, 1 -10',
      footF: '0 10, .6 -80, .9 -80, 1 10',
    }),
    dead: squash,
  },
  [{ ...missile('parcel', parcel(1.15), 46), track: '0 -88' }],
);

/**
 * The name 'ball' in the list of pieces and the key ball in the attack must stay the same, because
 * that is how THROWN reaches the ball. In the walk the front arm only swings between 10 and 40
 * degrees.
 */
const bowler = enemy(
  {
    skin: '#6fc4b4',
    mouth: 'comb',
    shape: 'wide',
    nose: 'hook',
    grip: true,
    eyes: { big: 17, small: 17, lid: [0.44, 0.4], tilt: [0, 0], iris: '#e8488a' },
    top: {
      color: '#e8488a',
      // The pieces are placed from f and h, so they follow when the measures change. The light
      // panel starts at -h - 6 and is h + 20 high, so its lower edge is at 14 whatever h is.
      inside: (_w, h, f) =>
        flat(rrect(f + 14, -h - 6, 60, h + 20), '#fff4e0') +
        stroke(`M${f} ${-h}V8`, '#fff4e0', 4) +
        flat(ellipse(f - 14, -h * 0.55, 7, 4.5), '#ffd23f'),
    },
    legs: { color: '#3b3560' },
    shoes: '#f4493f',
    sole: '#ffffff',
    lace: '#ffd23f',
    w: 33,
    belly: 8,
    // Clothes here are drawn with fixed numbers and take no measures, unlike the pieces of the
    // top. Whoever changes the size of the body or the head has to check them by eye.
    wear: () => ({
      hair: cluster(
        [
          '50 -62 .3, 58 -90, 44 -112, 20 -112, 36 -88, 40 -64',
          '48 -104, 10 -118, -40 -112, -66 -124, -70 -142, -44 -156, -4 -152, 36 -136',
          '-46 -110, -70 -122, -74 -136, -58 -146, -40 -136, -46 -126, -30 -118',
        ],
        '#3a2a66',
        { soft: 8 },
      ),
    }),
  },
  {
    walk: but(shamble(1150), { armF: '0 10, .5 40', foreF: '0 20, .5 26' }),
    attack: but(bowl(), { ball: THROWN }),
    dead: flop,
  },
  [missile('ball', ballOf(25, '#6a4ae0'), 54)],
);

/**
 * The plane's track is an offset from its place at 62, -104 on the torso. It flies to -100, which
 * is x = -38, and turns round on the spot between 0.12 and 0.2 as the first stretch goes from 1 to
 * -1. Then it crosses to 70, which is x = 132, and turns back between 0.66 and 0.74. Both ends of
 * a turn must keep the same position, or the plane would slide while it flips. The arms hardly
 * move meanwhile, because they hold the controls.
 */
const modeller = enemy(
  {
    skin: '#92a8ee',
    mouth: 'tusks',
    shape: 'egg',
    face: wear.moustache('#c9853a'),
    grip: true,
    eyes: { big: 16, small: 16, lid: [0.16, 0.1], iris: '#5ab52f' },
    w: 34,
    h: 52,
    belly: 11,
    top: {
      color: '#b0743a',
      inside: PRINTS.zip('#ffe0a0'),
      // Three tufts of fur along the upper edge, half a width apart so that they overlap. With w =
      // 34 the centres are 17 apart, and the left one ends at -5 where the middle one begins at
      // -13.
      over: (w, h) =>
        cluster(
          [ellipse(-w * 0.5, -h + 4, 12, 9), ellipse(0, -h + 2, 13, 9), ellipse(w * 0.5, -h + 4, 12, 9)],
          '#fff0d0',
          { soft: 4, seam: 0 },
        ),
    },
    legs: { color: '#5a6a4a' },
    shoes: '#4a3328',
    wear: () => ({
      hair: vol(
        '-54 -86 .3, -50 -114, -20 -134, 20 -134, 50 -112, 62 -70, 66 -30, 48 -18, 38 -44, 36 -78, 0 -98, -30 -96',
        '#9a5a2c',
        { soft: 9, inside: stroke('M0 -140V-90M30 -136Q44 -90 50 -30', '#6a3a1c', 3) },
      ),
      hat: wear.goggles(),
    }),
  },
  {
    walk: but(shamble(980), { armF: '0 44, .5 50', foreF: '0 34, .5 28', armB: '0 62, .5 56', foreB: '0 34, .5 40' }),
    attack: maul(),
    dead: squash,
    walkAttack: but(shamble(980), {
      armF: '0 44, .25 52, .5 44, .75 52',
      foreF: '0 34, .25 26, .5 34, .75 26',
      armB: '0 62',
      foreB: '0 40',
      head: '0 -12, .5 -4',
      plane:
        '0 -10 -70 -60, .12 0 -100 -66, .2 0 -100 -66 -1 1, .32 8 -40 -70 -1 1, .55 -8 60 -64 -1 1, .66 0 70 -60 -1 1, .74 0 70 -60 1 1, .88 6 0 -66',
    }),
  },
  [
    raised(
      vol(rrect(-20, -20, 40, 24, 6), '#4a4f74', { soft: 4 }) +
        bead(-9, -9, 4.6, '#f4493f', { line: 2 }) +
        bead(8, -9, 4.6, '#ffd23f', { line: 2 }) +
        cord('M-12 -20L-26 -64', '#dfe6f5', 2.6, '#3a1a3e', 6) +
        bead(-26, -66, 5, '#f4493f', { line: 2 }),
    ),
    { name: 'plane', parent: 'torso', x: 62, y: -104, svg: toyPlane(), over: 'nothing', track: '0 -8, .5 -4 0 -3' },
  ],
);

/**
 * The attack is built from a shamble of its own, slightly slower than the one for walking, so a
 * change to the walk does not reach the attack.
 */
const teacher = enemy(
  {
    skin: '#74b4cc',
    mouth: 'buck',
    shape: 'round',
    face: wear.glasses('#f4493f'),
    eyes: { big: 18, small: 18, lid: [0.1, 0.1], tilt: [-0.3, 0.3], iris: '#a35cf0' },
    h: 68,
    top: {
      color: '#ffb84a',
      // An apron whose neck follows f, while its sides follow w and its waist h; the hem stays at
      // 10. The three hand prints take their colour by number from a list of three. A fourth print
      // needs a fourth colour, since the exclamation mark only quiets the compiler and the colour
      // would be undefined.
      over: (w, h, f) =>
        vol(
          [
            [f - 20, -h + 6, 0.3],
            [f + 20, -h + 6, 0.3],
            [w + 2, -h * 0.4, 0.4],
            [w + 3, 10, 0.3],
            [-w - 6, 10, 0.3],
            [-w - 6, -h * 0.4, 0.4],
          ],
          '#fff8ee',
          {
            soft: 6,
            inside: scatter('-20 -30 0, 12 -22 1, -8 -4 2', (x, y, i) =>
              at(
                [x, y, 0.6],
                flat(
                  ellipse(0, 4, 9, 8) +
                    rrect(-10, -14, 5, 16, 2) +
                    rrect(-4, -17, 5, 16, 2) +
                    rrect(2, -16, 5, 16, 2) +
                    rrect(8, -6, 9, 5, 2),
                  ['#f4493f', '#3d8fe0', '#58b548'][i]!,
                ),
              ),
            ),
          },
        ),
    },
    legs: { color: '#7a5fd0' },
    shoes: '#e8488a',
    w: 32,
    // The child is painted before the carrier, so the carrier's cloth, which begins at about -64,
    // covers the lower part of the child, whose place is at -84.
    wear: () => ({
      hair: wear.bun('#a8502a'),
      back:
        child(70, -84, 0.46, '#d6a0b8', '#ffb02e') +
        vol('24 -64 .4, 60 -62, 98 -52 .4, 92 -12, 58 2, 24 -10', '#7a5fd0', {
          soft: 6,
          inside: stroke('M20 -34H110', '#ffd23f', 6),
        }),
    }),
    grip: true,
  },
  { walk: shamble(980), attack: heaveOnTheWay(shamble(1000)), dead: twirl },
  [
    raised(
      cord('M0 4V-22', '#a8683a', 8, '#3a1a2e', 13) +
        vol('-22 -24 .2, -14 -48, 0 -58 |', '#ffc42e', { soft: 5 }) +
        bead(0, -20, 6, '#d9861a'),
    ),
  ],
);

/**
 * The ball is a piece of its own because the attack has to move it apart from the hand, through
 * the key ball. Its seams are part of the same drawing and so travel with it.
 */
const pitcher = enemy(
  {
    skin: '#b79ae4',
    mouth: 'tongue',
    shape: 'long',
    eyes: { big: 20, small: 14, lid: [0.1, 0.3], iris: '#5ab52f' },
    w: 27,
    h: 72,
    top: {
      color: '#fbf7ff',
      sleeve: '#3d8fe0',
      // Five stripes, 12 apart, from -24 to 24. With w = 27 the outer ones stay 3 inside the edge;
      // a wider body would need more of them.
      inside: (_w, h) => [-24, -12, 0, 12, 24].map((x) => stroke(`M${x} ${-h}V8`, '#7aa8e8', 3)).join(''),
    },
    legs: { color: '#fbf7ff' },
    shoes: '#f4493f',
    // The mitt has no track here, so it can belong to the clothes and simply go along with the
    // hand.
    wear: () => ({
      hat: wear.cap('#3d8fe0', '#ffffff'),
      holdB: held(0, mitt()),
    }),
  },
  { walk: but(shamble(1100), { armF: '0 6, .5 30', foreF: '0 30, .5 40' }), attack: but(pitch(), { ball: THROWN }) },
  [missile('ball', bead(0, 0, 14, '#fff8ea') + stroke('M-7 -8Q-1 0 -7 8M7 -8Q1 0 7 8', '#f4493f', 2.4), 56)],
);

/**
 * The rider hangs on the forearm, and its angle cancels that of the arm to keep it upright. At 0.2
 * of attack_2 the arm is at 106, the forearm at 0 and the rider at -106; in the rest pose 172 and
 * 8 stand against -176. Change the arm and the rider must change too. The throw is a quick swap:
 * visible at 0.199, invisible at 0.2. It shrinks unseen, reappears small at 0.51 and springs to
 * 1.15 before it settles, as if a new one had popped up.
 */
const strongman = enemy(
  {
    skin: '#92a8ee',
    mouth: 'gape',
    eyes: { big: 17, small: 15, lid: [0.36, 0.3], iris: '#3f8ad8' },
    shape: 'wide',
    face: wear.moustache('#2a1f3a'),
    top: {
      color: '#f4493f',
      bare: true,
      // The triangle bares one shoulder by painting skin over the shirt, so its colour has to be
      // changed together with skin. Its corners go 4 and 12 beyond the measures, which leaves no
      // rim of red at the edge.
      inside: (w, h, f) =>
        flat(
          poly([
            [f - 4, -h - 4],
            [w + 12, -h - 4],
            [w + 12, -h * 0.4],
          ]),
          '#92a8ee',
        ) + PRINTS.hoops('#fff4e0')(w, h),
    },
    legs: { color: '#f4493f', short: true },
    shoes: '#3b2f66',
    cuff: '#8a5a3a',
    w: 52,
    h: 76,
    headS: 0.9,
    belly: 4,
    armR: 19,
    armL: 1.1,
    handS: 1.3,
    legR: 15,
    // The belt runs from -56 to 52 and so fits w = 52 with 4 to spare on one side. It is a fixed
    // drawing and does not widen with the body.
    wear: () => ({
      hair: stroke('M0 -116Q-14 -134 4 -138Q18 -136 12 -126', '#2a1f3a', 7),
      belt: vol(rrect(-56, -14, 108, 18, 6), '#8a5a3a', { soft: 4 }) + bead(-10, -5, 12, '#ffd23f'),
    }),
  },
  {
    walk: but(shamble(1150), { armB: '0 168, .5 176', foreB: '0 10, .5 4', armF: '0 -6, .5 24', foreF: '0 40, .5 30' }),
    attack_2: but(heave(), {
      armB: '0 172, .06 160, .12 196, .17 206, .2 106, .26 64, .45 172, 1 172',
      foreB: '0 8, .2 0, .45 8, 1 8',
      rider:
        '0 -176, .199 -106 0 0 1 1 1, .2 0 0 0 1 1 0, .5 -176 0 0 .2 .2 0, .51 -176 0 0 .2 .2 1, .58 -176 0 0 1.15 1.15, .63 -176',
    }),
    attack: maul(),
    dead: flop,
  },
  [
    {
      name: 'rider',
      parent: 'foreB',
      x: 0,
      y: 50,
      svg: passenger('#d6a0b8', '#ffb02e', '#3d8fe0'),
      over: 'foreB',
      track: '0 -176, .25 -170, .5 -178, .75 -184',
    },
  ],
);

/**
 * The two plumes of steam are separate pieces, placed at -170 and -176 to rise from the pot on the
 * head. They don't know where the pot is, so moving the hat means moving them by the same amount.
 */
const hotpot = enemy(
  {
    skin: '#c89ad6',
    mouth: 'tusks',
    shape: 'round',
    marks: ['bruise'],
    top: { color: '#e8493f', inside: PRINTS.sash('#ffd042') },
    legs: { color: '#3b2f4a' },
    shoes: '#ffd042',
    eyes: { big: 15, small: 19, lid: [0.2, 0.06], iris: '#f4302f' },
    belly: 16,
    w: 37,
    h: 54,
    grip: true,
    // The order builds the pot from below: stand, handles, body, rim, broth, food, chimney. The
    // broth is 60 wide to each side on a rim of 70, so a ring of 10 stays visible there. The food
    // must come after the broth to float on it, and the chimney last, so that it stands in front
    // of the rim.
    wear: () => ({
      hat:
        vol(rrect(-34, -106, 68, 16, 5), '#d9861a', { soft: 4 }) +
        cord('M-66 -140q-22 2 -12 24q8 10 20 2M66 -140q22 2 12 24q-8 10 -20 2', '#e8a83a', 4, '#5a2a12', 9) +
        vol('-68 -152 .3, 68 -152 .3, 62 -122, 36 -98 .4, -36 -98 .4, -62 -122', '#ffbe2e', {
          soft: 11,
          inside: stroke('M-70 -130Q0 -112 70 -130', '#d9861a', 5),
        }) +
        vol(ellipse(0, -152, 70, 15), '#ffd66a', { soft: 4 }) +
        flat(ellipse(0, -151, 60, 11), '#d8323f') +
        flat(ellipse(-8, -153, 44, 6), '#f4604a') +
        bead(-38, -156, 10, '#fff4e0', { line: 2.2 }) +
        bead(40, -156, 9, '#58b548', { line: 2.2 }) +
        bead(-20, -148, 8, '#ffb07a', { line: 2.2 }) +
        vol('-15 -146 .2, -11 -186 .2 |', '#ffbe2e', { soft: 5 }) +
        flat(ellipse(0, -186, 10, 3.6), '#f4493f'),
    }),
  },
  { walk: shamble(900), attack: maul() },
  [
    raised(
      cord('M0 26V-40', '#c8cfe2', 5, '#3a1a2e', 9) +
        vol('-20 -48 .2, 20 -48 .2, 14 -32, -14 -32', '#c8cfe2', { soft: 4 }) +
        flat(ellipse(0, -48, 18, 4), '#d8323f'),
    ),
    steam('steam', -24, -170),
    steam('vapour', 22, -176, true),
  ],
);

/**
 * The propeller seems to spin although it is never turned: its second stretch jumps between 1 and
 * -1, mostly every 0.08, and on the way through 0 the blades look edge-on. The first stretch stays
 * 1, so the hub keeps its width. Its place at x = -90 is just in front of the nose, which the belt
 * drawing puts at about -86.
 */
const captain = enemy(
  {
    skin: '#b79ae4',
    mouth: 'buck',
    shape: 'egg',
    eyes: { big: 19, small: 16, lid: [0.3, 0.2], iris: '#3f8ad8' },
    brow: '#f4f7ff',
    browW: 8,
    face: wear.moustache('#f4f7ff'),
    top: { color: '#3b4f9a', inside: PRINTS.tie('#ffd042') },
    legs: { color: '#3b4f9a' },
    shoes: '#2a1f3a',
    // The aircraft is worn: the tail goes in the back slot, the hull and wing in the belt slot.
    // The red stripe is drawn in both parts at matching heights, and the wing comes after the hull
    // because it lies nearer to the viewer.
    wear: () => ({
      hat:
        vol('-64 -96, -54 -134, 0 -146, 54 -134, 64 -94, 0 -106', '#f7f9ff', { soft: 8 }) +
        vol('-58 -90 .3, 0 -104, 56 -90 .3, 56 -104, 0 -118, -58 -104', '#2a3a7a', { soft: 4 }) +
        vol('-80 -84 .3, -30 -98, 30 -96, 20 -86, -24 -86, -70 -74 .3', '#2a2440', { soft: 4 }) +
        bead(-8, -112, 9, '#ffd042'),
      back: vol('96 -38 .2, 124 -74 .2, 136 -70 .2, 128 -24, 100 -10', '#d9a066', {
        soft: 5,
        inside: stroke('M90 -50L140 -40', '#f4493f', 8),
      }),
      belt:
        vol('-86 -22, -70 -42 .5, 40 -42, 118 -32 .4, 122 -12, 60 8, -60 10, -84 0', '#d9a066', {
          soft: 9,
          inside:
            stroke('M-100 -14H130', '#f4493f', 9) +
            stroke('M-34 -50V20M54 -50V20', '#b87a44', 3) +
            flat(ellipse(-52, -28, 7) + ellipse(-10, -30, 7) + ellipse(24, -30, 7), '#bfeaff'),
        }) +
        vol('-26 -6 .2, 34 -8 .2, 66 34 .2, 14 38 .2', '#e8b67c', {
          soft: 7,
          inside: stroke('M-10 -14L40 50', '#f4493f', 8),
        }),
    }),
  },
  {
    walk: fly(),
    attack: but(fly(600), { torso: '0 -40, .5 -36', armF: '0 96, .5 110', foreF: '0 0, .5 10', head: '0 30, .5 26' }),
  },
  [
    {
      name: 'propeller',
      parent: 'torso',
      x: -90,
      y: -14,
      svg: vol('-5 0, -8 -40, 0 -54, 8 -40, 5 0, 8 40, 0 54, -8 40', '#f4493f', { soft: 4 }) + bead(0, 0, 8, '#ffd23f'),
      over: 'belt',
      track:
        '0 0 0 0 1 1, .08 0 0 0 1 -1, .16 0 0 0 1 1, .24 0 0 0 1 -1, .32 0 0 0 1 1, .4 0 0 0 1 -1, .48 0 0 0 1 1, .56 0 0 0 1 -1, .64 0 0 0 1 1, .72 0 0 0 1 -1, .8 0 0 0 1 1, .9 0 0 0 1 -1',
    },
  ],
);

/** Those that fight from afar. */
export const farEnemies = { courier, bowler, modeller, teacher, pitcher, strongman, hotpot, captain };
