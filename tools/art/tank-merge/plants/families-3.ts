/*
 * Draws three families of plants, each function turning a step into one record of colours, SVG
 * text and face settings. The hats of all five steps are built on every call, and by then keeps
 * the one for the step. Seams, grains and other markings mostly take their colours from ramp of
 * the main colour, so they change with the step by themselves. Within a hat, the order of the
 * joined parts decides what covers what.
 */
import {
  at,
  bead,
  type Color,
  cluster,
  cord,
  ellipse,
  flat,
  poly,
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
import { by, type Mouth, type Step } from './parts';
import { cob, horn, tufted } from './tubes';

/**
 * The petals are drawn around 0, 0 and moved and sized as a whole by at. With a radius of about 7
 * at a distance of 8 to 9 they overlap, so the bead comes last to cover the place where they meet.
 */
const flower = (x: number, y: number, color: Color, size = 1): Svg =>
  at(
    [x, y, size],
    scatter('0, 72, 144, 216, 288', (turn) =>
      vol(ellipse(Math.sin(turn / 57.3) * 9, -Math.cos(turn / 57.3) * 8, 7.4, 7), color, { line: 2.6, soft: 2 }),
    ) + bead(0, 0, 5, '#ffcf3f', { line: 2 }),
  );

/** Persimmons: flat, calm and lucky. They dress for the new year. */
export function persimmon(step: Step): Drawn {
  const skin = by<Color>(step, '#ffc27a', '#ff9a2e', '#f4702a', '#d8502a', '#ffb01f');
  const green = by<Color>(step, '#a8d65a', '#7fcf52', '#58b94a', '#3f9a6a', '#3fae55');
  // The seams are dark lines at half opacity that start above the outline and end below it. They
  // go in as inside, as part of the body, not as a layer on top.
  const body = vol('0 -74, 34 -80, 60 -62, 62 -30, 40 -4, 0 1 |', skin, {
    soft: 13,
    inside:
      stroke('M-34 -82Q-50 -40 -34 4M34 -82Q50 -40 34 4', ramp(skin).dark, 4, 'opacity=".5"') +
      soft(-30, -64, 18, 9, '#ffffff', 0.5),
  });
  // The first two leaves mirror each other point for point, so a change to one has to be made to
  // the other. The third hangs in the middle, and the stem comes last, over the place where they
  // join.
  const calyx =
    cluster(
      [
        '-4 -74, -30 -96 .2, -56 -72 .2, -34 -60, -8 -64',
        '4 -74, 30 -96 .2, 56 -72 .2, 34 -60, 8 -64',
        '-20 -78, -18 -56 .2, 0 -60 | 0 -84',
      ],
      green,
      { soft: 5 },
    ) + vol(rrect(-6, -94, 12, 20, 4), '#8a5f3f', { soft: 3, line: 2.8 });
  // Everything is placed relative to x, so one function serves any position. For x = 44 the cord
  // runs from y -64 to -54, the bead around -50 covers its end, and the fringe widens from 40 to
  // 48 at the top to 38 to 50 at the bottom. Wrapped in both, it also hangs at -44.
  const tassel = (x: number): Svg =>
    stroke(`M${x} -64v10`, '#ffcf3f', 3.4) +
    bead(x, -50, 5, '#ffcf3f', { line: 2.2 }) +
    vol(`${x - 4} -46 .2, ${x + 4} -46 .2, ${x + 6} -28 .2, ${x - 6} -28 .2`, '#f4392e', { soft: 2, line: 2.4 });
  const merchant =
    vol('-40 -64 .3, -38 -86, -16 -99 | 0 -74', '#2a2f5f', {
      soft: 7,
      inside: stroke('M0 -102V-64M-22 -100Q-30 -80 -26 -60M22 -100Q30 -80 26 -60', '#454c8a', 3),
    }) +
    vol('-44 -66 .4, 0 -78, 44 -66 .4, 42 -54, 0 -66, -42 -54', '#f4392e', { soft: 3 }) +
    bead(0, -70, 6, '#7ff0c0', { line: 2.4 });
  // Built from back to front: ears, cap, eyes, then the white fringe, which hides the lower edge
  // of the cap.
  const lion =
    both(vol('30 -84, 54 -102 .4, 58 -78, 44 -66', '#ffcf3f', { soft: 4 })) +
    vol('-54 -58 .2, -46 -86, -20 -100 | 0 -70', '#3fae8a', { soft: 8 }) +
    both(bead(22, -82, 9, '#ffffff', { line: 2.6 }) + flat(ellipse(22, -83, 4.4), '#24102c')) +
    vol('-58 -62 .4, -30 -72, 0 -66 | 40 -52, 0 -58, -40 -52', '#fffaf0', { soft: 3 });
  // Step 2 keeps the calyx of step 1 and adds a flower; the later hats replace the calyx
  // altogether.
  return {
    leaves: green,
    body,
    hat: by(
      step,
      calyx,
      calyx + flower(-34, -74, '#fff7f0'),
      merchant,
      lion,
      crown(30, -68, '#f4392e') + both(tassel(44)) + jewel(-74, '#7ff0c0', 1.1),
    ),
    eyes: -42,
    mouth: by<readonly [Mouth, number]>(step, ['smile', -23], ['oh', -24], ['grin', -24], ['fang', -24], ['grin', -24]),
    iris: by<Color>(step, '#8a5a2a', '#3f8f4a', '#2f6ac8', '#c8302a', '#b8302a'),
    gaze: [12.5, 13.5, 19],
    tube: horn,
    wood: by<Color>(step, '#ffd9a0', '#ffb04a', '#e0a83a', '#5ac8a0', '#f4493f'),
  };
}

/** Corn: tall cobs, each grain a shot. */
export function corn(step: Step): Drawn {
  const grain = by<Color>(step, '#fff0a8', '#ffd83a', '#a8e06a', '#8a6ae0', '#ff8a3a');
  const husk = by<Color>(step, '#c6e07a', '#8fcb4c', '#4aa85a', '#3f9aa8', '#58b94a');
  // Eight rows of seven grains, 12 apart both ways. Odd rows are shifted by 6, half a column, like
  // bricks: the first grain starts at -44 in even rows and at -38 in odd ones. The callback
  // returns path text, so all grains join into one path that is filled once.
  const rows = Array.from({ length: 8 }, (_, row) =>
    scatter('-36, -24, -12, 0, 12, 24, 36', (x) => rrect(x - 5 + (row % 2) * 6 - 3, -94 + row * 12, 10, 9, 4)),
  ).join('');
  // The husk comes after the cob so that its leaves wrap around the lower sides. Each leaf reaches
  // from the middle out to x 58, and both supplies the left one.
  const body =
    vol('0 -92, 26 -86, 38 -58, 39 -24, 28 0, 0 2 |', grain, {
      soft: 12,
      inside: flat(rows, ramp(grain).light, 'opacity=".75"') + soft(-18, -66, 10, 20, '#ffffff', 0.35),
    }) +
    both(
      vol('4 4 .3, 26 -8, 40 -34, 58 -58 .1, 58 -24, 40 0 .4', husk, {
        soft: 6,
        inside: stroke('M12 4Q40 -14 54 -50', ramp(husk).dark, 2.6),
      }),
    );
  // Each entry is x, y and turn. The turn has the sign of x, so the threads fan outwards; the cord
  // is drawn last, across their roots.
  const silk =
    scatter('-14 -84 -34, -5 -88 -12, 5 -88 12, 14 -84 34', (x, y, turn) => leaf(x, y, 26, 6, turn, '#f0b86a')) +
    cord('M-20 -82Q0 -92 20 -82', '#e09a4a', 4);
  const phones =
    cord('M-40 -52Q-42 -96 0 -98Q42 -96 40 -52', '#f4493f', 6.4, '#3a1a2e', 12) +
    both(vol(rrect(32, -60, 17, 28, 8), '#f4493f', { soft: 4, line: 3 }));
  // The board is laid over the band of the cap. The golden cord starts at the middle of the board,
  // 0 -88, and ends at y -60, where the bead around -56 with radius 5.4 covers its end.
  const flat3d =
    vol(rrect(-40, -74, 80, 12, 6), '#2a2f5f', { soft: 3 }) +
    vol(poly('-50 -88, 0 -104, 50 -88, 0 -72'), '#3a4080', { soft: 4 }) +
    stroke('M0 -88L40 -80V-60', '#ffcf3f', 3.4) +
    bead(40, -56, 5.4, '#ffcf3f', { line: 2.2 });
  // The brim comes first, then the tall part, then the red ribbon over their joint. The blue dots
  // sit on the brim on both sides of the ribbon.
  const sombrero =
    vol('-66 -68 .5, -34 -76, 0 -72 | 40 -54, 0 -58, -40 -54', '#f0c86a', { soft: 5 }) +
    vol('-28 -68 .2, -22 -96, 0 -104 | 0 -64', '#f0c86a', { soft: 6 }) +
    stroke('M-28 -74Q0 -64 28 -74', '#f4493f', 6) +
    scatter('-50 -65, -30 -61, 30 -61, 50 -65', (x, y) => flat(ellipse(x, y, 3.4), '#3f9ac8'));
  return {
    leaves: husk,
    body,
    hat: by(step, silk, phones, flat3d, sombrero, crown(26, -70, '#59b8ff') + jewel(-74, '#ff5a9a', 1.1)),
    eyes: -46,
    mouth: by<readonly [Mouth, number]>(step, ['oh', -27], ['grin', -29], ['smile', -28], ['fang', -28], ['grin', -29]),
    iris: by<Color>(step, '#4a8fe0', '#8a4ac0', '#b8602a', '#e0a01a', '#2f7ac8'),
    gaze: [11.5, 13.5, 16],
    tube: cob,
    wood: by<Color>(step, '#ffe98a', '#ffc92a', '#8fd44a', '#a88af0', '#ff6a2a'),
  };
}

/** Pineapples: rough, sweet, and never without their hair. */
export function pineapple(step: Step): Drawn {
  const skin = by<Color>(step, '#d8dc6a', '#ffb838', '#e8862a', '#5aa88a', '#ff6a9a');
  const green = by<Color>(step, '#9cd45a', '#58b94a', '#3f9a5a', '#2f8a8a', '#3fae55');
  // Four lines fall to the right and four mirror them, all at 45 degrees. They cross the middle at
  // y 0, -30, -60 and -90, which gives even diamonds. They run out to x 70 while the body ends at
  // 50, so they belong in inside and not on top of the body.
  const body = vol('0 -84, 32 -82, 50 -56, 48 -20, 28 1 |', skin, {
    soft: 12,
    inside:
      stroke(
        'M-70 -70L10 10M-60 -90L40 10M-40 -100L64 4M-10 -100L70 -20M70 -70L-10 10M60 -90L-40 10M40 -100L-64 4M10 -100L-70 -20',
        ramp(skin).dark,
        3.4,
        'opacity=".6"',
      ) +
      scatter('-36 -58, 36 -58, -40 -30, 40 -30, -22 -8, 22 -8, 0 -76', (x, y) =>
        flat(ellipse(x, y, 2.6), ramp(skin).pale),
      ),
  });
  // Steps 1, 2 and 5 share this hair, so a change here shows in all three.
  const tuft = scatter('-18 -78 -58, 18 -78 58, -10 -82 -30, 10 -82 30', (x, y, turn) =>
    leaf(x, y, 34, 10, turn, green),
  );
  // The lenses are mirrored by hand, but the two glints slant the same way, as light would fall.
  // Wrapping the whole in both would flip one of them.
  const shades =
    stroke('M-44 -54L-34 -50M44 -54L34 -50', '#24102c', 5) +
    vol('-36 -86 .3, -4 -84 .3, -8 -70, -24 -66, -36 -72', '#2a2f5f', { soft: 3, line: 2.8 }) +
    vol('36 -86 .3, 4 -84 .3, 8 -70, 24 -66, 36 -72', '#2a2f5f', { soft: 3, line: 2.8 }) +
    stroke('M-30 -80l8 8M10 -80l8 8', '#8fd0ff', 3.4);
  const sailor =
    vol('-40 -66 .3, -46 -84, -24 -98 | 0 -72', '#ffffff', { soft: 7 }) +
    vol('-42 -68 .4, 0 -78, 42 -68 .4, 41 -56, 0 -66, -41 -56', '#2f6ac8', { soft: 3 }) +
    flat(star(5, 7, 3, 0, -70), '#ffcf3f');
  // The horns come first so that the cap hides their roots. The band starts at y -66 and is 11
  // high, so its middle is at -60.5, where the four rivets sit; move them together.
  const viking =
    both(vol('36 -74 .3, 56 -78, 64 -104 .1, 72 -76, 54 -58, 40 -60 .3', '#fff4dc', { soft: 4 })) +
    vol('-44 -58 .3, -40 -84, -18 -98 | 0 -68', '#9aa6c8', { soft: 8 }) +
    vol(rrect(-46, -66, 92, 11, 5), '#c98442', { soft: 3, line: 2.8 }) +
    scatter('-32 -60.5, 32 -60.5, -11 -60.5, 11 -60.5', (x, y) => bead(x, y, 3, '#ffe9a0', { line: 1.6 }));
  // In the last step the crown is joined after the tuft, so it stands in front of the hair. The
  // eyes are moved up by one for step 2 only, the step that wears the shades.
  return {
    leaves: green,
    body,
    hat: by(step, tuft, tuft + shades, sailor, viking, tuft + crown(27, -68, '#ffcf3f') + jewel(-72, '#59e0ff', 1.1)),
    eyes: step === 2 ? -44 : -43,
    mouth: by<readonly [Mouth, number]>(step, ['smile', -24], ['grin', -25], ['oh', -25], ['grit', -25], ['grin', -25]),
    iris: by<Color>(step, '#3f9a4a', '#8a4fd0', '#2f6ac8', '#e0523a', '#8a3ac0'),
    gaze: [12, 13.5, 17],
    tube: tufted,
    wood: by<Color>(step, '#e0e08a', '#ffc95a', '#6a9ae0', '#9aa6c8', '#ffcf4f'),
  };
}
