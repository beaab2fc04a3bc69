/*
 * Draws two sets of pictures: white pieces for bursts, and the beds under plants, ranked by
 * splendour. A bed is a string of shapes in which later ones cover earlier ones, so the stones or
 * the hoop come first and the ornaments after them. `onRim` sets the ornaments on a flat ellipse
 * and hands each its index, from which colour and size are chosen.
 */
import { at, bead, type Color, cord, ellipse, flat, mix, poly, type Svg, soft, spark, stroke, vol } from '../kit/draw';
import { flower, pebble } from '../kit/ground/ground';
import { centred, type Pictures } from '../kit/sheet';

/** What flies about when something bursts. White: the game gives each piece its colour. */
export const scraps: Pictures = {
  'scrap/leaf': vol('0 -13 .1, 8 -3, 6 7, 0 13 .1, -6 7, -8 -3', '#ffffff', {
    soft: 3,
    line: 2,
    inside: stroke('M0 12V-9', '#c9cfc4', 2),
  }),
  'scrap/spark': spark(0, 0, 15) + soft(0, 0, 9, 9, '#ffffff', 0.9),
  'scrap/splinter': vol(poly('-4 -15, 1 -11, 4 -16, 5 9, 1 15, -2 10, -5 13'), '#ffffff', { soft: 3, line: 2 }),
  'scrap/clod': vol('-7 2, -5 -6, 3 -7, 8 -1, 5 6, -3 7', '#ffffff', { soft: 3, line: 2 }),
  'scrap/butterfly':
    vol('0 -2 .2, -9 -14, -18 -11, -16 -1, -6 2, -13 9, -6 13, 0 4 .2', '#ffffff', { soft: 3, line: 2 }) +
    vol('0 -2 .2, 9 -14, 18 -11, 16 -1, 6 2, 13 9, 6 13, 0 4 .2', '#ffffff', { soft: 3, line: 2 }) +
    stroke('M0 -7V8', '#3b1a36', 4),
  'scrap/puff':
    soft(0, 0, 26, 26, '#ffffff', 0.9) + flat(ellipse(-6, 2, 10) + ellipse(7, 3, 9) + ellipse(0, -6, 10), '#ffffff'),
};

/** Something at each of these places on the rim of a bed, in degrees; 90 is nearest to the player. */
const onRim = (angles: readonly number[], draw: (i: number) => Svg): Svg =>
  angles
    .map((angle, i) => {
      const way = (angle * Math.PI) / 180;
      // The rim has the same centre as the hoop and is one unit smaller each way, so ornaments sit
      // on the gold. An angle of 90 gives (0, 21), the lowest point; 180 gives (-46, 3).
      return at([Math.cos(way) * 46, 3 + Math.sin(way) * 18], draw(i));
    })
    .join('');

/**
 * Angles above 180 have a negative sine and so lie on the far side, higher up in the picture.
 */
const around = [170, 148, 126, 104, 82, 60, 194, 214];
const petals: readonly Color[] = ['#ffffff', '#ffe05a', '#ff9ac0'];

/**
 * Three sizes and two tints take turns, so the pattern repeats after six stones: index 6 looks
 * like index 0.
 */
const stones: Svg = onRim(around, (i) => at([0, 0, 0.72 + (i % 3) * 0.12], pebble(i % 2 ? '#e8e2f0' : '#cfc6dc')));
const hoop = (color: Color): Svg =>
  cord(ellipse(0, 3, 47, 19), color, 4.6, mix(color, '#3b1a36', 0.7), 8) +
  stroke('M-44 9Q-34 20 -8 21.5', '#fffbe0', 2.4);
/**
 * Returns a function so that it can be handed to `onRim` as it is; a bed whose gems differ in
 * colour picks one by index and calls the result at once.
 */
const gem = (color: Color) => (): Svg =>
  vol(poly('-6 -3, -3 -7, 3 -7, 6 -3, 0 7'), color, { soft: 2.5, line: 2 }) + flat(ellipse(-2, -4, 1.4), '#ffffff');

/** The better a plant, the finer its bed: stones, flowers, gold, gems, and a light of its own. */
const beds: readonly Svg[] = [
  stones,
  stones + onRim([160, 115, 72, 204], (i) => at([0, -2, 1.35], flower(petals[i % 3]!))),
  hoop('#ffc93a') + onRim([158, 116, 74], (i) => at([0, -1, 1.35], flower(petals[i % 3]!))),
  hoop('#ffc93a') + onRim([158, 130, 102, 74], (i) => gem(i % 2 ? '#ff6a9a' : '#5ac8ff')()),
  soft(0, 0, 62, 36, '#fff08a', 0.95) +
    hoop('#ffe14a') +
    onRim([158, 130, 102, 74], gem('#b07aff')) +
    onRim([186, 144, 88], () => spark(0, -3, 8)) +
    onRim([116], () => bead(0, 0, 5, '#ffffff', { line: 2 })),
];

/**
 * The rank comes from the place in the list: index 0 becomes `main/bed-1`. A bed put in between
 * renames all that follow.
 */
export const bedRanks: Pictures = Object.fromEntries(
  beds.map((svg, i) => [`main/bed-${i + 1}`, centred(svg, 130, 76)]),
);
