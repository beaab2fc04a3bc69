import {
  at,
  bead,
  type Color,
  cluster,
  cord,
  ellipse,
  flat,
  rrect,
  type Svg,
  scatter,
  soft,
  spark,
  stroke,
  vol,
} from '../kit/draw';
import { cast } from '../kit/figures/cast';
import { hero, heroes } from '../kit/figures/hero';
import type { Look } from '../kit/figures/look';
import { pet, pets } from '../kit/figures/pet';
import { pose } from '../kit/figures/rig';
import { zombie } from '../kit/figures/zombie';
import { fitted } from '../kit/render';
import { headOf } from '../kit/scene';
import { centred, type Pictures, type Piece } from '../kit/sheet';
import { INK, inked } from '../kit/ui/ink';
import { confetti } from '../kit/ui/lettering';
import { arrow } from '../kit/ui/marks';
import { backdrop, barBack, barFill } from '../kit/ui/panels';

/** A zombie looks over the title: what lies below its chin is behind the ribbon. */
const guest = (figure: Svg, scale: number, neck: number): Piece => ({
  svg: at([100, 170 + neck * scale, scale], figure),
  w: 200,
  h: 225,
  anchor: [0.5, 1],
});

const half = (look: Look): Piece => {
  const { parts, hip } = zombie({ ...look, turn: 0.1 });
  const seen = parts.filter(({ bone }) => bone === 'torso' || bone === 'head' || bone === 'jaw' || bone === 'hat');
  return guest(pose({ hip, parts: seen }), look === cast.boss ? 0.8 : 0.9, hip + (look.h ?? 62));
};

/** The fingers of a guest that holds the ribbon from above. */
const fingers = (skin: Color): Piece => {
  const each = [0, 1, 2, 3].map((i) => rrect(-32 + i * 16, i % 3 ? -15 : -12, 15, i % 3 ? 27 : 21, 7.5));
  return centred(cluster(each, skin, { soft: 4, line: 2.8 }), 70, 34);
};

const guests = Object.entries<Look>(cast).flatMap(([name, look]): [string, Piece][] => [
  [`guest/${name}`, half(look)],
  [`guest/${name}-hand`, fingers(look.skin)],
]);

const SECTORS: Color[] = ['#ffd45a', '#ff9a6a', '#8fdcff', '#c9a2ff'];

/** Eight sectors. The first one begins at the top and goes to the left. */
const wheel = (): Svg => {
  const edge = (i: number, r = 238): string => {
    const angle = (i * Math.PI) / 4;
    return `${(Math.sin(angle) * r).toFixed(1)} ${(-Math.cos(angle) * r).toFixed(1)}`;
  };
  const sectors = Array.from({ length: 8 }, (_, i) =>
    flat(`M0 0L${edge(i)}A238 238 0 0 1 ${edge(i + 1)}Z`, SECTORS[i % 4]!),
  );
  const spokes = Array.from({ length: 8 }, (_, i) => `M0 0L${edge(i)}`).join('');
  return vol(ellipse(0, 0, 238), '#ffd45a', {
    soft: 16,
    ink: INK,
    line: 5,
    shade: 0.4,
    inside: sectors.join('') + stroke(spokes, '#fff6dc', 5) + soft(0, 0, 120, 120, '#fff6dc', 0.7),
  });
};

/** Rim with lamps, and the hub; both stand still while the wheel turns. */
const rim = (): Svg => {
  const lamps = Array.from({ length: 14 }, (_, i) => {
    const angle = ((i + 0.5) * Math.PI) / 7;
    const [x, y] = [Math.sin(angle) * 246, -Math.cos(angle) * 246];
    return soft(x, y, 16, 16, '#fff6a0', i % 2 ? 0.9 : 0.3) + bead(x, y, 8, i % 2 ? '#fff6c0' : '#ffb51f');
  });
  const ring = ellipse(0, 0, 246);
  return (
    cord(ring, '#c42a35', 25, INK, 34) +
    stroke(ellipse(0, 0, 249), '#f4493f', 15) +
    stroke(ellipse(0, 0, 254), '#ff8a7a', 3) +
    lamps.join('') +
    inked(ellipse(0, 0, 38), '#ffc42e', 8, 5) +
    inked(ellipse(0, 0, 22), '#fff2d4', 5)
  );
};

const pointer = (): Svg =>
  inked('-26 -34 .6, 0 -42, 26 -34 .6, 22 -4, 0 40 .2, -22 -4', '#f4493f', 8, 4.5) +
  inked(ellipse(0, -16, 11), '#ffe27a', 4);

/** Behind a new enemy: rings and marks, as in a telescope. */
const aim = (): Svg => {
  const marks = [0, 90, 180, 270].map((turn) => at([0, 0, 1, turn], flat(rrect(-4, -146, 8, 34, 4), '#ff8ac0')));
  return (
    soft(0, 0, 148, 148, '#ff8ac0', 0.35) +
    stroke(ellipse(0, 0, 126), '#ff8ac0', 6, 'opacity=".9"') +
    stroke(ellipse(0, 0, 92), '#ffd0e6', 3, 'opacity=".7" stroke-dasharray="18 14"') +
    marks.join('')
  );
};

const sparks = (): Svg =>
  at([-210, -180], confetti(420, 360, 44)) +
  scatter('-150 -120 16, 140 -140 20, 170 60 14, -176 80 18, -60 -164 12, 80 150 13', (x, y, size) =>
    spark(x, y, size, '#fff6c0'),
  );

/**
 * Where the tutorial's words stand; its speaker looks in at the lower left. It has no tail, since it lies above some
 * buttons and below others.
 */
const lesson = (): Piece => {
  const box = (inset: number): Svg => rrect(inset, inset, 389 - 2 * inset, 224 - 2 * inset, 28 - inset);
  return { svg: flat(box(2), INK) + flat(box(6), '#5b4bc4') + stroke(box(11), '#8f82ea', 3), w: 389, h: 224 };
};

const teacher = (): Svg =>
  inked(ellipse(0, 0, 54), '#a9e0ff', 8, 5) + at([0, 2], fitted(headOf(hero(heroes.mika)), 92, 92));

export const pages: Pictures = {
  ...Object.fromEntries(guests),
  'guest/fox': guest(pose(pet(pets.fox)), 1.3, 36),
  'page/wheel': centred(wheel(), 500),
  'page/wheel-rim': centred(rim(), 530),
  'page/wheel-pointer': centred(pointer(), 76, 92),
  'page/arrow-right': centred(at([30, 0, 0.66, 90], arrow()), 64),
  'page/card-light': centred(soft(0, 0, 58, 58, '#fffbe0', 0.95), 116),
  // Half as large as the page that it fills: it is soft anyway.
  'page/stripes': { svg: at([0, 0, 0.5], backdrop(562, 1311)), w: 281, h: 655 },
};

/** For the first minute. */
export const lessons: Pictures = {
  's2/blue_kuang_alpha_nb': lesson(),
  's1/hero_head': centred(teacher(), 120),
  's1/guide_arrow': { svg: at([45, 6, 0.96], arrow()), w: 90, h: 100 },
  // Two thirds as large as they are shown.
  'page/aim': centred(at([0, 0, 0.67], aim()), 201),
  'page/sparks': centred(at([0, 0, 0.67], sparks()), 282, 242),
};

export const loading: Pictures = {
  'loading/progress1': barBack(72, 46),
  'loading/progress1$bar': barFill(160, 32, 'gold', true),
};
