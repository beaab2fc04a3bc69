/*
 * Draws seven plants as SVG text, one function per plant, standing at the origin and growing
 * towards negative y. A level from 1 to 4 picks colours, faces and arrangements through `by`,
 * while tests such as `level > 2` add parts. The pieces go to `grown` from back to front, so the
 * order of its arguments decides what hides what. `around` spreads angles or fractions evenly and
 * includes both ends, which matters wherever a full circle is laid out.
 */
import { flame } from '../details';
import {
  at,
  type Color,
  cluster,
  cord,
  ellipse,
  flat,
  limb,
  mirrored,
  mix,
  ramp,
  rrect,
  type Svg,
  scatter,
  smooth,
  stroke,
  vol,
} from '../draw';
import { by, face, grown, jewel, type Level, leaf, type PlantMouth, petal, skirt, spout, TRIM } from './parts';

// Flowers and leaves that shoot straight up their lane. Each level has one more head or leaf.

const around = (count: number, from: number, to: number): number[] =>
  Array.from({ length: count }, (_, i) => (count === 1 ? 0 : from + ((to - from) * i) / (count - 1)));

/** Two leaves, three, four, five: luck grows. */
export function clover(level: Level): Svg {
  const green = by<Color>(level, '#7ccc4a', '#62c04f', '#46b35a', '#2fa768');
  // Five points become eight: the mirror repeats the three at the side, while the tip at -8 and
  // the notch at -47 lie on the axis and stay single. Their low roundness keeps them pointed. It
  // is made into a path here because the leaf and its gold edge at level 4 both use it.
  const heart = smooth('0 -8 .2, -15 -22, -24 -42, -13 -56, 0 -47 .1 |');
  // `i` is the index that `map` passes along; every second leaf is lighter, so that neighbours
  // stay apart where they overlap.
  const lobe = (turn: number, i: number): Svg =>
    at(
      [0, -54, 1.06, turn],
      vol(heart, i % 2 ? ramp(green).light : green, {
        soft: 7,
        sun: turn,
        inside:
          stroke('M0 0V-36M0 -14L-12 -28M0 -14L12 -28', '#d8f5a0', 3, 'opacity=".8"') +
          (level === 4 ? stroke(heart, '#ffe14a', 7) : ''),
      }),
    );
  // Always one leaf more than the level. Both ends count, so three leaves stand at -64, 0 and 64,
  // and four at -88, about -29, about 29 and 88.
  const turns = by(level, around(2, -34, 34), around(3, -64, 64), around(4, -88, 88), around(5, -104, 104));
  return grown(
    level,
    vol(limb(0, -2, 8, 0, -50, 6), '#5fae4a', { soft: 4 }),
    skirt('#5fb54a', level > 1 ? 2 : 1),
    ...turns.map(lobe),
    vol(ellipse(0, -42, 30, 27), mix(green, '#eaffb0', 0.55), { soft: 9 }),
    level > 1 ? cord('M-26 -56Q0 -66 26 -56', TRIM[level]!, 4.6) : '',
    face(0, -44, 0.88, { level, mouth: ['smile', 'smirk', 'open', 'grin'], iris: '#2a8a4a', eyes: [9, 10, 14] }),
    jewel(0, -63, '#ff8ae0', level),
  );
}

/** The green pod, the bud, the flower, the full bloom. */
export function lotus(level: Level): Svg {
  const rose = by<Color>(level, '#ff9ac8', '#ff8ac0', '#ff6fb0', '#ff5aa8');
  // The mirror covers only the upper edge here: three points give five, and the three after the
  // '|' are added as they stand to close the lower edge.
  const pad = vol('-56 -6, -30 -17, 0 -15 | 32 6, 0 9, -32 6', '#3fae7a', {
    soft: 5,
    inside: stroke('M0 -4L-46 -9M0 -4L46 -9M0 -4L-24 8M0 -4L24 8', '#2a8a64', 2.4),
  });
  // Petals turn about (0, -30) and are joined in the order of the list. The front petals name the
  // outer pair first, so the inner pair lies over it, and the shift by 20 there moves their centre
  // down to -10.
  const ring = (turns: number[], length: number, w: number, color: Color): Svg =>
    turns.map((turn) => at([0, -30, 1, turn], petal(length, w, 8, color))).join('');
  // Places are relative to the pod's top at y = -92 and stay within its 38 by 11 rim. The lighter,
  // smaller spot one unit higher leaves a dark edge below each seed.
  const seeds = scatter(
    '-20 0, -7 -4, 7 -4, 20 0, -13 4, 1 4, 13 4',
    (x, y) => flat(ellipse(x, -92 + y, 4.4, 2.8), '#4a7a2a') + flat(ellipse(x, -93 + y, 2.6, 1.6), '#e8f58a'),
  );
  // The rim is joined second and covers the straight upper edge of the pod, which makes it look
  // open.
  const pod =
    vol('-38 -92 .4, 38 -92 .4, 30 -50, 20 -14, 0 -8, -20 -14, -30 -50', '#a5d84f', {
      soft: 10,
      inside: stroke('M-22 -90Q-18 -50 -8 -8M22 -90Q18 -50 8 -8M0 -90V-8', '#7ab83a', 3.4, 'opacity=".7"'),
    }) + vol(ellipse(0, -92, 38, 11), '#cdec7a', { soft: 4, over: seeds });
  const bud = vol('0 -118 .2, 22 -86, 35 -52, 26 -16, 0 -8 |', rose, {
    soft: 12,
    inside:
      flat('0 -124, 13 -84, 8 -40, 0 -20 |', '#ffd0e6', 'opacity=".8"') +
      stroke('M-20 -86Q-32 -50 -16 -12M20 -86Q32 -50 16 -12', ramp(rose).deep, 3, 'opacity=".5"'),
  });
  // Only level 1 shows the pod. From level 2 on the bud takes its place, and further petals gather
  // in front of it and, from level 3, behind it.
  const body = level === 1 ? pod : bud;
  return grown(
    level,
    pad,
    level > 3 ? ring(around(6, -86, 86), 58, 17, '#ffb0d8') : '',
    level > 2 ? ring(around(5, -62, 62), 62 + level, 18, mix(rose, '#ffffff', 0.2)) : '',
    body,
    level > 1 ? at([0, 20], ring([-98, 98, -70, 70], 36, 13, rose)) : '',
    face(0, -50, 0.96, { level, mouth: ['open', 'smile', 'smirk', 'grin'], iris: level > 1 ? '#c2407a' : '#4a8a2a' }),
    level > 2 ? vol('-16 -78, -9 -90 .1, 0 -80 | 0 -74', TRIM[level]!, { soft: 3 }) : '',
  );
}

/** A flower that bites. */
export function snapper(level: Level): Svg {
  const color = by<Color>(level, '#d86ad0', '#c552c8', '#a83fc0', '#8a35b8');
  // Drawn pointing up from its foot and then turned about that foot, so one shape serves for every
  // direction.
  const spike = (x: number, y: number, turn: number): Svg =>
    at([x, y, 1, turn], vol('-6 2 .2, 0 -17 .1, 6 2 .2', level > 3 ? '#ffcf3f' : '#fff4d0', { soft: 2, line: 2.4 }));
  const bow = cluster(['0 0, -24 -15, -27 9', '0 0, 24 -15, 27 9', ellipse(0, 0, 7)], '#ff5a8a', { soft: 4 });
  // The mirror gives the upper lip, and the five points after it run back along the lower one from
  // right to left. It must come after the body and before the face.
  const lips = vol('-40 -48, -20 -58, 0 -54 | 38 -34, 20 -10, 0 -4, -20 -10, -38 -34', '#ff8ab0', { soft: 7 });
  // Triples of x, y and turn: the third number is not a roundness here, as `scatter` hands it to
  // `spike`. So '-44 -52 -80' lies almost flat to the left, and the last one stands upright on
  // top.
  const spikes = '-44 -52 -80, 44 -52 80, -38 -78 -50, 38 -78 50, -20 -96 -22, 20 -96 22, 0 -100 0';
  return grown(
    level,
    skirt('#4fae5a', level),
    leaf(-20, -8, 48 + level * 3, 14, -66, '#6cc24a') + leaf(20, -8, 48 + level * 3, 14, 66, '#6cc24a'),
    level > 2 ? scatter(spikes, spike) : '',
    vol('0 -100, 32 -90, 47 -58, 38 -24, 0 -6 |', color, {
      soft: 13,
      inside: scatter('-30 -78 6, 30 -80 7, -12 -90 5, 14 -94 4, 40 -54 5, -42 -52 5', (x, y, r) =>
        flat(ellipse(x, y, r), '#ffd0f5', 'opacity=".8"'),
      ),
    }),
    lips,
    face(0, -62, 1.04, { level, mouth: 'maw', iris: '#e8a02a', eyes: [10, 11, 13] }),
    level === 2 ? at([20, -96, 0.95, 16], bow) : '',
    jewel(0, -84, '#8af06a', level),
  );
}

/** Heads full of parachutes. */
export function dandelion(level: Level): Svg {
  const tip = by<Color>(level, '#ffffff', '#e8f6ff', '#d8ecff', '#fff0b0');
  // Everything but a few fixed lengths follows from `r`, so small and big heads keep their
  // proportions. The rays come first, and the puffs cover their inner ends.
  const fluff = (r: number): Svg => {
    // Ends at 340, not 360: eighteen rays with both ends included are 20 degrees apart, and 360
    // would put the last on top of the first. With r = 34 a ray runs from 23.8 to 39 and so shows
    // beyond the puffs, which reach about 36.
    const rays = around(18, 0, 340).map((turn) =>
      at([0, 0, 1, turn], stroke(`M0 ${-r * 0.7}V${-r - 5}M-5 ${-r - 9}L0 ${-r - 3}L5 ${-r - 9}`, '#7a94c8', 2.2)),
    );
    // Twelve circles 30 degrees apart, clockwise from the top. They cover the band from 0.38 to
    // 1.06 of `r`, and the middle ellipse reaches 0.8, so no hole is left between them.
    const puffs = around(12, 0, 330).map((turn) => {
      const angle = (turn * Math.PI) / 180;
      return ellipse(Math.sin(angle) * r * 0.72, -Math.cos(angle) * r * 0.72, r * 0.34);
    });
    return (
      rays.join('') + cluster([...puffs, ellipse(0, 0, r * 0.8)], tip, { soft: 8, seam: 0, shade: 0.4, ink: '#44548a' })
    );
  };
  // The stem starts at 0.3 of `x`, so the stems gather near the middle, and it bulges outward: for
  // x = -38 it starts at -11.4 and bends 3.8 to the left. `angry` is the level for this face
  // alone, not that of the plant.
  const head = (x: number, y: number, r: number, mouth: PlantMouth, angry: Level): Svg =>
    vol(limb(x * 0.3, -4, 5, x, y + 10, 4, x * 0.1), '#7cc04a', { soft: 3 }) +
    at(
      [x, y],
      fluff(r) + face(0, -5, r / 38, { level: angry, mouth, iris: '#5a7ad0', ink: '#34406e', eyes: [9, 11, 14] }),
    );
  // The four arrangements are built on each call, before `by` picks one, so `head` has to work
  // whatever the level. The main head comes last, lies in front and carries the plant's own level;
  // the others have milder faces.
  const heads = by(
    level,
    head(0, -62, 34, 'smile', 1),
    head(-27, -78, 25, 'oh', 1) + head(20, -52, 30, 'open', 2),
    head(-34, -76, 23, 'smile', 1) + head(34, -80, 23, 'oh', 1) + head(0, -50, 32, 'smirk', 3),
    head(-38, -62, 24, 'smile', 1) +
      head(38, -62, 24, 'grin', 1) +
      head(0, -98, 24, 'oh', 1) +
      head(0, -48, 34, 'grit', 4),
  );
  return grown(level, skirt('#5fb54a', level), heads);
}

/** It smiles, and its smile burns. */
export function sunflower(level: Level): Svg {
  const gold = by<Color>(level, '#ffd83a', '#ffcc2e', '#ffbe24', '#ffb01a');
  const bloom = (mouth: PlantMouth, angry: Level, double: boolean): Svg => {
    // One angle too many is asked for and the first dropped, since start and start + 360 are the
    // same place. Twelve petals from 0 thus stand at 30, 60 and so on up to 360.
    const ring = (count: number, length: number, color: Color, start: number): Svg =>
      around(count + 1, start, start + 360)
        .slice(1)
        .map((turn) =>
          at(
            [0, 0, 1, turn],
            vol(
              mirrored([
                [-8, -20],
                [-9, -20 - length * 0.6],
                [0, -22 - length, 0.3],
              ]),
              color,
              { soft: 4, line: 2.8, sun: turn },
            ),
          ),
        )
        .join('');
    // The back ring starts at 15, half of the 30 degrees between petals, so its longer petals fill
    // the gaps of the front ring. The disc comes later and covers the petal feet, which begin only
    // 20 from the middle.
    return (
      (double ? ring(12, 33, mix(gold, '#ff8a2a', 0.55), 15) : '') +
      ring(12, 25, gold, 0) +
      vol(ellipse(0, 0, 30, 29), '#b8703a', {
        soft: 9,
        inside: scatter('-20 -14, -10 -22, 2 -24, 14 -20, 22 -10, -24 0, 24 4, -16 18, 16 18, 0 24', (x, y) =>
          flat(ellipse(x, y, 2, 2.6), '#7a4424'),
        ),
      }) +
      face(0, -7, 0.92, { level: angry, mouth, iris: '#c9701a', eyes: [9, 11, 13] })
    );
  };
  const stalk = (x: number, y: number): Svg => vol(limb(x * 0.2, -2, 6, x, y, 5, x * 0.12), '#5fae4a', { soft: 4 });
  // The stalk runs to the middle of the bloom, which then covers its end. `size` scales the bloom
  // only, so stalks are equally thick under small and big heads.
  const head = (x: number, y: number, size: number, mouth: PlantMouth, angry: Level, double = false): Svg =>
    stalk(x, y) + at([x, y, size], bloom(mouth, angry, double));
  // Level 3 has a single head again, but a larger one with the double ring; level 4 puts two small
  // ones behind it.
  const heads = by(
    level,
    head(0, -66, 0.86, 'smile', 1),
    head(-29, -84, 0.66, 'open', 1) + head(20, -54, 0.78, 'smirk', 2),
    head(0, -66, 1.0, 'smirk', 3, true),
    head(-40, -78, 0.6, 'oh', 1) + head(40, -78, 0.6, 'smile', 1) + head(0, -58, 0.92, 'grin', 4, true),
  );
  return grown(level, skirt('#5fb54a', level), heads, jewel(0, level > 3 ? -83 : 0, '#ff5a7a', level));
}

/** A rosette of spears. */
export function aloe(level: Level): Svg {
  const green = by<Color>(level, '#6fcf9a', '#56c492', '#40b58e', '#2fa592');
  const spear = (length: number, w: number, turn: number, tip?: Color): Svg => {
    const shape = smooth(
      mirrored([
        [-w, 0, 0.3],
        [-w * 0.9, -length * 0.5],
        [0, -length, 0.1],
      ]),
    );
    // The fractions are 0.2, 0.38, 0.56 and 0.74 of the length, and the teeth move inward as the
    // spear narrows: with w = 12 from about 11.3 to 7.7. They are joined before the body, so that
    // it covers their roots.
    const teeth = around(4, 0.2, 0.74)
      .map((k) => `M${-w * (1.05 - k * 0.55)} ${-length * k}l-5 -4M${w * (1.05 - k * 0.55)} ${-length * k}l5 -4`)
      .join('');
    // A band over roughly the upper third. It is 60 wide, far more than the spear, and therefore
    // has to go into `inside`.
    const end = tip ? flat(rrect(-30, -length - 4, 60, length * 0.34), tip) : '';
    return at(
      [0, -8, 1, turn],
      stroke(teeth, ramp(green).line, 3) +
        vol(shape, green, {
          soft: 6,
          sun: turn,
          inside: stroke(`M-2 0V${-length * 0.8}`, '#c8f5d8', 4, 'opacity=".6"') + end,
        }),
    );
  };
  const red: Color | undefined = level > 2 ? '#f4493f' : undefined;
  // Sorted by how far they lean, so that upright spears lie over the outer ones: four of them come
  // as -66, 66, -22, 22. Sorting in place harms nothing, as `around` returns a new array.
  const turns = around(by(level, 4, 4, 6, 6), -66, 66).sort((a, b) => Math.abs(b) - Math.abs(a));
  return grown(
    level,
    level > 3 ? flame(-26, 0, 0.66, 200) + flame(26, 0, 0.66, 160) : '',
    ...turns.map((turn) => spear(70 + level * 2, 12, turn, level > 3 ? '#ffcf3f' : undefined)),
    level > 1 ? spout(0, -64, 0, 12 + level, 36, mix(green, '#ffffff', 0.3), level) : spear(104, 14, 0),
    level > 2 ? at([-23, -34, 0.9], spear(70, 13, -16, red)) + at([23, -34, 0.9], spear(70, 13, 16, red)) : '',
    vol('0 -80 .6, 26 -66, 35 -38, 26 -10, 0 -2 |', mix(green, '#d8ffe0', 0.3), { soft: 11 }),
    face(0, -46, 0.96, { level, mouth: ['smirk', 'smile', 'fang', 'grit'], iris: '#1f8a7a', eyes: [8, 12, 14] }),
    jewel(0, -72, '#ff5a7a', level),
  );
}

/** The beginner's ball of thorns, the cactus with arms, with blossoms, and the castle. */
export function cactus(level: Level): Svg {
  const color = by<Color>(level, '#63c58a', '#4dbb86', '#36ab8a', '#2b95a0');
  const { deep } = ramp(color);
  // The outline is painted first and the fill over it; on a spine only 4.4 wide the stroke would
  // otherwise eat up much of the pale colour.
  const spine = (x: number, y: number, turn: number): Svg =>
    at(
      [x, y, 1, turn],
      flat('M-2.2 0L0 -9L2.2 0Z', '#fff8dc', `stroke="${deep}" stroke-width="1.6" paint-order="stroke"`),
    );
  // 1.257 is a fifth of a full turn in radians, so five petals close the circle.
  const petals = [0, 1, 2, 3, 4].map((i) => ellipse(Math.sin(i * 1.257) * 7, -Math.cos(i * 1.257) * 6, 6.5, 6));
  const bloom = cluster(petals, '#ff8ac0', { soft: 3, line: 2.4, seam: 1.4 }) + flat(ellipse(0, 0, 4), '#ffd84a');
  // Drawn for the right side. The left one is the same arm with a width scale of -1, spines and
  // blossom included. Both go in before the body, which hides the blunt inner end.
  const arm =
    vol('-6 10, 14 10, 24 -4, 24 -24, 16 -32, 7 -24, 7 -8, -6 -8', color, { soft: 6 }) +
    spine(24, -14, 80) +
    spine(14, 8, 150) +
    (level > 2 ? at([16, -31, 0.8], bloom) : '');
  const stone = (x: number, y: number): Svg => vol(rrect(x - 9, y - 12, 18, 20, 3), '#ffcf3f', { soft: 3, line: 2.6 });
  const plant = grown(
    level,
    skirt(by<Color>(level, '#8ac84a', '#7cc04a', '#5fb552', '#46a95e'), level > 1 ? 2 : 1),
    level > 1 ? at([-34, -40, -1, 0, 1], arm) + at([34, -40], arm) : '',
    spout(0, -76, 0, 21 + level * 1.5, 24 + level * 2, mix(color, '#ffe27a', 0.25), level),
    vol('0 -88, 32 -80, 43 -46, 34 -14, 0 -4 |', color, {
      soft: 12,
      inside: stroke('M-22 -92Q-36 -46 -20 0M22 -92Q36 -46 20 0', deep, 3.4, 'opacity=".55"'),
    }),
    scatter('-37 -62 -70, 37 -62 70, -40 -34 -95, 40 -34 95, -24 -82 -30, 24 -82 30', spine),
    face(0, -44, 1.05, { level, mouth: ['oh', 'smirk', 'smirk', 'fang'], iris: '#2a7a6a', eyes: [9.5, 9.5, 17] }),
    level > 2 ? cord('M-34 -73Q0 -62 34 -73', level > 3 ? '#ffcf3f' : '#ef4f4a', 6.5) : '',
    jewel(0, -67, '#ff5a7a', level),
  );
  // The stones are added after `grown` has returned, so they lie over the whole plant and nothing
  // `grown` does to its parts applies to them.
  return level < 4 ? plant : plant + scatter('-30 -86, 30 -86', stone);
}
