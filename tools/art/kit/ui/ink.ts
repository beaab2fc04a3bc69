import { type Color, gradient, mix, type Ramp, ramp, type Svg } from '../draw';

/** The line around everything that belongs to the interface. */
export const INK: Color = '#3b1a36';

/** What a colour means stays the same everywhere. */
export const HUES = {
  /** Go on, pay. */
  green: '#5ac92f',
  /** Yours, now. */
  gold: '#ffb51f',
  /** Leads elsewhere. */
  blue: '#2fa4f2',
  /** Closes, refuses, warns. */
  red: '#f4493f',
  /** A reward for a video. */
  violet: '#a35cf0',
  /** Not now. */
  grey: '#aeb2c4',
} as const satisfies Record<string, Color>;
export type Hue = keyof typeof HUES;

/** From the light of a colour above to a share of its shade below. */
export const faceGradient = (color: Color, shade = 0.4, tone: Ramp = ramp(color)): [paint: string, definition: Svg] =>
  gradient([tone.light, color, mix(color, tone.dark, shade)]);
