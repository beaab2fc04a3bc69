import { type Color, ellipse, flat, ramp, type Svg, stroke, vol } from '../draw';

/** The eyes of heroes, pets and plants have no ring around them: white, a large iris, thick upper lashes, two sparkles. */
export function brightEye(
  x: number,
  y: number,
  rx: number,
  ry: number,
  iris: Color,
  ink: Color = '#3a1a2e',
  look = -0.18,
): Svg {
  const middle = x + look * rx;
  const tone = ramp(iris);
  const inside =
    flat(ellipse(middle, y + 1, rx * 0.68, ry * 0.72), tone.deep) +
    flat(ellipse(middle, y + ry * 0.22, rx * 0.56, ry * 0.48), tone.light) +
    flat(ellipse(middle, y, rx * 0.34, ry * 0.4), '#24102c');
  const lashes =
    `M${x - rx - 1.5} ${y - ry * 0.35}Q${x - rx * 0.5} ${y - ry * 1.18} ${x + rx * 0.2} ${y - ry * 1.05}` +
    `Q${x + rx * 0.8} ${y - ry * 0.95} ${x + rx * 0.95} ${y - ry * 0.4}`;
  return (
    vol(ellipse(x, y, rx, ry), '#ffffff', { line: 1.2, soft: 4, shade: 0.35, ink, inside }) +
    stroke(lashes, ink, 4.4) +
    flat(ellipse(middle - rx * 0.22, y - ry * 0.32, rx * 0.24, ry * 0.22), '#ffffff') +
    flat(ellipse(middle + rx * 0.25, y + ry * 0.38, rx * 0.12), '#ffffff', 'opacity=".8"')
  );
}
