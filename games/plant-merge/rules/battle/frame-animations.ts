import { twoDigits } from '#kit/words/clock-text';

/** Frames a second, how many pictures, and the effects that have so many. */
const paces: readonly (readonly [frame: number, pictures: number, effects: string])[] = [
  [8, 3, 'huluobo wandou guazi xigua ci lajiao hulu nangua sanyecao shirenhua yezi lianzi wogua shiliu juhua luhui'],
  [8, 3, 'pugongying suan xiangjiao xilanhua b-nangua p-shirenhua q-yezi s-yezi y-nangua'],
  [8, 4, 'tudou jiansu yinfu starRock'],
  [8, 6, 'huoleft hudun juqi'],
  [8, 8, 'iceball iceEffect'],
  [8, 11, 'yumi'],
  [10, 7, 'y-baozha'],
  [10, 9, 'b-baozha g-baozha r-baozha'],
  [12, 6, 'r-guozhi w-guozhi y-guozhi'],
  [12, 7, 'baocai o-baozha z-baozha jiansuice db starRockBoom'],
  [12, 8, 'pingguo'],
  [12, 10, 'bingqiling'],
  [12, 12, 'fq'],
  [15, 6, 'qianghua'],
  [20, 7, 'MotoSmoke'],
  [24, 8, 'heidong'],
];

/** Pictures are called by their effect's name and their number, but for these. */
const otherNames: Readonly<Record<string, (number: string) => string>> = {
  tudou: (number) => (number === '04' ? 'ci04' : `tudou${number}`),
  iceEffect: (number) => `Bingdong_000${number}`,
  bingqiling: (number) => `ice${number}`,
};

export interface FrameAnimation {
  /** Frames a second. */
  readonly frame: number;
  readonly skins: readonly string[];
}

/** The battle's small effects, picture by picture. */
export const frameAnimations: ReadonlyMap<string, FrameAnimation> = new Map(
  paces.flatMap(([frame, pictures, effects]) =>
    effects.split(' ').map((effect) => {
      const nameOf = otherNames[effect] ?? ((number) => `${effect}${number}`);
      const skins = Array.from({ length: pictures }, (_, index) => `animation/${nameOf(twoDigits(index + 1))}`);
      return [effect, { frame, skins }] as const;
    }),
  ),
);
