/*
 * Draws the bird of paradise flower as a crane in four levels. Leg length, neck height and beak
 * length are numbers that both the drawings and the joints are reckoned from, so a change to one
 * carries the parts along. The first level is a chick with a round body, one leg and no neck. The
 * others share one build and differ in colours, crest and wing, and the last also gets a halo,
 * clouds and a parcel.
 */
import { at, type Color, cluster, cord, ellipse, flat, mix, ramp, type Svg, smooth, stroke, vol } from '../../kit/draw';
import type { Actor } from '../../kit/figures/figure-file';
import { by, type Level } from '../../kit/plants/parts';
import { blade, blush, cloud, creature, halo, look, tuft } from './parts';

/** The flower that looks like a crane: orange blades, and a blue tongue between them. */
const strelitzia = (size: number): Svg =>
  at(
    [0, 0, size],
    cluster(
      [
        '-4 2 .2, -14 -26, -8 -50 .1, 2 -24, 4 2 .2',
        '0 2 .2, 2 -30, 18 -52 .1, 14 -22, 8 3 .2',
        '4 3 .2, 18 -18, 42 -32 .1, 26 -6, 8 6 .2',
      ],
      ['#ff9a2e', '#ffb52e'],
      { soft: 4 },
    ) + vol('-2 2 .2, -12 -14, -22 -40 .1, -2 -20, 4 2 .2', '#3a5af0', { soft: 3 }),
  );

/**
 * Wing or tail, pointing right from its root. Each feather is 6 shorter and 6 lower than the one
 * before: a length of 42 gives 42, 36, 30 and 24. Each is about 18 high, so neighbours overlap and
 * no gap shows. The first takes the tip colour.
 */
const pinions = (color: Color, tip: Color, length: number): Svg =>
  cluster(
    [0, 1, 2, 3].map((i) => {
      const l = length - i * 6;
      const y = i * 6;
      return smooth([
        [-6, y - 6, 0.3],
        [l * 0.6, y - 12],
        [l, y + 2, 0.1],
        [l * 0.5, y + 6],
        [-4, y + 6, 0.3],
      ]);
    }),
    [tip, color, mix(color, tip, 0.3), color],
    { soft: 5 },
  );

/** Bird of paradise flower, 鹤望兰: "the crane that looks out". The child has one leg; the other is on holiday. */
export function crane(level: Level): Actor {
  const down = by<Color>(level, '#ffd890', '#7ac86a', '#ffffff', '#fff6e0');
  const neckTone = by<Color>(level, '#ffd890', '#4fa85a', '#3a3450', '#ffcf3f');
  const beakTone = by<Color>(level, '#ffb05a', '#c83a6a', '#8a9a6a', '#ff8a2a');
  const tip = by<Color>(level, '#c8b090', '#3a5af0', '#3a3450', '#ffb52e');
  const green = by<Color>(level, '#8fd05a', '#4fa84a', '#3a9a5a', '#2fa37a');
  // Both the length of the legs and the height of the body's joint, which is set at -leg.
  const leg = by(level, 22, 24, 28, 28);
  const rise = by(level, 14, 34, 40, 42);
  const small = level === 1;
  // The standing leg starts 4 above the joint, so its top is hidden by the body. The lifted one
  // ends at a third of the height: with 24, its foot hangs about 8 above the ground.
  const legs =
    cord(`M2 ${-leg - 4}V-2`, '#e88a4a', 5) +
    cord('M2 -2L-10 1M2 -2L12 1', '#e88a4a', 4) +
    (small ? '' : cord(`M10 ${-leg - 4}L20 ${-leg * 0.5}L8 ${-leg * 0.34}`, '#e88a4a', 4.4));
  const body = vol(
    small ? ellipse(2, -14, 25, 20) : smooth('-20 -26, 4 -36, 30 -26, 42 -10, 24 2, -4 4, -24 -8'),
    down,
    { soft: 9, inside: small ? stroke('M14 -26l6 4M22 -14l6 2M12 -8l6 3', ramp(down).dark, 3) : '' },
  );
  // Only the two upper points depend on rise, so a greater one stretches the neck and leaves the
  // shoulders in place. Its top is at -rise - 12, and the head's joint at -rise - 6, which lets
  // the skull cover the end. The chick's head sits straight on its body.
  const neck = small
    ? ''
    : vol(
        [
          [-22, -10, 0.4],
          [-26, -24],
          [-18, -rise - 10],
          [-2, -rise - 12],
          [-4, -30],
          [4, -18, 0.4],
        ],
        neckTone,
        { soft: 6 },
      );
  const skull = vol('2 -38, 20 -31, 25 -14, 17 1, 0 4, -18 1, -25 -12, -18 -31', level === 3 ? '#ffffff' : down, {
    soft: 8,
    inside: level === 3 ? flat('10 -4, 30 -14, 24 12, -10 10', '#3a3450') : '',
  });
  // Length of the beak, measured from the head's joint. The tip at (-l, -5) is also the point
  // given last to creature, so the two cannot drift apart.
  const l = by(level, 36, 56, 56, 58);
  const beak =
    vol(
      [
        [-18, -16, 0.3],
        [-l * 0.7, -12],
        [-l, -5, 0.1],
        [-l * 0.6, -5],
        [-18, -4, 0.3],
      ],
      beakTone,
      { soft: 3 },
    ) + stroke(`M-20 -9L${-l * 0.8} -7`, ramp(beakTone).deep, 2);
  // Drawn from its foot upwards and listed before the skull, which hides that foot. At level 4 the
  // red cap is painted after the flower and covers its lower end.
  const crest = by<Svg>(
    level,
    cluster(['-6 2 .2, -8 -12, 0 -18 .1, 4 -8, 4 2', '0 2 .2, 8 -16, 16 -14 .1, 10 2'], '#fff0d8', { soft: 3 }),
    strelitzia(0.94),
    vol('-18 6 .3, -12 -6, 4 -10, 18 -2, 20 8 .3, 0 2', '#f0303a', { soft: 4 }),
    at([0, 2, 0.9], strelitzia(0.86)) + vol('-18 6 .3, -12 -4, 4 -8, 18 -1, 20 8 .3, 0 2', '#f0303a', { soft: 4 }),
  );
  // The last level lifts its wing: feathers that point right are turned by -38, and 58 grows to
  // about 64 by the scale of 1.1.
  const wing = by<Svg>(
    level,
    vol('-8 -6, 10 -10, 20 0 .1, 8 8, -6 6', mix(down, '#a88a6a', 0.3), { soft: 4 }),
    pinions('#5fb85a', tip, 42),
    pinions('#ffffff', tip, 48),
    at([0, -6, 1.1, -38], pinions('#fff6e0', '#ffb52e', 58)),
  );
  // Joined to the head's drawing after the beak, so it swings along with the head.
  const parcel =
    level === 4
      ? at(
          [-44, 14],
          cord('M0 -16V-4', '#e8405a', 2.6) +
            vol('-10 -4 .2, 10 -4 .2, 12 12, -12 12', '#ff6f8a', { soft: 3, inside: stroke('M0 -4V14', '#ffe9a0', 4) }),
        )
      : '';
  // Body and head come first with an empty drawing that only sets their joints. Their pictures
  // follow later, so that the tail lies behind the body and the crest behind the skull.
  return creature(
    by(level, 0.96, 0.92, 0.9, 0.9),
    [
      [
        'root',
        (level === 4 ? halo(4, -66, 84, '#ffe9a0') + cloud(-20, 0, 0.9) + cloud(24, 0, 1) : '') +
          (small ? '' : blade(10, -2, 34, 8, 50, green) + blade(-8, -2, 30, 8, -56, green)) +
          tuft(green, by(level, 1, 1, 2, 1)) +
          legs,
      ],
      ['body', '', 0, -leg],
      ['tail', level > 1 ? at([0, 0, 0.8, 16], pinions(tip, mix(tip, '#24102c', 0.2), 30)) : '', 28, -12],
      ['head', '', small ? -2 : -12, small ? -22 : -rise - 6],
      ['body', neck + body + at([small ? 10 : 8, small ? -12 : -20, 0.92], wing)],
      ['crest', crest, 6, -34],
      ['head', skull + beak + parcel + blush(2, -6, 0.8)],
      look(0, -17, level, by<Color>(level, '#6a4a3a', '#3a5af0', '#c8303a', '#e8702a'), 0.82),
    ],
    ['head', -l, -5],
  );
}
