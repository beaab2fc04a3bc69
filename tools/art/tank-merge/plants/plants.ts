/*
 * Builds two figures for each plant level: an upright body and the barrels that turn above it,
 * both with their origin on the joint. Every family is drawn once at each step, and the flat list
 * that results is looked up by level, counted from 1. The timing of both halves comes from the
 * same row of the attack table, so they stay in step while the barrels turn freely. Stills, muzzle
 * positions and the files for each family are all read from the finished figures, which are built
 * once when the module loads.
 */
import type { Clip } from '#engine/figures/clip';
import { attacks } from '../../../../games/tank-merge/tables/attacks';
import { at, bead, type Color, flat, type Svg, soft, star } from '../../kit/draw';
import { clip } from '../../kit/figures/clips';
import type { Actor } from '../../kit/figures/figure-file';
import type { FigurePart } from '../../kit/figures/parts';
import { frame } from '../../kit/figures/rig';
import { plant as rigged } from '../../kit/plants/rig';
import { BARRELS, bamboo, type Drawn, durian, SIZE, skirt, strawberry } from './families';
import { aubergine, melon } from './families-2';
import { corn, persimmon, pineapple } from './families-3';
import { lotus, pepper } from './families-4';
import { blush, gaze, JOINT, METAL, MOUTHS, STEPS, type Step } from './parts';

/**
 * What the body and the barrels of one level share, so that both halves are made from the same
 * drawing and size.
 */
interface Kind {
  readonly step: Step;
  readonly size: number;
  readonly look: Drawn;
  readonly fire: Color;
}

/** In the order of the plants' table, and the colour of their fire. */
const families: readonly (readonly [draw: (step: Step) => Drawn, fire: Color])[] = [
  [strawberry, '#ff5a7a'],
  [bamboo, '#6fdc3a'],
  [durian, '#ffb51f'],
  [melon, '#ff6a4a'],
  [aubergine, '#b06aff'],
  [persimmon, '#ff8a1f'],
  [corn, '#ffe03a'],
  [pineapple, '#3fd0a0'],
  [pepper, '#ff3a1f'],
  [lotus, '#ff7ad0'],
];

/**
 * The order gives the level: five steps of the first family, then five of the next. Level 7 has
 * index 6, which is the second step of bamboo. The files for each family are cut from this list in
 * fives, so another number of steps would put plants into the wrong file.
 */
const kinds: readonly Kind[] = families.flatMap(([draw, fire]) =>
  STEPS.map((step) => {
    const look = draw(step);
    return { step, size: SIZE[step - 1]! * (look.size ?? 1), look, fire };
  }),
);

/**
 * Levels count from 1. The exclamation mark checks nothing: level 0 or one past the end gives
 * undefined, and the callers fail when they take it apart.
 */
const kindOf = (level: number): Kind => kinds[level - 1]!;

/**
 * Points up from the origin, glow first and pale core last, so that the caller can turn it to the
 * angle of its barrel.
 */
const spurt = (color: Color): Svg =>
  soft(0, -8, 26, 26, '#fff2a0', 0.85) +
  flat('-9 2, -17 -12 .1, -8 -12, 0 -38 .1 |', color) +
  flat('-5 1, -4 -10, 0 -25 .1, 4 -10, 5 1', '#fffbe0');

const part = (name: string, parent: string | undefined, x: number, y: number, svg: Svg): FigurePart => ({
  name,
  bone: name,
  ...(parent && { parent }),
  x,
  y,
  svg,
});

/** The plant without its barrel: it stays upright. Its origin is the joint. */
function body(level: number): Actor {
  const { step, size, look } = kindOf(level);
  const { eyes, mouth, iris } = look;
  const [kind, mouthY] = mouth;
  // Eyes of a family's own push the cheeks apart: a third number of 18 gives 29 instead of the
  // usual 27.
  const gap = look.gaze ? look.gaze[2] + 11 : 27;
  return rigged({
    looks: 'up',
    size,
    origin: JOINT,
    parts: [
      { bone: 'root', parent: 'hip', x: 0, y: 0, svg: skirt(step, look.leaves) },
      { bone: 'body', parent: 'hip', x: 0, y: 0, svg: look.body + blush(gap, eyes + 15) },
      { bone: 'jaw', parent: 'body', x: 0, y: mouthY, svg: MOUTHS[kind] },
      { bone: 'eyes', parent: 'body', x: 0, y: eyes, svg: gaze({ iris, step, ...(look.gaze && { eyes: look.gaze }) }) },
      { bone: 'crest', parent: 'body', x: 0, y: 0, svg: look.hat },
    ],
    attack: { ms: attacks[level - 1]!.ms },
  });
}

/** The barrels: turn the whole figure to aim. 0 points up. */
function gun(level: number): Actor {
  const { step, size, look, fire: color } = kindOf(level);
  const { tube, wood } = look;
  const metal = METAL(step);
  const { ms, shots } = attacks[level - 1]!;
  const barrels = BARRELS[step];
  const moves: Record<string, string> = {};
  const idle: Record<string, string> = {};
  const parts = barrels.flatMap(([x, turn, r, length], i): FigurePart[] => {
    const name = `barrel${i + 1}`;
    const fire = `fire${i + 1}`;
    // The share of the clip at which this muzzle first fires: 300 of 1200 ms gives 0.25. A muzzle
    // without a shot in the table gets 0.
    const from = (shots.find(({ muzzle }) => muzzle === i)?.at ?? 0) / ms;
    // Held at 1, because a late shot would otherwise put keys past the end of the clip.
    const t = (dt: number): string => Math.min(1, from + dt).toFixed(3);
    // The recoil grows with the thickness of the barrel and goes against its lean: r 10 and a turn
    // of 30 degrees give 13 down and 6.5 to the left.
    const [back, lean] = [11 + r * 0.2, Math.sin((turn * Math.PI) / 180)];
    // With a shot at 0.25 the barrel is furthest back at 0.370 and has sprung forward by 0.700.
    // The key at 0 is left out for a shot at 0, whose own key already stands there.
    moves[name] =
      `${from > 0 ? '0 0 0 0 1 1, ' : ''}${from.toFixed(3)} 0 0 0 1 1, ${t(0.12)} 0 ${(-lean * back).toFixed(1)} ${back.toFixed(1)} 1.12 .86, ${t(0.45)} 0 0 -2 .97 1.04, 1 0 0 0 1 1`;
    // The key 0.002 before the shot repeats the hidden state. Without it the flash would fade in
    // slowly from the start of the clip.
    moves[fire] =
      `${from > 0 ? `0 0 0 0 .6 .6 0, ${(from - 0.002).toFixed(3)} 0 0 0 .6 .6 0, ` : ''}${from.toFixed(3)} 0 0 0 .6 .6 1, ${t(0.14)} 0 0 0 1.1 1.15 1, ${t(0.4)} 0 0 -8 .5 .4 0, 1 0 0 0 1 1 0`;
    idle[name] = `0 0 0 0 1 1, .5 0 0 -1.5 1 1.02`;
    idle[fire] = '0 0 0 0 1 1 0';
    const flash = at([0, 0, (0.72 + r * 0.028) * size, turn], spurt(color));
    const drawing = at([0, 0, size, turn], tube({ r, length, color: wood, metal }));
    // The flash hangs on its barrel and so follows the recoil. The turn is in the drawing and not
    // in the bone, so the place of the tip has to be worked out with sine and cosine.
    const tip = -length * size;
    return [
      part(name, 'hip', x * size * 0.8, 0, drawing),
      part(fire, name, lean * length * size, tip * Math.cos((turn * Math.PI) / 180) - 3, flash),
    ];
  });
  const cap = at(
    [0, 3, size],
    bead(0, 0, 8 + step * 0.9, metal, { soft: 4 }) + (step > 2 ? flat(star(5, 5.6, 2.5, 0, 0), '#7a3a1a') : ''),
  );
  return {
    puppet: { hip: 0, parts: [...parts, part('cap', 'hip', 0, 0, cap)] },
    clips: {
      idle: clip<string>(1800, idle, { loop: true }),
      attack: {
        ...clip<string>(ms, moves),
        labels: shots.map(({ at: time, muzzle }) => ({ at: time, name: `Fire${muzzle + 1}` })),
      } satisfies Clip,
    },
    points: Object.fromEntries(
      barrels.map(([, turn, , length], i) => {
        // Measured from the barrel's own bone, 4 beyond the tip: length 40, size 1 and a turn of
        // 30 degrees give x 22 and y -38.
        const angle = (turn * Math.PI) / 180;
        const reach = (length + 4) * size;
        return [
          `muzzle${i + 1}`,
          { bone: `barrel${i + 1}`, x: Math.round(Math.sin(angle) * reach), y: Math.round(-Math.cos(angle) * reach) },
        ];
      }),
    ),
  };
}

const LEVELS = kinds.map((_, i) => i + 1);

/** For each level the barrel, `Tank7`, and what stands below it, `Tank7A`. Both have their origin on the joint. */
export const plantFigures: Readonly<Record<string, Actor>> = Object.fromEntries(
  LEVELS.flatMap((level) => [
    [`Tank${level}A`, body(level)],
    [`Tank${level}`, gun(level)],
  ]),
);

/** A plant in one piece, its joint at (0, 0): for stills and icons. */
export function plant(level: number, { turn = 0, moment = 0, isFiring = false } = {}): Svg {
  const name = isFiring ? 'attack' : 'idle';
  const draw = (actor: Actor): Svg => frame(actor.puppet, actor.clips[name]!, moment);
  // Only the barrels take the turn, and they lie over the body.
  return draw(plantFigures[`Tank${level}A`]!) + at([0, 0, 1, turn], draw(plantFigures[`Tank${level}`]!));
}

/** Where a plant's shots leave while it points up, seen from its joint. */
export const muzzlesOf = (level: number): readonly { readonly x: number; readonly y: number }[] => {
  const { puppet, points = {} } = plantFigures[`Tank${level}`]!;
  return Object.values(points).map(({ bone, x, y }) => {
    // The points count from their barrel's bone, so the place of that bone is added to get back to
    // the joint.
    const joint = puppet.parts.find(({ name }) => name === bone)!;
    return { x: joint.x + x, y: joint.y + y };
  });
};

/** A file for each family. */
export const plantFiles: readonly (typeof plantFigures)[] = families.map((_, family) =>
  Object.fromEntries(
    LEVELS.slice(5 * family, 5 * family + 5).flatMap((level) =>
      [`Tank${level}A`, `Tank${level}`].map((name) => [name, plantFigures[name]!]),
    ),
  ),
);
