/*
 * Turns progress into pictures: an effect is a function from `way`, which runs from 0 to 1, to a
 * string of SVG, and `picturesOf` samples it once for each picture of its book. The game's own
 * `flipBooks` says how many pictures there are, `moments` says what to draw and how large the box
 * is, and both go by the same names. The effects share no state and draw no random numbers here;
 * variety comes from the index of a piece. Those that can repeat are built from whole periods, so
 * that their end meets their start.
 */
import { type FlipBookName, flipBooks } from '../../../games/flower-defence/view/flip-books';
import { crystal } from '../kit/details';
import {
  at,
  type Color,
  ellipse,
  fade,
  flat,
  ramp,
  type Svg,
  scatter,
  smooth,
  soft,
  spark,
  stroke,
  vol,
} from '../kit/draw';
import { bits, clamp, leaving, type Moment, out, puffs, rays, ring } from '../kit/moments';
import { centred, type Pictures } from '../kit/sheet';
import { coin } from '../kit/ui/money';
import { born } from './effects';
import { corn } from './toys';

// The small effects of the garden's battle, picture by picture.

const WATER = '#4ab8f5';

/**
 * Its tips lie 10 from the middle, so a size of 0.5 gives a reach of 5.
 */
const star = (size: number, color: Color): Svg =>
  at([0, 0, size], flat('0 -10 .1, 3 -3, 10 0 .1, 3 3, 0 10 .1 |', color));

/** Pollen flies: small, since fourteen plants may hit the same zombie. */
const hit: Moment = (way) =>
  way < 0.4
    ? soft(0, 0, 34, 34, '#fff2a0', 0.8) + flat(rays(8, 30, 12), '#ffb52e') + flat(rays(8, 19, 8), '#fffbe0')
    : fade(
        leaving(way, 0.5),
        ring(6, 20 + 20 * out(way), (i) => star(0.5 + (i % 2) * 0.2, i % 2 ? '#ffe66a' : '#ffffff')),
      );

/**
 * The three bursts of rays share one scale and are stacked from large to small, so the paler ones
 * stay visible on top.
 */
const crit: Moment = (way) => {
  // Held small for the first fifth, then it jumps to 1.06 and shrinks to 0.9 by the end: the jump
  // is the blow.
  const size = way < 0.2 ? 0.8 : 1.1 - 0.2 * way;
  return fade(
    leaving(way, 0.55),
    soft(0, 0, 66, 66, '#ff8a3a', 0.7) +
      at(
        [0, 0, size],
        flat(rays(9, 62, 24), '#ff4a5a') + flat(rays(9, 44, 18), '#ffc23a') + flat(rays(9, 24, 11), '#fffbe0'),
      ) +
      ring(8, 30 + 34 * out(way), (i) => star(0.8, i % 2 ? '#ff7a5a' : '#fff2a0')),
  );
};

/** Foam and drops. */
const splash: Moment = (way) =>
  fade(
    leaving(way, 0.5),
    puffs(8, 18 + 18 * out(way), 17 * (1 - 0.4 * way), WATER) +
      at([0, -2, 0.9], puffs(8, 18 + 18 * out(way), 15 * (1 - 0.4 * way), '#f2fcff')) +
      ring(9, 28 + 32 * out(way), bits.drops(WATER), 0.4),
  );

/**
 * Kernels come in three sizes, 0.8 to 1.12, and all lose 0.3 on the way. The hard rays give way to
 * a soft glow at 0.3.
 */
const popped: Moment = (way) =>
  fade(
    leaving(way, 0.5),
    (way < 0.3 ? flat(rays(8, 42, 20), '#ffe66a') : soft(0, 0, 46, 46, '#ffe66a', 0.4)) +
      ring(7, 12 + 40 * out(way), (i) => corn(0.8 + (i % 3) * 0.16 - 0.3 * way)),
  );

/** A cloud of petals, and a little soul that is glad to go home. */
const dead: Moment = (way) => {
  // The soul is placed at 16 - up, so a growing `up` lifts it, while a sine sways it by 4 to
  // either side.
  const up = 74 * out(way);
  const soul = vol('0 -26, 18 -20, 22 0, 18 20 .2, 9 12, 0 22 .2 |', '#ffffff', { soft: 6, line: 3, ink: '#8a7ab8' });
  const face = stroke('M-10 -6Q-6 -11 -2 -6M4 -6Q8 -11 12 -6', '#5a4a8a', 3) + stroke('M-3 3Q1 8 6 3', '#5a4a8a', 3);
  // Cloud and soul fade apart from each other. The soul appears after 0.12 and begins to leave at
  // 0.6, the cloud at 0.3, so the soul outlasts it.
  return (
    fade(
      leaving(way, 0.3),
      puffs(9, 26 + 26 * out(way), 24 * (1 - 0.45 * way), '#c9b0e8') +
        at([-2, -4], puffs(9, 25 + 25 * out(way), 20 * (1 - 0.45 * way), '#f4ecff')) +
        ring(8, 40 + 36 * out(way), bits.leaves('#ff9ab8'), 0.3),
    ) + (way > 0.12 ? fade(leaving(way, 0.6), at([4 * Math.sin(way * 9), 16 - up, 0.95], soul + face)) : '')
  );
};

/** Splinters around his feet, up to his knees: he stands in them for as long as they hold. */
const ice: Moment = (way) => {
  // Goes from 0 to 1 and back to 0. One spark swells from 4 to 13 while the other shrinks from 10
  // to 2, and both end as they began.
  const gleam = Math.sin(Math.PI * way);
  return (
    soft(0, 44, 66, 22, '#e0f8ff', 0.9) +
    fade(
      0.8,
      scatter('-40 50 56 -18 14, 40 50 54 18 14, -20 54 84 -8 16, 22 54 80 9 16, 0 56 66 0 18', (x, y, l, turn, w) =>
        crystal(x, y, l, w, turn, '#a0e6ff'),
      ),
    ) +
    spark(-24, -10, 4 + 9 * gleam) +
    spark(28, 12, 10 - 8 * gleam)
  );
};

/** Stars that circle around a head. Those behind it are smaller. */
const circ: Moment = (way) => {
  // Sorted by `near`, so that the stars behind are painted first and those in front cover them.
  const turning = Array.from({ length: 4 }, (_, i) => {
    // Over the whole book a star travels just a quarter turn, to where its neighbour started: star
    // 0 goes from 0 to 90 degrees, the start of star 1. As the stars look alike, the repeat shows
    // no jump. Another number of stars needs the same number in both divisions.
    const angle = (i / 4 + way / 4) * 2 * Math.PI;
    // y grows downwards, so a positive sine is the front of the ellipse. It gives a scale of 1.28
    // in front and 0.72 behind.
    return { x: 50 * Math.cos(angle), y: 13 * Math.sin(angle), near: Math.sin(angle) };
  }).sort((a, b) => a.near - b.near);
  return (
    stroke(ellipse(0, 0, 50, 13), '#fff2a0', 4, 'opacity=".6"') +
    turning
      .map(({ x, y, near }) =>
        at(
          [x, y, 1 + 0.28 * near],
          vol('0 -13 .1, 4 -4, 13 -3 .1, 6 4, 8 13 .1, 0 7 |', '#ffd83a', { soft: 3, line: 2.6 }),
        ),
      )
      .join('')
  );
};

/** Flames of petals behind a plant that can't wait. */
const violent: Moment = (way) => {
  const tongue = (i: number): Svg => {
    // One full wave per book, shifted by 0.37 for each tongue, so they flicker out of step and
    // still close the loop.
    const beat = 0.5 + 0.5 * Math.sin(2 * Math.PI * (way + i * 0.37));
    // The middle tongue, i = 3, gets 33 extra and stands 77 to 103 high; the outer ones get none
    // and stand 44 to 70.
    const high = 44 + 26 * beat + (3 - Math.abs(i - 3)) * 11;
    const x = (i - 3) * 17;
    const path = smooth([
      [x - 12, 0, 0.4],
      [x - 9, -high * 0.5],
      [x + 4 * Math.sin(6.28 * way + i), -high, 0.1],
      [x + 9, -high * 0.5],
      [x + 12, 0, 0.4],
    ]);
    // The path already contains x, so shrinking it to 0.55 would pull it to 0.55x. The shift of
    // 0.45x puts the inner flame back in the middle of its tongue.
    return flat(path, i % 2 ? '#ff7a3a' : '#ffb02e') + at([x * 0.45, 0, 0.55], flat(path, '#fff0a0'));
  };
  // Drawn from the outside inwards, so the tallest tongue ends up on top.
  return soft(0, -34, 72, 60, '#ff9a3a', 0.5) + fade(0.9, [0, 6, 1, 5, 2, 4, 3].map(tongue).join(''));
};

/** Coins burst out of a sack. */
const blast: Moment = (way) =>
  fade(
    leaving(way, 0.6),
    (way < 0.3 ? flat(rays(12, 92, 44), '#fff2a0') : soft(0, 0, 92, 92, '#ffe27a', 0.6 * leaving(way, 0.3))) +
      ring(11, 24 + 66 * out(way), (i) => coin(26 - (i % 3) * 4)) +
      ring(8, 34 + 60 * out(way), () => star(1, '#ffffff'), 0.5),
  );

/** The hydrant's jet, from its nozzle to the right. It shoots out, stands, and breaks off. */
const LONG = 360;
const jet: Moment = (way) => {
  // The rear end waits at the nozzle until 0.62 and then runs after the front: at 0.81 it is
  // halfway, at 180.
  const from = LONG * clamp((way - 0.62) / 0.38);
  // The front needs 0.22 of the time to arrive; at 0.11 it is at 180.
  const to = LONG * clamp(way / 0.22);
  const wave = (offset: number): number => 2.4 * Math.sin(way * 30 + offset);
  // Widens from 8 at the rear to 24 at the front for a `wide` of 1. Three of these in different
  // widths make the edge, the water and the bright core.
  const band = (wide: number): string =>
    smooth([
      [from, -4 * wide, 0.4],
      [(from + to) / 2, -8 * wide + wave(0)],
      [to, -12 * wide],
      [to + 6 * wide, 0],
      [to, 12 * wide],
      [(from + to) / 2, 8 * wide + wave(2)],
      [from, 4 * wide, 0.4],
    ]);
  // Foam starts when the front has covered about 262 of its 360, and stops shortly before the jet
  // is gone.
  const foam = way > 0.16 && way < 0.9;
  // The drops sit at shares of the stretch between both ends, so they draw together as the jet
  // breaks off.
  const body =
    flat(band(1.25), '#2f8fd8', 'opacity=".5"') +
    flat(band(1), WATER) +
    flat(band(0.55), '#c8f2ff') +
    [0.2, 0.42, 0.6, 0.82]
      .map((share) => from + (to - from) * share)
      .map((x, i) => flat(ellipse(x, (i % 2 ? -1 : 1) * (13 + 3 * i) + wave(i), 3.4 + i * 0.5), '#bff0ff'))
      .join('') +
    (foam
      ? at(
          [to, 0, 0.62],
          puffs(8, 26, 17, WATER, way) + puffs(8, 25, 14, '#f4fdff', way) + ring(6, 52, bits.drops(WATER)),
        )
      : '');
  // Moves the jet back by half its length, to run from -180 to 180 and leave 40 at either side of
  // its box of 440.
  return at([-LONG / 2, 0], fade(way > 0.85 ? 0.6 : 1, body));
};

/** A handful of popcorn flies in a fan to the upper left, and comes down. */
const corns: Moment = (way) => {
  const far = out(way * 1.15);
  const kernel = (i: number): Svg => {
    // Spreads the kernels from -178 degrees, almost straight left, to -97, almost straight up. The
    // remainder by 5 makes the gaps uneven.
    const angle = ((-178 + i * 8 + ((i * 7) % 5) * 3) * Math.PI) / 180;
    // Kernels 0, 1, 2 and 3 fly 110, 147, 184 and 131 far, so they don't form an arc.
    const reach = (110 + ((i * 37) % 90)) * far;
    const x = Math.cos(angle) * reach;
    // The squared term is gravity: little at first, 46 downwards at the end.
    const y = Math.sin(angle) * reach * 0.95 + 46 * way * way;
    return at([x, y, 0.8 + ((i * 3) % 4) * 0.12, way * 200 + i * 40], corn(1));
  };
  // Thrown from the lower right of the box, which leaves the room to the fan.
  return at(
    [90, 66],
    (way < 0.24 ? flat(rays(8, 40, 18), '#ffe66a') : '') +
      fade(leaving(way, 0.7), Array.from({ length: 10 }, (_, i) => kernel(i)).join('')),
  );
};

const firework =
  (color: Color): Moment =>
  (way) => {
    // The rocket: its top climbs from 90 towards 30 while its trail grows from 6 to 18.
    if (way < 0.2) return stroke(`M0 ${90 - way * 300}V${96 - way * 240}`, '#fff6c0', 5) + star(0.7, '#ffffff');
    // Counts anew from the burst at 0.2, so the spokes start from the middle.
    const far = out((way - 0.2) * 1.3);
    const tone = ramp(color);
    const spokes = (count: number, reach: number, paint: Color, start: number): Svg =>
      Array.from({ length: count }, (_, i) => {
        // `start` is a share of one gap. With 10 spokes, 0.5 turns the inner ring by 18 degrees,
        // so that it isn't aligned with its own even steps from 0.
        const angle = ((i + start) / count) * 2 * Math.PI;
        const [x, y] = [Math.cos(angle) * reach, Math.sin(angle) * reach + 26 * way * way];
        // Covers just the outer 28 percent of the spoke, so a streak follows each star and the
        // middle stays open.
        const tail = `M${(x * 0.72).toFixed(1)} ${(y * 0.72).toFixed(1)}L${x.toFixed(1)} ${y.toFixed(1)}`;
        return stroke(tail, paint, 5 * (1.1 - way)) + at([x, y, 0.55], star(1, '#ffffff'));
      }).join('');
    return fade(
      leaving(way, 0.5),
      soft(0, 0, 70, 70, color, 0.3) + spokes(14, 92 * far, color, 0) + spokes(10, 56 * far, tone.pale, 0.5),
    );
  };

/** A small cloud that rains on the garden. */
const rain: Moment = (way) => {
  const drops = Array.from({ length: 5 }, (_, i) => {
    // The remainder sends a drop back to the top after 60, and way 1 gives the same height as way
    // 0. Drops thin out from full to about 0.14 as they fall.
    const y = ((way + i * 0.37) % 1) * 60;
    return at([-36 + i * 18, 20 + y], fade(+(1 - y / 70).toFixed(2), bits.drops('#6ac0f5')(i)));
  });
  const cloud = smooth('-58 16, -64 -8, -44 -24, -26 -44, 4 -46, 24 -30, 50 -24, 62 -2, 52 16 .4, 0 20');
  // The cloud comes last, to hide where the drops begin.
  return drops.join('') + at([0, 3 * Math.sin(way * 6.28)], vol(cloud, '#9a92c0', { soft: 12 }));
};

/**
 * Must hold every FlipBookName, so a name added to the game doesn't compile until it has a drawing
 * here. Without a height the box is square.
 */
const moments: Readonly<Record<FlipBookName, readonly [moment: Moment, wide: number, high?: number]>> = {
  born: [born, 250],
  violent: [violent, 170, 200],
  hit: [hit, 90],
  crit: [crit, 140],
  specialHit1: [splash, 140],
  specialHit2: [popped, 130],
  dead: [dead, 200],
  ice: [ice, 150, 150],
  circ: [circ, 140, 60],
  Treasure_blast: [blast, 230],
  specialAtk1: [jet, 440, 90],
  specialAtk2: [corns, 300, 260],
  fireworks1: [firework('#ff5a8a'), 220],
  fireworks2: [firework('#ffc23a'), 220],
  fireworks3: [firework('#5ac8ff'), 220],
  bossFail: [rain, 150, 170],
};

/** The pictures of some of them. */
export const picturesOf = (...names: readonly FlipBookName[]): Pictures =>
  Object.fromEntries(
    names.flatMap((name) => {
      const { count } = flipBooks[name];
      const [moment, wide, high = wide] = moments[name];
      // Samples the middle of each slice: 4 pictures are taken at 0.125, 0.375, 0.625 and 0.875.
      // None is spent on the very end, where a fading effect has nearly gone, and in a loop the
      // step from last to first is as long as the others.
      return Array.from({ length: count }, (_, i) => [`${name}/${i}`, centred(moment((i + 0.5) / count), wide, high)]);
    }),
  );
