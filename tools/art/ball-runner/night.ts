import { type Color, clip, flat, gradient, ramp, rrect, type Svg, soft, stroke } from '../kit/draw';
import type { Piece } from '../kit/sheet';
import { INK } from '../kit/ui/ink';

// The pieces of the box in the colours of the road at night: violet, deep blue, and the light of the speed pads.

export const LIGHT: Color = '#4ff9ff';

/** A thin tube of light. */
const neon = (path: string, color: Color = LIGHT, width = 3): Svg =>
  stroke(path, color, width * 3.4, 'opacity=".16"') +
  stroke(path, color, width * 1.9, 'opacity=".3"') +
  stroke(path, color, width) +
  stroke(path, '#ffffff', width * 0.34, 'opacity=".85"');

/** A sheet of night in a glossy frame. White words are read on it. */
export function nightPanel(w = 160, h = 160): Piece {
  const tone = ramp('#7c55e6');
  const [paint, definition] = gradient([tone.light, '#7c55e6', tone.dark]);
  const [night, nightDefinition] = gradient(['#34216c', '#2a1a58', '#22144a']);
  const outer = rrect(5, 5, w - 10, h - 10, 40);
  const inner = rrect(21, 21, w - 42, h - 42, 26);
  return {
    svg:
      definition +
      nightDefinition +
      flat(outer, INK, `stroke="${INK}" stroke-width="9"`) +
      flat(outer, paint) +
      clip(
        outer,
        stroke(rrect(8, 8, w - 16, h - 16, 37), tone.pale, 4, 'opacity=".9"') +
          stroke(`M40 ${h - 8}H${w - 40}`, tone.deep, 9, 'opacity=".55"'),
      ) +
      flat(inner, night, `stroke="${INK}" stroke-width="7"`) +
      clip(inner, stroke(rrect(20, 17, w - 40, h - 30, 26), '#120833', 14, 'opacity=".4"')) +
      neon(rrect(26, 26, w - 52, h - 52, 21), LIGHT, 2.6),
    w,
    h,
    borders: [56, 56, 56, 56],
  };
}

interface CardLook {
  readonly color: Color;
  readonly rim: Color;
  /** How bright its middle is. */
  readonly glow?: number;
  readonly glowColor?: Color;
  readonly lit?: boolean;
}

/** One thing to choose or to win on the sheet. */
function nightCard({ color, rim, glow = 0.3, glowColor = '#b79cff', lit = false }: CardLook, w = 112, h = 128): Piece {
  const tone = ramp(color);
  const [paint, definition] = gradient([tone.light, color, tone.dark]);
  const body = rrect(6, 6, w - 12, h - 20, 26);
  const edge = rrect(9.5, 9.5, w - 19, h - 27, 23);
  return {
    svg:
      flat(rrect(6, 14, w - 12, h - 20, 26), tone.deep, `stroke="${INK}" stroke-width="8"`) +
      flat(rrect(6, 14, w - 12, h - 20, 26), tone.deep) +
      definition +
      flat(body, paint) +
      clip(body, soft(w / 2, h * 0.44, w * 0.56, h * 0.42, glowColor, glow)) +
      (lit ? neon(edge, rim, 3.6) : stroke(edge, rim, 3.4, 'opacity=".85"')),
    w,
    h,
    borders: [40, 40, 40, 52],
  };
}

export const nightCards = {
  'night/card': nightCard({ color: '#523bb0', rim: '#9d86f2' }),
  'night/card-on': nightCard({ color: '#6a4bd6', rim: LIGHT, glow: 0.75, glowColor: '#9ff4ff', lit: true }),
  'night/card-gold': nightCard({ color: '#ffb31f', rim: '#fff0a8', glow: 0.85, glowColor: '#fffbe0' }),
  'night/card-off': nightCard({ color: '#3c2c74', rim: '#6a58a8', glow: 0.12 }),
};
