/*
 * Draws five fruits as SVG text, standing at the origin with negative y upward. Most have a local
 * function that draws one fruit or part around the middle, and `at` sets tilted, often smaller
 * copies beside it; these come first, so that the main fruit covers their inner edges. The level
 * chooses colours and arrangements through `by` and switches parts on or off. Lists written as
 * text are read by `scatter`, and the callback decides whether the numbers are a place, a turn or
 * a size.
 */
import { flame } from '../details';
import {
  at,
  bead,
  type Color,
  cluster,
  cord,
  ellipse,
  flat,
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
import { by, face, grown, jewel, type Level, leaf, type PlantMouth, petal, skirt, spout, TRIM } from './parts';

// Fruits that shoot straight up their lane. Each level has one more of them, or one more barrel.

/** One to three pods, each with a mouth of its own for peas. */
export function edamame(level: Level): Svg {
  const green = by<Color>(level, '#b2e24c', '#9cd949', '#80ce48', '#66c352');
  // Three short hairs a side, starting just within the outline. They are joined before the pod, so
  // only their tips stick out.
  const hair = 'M-22 -74l-5 -4M22 -74l5 -4M-26 -44l-6 -2M26 -44l6 -2M-23 -22l-5 2M23 -22l5 2';
  // Barrel and pod colour follow the plant's `level`, but the face follows `angry`; so the small
  // pods of a level 4 plant have gold barrels and still the face of level 1.
  const pod = (mood: PlantMouth, angry: Level): Svg =>
    spout(0, -86, 0, 10 + level, 22, by<Color>(level, '#b7e26a', '#b7e26a', '#a5dc6a', '#ffd23f'), level) +
    stroke(hair, ramp(green).line, 2.6) +
    vol('0 -96, 19 -88, 25 -72, 21 -62, 30 -42, 24 -26, 20 -12, 0 -2 |', green, {
      soft: 10,
      inside:
        flat(ellipse(0, -76, 16, 13) + ellipse(0, -16, 15, 11), '#c9ee7a', 'opacity=".7"') +
        flat(ellipse(0, -43, 24, 20), '#d8f590', 'opacity=".6"'),
    }) +
    face(0, -50, 0.92, { level: angry, mouth: mood, iris: '#3f8a2a', eyes: [9, 11.5, 13] });
  const small = (x: number, turn: number, mood: PlantMouth): Svg => at([x, -1, 0.72, turn], pod(mood, 1));
  // One pod, two, three, and three again: level 4 changes moods, the lean and the main face, not
  // the number. The big pod comes last to stand in front.
  const heads = by(
    level,
    pod('smile', 1),
    at([-20, 0, 0.86, -11], pod('open', 2)) + at([22, 0, 0.86, 11], pod('smirk', 2)),
    small(-33, -15, 'oh') + small(33, 15, 'smile') + pod('smirk', 3),
    small(-34, -16, 'grit') + small(34, 16, 'fang') + pod('grit', 4),
  );
  return grown(level, skirt('#5fb54a', level), heads, jewel(0, -82, '#ff6a8a', level));
}

/** Alone, three, and then the whole bunch. */
export function banana(level: Level): Svg {
  const yellow = by<Color>(level, '#ffe04a', '#ffd83f', '#ffcf35', '#ffc42a');
  const fruit = (color: Color): Svg =>
    vol('4 -116 .2, 13 -114 .2, 13 -98, 26 -72, 27 -36, 12 -6, -10 -4, -26 -24, -27 -58, -12 -86, 1 -100', color, {
      soft: 10,
      inside:
        flat(rrect(-4, -122, 24, 14), '#7a5a3a') +
        stroke('M4 -100Q-14 -70 -12 -6M10 -100Q20 -66 12 -4', mix(color, '#d98a1a', 0.6), 3, 'opacity=".7"'),
    });
  const pale = mix(yellow, '#e8a01a', 0.25);
  // Pairs of turn and size, not places. The outer, smaller fruits are named first, so the inner
  // ones lie over them.
  const places = by(
    level,
    '',
    '-24 .82, 24 .82',
    '-36 .68, 36 .68, -18 .86, 18 .86',
    '-40 .72, 40 .72, -21 .92, 21 .92',
  );
  // The turn also gives the shift: at -40 a fruit leans left and moves 20 to the left, so the
  // bunch spreads from a common foot.
  const behind = places && scatter(places, (turn, size) => at([turn * 0.5, -6, size, turn], fruit(pale)));
  // Single numbers, each the turn of one flap. The pair at 100 goes past the horizontal, so its
  // tips hang down a little.
  const peel = scatter('-100, 100, -64, 64', (turn) => at([0, -12, 1, turn], petal(34 + level * 2, 12, 4, '#fff0a0')));
  return grown(
    level,
    peel,
    behind,
    fruit(yellow),
    level > 1 ? cord('M-28 -68Q0 -58 27 -68', TRIM[level]!, 5) : '',
    face(0, -44, 1, { level, mouth: ['oh', 'grin', 'smirk', 'grin'], iris: '#8a5a1a', eyes: [9, 12, 13] }),
    jewel(0, -67, '#59e0ff', level),
  );
}

/** Hot, then hot and cool, then hot in every colour, served on a gold plate. */
export function chilli(level: Level): Svg {
  const pepper = (color: Color): Svg =>
    vol('5 -112 .1, 14 -90, 29 -66, 30 -34, 18 -10, 0 -5, -18 -10, -30 -34, -29 -64, -12 -88', color, {
      soft: 11,
      inside: stroke('M-14 -76Q-22 -44 -12 -14', ramp(color).pale, 6, 'opacity=".55"'),
    });
  // Four points, three mirrored and one closing the top make eight. The cap sits at the foot, as
  // the pepper stands with its tip up.
  const cap = cluster(['-26 -16, -30 -2 .2, -12 -6, 0 2 .2 | 0 -22'], '#4fae4c', { soft: 4 });
  // The flame goes in before the pepper, which hides its lower end; the whole then shrinks and
  // turns together about its foot.
  const side = (x: number, turn: number, color: Color, size = 0.74): Svg =>
    at([x, 0, size, turn], flame(4, -106, 0.7) + pepper(color) + cap);
  // Stands in for the entire face at level 2 and therefore brings a mouth of its own.
  const shades =
    vol('-32 -63 .3, 0 -60, 32 -63 .3, 27 -43, 9 -45, 0 -53, -9 -45, -27 -43', '#3a2a5e', {
      soft: 4,
      over: stroke('M-22 -51L-15 -59M10 -51L17 -59', '#ffffff', 4, 'opacity=".8"'),
    }) + stroke('M-9 -31Q2 -25 11 -34', '#3a1a2e', 3.6);
  // Takes the place of the main pepper's cap at level 4, when the skirt is left out too.
  const plate =
    vol('-52 -14 .3, 52 -14 .3, 38 6, 0 11, -38 6', '#ffcf3f', { soft: 6 }) +
    bead(-26, -3, 4.6, '#ff5a7a') +
    bead(0, 0, 5.4, '#59e0ff') +
    bead(26, -3, 4.6, '#ff5a7a');
  const eyes = face(0, -50, 1, { level, mouth: ['open', 'smirk', 'fang', 'grit'], iris: '#e8702a', eyes: [9, 11, 14] });
  return grown(
    level,
    level < 4 ? skirt('#4fae4c', level) : '',
    level === 4 ? side(-27, -27, '#b04ad0') + side(27, 27, '#ff8a2a') : '',
    level > 2 ? side(-18, -15, '#ffc42e', 0.82) + side(18, 15, '#62bf4a', 0.82) : '',
    flame(5, -102, 0.7 + level * 0.14),
    pepper('#f0402e'),
    level < 4 ? cap : plate,
    level === 2 ? shades : eyes,
  );
}

/** Full of rubies that it can't keep for itself. */
export function pomegranate(level: Level): Svg {
  const red = by<Color>(level, '#f0566a', '#e8425f', '#d9305a', '#c42558');
  const crown = (x: number, turn: number, size: number): Svg => {
    // Two points for each of five teeth: the notch before it and its tip. Tips spread out by 1.4
    // and are highest in the middle, at -34, -36, -38, -36 and -34. Within this callback `at` is a
    // number and hides the imported function.
    const lip = [-16, -8, 0, 8, 16].flatMap((at, i): Point[] => [
      [at - 4, -22, 0.2],
      [at * 1.4, -38 + Math.abs(i - 2) * 2, 0.1],
    ]);
    // The points run from the left foot over the teeth to the right foot; [20, -22] is the notch
    // after the last tooth. Changing their order would make the outline cross itself.
    const shape = smooth([[-12, 4, 0.3], ...lip, [20, -22, 0.2], [12, 4, 0.3]]);
    // A level without an entry in TRIM gets no band, and the crown is joined with empty text
    // instead.
    const band = TRIM[level] && vol(rrect(-15, -14, 30, 9, 4), TRIM[level], { soft: 3, line: 2.4 });
    return at([x, -76, size, turn], vol(shape, mix(red, '#ffb04a', 0.3), { soft: 5 }) + (band ?? ''));
  };
  // Filled twice: first in cream with a stroke 7 wide, then dark without one. The dark fill covers
  // the inner half of the stroke, which leaves a rind of 3.5 around the opening.
  const window = smooth('-30 -20, -14 -27, 6 -20, 16 -22, 30 -18, 22 -8, 0 -3, -22 -8');
  const rubies = scatter(
    '-22 -17, -12 -21, -2 -16, 8 -18, 19 -17, -14 -11, 0 -8, 12 -10, -24 -10, 24 -11',
    (x, y) =>
      flat(ellipse(x, y, 5.6, 4.8), '#ff3a6a', 'stroke="#7a1030" stroke-width="1.4"') +
      flat(ellipse(x - 1.6, y - 1.6, 1.6), '#ffffff'),
  );
  return grown(
    level,
    skirt('#58b04a', level),
    level > 2 ? crown(-25, -34, 0.8) + crown(25, 34, 0.8) : '',
    crown(0, 0, level > 1 ? 1.1 : 0.9),
    vol('0 -82, 32 -76, 47 -44, 34 -10, 0 0 |', red, {
      soft: 13,
      inside:
        flat(window, '#ffe9b0', 'stroke="#ffe9b0" stroke-width="7" stroke-linejoin="round"') +
        flat(window, '#8a1038') +
        rubies,
    }),
    face(0, -55, 0.95, { level, mouth: ['smile', 'oh', 'smirk', 'open'], iris: '#a02a4a', eyes: [9.5, 11, 15] }),
    jewel(0, -76, '#ffe14a', level),
  );
}

/** From a carrot with a screw loose to a shuttle. */
export function carrot(level: Level): Svg {
  const orange = by<Color>(level, '#ff9a3a', '#ff8a2e', '#ff7a2a', '#fff6ea');
  const metal = by<Color>(level, '#b0b8d0', '#c98f57', '#dfe7f5', '#ffcf3f');
  const hull = smooth('0 -122 .3, 14 -100, 27 -66, 29 -34, 22 -10, 0 -6 |');
  // The 180 turns the leaves downward, since the carrot stands on its thick end. From level 3 two
  // flames take their place.
  const green = scatter('-40, 40, -16, 16', (turn) => leaf(0, -12, 34, 9, 180 + turn, '#5fb54a'));
  // The outline is built as text around `x`, so both sides share it. The stripes reach 14 to each
  // side, 2 more than the body, and belong in `inside`.
  const booster = (x: number): Svg =>
    flame(x, -4, 0.62, 180) +
    vol(
      `${x} -74 .3, ${x + 12} -56, ${x + 12} -10 .3, ${x - 12} -10 .3, ${x - 12} -56`,
      level > 3 ? '#ff8a2e' : '#e8503f',
      { soft: 5, inside: stroke(`M${x - 14} -46H${x + 14}M${x - 14} -20H${x + 14}`, '#ffe9c2', 5) },
    );
  const fin = smooth('18 -52 .2, 48 -18, 54 4 .1, 36 0, 18 -8 .2');
  // The left wing is the right one with a width scale of -1.
  const wings = vol(fin, '#e8503f', { soft: 5 }) + at([0, 0, -1, 0, 1], vol(fin, '#e8503f', { soft: 5 }));
  const rings = stroke(
    'M-40 -88Q0 -80 40 -88M-40 -22Q0 -12 40 -22M-10 -104h12',
    mix('#ff8a2e', '#c2501a', 0.6),
    3.4,
    'opacity=".8"',
  );
  // At level 4 the hull is nearly white, and this paints its tip orange in place of the rings. It
  // reaches above and beside the hull, so that no pale edge remains; only its lower edge, around
  // -80, shows as a line.
  const nose = flat('-30 -84, 0 -76, 30 -84, 30 -130, -30 -130', '#ff8a2e');
  return grown(
    level,
    level < 3 ? green : flame(-9, -6, 0.8, 186) + flame(9, -6, 0.8, 174),
    level > 2 ? wings : '',
    level > 1 ? booster(-34) + booster(34) : '',
    vol(hull, orange, { soft: 11, inside: level > 3 ? nose : rings }),
    vol('-28 -76 .2, 0 -68, 28 -76 .2, 27 -66 .2, 0 -58, -27 -66 .2', metal, { soft: 3, line: 2.6 }),
    scatter('-20 -70, 0 -64, 20 -70', (x, y) => flat(ellipse(x, y, 2.2), '#4a3a5e')),
    face(0, -40, 0.9, { level, mouth: ['smile', 'grit', 'smirk', 'grit'], iris: '#3a78d0', eyes: [9, 11.5, 13] }),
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
