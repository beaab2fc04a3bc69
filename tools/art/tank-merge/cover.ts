/*
 * Composes a still scene from the game's own landscape, deck, zombies and plants, each frozen at
 * one moment of its movement. `squad` joins them from back to front: ground and clouds, zombies,
 * the leaping shot, then the deck and the gunners on it. The order of the terms is the order of
 * painting, so moving one changes what it hides.
 */
import { at, type Color, type Svg, scatter, spark, stroke } from '../kit/draw';
import { frame } from '../kit/figures/rig';
import { still } from '../kit/render';
import { rays } from '../kit/ui/panels';
import { ABOVE, deck } from './deck';
import { clouds, GROUND, ground, WIDTH } from './landscape';
import { JOINT } from './plants/parts';
import { plant } from './plants/plants';
import { bounce, shots, sunshine } from './shots';
import { zombies } from './zombies';

const zombie = (id: number, x: number, y: number, k: number, clip: 'walk' | 'dead' = 'walk', moment = 0.2): Svg => {
  const { puppet, clips } = zombies[`Zombie${id}`]!;
  return at([x, y, k], still(frame(puppet, clips[clip]!, moment), k * 3));
};

/**
 * `foot` is where the plant's joint lands: the origin is raised by the scaled `JOINT`, so plants
 * of different sizes can stand on one line.
 */
const gunner = (level: number, x: number, foot: number, k: number, turn: number, isFiring = false): Svg =>
  at([x, foot - JOINT * k, k], still(plant(level, { turn, isFiring, moment: 0.14 }), k * 3));

const leap = (points: readonly (readonly [x: number, y: number])[], k: number, color: Color): Svg => {
  // Points (0, 0) and (10, 5) become `M0 0L10 5`; the path is stroked twice, a thin white core
  // over a broad coloured line.
  const way = `M${points.map(([x, y]) => `${x} ${y}`).join('L')}`;
  return stroke(way, color, 9 * k, 'opacity=".65"') + stroke(way, '#ffffff', 3.6 * k, 'opacity=".9"');
};

/**
 * The tank from behind: its best gunners look at us, and a shot leaps from zombie to zombie. The deck's edge lies at
 * `h`; the ground goes on above to the upper edge of the picture.
 */
export function squad(w: number, h: number, k: number): Svg {
  // Never less than `w / WIDTH`, so ground and deck fill the whole width. When `k` asks for more,
  // they overhang, and `left` turns negative to share the surplus between both sides.
  const s = Math.max(w / WIDTH, k * 0.62);
  const left = (w - WIDTH * s) / 2;
  const edge = h * 0.6;
  const isWide = w > h * 1.5;
  const size = (isWide ? 0.54 : 0.42) * k;
  // The two rows of zombies stand above the edge. For 640 by 620 with `k` 1.86 the picture is not
  // wide: the edge is at 372, the near row at about 364.6 and the far one at about 290.2.
  const [near, far] = [edge - 4 * k, edge - (isWide ? 34 : 44) * k];
  const x = (share: number): number => w * share;
  return (
    at([left, edge + 60 * s - GROUND * s, s], ground.svg) +
    at([left, -96 * s, s], clouds.svg) +
    at([x(0.5), edge, k], rays(210, '#fff6c0', 12, 0.5)) +
    zombie(4, x(0.3), far, size * 0.86) +
    zombie(6, x(0.7), far, size * 0.86, 'walk', 0.6) +
    zombie(15, x(0.5), far + 8 * k, size * 0.9, 'walk', 0.4) +
    zombie(1, x(0.16), near, size) +
    zombie(5, x(0.85), near, size, 'walk', 0.7) +
    leap(
      [
        [x(0.5), near + 10 * k],
        [x(0.66), far - 34 * k],
        [x(0.32), far - 46 * k],
      ],
      k,
      '#ff9a1f',
    ) +
    at([x(0.66), far - 34 * k, 0.8 * k], bounce('#ff9a1f')) +
    at([x(0.32), far - 46 * k, 1.1 * k, -70], shots[28]!) +
    at([left, edge - ABOVE * s * 0.72, s], deck.svg) +
    gunner(10, x(isWide ? 0.28 : 0.18), h * 0.94, k * 0.84, -12, true) +
    gunner(5, x(isWide ? 0.72 : 0.82), h * 0.94, k * 0.84, 12) +
    gunner(15, x(0.5), h * 0.98, k * 1.06, 4, true) +
    scatter('40 22, 58 14, 76 26', (px, py) => at([(px * w) / 100, (py * h) / 100, 0.5 * k], sunshine(48))) +
    spark(x(0.62), h * 0.66, 9 * k)
  );
}

/** The colours of the title. */
export const SQUAD_COLORS: readonly Color[] = ['#ff8a1f', '#f4633c', '#f0a010', '#f0761a'];
