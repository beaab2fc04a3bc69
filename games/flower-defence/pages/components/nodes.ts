import type { ButtonLook } from '#engine/controls/button';
import type { Engine } from '#engine/engine';
import { type Component, component, type Data } from '#engine/layout/component';
import type { Node } from '#engine/layout/layout';
import { frame, paper } from '../pieces';

type Names<T extends string> = T extends `${infer First} ${infer Rest}` ? First | Names<Rest> : T;
type Named<N, I extends string> = I extends string ? N & { readonly id: I } : never;

/** Parts of a kind, by their names in drawing order. Without a look of its own a part stays empty. */
const nodes =
  <const N extends object>(look: N) =>
  <const T extends readonly string[]>(...names: T) =>
    names.flatMap((text) => text.split(' ')).map((id) => ({ ...look, id })) as object[] as Named<N, Names<T[number]>>[];

export const pictures = nodes({ k: 'img' });
export const texts = nodes({ k: 'txt', size: 28 });
export const groups = nodes({ k: 'grp' });
export const buttons = nodes({ k: 'btn' });
export const lists = nodes({ k: 'list', pitch: 100 });

/** Parts that are alike, by their names. Each learns its place among them. */
export const each = <const T extends string, const N extends object>(names: T, make: (place: number) => N) =>
  names.split(' ').map((id, place) => ({ ...make(place), id })) as object[] as Named<N, Names<T>>[];

/** Parts that are made, and shown, once something stands behind them. */
export const later = {
  pictures: nodes({ k: 'img', hidden: 'later' }),
  texts: nodes({ k: 'txt', size: 28, hidden: 'later' }),
  groups: nodes({ k: 'grp', hidden: 'later' }),
  buttons: nodes({ k: 'btn', hidden: 'later' }),
} as const;

type Pages = NonNullable<Data['pages']>;
type Skinned<T extends string, P extends Pages> = Component<{
  readonly is: 'btn';
  readonly size: Data['size'];
  readonly root: Named<{ readonly k: 'img' }, T extends '' ? never : Names<T>>[];
  readonly pages: P;
}>;

/** A component as large as the stage, without pages or movements of its own. */
export const page = <const R extends readonly Node[]>(root: R) =>
  component<{ readonly size: Data['size']; readonly root: R }>({ size: [frame.width, frame.height], root });

/** A button that is nothing but its skin. Its pictures are made once something stands behind them. */
export const skinned = <const T extends string = '', const P extends Pages = Record<never, never>>(
  look: ButtonLook,
  size: Data['size'],
  names?: T,
  pages?: P,
) =>
  component<Data>({ is: 'btn', look, size, root: names ? later.pictures(names) : [], pages }) as unknown as new (
    engine: Engine,
  ) => Skinned<T, P>;

/** A page on which some parts give way to others. */
export const swap = <const H extends string, const S extends string>(hidden: H, shown: S) => {
  const page = [hidden, shown].flatMap((names, hides) =>
    names.split(' ').map((name) => [name, { hidden: hides === 0 }]),
  );
  return Object.fromEntries(page) as { readonly [N in Names<H | S>]: { readonly hidden: boolean } };
};

/** Something waits here. */
export const dot = <const I extends string>(id: I) =>
  ({ k: 'img', id, src: 'ui/dot', hidden: true, ghost: true, box: { r: -4, t: -8, w: 36, h: 36 } }) as const;

/** A wooden sign of the lowest row: a picture, and its name. */
export const place = <const P extends string, const I extends string, const N extends string>(
  plate: P,
  icon: I,
  src: string,
  name: N,
  text: string,
) =>
  [
    { k: 'img', id: plate, src: 'ui/sign', ghost: true, box: { l: 0, r: 0, t: 6, b: 0 } },
    { k: 'img', id: icon, src, ghost: true, box: { cx: 0, t: -14, w: 74, h: 74 } },
    { k: 'txt', id: name, text, size: 27, box: { cx: 0, b: 5, w: 100 } },
  ] as const;

/** A round place to go: a picture on petals, its name below. On a white card the name keeps clear of the picture. */
export const token = <const P extends string, const I extends string, const N extends string>(
  petals: P,
  icon: I,
  src: string,
  name: N,
  text: string,
  isOnCard = false,
) =>
  [
    { k: 'img', id: petals, src: 'ui/petals', ghost: true, box: { cx: 0, t: -8, w: 94, h: 94 } },
    { k: 'img', id: icon, src, ghost: true, whole: 'middle', box: { cx: 0, t: 2, w: 74, h: 74 } },
    {
      k: 'txt',
      id: name,
      text,
      size: 26,
      face: 'plain',
      ...(isOnCard ? paper : {}),
      box: { cx: 0, b: isOnCard ? -15 : -5, w: 126 },
    },
  ] as const;

/** One line of a menu that unfolds. */
export const line = <const I extends string, const N extends string>(icon: I, src: string, name: N, text: string) =>
  [
    { k: 'img', src: 'ui/sign', ghost: true, box: { l: 0, r: 0, t: 0, b: 0 } },
    { k: 'img', id: icon, src, ghost: true, box: { l: 14, cy: -3, w: 66, h: 66 } },
    { k: 'txt', id: name, text, size: 32, box: { l: 76, r: 14, cy: -4 } },
  ] as const;

/** Without a look, and of no size that matters. Only callers who know these by name make them. */
const bare =
  <const I extends 'btn' | undefined>(is: I) =>
  <const R extends readonly Node[]>(root: R, more?: Pick<Data, 'pages' | 'moves'>) =>
    component<{ readonly is: I; readonly size: Data['size']; readonly root: R }>({
      is,
      size: [100, 100],
      root,
      ...more,
    });
export const blank = bare(undefined);
export const blankButton = bare('btn');

interface Extras<D extends string, L extends string> {
  /** The red point that the second page of `c1` shows. */
  readonly dot?: D;
  /** Pictures that are made once something stands behind them. */
  readonly later?: L;
  readonly moves?: Data['moves'];
}
type Leading<R extends readonly Node[], D extends string, L extends string> = Component<{
  readonly is: 'btn';
  readonly size: Data['size'];
  readonly root: (R[number] | Named<{ readonly k: 'img' }, [D | L] extends [never] ? never : Names<D | L>>)[];
  readonly pages: { readonly [C in [D] extends [never] ? never : 'c1']: [] };
}>;

/** A button that leads somewhere. */
const leading =
  (...size: Data['size']) =>
  <const R extends readonly Node[], const D extends string = never, const L extends string = never>(
    root: R,
    { dot: lit, later: rest, moves }: Extras<D, L> = {},
  ) =>
    component<Data>({
      is: 'btn',
      size,
      root: [...root, ...(lit ? [dot(lit)] : []), ...(rest ? later.pictures(rest) : [])],
      pages: lit && { c1: [{}, { [lit]: { hidden: false } }] },
      moves,
    }) as unknown as new (
      engine: Engine,
    ) => Leading<R, D, L>;

/** Looks like a `token`. */
export const round = leading(90, 98);
/** Looks like a `place`. */
export const wooden = leading(108, 92);
