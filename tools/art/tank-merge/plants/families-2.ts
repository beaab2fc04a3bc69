/*
 * Draws two families of plants, one function for each, with five steps to a family. A function
 * first builds its colours and every hat as SVG text, then returns one record in which by picks
 * the value that belongs to the step. The order of the arguments to by is therefore the order of
 * the steps. Coordinates have x = 0 in the middle and y growing downwards, so the tops of the
 * plants have negative y.
 */
import {
  at,
  bead,
  type Color,
  cord,
  ellipse,
  flat,
  ramp,
  rrect,
  type Svg,
  scatter,
  soft,
  star,
  stroke,
  vol,
} from '../../kit/draw';
import { leaf } from '../../kit/plants/parts';
import { both, crown, type Drawn, jewel } from './families';
import { by, type Mouth, pipe, type Step, vine } from './parts';

/** A round thing with zigzags down its sides, as only a melon has. */
const zigzag = (x: number, bend: number, color: Color): Svg =>
  stroke(
    `M${x * 0.3} -90L${x - 5} -72L${x + bend + 4} -58L${x + bend - 5} -42L${x + bend + 4} -26L${x - 4} -12L${x * 0.4} 4`,
    color,
    8.5,
  );

/** Watermelons: they roll in and stay. The fourth wears half of its brother. */
export function melon(step: Step): Drawn {
  // Rind and band are pairs by position, so a colour changed in one list needs a look at the
  // other.
  const rind = by<Color>(step, '#b4e07a', '#7fcf52', '#52b85a', '#3f9a6a', '#ffd23f');
  const band = by<Color>(step, '#6cb84a', '#3f9a4a', '#24785a', '#1f5a5a', '#e8862a');
  // The two zigzags are not exact mirror images: x and bend change sign, but the fixed offsets of
  // 4 and 5 inside zigzag do not. The second point lies at 42 - 5 = 37 on the right and at -42 - 5
  // = -47 on the left.
  const body = vol('0 -88, 32 -85, 56 -62, 57 -32, 36 -5, 0 1 |', rind, {
    soft: 13,
    inside: zigzag(-42, -5, band) + zigzag(42, 5, band) + soft(-20, -70, 22, 10, '#ffffff', 0.4),
  });
  const curl = cord('M10 -84Q26 -104 36 -92T24 -84', '#6cc24a', 4, '#3a1a2e', 8);
  const stalk = vol('-9 -78 .3, -7 -94 |', '#8fcb4c', { soft: 3 }) + curl;
  // Five petals stand 72 degrees apart; dividing by 57.3 turns degrees into radians. The minus
  // before the cosine puts the first petal on top. The second, at 72, lands near 8.6, -2.5.
  const flower = at(
    [-30, -80],
    scatter('0, 72, 144, 216, 288', (turn) =>
      vol(ellipse(Math.sin(turn / 57.3) * 9, -Math.cos(turn / 57.3) * 8, 7.6, 7), '#ffd23f', { line: 2.8, soft: 2 }),
    ) + bead(0, 0, 5, '#ff8a2a', { line: 2 }),
  );
  const headband =
    cord('M-50 -66Q0 -84 50 -66', '#f4493f', 11) +
    vol(ellipse(0, -78, 12, 11), '#fffaf0', { soft: 3, line: 2.8 }) +
    flat(star(5, 8, 3.6, 0, -78), '#f4493f');
  // Uses the rind and band colours of step 3, '#52b85a' and '#24785a', written out again because
  // rind and band here hold those of the current step. Change them together.
  const slice =
    vol('-55 -61 .2, -50 -84, -24 -102 | 0 -71', '#52b85a', {
      soft: 8,
      inside: stroke('M-30 -106L-36 -60M0 -108V-60M30 -106L36 -60', '#24785a', 8),
    }) +
    vol('-58 -61 .3, 0 -76, 58 -61 .3, 50 -52, 0 -64, -50 -52', '#ff6a5a', { soft: 3 }) +
    scatter('-34 -62, -12 -67, 12 -67, 34 -62', (x, y) => flat(ellipse(x, y, 2.4, 3.6), '#3a1a2e'));
  return {
    size: 0.92,
    leaves: by<Color>(step, '#a8dc6a', '#7fcf52', '#6cc24a', '#4a9a5a', '#58b94a'),
    body,
    hat: by(step, stalk, stalk + flower, headband, slice, crown(29, -72, '#f4493f') + jewel(-76, '#7ff0c0', 1.1)),
    eyes: -46,
    mouth: by<readonly [Mouth, number]>(step, ['smile', -27], ['oh', -28], ['grit', -28], ['fang', -28], ['grin', -28]),
    iris: '#e0523a',
    gaze: [12.5, 14, 18],
    tube: vine,
    wood: by<Color>(step, '#a8dc6a', '#6cc24a', '#52b85a', '#3f9a6a', '#ff9a3a'),
  };
}

/** Aubergines: tall, dark and always in a hat. */
export function aubergine(step: Step): Drawn {
  const skin = by<Color>(step, '#d0a8f0', '#a86ae0', '#8a4fd0', '#5a4ab8', '#c23a9a');
  const green = by<Color>(step, '#9ccf5a', '#7fcf52', '#58b94a', '#3f9a6a', '#3fae55');
  // Only the right half is written; both adds its mirror image. The stalk takes a darker shade of
  // the same green, so it follows the step.
  const calyx =
    both(vol('2 -88, 26 -90, 44 -66 .1, 26 -70, 16 -58 .1, 4 -70', green, { soft: 4, line: 3 })) +
    vol('-8 -80 .3, -7 -98 |', ramp(green).dark, { soft: 3, line: 2.8 });
  const bow =
    both(vol('2 -5 .2, 20 -15 .3, 22 5 .3', '#ff7a3a', { soft: 3, line: 2.8 })) +
    bead(0, -5, 5.5, '#ffcf3f', { line: 2.6 });
  const beret =
    vol('-44 -66 .3, -50 -88, -18 -104, 30 -100, 58 -80, 42 -66 .3, 0 -74', '#f4493f', { soft: 8 }) +
    vol('-43 -66 .4, 0 -76, 43 -66 .4, 41 -57, 0 -66, -41 -57', '#a82a3a', { soft: 3 }) +
    at([-24, -74], bead(0, 0, 7, '#ffcf3f', { line: 2.6 }));
  // The ear flaps come first so that the cap covers their upper ends, and the yellow rim comes
  // last, over the lower edge of the cap.
  const padded =
    both(vol('34 -72, 50 -64, 52 -40, 42 -30, 34 -38', '#8a5a34', { soft: 4, line: 3 })) +
    vol('-45 -60 .3, -42 -84, -18 -100 | 0 -70', '#a8683a', {
      soft: 8,
      inside: stroke('M-22 -104Q-30 -78 -26 -58M0 -104V-62M22 -104Q30 -78 26 -58', '#6f4224', 4),
    }) +
    vol(rrect(-40, -70, 80, 10, 5), '#ffcf3f', { soft: 2.4, line: 2.6 });
  // The bow belongs to step 2 alone. It lies between y -15 and 5, at the foot of the plant, and is
  // joined to the body, while the hat of that step is the calyx with a leaf.
  return {
    leaves: green,
    body:
      vol('0 -88, 26 -84, 36 -62, 47 -36, 42 -10, 22 1 |', skin, {
        soft: 12,
        inside: soft(-20, -64, 10, 20, '#ffffff', 0.45),
      }) + (step === 2 ? bow : ''),
    hat: by(
      step,
      calyx,
      calyx + leaf(6, -90, 30, 9, 50, green),
      beret,
      padded,
      crown(27, -70, '#2fb8c8') + jewel(-74, '#ffd23f', 1.1),
    ),
    eyes: -42,
    mouth: by<readonly [Mouth, number]>(step, ['oh', -24], ['smile', -25], ['grin', -25], ['grit', -25], ['fang', -25]),
    iris: by<Color>(step, '#8a5ad0', '#e07a1a', '#3f9a4a', '#e0a01a', '#2f9ac8'),
    gaze: [12, 14, 16.5],
    tube: pipe,
    wood: by<Color>(step, '#c79af0', '#a86ae0', '#8a4fd0', '#7a6ad0', '#ff8ad0'),
  };
}
