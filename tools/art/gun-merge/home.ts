import { at, type Color, clip, cord, flat, moved, poly, rrect, type Svg, soft, stroke, vol } from '../kit/draw';
import { flower, grassTuft } from '../kit/ground/ground';
import { boards, hill } from '../kit/scene';
import { centred, type Pictures, type Piece } from '../kit/sheet';
import { INK } from '../kit/ui/ink';
import { bin, roadMark } from '../kit/ui/marks';
import { rays, shade, slot } from '../kit/ui/panels';

const W = 562;

/** The wooden deck that guns stand on, with grass growing over its upper edge. */
const park = (): Piece => {
  const grass = Array.from({ length: 30 }, (_, i) => {
    const [x, y] = [8 + i * 19 + ((i * 7) % 9), 22 + ((i * 5) % 4)];
    if (i % 5 === 2) return at([x, y, 0.9], flower((['#ffffff', '#ffe05a', '#ffb3c7'] as const)[i % 3]!));
    return at([x, y, 0.8 + ((i * 3) % 4) * 0.1], grassTuft(i % 2 ? '#5fae3f' : '#74c04a'));
  });
  return { svg: boards(rrect(4, 16, W - 8, 290, 28), [0, 16, W, 284], '#d08c50') + grass.join(''), w: W, h: 300 };
};

/** Striped ground for the row of main buttons at the lower edge. */
const dock = (): Piece => {
  const stripes = Array.from({ length: 10 }, (_, i) => {
    const x = i * 80 - 60;
    return poly(moved('0 0, 40 0, -50 290, -90 290', x));
  });
  const ground = vol(hill(W, 16, 12, 330), '#6a55c8', {
    soft: 9,
    line: 4,
    inside: flat(stripes.join(''), '#7a66d8', 'opacity=".6"'),
  });
  return { svg: ground, w: W, h: 274 };
};

/** What slides out from the left edge and holds more places to go. */
const drawer = (): Piece => ({
  svg:
    flat(rrect(3, 3, 70, 70, 22), '#3b2154', `fill-opacity=".88" stroke="${INK}" stroke-width="5"`) +
    stroke(rrect(6, 6, 64, 64, 19), '#b99be0', 2, 'opacity=".55"'),
  w: 76,
  h: 76,
  borders: [28, 28, 28, 28],
});

/** The line that the stages stand on; the boss waits at its end. */
const road = (): Piece => ({
  svg: cord('M24 26H216', '#5b4690', 10, INK, 18),
  w: 250,
  h: 52,
});

/** From plain to rich: what stands on the stand tells its colour. */
const STANDS: readonly Color[] = ['#c4e4ff', '#dcc8ff', '#ffd98a', '#ffb0a0'];

/** A pool of light on a stand where the same gun lies as in the hand; its white rim is seen on a yellow stand, too. */
const match = (): Svg =>
  clip(rrect(5, 5, 98, 90, 18), soft(54, 50, 66, 60, '#fff27a', 0.95)) + stroke(rrect(6, 6, 96, 88, 18), '#ffffff', 7);

export const home: Pictures = {
  'home/park': park(),
  'home/dock': dock(),
  'home/drawer': drawer(),
  'home/road': road(),
  'home/road-mark': centred(roadMark('#8f84b4'), 44),
  'home/road-mark-done': centred(roadMark('#4fc22a'), 44),
  'home/shade': shade(16, 190, '#4a2a5a', 0.5),
  'home/light': centred(rays(50, '#ffb52e', 10, 1), 100),
  'home/bin': { svg: at([38, 78], bin()), w: 76, h: 84 },
  ...Object.fromEntries(STANDS.map((color, i) => [`home/slot-${i}`, slot(108, 112, color)])),
  's1/park1': { svg: match(), w: 108, h: 112 },
};
