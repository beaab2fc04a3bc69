import type { Node } from '#engine/layout/layout';
import { counter } from '#kit/pages/counter';
import { fill, gold, good, paper, pieces } from '#kit/pages/pieces';

export const { frame, page, mainBox, main, video, out, close, panelBox, moment } = pieces(562, 1218);

export { fill, gold, good, paper };

/** Small print on paper. */
export const faint = { fill: '#9a6238', outline: 'none' } as const;
/** Words on the dark behind a popup. */
export const onDark = { fill: '#e9dcff' } as const;

/** The fox lies on top and needs none. */
const hand = (guest: Exclude<Guest, 'fox'>, cx: number) =>
  ({ k: 'img', src: `guest/${guest}-hand`, box: { cx, t: -7 } }) as const;

/** The ribbon over a panel, with a guest looking over it. */
export const title = (text: string, guest?: Guest) =>
  ({
    k: 'grp',
    ghost: true,
    box: { cx: 0, t: -46, w: 360, h: 84 },
    kids: [
      ...(guest ? [{ k: 'img', src: `guest/${guest}`, box: { cx: 0, b: 44 } } as const] : []),
      { k: 'img', src: 'ui/ribbon', box: fill },
      ...(guest && guest !== 'fox' ? [hand(guest, -116), hand(guest, 116)] : []),
      { k: 'txt', id: 'LabelTitle', text, size: 42, box: { cx: 0, cy: -8, w: 250 } },
    ],
  }) as const;

/** The guests over titles. Neighbouring pages have different ones. */
export type Guest =
  'jogger' | 'farmer' | 'chef' | 'courier' | 'diver' | 'sleeper' | 'punk' | 'swimmer' | 'boss' | 'fox';

interface PanelLook {
  readonly title: string;
  readonly guest?: Guest;
  /** The most that it takes; without one it fills the page. */
  readonly height?: number;
  /** The main button lies over the panel's lower edge; else a close button lies below it. */
  readonly straddled?: boolean;
}

/** The wood and paper that most pages are written on. */
export const panel = <const I extends string, const K extends readonly Node[]>(
  id: I,
  { title: text, guest, height, straddled }: PanelLook,
  kids: K,
) => {
  const box = panelBox({ height, foot: straddled ? frame.main : frame.foot });
  return { k: 'img', id, src: 'ui/panel', box, touch: true, kids: [title(text, guest), ...kids] } as const;
};

/** Turning rays with sparks: here lies something good. */
export const rays = [
  { k: 'img', id: 'ImgLight', src: 'ui/rays', ghost: true, box: { cx: 0, cy: -100, w: 900, h: 900 } },
  { k: 'img', id: 'ImgStar', src: 'page/sparks', ghost: true, box: { cx: 0, cy: -100, w: 420, h: 360 } },
] as const;

/** The quiet backdrop of full pages. */
export const stripes = { k: 'img', src: 'page/stripes', box: fill, touch: true } as const;

/** Coins and diamonds at the upper left, on every page where they can change. */
export const purse = [
  { ...counter('Img', 'LabelCoin', 'icon/coin', { l: 24, t: 54, w: 162, h: 44 }), id: 'ImgCoin' },
  { ...counter('Img', 'LabelDiamond', 'icon/diamond', { l: 24, t: 120, w: 142, h: 44 }), id: 'ImgDiamond' },
] as const;

/** How good a hero or a gun is, from left to right. */
export const starNames = ['star1', 'star2', 'star3'] as const;

/** Something waits behind this button. */
export const redPoint = {
  k: 'img',
  id: 'ImgRedPoint',
  src: 'ui/dot',
  box: { r: -6, t: -6, w: 30, h: 30 },
  hidden: true,
  ghost: true,
} as const;
