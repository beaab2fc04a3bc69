/*
 * Paints two pictures for a street at night: a row of four shops, and a lamp with its glow. Each
 * shop is plain data, its colours and a sign as an SVG path, and shopFront() turns that into a
 * front 512 wide, drawn from (0, 0). shopFronts() paints an awning, moves the brush down to where
 * the front belongs and then on to the next shop, so those moves decide where all later boxes
 * land.
 */
import type { Texture } from 'three';
import { type Brush, blended, box, paint } from './paint';
import { INK } from './town';

interface Shop {
  readonly wall: string;
  readonly awning: readonly [string, string];
  readonly light: string;
  /** On its board, around (0, 0), 60 high. */
  readonly sign: string;
  /**
   * Left out, it counts as false and the door stands on the right.
   */
  readonly doorLeft?: boolean;
}

const street: readonly Shop[] = [
  {
    wall: '#6a3f8e',
    awning: ['#ff5a7a', '#fff0e0'],
    light: '#ffd27a',
    sign: 'M-52 -9a12 12 0 1 1 15 -13h74a12 12 0 1 1 15 13a12 12 0 1 1 -15 17h-74a12 12 0 1 1 -15 -17Z',
  },
  {
    wall: '#3c4a9a',
    awning: ['#37c8b4', '#eafff6'],
    light: '#ffe6a0',
    sign: 'M-34 -22h56v8h10a13 13 0 0 1 0 26h-13a26 26 0 0 1 -20 12h-12a22 22 0 0 1 -21 -22ZM22 -6v10h9a5 5 0 0 0 0 -10Z',
    doorLeft: true,
  },
  {
    wall: '#7a3a62',
    awning: ['#ffb02e', '#fff6d8'],
    light: '#ffc27a',
    sign: 'M0 -28l8 18h20l-16 13l6 20l-18 -12l-18 12l6 -20l-16 -13h20Z',
  },
  {
    wall: '#4a3a94',
    awning: ['#a06aff', '#f2e6ff'],
    light: '#9fe8ff',
    sign: 'M0 26l-28 -28a15 15 0 0 1 28 -16a15 15 0 0 1 28 16Z',
    doorLeft: true,
  },
];

const [FRONT, FRONT_HIGH, AWNING] = [512, 288, 88];

function shopFront(brush: Brush, { wall, light, sign, doorLeft }: Shop): void {
  box(brush, INK, 0, 0, FRONT, FRONT_HIGH);
  box(brush, wall, 9, 12, FRONT - 18, FRONT_HIGH - 12);
  box(brush, 'rgba(20,8,50,0.35)', 9, 180, FRONT - 18, FRONT_HIGH - 180);
  // Its board, with the light of its sign.
  box(brush, INK, 120, 6, 272, 72, 18);
  box(brush, '#2a1650', 128, 13, 256, 58, 13);
  brush.save();
  brush.translate(FRONT / 2, 42);
  brush.fillStyle = light;
  // By the even-odd rule a loop inside another cuts a hole, whichever way it runs: the second sign
  // needs that.
  brush.fill(new Path2D(sign), 'evenodd');
  brush.restore();
  for (const x of [152, 184, 328, 360]) box(brush, light, x - 6, 36, 12, 12, 6);
  // The door is 112 wide and the window 284, with 42 free at both ends and 32 between: 42 to 154
  // and 186 to 470, or 42 to 326 and 358 to 470.
  const [door, pane] = doorLeft ? [42, 186] : [358, 42];
  for (const [x, w] of [
    [door, 112],
    [pane, 284],
  ] as const) {
    box(brush, INK, x - 8, 112, w + 16, FRONT_HIGH - 112, 14);
    box(brush, light, x, 120, w, FRONT_HIGH - 120, 8);
  }
  // The door has a pane and a knob, the window a sill and what is sold.
  box(brush, '#8a4a3a', door, 196, 112, 92);
  box(brush, INK, door, 190, 112, 8);
  box(brush, '#ffe9a8', door + 88, 214, 14, 14, 7);
  for (let i = 0; i < 5; i++) {
    // Heights of 30, 35, 40, 45 and 50, all down to 252; the sill, drawn later from 246, hides
    // their feet.
    const [x, high] = [pane + 18 + i * 52, 30 + ((i * 37) % 32)];
    box(brush, '#7a3a5a', x, 252 - high, 38, high, 14);
  }
  box(brush, '#ffffff66', pane + 24, 126, 34, 100);
  box(brush, INK, pane - 12, 246, 308, 42, 6);
  box(brush, wall, pane - 4, 254, 292, 34);
}

/** Four shops that are still open at night. */
export const shopFronts = (): Texture =>
  paint(4 * FRONT, FRONT_HIGH + 8 + AWNING, (brush) => {
    for (const shop of street) {
      for (let i = 0; i < 8; i++) {
        box(brush, INK, i * 64, 0, 64, AWNING);
        box(brush, shop.awning[i % 2]!, i * 64 + 3, 7, 58, AWNING - 14);
        box(brush, 'rgba(40,10,70,0.25)', i * 64 + 3, 7, 58, 26);
      }
      brush.translate(0, AWNING + 8);
      shopFront(brush, shop);
      // The moves add up: this one has to take back the 96 downwards, or each shop would hang
      // lower than the last.
      brush.translate(FRONT, -AWNING - 8);
    }
  });

/** A street lamp and its light. */
export const lamp = (): Texture =>
  paint(256, 512, (brush) => {
    // The last colour is clear and goes on beyond the radius, so the filled rectangle shows no
    // edge.
    brush.fillStyle = blended(brush.createRadialGradient(128, 104, 10, 128, 104, 104), {
      0: 'rgba(255,222,140,1)',
      0.4: 'rgba(255,200,120,0.62)',
      0.65: 'rgba(255,180,110,0.22)',
      1: 'rgba(255,170,110,0)',
    });
    brush.fillRect(0, 0, 256, 210);
    box(brush, INK, 117, 130, 22, 382, 4);
    box(brush, '#7a62b8', 122, 130, 7, 382);
    box(brush, INK, 106, 470, 44, 42, 8);
    box(brush, INK, 92, 58, 72, 84, 26);
    box(brush, '#fff0b8', 101, 72, 54, 60, 20);
    box(brush, INK, 84, 52, 88, 18, 9);
  });
