import { flame } from '../details';
import {
  at,
  bead,
  type Color,
  cluster,
  cord,
  ellipse,
  flat,
  limb,
  mix,
  type Point,
  ramp,
  rrect,
  type Svg,
  scatter,
  smooth,
  stroke,
  vol,
} from '../draw';
import { by, face, glow, grown, jewel, type Level, leaf, type PlantMouth, petal, skirt, spout, TRIM } from './parts';
import { plants } from './plants';

// Plants that shoot straight up their lane. Each level has one more head, leaf or barrel: it is told at a glance.

const around = (count: number, from: number, to: number): number[] =>
  Array.from({ length: count }, (_, i) => (count === 1 ? 0 : from + ((to - from) * i) / (count - 1)));

const moods = (level: Level, ...four: readonly [PlantMouth, PlantMouth, PlantMouth, PlantMouth]): PlantMouth =>
  by(level, ...four);

/** One to three pods, each with a mouth of its own for peas. */
function edamame(level: Level): Svg {
  const green = by<Color>(level, '#b2e24c', '#9cd949', '#80ce48', '#66c352');
  const hair = 'M-22 -74l-5 -4M22 -74l5 -4M-26 -44l-6 -2M26 -44l6 -2M-23 -22l-5 2M23 -22l5 2';
  const pod = (mood: PlantMouth, angry: Level): Svg =>
    spout(0, -86, 0, 10 + level, 22, by<Color>(level, '#b7e26a', '#b7e26a', '#a5dc6a', '#ffd23f'), level) +
    stroke(hair, ramp(green).line, 2.6) +
    vol(
      smooth(
        '0 -96, 19 -88, 25 -72, 21 -62, 30 -42, 24 -26, 20 -12, 0 -2, -20 -12, -24 -26, -30 -42, -21 -62, -25 -72, -19 -88',
      ),
      green,
      {
        soft: 10,
        inside:
          flat(ellipse(0, -76, 16, 13) + ellipse(0, -16, 15, 11), '#c9ee7a', 'opacity=".7"') +
          flat(ellipse(0, -43, 24, 20), '#d8f590', 'opacity=".6"'),
      },
    ) +
    face(0, -50, 0.92, { level: angry, mouth: mood, iris: '#3f8a2a', eyes: [9, 11.5, 13] });
  const small = (x: number, turn: number, mood: PlantMouth): Svg => at(x, -1, 0.72, pod(mood, 1), turn);
  const heads = by(
    level,
    pod('smile', 1),
    at(-20, 0, 0.86, pod('open', 2), -11) + at(22, 0, 0.86, pod('smirk', 2), 11),
    small(-33, -15, 'oh') + small(33, 15, 'smile') + pod('smirk', 3),
    small(-34, -16, 'grit') + small(34, 16, 'fang') + pod('grit', 4),
  );
  return grown(level, glow('#fff08a', level), skirt('#5fb54a', level), heads, jewel(0, -82, '#ff6a8a', level));
}

/** Alone, three, and then the whole bunch. */
function banana(level: Level): Svg {
  const yellow = by<Color>(level, '#ffe04a', '#ffd83f', '#ffcf35', '#ffc42a');
  const fruit = (color: Color): Svg =>
    vol(
      smooth('4 -116 .2, 13 -114 .2, 13 -98, 26 -72, 27 -36, 12 -6, -10 -4, -26 -24, -27 -58, -12 -86, 1 -100'),
      color,
      {
        soft: 10,
        inside:
          flat(rrect(-4, -122, 24, 14), '#7a5a3a') +
          stroke('M4 -100Q-14 -70 -12 -6M10 -100Q20 -66 12 -4', mix(color, '#d98a1a', 0.6), 3, 'opacity=".7"'),
      },
    );
  const pale = mix(yellow, '#e8a01a', 0.25);
  const behind = by<readonly [number, number][]>(
    level,
    [],
    [
      [-24, 0.82],
      [24, 0.82],
    ],
    [
      [-36, 0.68],
      [36, 0.68],
      [-18, 0.86],
      [18, 0.86],
    ],
    [
      [-40, 0.72],
      [40, 0.72],
      [-21, 0.92],
      [21, 0.92],
    ],
  );
  const peel = [-100, 100, -64, 64]
    .map((turn) => at(0, -12, 1, petal(34 + level * 2, 12, 4, '#fff0a0'), turn))
    .join('');
  return grown(
    level,
    glow('#fff08a', level),
    peel,
    ...behind.map(([turn, size]) => at(turn * 0.5, -6, size, fruit(pale), turn)),
    fruit(yellow),
    level > 1 ? cord('M-28 -68Q0 -58 27 -68', TRIM[level]!, 5) : '',
    face(0, -44, 1, { level, mouth: moods(level, 'oh', 'grin', 'smirk', 'grin'), iris: '#8a5a1a', eyes: [9, 12, 13] }),
    jewel(0, -67, '#59e0ff', level),
  );
}

/** Hot, then hot and cool, then hot in every colour, served on a gold plate. */
function chilli(level: Level): Svg {
  const pepper = (color: Color): Svg =>
    vol(smooth('5 -112 .1, 14 -90, 29 -66, 30 -34, 18 -10, 0 -5, -18 -10, -30 -34, -29 -64, -12 -88'), color, {
      soft: 11,
      inside: stroke('M-14 -76Q-22 -44 -12 -14', ramp(color).pale, 6, 'opacity=".55"'),
    });
  const cap = cluster([smooth('-26 -16, -30 -2 .2, -12 -6, 0 2 .2, 12 -6, 30 -2 .2, 26 -16, 0 -22')], '#4fae4c', {
    soft: 4,
  });
  const side = (x: number, turn: number, color: Color, size = 0.74): Svg =>
    at(x, 0, size, flame(4, -106, 0.7) + pepper(color) + cap, turn);
  const shades =
    vol(smooth('-32 -63 .3, 0 -60, 32 -63 .3, 27 -43, 9 -45, 0 -53, -9 -45, -27 -43'), '#3a2a5e', {
      soft: 4,
      over: stroke('M-22 -51L-15 -59M10 -51L17 -59', '#ffffff', 4, 'opacity=".8"'),
    }) + stroke('M-9 -31Q2 -25 11 -34', '#3a1a2e', 3.6);
  const plate =
    vol(smooth('-52 -14 .3, 52 -14 .3, 38 6, 0 11, -38 6'), '#ffcf3f', { soft: 6 }) +
    bead(-26, -3, 4.6, '#ff5a7a') +
    bead(0, 0, 5.4, '#59e0ff') +
    bead(26, -3, 4.6, '#ff5a7a');
  const eyes = face(0, -50, 1, {
    level,
    mouth: moods(level, 'open', 'smirk', 'fang', 'grit'),
    iris: '#e8702a',
    eyes: [9, 11, 14],
  });
  return grown(
    level,
    glow('#ffb04a', level),
    level < 4 ? skirt('#4fae4c', level) : '',
    level === 4 ? side(-27, -27, '#b04ad0') + side(27, 27, '#ff8a2a') : '',
    level > 2 ? side(-18, -15, '#ffc42e', 0.82) + side(18, 15, '#62bf4a', 0.82) : '',
    flame(5, -102, 0.7 + level * 0.14),
    pepper('#f0402e'),
    level < 4 ? cap : plate,
    level === 2 ? shades : eyes,
  );
}

/** Two leaves, three, four, five: luck grows. */
function clover(level: Level): Svg {
  const green = by<Color>(level, '#7ccc4a', '#62c04f', '#46b35a', '#2fa768');
  const heart = smooth('0 -8 .2, -15 -22, -24 -42, -13 -56, 0 -47 .1, 13 -56, 24 -42, 15 -22');
  const lobe = (turn: number, i: number): Svg =>
    at(
      0,
      -54,
      1.06,
      vol(heart, i % 2 ? ramp(green).light : green, {
        soft: 7,
        sun: turn,
        inside:
          stroke('M0 0V-36M0 -14L-12 -28M0 -14L12 -28', '#d8f5a0', 3, 'opacity=".8"') +
          (level === 4 ? stroke(heart, '#ffe14a', 7) : ''),
      }),
      turn,
    );
  const turns = by(level, around(2, -34, 34), around(3, -64, 64), around(4, -88, 88), around(5, -104, 104));
  return grown(
    level,
    glow('#d8ff8a', level),
    vol(limb(0, -2, 8, 0, -50, 6), '#5fae4a', { soft: 4 }),
    skirt('#5fb54a', level > 1 ? 2 : 1),
    ...turns.map(lobe),
    vol(ellipse(0, -42, 30, 27), mix(green, '#eaffb0', 0.55), { soft: 9 }),
    level > 1 ? cord('M-26 -56Q0 -66 26 -56', TRIM[level]!, 4.6) : '',
    face(0, -44, 0.88, {
      level,
      mouth: moods(level, 'smile', 'smirk', 'open', 'grin'),
      iris: '#2a8a4a',
      eyes: [9, 10, 14],
    }),
    jewel(0, -63, '#ff8ae0', level),
  );
}

/** The green pod, the bud, the flower, the full bloom. */
function lotus(level: Level): Svg {
  const rose = by<Color>(level, '#ff9ac8', '#ff8ac0', '#ff6fb0', '#ff5aa8');
  const pad = vol(smooth('-56 -6, -30 -17, 0 -15, 30 -17, 56 -6, 32 6, 0 9, -32 6'), '#3fae7a', {
    soft: 5,
    inside: stroke('M0 -4L-46 -9M0 -4L46 -9M0 -4L-24 8M0 -4L24 8', '#2a8a64', 2.4),
  });
  const ring = (turns: number[], length: number, w: number, color: Color): Svg =>
    turns.map((turn) => at(0, -30, 1, petal(length, w, 8, color), turn)).join('');
  const seeds = scatter(
    '-20 0, -7 -4, 7 -4, 20 0, -13 4, 1 4, 13 4',
    (x, y) => flat(ellipse(x, -92 + y, 4.4, 2.8), '#4a7a2a') + flat(ellipse(x, -93 + y, 2.6, 1.6), '#e8f58a'),
  );
  const pod =
    vol(smooth('-38 -92 .4, 38 -92 .4, 30 -50, 20 -14, 0 -8, -20 -14, -30 -50'), '#a5d84f', {
      soft: 10,
      inside: stroke('M-22 -90Q-18 -50 -8 -8M22 -90Q18 -50 8 -8M0 -90V-8', '#7ab83a', 3.4, 'opacity=".7"'),
    }) + vol(ellipse(0, -92, 38, 11), '#cdec7a', { soft: 4, over: seeds });
  const bud = vol(smooth('0 -118 .2, 22 -86, 35 -52, 26 -16, 0 -8, -26 -16, -35 -52, -22 -86'), rose, {
    soft: 12,
    inside:
      flat(smooth('0 -124, 13 -84, 8 -40, 0 -20, -8 -40, -13 -84'), '#ffd0e6', 'opacity=".8"') +
      stroke('M-20 -86Q-32 -50 -16 -12M20 -86Q32 -50 16 -12', ramp(rose).deep, 3, 'opacity=".5"'),
  });
  const body = level === 1 ? pod : bud;
  return grown(
    level,
    glow('#ffc8ea', level),
    pad,
    level > 3 ? ring(around(6, -86, 86), 58, 17, '#ffb0d8') : '',
    level > 2 ? ring(around(5, -62, 62), 62 + level, 18, mix(rose, '#ffffff', 0.2)) : '',
    body,
    level > 1 ? at(0, 20, 1, ring([-98, 98, -70, 70], 36, 13, rose)) : '',
    face(0, -50, 0.96, {
      level,
      mouth: moods(level, 'open', 'smile', 'smirk', 'grin'),
      iris: level > 1 ? '#c2407a' : '#4a8a2a',
    }),
    level > 2 ? vol(smooth('-16 -78, -9 -90 .1, 0 -80, 9 -90 .1, 16 -78, 0 -74'), TRIM[level]!, { soft: 3 }) : '',
  );
}

/** A flower that bites. */
function snapper(level: Level): Svg {
  const color = by<Color>(level, '#d86ad0', '#c552c8', '#a83fc0', '#8a35b8');
  const spike = (x: number, y: number, turn: number): Svg =>
    at(
      x,
      y,
      1,
      vol(smooth('-6 2 .2, 0 -17 .1, 6 2 .2'), level > 3 ? '#ffcf3f' : '#fff4d0', { soft: 2, line: 2.4 }),
      turn,
    );
  const bow = cluster([smooth('0 0, -24 -15, -27 9'), smooth('0 0, 24 -15, 27 9'), ellipse(0, 0, 7)], '#ff5a8a', {
    soft: 4,
  });
  const lips = vol(
    smooth('-40 -48, -20 -58, 0 -54, 20 -58, 40 -48, 38 -34, 20 -10, 0 -4, -20 -10, -38 -34'),
    '#ff8ab0',
    { soft: 7 },
  );
  const spikes = '-44 -52 -80, 44 -52 80, -38 -78 -50, 38 -78 50, -20 -96 -22, 20 -96 22, 0 -100 0';
  return grown(
    level,
    glow('#f0a0ff', level),
    skirt('#4fae5a', level),
    leaf(-20, -8, 48 + level * 3, 14, -66, '#6cc24a') + leaf(20, -8, 48 + level * 3, 14, 66, '#6cc24a'),
    level > 2 ? scatter(spikes, spike) : '',
    vol(smooth('0 -100, 32 -90, 47 -58, 38 -24, 0 -6, -38 -24, -47 -58, -32 -90'), color, {
      soft: 13,
      inside: scatter('-30 -78 6, 30 -80 7, -12 -90 5, 14 -94 4, 40 -54 5, -42 -52 5', (x, y, r) =>
        flat(ellipse(x, y, r), '#ffd0f5', 'opacity=".8"'),
      ),
    }),
    lips,
    face(0, -62, 1.04, { level, mouth: 'maw', iris: '#e8a02a', eyes: [10, 11, 13] }),
    level === 2 ? at(20, -96, 0.95, bow, 16) : '',
    jewel(0, -84, '#8af06a', level),
  );
}

/** Full of rubies that it can't keep for itself. */
function pomegranate(level: Level): Svg {
  const red = by<Color>(level, '#f0566a', '#e8425f', '#d9305a', '#c42558');
  const crown = (x: number, turn: number, size: number): Svg => {
    const lip = [-16, -8, 0, 8, 16].flatMap((at, i): Point[] => [
      [at - 4, -22, 0.2],
      [at * 1.4, -38 + Math.abs(i - 2) * 2, 0.1],
    ]);
    const shape = smooth([[-12, 4, 0.3], ...lip, [20, -22, 0.2], [12, 4, 0.3]]);
    const band = TRIM[level] && vol(rrect(-15, -14, 30, 9, 4), TRIM[level], { soft: 3, line: 2.4 });
    return at(x, -76, size, vol(shape, mix(red, '#ffb04a', 0.3), { soft: 5 }) + (band ?? ''), turn);
  };
  const window = smooth('-30 -20, -14 -27, 6 -20, 16 -22, 30 -18, 22 -8, 0 -3, -22 -8');
  const rubies = scatter(
    '-22 -17, -12 -21, -2 -16, 8 -18, 19 -17, -14 -11, 0 -8, 12 -10, -24 -10, 24 -11',
    (x, y) =>
      flat(ellipse(x, y, 5.6, 4.8), '#ff3a6a', 'stroke="#7a1030" stroke-width="1.4"') +
      flat(ellipse(x - 1.6, y - 1.6, 1.6), '#ffffff'),
  );
  return grown(
    level,
    glow('#ffb0b0', level),
    skirt('#58b04a', level),
    level > 2 ? crown(-25, -34, 0.8) + crown(25, 34, 0.8) : '',
    crown(0, 0, level > 1 ? 1.1 : 0.9),
    vol(smooth('0 -82, 32 -76, 47 -44, 34 -10, 0 0, -34 -10, -47 -44, -32 -76'), red, {
      soft: 13,
      inside:
        flat(window, '#ffe9b0', 'stroke="#ffe9b0" stroke-width="7" stroke-linejoin="round"') +
        flat(window, '#8a1038') +
        rubies,
    }),
    face(0, -55, 0.95, {
      level,
      mouth: moods(level, 'smile', 'oh', 'smirk', 'open'),
      iris: '#a02a4a',
      eyes: [9.5, 11, 15],
    }),
    jewel(0, -76, '#ffe14a', level),
  );
}

/** Heads full of parachutes. */
function dandelion(level: Level): Svg {
  const tip = by<Color>(level, '#ffffff', '#e8f6ff', '#d8ecff', '#fff0b0');
  const fluff = (r: number): Svg => {
    const rays = around(18, 0, 340).map((turn) =>
      at(0, 0, 1, stroke(`M0 ${-r * 0.7}V${-r - 5}M-5 ${-r - 9}L0 ${-r - 3}L5 ${-r - 9}`, '#7a94c8', 2.2), turn),
    );
    const puffs = around(12, 0, 330).map((turn) => {
      const angle = (turn * Math.PI) / 180;
      return ellipse(Math.sin(angle) * r * 0.72, -Math.cos(angle) * r * 0.72, r * 0.34);
    });
    return (
      rays.join('') + cluster([...puffs, ellipse(0, 0, r * 0.8)], tip, { soft: 8, seam: 0, shade: 0.4, ink: '#44548a' })
    );
  };
  const head = (x: number, y: number, r: number, mouth: PlantMouth, angry: Level): Svg =>
    vol(limb(x * 0.3, -4, 5, x, y + 10, 4, x * 0.1), '#7cc04a', { soft: 3 }) +
    at(
      x,
      y,
      1,
      fluff(r) + face(0, -5, r / 38, { level: angry, mouth, iris: '#5a7ad0', ink: '#34406e', eyes: [9, 11, 14] }),
    );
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
  return grown(level, glow('#e0f0ff', level), skirt('#5fb54a', level), heads);
}

/** From a carrot with a screw loose to a shuttle. */
function carrot(level: Level): Svg {
  const orange = by<Color>(level, '#ff9a3a', '#ff8a2e', '#ff7a2a', '#fff6ea');
  const metal = by<Color>(level, '#b0b8d0', '#c98f57', '#dfe7f5', '#ffcf3f');
  const hull = smooth('0 -122 .3, 14 -100, 27 -66, 29 -34, 22 -10, 0 -6, -22 -10, -29 -34, -27 -66, -14 -100');
  const green = [-40, 40, -16, 16].map((turn) => leaf(0, -12, 34, 9, 180 + turn, '#5fb54a')).join('');
  const booster = (x: number): Svg =>
    flame(x, -4, 0.62, 180) +
    vol(
      smooth(`${x} -74 .3, ${x + 12} -56, ${x + 12} -10 .3, ${x - 12} -10 .3, ${x - 12} -56`),
      level > 3 ? '#ff8a2e' : '#e8503f',
      {
        soft: 5,
        inside: stroke(`M${x - 14} -46H${x + 14}M${x - 14} -20H${x + 14}`, '#ffe9c2', 5),
      },
    );
  const fin = smooth('18 -52 .2, 48 -18, 54 4 .1, 36 0, 18 -8 .2');
  const wings = vol(fin, '#e8503f', { soft: 5 }) + at(0, 0, -1, vol(fin, '#e8503f', { soft: 5 }), 0, 1);
  const rings = stroke(
    'M-40 -88Q0 -80 40 -88M-40 -22Q0 -12 40 -22M-10 -104h12',
    mix('#ff8a2e', '#c2501a', 0.6),
    3.4,
    'opacity=".8"',
  );
  const nose = flat(smooth('-30 -84, 0 -76, 30 -84, 30 -130, -30 -130'), '#ff8a2e');
  return grown(
    level,
    glow('#ffd08a', level),
    level < 3 ? green : flame(-9, -6, 0.8, 186) + flame(9, -6, 0.8, 174),
    level > 2 ? wings : '',
    level > 1 ? booster(-34) + booster(34) : '',
    vol(hull, orange, { soft: 11, inside: level > 3 ? nose : rings }),
    vol(smooth('-28 -76 .2, 0 -68, 28 -76 .2, 27 -66 .2, 0 -58, -27 -66 .2'), metal, { soft: 3, line: 2.6 }),
    scatter('-20 -70, 0 -64, 20 -70', (x, y) => flat(ellipse(x, y, 2.2), '#4a3a5e')),
    face(0, -40, 0.9, {
      level,
      mouth: moods(level, 'smile', 'grit', 'smirk', 'grit'),
      iris: '#3a78d0',
      eyes: [9, 11.5, 13],
    }),
    level > 2
      ? vol(ellipse(0, -92, 8), '#7fe0ff', {
          soft: 3,
          ink: '#3a2a5e',
          line: 3.4,
          over: flat(ellipse(-3, -95, 2.4), '#ffffff'),
        })
      : '',
  );
}

/** It smiles, and whoever it smiles at burns. */
function sunflower(level: Level): Svg {
  const gold = by<Color>(level, '#ffd83a', '#ffcc2e', '#ffbe24', '#ffb01a');
  const bloom = (mouth: PlantMouth, angry: Level, double: boolean): Svg => {
    const ring = (count: number, length: number, color: Color, start: number): Svg =>
      around(count + 1, start, start + 360)
        .slice(1)
        .map((turn) =>
          at(
            0,
            0,
            1,
            vol(
              smooth([
                [-8, -20],
                [-9, -20 - length * 0.6],
                [0, -22 - length, 0.3],
                [9, -20 - length * 0.6],
                [8, -20],
              ]),
              color,
              { soft: 4, line: 2.8, sun: turn },
            ),
            turn,
          ),
        )
        .join('');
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
  const head = (x: number, y: number, size: number, mouth: PlantMouth, angry: Level, double = false): Svg =>
    stalk(x, y) + at(x, y, size, bloom(mouth, angry, double));
  const heads = by(
    level,
    head(0, -66, 0.86, 'smile', 1),
    head(-29, -84, 0.66, 'open', 1) + head(20, -54, 0.78, 'smirk', 2),
    head(0, -66, 1.0, 'smirk', 3, true),
    head(-40, -78, 0.6, 'oh', 1) + head(40, -78, 0.6, 'smile', 1) + head(0, -58, 0.92, 'grin', 4, true),
  );
  return grown(
    level,
    glow('#fff08a', level),
    skirt('#5fb54a', level),
    heads,
    jewel(0, level > 3 ? -83 : 0, '#ff5a7a', level),
  );
}

/** A rosette of spears. */
function aloe(level: Level): Svg {
  const green = by<Color>(level, '#6fcf9a', '#56c492', '#40b58e', '#2fa592');
  const spear = (length: number, w: number, turn: number, tip?: Color): Svg => {
    const shape = smooth([
      [-w, 0, 0.3],
      [-w * 0.9, -length * 0.5],
      [0, -length, 0.1],
      [w * 0.9, -length * 0.5],
      [w, 0, 0.3],
    ]);
    const teeth = around(4, 0.2, 0.74)
      .map((k) => `M${-w * (1.05 - k * 0.55)} ${-length * k}l-5 -4M${w * (1.05 - k * 0.55)} ${-length * k}l5 -4`)
      .join('');
    const end = tip ? flat(rrect(-30, -length - 4, 60, length * 0.34), tip) : '';
    return at(
      0,
      -8,
      1,
      stroke(teeth, ramp(green).line, 3) +
        vol(shape, green, {
          soft: 6,
          sun: turn,
          inside: stroke(`M-2 0V${-length * 0.8}`, '#c8f5d8', 4, 'opacity=".6"') + end,
        }),
      turn,
    );
  };
  const red: Color | undefined = level > 2 ? '#f4493f' : undefined;
  const turns = around(by(level, 4, 4, 6, 6), -66, 66).sort((a, b) => Math.abs(b) - Math.abs(a));
  return grown(
    level,
    glow('#b0ffe0', level),
    level > 3 ? flame(-26, 0, 0.66, 200) + flame(26, 0, 0.66, 160) : '',
    ...turns.map((turn) => spear(70 + level * 2, 12, turn, level > 3 ? '#ffcf3f' : undefined)),
    level > 1 ? spout(0, -64, 0, 12 + level, 36, mix(green, '#ffffff', 0.3), level) : spear(104, 14, 0),
    level > 2 ? at(-23, -34, 0.9, spear(70, 13, -16, red)) + at(23, -34, 0.9, spear(70, 13, 16, red)) : '',
    vol(smooth('0 -80 .6, 26 -66, 35 -38, 26 -10, 0 -2, -26 -10, -35 -38, -26 -66'), mix(green, '#d8ffe0', 0.3), {
      soft: 11,
    }),
    face(0, -46, 0.96, {
      level,
      mouth: moods(level, 'smirk', 'smile', 'fang', 'grit'),
      iris: '#1f8a7a',
      eyes: [8, 12, 14],
    }),
    jewel(0, -72, '#ff5a7a', level),
  );
}

/** The beginner's ball of thorns, the cactus with arms, with blossoms, and the castle. */
function cactus(level: Level): Svg {
  if (level < 4) return plants.cactus(level);
  const stone = (x: number, y: number): Svg => vol(rrect(x - 9, y - 12, 18, 20, 3), '#ffcf3f', { soft: 3, line: 2.6 });
  return plants.cactus(level) + scatter('-30 -86, 30 -86', stone);
}

/** By the order of the game's levels: four levels each. */
export const shooters = {
  edamame,
  cactus,
  banana,
  chilli,
  clover,
  lotus,
  snapper,
  pomegranate,
  dandelion,
  carrot,
  sunflower,
  aloe,
} satisfies Record<string, (level: Level) => Svg>;
