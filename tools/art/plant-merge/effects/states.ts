/*
 * Draws effects that stay for a while or travel, each as a function from way, the share of its
 * time that has passed, to a finished picture. Those with repeated parts give every part its own
 * phase by adding an offset to way and keeping the remainder of 1. Others swell, turn or flicker
 * with way directly. No state is shared, so every frame can be drawn alone.
 */
import { crystal } from '../../kit/details';
import {
  at,
  type Color,
  ellipse,
  fade,
  flat,
  poly,
  type Svg,
  scatter,
  smooth,
  soft,
  spark,
  stroke,
  vol,
} from '../../kit/draw';
import { clamp, leaving, type Moment, out, rays, ring } from '../../kit/moments';

// What lies on monsters and plants for a while, and what is on its way.

export const hole: Moment = (way) => {
  // Opens and closes in one play. The sine's argument runs from 0.1 to 0.98 of a half turn: the
  // hole starts at 0.31 of its size, is full at a way of about 0.45 and ends at 0.06, so no frame
  // is empty.
  const size = Math.sin(Math.PI * clamp(way * 0.88 + 0.1));
  const arm = smooth('0 -10, 34 -34, 50 -6, 40 -16, 22 -8, 6 6');
  return at(
    [0, 0, size],
    soft(0, 0, 66, 74, '#8a5cf0', 0.95) +
      flat(ellipse(0, 0, 42, 50), '#4a2a9a') +
      [0, 120, 240].map((turn) => at([0, 0, 1, turn + way * 200], flat(arm, '#b79aff'))).join('') +
      flat(ellipse(0, 0, 20, 24), '#1e0c3e'),
  );
};

export const bubble: Moment = (way) => {
  // One full sine wave, which is 0 at both ends. Width and height take it with opposite signs: at
  // a quarter of the way the radii are 56.4 and 65.6, so the bubble seems to keep its volume.
  const wobble = Math.sin(way * 2 * Math.PI) * 2.4;
  const shell = ellipse(0, 0, 54 + wobble, 68 - wobble);
  return (
    flat(shell, '#8fe4ff', 'opacity=".26"') +
    stroke(shell, '#4ab8f0', 6, 'opacity=".8"') +
    stroke(shell, '#dff8ff', 3) +
    stroke('M-38 -30Q-30 -50 -14 -56', '#ffffff', 7, 'opacity=".9"') +
    flat(ellipse(-42, -16, 3.4, 5), '#ffffff', 'opacity=".9"') +
    spark(26 + way * 8, 34 - way * 10, 8)
  );
};

/** Exhaust that rises without an end. */
export const smoke: Moment = (way) =>
  [0, 1, 2, 3]
    .map((i) => {
      // Four puffs share one path, a quarter apart. At a way of 0.5 they are at 0.5, 0.75, 0 and
      // 0.25. At 1 each is back where it was at 0, so the loop has no seam.
      const own = (way + i / 4) % 1;
      const puff =
        flat(ellipse(-8, 2, 12) + ellipse(9, 3, 11) + ellipse(0, -7, 12), '#8a7fa0') +
        flat(ellipse(-9, -1, 9) + ellipse(7, 0, 8) + ellipse(-1, -9, 9), '#cfc6dc');
      // From start to end a puff climbs from y 34 to -46, grows from 0.6 to 1.5 and fades from 0.9
      // to 0.1. Being so faint at the top hides its jump back to the bottom. Even and odd puffs
      // keep to different sides.
      return fade(
        +(0.9 - own * 0.8).toFixed(2),
        at([(i % 2 ? 20 : -18) * (0.5 + own * 0.6), 34 - own * 80, 0.6 + own * 0.9], puff),
      );
    })
    .join('');

/** Arrows that rise or sink around a plant. */
export const arrows =
  (up: boolean, color: Color): Moment =>
  (way) => {
    const shape = flat(
      poly('0 -13, 12 2, 5 2, 5 12 |'),
      color,
      'stroke="#3b1a36" stroke-width="4.4" paint-order="stroke" stroke-linejoin="round"',
    );
    return (
      soft(0, 20, 52, 22, color, 0.7) +
      [-36, 0, 36]
        .map((x, i) => {
          // The offset of 0.37 keeps the three arrows from moving in step; the remainder brings
          // each back to the start of its path.
          const own = (way + i * 0.37) % 1;
          const y = 30 - own * 66;
          // The sine is 0 at both ends of the path, so an arrow cannot be seen when it jumps back.
          // For sinking arrows the height changes sign, and the negative size turns the same shape
          // upside down.
          return fade(+Math.sin(Math.PI * clamp(own)).toFixed(2), at([x, up ? y : -y, up ? 0.9 : -0.9], shape));
        })
        .join('')
    );
  };

export const ice: Moment = (way) => {
  const grow = 0.3 + 0.7 * out(way * 1.5);
  // The five numbers are x, y, length, turn and width. Growth applies to x and length only, so the
  // splinters spread and rise while their feet stay on the same ground.
  const splinters = scatter(
    '-36 56 62 -16 13, 36 56 60 16 13, -18 58 96 -7 15, 20 58 92 8 15, 0 60 76 0 17',
    (x, y, l, turn, w) => crystal(x * grow, y, l * grow, w, turn, '#a0e6ff'),
  );
  return (
    soft(0, 50, 66, 24, '#e0f8ff', 0.9) +
    fade(0.78, splinters) +
    (way > 0.5 ? spark(-24, -14, 10) + spark(28, 12, 7) : '')
  );
};

/** Light gathers before a beam. */
export const charge: Moment = (way) =>
  soft(0, 0, 26 + 40 * way, 26 + 40 * way, '#ffe14a', 0.95) +
  ring(8, 66 * (1 - way) + 14, () => flat('0 -12 .1, 3 0, 0 12 .1, -3 0', '#fffbe0'), way) +
  flat(rays(9, 14 + 20 * way, 6 + 9 * way), '#fff6a8') +
  flat(ellipse(0, 0, 5 + 10 * way), '#ffffff');

/** A ring of whirling leaves that stays on the ground. */
export const whirl: Moment = (way) => {
  const leaf = (i: number): Svg =>
    vol('0 -17 .1, 10 -2, 7 11, 0 16 .2 |', i % 2 ? '#7ccc4a' : '#a8e05a', {
      soft: 4,
      line: 2.2,
      inside: stroke('M0 16V-12', '#e4ffb8', 2.2),
    });
  // The inner placing moves a leaf out to a radius of 96, or 78 for odd ones, and tilts it; the
  // outer one then turns it around the centre. Swapped, each leaf would spin in its place.
  return (
    stroke(ellipse(0, 0, 100), '#c8ff8a', 12, 'opacity=".3"') +
    stroke(ellipse(0, 0, 100), '#f0ffc8', 3, 'opacity=".7" stroke-dasharray="46 32"') +
    Array.from({ length: 8 }, (_, i) =>
      at([0, 0, 1, i * 45 + way * 45], at([0, -96 + (i % 2) * 18, 1, 70], leaf(i))),
    ).join('')
  );
};

/** Points at the plant that shoots faster now. */
export const cheer: Moment = (way) =>
  fade(
    leaving(way, 0.6),
    at(
      [0, -10 - 46 * out(way)],
      soft(0, 0, 30, 34, '#b8ff7a', 0.8) +
        flat(
          poly('0 -26, 19 -3, 8 -3, 8 15 |'),
          '#7ddc3f',
          'stroke="#1f5a2a" stroke-width="6" paint-order="stroke" stroke-linejoin="round"',
        ) +
        stroke('M-9 -7L0 -17', '#eaffc8', 4),
    ),
  );

export const meteor: Moment = (way) => {
  // Switches twice in a play: 1 in the first and third quarter, 0.9 in the others. Only the flames
  // take it, so the rock and its glow hold still.
  const flicker = way % 0.5 < 0.25 ? 1 : 0.9;
  return (
    soft(0, 0, 70, 70, '#ff8a1f', 0.8) +
    at(
      [0, 0, 1, 0, flicker],
      flat('-40 4, -36 -60, -14 -48, -6 -116 .1, 12 -56, 30 -84 .1, 40 4, 0 34', '#ff5a2a') +
        flat('-28 4, -22 -44, -8 -34, 2 -84 .1, 14 -40, 28 4, 0 26', '#ffb02e') +
        flat('-16 0, -8 -34, 2 -52 .1, 12 -24, 16 0', '#fff2a0'),
    ) +
    vol('-36 -6, -20 -32, 14 -35, 37 -10, 30 23, 0 36, -30 23', '#a06a6a', {
      soft: 9,
      inside: scatter('-12 -10 8, 12 6 7, -10 16 5, 16 -16 5', (x, y, r) => flat(ellipse(x, y, r, r * 0.8), '#6a3f52')),
    })
  );
};

/**
 * Nine rays stand 40 degrees apart, so a turn of 80 degrees is two whole steps and the star ends
 * as it began.
 */
export const fireball: Moment = (way) =>
  soft(0, 0, 40, 40, '#ff8a1f', 0.9) +
  flat(rays(9, 34, 20), '#ff6a2a', `transform="rotate(${Math.round(way * 80)})"`) +
  flat(ellipse(0, 0, 19), '#ffb52e') +
  flat(ellipse(0, 0, 11), '#fffbe0');
