import type { ButtonSkin } from '#engine/controls/button';
import type { Box, Node } from '#engine/layout/layout';

/** The measures that all screens share, in design pixels. What the thumb needs hangs from the bottom edge. */
export const frame = {
  width: 750,
  height: 1334,
  /** Free edge left and right. */
  side: 22,
  /** From the bottom edge to the middle of the main button. */
  main: 256,
  /** From the bottom edge to the middle of the way out. */
  out: 94,
} as const;

export const size = [frame.width, frame.height] as const;
export const fill = { l: 0, r: 0, t: 0, b: 0 } as const;

/** The light of the speed pads: what is in use, titles, good news. */
export const CYAN = '#4ff9ff';
const PINK = '#ff9df8';
export const gold = ['#fff08a', '#ff9d12'] as const;
/** Sentences on the night. */
export const soft = { face: 'plain', fill: '#e9dcff' } as const;

/** The night behind screens that cover the whole stage. Its picture comes late. */
export const BACKDROP = 'store/img_storeBg';
export const backdrop = [
  { k: 'img', src: 'ui/dark', touch: true, box: fill },
  { k: 'img', id: 'imgBg', ghost: true, box: fill },
] as const;

/** The one loud button of a screen. */
export const main = <const I extends string>(id: I, skin: ButtonSkin, label: string, width = 430) =>
  ({ k: 'btn', id, skin, label, size: 62, box: { cx: 0, b: frame.main - 77, w: width, h: 154 } }) as const;

const FILM = 0.86;

/** A reward for a video. */
export const video = <const I extends string>(id: I, label: string, box: Box, letters = 56) =>
  ({
    k: 'btn',
    id,
    skin: 'video',
    box,
    kids: [{ k: 'txt', id: 'tfLabel', text: label, size: letters, box: { l: FILM * (box.h ?? 0), r: 20, cy: -6 } }],
  }) as const;

/** Doubles a number of diamonds for a video. */
export const double = <const I extends string>(amount: I) =>
  ({
    k: 'btn',
    id: 'btnMoreGet',
    skin: 'video',
    box: { cx: 0, b: frame.main + 106, w: 500, h: 138 },
    kids: [
      { k: 'txt', text: '双倍领取', size: 48, box: { l: 128, cy: -6, w: 200 } },
      { k: 'num', id: amount, size: 40, box: { r: 76, cy: -6, w: 90 } },
      { k: 'img', src: 'icon/diamond', box: { r: 20, cy: -6, w: 50, h: 50 } },
    ],
  }) as const;

export const mainBox = (width = 480): Box => ({ cx: 0, b: frame.main - 77, w: width, h: 154 });

/** The way out beside a main button: seen, never loud. */
export const out = <const I extends string>(id: I, label: string, width = 300) =>
  ({ k: 'btn', id, skin: 'quiet', label, size: 37, box: { cx: 0, b: frame.out - 48, w: width, h: 96 } }) as const;

export const close = <const I extends string>(id: I) =>
  ({ k: 'btn', id, skin: 'close', box: { cx: 0, b: frame.out - 50, w: 101, h: 101 } }) as const;

/** The ribbon on a panel's upper edge. A ball looks over it. */
const title = (text: string, ball: number) =>
  ({
    k: 'grp',
    ghost: true,
    box: { cx: 0, t: -64, w: 440, h: 112 },
    kids: [
      { k: 'img', src: `index/skin${ball}`, box: { cx: 0, b: 62, w: 120, h: 120 } },
      { k: 'img', src: 'ui/ribbon-blue', box: fill },
      { k: 'txt', text, size: 54, box: { cx: 0, cy: -10, w: 300 } },
    ],
  }) as const;

/** The sheet that small dialogs are written on. */
export const panel = <const K extends readonly Node[]>(text: string, ball: number, box: Box, kids: K) =>
  ({ k: 'img', src: 'night/panel', box, touch: true, kids: [title(text, ball), ...kids] }) as const;

/** Turning light behind something good. */
export const rays = (cy: number) =>
  ({ k: 'img', id: 'imgLight', src: 'ui/rays', ghost: true, box: { cx: 0, cy, w: 1150, h: 1150 } }) as const;

/** What a moment is about, between the top and its two buttons. On short phones it shrinks as a whole. */
export const moment = <const K extends readonly Node[]>(kids: K) =>
  ({
    k: 'grp',
    design: [frame.width, 800],
    ghost: true,
    box: { l: 0, r: 0, t: 130, b: frame.main + 250 },
    kids,
  }) as const;

/** The player's diamonds, in the same place on every screen where they can change. */
export const purse = <const I extends string>(id: I) =>
  ({
    k: 'grp',
    id,
    ghost: true,
    box: { l: 34, t: 100, w: 190, h: 58 },
    kids: [
      { k: 'img', src: 'ui/counter', box: fill },
      { k: 'num', id: 'tfDiamond', size: 37, fill: PINK, box: { l: 58, r: 14, cy: 0 } },
      { k: 'img', id: 'imgDiamond', src: 'icon/diamond', box: { l: -12, cy: 0, w: 68, h: 68 } },
    ],
  }) as const;
