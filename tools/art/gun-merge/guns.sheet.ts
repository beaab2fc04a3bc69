import { bead, type Color, ellipse, flat, rrect, type Svg, smooth, soft, stroke, vol } from '../kit/draw';
import type { Actor } from '../kit/figures/figure-file';
import { frame } from '../kit/figures/rig';
import * as fx from '../kit/fx';
import { armoury, GUNS } from '../kit/guns/armoury';
import { fitted } from '../kit/render';
import { headOf } from '../kit/scene';
import { centred, type Piece, type Sheet } from '../kit/sheet';
import { heroes } from './figures/heroes';
import { pets } from './figures/pets';

const guns = Object.fromEntries(Array.from({ length: GUNS }, (_, i) => [`gun/${i + 1}`, armoury(i + 1)]));

const ball = (color: Color, size = 9): Svg => soft(0, 0, size * 2, size * 2, color, 0.6) + bead(0, 0, size, color);

const bullets = {
  'bullet/cork': vol(rrect(-13, -8, 26, 16, 5), '#c98f57', { soft: 4 }),
  'bullet/tin': ball('#c8ccdf'),
  'bullet/candy': ball('#ff7ab8', 10) + stroke('M-7 -4Q0 4 7 -3', '#ffffff', 3),
  'bullet/pellet': ball('#f4f0e0', 7),
  'bullet/brass': vol(smooth('-18 0, -4 -8, 16 -8 .2, 16 8 .2, -4 8'), '#ffc42e', { soft: 4 }),
  'bullet/spark': fx.shot(44, '#ffd23f'),
  'bullet/thunder': fx.shot(50, '#8fd4ff'),
  'bullet/ice': fx.shot(46, '#7ae0ff'),
  'bullet/gold': fx.shot(56, '#ffb51f'),
  'bullet/flame': soft(0, 0, 26, 26, '#ff8a1f', 0.95) + soft(0, 0, 13, 13, '#fff2a0', 1),
  'bullet/fireball': soft(0, 0, 34, 34, '#ff7a1f', 0.9) + bead(0, 0, 12, '#ffb52e'),
  'bullet/snowball': bead(0, 0, 13, '#e8f7ff'),
  'bullet/pebble': bead(0, 0, 10, '#a8a4b8'),
  'bullet/baseball': bead(0, 0, 12, '#fff8ea') + stroke('M-8 -8Q-2 0 -8 8M8 -8Q2 0 8 8', '#f4493f', 2),
  'bullet/bowling-ball':
    bead(0, 0, 18, '#5a3fd0') + flat(ellipse(-5, -6, 2.4) + ellipse(3, -7, 2.4) + ellipse(-1, 0, 2.4), '#1b0b35'),
  'bullet/fried-egg':
    vol(smooth('-22 0, -12 -12, 6 -14, 22 -2, 14 12, -8 13'), '#fffdf5', { soft: 4 }) + bead(0, -1, 8, '#ffc42e'),
  'bullet/hot-soup': soft(0, 0, 30, 14, '#f4493f', 0.9) + flat(ellipse(0, 0, 22, 9), '#ff8a3a'),
  'bullet/parcel': vol(rrect(-18, -16, 36, 32, 4), '#c98f57', { soft: 5, inside: stroke('M0 -20V20', '#ffe0a0', 8) }),
  'bullet/target': stroke(ellipse(0, 0, 40), '#f4493f', 6) + stroke('M-52 0H52M0 -52V52', '#f4493f', 4),
};

/** Head and shoulders. */
const bust = ({ puppet, clips }: Actor): Svg => {
  const parts = puppet.parts.filter(({ bone }) => !bone.startsWith('leg') && !bone.startsWith('foot'));
  return frame({ ...puppet, parts }, clips.idle!, 0);
};
const portrait = (picture: Svg, w: number, h: number): Piece => centred(fitted(picture, w, h), w + 4, h + 4);
const bomb = frame(pets['mole-bomb'].puppet, pets['mole-bomb'].clips.show!, 0.62);

const portraits = Object.fromEntries([
  ...Object.values(heroes).flatMap((actor, i) => [
    [`hero/${i + 1}`, portrait(bust(actor), 100, 110)],
    [`hero/head_${i + 1}`, portrait(headOf(actor.puppet), 88, 88)],
  ]),
  ...Object.entries(pets).map(([name, { puppet, clips }], i) => [
    `pet/${i + 1}`,
    portrait(name === 'mole-bomb' ? bomb : frame(puppet, clips.idle!, 0), 100, 110),
  ]),
]);

export default { pictures: { ...guns, ...bullets, ...portraits }, scale: 1.3 } satisfies Sheet;
