/*
 * Draws the flare-ups of a fight and a balloon as actors, each a puppet with named clips. The
 * drawing functions return SVG text, and joining two pieces with + paints the second over the
 * first, so the order of the terms decides what covers what. A record of layers goes through
 * effect, which turns each entry into a bone and a track of the same name. Tracks count time as a
 * share of the clip's length, so one shared track can serve effects of different lengths. Uneven
 * shapes take their variety from an index or a fixed seed, not from Math.random.
 */
import { seeded } from '#engine/seams/random';
import { at, type Color, cord, ellipse, flat, rrect, type Svg, smooth, soft, spark, stroke, vol } from '../../kit/draw';
import { clip } from '../../kit/figures/clips';
import { sized } from '../../kit/figures/extras';
import type { Actor } from '../../kit/figures/figure-file';
import { puppet } from '../../kit/figures/parts';
import { rays } from '../../kit/moments';

// What flares up in a fight: no outline, a white core, yellow, colour, glow. All of it is over in half a second.

/** Drawings from back to front, each with its own movement: 'time degrees dx dy stretch stretch alpha, …'. */
type Layers = Readonly<Record<string, readonly [svg: Svg, track: string]>>;

/**
 * Splits each layer in two: the drawing becomes a bone at the origin, the track goes into the
 * single clip 'play'. The key of the layer is both the bone's name and the track's name, which is
 * how the two find each other again. The order of the keys is the order of painting, so a new
 * layer must be inserted at its depth. Keys must not look like whole numbers, because JavaScript
 * lists those first and the depth would change.
 */
const effect = (ms: number, layers: Layers): Actor => {
  const tracks = Object.fromEntries(Object.entries(layers).map(([name, [, track]]) => [name, track]));
  return {
    puppet: puppet<string>(
      0,
      Object.entries(layers).map(([bone, [svg]]) => ({ bone, x: 0, y: 0, svg })),
    ),
    clips: { play: clip<string>(ms, tracks) },
  };
};

const jagged = (tips: number, outer: number, inner: number): string => rays(tips, outer, inner, 0.74, 0.065);

/**
 * Four steps painted from the widest to the narrowest, each leaving a rim of the one below. For r
 * = 24 the glow reaches 32.4, the coloured tips 24, the yellow tips 17.28 and the white core 7.2.
 * Both jagged shapes get the same number of tips, so that the yellow one repeats the coloured one
 * on a smaller scale.
 */
const star = (r: number, color: Color, tips = 8): Svg =>
  soft(0, 0, r * 1.35, r * 1.35, color, 0.75) +
  flat(jagged(tips, r, r * 0.42), color) +
  flat(jagged(tips, r * 0.72, r * 0.3), '#ffe66a') +
  flat(ellipse(0, 0, r * 0.3), '#ffffff');

/** Round puffs in a ring, each a little different. */
const puffs = (count: number, reach: number, r: number, color: Color, flatness = 1): Svg =>
  Array.from({ length: count }, (_, i) => {
    // Equal shares of a full turn in radians. The added 0.5, about 29 degrees, keeps the first
    // puff from lying exactly to the right of the middle.
    const angle = (i / count) * 2 * Math.PI + 0.5;
    // The remainder runs 0, 1, 2, 3 and starts again, so the factors are 0.78, 0.91, 1.04 and
    // 1.17. The ring looks uneven, yet it comes out the same on each run.
    const size = r * (0.78 + ((i * 5) % 4) * 0.13);
    // Flatness presses only the ring together, not the puffs in it. With reach 32 and flatness 0.7
    // the centres lie on an oval 32 wide and 22.4 high to each side.
    return flat(ellipse(Math.cos(angle) * reach, Math.sin(angle) * reach * flatness, size), color);
  }).join('');

/** Drops or splinters that fly apart as the drawing grows. */
const splinters = (count: number, reach: number, size: number, colors: readonly Color[]): Svg =>
  Array.from({ length: count }, (_, i) => {
    // The start angle of 0.2 differs from the 0.5 of the puffs, so the two kinds of ring do not
    // begin in the same direction.
    const angle = (i / count) * 2 * Math.PI + 0.2;
    // The remainder runs 0, 3, 2, 1, which gives 0.75, 1.05, 0.95 and 0.85 of the reach. For reach
    // 27 the first four drops lie at 20.25, 28.35, 25.65 and 22.95, so they don't form a neat
    // circle.
    const r = reach * (0.75 + ((i * 3) % 4) * 0.1);
    // The drop lies along the x axis with its long end at negative x. Once it is turned by its own
    // angle, that end points back to the middle, as if the drop were flying outwards.
    const drop = smooth([
      [-size * 1.5, 0, 0.1],
      [0, -size * 0.55],
      [size, 0],
      [0, size * 0.55],
    ]);
    // Here the angle is needed in degrees, while sine and cosine take radians. The colours are
    // dealt out in turn, so the list must hold at least one: with an empty list the index is NaN
    // and the colour undefined.
    return at(
      [Math.cos(angle) * r, Math.sin(angle) * r, 1, (angle * 180) / Math.PI],
      flat(drop, colors[i % colors.length]!),
    );
  }).join('');

/**
 * A thin white line on a wider coloured one, at 0.4 of its width: 2.8 on 7, or 4.8 on 12. At the
 * default flatness the ring is half as high as it is wide, so it seems to spread over the ground.
 */
const ring = (rx: number, color: Color, width = 7, flatness = 0.5): Svg =>
  cord(ellipse(0, 0, rx, rx * flatness), '#ffffff', width * 0.4, color, width);

/** Lobes of a fire, piled up at random: the outer ones small, the inner ones large. */
function lobes(seed: number, count: number, reach: number, size: number, color: Color): Svg {
  // The numbers are drawn in a fixed order, three for each lobe: angle, way, size. One draw more
  // or less, or another order, changes the shape of every fire that is built from these seeds.
  const random = seeded(seed);
  return Array.from({ length: count }, (_, i) => {
    // Each lobe may stray by up to 0.7 of its own slot, so it never passes the next slot's start.
    // With 13 lobes a slot is about 27.7 degrees and the shift at most about 19.4.
    const angle = ((i + 0.7 * random()) / count) * 2 * Math.PI;
    // The share of the reach at which the lobe sits, from 0.55 to 1. The middle therefore stays
    // free of centres, and the size of the lobes has to cover it.
    const way = 0.55 + 0.45 * random();
    // The further out, the smaller: the first factor falls from 0.92 at way 0.55 to 0.65 at way 1.
    // The second one then varies the result by a fifth up or down.
    const r = size * (1.25 - 0.6 * way) * (0.8 + 0.4 * random());
    return flat(ellipse(Math.cos(angle) * reach * way, Math.sin(angle) * reach * way, r), color);
  }).join('');
}

/**
 * Five heaps from dark red to nearly white, each with a shorter reach than the one beneath, from
 * 0.98 of r down to 0.18. The inner three are also shifted upwards, so that the red stays broader
 * at the bottom. Each heap has its own seed, otherwise their lobes would follow related patterns.
 */
const fireball = (r: number): Svg =>
  soft(0, 0, r * 1.5, r * 1.5, '#ff8a1f', 0.8) +
  lobes(3, 13, r * 0.98, r * 0.3, '#d8382a') +
  lobes(8, 12, r * 0.84, r * 0.36, '#ff6a1f') +
  at([r * 0.06, -r * 0.06], lobes(5, 10, r * 0.6, r * 0.36, '#ffa726')) +
  at([r * 0.02, -r * 0.12], lobes(11, 8, r * 0.4, r * 0.3, '#ffdc4a')) +
  at([-r * 0.02, -r * 0.14], lobes(4, 5, r * 0.18, r * 0.24, '#fffbe0'));

/**
 * The disc in the middle is needed because the puffs stand at 0.7 of r and are too small to reach
 * the centre. The lighter heap is shifted up and to the left, which leaves the dark one showing as
 * shade below.
 */
const smoke = (r: number): Svg =>
  flat(ellipse(0, 0, r * 0.7), '#7a6a92') +
  puffs(8, r * 0.7, r * 0.34, '#7a6a92') +
  puffs(7, r * 0.66, r * 0.26, '#a596b8') +
  at([-r * 0.06, -r * 0.1], flat(ellipse(0, 0, r * 0.5), '#a596b8') + puffs(6, r * 0.5, r * 0.2, '#d0c5dc'));

/**
 * Largest at 0.12 and gone at 0.32. In a clip of 500 ms that is 60 and 160 ms.
 */
const FLASH = '0 0 0 0 .3 .3, .12 0 0 0 1.15 1.15, .32 0 0 0 .5 .5 0';
/**
 * Opens fast until 0.25, then creeps on from 1 to 1.24 while it turns and fades, gone at 0.8.
 */
const BURST = '0 0 0 0 .35 .35, .25 10 0 0 1 1, .5 16 0 0 1.18 1.18 .9, .8 20 0 0 1.24 1.24 0';
/**
 * The movement outwards is nothing but the stretch: a drop drawn at 27 from the middle starts at
 * 5.4 and ends at 33.75. The drop itself grows by the same factor.
 */
const APART = '0 0 0 0 .2 .2, .5 6 0 0 1 1, 1 8 0 0 1.25 1.25 0';
/**
 * Runs from 0.15 to 1.2 of the drawn size, so a ring of 130 starts at 19.5 and fades out at 156.
 */
const WAVE = '0 0 0 0 .15 .15, .4 0 0 0 .95 .95 .9, .8 0 0 0 1.2 1.2 0';

/**
 * The smoke lies at the very back and starts invisible. It is at its thickest at 0.3, behind the
 * fire, and comes into view as the fire fades out by 0.8; then it drifts up and is gone at 1. The
 * flash lies in front and hides the small first stage of the fire.
 */
const explosion = (r: number): Layers => ({
  smoke: [smoke(r * 0.8), '0 0 0 0 .4 .4 0, .3 0 0 0 .9 .9 .6, .6 12 0 -10 1.15 1.15 .55, 1 20 0 -26 1.25 1.25 0'],
  wave: [ring(r * 1.1, '#ffd23f'), WAVE],
  sparks: [splinters(9, r * 1.1, r * 0.12, ['#ffd23f', '#ff7a2a', '#fff2a0']), APART],
  fire: [fireball(r), BURST],
  flash: [flat(ellipse(0, 0, r * 0.8), '#ffffff') + soft(0, 0, r * 1.4, r * 1.4, '#fff2a0', 0.9), FLASH],
});

/** What a bullet leaves where it hits. It comes many times a second, so it is small and soon gone. */
const hit = (color: Color): Layers => ({
  sparks: [splinters(6, 27, 5, ['#ffffff', '#ffe66a', color]), APART],
  star: [star(24, color), '0 0 0 0 .4 .4, .3 24 0 0 1.1 1.1, 1 46 0 0 .5 .5 0'],
});

/** A splash that lies on the ground. */
const splash = (color: Color, glow: Color): Layers => ({
  puddle: [
    soft(0, 0, 92, 50, glow, 0.7) +
      flat(
        '-66 2, -50 -16, -22 -14, -6 -30, 20 -18, 52 -20, 62 0, 74 12, 40 20, 18 32, -10 22, -44 28, -50 12',
        color,
      ) +
      flat('-44 0, -20 -10, 10 -12, 38 -6, 40 6, 0 14, -34 12', glow),
    '0 0 0 0 .2 .2, .22 0 0 0 1.12 1.12, .34 0 0 0 1 1, .7 0 0 0 1 1 1, 1 0 0 0 1.04 1.04 0',
  ],
  wave: [ring(66, glow), WAVE],
  drops: [
    at([0, -14, 1, 0, 0.7], splinters(8, 56, 8, [color, glow])),
    '0 0 0 0 .2 .2, .4 0 0 -12 1 1, .8 0 0 6 1.25 1.25 0',
  ],
});

/**
 * One spark is drawn 46 above the middle, and the whole drawing is turned in steps of 72 degrees,
 * which spreads five of them evenly.
 */
const stars = (color: Color): Svg =>
  [0, 72, 144, 216, 288].map((turn) => at([0, 0, 1, turn], spark(0, -46, 13, color))).join('');

/**
 * The root lies at 0 0, so scaling by k shortens the tongue without lifting it. The tip at -88
 * comes to about -67 at 0.76 and -40 at 0.46.
 */
const tongue = (color: Color, k: number): Svg =>
  flat(
    '0 0, -18 -12, -20 -36, -32 -58 .1, -10 -52, -2 -88 .1, 12 -54, 30 -66 .1, 22 -34, 18 -12',
    color,
    `transform="scale(${k})"`,
  );
/**
 * The three tongues share one root, so the smaller, lighter ones sit inside the larger. Tracks
 * that turn the first stretch from 1 to -1 mirror the whole drawing, which makes the flames lick
 * to the other side.
 */
const flames = (x: number, scale: number): Svg =>
  at([x, 8, scale], tongue('#f4502a', 1) + tongue('#ffa01f', 0.76) + tongue('#fff2a0', 0.46));

/**
 * The satisfies clause checks each entry but keeps the exact keys in the type, so a misspelt name
 * is caught when compiling. In the dive, the layers depend on each other in time: the trail
 * arrives at 0.14, the flash is up from 0.13 and the fire from 0.15. All three of flash, smoke and
 * fire sit near x = -174, at the trail's left end, and have to move with it if the trail is
 * redrawn.
 */
export const effects = {
  /** A bullet hits. */
  a04_dj_xrz: effect(240, hit('#ff9a2a')),
  /** An enemy is gone for good. */
  d01_baozha: effect(460, {
    cloud: [
      puffs(8, 32, 20, '#c9b8dc', 0.7) + puffs(7, 22, 19, '#efe6f8', 0.7) + puffs(4, 8, 16, '#ffffff', 0.7),
      '0 0 0 -20 .3 .3, .3 8 0 -26 1 1, .6 14 0 -34 1.15 1.15 .85, 1 20 0 -48 1.25 1.25 0',
    ],
    stars: [at([0, -24], stars('#ffe66a')), '0 0 0 0 .2 .2, .5 20 0 0 1 1, 1 34 0 -4 1.3 1.3 0'],
  }),
  d02_baozha: effect(500, explosion(48)),
  /** A fried egg has landed. */
  b04_dj_dzh: effect(500, {
    egg: [
      soft(0, 0, 70, 38, '#fff2c0', 0.6) +
        flat('-54 0, -40 -16, -14 -14, 4 -26, 24 -14, 52 -12, 56 6, 34 16, 10 24, -16 16, -44 18', '#fffdf2') +
        flat('-46 8, -14 20, 10 18, 40 12, 34 18, 10 25, -16 18, -42 18', '#e6dcc8') +
        flat(ellipse(0, -2, 19, 12), '#ffb51f') +
        flat(ellipse(-5, -6, 8, 4), '#ffe07a'),
      '0 0 0 0 .3 .3, .2 0 0 0 1.2 1.1, .32 0 0 0 1 1, .75 0 0 0 1 1 1, 1 0 0 2 1.05 1 0',
    ],
    drops: [
      at([0, -8, 1, 0, 0.7], splinters(8, 46, 7, ['#fffdf2', '#ffc83a'])),
      '0 0 0 0 .2 .2, .4 0 0 -14 1 1, .8 0 0 8 1.3 1.3 0',
    ],
  }),
  /** It dives from far above: the left end of this drawing lies on the ground, which is below it in the game. */
  a03_zd_dl: effect(520, {
    trail: [
      flat('40 0 .1, -60 -7, -170 -11, -186 0, -170 11, -60 7', '#ff9a2a', 'opacity=".85"') +
        flat('10 0 .1, -80 -4, -176 -6, -184 0, -176 6, -80 4', '#fff6c8'),
      '0 0 90 0 .2 1, .14 0 0 0 1 1, .3 0 -20 0 .9 .7 .8, .5 0 -60 0 .66 .2 0',
    ],
    smoke: [at([-172, 0], smoke(40)), '0 0 0 0 1 1 0, .18 0 0 0 1 1 .9, .6 0 10 0 1 1.15 .8, 1 0 26 0 1 1.2 0'],
    fire: [
      at([-174, 0], fireball(40)),
      '0 0 0 0 1 1 0, .13 0 0 0 1 1 0, .15 0 0 0 1 1, .5 0 4 0 1 1 .95, .75 0 8 0 1 1 0',
    ],
    flash: [
      at([-176, 0], flat(ellipse(0, 0, 30), '#ffffff') + soft(0, 0, 56, 56, '#fff2a0', 0.9)),
      '0 0 0 0 1 1 0, .13 0 0 0 1 1, .3 0 0 0 1 1 0',
    ],
  }),
} satisfies Record<string, Actor>;

/** Of enemies and pets of later stages. */
export const laterEffects = {
  /** Fire out of the barbecue, all around it. */
  js01_jssb_zhada: effect(500, {
    glow: [
      soft(0, -24, 92, 66, '#ff8a1f', 0.9),
      '0 0 0 0 .4 .4 0, .2 0 0 0 1 1, .7 0 0 0 1.1 1.1 .8, 1 0 0 0 1.1 1.1 0',
    ],
    back: [
      flames(-34, 0.8) + flames(32, 0.9),
      '0 0 0 0 1 .1, .25 0 0 0 1 1.2, .5 0 0 0 -1 .9, .75 0 0 0 -1 1.1 .9, 1 0 0 0 -1 .3 0',
    ],
    front: [flames(-4, 1.1), '0 0 0 0 1 .1, .2 0 0 0 1 1.15, .45 0 0 0 -1 .95, .7 0 0 0 -1 1.2 .9, 1 0 0 0 -1 .2 0'],
  }),
  /** What a pet has thrown arrives; it is shown at half this size. */
  jbhc: effect(360, {
    sparks: [splinters(8, 62, 11, ['#c9b49a', '#ffe66a', '#ffffff']), APART],
    star: [star(58, '#ffb02e'), '0 0 0 0 .3 .3, .3 20 0 0 1.1 1.1, 1 40 0 0 .6 .6 0'],
  }),
  jbhc_blue: effect(400, {
    sparks: [splinters(9, 66, 12, ['#8fe2ff', '#ffffff', '#d9f7ff']), APART],
    star: [
      soft(0, 0, 80, 80, '#58c8ff', 0.8) +
        [0, 60, 120]
          .map((turn) => at([0, 0, 1, turn], stroke('M0 -52V52M-12 -42L0 -30L12 -42M-12 42L0 30L12 42', '#eafaff', 9)))
          .join('') +
        flat(ellipse(0, 0, 12), '#ffffff'),
      '0 0 0 0 .3 .3, .3 20 0 0 1.1 1.1, .7 34 0 0 1 1 .9, 1 40 0 0 1.1 1.1 0',
    ],
  }),
  /** The ground shakes below a strike from the air. */
  c04_bullet: effect(600, {
    scorch: [soft(0, 0, 150, 78, '#3a2038', 0.75), '0 0 0 0 .4 .4 0, .15 0 0 0 1 1, .6 0 0 0 1 1 .8, 1 0 0 0 1 1 0'],
    wave: [ring(130, '#ffb02e', 12), WAVE],
    stones: [
      splinters(10, 120, 13, ['#a8713f', '#7a4f33', '#d9a066']),
      '0 0 0 0 .2 .2, .35 0 0 -30 .9 .8, .7 0 0 0 1.15 .8, 1 0 0 0 1.15 .8 0',
    ],
  }),
  /** Soup, or whatever else is red and hot. */
  c04_bullet_red: effect(600, splash('#e8322f', '#ff8a4a')),
  /** A great fright: the plane was that close, or the pot blew up. */
  kuangbao_icon: effect(640, {
    bang: [
      at(
        [0, -66],
        soft(0, 0, 86, 86, '#ff5a2a', 0.6) +
          flat(jagged(11, 72, 42), '#7a1230') +
          flat(jagged(11, 65, 38), '#f4433f') +
          flat(jagged(11, 50, 30), '#ffc42e') +
          vol('-9 -28 .3, 11 -28 .3, 6 8 .3, -4 8 .3', '#ffffff', { soft: 3, ink: '#7a1230' }) +
          vol(ellipse(1, 20, 7), '#ffffff', { soft: 2, ink: '#7a1230' }),
      ),
      '0 0 0 -30 .1 .1, .16 -8 0 8 1.15 1.15, .24 6 0 0 1 1, .34 -4 0 0 1 1, .44 0, .75 0 0 -4 1 1 1, 1 0 0 -24 .9 .9 0',
    ],
  }),
} satisfies Record<string, Actor>;

/**
 * The ribbon runs from -40 to 20 while the box runs from -26 to 8, so it reaches both edges. In
 * the basket this drawing comes after the ropes and before the wickerwork, which therefore covers
 * the lower part of the box and makes it stand inside.
 */
const gift: Svg =
  vol(rrect(-24, -26, 48, 34, 4), '#a35cf0', { soft: 6, inside: flat(rrect(-6, -40, 12, 60), '#ffd23f') }) +
  vol(smooth('0 -26, -24 -42, -30 -24') + smooth('0 -26, 24 -42, 30 -24'), '#ffd23f', { soft: 4, line: 2.6 });

/** A balloon that brings a gift. */
export const balloon: Actor = {
  puppet: sized(
    puppet<string>(0, [
      {
        bone: 'basket',
        x: 0,
        y: -44,
        svg:
          stroke('M-26 -34L-22 4M26 -34L22 4M0 -34V0', '#7a4a2c', 4) +
          gift +
          vol('-30 2 .2, 30 2 .2, 22 38 .3, -22 38 .3', '#c98f57', {
            soft: 7,
            inside: stroke('M-34 14H34M-34 26H34M-12 -4V44M12 -4V44', '#a8683a', 3.4),
          }) +
          vol(rrect(-33, -3, 66, 10, 5), '#e8b67c', { soft: 3 }),
      },
      {
        bone: 'flame',
        x: 0,
        y: -78,
        svg:
          soft(0, -10, 26, 26, '#ffd23f', 0.9) +
          flat('0 6, -9 -4, 0 -24 .1, 9 -4', '#ff8a2a') +
          flat('0 5, -5 -3, 0 -14 .1, 5 -3', '#fff2a0'),
      },
      {
        bone: 'envelope',
        x: 0,
        y: -78,
        svg:
          vol('-26 -2 .2, 26 -2 .2, 66 -66, 62 -124, 0 -160, -62 -124, -66 -66', '#f4493f', {
            soft: 14,
            inside:
              flat('-12 0, 12 0, 26 -70, 22 -130, 0 -170, -22 -130, -26 -70', '#fff4e0') +
              flat('-30 0 .2, -60 -70, -56 -120, -40 -150, -80 -150, -90 -40', '#ffc42e') +
              flat('30 0 .2, 60 -70, 56 -120, 40 -150, 80 -150, 90 -40', '#ffc42e'),
          }) + vol(rrect(-28, -8, 56, 9, 4), '#c9302f', { soft: 3 }),
      },
    ]),
    0.64,
  ),
  clips: {
    idle: clip<string>(
      2600,
      {
        envelope: '0 -2 0 -2 1 1, .25 0 0 0 1.02 .98, .5 2 0 2 1 1, .75 0 0 0 .98 1.02',
        basket: '0 6 0 -2, .5 -6 0 2',
        flame:
          '0 0 0 0 1 1, .1 0 0 0 1.1 1.4, .2 0 0 0 .9 .8, .35 0 0 0 1 1.3, .5 0 0 0 .9 .8, .62 0 0 0 1.1 1.4, .8 0 0 0 .9 .9',
      },
      { loop: true },
    ),
  },
};
