import type { Timeline } from '#engine/figures/clip';

// How long clips last and what happens in them. Rules go by these, and figures are drawn to them.

export const plantClips = {
  idle: { ms: 1800, loop: true },
  /** The shot leaves with "atk". */
  attack: { ms: 1000, loop: true, labels: [{ at: 360, name: 'atk' }] },
} as const satisfies Readonly<Record<string, Timeline>>;

export const potClips = { idle: { ms: 1200, loop: true } } as const satisfies Readonly<Record<string, Timeline>>;
