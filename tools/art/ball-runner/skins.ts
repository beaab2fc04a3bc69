/*
 * Holds the look of each ball as data: a base colour, a lean, sometimes a turn, and a paint, which
 * is one string of SVG. The small functions at the top draw motifs around the point 0 0, and the
 * paints place, turn and scale them. Within a paint, later parts cover earlier ones, so
 * backgrounds come first and faces near the end. Everything is built once while the module loads,
 * so a constant used by a skin must be declared above the list. Sheets and prizes pick skins by
 * index; the surprise stays outside the list and takes no number.
 */
import { type BallSkin, band, gore, lay, layAll } from '../kit/balls';
import { at, cord, ellipse, flat, poly, rrect, type Svg, scatter, smooth, star, stroke, vol } from '../kit/draw';
import { brow, eye, mouth, nose } from './faces';

// The balls by their textures: a ball with the id 5 wears number 4. Each is mainly in the colour of its splat.

const INK = '#2a1030';
/** What is called black: pure black would show no shade. */
const BLACK = '#191423';

/**
 * The stroke is centred on the path, so with the usual 2.6 about 1.3 lies outside the shape and as
 * much covers its fill. It grows with the drawing: scaled by 1.5 it becomes 3.9, which is why
 * small or large motifs often pass a width of their own. Round joins keep the sharp tips of teeth,
 * stars and crowns from running out into long spikes. The path may hold several closed shapes
 * joined as one string, like the two wings of the bee. The colour of the line is fixed to INK, and
 * slime counts on finding exactly that text in the result.
 */
const outlined = (path: string, color: string, width = 2.6): Svg =>
  flat(path, color, `stroke="${INK}" stroke-width="${width}" stroke-linejoin="round"`);

/**
 * Turns one petal in equal steps round the centre: with a count of 5 they stand at 0, 72, 144, 216
 * and 288 degrees. A petal reaches from 0.14 to 1.06 times the reach; with a reach of 32 that is
 * from about 4.5 to 33.9. The middle has a radius of 0.3 times the reach, here 9.6, and must be
 * drawn last so that it hides the inner ends. Each petal has its own outline, so where two touch,
 * the later one lies on top. The parameter heart is a colour and hides the function of that name
 * in here.
 */
const petals = (count: number, reach: number, width: number, color: string, heart: string): Svg =>
  Array.from({ length: count }, (_, i) =>
    at([0, 0, 1, (i * 360) / count], outlined(ellipse(0, -reach * 0.6, width, reach * 0.46), color, 1.8)),
  ).join('') + outlined(ellipse(0, 0, reach * 0.3), heart, 1.8);

/**
 * The shape is written for a size of 20, half its width, and scaled from there: 20 leaves it as it
 * is, 10 halves it together with its outline, from 2.6 to 1.3. The points begin at the lower tip,
 * 0 18, go up the left side and end in the notch at 0 -8; both ends lie on the middle line, and
 * the bar ends the list as it does for the crown and the crest. The queen of hearts asks for size
 * 20 and leaves the different sizes to the placing, so all her hearts share one string.
 */
const heart = (s: number, color: string): Svg =>
  at([0, 0, s / 20], outlined(smooth('0 18 .1, -20 -4, -12 -18, 0 -8 .1 |'), color));

/**
 * Only a path, without colour, so that the same bolt can be yellow once and white twice in number
 * 10. It spans -20 to 22 across and -40 to 40 down, nearly even around 0 0, so it turns and scales
 * about its own middle. The Z closes it, and without that the outline would have a gap at the top.
 * Its user passes an outline of 5 instead of the usual 2.6, because the line shrinks with the
 * shape: at a scale of 0.6 only 3 of it remain, while the large bolt at 1.25 gets 6.25.
 */
const bolt = 'M8 -40L-20 6H-2L-12 40L22 -8H3L14 -40Z';

/** A fresh ball: a duckling that has seen better nights. */
const duck: BallSkin = {
  base: '#ffd12d',
  lean: -6,
  paint:
    gore('#ffffff', 104, 140) +
    gore('#ff8a1f', 114, 130) +
    gore('#ffffff', -140, -104) +
    gore('#ff8a1f', -130, -114) +
    flat(ellipse(-50, 14, 11, 13) + ellipse(50, 14, 11, 13), '#ff9a3a', 'opacity=".75"') +
    eye(-25, -16, 19, { skin: '#f2b41c', lid: 0.2, tilt: -6, iris: '#3a8fd8', look: [0.15, 0.1] }) +
    eye(24, -17, 16, { skin: '#f2b41c', lid: 0.38, tilt: 10, iris: '#3a8fd8', look: [-0.1, 0.1] }) +
    vol('-30 14 .4, 0 4, 30 14 .4, 20 30, 0 35, -20 30', '#ff7a1f', { soft: 6, line: 3, ink: INK }) +
    stroke('M-22 19Q0 25 22 19', INK, 2.6) +
    stroke('M-6 -46Q-10 -62 -18 -64M2 -47Q4 -64 0 -70M9 -45Q16 -58 22 -58', '#c9780e', 5),
};

/**
 * A curtain with drips along its lower edge. It runs from -100 to 100, past the 92 where other
 * paints end at the sides. The outline gets its own colour by replacing INK in the finished
 * string; replace changes the first match only, which is enough since outlined writes INK once,
 * but the fill must not be INK as well. Number 17 moves the curtain up by 20, which puts its
 * straight upper edge at -80, and then paints a stripe of the same green from -116 to -70 over it.
 * That hides the upper outline, so both look like one mass.
 */
const slime = (color: string, line: string): Svg =>
  outlined(
    smooth(
      '-100 -60 0, 100 -60 0, 100 -14 0, 84 22, 70 -8, 56 34, 40 4, 24 52, 8 6, -8 22, -22 0, -38 44, -54 4, -70 30, -84 -4, -100 16 0',
    ),
    color,
    3,
  ).replace(INK, line);

/**
 * Painted from back to front: wings, body, stripes, eye. The wings reach down to -3 while the body
 * begins at -12, so the body has to come after them to hide their lower ends. The stripes are 22
 * long on a body 24 high and so end close to its outline. The eye at -12 makes the left end the
 * head, which matters when a turn is chosen. This is a finished string and not a function, so the
 * bees in number 14 differ only in place, turn and size; they follow the honeycomb there, to lie
 * on top of it.
 */
const bee: Svg =
  outlined(ellipse(-7, -15, 8, 12) + ellipse(9, -15, 8, 12), '#e8f8ff', 2) +
  outlined(ellipse(0, 0, 17, 12), '#ffe04a') +
  flat(rrect(-6, -11, 5, 22, 2) + rrect(4, -11, 5, 22, 2), INK) +
  flat(ellipse(-12, -2, 2.6), INK);

/**
 * Fixes the proportions, so that r changes the size but not the form: the half width of a petal is
 * 0.34 times r, about 10.9 for 32 and 8.5 for 25, the two sizes that the skins ask for. The
 * outline inside petals stays at 1.8 whatever r is, so a flower made larger by r has a finer line
 * in proportion than one made larger by its placing. Both add up: in number 1 the petals reach
 * about 33.9 with an r of 32, and the flower placed at 1.25 reaches about 42.4.
 */
const flower = (petal: string, middle: string, r = 24): Svg => petals(5, r, r * 0.34, petal, middle);

/** Two tongues that come from the poles, on a tiger's back. */
const stripe = (y: number): string =>
  scatter(
    '-1, 1',
    (side) =>
      `M${92 * side} ${y - 9}Q${40 * side} ${y - 2} ${8 * side} ${y + 6}Q${40 * side} ${y + 12} ${92 * side} ${y + 9}Z`,
  );

/**
 * Handed to layAll as a function, so each spot gets its own index and with it another turn: spot 1
 * stands at 70 degrees, spot 6 at 420, which is the same as 60. The turns repeat only after 36
 * spots, so the 25 in number 27 all differ, though they share one shape. As the turn comes from
 * the index and not from chance, every build draws the same fur; a spot put into the middle of the
 * list turns all those after it. The lighter patch is smaller than the dark one and painted later,
 * which leaves a dark ring.
 */
const leopard = (index: number): Svg =>
  at(
    [0, 0, 1, index * 70],
    flat('-13 -4, -6 -13, 8 -11, 14 2, 4 12, -9 10', '#7a3f14') + flat(ellipse(1, 0, 7, 6), '#b8781c'),
  );

/**
 * The place in this list is the texture's number, so new skins belong at the end: one put in
 * between would rename the textures after it and change the balls that the cups and the logo pick
 * by index. The picture tests limit each paint. More than 0.4 of the texture's middle must stay
 * close to the splat's colour, so the motifs may not cover too much of a matching base. It must
 * also look different after a turn of about 42 degrees, so a pattern that repeats at that distance
 * fails, while the stripes of number 20 repeat every 120.
 */
export const skins: readonly BallSkin[] = [
  duck,
  // 1: flowers of the south sea
  {
    base: '#ff2ae8',
    turn: 12,
    lean: -14,
    paint:
      gore('#ff8af4', 92, 120, 0.2) +
      gore('#c400c8', 126, 136, 0.2) +
      layAll(
        '2 4 0 1.25, -54 -62 20 .8, 52 62 40 .85, 46 -84 10 .7, -44 96 30 .9, 10 176 0 1.1',
        flower('#fff3a8', '#ff7a1f', 32),
      ),
  },
  // 2: zebra
  {
    base: '#ffffff',
    lean: -12,
    paint: scatter('0, 120, 240', (y) =>
      at(
        [0, y],
        flat(
          smooth('-92 -34 .1, -40 -24, 10 -42, 92 -20 .1, 92 -2 .1, 20 -18, -30 -4, -92 -12 .1') +
            smooth('-92 14 .1, -50 24, -8 14, 16 22 .1, -8 32, -50 40, -92 34 .1') +
            smooth('92 16 .1, 50 26, 30 44 .1, 56 44, 92 40 .1'),
          BLACK,
        ),
      ),
    ),
  },
  // 3: basketball, worn
  {
    base: '#be4630',
    turn: 24,
    lean: -20,
    paint:
      gore('#ffe2b0', -4, 4) +
      gore('#ffe2b0', 176, 184) +
      stroke('M0 -180V180', '#ffe2b0', 7) +
      band('#ffe2b0', -44, -37, 22, 2, 45) +
      band('#ffe2b0', 37, 44, -22, 2, 45) +
      lay(
        30,
        36,
        at([0, 0, 1, 30], outlined(rrect(-16, -6, 32, 12, 6), '#ffd0b8') + flat(rrect(-5, -4, 10, 8, 1), '#e89a80')),
      ),
  },
  // 4: tiger
  {
    base: '#ff5a00',
    lean: -6,
    paint:
      flat([90, 132, 174, -90, -132].map(stripe).join(''), BLACK) +
      flat(
        'M-6 -70L0 -34L6 -70ZM-26 -66L-14 -42L-16 -68ZM26 -66L14 -42L16 -68ZM-92 -14L-52 -4L-92 8ZM92 -14L52 -4L92 8ZM-92 22L-56 24L-92 40ZM92 22L56 24L92 40Z',
        BLACK,
      ) +
      flat(ellipse(0, 28, 32, 20), '#fff1dc') +
      eye(-23, -12, 16, { skin: '#e04800', lid: 0.34, tilt: 14, iris: '#7ad02a' }) +
      eye(23, -12, 16, { skin: '#e04800', lid: 0.34, tilt: -14, iris: '#7ad02a' }) +
      mouth(0, 36, 40, 24, '-15 -12 7 13, 8 -12 7 13') +
      nose(0, 12, 11, 7, '#ff8aa8'),
  },
  // 5: shark
  {
    base: '#0190c3',
    lean: -8,
    paint:
      gore('#e8f8ff', 92, 136) +
      lay(0, 190, outlined(smooth('-20 24 .1, -2 -34 .1, 30 24 .1'), '#026a96')) +
      stroke('M-60 -92q10 8 20 0M-28 -92q10 8 20 0M8 -92q10 8 20 0M40 -92q10 8 20 0', '#026a96', 6) +
      eye(-36, -26, 13, { skin: '#017aa8', lid: 0.36, tilt: 18, iris: '#ffe04a' }) +
      eye(36, -26, 13, { skin: '#017aa8', lid: 0.36, tilt: -18, iris: '#ffe04a' }) +
      outlined(smooth('-66 6 .2, 0 -6, 66 6 .2, 44 42, 0 54, -44 42'), '#8a1838', 3.4) +
      outlined(poly('-62 7, -48 20, -40 3, -28 19, -18 0, -8 17, 0 -1 | 40 -2, 0 -6, -40 -2'), '#ffffff', 2) +
      outlined(poly('-48 40, -38 30, -30 45, -18 33, -10 50, 0 35 | 20 52, 0 55, -20 52'), '#ffffff', 2),
  },
  // 6: cherry blossom at night
  {
    base: BLACK,
    lean: -10,
    turn: 8,
    paint:
      stroke('M-92 -40Q-30 -30 -6 4T92 50M-20 -16Q0 -60 40 -70M40 30Q50 60 20 92M-92 150Q0 130 92 170', '#8a5a6a', 8) +
      layAll(
        '-8 2 0 1.1, 34 -62 30 .9, -52 -34 10 .7, 54 40 50 .9, 22 88 0 .8, -10 142 20 1, 60 158 0 .7, -58 -120 30 .9',
        flower('#ffb0d4', '#ff4d8a', 25),
      ),
  },
  // 7: ladybird
  {
    base: '#ff1414',
    lean: -8,
    paint:
      gore(BLACK, -118, -58) +
      eye(-28, -78, 15, { lid: 0, iris: '#3a2a4a', look: [0, 0.2] }) +
      eye(28, -78, 15, { lid: 0, iris: '#3a2a4a', look: [0, 0.2] }) +
      stroke('M0 -60V240', BLACK, 5) +
      layAll('-34 -22, 34 -22, -42 36, 42 36, -28 92, 28 92, -48 146, 48 146', flat(ellipse(0, 0, 15), BLACK)),
    turn: -26,
  },
  // 8: goldfish in the pond
  {
    base: '#00f0f0',
    lean: -10,
    paint:
      stroke(
        'M-80 -60q14 -10 28 0t28 0M20 70q14 -10 28 0t28 0M-80 110q14 -10 28 0t28 0M10 -120q14 -10 28 0t28 0',
        '#b8ffff',
        6,
      ) +
      layAll(
        '-6 -4 -14 1.25, 30 96 160 1, -40 170 20 1.1, 46 -84 0 .8',
        () =>
          outlined(smooth('18 0 .3, 44 -18 .3, 38 0, 44 18 .3'), '#ff7a1f') +
          outlined(smooth('-30 0, -10 -17, 16 -8, 22 0, 16 8, -10 17'), '#ff9a2a') +
          outlined(smooth('-6 -14 .3, 6 -28 .4, 14 -10 .3'), '#ff7a1f') +
          flat(ellipse(4, 0, 4, 8), '#fff1dc') +
          flat(ellipse(-17, -3, 5), '#ffffff') +
          flat(ellipse(-18, -3, 2.6), INK),
      ) +
      layAll('-52 -34, -58 -52 0 .6, 58 24 0 .8', outlined(ellipse(0, 0, 6), '#e8ffff', 2)),
  },
  // 9: cherries
  {
    base: '#ffffff',
    lean: -8,
    paint:
      gore('#ffd0dc', 84, 104) +
      gore('#ffd0dc', -104, -84) +
      layAll(
        '0 0 0 1.3, -56 50 -20 .75, 56 -46 20 .75, 4 172 0 1.2, -56 -130 0 .7, 56 134 0 .7',
        () =>
          stroke('M-14 8Q-8 -16 6 -28M15 12Q14 -12 6 -28', '#3f8a2e', 4) +
          outlined(smooth('6 -28 .2, 14 -40, 32 -36 .2, 22 -26'), '#6ccf3a') +
          vol(ellipse(-15, 14, 13), '#f0183c', { soft: 4, line: 2.2, ink: INK }) +
          vol(ellipse(14, 18, 13), '#f0183c', { soft: 4, line: 2.2, ink: INK }),
      ),
  },
  // 10: lightning
  {
    base: '#00f4ff',
    lean: -14,
    paint:
      gore(BLACK, 100, 130, 0.25) +
      gore('#ffffff', 134, 142, 0.25) +
      gore(BLACK, -112, -96, 0.25) +
      lay(0, 0, outlined(bolt, '#ffe81f', 5), 8, 1.25) +
      lay(-56, 20, outlined(bolt, '#ffffff', 5), 20, 0.6) +
      lay(56, -20, outlined(bolt, '#ffffff', 5), 20, 0.6),
  },
  // 11: deep space
  {
    base: '#1e146e',
    lean: -16,
    paint:
      flat('-90 -100, -20 -60, 40 -90, 92 -40, 92 -10, 30 -40, -30 -20, -90 -60', '#5a2ab8', 'opacity=".8"') +
      flat('-90 80, -20 110, 60 70, 92 120, 40 150, -40 150', '#8a2ac0', 'opacity=".7"') +
      layAll(
        '-48 -40 0 .9, 50 34 20 1.1, -30 62 0 .7, 20 -74 10 1, 60 110, -56 130 0 1.2, 0 160 0 .8, 30 -130, -40 -110 0 .8',
        flat(star(4, 10, 3.4), '#fff6b0'),
      ) +
      lay(
        0,
        0,
        at(
          [0, 0, 1, -14],
          stroke('M-38 6Q-40 -12 0 -12T38 6', '#ffd08a', 6) +
            vol(ellipse(0, 0, 24), '#ff7ac0', {
              soft: 8,
              line: 2.6,
              ink: INK,
              inside: flat(rrect(-30, -8, 60, 6), '#ffb0dc') + flat(rrect(-30, 6, 60, 5), '#e04aa0'),
            }) +
            cord('M-38 2Q-36 18 0 18T38 2', '#ffd08a', 6, INK, 10),
        ),
      ),
  },
  // 12: lemons
  {
    base: '#fff014',
    lean: -8,
    turn: 4,
    paint: layAll(
      '0 0 10 1.3, -58 56 0 .8, 56 62 40 .8, -50 -62 0 .9, 54 -64 20 .8, 0 128 0 1.2, 0 -126 40 1.1',
      () =>
        outlined(ellipse(0, 0, 26), '#ffb800') +
        flat(ellipse(0, 0, 22), '#fffbe0') +
        scatter('0, 60, 120, 180, 240, 300', (a) =>
          at([0, 0, 1, a], flat('0 -3 .2, 8 -15 .5, 0 -20, -8 -15 .5', '#ffd81f')),
        ),
    ),
  },
  // 13: butterflies
  {
    base: '#8c32b9',
    lean: -14,
    paint: layAll(
      '0 0 0 1.5, 52 -76 30 .8, -54 -70 -20 .8, -46 80 20 .9, 50 74 -10 .8, 4 150 160 1.3',
      (i) =>
        outlined(
          smooth('0 0, -8 -26, -34 -26, -30 -2') + smooth('0 0, 8 -26, 34 -26, 30 -2'),
          i % 2 ? '#7aeaff' : '#ffb0f0',
        ) +
        outlined(
          smooth('0 2, -24 4, -24 22, -8 20') + smooth('0 2, 24 4, 24 22, 8 20'),
          i % 2 ? '#3ab8f0' : '#ff6ac8',
        ) +
        flat(ellipse(-21, -15, 5) + ellipse(21, -15, 5), '#ffffff') +
        flat(ellipse(0, 0, 3.4, 16), INK),
    ),
  },
  // 14: honey
  {
    base: '#ffb602',
    lean: -10,
    paint:
      [-72, -24, 24, 72]
        .flatMap((x, column) =>
          [-150, -90, -30, 30, 90, 150].map((y) =>
            lay(
              x,
              y + (column % 2) * 30,
              stroke(poly('-13 -22, 13 -22, 26 0, 13 22, -13 22, -26 0'), '#e07a00', 5),
              0,
              0.92,
            ),
          ),
        )
        .join('') + layAll('0 -2 -12 1.5, 24 118 200 1.3, -44 -110 30 1.2', bee),
  },
  // 15: racer
  {
    base: '#018eef',
    lean: -16,
    paint:
      flat(rrect(-17, -180, 8, 360) + rrect(9, -180, 8, 360), '#ffffff') +
      flat(rrect(-7, -180, 14, 360), '#ff3a3a') +
      scatter('0, 180', (y) =>
        lay(0, y, outlined(ellipse(0, 0, 32), '#ffffff', 4) + stroke('M-10 -10L4 -21V21M-9 21H15', INK, 9)),
      ),
  },
  // 16: record
  {
    base: BLACK,
    lean: -18,
    paint:
      scatter('58, 46, 66', (r) => stroke(ellipse(0, 0, r), '#4a4260', 2.6)) +
      outlined(ellipse(0, 0, 36), '#ff4d5e') +
      flat(`M0 0L-34 -12A36 36 0 0 1 -12 -34ZM0 0L34 12A36 36 0 0 1 12 34Z`, '#ffb0a0') +
      flat(ellipse(0, 0, 15), '#ffe9a8') +
      flat(ellipse(0, 0, 5), INK) +
      gore('#ff4d5e', 128, 140) +
      lay(
        0,
        196,
        stroke('M-14 22V-22L16 -28V14', '#4ff9ff', 7) + flat(ellipse(-21, 22, 9, 7) + ellipse(9, 15, 9, 7), '#4ff9ff'),
      ),
  },
  // 17: slime
  {
    base: '#6a2fa7',
    lean: -8,
    paint:
      at([0, -20], slime('#7ef03a', '#2a5a1a')) +
      gore('#7ef03a', -116, -70) +
      flat(ellipse(-44, -48, 9, 6) + ellipse(30, -56, 12, 6), '#d8ffb0') +
      layAll('34 62 0 .9, -30 92 0 .7, 4 120 0 .6', outlined(ellipse(0, 0, 11), '#7ef03a')) +
      eye(-8, -42, 14, { iris: '#b03ae0', lid: 0, look: [0.1, 0.2] }),
  },
  // 18: starry night
  {
    base: '#1020ff',
    lean: -10,
    paint: scatter('0, 180', (y) =>
      at(
        [0, y],
        stroke('M-92 -50Q-40 -80 0 -56T92 -60M-92 56Q-40 30 10 60T92 50M-92 72Q-40 48 10 78T92 68', '#6ab8ff', 6) +
          stroke('M4 0a8 8 0 1 0 -10 8a18 18 0 1 0 -10 -26a30 30 0 1 1 0 44', '#ffe04a', 8) +
          stroke('M4 0a8 8 0 1 0 -10 8', '#ffffff', 4) +
          flat(star(5, 13, 6, 52, -26) + star(5, 10, 4.6, -62, -22) + star(5, 11, 5, 56, 30), '#fff6b0'),
      ),
    ),
  },
  // 19: great wave
  {
    base: '#024382',
    lean: -6,
    paint:
      flat(ellipse(24, -34, 24), '#ff4a3a') +
      flat('M-92 6C-60 -40 -10 -40 6 -14C-4 -18 -18 -14 -18 0C-18 20 20 30 92 12V70H-92Z', '#0a78c8') +
      flat(
        'M-92 0C-60 -46 -10 -46 10 -12C14 -4 8 4 2 -2C-2 -10 -14 -16 -24 -6C-30 -14 -40 -12 -42 -2C-52 -10 -64 -2 -64 8C-76 4 -84 12 -92 20Z',
        '#ffffff',
      ) +
      stroke('M-92 44Q-50 22 -10 40T92 34M-92 62Q-50 42 -10 58T92 54', '#bfe8ff', 5) +
      flat('M-92 126Q-60 100 -30 122T30 122T92 126V150Q60 132 30 146T-30 146T-92 150Z', '#0a78c8') +
      stroke('M-92 126Q-60 100 -30 122T30 122T92 126', '#ffffff', 6),
  },
  // 20: candy
  {
    base: '#6b1cdc',
    lean: -16,
    paint: scatter('0, 120, 240', (y) => gore('#ff6ad0', y - 24, y + 10, 0.9) + gore('#ffffff', y - 14, y, 0.9)),
  },
  // 21: black eight
  {
    base: BLACK,
    lean: -12,
    turn: 6,
    paint: [0, 180]
      .map((y, i) =>
        lay(
          0,
          y,
          flat(ellipse(0, 0, 38), i ? '#ffd12d' : '#ffffff') +
            stroke(ellipse(0, -10, 8.5) + ellipse(0, 11, 10.5), INK, 8),
        ),
      )
      .join(''),
  },
  // 22: harlequin
  {
    base: '#6912b4',
    lean: -12,
    paint:
      [-72, -36, 0, 36, 72]
        .flatMap((x, i) =>
          [0, 120, 240].map((y) =>
            lay(x, y + (i % 2) * 60, flat(poly('0 -38, 14 0, 0 38, -14 0'), i % 2 ? '#ffb51f' : '#ff5a9a'), 0, 1),
          ),
        )
        .join('') +
      scatter('-54, -18, 18, 54', (x) =>
        flat(ellipse(x, 30, 4.4) + ellipse(x, 150, 4.4) + ellipse(x, -90, 4.4), '#ffffff'),
      ),
  },
  // 23: rainbow over clouds
  {
    base: BLACK,
    lean: -10,
    paint:
      ['#ff4d5e', '#ff9a2a', '#ffe04a', '#6ae04a', '#3ab8ff', '#b06aff']
        .map((color, i) => stroke(`M${-62 + i * 8} 26A${62 - i * 8} ${62 - i * 8} 0 0 1 ${62 - i * 8} 26`, color, 8.6))
        .join('') +
      layAll(
        '-44 30, 44 30, 0 130 0 1.2, -50 -110 0 .9, 50 -130 0 .8',
        outlined(smooth('-26 10 .4, -28 -2, -14 -6, -6 -16, 10 -14, 16 -4, 28 0, 26 10 .4'), '#ffffff'),
      ),
  },
  // 24: eighties
  {
    base: BLACK,
    lean: -12,
    paint:
      layAll('-40 -44 20 1, 46 60 60 1, -30 130 0 1, 30 -130 30 1', flat(poly('0 -22, 20 14, -20 14'), '#ffe04a')) +
      layAll('34 -30 0 1, -50 70 0 1, 40 150 0 1, -40 -130 0 1', stroke(ellipse(0, 0, 14), '#ff5ac0', 8)) +
      layAll(
        '0 12 -16 1.1, -6 90 20 1, 10 -90 10 1, 0 172 0 1',
        stroke('M-34 6L-20 -8L-6 6L8 -8L22 6L36 -8', '#4ff9ff', 8),
      ) +
      layAll('58 14, -60 14, 10 50, -10 -64, 60 110, -64 -90', flat(ellipse(0, 0, 5), '#ffffff')),
  },
  // 25: camouflage
  {
    base: '#6b6a22',
    lean: -12,
    paint:
      layAll(
        '-40 -40 0 1.2, 36 10 60 1.2, -30 80 120 1.2, 40 120 30 1.2, -10 -120 0 1.3, 50 -70 0 .9',
        flat('-34 -6, -16 -24, 8 -14, 32 -20, 36 6, 12 12, 2 28, -22 18', '#3c4414'),
      ) +
      layAll(
        '20 -40 40 .9, -36 22 0 1, 4 64 90 .9, -50 130 0 1, 44 170 0 1, -50 -100 30 .8',
        flat('-34 -6, -16 -24, 8 -14, 32 -20, 36 6, 12 12, 2 28, -22 18', '#b8b050'),
      ) +
      layAll('0 0 0 1.05, 0 180 0 1', outlined(star(5, 24, 10.5), '#fff3c0', 3)),
  },
  // 26: rose
  {
    base: '#6a0820',
    lean: -14,
    paint:
      layAll(
        '-60 56 -40 1, 58 54 40 1, -60 -52 -140 1, 60 -50 140 1, 0 110 0 1, 0 -116 180 1',
        outlined(smooth('0 -26 .1, 14 -4, 0 22 .1, -14 -4'), '#4ab03a'),
      ) +
      layAll(
        '0 0 0 1.2, 0 180 40 1',
        () =>
          scatter('0, 72, 144, 216, 288', (a) => at([0, 0, 1, a], outlined(ellipse(0, -22, 20, 17), '#f0284a'))) +
          scatter('36, 108, 180, 252, 324', (a) => at([0, 0, 1, a], outlined(ellipse(0, -12, 13, 11), '#ff5a70'))) +
          outlined(ellipse(0, 0, 10), '#ff8a90') +
          stroke('M4 -2a5 5 0 1 0 -5 6', INK, 2.4),
      ),
  },
  // 27: leopard
  {
    base: '#dcbe28',
    lean: -12,
    paint: layAll(
      '0 -10 0 1.1, 34 -34, -36 -38, -30 16, 36 18, 4 36, -62 -8, 64 -10, -58 52, 60 56, -14 74, 24 86, -40 106, 50 120, 0 130, -62 150, 30 164, -20 172, 54 -72, -8 -62, -56 -90, 24 -104, -26 -126, 60 -134, 0 -152',
      leopard,
    ),
  },
  // 28: queen of hearts
  {
    base: '#c0041f',
    lean: -10,
    paint:
      gore('#ffe9d0', 84, 100) +
      gore('#ffe9d0', -100, -84) +
      layAll('0 10 0 1.5, -54 -30 -20 .7, 54 -30 20 .7, -50 60 0 .6, 50 60 0 .6, 0 172 0 1.6', heart(20, '#ffffff')) +
      lay(0, -42, outlined(poly('-20 10, -24 -12, -10 -2, 0 -18 |'), '#ffd12d')),
  },
  // 29: the green one, stitched together
  {
    base: '#43a66b',
    lean: -6,
    paint:
      flat(
        'M-92 -104H92V-60L76 -46L62 -62L46 -44L30 -60L14 -46L0 -62L-14 -46L-30 -60L-46 -44L-62 -62L-76 -46L-92 -60Z',
        '#2a2440',
      ) +
      layAll('-30 124 20 1, 36 150 -30 1.2, -20 196 0 1', stroke('M-18 0H18M-10 -7V7M0 -7V7M10 -7V7', '#1f5a3a', 5)) +
      gore('#f0c23a', 92, 100) +
      eye(-24, -14, 19, { skin: '#36905a', lid: 0.3, tilt: -4, iris: '#ffb51f' }) +
      eye(24, -12, 15, { skin: '#36905a', lid: 0.46, tilt: 8, iris: '#ffb51f' }) +
      brow(-24, -40, 32, 6) +
      brow(24, -36, 28, -12) +
      mouth(0, 34, 56, 28, '-20 -13 9 13, 4 -10 10 11, -4 14 8 -12') +
      nose(0, 10, 8, 9, '#52ba7c') +
      stroke('M44 20L62 44M46 32L56 24M54 42L64 34', '#1f5a3a', 4) +
      layAll('-78 0, 78 0', outlined(rrect(-9, -10, 18, 20, 4), '#b9b4c8')),
  },
  // 30: count
  {
    base: '#7c0a20',
    lean: -6,
    paint:
      flat('M-92 -110H92V-30Q70 -60 40 -48Q12 -44 0 -14Q-12 -44 -40 -48Q-70 -60 -92 -30Z', '#1f1528') +
      flat('M-92 92H92V132Q46 112 0 140Q-46 112 -92 132Z', '#1f1528') +
      gore('#ffd12d', 84, 93) +
      lay(0, 196, outlined(smooth('0 -6, -8 -16, -14 -4 .2, -40 -18, -48 8 .2, -30 4, -16 14 .2, 0 6 |'), '#1f1528')) +
      eye(-26, -10, 18, { skin: '#650618', lid: 0.3, tilt: 12, iris: '#ffd12d', white: '#fff0e8' }) +
      eye(26, -10, 18, { skin: '#650618', lid: 0.3, tilt: -12, iris: '#ffd12d', white: '#fff0e8' }) +
      mouth(0, 36, 58, 26, '-20 -12 9 20, 11 -12 9 20') +
      nose(0, 14, 8, 8, '#a0182f'),
  },
  // 31: pharaoh
  {
    base: '#dcbe28',
    lean: -6,
    paint:
      scatter('-72, -52, 60, 84, 108, 132, 156, -156, -132, -108', (y) => gore('#2a5ae0', y - 6, y + 6)) +
      flat('M-92 -44H-52V80H-92ZM92 -44H52V80H92Z', '#dcbe28') +
      flat(
        scatter('-34, -14, 6, 26, 46', (y) => rrect(-92, y, 36, 10) + rrect(56, y, 36, 10)),
        '#2a5ae0',
      ) +
      outlined(smooth('-48 -40 .3, 48 -40 .3, 48 10, 30 50, 0 58, -30 50, -48 10'), '#f0d23c') +
      eye(-22, -10, 17, { skin: '#c9a41c', lid: 0.36, tilt: 4, iris: '#e0405a' }) +
      eye(22, -10, 14, { skin: '#c9a41c', lid: 0.5, tilt: -6, iris: '#e0405a' }) +
      stroke('M-42 -8L-54 -14M40 -8L54 -14', INK, 5) +
      mouth(0, 34, 44, 20, '-14 -9 8 10, 5 -8 8 9') +
      outlined(smooth('-7 -46 .2, -10 -64, 0 -74 |'), '#5ad07a'),
  },
  // 32: punk
  {
    base: '#7a34ea',
    lean: -6,
    paint:
      outlined(smooth('0 -52 .2, 20 -38 .2, 27 -140, 25 -236 .3, 0 -256 .2 |'), '#ff5fa2', 3) +
      stroke('M-9 -64V-236M9 -64V-236', '#c42a78', 4) +
      eye(-25, -12, 19, { skin: '#6424cc', lid: 0.34, tilt: 12, iris: '#ffb51f' }) +
      eye(25, -12, 16, { skin: '#6424cc', lid: 0.34, tilt: -12, iris: '#ffb51f' }) +
      mouth(0, 34, 58, 26, '-24 -12 9 11, -12 -10 9 11, 0 -10 9 11, 12 -12 9 11, -16 13 9 -10, 4 13 9 -10') +
      nose(0, 10, 8, 8, '#9a5cff') +
      stroke(ellipse(0, 20, 5), '#ffe04a', 3),
  },
  // 33: ninja
  {
    base: BLACK,
    lean: -8,
    paint:
      gore('#ff2f3f', -62, -38) +
      outlined(smooth('-70 -30 .4, 0 -34, 70 -30 .4, 66 10 .5, 0 18, -66 10 .5'), '#92a8ee') +
      eye(-26, -8, 17, { skin: '#7a90d8', lid: 0.36, tilt: 16, iris: '#ff4a3a' }) +
      eye(26, -8, 17, { skin: '#7a90d8', lid: 0.36, tilt: -16, iris: '#ff4a3a' }) +
      stroke('M-60 40Q0 54 60 40M-54 60Q0 72 54 60', '#3a3250', 4) +
      outlined(
        smooth('-8 -50, -30 -66 .2, -24 -50, -30 -34 .2') + smooth('8 -50, 30 -66 .2, 24 -50, 30 -34 .2'),
        '#ff2f3f',
      ) +
      lay(0, 172, outlined(star(4, 34, 11), '#c8d0e8', 3) + flat(ellipse(0, 0, 5), INK)),
  },
  // 34: one eye
  {
    base: '#7414c4',
    lean: -6,
    paint:
      layAll(
        '-50 -60 0 1, 50 -64 0 .8, -60 60 0 .8, 58 70 0 1, 0 120 0 1.1, -44 150, 44 160 0 .8, 0 -120 0 1',
        flat(ellipse(0, 0, 11), '#a84af0'),
      ) +
      eye(0, -16, 34, { skin: '#5c0ca0', lid: 0.2, iris: '#3fe06a', look: [0, 0.06] }) +
      mouth(0, 42, 62, 24, '-24 -11 10 12, -6 -8 10 11, 12 -10 10 12'),
  },
  // 35: mummy
  {
    base: '#ffffff',
    lean: -6,
    paint:
      [-170, -140, -112, -84, -58, 56, 84, 112, 140]
        .map((y, i) => stroke(`M-92 ${y}Q0 ${y + (i % 2 ? 14 : -12)} 92 ${y + (i % 3 ? -6 : 8)}`, '#b8b0cc', 4))
        .join('') +
      stroke('M-92 -34Q-30 -52 92 -30M-92 26Q-20 40 92 22M-92 40Q0 58 92 34', '#b8b0cc', 4) +
      outlined(smooth('-70 -22 .4, 0 -32, 70 -22 .4, 66 8 .4, 0 16, -66 8 .4'), '#3a2a52') +
      eye(-25, -8, 18, { iris: '#4fe0ff', lid: 0, white: '#eaffd8' }) +
      eye(27, -8, 13, { iris: '#4fe0ff', lid: 0, white: '#eaffd8' }) +
      mouth(4, 36, 34, 14, '-8 -7 7 8'),
  },
  // 36: diver
  {
    base: '#be4630',
    lean: -6,
    paint:
      layAll(
        '-56 -56, 56 -56, -56 56, 56 56, 0 -76, 0 76, -76 0, 76 0, 0 110, -44 134, 44 134, 0 -120, -40 -150, 40 -150',
        outlined(ellipse(0, 0, 6.5), '#ffc46a'),
      ) +
      outlined(ellipse(0, 0, 50), '#ffa45a', 4) +
      outlined(ellipse(0, 0, 41), '#7fe0f0', 3.4) +
      flat(ellipse(0, 5, 31, 33), '#6fc4b4') +
      eye(-16, -8, 15, { skin: '#58ac9c', lid: 0.3, tilt: -6, iris: '#d4409a' }) +
      eye(17, -8, 12, { skin: '#58ac9c', lid: 0.42, tilt: 8, iris: '#d4409a' }) +
      mouth(0, 22, 32, 16, '-9 -8 7 9, 1 -8 7 9') +
      stroke('M-36 -20Q-30 -36 -14 -40', '#ffffff', 6, 'opacity=".8"'),
  },
];

/** Stands for a ball that changes with every run. */
export const surprise: BallSkin = {
  base: '#4ac8f0',
  lean: -8,
  paint:
    gore('#ff5a9a', -180, -60, 0.3) +
    gore('#ffd12d', -60, 0, 0.3) +
    gore('#6ae04a', 60, 120, 0.3) +
    gore('#a35cf0', 120, 180, 0.3) +
    cord('M-20 -24Q-18 -46 4 -44T24 -20Q22 -6 2 4V16', '#ffffff', 15, INK, 26) +
    flat(ellipse(2, 39, 13.5), INK) +
    flat(ellipse(2, 39, 8.5), '#ffffff'),
};
