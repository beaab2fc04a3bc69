import { twoDigits } from '#kit/words/clock-text';

/** Frames a second, how many pictures, and their names where these are others. */
type Row = readonly [frame: number, pictures: number, names?: (index: number) => string];

const rows: Readonly<Record<string, Row>> = {
  huluobo: [8, 3],
  huoleft: [8, 6],
  iceball: [8, 8],
  wandou: [8, 3],
  yumi: [8, 11],
  guazi: [8, 3],
  xigua: [8, 3],
  ci: [8, 3],
  tudou: [8, 4, (index) => (index === 4 ? 'ci04' : `tudou${twoDigits(index)}`)],
  lajiao: [8, 3],
  hulu: [8, 3],
  nangua: [8, 3],
  sanyecao: [8, 3],
  shirenhua: [8, 3],
  yezi: [8, 3],
  lianzi: [8, 3],
  wogua: [8, 3],
  'y-baozha': [10, 7],
  heidong: [24, 8],
  'b-nangua': [8, 3],
  'p-shirenhua': [8, 3],
  'q-yezi': [8, 3],
  's-yezi': [8, 3],
  'y-nangua': [8, 3],
  jiansu: [8, 4],
  'b-baozha': [10, 9],
  'g-baozha': [10, 9],
  'r-baozha': [10, 9],
  hudun: [8, 6],
  MotoSmoke: [20, 7],
  qianghua: [15, 6],
  iceEffect: [8, 8, (index) => `Bingdong_000${twoDigits(index)}`],
  shiliu: [8, 3],
  juhua: [8, 3],
  luhui: [8, 3],
  pugongying: [8, 3],
  suan: [8, 3],
  xiangjiao: [8, 3],
  xilanhua: [8, 3],
  yinfu: [8, 4],
  'r-guozhi': [12, 6],
  baocai: [12, 7],
  'o-baozha': [12, 7],
  pingguo: [12, 8],
  'w-guozhi': [12, 6],
  'y-guozhi': [12, 6],
  'z-baozha': [12, 7],
  bingqiling: [12, 10, (index) => `ice${twoDigits(index)}`],
  jiansuice: [12, 7],
  juqi: [8, 6],
  fq: [12, 12],
  db: [12, 7],
  starRock: [8, 4],
  starRockBoom: [12, 7],
};

export interface FrameAnimation {
  /** Frames a second. */
  readonly frame: number;
  readonly skins: readonly string[];
}

/** The battle's small effects, picture by picture. */
export const frameAnimations: ReadonlyMap<string, FrameAnimation> = new Map(
  Object.entries(rows).map(([name, [frame, count, names = (index: number) => `${name}${twoDigits(index)}`]]) => {
    const skins = Array.from({ length: count }, (_, index) => `animation/${names(index + 1)}`);
    return [name, { frame, skins }];
  }),
);
