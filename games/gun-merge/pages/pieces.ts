import type { Box, Node } from '#engine/layout/layout';

/** Measures that all pages share, in design pixels. What the thumb needs hangs from the bottom edge. */
export const frame = {
  width: 562,
  height: 1218,
  /** Free edge left and right. */
  side: 16,
  /** From the bottom edge to the middle of the main button. */
  main: 192,
  /** From the bottom edge to the middle of the way out. */
  out: 70,
  /** From the bottom edge to the lower edge of a panel with a close button below it. */
  foot: 122,
  /** Nothing that is read or pressed stands higher. */
  top: 54,
} as const;

/** Covers all that lies around it. */
export const fill = { l: 0, r: 0, t: 0, b: 0 } as const;

/** Text on paper. */
export const paper = { fill: '#7a3d1c', outline: 'none' } as const;
/** Good news on paper. */
export const good = { fill: '#2a6e10', outline: 'none' } as const;
/** Words on the dark behind a popup. */
export const onDark = { fill: '#e9dcff' } as const;

/** The fox lies on top and needs none. */
const hand = (guest: Exclude<Guest, 'fox'>, cx: number) =>
  ({ k: 'img', src: `guest/${guest}-hand`, box: { cx, t: -7 } }) as const;

/** The ribbon over a panel, with a guest who looks over it. */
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

/** Who looks over a title. Neighbouring pages have different guests. */
export type Guest =
  'jogger' | 'farmer' | 'chef' | 'courier' | 'diver' | 'sleeper' | 'punk' | 'swimmer' | 'boss' | 'hero' | 'fox';

interface PanelLook {
  readonly title: string;
  readonly guest?: Guest;
  /** Without a height the panel fills the page below the money. */
  readonly height?: number;
  /** It needs no more than this, however tall the page is. */
  readonly most?: number;
  /** The main button lies over the panel's lower edge; else a close button lies below it. */
  readonly straddled?: boolean;
}

/** The wood and paper that most pages are written on, standing on its lower edge. */
export const panel = <const I extends string, const K extends readonly Node[]>(id: I, look: PanelLook, kids: K) => {
  const foot = look.straddled ? frame.main : frame.foot;
  const box: Box = look.height
    ? { l: frame.side, r: frame.side, b: foot, h: look.height }
    : { l: frame.side, r: frame.side, t: 214, b: foot, ...(look.most && { h: look.most }) };
  return { k: 'img', id, src: 'ui/panel', box, touch: true, kids: [title(look.title, look.guest), ...kids] } as const;
};

/** The film at the left end of a video button. */
export const film = (size: number) => size * 0.86;

/** A reward for a video. Its film shows a play sign, or a share arrow after a video has failed. */
export const video = <const I extends string>(id: I, label: string, box: Box, size = 46) =>
  ({
    k: 'btn',
    id,
    skin: 'video',
    box,
    kids: [{ k: 'txt', id: 'LabelTip', text: label, size, box: { l: film(box.h ?? 0), r: 16, cy: -5 } }],
  }) as const;

/** Where a main button lies. */
export const mainBox = (width = 380): Box => ({ cx: 0, b: frame.main - 58, w: width, h: 116 });

/** Turning rays with sparks: here lies something good. */
export const rays = [
  { k: 'img', id: 'ImgLight', src: 'ui/rays', ghost: true, box: { cx: 0, cy: -100, w: 900, h: 900 } },
  { k: 'img', id: 'ImgStar', src: 'page/sparks', ghost: true, box: { cx: 0, cy: -100, w: 420, h: 360 } },
] as const;

/** What the page is about, between the money and the main button. On short phones it shrinks as a whole. */
export const moment = <const K extends readonly Node[]>(kids: K) =>
  ({
    k: 'grp',
    design: [frame.width, 640],
    ghost: true,
    box: { l: 0, r: 0, t: 166, b: frame.main + 70 },
    kids,
  }) as const;

export const gold = ['#fff08a', '#ff9d12'] as const;

/** The way out of a page, where every thumb finds it. */
export const close = <const I extends string>(id: I) =>
  ({ k: 'btn', id, skin: 'close', box: { cx: 0, b: frame.out - 38, w: 76, h: 76 } }) as const;

/** The way out beside a main button: seen, never loud. */
export const out = <const I extends string>(id: I, label: string) =>
  ({ k: 'btn', id, skin: 'quiet', label, size: 28, box: { cx: 0, b: frame.out - 36, w: 220, h: 72 } }) as const;

/** The one loud button of a page. */
export const main = <const I extends string>(id: I, skin: 'gold' | 'green' | 'video', label: string, width = 340) =>
  ({ k: 'btn', id, skin, label, size: 48, box: mainBox(width) }) as const;

/** The quiet backdrop of full pages. */
export const stripes = { k: 'img', src: 'page/stripes', box: fill, touch: true } as const;

/** Coins and diamonds at the upper left, on every page where they can change. */
const money = <const I extends string, const L extends string>(id: I, label: L, src: string, y: number, w: number) =>
  ({
    k: 'img',
    id,
    src: 'ui/counter',
    ghost: true,
    box: { l: 24, t: y - 22, w, h: 44 },
    kids: [
      { k: 'num', id: label, size: 28, box: { l: 44, r: 10, cy: 0 } },
      { k: 'img', id: 'Img', src, box: { l: -3, cy: 0, w: 48, h: 48 } },
    ],
  }) as const;

export const purse = [
  money('ImgCoin', 'LabelCoin', 'icon/coin', 76, 162),
  money('ImgDiamond', 'LabelDiamond', 'icon/diamond', 142, 142),
] as const;

/** Something waits behind this button. */
export const redPoint = {
  k: 'img',
  id: 'ImgRedPoint',
  src: 'ui/dot',
  box: { r: -6, t: -6, w: 30, h: 30 },
  hidden: true,
  ghost: true,
} as const;
