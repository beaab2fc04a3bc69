import type { Clip, Key } from '#engine/figures/clip';
import { at, bead, ellipse, flat, type Point, rrect, type Svg, smooth, soft, stroke, vol } from '../kit/draw';
import { cast } from '../kit/figures/cast';
import { clip } from '../kit/figures/clips';
import type { Actor } from '../kit/figures/figure-file';
import type { Look } from '../kit/figures/look';
import type { FigurePart } from '../kit/figures/parts';
import { PRINTS } from '../kit/figures/prints';
import * as wear from '../kit/figures/wear';
import { fitted } from '../kit/render';
import { centred, type Pictures } from '../kit/sheet';
import { monster } from '../plant-merge/monsters/moves';
import { walk, zombies } from './zombies';

// The bosses at the pond: three giants, and the strongest of the common walkers. One sees how they fare: sore they wear
// plasters and a bump, worn out they reel, and the hat hangs over one ear.

/** Giants sway more, and stamp. */
const stomp = {
  ...walk,
  torso: '0 7, .5 -7',
  armB: '0 46, .5 16',
  armF: '0 -16, .5 -46',
  hip: '0 4 8 0, .25 0 0 -7, .5 -4 -8 0, .75 0 0 -7',
};

const giant = (look: Look): Actor => monster(look, { walk: stomp });

const plaster = (x: number, y: number, turn: number): Svg => {
  const strip =
    vol(rrect(-21, -7, 42, 14, 7), '#ffdfb0', { soft: 3, line: 2.6 }) + flat(rrect(-7, -5, 14, 10, 2), '#f2bd84');
  return at([x, y, 1, turn], at([0, 0, 1, 45], strip) + at([0, 0, 1, -45], strip));
};

/** A bump that glows, with a plaster on it. */
const bump = (): Svg =>
  flat(ellipse(36, -112, 30, 22), '#ff5a6a', 'opacity=".35"') +
  vol('14 -106 .3, 18 -132, 36 -142, 54 -128, 56 -100 .3', '#ff8f96', { soft: 6, line: 3 }) +
  plaster(36, -122, 8);

const blackEye = (): Svg =>
  flat(ellipse(-26, -46, 27, 12), '#5a2a7a', 'opacity=".55"') + plaster(-36, -24, -12) + plaster(40, -34, 20);

/** Wound around the head, over one eye. */
const bandage = (): Svg =>
  vol('-60 -92 .2, -20 -84, 62 -44 .2, 56 -26 .2, -18 -62, -62 -70 .2', '#fff6e4', {
    soft: 5,
    line: 3,
    inside: stroke('M-62 -80Q0 -72 62 -34M-30 -92L-22 -58M10 -80L20 -38', '#d8c4a0', 2.6),
  }) + flat(ellipse(12, -58, 9, 6), '#e8505a', 'opacity=".6"');

/** What shows only on a boss that was hit often enough. */
const wounds: readonly { readonly name: string; readonly svg: Svg; readonly from: number; readonly over: string }[] = [
  { name: 'eye', svg: blackEye(), from: 1, over: 'head' },
  { name: 'bandage', svg: bandage(), from: 2, over: 'head' },
  { name: 'bump', svg: bump(), from: 1, over: 'hat' },
];

const shown = (isShown: boolean): readonly Key[] => [[0, 0, 0, 0, 1, 1, isShown ? 1 : 0]];

/** Worn out, one walks like this. */
const reel = clip<string>(1100, {
  torso: '0 13, .5 -9',
  head: '.08 -20 0 5, .58 16 0 5',
  jaw: '0 0 0 13, .5 0 0 9',
  hat: '0 20 12 -2, .5 27 16 2',
  armB: '0 12, .5 -6',
  armF: '0 6, .5 -12',
}).tracks;

/** The same figure, and how it walks after many hits: `sore`, then `worn`. */
function hurt({ puppet, clips }: Actor): Actor {
  const parts: FigurePart[] = [...puppet.parts];
  for (const { name, svg, over } of wounds) {
    const below = parts.findIndex((part) => part.name === over);
    const place = (below < 0 ? parts.findIndex(({ name: other }) => other === 'head') : below) + 1;
    parts.splice(place, 0, { name, bone: name, parent: 'head', x: 0, y: 0, svg });
  }
  const bones = new Set(parts.map(({ bone }) => bone));
  const at = (stage: number, { tracks, ...rest }: Clip, more: Clip['tracks'] = {}): Clip => ({
    ...rest,
    tracks: {
      ...tracks,
      ...Object.fromEntries(Object.entries(more).filter(([bone]) => bones.has(bone))),
      ...Object.fromEntries(wounds.map(({ name, from }) => [name, shown(stage >= from)])),
    },
  });
  const { walk: way, dead } = clips;
  return {
    puppet: { ...puppet, parts },
    clips: { walk: at(0, way!), sore: at(1, way!), worn: at(2, way!, reel), dead: at(2, dead!) },
  };
}

/** A lily pad with its flower, and a frog that rules there. */
const padHat = (): Svg => {
  const leaf = smooth('-82 -92 .4, -60 -116, 0 -124, 62 -116, 84 -90 .4, 40 -84, 0 -96, -40 -84');
  const petals = [-58, 58, -30, 30, 0].map((turn) =>
    at([-34, -118, 1, turn], vol('0 0 .2, 12 -18, 0 -42 .1, -12 -18', '#ff8ac4', { soft: 4, line: 2.8 })),
  );
  const frog =
    vol('0 -118 .4, -4 -146, 24 -160, 54 -146, 50 -118 .4', '#9be04a', { soft: 7, line: 3.2 }) +
    [10, 40]
      .map((x) => bead(x, -160, 10, '#c4f078', { line: 3 }) + flat(ellipse(x - 1, -160, 4.6, 5), '#1c2a1a'))
      .join('') +
    stroke('M6 -136Q25 -124 44 -136', '#2a5a1a', 3.4);
  return (
    vol(leaf, '#3fae62', {
      soft: 8,
      line: 3.4,
      inside: stroke('M0 -120L-70 -92M0 -120L0 -90M0 -120L72 -92', '#2a7a4a', 3),
    }) +
    petals.join('') +
    frog
  );
};

/** A paper lantern worn as a helmet; it is lit. */
const lanternHat = (): Svg =>
  soft(0, -140, 170, 120, '#ffc04a', 0.35) +
  vol('-56 -92 .3, -68 -126, -48 -168 .4 | 0 -100', '#ff6a3a', {
    soft: 11,
    line: 3.6,
    shade: 0.4,
    inside:
      soft(0, -128, 84, 80, '#ffe48a', 0.95) +
      stroke('M-70 -146H70M-72 -126H72M-66 -108H66', '#c23a1a', 3, 'opacity=".55"') +
      flat('-8 -150 .2, 12 -150 .2, 2 -134, 18 -134 .2, -10 -104 .1, -2 -126, -16 -126 .2', '#8a1f2a'),
  }) +
  vol(rrect(-34, -180, 68, 15, 6), '#3a2a55', { soft: 4, line: 3.2 }) +
  stroke('M0 -180V-194', '#3a2a55', 6) +
  bead(0, -196, 8, '#ffcf3f', { line: 3 });

const wide = { w: 58, h: 84, belly: 13, armR: 19, armL: 1.5, handS: 1.6, legR: 21, hip: 76, headS: 1.06 } as const;

const scalesOf = (w: number, h: number): Svg =>
  Array.from({ length: 5 }, (_, row) =>
    Array.from({ length: 7 }, (_unused, i) => {
      const x = -w - 6 + i * 20 + (row % 2) * 10;
      return `M${x} ${-h + 10 + row * 18}q10 14 20 0`;
    }).join(''),
  ).join('');

const chest = (f: number, h: number): Point[] => [
  [f - 34, -h + 6, 0.3],
  [f + 34, -h + 6, 0.3],
  [f + 30, -16],
  [f, 2],
  [f - 30, -16],
];

/** In the order of the zombies' table, from the sixteenth figure on. */
const giants: readonly Actor[] = [
  giant({ ...cast.boss, wear: (turn) => ({ ...cast.boss.wear(turn), hold: undefined }) }),
  giant({
    ...wide,
    skin: '#5fc48a',
    shape: 'wide',
    nose: 'flat',
    mouth: 'comb',
    browTilt: 6,
    eyes: { big: 20, small: 15, lid: [0.36, 0.3], tilt: [-0.3, 0.3], iris: '#ff8a1f' },
    top: {
      color: '#2f8a7a',
      inside: (w, h, f) => stroke(scalesOf(w, h), '#1c5a5a', 3.4) + flat(chest(f, h), '#ffe9a8'),
      over: (_w, h, f) => stroke(`M${f - 26} ${-h * 0.62}q26 10 52 0M${f - 26} ${-h * 0.4}q26 10 52 0`, '#d8b060', 3.4),
    },
    legs: { color: '#2a6a6a' },
    hatShade: false,
    wear: () => ({ hat: padHat() }),
  }),
  giant({
    ...wide,
    skin: '#b08ae0',
    shape: 'round',
    nose: 'long',
    mouth: 'buck',
    browTilt: 4,
    eyes: { big: 19, small: 19, lid: [0.3, 0.3], tilt: [-0.26, 0.26], iris: '#ffd23f' },
    face: wear.moustache('#f4efe0'),
    top: { color: '#324a9a', inside: PRINTS.hoops('#ffcf5a') },
    legs: { color: '#2a2f5f' },
    shoes: '#c9502a',
    sole: '#3a1a2a',
    hatShade: false,
    wear: () => ({ hat: lanternHat() }),
  }),
];

/** `Boss15` carries the diamond; the others are giants. They are shown up to three times as large as others. */
export const largeBosses: Readonly<Record<string, Actor>> = Object.fromEntries(
  [zombies.Zombie15!, ...giants].map((actor, i) => [`Boss${15 + i}`, hurt(actor)]),
);

/** Common walkers, half as large again. */
export const smallBosses: Readonly<Record<string, Actor>> = Object.fromEntries(
  Array.from({ length: 10 }, (_, i) => [`Boss${5 + i}`, hurt(zombies[`Zombie${5 + i}`]!)]),
);

const drawn = (actor: Actor, ...names: string[]): Svg =>
  actor.puppet.parts
    .filter(({ name }) => names.includes(name))
    .map(({ svg }) => svg)
    .join('');

const king = largeBosses.Boss16!;

/** The head of each boss, for lists; how the best known of them looks before a fight and after it. */
export const bossHeads: Pictures = {
  ...Object.fromEntries(
    Object.entries({ ...smallBosses, ...largeBosses }).map(([name, actor]) => [
      name.replace('Boss', 'head/'),
      centred(fitted(drawn(actor, 'jaw', 'head', 'hat'), 104, 94), 104, 94),
    ]),
  ),
  'page/lost': centred(fitted(drawn(king, 'jaw', 'head', 'hat'), 240, 170), 240, 170),
  'page/won': centred(
    fitted(drawn(king, 'jaw', 'head', 'crosses', 'eye') + at([52, -12, 1, 24], drawn(king, 'hat')) + bump(), 330, 270),
    330,
    270,
  ),
};
