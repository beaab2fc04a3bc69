/*
 * A table of hand-made zombies: colours, face, sizes and clothes as data, with small functions for
 * what depends on the body's measures. `torso` calls `top.inside` and `top.over` with half the
 * width `w`, the height `h` and the shift `f`; the neck is at -h and the waist near 0. Whatever
 * belongs to the middle of the chest adds `f` to its x and so moves with the turn, while the rest
 * stays put. What `inside` returns is part of the cloth and lies under the chin's shade; `over` is
 * painted after both.
 */
import { at, bead, cluster, cord, ellipse, flat, type Point, poly, rrect, soft, stroke, vol } from '../draw';
import type { Look } from './look';
import { buttons, fiveStar, moon, PRINTS } from './prints';
import * as wear from './wear';

/**
 * Zombies that all games may use: one row each. Give each a job or a hobby that shows in its silhouette.
 * A new one is a new row.
 */
export const cast = {
  jogger: {
    skin: '#74b4cc',
    mouth: 'tongue',
    eyes: { big: 20, small: 18, lid: [0.14, 0.1], tilt: [-0.1, 0.1], iris: '#e8702a' },
    top: {
      color: '#f2603c',
      bare: true,
      // The band runs past the body so that it reaches both edges at any turn: with `w` 28 it
      // spans -36 to 36, while a belly of 4 reaches 32 from the front and 34.8 from the side. Only
      // the star follows `f`.
      inside: (w, h, f) =>
        stroke(`M${-w - 8} ${-h * 0.42}H${w + 8}`, '#ffe9c2', 8) + fiveStar(f, -h * 0.42, 11, '#fff7df'),
    },
    legs: { color: '#3d6fc4', short: true, inside: stroke('M9 -10V20', '#dff0ff', 4) },
    shoes: '#f7c331',
    cuff: '#f2603c',
    w: 28,
    // Inside the function `wear` is the imported module, not this property, since property names
    // make no scope.
    wear: () => ({ hair: wear.tuft('#7a4a2c'), hat: wear.headband('#f2603c', '#ffe9c2') }),
  },
  farmer: {
    skin: '#9db0ea',
    mouth: 'tusks',
    shape: 'wide',
    nose: 'long',
    marks: ['freckles'],
    top: {
      color: '#f0d9a8',
      inside: PRINTS.checks('#e08a5a'),
      // The upper edge of the bib follows `f` while its lower corners stay at the hips, so the bib
      // leans with the turn. An `f` of -8 puts the upper edge at -26 to 10 instead of -18 to 18.
      over: (w, h, f) => {
        const bib: Point[] = [
          [-18 + f, -h * 0.55, 0.3],
          [18 + f, -h * 0.55, 0.3],
          [w + 1, -h * 0.26, 0.3],
          [w + 1, 6, 0.3],
          [-w - 4, 6, 0.3],
          [-w - 5, -h * 0.26, 0.3],
        ];
        const pocket = stroke(`M${f - 10} ${-h * 0.3}h20v10q-10 6 -20 0z`, '#2f4f9a', 2.5);
        // Each strap starts at the moving bib and ends at a fixed shoulder, 17 from the middle.
        // The yellow buttons below use the same 14 + f and -14 + f, so they must move along with
        // the lower ends.
        const straps = `M${-14 + f} ${-h * 0.52}L-17 ${-h + 6}M${14 + f} ${-h * 0.52}L17 ${-h + 6}`;
        return (
          vol(bib, '#4c74c9', { soft: 7, inside: pocket }) +
          cord(straps, '#5c86dd', 5, '#23325f', 10) +
          flat(ellipse(-14 + f, -h * 0.5, 3.6) + ellipse(14 + f, -h * 0.5, 3.6), '#ffd64a')
        );
      },
    },
    legs: { color: '#4c74c9' },
    shoes: '#8b5a3a',
    sole: '#4b3040',
    w: 31,
    belly: 7,
    wear: () => ({ hat: wear.melonHelmet() }),
  },
  punk: {
    skin: '#b79ae4',
    mouth: 'bite',
    shape: 'long',
    browTilt: 4,
    marks: ['stitch'],
    top: {
      color: '#3f4f8f',
      bare: true,
      // The top's own colour is the open jacket, and the shirt is a strip painted on it. The dark
      // lines trace the strip's sides with the same offsets, -9 to -13 and 12 to 9, so change them
      // together. The star at x 22 is pinned to the jacket and ignores `f`.
      inside: (_w, h, f) => {
        const shirt: Point[] = [
          [-9 + f, -h - 4, 0.2],
          [12 + f, -h - 4, 0.2],
          [9 + f, 8, 0.2],
          [-13 + f, 8, 0.2],
        ];
        // Goes through `poly`, not a smoothed outline as the shirt does, and is listed around its
        // edge, so the order of the points matters.
        const bolt: Point[] = [
          [f - 4, -h * 0.5],
          [f + 6, -h * 0.62],
          [f + 1, -h * 0.4],
          [f + 9, -h * 0.42],
          [f - 4, -h * 0.12],
          [f, -h * 0.34],
          [f - 8, -h * 0.32],
        ];
        return (
          flat(shirt, '#f4e9ff') +
          flat(poly(bolt), '#ff4f8b') +
          stroke(`M${-9 + f} ${-h}L${-13 + f} 4M${12 + f} ${-h}L${9 + f} 4`, '#232c58', 3) +
          fiveStar(22, -h * 0.55, 6, '#ffd64a')
        );
      },
    },
    legs: { color: '#5a5f7d', inside: flat(ellipse(-2, 10, 7, 4), '#b49be2') },
    shoes: '#e83f6f',
    cuff: '#2c2344',
    w: 27,
    belly: 1,
    wear: () => ({ hair: wear.mohawk('#ff5fa2') }),
  },
  swimmer: {
    skin: '#6fc4b4',
    mouth: 'buck',
    shape: 'pear',
    nose: 'flat',
    eyes: { big: 16, small: 19, lid: [0.2, 0.42], tilt: [-0.1, 0.2], iris: '#d4409a' },
    top: {
      color: '#8ad3b4',
      bare: true,
      inside: (_w, h, f) => stroke(`M${f - 12} ${-h * 0.55}q6 5 12 0M${f + 4} ${-h * 0.55}q6 5 12 0`, '#3d8a78', 2.5),
    },
    legs: { color: '#ff7a4a', short: true, inside: stroke('M-14 2H16M-14 11H16', '#fff1d6', 4) },
    w: 32,
    belly: 9,
    // `ring` gives an object of its own, spread last: a field that it shared with the hat or hair
    // above would replace that one.
    wear: () => ({
      hat: wear.goggles(),
      hair: wear.tuft('#3a6b5e', '-10 -128 -10 12, 10 -130 10 12'),
      ...wear.ring('#ff4d5e', '#fff7ec'),
    }),
  },
  chef: {
    skin: '#d6a0b8',
    mouth: 'comb',
    shape: 'pear',
    nose: 'long',
    face: wear.moustache('#5a3a4a'),
    eyes: { big: 15, small: 13, lid: [0.4, 0.36], iris: '#3f8ad8' },
    top: {
      color: '#fbf7ff',
      // Both rows of buttons keep 9 from the moving middle, but the two stains stay where they are
      // on the cloth.
      inside: (_w, h, f) =>
        buttons(f - 9, h, '#6b5b8c') +
        buttons(f + 9, h, '#6b5b8c') +
        soft(16, -16, 14, 10, '#e8503a', 0.8) +
        soft(-22, -26, 8, 7, '#e8a03a', 0.8),
      // The scarf is drawn around its knot and then placed at the neck. As part of `over` it stays
      // clear of the chin's shade, which would darken it if it were in `inside`.
      over: (_w, h, f) =>
        at([f, -h], cluster(['0 10, -20 4, -18 20 .3', '0 10, 20 4, 16 21 .3'], '#f0463c', { soft: 4 })),
    },
    legs: { color: '#5b6390' },
    shoes: '#3d3550',
    w: 38,
    belly: 12,
    armR: 13,
    wear: () => ({ hat: wear.chefHat(), hold: wear.pan() }),
  },
  sleeper: {
    skin: '#92a8ee',
    mouth: 'gape',
    shape: 'egg',
    eyes: { lid: [0.62, 0.5], tilt: [-0.1, 0.05] },
    top: {
      color: '#7a6fd6',
      // Takes no measures, so the pattern stays the same at any turn or size; the topmost moon at
      // -52 needs a body taller than that.
      inside: () =>
        moon(-16, -44, 6, '#ffe27a') +
        fiveStar(12, -28, 6, '#ffe27a') +
        fiveStar(-14, -14, 5, '#ffe27a') +
        moon(18, -52, 5, '#ffe27a') +
        moon(20, -8, 5, '#ffe27a'),
    },
    legs: { color: '#7a6fd6', inside: fiveStar(0, 12, 5, '#ffe27a') },
    shoes: '#ff9fb8',
    sole: '#fff4e0',
    w: 29,
    belly: 5,
    wear: () => ({ hat: wear.nightcap('#7a6fd6', '#ffe27a'), hold: wear.pillow() }),
  },
  courier: {
    skin: '#c89ad6',
    mouth: 'tusks',
    shape: 'round',
    eyes: { big: 19, small: 15, lid: [0.2, 0.14], tilt: [-0.3, 0.3], iris: '#5ab52f' },
    top: {
      color: '#f5a623',
      // The middle line ends at 8, below the lowest hem point at 5, so that no gap is left under
      // it.
      inside: (_w, h, f) => flat(rrect(-50, -h * 0.36, 100, 9), '#fff7d8') + stroke(`M${f} ${-h}V8`, '#a85f12', 3),
    },
    legs: { color: '#54506e' },
    shoes: '#54b0a0',
    w: 29,
    wear: () => ({ hat: wear.box() }),
  },
  diver: {
    skin: '#7cc0e4',
    mouth: 'buck',
    shape: 'egg',
    eyes: { big: 20, small: 16, lid: [0.1, 0.1], tilt: [0, 0], iris: '#f0a020' },
    top: {
      color: '#ef7a45',
      inside: (_w, h) => stroke(`M-50 ${-h * 0.34}H50`, '#4a4f74', 9),
      // The buckle has to sit on the belt drawn by `inside`: with `h` 60 the belt's middle is at
      // -20.4 and the buckle's at -19.3. Move one and the other must follow.
      over: (_w, h, f) => vol(rrect(f - 10, -h * 0.43, 20, 13, 4), '#ffd64a', { soft: 3, line: 2.4 }),
    },
    legs: { color: '#ef7a45' },
    shoes: '#4a4f74',
    sole: '#8f95bd',
    cuff: '#ffd64a',
    w: 32,
    belly: 5,
    hatShade: false,
    wear: () => ({ hat: wear.fishbowl() }),
  },
  /** Twice as wide as the others, the head hardly larger, one big prop beside the body. */
  boss: {
    skin: '#7f9fd8',
    shape: 'wide',
    nose: 'flat',
    mouth: 'tusks',
    marks: ['stitch'],
    browTilt: 5,
    eyes: { big: 17, small: 13, lid: [0.4, 0.36], tilt: [-0.34, 0.34], iris: '#ff3b3b' },
    top: {
      color: '#7a5aa8',
      bare: true,
      pad: at([0, -2], wear.tyre()),
      // The chest repeats the `skin` colour of this row to look bare under an open vest, so change
      // both together.
      inside: (_w, h, f) => {
        const chest: Point[] = [
          [f - 30, -h - 4, 0.2],
          [f + 26, -h - 4, 0.2],
          [f + 18, -h * 0.3],
          [f, 4],
          [f - 26, -h * 0.3],
        ];
        // Two arcs of 18 that meet at f + 2, then a line only 1 long, which shows as a dot lower
        // down.
        const muscles = `M${f - 16} ${-h * 0.62}q9 8 18 0M${f + 2} ${-h * 0.62}q9 8 18 0M${f} ${-h * 0.3}v1`;
        return (
          flat(chest, '#7f9fd8') +
          stroke(muscles, '#46609c', 3.5) +
          stroke(`M${f + 8} ${-h * 0.46}l16 10m-14 2l6 -9m2 12l5 -8`, '#35264f', 3)
        );
      },
    },
    legs: { color: '#4d4a6e' },
    shoes: '#6b3f2a',
    sole: '#2d2038',
    cuff: '#5a3a2a',
    w: 62,
    h: 92,
    belly: 15,
    armR: 20,
    armL: 1.6,
    handS: 1.7,
    legR: 22,
    hip: 79,
    headS: 0.98,
    // The one row that uses the turn: the number for the club falls from 104 at turn 0 through 45
    // at 0.5 to -14 at 1.
    wear: (turn) => ({
      hat: wear.scrapCrown(),
      hold: wear.signClub(104 - 118 * turn),
      belt:
        vol('-66 -18 .2, 0 -8, 66 -18 .2, 66 0 .2, 0 10, -66 0 .2', '#5a3a2a', { soft: 5 }) +
        bead(-8, 0, 16, '#ffbe2e', { soft: 5, line: 3 }) +
        stroke('M-14 -6L-2 6M-2 -6L-14 6', '#8a4a12', 4),
    }),
  },
} satisfies Record<string, Look>;
