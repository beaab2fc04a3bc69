/*
 * A table of looks: plain data for skin, face, clothes and body sizes, plus small functions that
 * draw what has to fit the body. Some entries are taken whole from `cast`, some spread `cast.boss`
 * and replace parts of it, and the rest are written out. After a spread the later property wins
 * outright, so a new `wear` drops the boss's whole `wear`, and `shoes: undefined` clears the
 * shoes. `wear` returns SVG by slot: hat, hair, back, hold or belt. `satisfies` checks each entry
 * against `Look` but keeps the exact names for whoever reads the table.
 */
import { at, bead, ellipse, flat, rrect, smooth, stroke, vol } from '../kit/draw';
import { cast } from '../kit/figures/cast';
import type { Look } from '../kit/figures/look';
import { PRINTS } from '../kit/figures/prints';
import * as wear from '../kit/figures/wear';

/** The zombies of the gun-merge shooter by the names of their table. Each shows what it used to do. */
export const enemies = {
  daddy: {
    skin: '#c89ad6',
    mouth: 'gape',
    shape: 'pear',
    eyes: { big: 18, small: 16, lid: [0.5, 0.44] },
    face: wear.glasses('#3d8fe0'),
    top: { color: '#58b548', inside: PRINTS.hoops('#dff5c8') },
    legs: { color: '#7a6a5a' },
    shoes: '#fff4e0',
    belly: 7,
    // The pack is painted first and the two beads after it, so they lie on its upper edge instead
    // of vanishing behind it.
    wear: () => ({
      hair: wear.sides('#6b4a2a'),
      back:
        vol(smooth('24 -70, 52 -66, 58 -20, 30 -14'), '#e8488a', { soft: 6 }) +
        bead(42, -78, 15, '#d6a0b8') +
        bead(58, -64, 12, '#b79ae4'),
    }),
  },
  courier: cast.courier,
  diver: cast.diver,
  punk: cast.punk,
  bowler: {
    skin: '#6fc4b4',
    mouth: 'comb',
    shape: 'wide',
    top: { color: '#e8488a', inside: PRINTS.tie('#fff4e0') },
    legs: { color: '#3b3560' },
    shoes: '#f4493f',
    sole: '#ffffff',
    belly: 9,
    // The three holes are joined into one path with one fill. They come after the ball and stay
    // well within its radius of 20: the farthest edge is about 12 from its middle.
    wear: () => ({
      hair: wear.bob('#3a2a55'),
      hold:
        bead(0, 22, 20, '#5a3fd0') + flat(ellipse(-5, 14, 2.6) + ellipse(3, 13, 2.6) + ellipse(-1, 20, 2.6), '#1b0b35'),
    }),
  },
  modeller: {
    skin: '#92a8ee',
    mouth: 'tusks',
    shape: 'egg',
    top: { color: '#a8743a', inside: PRINTS.zip('#5a3a1a') },
    legs: { color: '#5a6a4a' },
    shoes: '#4a3328',
    // Goggles and beanie are worn together because they fill different slots. The stick starts on
    // the box's upper edge at y 14, and the bead is painted last to cover its other end.
    wear: () => ({
      hat: wear.goggles(),
      hair: wear.beanie('#a8743a', '#e8c08a'),
      hold:
        vol(rrect(-16, 14, 32, 20, 4), '#4a4f74', { soft: 4 }) +
        stroke('M0 14L6 -12', '#c8ccdf', 3) +
        bead(6, -13, 4, '#f4493f'),
    }),
  },
  showman: {
    ...cast.boss,
    skin: '#b79ae4',
    top: { color: '#d8323f', inside: PRINTS.zip('#ffd042') },
    legs: { color: '#3b2f66' },
    face: wear.moustache('#3a2440'),
    // Replaces the boss's hat and whatever he holds. The bands run to x 60 on both sides though
    // the crown ends at 44, so they count on `inside` being cut at the outline. The strings share
    // one lower end at 0 20 and are painted before the balloons, each of which covers the tip of
    // its string: the middle one ends at y -66, within the radius of 19 around y -84.
    wear: () => ({
      hat:
        vol(smooth('-44 -112 .2, 44 -112 .2, 36 -172 .1, -36 -172 .1'), '#f4493f', {
          soft: 9,
          inside: stroke('M-60 -132H60M-60 -158H60', '#ffe9c2', 9),
        }) + vol(smooth('-70 -106, 0 -122, 70 -106, 60 -96, 0 -104, -60 -96'), '#7a3fd0', { soft: 5 }),
      hold:
        stroke('M0 20L-26 -60M0 20L6 -66M0 20L34 -52', '#5a3a6a', 3) +
        bead(-28, -76, 18, '#ffcf3f') +
        bead(6, -84, 19, '#3fa9e8') +
        bead(38, -66, 17, '#e8488a'),
    }),
  },
  sumo: {
    ...cast.boss,
    skin: '#d6a0b8',
    mouth: 'comb',
    top: {
      color: '#d6a0b8',
      bare: true,
      // `f` shifts both folds sideways and `h` sets their height. With f 4 and h 80 they start at
      // x -20 and 12, at y -48; the curves are relative, so they follow. The chest has the same
      // colour as `skin`, and the two should change together.
      inside: (_w, h, f) => stroke(`M${f - 24} ${-h * 0.6}q14 12 26 0M${f + 8} ${-h * 0.6}q14 12 26 0`, '#9a5a7a', 4),
    },
    legs: { color: '#d6a0b8', short: true },
    shoes: undefined,
    belly: 30,
    w: 68,
    // The four strips come after the belt and hang over it from y 8 to 30. Each is placed by its
    // x: the one at -40 spans -46 to -32. `join('')` is needed because an array added to a string
    // would bring commas into the SVG.
    wear: () => ({
      hair: wear.bun('#2a1f3a'),
      belt:
        vol(smooth('-74 -22 .2, 0 -10, 74 -22 .2, 74 8 .2, 0 20, -74 8 .2'), '#fff4e0', { soft: 7 }) +
        [-40, -14, 14, 40]
          .map((x) =>
            vol(smooth(`${x - 6} 8, ${x + 6} 8, ${x + 3} 22, ${x + 8} 30, ${x - 4} 30`), '#f4f7ff', {
              soft: 2,
              line: 2,
            }),
          )
          .join(''),
    }),
  },
  'scrap-king': cast.boss,
  fireworker: {
    ...cast.boss,
    skin: '#6fc4b4',
    beard: wear.beard('#5a3324'),
    top: { color: '#f24a3a', inside: PRINTS.dots('#ffd042') },
    legs: { color: '#8a2f3f' },
    // The spark on the hat sits where the fuse ends, about 30 -146, so move both together. The
    // three rockets stand 16 apart: their bodies, 14 wide, leave a gap of 2, while the tips, 20
    // wide, overlap by 4, the later over the earlier.
    wear: () => ({
      hat:
        vol(smooth('-46 -108, 0 -132, 46 -108, 40 -96, -40 -96'), '#ffb52e', { soft: 6 }) +
        stroke('M4 -126q10 -24 26 -20', '#5a3a2a', 5) +
        bead(32, -148, 7, '#fff2a0'),
      hold: [-16, 0, 16]
        .map((x) =>
          at(
            x,
            0,
            1,
            vol(rrect(-7, -46, 14, 60, 3), '#e8488a', { soft: 4 }) +
              vol(smooth('-10 -46, 0 -66, 10 -46'), '#ffd042', { soft: 3 }),
          ),
        )
        .join(''),
    }),
  },
  teacher: {
    skin: '#74b4cc',
    mouth: 'buck',
    shape: 'round',
    face: wear.glasses('#f4493f'),
    top: { color: '#f7b52c', inside: PRINTS.dots('#e8488a') },
    legs: { color: '#7a5fd0' },
    shoes: '#e8488a',
    wear: () => ({ hair: wear.bun('#8a4a2a') }),
  },
  pitcher: {
    skin: '#b79ae4',
    mouth: 'tongue',
    shape: 'long',
    top: { color: '#fbf7ff', inside: PRINTS.hoops('#3d8fe0') },
    legs: { color: '#fbf7ff' },
    shoes: '#f4493f',
    // The ball is painted after the glove and so lies in it.
    wear: () => ({
      hat: wear.cap('#3d8fe0', '#ffffff'),
      hold:
        vol(smooth('-24 8, -10 -8, 14 -8, 26 10, 18 34, -14 36'), '#a8623a', { soft: 6 }) + bead(0, 16, 10, '#fff8ea'),
    }),
  },
  farmer: cast.farmer,
  chef: cast.chef,
  griller: {
    skin: '#9db0ea',
    mouth: 'saw',
    shape: 'wide',
    face: wear.moustache('#2a1f3a'),
    top: {
      color: '#3b3048',
      // The panel is 48 wide around `f`. The path draws one bar and then steps 10 to the right and
      // 22 back up four times, which gives five bars from f - 20 to f + 20, all within the panel.
      inside: (_w, h, f) =>
        flat(rrect(f - 24, -h * 0.5, 48, 26, 5), '#ff7a2a') +
        stroke(`M${f - 20} ${-h * 0.46}v22m10 -22v22m10 -22v22m10 -22v22m10 -22v22`, '#3b1a26', 4),
    },
    legs: { color: '#6a4a3a' },
    shoes: '#3a2a3a',
    belly: 13,
    w: 36,
    // The stick comes first and the three pieces cover it, 20 apart in height, each a little
    // further right to follow its slant.
    wear: () => ({
      hair: wear.tuft('#2a1f3a'),
      hat: wear.headband('#f4493f', '#ffe9c2'),
      hold:
        stroke('M-4 40L10 -50', '#e8d8c0', 4) +
        bead(0, 6, 9, '#a8502a') +
        bead(4, -14, 9, '#58b548') +
        bead(8, -34, 9, '#f4493f'),
    }),
  },
  miner: {
    skin: '#d6a0b8',
    mouth: 'gums',
    shape: 'flat',
    marks: ['moss'],
    top: { color: '#8a6a4a', inside: PRINTS.checks('#5a4a3a') },
    legs: { color: '#4c74c9' },
    shoes: '#5a3a2a',
    // The handle ends at y -40, under the pick's head, which is painted over it and reaches down
    // to -38 there.
    wear: () => ({
      hat:
        vol(smooth('-60 -84 .3, -52 -120, 0 -136, 52 -120, 60 -84 .3, 0 -94'), '#ffc42e', { soft: 9 }) +
        bead(-14, -112, 13, '#fff9d0'),
      hold:
        stroke('M-2 44L2 -40', '#8a5a3a', 8) +
        vol(smooth('-40 -26 .1, 2 -52, 44 -26 .1, 2 -38'), '#c8ccdf', { soft: 4 }),
    }),
  },
  tycoon: {
    skin: '#6fc4b4',
    mouth: 'comb',
    shape: 'pear',
    face: wear.glasses('#2a1f3a'),
    top: { color: '#ffc42e', inside: PRINTS.tie('#a35cf0') },
    legs: { color: '#ffb51f' },
    shoes: '#ffffff',
    belly: 12,
    wear: () => ({
      hair: wear.sides('#e8d070'),
      back: vol(smooth('20 -80, 58 -84, 76 -44, 60 -6, 24 -10'), '#c98f57', { soft: 9 }) + bead(46, -44, 11, '#ffd23f'),
    }),
  },
  jogger: cast.jogger,
  swimmer: cast.swimmer,
  toddler: {
    skin: '#d6a0b8',
    mouth: 'gums',
    shape: 'round',
    eyes: { big: 20, small: 20, lid: [0.06, 0.06], tilt: [0, 0] },
    top: {
      color: '#8fd4ff',
      // The bib hangs from the top of the body and scales with `h`: at 42 its sides end at y -16.8
      // and its tip at -10.5. `f` keeps it in line with the front.
      inside: (_w, h, f) =>
        flat(
          smooth(`${f - 18} ${-h}, ${f + 18} ${-h}, ${f + 14} ${-h * 0.4}, ${f} ${-h * 0.25}, ${f - 14} ${-h * 0.4}`),
          '#fff8ea',
        ),
    },
    legs: { color: '#fff8ea', short: true },
    w: 24,
    h: 42,
    hip: 36,
    legR: 11,
    headS: 0.96,
    wear: () => ({ hair: wear.tuft('#c98f57') }),
  },
  strongman: {
    skin: '#92a8ee',
    mouth: 'gape',
    shape: 'wide',
    face: wear.moustache('#2a1f3a'),
    top: { color: '#f4493f', bare: true, inside: PRINTS.hoops('#fff4e0') },
    legs: { color: '#f4493f', short: true },
    shoes: '#3b2f66',
    w: 40,
    armR: 15,
    handS: 1.3,
    wear: () => ({ hair: wear.sides('#2a1f3a') }),
  },
  sleeper: cast.sleeper,
  hotpot: {
    skin: '#c89ad6',
    mouth: 'tusks',
    shape: 'round',
    marks: ['bruise'],
    top: { color: '#e8493f', inside: PRINTS.sash('#ffd042') },
    legs: { color: '#3b2f4a' },
    shoes: '#ffd042',
    belly: 9,
    // The soup's surface lies on the pot's upper edge at y -146, slightly narrower than the rim.
    // The beads come last so that they float on it.
    wear: () => ({
      hat:
        vol(smooth('-62 -104 .2, 62 -104 .2, 50 -146 .2, -50 -146 .2'), '#ffb51f', { soft: 9 }) +
        flat(ellipse(0, -146, 46, 10), '#d8323f') +
        bead(-16, -150, 8, '#fff4e0') +
        bead(12, -152, 9, '#58b548'),
    }),
  },
  rugby: {
    skin: '#74b4cc',
    mouth: 'saw',
    shape: 'wide',
    top: { color: '#58b548', pad: bead(0, -4, 22, '#3a8a30'), inside: PRINTS.hoops('#ffffff') },
    legs: { color: '#ffffff', short: true },
    shoes: '#2a1f3a',
    w: 42,
    armR: 14,
    // The bars of the face guard belong to the hat slot along with the helmet and are painted
    // after it, so they stay in front.
    wear: () => ({
      hat:
        vol(smooth('-62 -66 .3, -58 -112, 0 -136, 58 -112, 62 -58, 44 -50, 40 -84, -30 -86'), '#3a8a30', {
          soft: 10,
          inside: stroke('M0 -140V-84', '#ffffff', 9),
        }) + stroke('M-62 -60H-20M-60 -44H-22M-44 -70V-34', '#e8ecf8', 6),
      hold: vol(smooth('-28 16, 0 2, 28 16, 0 32'), '#a8502a', { soft: 6 }),
    }),
  },
  captain: {
    skin: '#b79ae4',
    mouth: 'buck',
    shape: 'egg',
    brow: '#f4f7ff',
    top: { color: '#3b4f9a', inside: PRINTS.tie('#ffd042') },
    legs: { color: '#3b4f9a' },
    shoes: '#2a1f3a',
    // The brim is painted over the lower edge of the cap, and the badge over both. The ring's red
    // line is longer than the ring, 120 against 110, and is left to `inside` to trim.
    wear: () => ({
      hat:
        vol(smooth('-64 -92, -54 -132, 0 -144, 54 -132, 64 -92, 0 -104'), '#f7f9ff', { soft: 8 }) +
        vol(smooth('-66 -88, 0 -102, 40 -92, 0 -84'), '#2a3a6a', { soft: 4 }) +
        bead(-8, -116, 9, '#ffd042'),
      belt: vol(smooth('-110 -20, 0 -30, 110 -20, 108 2, 0 -4, -108 2'), '#e8c08a', {
        soft: 6,
        inside: stroke('M-120 -10H120', '#f4493f', 5),
      }),
    }),
  },
} satisfies Record<string, Look>;
