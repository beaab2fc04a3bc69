import { RepeatWrapping, type Texture } from 'three';
import { type Brush, box, paint } from './paint';

/** Pixels to one lane. The picture is 8 lanes wide and long: the road, its kerbs, and what lies beside them. */
const LANE = 64;
const SIZE = 8 * LANE;
const LEFT = 1.5 * LANE;

/** What tells the five grounds apart. It is drawn once for each lane, in its middle. */
type Ornament = (brush: Brush, x: number) => void;

const shade = '#d9d2e6';

const ornaments: readonly Ornament[] = [
  // Dashes.
  (brush, x) => {
    for (const y of [0.5, 4.5]) box(brush, shade, x - 3, y * LANE, 6, 1.6 * LANE, 3);
  },
  // Dots.
  (brush, x) => {
    for (let y = 0.5; y < 8; y++) {
      brush.fillStyle = shade;
      brush.beginPath();
      brush.arc(x, y * LANE, 7, 0, 2 * Math.PI);
      brush.fill();
    }
  },
  // Planks.
  (brush, x) => {
    for (let y = 0; y < 8; y++) box(brush, shade, x - 0.5 * LANE, y * LANE + ((x / LANE) % 2) * 32, LANE, 3);
  },
  // Diamonds.
  (brush, x) => {
    for (let y = 1; y < 8; y += 2) {
      brush.fillStyle = shade;
      brush.beginPath();
      for (const [dx, dy] of [
        [0, -20],
        [12, 0],
        [0, 20],
        [-12, 0],
      ] as const)
        brush.lineTo(x + dx, y * LANE + dy);
      brush.fill();
    }
  },
  // Waves.
  (brush, x) => {
    brush.strokeStyle = shade;
    brush.lineWidth = 5;
    brush.beginPath();
    for (let y = 0; y <= SIZE; y += 8) brush.lineTo(x + 9 * Math.sin((y / SIZE) * 4 * Math.PI), y);
    brush.stroke();
  },
];

/** Nearly white, since the colour of the moment runs over it. */
export const grounds = (): Texture[] =>
  ornaments.map((ornament) => {
    const ground = paint(SIZE, SIZE, (brush) => {
      box(brush, '#9488b4', 0, 0, SIZE, SIZE);
      // Kerbs in stripes.
      for (const x of [LEFT - 20, LEFT + 5 * LANE]) {
        box(brush, '#ffffff', x, 0, 20, SIZE);
        for (let y = 0; y < SIZE; y += LANE) box(brush, '#8b7cb8', x, y, 20, LANE / 2);
      }
      for (let lane = 0; lane < 5; lane++) {
        const x = LEFT + lane * LANE;
        box(brush, lane % 2 ? '#efeaf7' : '#faf8ff', x, 0, LANE, SIZE);
        ornament(brush, x + LANE / 2);
        if (lane > 0) box(brush, '#c9bfdd', x - 1.5, 0, 3, SIZE);
      }
    });
    ground.wrapT = RepeatWrapping;
    return ground;
  });
