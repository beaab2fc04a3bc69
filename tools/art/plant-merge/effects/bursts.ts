/*
 * Draws the short effects of an impact. Each is a Moment: a function that takes way, the share of
 * the effect that has passed, and returns the whole picture for it. Those that need colours are
 * functions that return such a Moment. Nothing is kept between calls, so frames can be drawn in
 * any order; movement comes only from radii, sizes and opacities worked out from way.
 */
import { crystal } from '../../kit/details';
import {
  at,
  bead,
  type Color,
  cord,
  ellipse,
  fade,
  flat,
  mix,
  ramp,
  type Svg,
  smooth,
  soft,
  stroke,
  vol,
} from '../../kit/draw';
import { bits, leaving, type Moment, out, puffs, rays, ring } from '../../kit/moments';

// Where bullets hit.

/** A small bullet hits: over in a quarter of a second. */
export const hit =
  (color: Color, kind: keyof typeof bits): Moment =>
  (way) => {
    // Way only chooses between two still pictures here: the star before 0.4, the scattered bits
    // from 0.4 on. Frames within one stage do not move.
    const isFirst = way < 0.4;
    return isFirst
      ? soft(0, 0, 40, 40, color, 0.8) +
          flat(rays(8, 32, 13), color) +
          flat(rays(8, 21, 9), '#fff6b8') +
          flat(ellipse(0, 0, 8), '#ffffff')
      : soft(0, 0, 36, 36, color, 0.4) +
          flat(rays(7, 15, 7), '#fffbe0', 'opacity=".85"') +
          ring(7, 34, bits[kind](color));
  };

/** A shell goes off: a flash, a cloud in the colour of the fruit, and smoke that drifts apart. */
export const boom =
  (color: Color, heart: Color = '#ffe66a'): Moment =>
  (way) => {
    // Cloud and smoke both take their size from r. That way the burst does not jump when one
    // replaces the other at 0.55.
    const r = 24 + 40 * out(way * 1.3);
    if (way < 0.12)
      return soft(0, 0, 62, 62, '#fff2a0', 1) + flat(rays(10, 46, 22), '#fffbe0') + flat(ellipse(0, 0, 20), '#ffffff');
    if (way < 0.55) {
      // Falls from 1 at 0.12 to 0 at 0.55, as 0.43 is the length of this stage. The white core
      // shrinks with it while the cloud grows; the 4 added below keeps a small spot to the end.
      const heat = 1 - (way - 0.12) / 0.43;
      // The puffs go from wide and dark to narrow and bright, each layer leaving a rim of the one
      // before. In reverse order the dark one would hide the rest.
      return (
        soft(0, 0, r * 1.3, r * 1.3, color, 0.75) +
        puffs(10, r * 0.8, r * 0.3, ramp(color).dark) +
        puffs(9, r * 0.64, r * 0.33, color, 0.5) +
        puffs(7, r * 0.36, r * 0.32, mix(color, heart, 0.65)) +
        flat(ellipse(0, 0, r * 0.5 * heat + 4), '#fff8d0') +
        ring(9, r * 1.08, bits.drops(mix(color, heart, 0.5)), 0.3)
      );
    }
    const smoke = mix('#e8dcee', color, 0.22);
    const size = r * (0.26 + 0.16 * leaving(way, 0.55));
    // The paler puffs lie over darker ones, a little smaller and moved up and left, which leaves
    // shade at the lower right. The plus sign turns the text from toFixed back into a number with
    // two decimals.
    return fade(
      +(leaving(way, 0.4) * 0.9).toFixed(2),
      puffs(9, r * 0.74, size, mix(smoke, '#7a6a92', 0.4)) +
        at([-2, -4], puffs(9, r * 0.72, size * 0.82, smoke)) +
        ring(8, r * 1.15, bits.drops(color), 0.3),
    );
  };

/** Juice everywhere. */
export const juice =
  (color: Color, seeds: Color): Moment =>
  (way) => {
    // No larger: several at once would hide a whole row of monsters.
    const size = 0.3 + 0.48 * out(way * 1.6);
    const tone = ramp(color);
    const blot = smooth(
      '-56 4, -44 -18, -48 -36, -22 -32, -4 -54, 14 -34, 42 -40, 40 -14, 58 2, 38 16, 34 40, 8 34, -10 52, -24 32, -50 32, -40 14',
    );
    // One outline is used three times, dark, coloured and pale, so the layers always fit each
    // other. The seeds move with the size of the blot, at 30 * size, but the drops fly out on a
    // radius of their own.
    return fade(
      leaving(way, 0.35),
      soft(0, 0, 60, 60, tone.pale, 0.5) +
        at(
          [0, 0, size],
          flat(blot, tone.dark) +
            at([-2, -3, 0.9], flat(blot, color)) +
            at([-5, -7, 0.5], flat(blot, tone.pale, 'opacity=".75"')),
        ) +
        ring(6, 30 * size, () => flat(ellipse(0, 0, 2.6, 4), seeds), 0.2) +
        ring(9, 42 + 26 * out(way), bits.drops(color), 0.5),
    );
  };

/** It plays for over a second, so most of it is small and pale: no monster shall hide behind it. */
export const popcorn: Moment = (way) => {
  // Shrinks from 0.82 to 0.32 while the rings widen.
  const size = 0.82 - 0.5 * way;
  // The index varies the flakes without chance: the factors 1, 1.2 and 1.4 take turns, and every
  // third flake, starting with the first, is the yellow one.
  const flake = (i: number): Svg =>
    at(
      [0, 0, size * (1 + (i % 3) * 0.2)],
      vol('-9 2, -10 -7, -2 -10, 6 -10, 11 -2, 8 8, -1 10', i % 3 ? '#fffbe8' : '#ffe890', {
        soft: 4,
        line: 2,
        ink: '#a8742a',
      }),
    );
  return fade(
    leaving(way, 0.3),
    (way < 0.2 ? flat(rays(9, 48, 22), '#ffe66a') : soft(0, 0, 60, 60, '#ffe66a', 0.4)) +
      ring(8, 14 + 52 * out(way * 1.5), flake) +
      ring(4, 6 + 26 * out(way * 1.5), flake, 0.4),
  );
};

export const cabbage: Moment = (way) =>
  fade(
    leaving(way, 0.7),
    soft(0, 0, 60, 60, '#c8ff8a', 0.6) +
      (way < 0.25 ? flat(rays(9, 44, 20), '#eaffb0') : '') +
      ring(9, 14 + 46 * out(way), (i) =>
        vol('0 -14 .4, 10 -6, 9 6, 0 13 .3, -9 6, -10 -6', i % 2 ? '#8fdc5a' : '#b8ec7a', {
          soft: 4,
          line: 2,
          inside: stroke('M0 13V-10', '#eaffc8', 2),
        }),
      ),
  );

/**
 * Only the glow and the rays change in strength. The crystal keeps its opacity of 0.8 to the last
 * frame.
 */
export const slower: Moment = (way) =>
  soft(0, 0, 44, 44, '#a0e4ff', 0.75 * leaving(way)) +
  (way < 0.3 ? flat(rays(8, 32, 13), '#c8f2ff') : '') +
  ring(6, 12 + 28 * out(way), bits.flakes('#ffffff')) +
  at([0, 4], fade(0.8, crystal(0, 12, 26, 7, 0, '#b0ecff')));

export const sundae: Moment = (way) =>
  fade(
    leaving(way, 0.7),
    soft(0, 0, 60, 60, '#ffd0ea', 0.7) +
      at(
        [0, 6, 0.5 + 0.5 * out(way * 2)],
        flat('-52 4, -40 -14, -18 -16, 0 -28, 24 -16, 46 -10, 50 8, 26 20, 0 16, -28 22', '#ff9ac8') +
          flat('-40 0, -16 -12, 2 -20, 22 -10, 38 -4, 22 8, -16 8', '#fff0f8'),
      ) +
      ring(9, 20 + 46 * out(way), bits.drops('#ff9ac8')),
  );

export const song: Moment = (way) => {
  const note = (color: Color): Svg =>
    cord('M-5 8V-12L9 -16V4', color, 3.4, '#3a1a33', 7) +
    bead(-9, 9, 5, color, { line: 2 }) +
    bead(5, 5, 5, color, { line: 2 });
  // The arcs light up one after another, as way * 3 passes their index: the first right after the
  // start, the second after a third, the third after two thirds. Until then they show at 0.2. The
  // notes rise 30 and 40 units, so they drift apart.
  return fade(
    leaving(way, 0.5),
    [0, 1, 2]
      .map((i) =>
        stroke(
          `M${-14 - i * 14} ${-8 - i * 12}Q0 ${-30 - i * 18} ${14 + i * 14} ${-8 - i * 12}`,
          '#ffffff',
          5 - i,
          `opacity="${way * 3 > i ? 0.85 : 0.2}"`,
        ),
      )
      .join('') +
      at([-24, -way * 30, 0.9, -12], note('#ff5a9a')) +
      at([24, 6 - way * 40, 0.8, 12], note('#ffc42e')),
  );
};
