import type { Color, Svg } from '../draw';
import { INK } from './ink';

interface Caption {
  fill?: Color;
  ink?: Color;
  /** Width of the outline, as a share of the size; 0 for none. */
  line?: number;
  anchor?: 'start' | 'middle' | 'end';
}

const NUMBER = /^[\d\s.,:+x×/%KMBLv-]+$/;

const lines = (attributes: string, text: string, size: number, look: Caption, bold: number): Svg => {
  const { fill = '#ffffff', ink = INK, line = 0.18 } = look;
  const layer = (color: Color, width: number, dy: number): Svg =>
    `<text ${attributes} dy="${dy.toFixed(1)}" fill="${color}" stroke="${color}" stroke-width="${width.toFixed(1)}" stroke-linejoin="round">${text}</text>`;
  const outline = line ? layer(ink, (line + bold) * size, size * 0.06) + layer(ink, (line + bold) * size, 0) : '';
  return outline + layer(fill, bold * size, 0);
};

const attributes = (x: number, y: number, size: number, family: string, anchor = 'middle'): string =>
  `x="${x}" y="${(y + size * 0.36).toFixed(1)}" font-family="${family}" font-size="${size}" text-anchor="${anchor}"`;

/** A caption in the playful face, its middle at (x, y). The face has one weight: a stroke in its own colour makes it bold. */
export function label(x: number, y: number, text: string, size: number, look: Caption = {}): Svg {
  const isNumber = NUMBER.test(text);
  const family = isNumber ? 'Toybox' : 'ZCOOL KuaiLe';
  return lines(attributes(x, y, size, family, look.anchor), text, size, look, isNumber ? 0 : 0.02);
}

/** Small print, 20 to 26 px. With an `ink` it has an outline and may lie on pictures. */
export const small = (x: number, y: number, text: string, size = 22, look: Caption = {}): Svg =>
  lines(
    attributes(x, y, size, 'Noto Sans SC Thin Black', look.anchor),
    text,
    size,
    { fill: '#7a3d1c', line: look.ink ? 0.24 : 0, ...look },
    0,
  );
