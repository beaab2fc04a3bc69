/*
 * Draws a rabbit at one of four levels, whose ears change from a floppy pair to stalks of grass to
 * long upright ones. `puff` and the inner `long` build ears that stand on the origin, so a turn
 * swings them about their root. `rabbit` keeps them as a far and near pair and lists them on
 * either side of the skull for `creature`. `mortar` and `moon` don't depend on the level, so they
 * are drawn once when the module loads and used at level 4 alone.
 */
import { at, type Color, cord, ellipse, flat, mix, ramp, rrect, type Svg, soft, stroke, vol } from '../../kit/draw';
import type { Actor } from '../../kit/figures/figure-file';
import { by, type Level } from '../../kit/plants/parts';
import { bib, blush, creature, look, neckOf, torso, tuft } from './parts';

/** The head of bunny-tail grass: an egg of down on a stalk. It stands on its foot. */
function puff(length: number, size: number, turn: number, color: Color): Svg {
  const tone = ramp(color);
  const [rx, ry] = [13 * size, 19 * size];
  // Sixteen hairs around the egg, starting at the top and going clockwise. They begin at 0.8 of
  // the radius and are drawn before the egg, which hides their roots. The extra -3 lifts the tips,
  // so the hair looks swept upwards: at `size` 1 it stands out 6.8 beyond the top but just 0.8
  // below the bottom.
  const hair = Array.from({ length: 16 }, (_, i) => {
    const a = (i / 16) * Math.PI * 2;
    const [x, y] = [Math.sin(a), -Math.cos(a)];
    return `M${x * rx * 0.8} ${-length + y * ry * 0.8}L${x * rx * 1.3} ${-length + y * ry * 1.2 - 3}`;
  }).join('');
  return at(
    [0, 0, 1, turn],
    cord(`M0 0L0 ${-length}`, '#8fc45a', 4.4) +
      stroke(hair, tone.dark, 3) +
      vol(ellipse(0, -length, rx, ry), color, {
        soft: 6,
        inside: stroke(
          `M-4 ${-length + 8}l2 -9M4 ${-length + 4}l1 -9M-3 ${-length - 6}l2 -8`,
          tone.dark,
          2.6,
          'opacity=".5"',
        ),
      }),
  );
}

/** Where the rabbit in the moon pounds. */
const mortar =
  cord('M2 -10L14 -46', '#e8b87a', 7) +
  vol('-20 -14 .2, 20 -14 .2, 15 8, 10 14, -10 14, -15 8', '#7ad8b8', { soft: 6 }) +
  flat(ellipse(0, -14, 17, 5), '#2f8a78') +
  flat(ellipse(0, -14, 11, 3), '#f4fff8');

const moon =
  soft(0, 0, 62, 62, '#fff2a0', 0.8) +
  vol(ellipse(0, 0, 44), '#ffe98a', { soft: 9, inside: flat(ellipse(20, -16, 7, 6) + ellipse(26, 8, 5), '#f0c85a') });

/** Bunny-tail grass, 兔尾草. Its ears are the grass. The last one comes from the moon. */
export function rabbit(level: Level): Actor {
  const fur = by<Color>(level, '#ffe6ee', '#ffffff', '#c98a5a', '#e2fff2');
  const skin = by<Color>(level, '#ff9ab8', '#ff9ab8', '#ffc4a0', '#5ad0a8');
  const green = by<Color>(level, '#a0d85a', '#8fc45a', '#6aae4a', '#2fa37a');
  const pale = mix(fur, '#ffffff', 0.7);
  // An upright ear whose widths are fixed and whose heights follow `length`. The ellipse in the
  // `tip` colour comes after the pink lining and covers its upper end. Without a `tip` it takes
  // the fur colour, so the lining simply stops short of the end.
  const long = (length: number, turn: number, tip = fur): Svg =>
    at(
      [0, 0, 1, turn],
      vol(
        [
          [-6, 4, 0.3],
          [-11, -length * 0.5],
          [-5, -length, 0.5],
          [4, -length * 0.97],
          [10, -length * 0.45],
          [6, 4, 0.3],
        ],
        fur,
        {
          soft: 5,
          sun: turn,
          inside:
            flat(
              [
                [-2, 0],
                [-5, -length * 0.5],
                [0, -length * 0.86],
                [4, -length * 0.45],
              ],
              skin,
            ) + flat(ellipse(0, -length, 16, 13), tip),
        },
      ),
    );
  const floppy = vol('-6 4 .3, -11 -18, 4 -34, 24 -26, 32 -8, 24 0, 16 -14, 6 -16, 5 4 .3', fur, { soft: 5 });
  // The pair is ordered far, near. Level 1 mixes kinds, one ear standing and one folded over,
  // while the other levels use one kind at two lengths or turns.
  const ears = by<readonly [far: Svg, near: Svg]>(
    level,
    [long(34, -12), floppy],
    [puff(38, 1, -16, '#fff6d8'), puff(42, 1.12, 16, '#fff6d8')],
    [long(56, -4, '#5a3a2a'), long(60, 34, '#5a3a2a')],
    [long(52, -12, '#ffcf3f'), long(58, 14, '#ffcf3f')],
  );
  const skull = vol('4 -54, 27 -46, 35 -24, 27 -2, 2 4, -24 1, -36 -14, -28 -40, -14 -52', fur, {
    soft: 10,
    inside: flat('-46 -12, -24 -20, -6 -8, 0 10, -30 12', pale),
  });
  // Muzzle, nose tip and tooth, each over the last. The tooth spans x -33 to -25, so the dark line
  // at -29 splits it into two.
  const nose =
    vol('-20 -18, -34 -18, -41 -11, -36 -3, -22 -1, -12 -9', pale, { soft: 4, shade: 0.4 }) +
    vol(ellipse(-39, -13, 4, 3.4), skin, { soft: 2, line: 2 }) +
    vol(rrect(-33, -3, 8, 9, 2), '#ffffff', { soft: 2, line: 2.2 }) +
    stroke('M-29 -2V5', '#3a1a2e', 1.6);
  const band =
    level === 3 ? cord('M-34 -38Q0 -56 34 -36', '#e8405a', 8) + vol(ellipse(33, -34, 5), '#e8405a', { soft: 2 }) : '';
  const bobtail = vol(ellipse(10, -4, 12, 11), level === 3 ? '#fff0dc' : '#ffffff', { soft: 5 });
  // `body` appears twice: the torso is listed before the head, and the mortar comes last so that
  // it stands in front of the animal. At other levels that last entry is an empty string. Both
  // ears are rooted at height -46, the far one inside a `head` entry at 0.9 scale. The closing
  // point -44, -7 is one unit ahead of the nose, whose left edge is at -43.
  return creature(
    by(level, 0.84, 0.94, 0.98, 1),
    [
      ['root', (level === 4 ? at([14, -62, 1.06], moon) : '') + tuft(green, by(level, 2, 2, 3, 2))],
      ['tail', bobtail, 20, -8],
      [
        'body',
        torso(level, fur, bib(pale)) +
          (level === 3
            ? vol(rrect(-22, -26, 24, 20, 4), '#ffffff', { soft: 3, line: 2.4 }) +
              stroke('M-12 -21L-9 -22V-10', '#e8405a', 4)
            : ''),
        0,
        -1,
      ],
      ['head', at([-13, -46, 0.9], ears[0]), 0, neckOf(level)],
      ['head', skull + band + nose + blush(4, -9, 1.1)],
      look(-3, -27, level, by<Color>(level, '#ff6f9a', '#d8506a', '#8a4a2a', '#ff5a7a')),
      ['ear', ears[1], 14, -46],
      ['body', level === 4 ? at([-30, -12, 0.86], mortar) : ''],
    ],
    ['head', -44, -7],
  );
}
