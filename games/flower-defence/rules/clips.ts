import type { Timeline } from '#engine/time/play-head';

// How long clips last and what happens in them. Rules go by these, and figures are drawn to them.

type Clips = Readonly<Record<string, Timeline>>;

export const plantClips = {
  idle: { ms: 1800, loop: true },
  /** The shot leaves with "atk". */
  attack: { ms: 1000, loop: true, labels: [{ at: 360, name: 'atk' }] },
} as const satisfies Clips;

export const potClips = { idle: { ms: 1200, loop: true } } as const satisfies Clips;

export const zombieClips = {
  move: { ms: 1100, loop: true },
  idle: { ms: 1600, loop: true },
} as const satisfies Clips;

/** Both must be over before the next shot is due, or shots are lost. */
export const hydrantClips = {
  idle: { ms: 1700, loop: true },
  attack: { ms: 1100, labels: [{ at: 400, name: 'atk' }] },
} as const satisfies Clips;

export const popcornClips = {
  idle: { ms: 1700, loop: true },
  attack: { ms: 900, labels: [{ at: 330, name: 'atk' }] },
} as const satisfies Clips;

export const hamsterClips = {
  /** In its hole. */
  idle2: { ms: 2600, loop: true },
  born: { ms: 300 },
  idle: { ms: 1200, loop: true },
  laugh: { ms: 1800 },
  hit: { ms: 260 },
  stun: { ms: 900, loop: true },
  dead: { ms: 420 },
} as const satisfies Clips;
