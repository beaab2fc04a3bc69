import { type Color, gradient, mix, type Points, type Ramp, ramp, type Svg, vol } from '../draw';

/** The line around everything that belongs to the interface. */
export const INK: Color = '#3b1a36';

/** Bodies with such a line: how deep their shading is, and how wide the line. */
export const inkedWith =
  (ink: Color) =>
  (shape: Points, color: Color, soft: number, line = 3): Svg =>
    vol(shape, color, { soft, ink, line });
export const inked = inkedWith(INK);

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
