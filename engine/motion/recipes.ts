import { Easing } from '@tweenjs/tween.js';

type Property = 'x' | 'y' | 'angle' | 'scale' | 'wide' | 'high' | 'alpha';

/** x, y and angle count from where the part rests; scale, wide and high are factors; alpha is as it says. */
export type Row<Part extends string = string> = readonly [
  part: Part,
  property: Property,
  from: number,
  to: number,
  startsAt: number,
  ms: number,
  ease: (way: number) => number,
];

const line = Easing.Linear.None;
/** Arrives softly. */
const out = Easing.Cubic.Out;
/** Leaves faster and faster. */
const go = Easing.Cubic.In;
/** Shoots a tenth past its end: that is weight. */
const back = Easing.Back.Out;
const sine = Easing.Sinusoidal.InOut;
/** Swings to and fro around the end and dies away. */
const rattle = (way: number): number => 1 - Math.cos(way * Math.PI * 6) * (1 - way);

/** How everything in the box moves. Pages hand over their parts and write no movements of their own. */
export const recipes = {
  // Pages and popups come quickly and go quicker. Their buttons work from the first step on.
  pageIn: [
    ['page', 'y', 110, 0, 0, 220, out],
    ['page', 'alpha', 0, 1, 0, 50, line],
  ],
  pageOut: [
    ['page', 'y', 0, 60, 0, 130, go],
    ['page', 'alpha', 1, 0, 40, 90, line],
  ],
  popupIn: [
    ['panel', 'scale', 0.6, 1, 0, 240, back],
    ['panel', 'alpha', 0, 1, 0, 60, line],
    ['prize', 'scale', 0, 1, 60, 240, back],
    ['prize', 'angle', -24, 0, 60, 240, out],
  ],
  popupOut: [
    ['panel', 'scale', 1, 0.8, 0, 120, go],
    ['panel', 'alpha', 1, 0, 30, 90, line],
  ],
  dimIn: [['dim', 'alpha', 0, 1, 0, 120, line]],
  dimOut: [['dim', 'alpha', 1, 0, 30, 120, line]],

  // What stands at the edges during a fight slides in once the page before has gone.
  fromLeft: [
    ['part', 'x', -200, 0, 110, 280, back],
    // A popup is still small when it comes: the stage's edge lies further out.
    ['part', 'alpha', 0, 1, 110, 60, line],
  ],
  fromRight: [['part', 'x', 160, 0, 110, 280, back]],
  fromAbove: [['part', 'y', -150, 0, 110, 280, back]],

  // Under the finger, for as long as it may lie there. A button that beats goes on with it afterwards: its `scale` is
  // left alone.
  press: [
    ['button', 'wide', 1, 0.92, 0, 50, out],
    ['button', 'high', 1, 0.92, 0, 50, out],
    ['button', 'wide', 0.92, 0.92, 50, 60_000, line],
    ['button', 'high', 0.92, 0.92, 50, 60_000, line],
  ],
  release: [
    ['button', 'wide', 0.92, 1, 0, 180, back],
    ['button', 'high', 0.92, 1, 0, 180, back],
  ],
  refuse: [['button', 'x', 14, 0, 0, 260, rattle]],

  // Money and growth.
  count: [
    ['number', 'scale', 1, 1.22, 0, 60, out],
    ['number', 'scale', 1.22, 1, 60, 160, out],
  ],
  /** Happens all the time, so it only nods. */
  nod: [['number', 'scale', 1.1, 1, 0, 160, out]],
  pop: [['thing', 'scale', 0.4, 1, 0, 160, back]],
  payout: [
    ['label', 'scale', 0.4, 1, 0, 160, back],
    ['label', 'y', 0, -46, 0, 900, out],
    ['label', 'alpha', 1, 0, 600, 300, line],
  ],
  arrive: [
    ['thing', 'y', -46, 0, 0, 170, go],
    ['thing', 'wide', 1.24, 1, 170, 160, back],
    ['thing', 'high', 0.74, 1, 170, 160, back],
  ],
  /** A thing that gives something, or is put down, yields for a moment. */
  squash: [
    ['thing', 'wide', 1.16, 1, 0, 260, back],
    ['thing', 'high', 0.8, 1, 0, 260, back],
  ],
  lift: [['thing', 'scale', 0.9, 1.14, 0, 140, back]],
  lower: [['thing', 'scale', 1.14, 1, 0, 140, out]],
  /** It bursts out of a flash, and what stands beside it is pushed. */
  born: [
    ['thing', 'scale', 0.5, 1.35, 0, 90, out],
    ['thing', 'scale', 1.35, 1, 90, 300, back],
    ['badge', 'scale', 0, 1, 140, 220, back],
    ['left', 'x', 0, -9, 0, 60, out],
    ['left', 'x', -9, 0, 60, 220, back],
    ['right', 'x', 0, 9, 0, 60, out],
    ['right', 'x', 9, 0, 60, 220, back],
  ],
  merge: [
    ['left', 'x', 0, -44, 0, 90, out],
    ['right', 'x', 0, 44, 0, 90, out],
    ['left', 'x', -44, 0, 90, 80, go],
    ['right', 'x', 44, 0, 90, 80, go],
    ['thing', 'scale', 0.3, 1, 170, 240, back],
    ['flash', 'scale', 0.3, 1.5, 170, 220, out],
    ['flash', 'alpha', 1, 0, 230, 160, line],
  ],
  levelUp: [
    ['badge', 'scale', 1, 1.7, 0, 90, out],
    ['badge', 'scale', 1.7, 1, 90, 200, back],
    ['rays', 'alpha', 0, 1, 0, 90, line],
    ['rays', 'alpha', 1, 0, 300, 400, line],
    ['rays', 'angle', 0, 50, 0, 700, out],
  ],

  // In a fight. Who is hit stands still for two frames: that is where the weight comes from.
  hit: [
    ['figure', 'x', 0, -12, 0, 40, out],
    ['figure', 'x', -12, 0, 40, 140, out],
    ['spark', 'scale', 0.4, 1.1, 0, 90, out],
    ['spark', 'alpha', 1, 0, 70, 80, line],
    ['number', 'scale', 1.7, 1, 0, 110, out],
    ['number', 'y', 0, -34, 110, 420, out],
    ['number', 'alpha', 1, 0, 380, 150, line],
  ],
  /** Onto his back, with a bounce; and up again. */
  topple: [
    ['figure', 'angle', 0, 88, 0, 520, Easing.Bounce.Out],
    ['figure', 'y', 0, -16, 0, 240, out],
  ],
  getUp: [
    ['figure', 'angle', 88, 0, 0, 300, back],
    ['figure', 'y', -16, 0, 0, 300, out],
  ],
  cheer: [
    ['figure', 'y', 0, -44, 0, 170, out],
    ['figure', 'y', -44, 0, 170, 150, go],
    ['figure', 'high', 0.8, 1, 0, 140, out],
    ['figure', 'high', 0.84, 1, 320, 130, out],
    ['figure', 'y', 0, -44, 450, 170, out],
    ['figure', 'y', -44, 0, 620, 150, go],
    ['figure', 'high', 0.84, 1, 770, 240, back],
  ],
  quake: [
    ['scene', 'x', 9, 0, 0, 220, rattle],
    ['scene', 'y', 6, 0, 0, 180, rattle],
  ],
  /** The edges of the screen redden: a player who looks elsewhere notices, too. */
  alarm: [['edge', 'alpha', 1, 0, 40, 460, out]],
  shed: [
    ['thing', 'scale', 1, 2.2, 0, 420, out],
    ['thing', 'y', 0, 26, 0, 420, go],
    ['thing', 'alpha', 1, 0, 120, 300, line],
  ],
  jolt: [
    ['scene', 'x', 5, 0, 0, 160, rattle],
    ['scene', 'y', -4, 0, 0, 160, rattle],
  ],

  // Waiting: small, rare, never two at a time.
  dot: [['dot', 'scale', 0, 1, 0, 200, back]],
  hint: [
    ['hand', 'alpha', 0, 1, 0, 160, line],
    ['hand', 'y', 26, 0, 0, 300, out],
    ['hand', 'scale', 1, 0.84, 300, 120, sine],
    ['hand', 'scale', 0.84, 1, 420, 160, back],
    ['hand', 'alpha', 1, 0, 900, 200, line],
  ],

  // A wheel is the show itself, the only thing that takes its time.
  flick: [['pointer', 'angle', -22, 0, 0, 160, back]],
  flickBack: [['pointer', 'angle', 22, 0, 0, 160, back]],
} as const satisfies Record<string, readonly Row[]>;

export type Recipe = keyof typeof recipes;
/** The parts that a recipe moves. */
export type Roles<R extends Recipe> = (typeof recipes)[R][number][0];
