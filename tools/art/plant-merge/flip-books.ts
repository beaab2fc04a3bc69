import { frameAnimations } from '../../../games/plant-merge/rules/battle/frame-animations';
import { at, type Color } from '../kit/draw';
import type { bits, Moment } from '../kit/moments';
import { centred, type Pictures } from '../kit/sheet';
import { boom, cabbage, hit, juice, popcorn, slower, song, sundae } from './effects/bursts';
import { arrows, bubble, charge, cheer, fireball, hole, ice, meteor, smoke, whirl } from './effects/states';

// The small effects of a battle, picture by picture.

/** How large the picture is, what it shows, and in how many steps: as many as there are pictures, or fewer. */
type Effect = readonly [size: number, moment: Moment, steps?: number];

const small = (color: Color, kind: keyof typeof bits): Effect => [96, hit(color, kind)];

const pea = small('#9ae85a', 'halves');

const red = small('#ff5a5a', 'drops');

const orange = small('#ff9a3a', 'drops');

const white = small('#dcecff', 'fluff');

const green = small('#7ad86a', 'leaves');

const effects: Readonly<Record<string, Effect>> = {
  wandou: pea,
  ci: small('#d8f08a', 'thorns'),
  xiangjiao: small('#ffe04a', 'halves'),
  lajiao: red,
  sanyecao: green,
  lianzi: small('#ffb0d8', 'halves'),
  shirenhua: small('#d87af0', 'drops'),
  'p-shirenhua': small('#d87af0', 'drops'),
  shiliu: red,
  pugongying: white,
  huluobo: orange,
  guazi: small('#ffd23f', 'halves'),
  luhui: green,
  juhua: small('#ffc25a', 'leaves'),
  suan: small('#e0c8ff', 'halves'),
  'y-baozha': [156, boom('#ffb03a')],
  'o-baozha': [156, boom('#ff7a2a')],
  'z-baozha': [156, boom('#a35cf0', '#ffc8ff')],
  'b-baozha': [156, boom('#a35cf0', '#ffc8ff'), 6],
  'g-baozha': [156, boom('#ffb03a'), 6],
  'r-baozha': [156, boom('#ff7a2a'), 6],
  'r-guozhi': [156, juice('#ff4f5a', '#4a1a2e')],
  'w-guozhi': [156, juice('#f0f4ff', '#a8724a')],
  'y-guozhi': [156, juice('#ffce3a', '#8a6a1a')],
  pingguo: [156, juice('#b8e05a', '#5a3a1e')],
  baocai: [156, cabbage],
  yumi: [156, popcorn, 7],
  jiansu: [104, slower],
  yinfu: [116, song],
  db: [190, cheer],
  juqi: [136, charge],
  heidong: [150, hole],
  hudun: [150, bubble],
  MotoSmoke: [150, smoke],
  qianghua: [124, arrows(true, '#ffd23f')],
  jiansuice: [124, arrows(false, '#7ac8ff')],
  iceEffect: [150, ice],
  bingqiling: [150, sundae, 6],
  fq: [236, whirl],
  starRock: [240, meteor],
  starRockBoom: [190, (way) => at([0, 0, 1.22], boom('#ff7a2a')(way))],
  // Nothing shows these yet: they share the pictures of others.
  huoleft: [96, fireball, 3],
  iceball: [104, slower, 3],
  xilanhua: green,
  yezi: white,
  'q-yezi': white,
  's-yezi': white,
  hulu: white,
  xigua: red,
  tudou: orange,
  nangua: orange,
  'b-nangua': orange,
  'y-nangua': orange,
  wogua: pea,
};

/** Those that loop show their last picture before the first one again; all others end without showing it. */
export function flipBook(name: string): Pictures {
  const { skins } = frameAnimations.get(name)!;
  const last = skins.length - 1;
  const [size, moment, steps = last] = effects[name]!;
  const way = (i: number): number => Math.min(Math.round((i * steps) / last), steps - 1) / steps;
  return Object.fromEntries(skins.map((skin, i) => [skin, centred(moment(way(i)), size)]));
}

export const flipBooks = (names: Iterable<string>): Pictures => Object.assign({}, ...[...names].map(flipBook));

/** What the first five levels show; then skills, special monsters, and the bullets of the next families. */
export const firstEffects = ['wandou', 'ci', 'y-baozha', 'g-baozha', 'jiansu', 'qianghua', 'jiansuice'];

export const nextEffects = [
  ...['iceEffect', 'starRock', 'starRockBoom', 'heidong', 'hudun', 'fq'],
  ...['xiangjiao', 'lajiao', 'sanyecao', 'lianzi', 'baocai', 'r-guozhi', 'yumi', 'o-baozha', 'r-baozha', 'yinfu'],
];

export const laterEffects = [...frameAnimations.keys()].filter(
  (name) => !firstEffects.includes(name) && !nextEffects.includes(name),
);
