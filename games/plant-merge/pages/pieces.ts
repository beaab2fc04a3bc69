import type { ButtonSkin } from '#engine/controls/button';
import type { Box, Node } from '#engine/layout/layout';
import { GameConfig } from '../places';

/** Measures that all dialogs share, in design pixels. What the thumb needs hangs from the window's lower edge. */
export const frame = {
  ...GameConfig,
  /** Free edge left and right. */
  side: 18,
  /** From the lower edge to the middle of the main button. */
  main: 219,
  /** From the lower edge to the middle of the way out. */
  out: 80,
  /** From the lower edge to a panel with a close button below it. */
  foot: 138,
  /** The upper edge of a panel that fills the window: room for the money and for whoever looks over the title. */
  top: 226,
} as const;

export const fill = { l: 0, r: 0, t: 0, b: 0 } as const;

/** Text on paper. */
export const paper = { fill: '#7a3d1c', outline: 'none' } as const;
/** Good news on paper. */
export const good = { fill: '#2a6e10', outline: 'none' } as const;
/** Words on the dark behind a dialog. */
export const onDark = { fill: '#e9dcff', face: 'plain' } as const;

/** Lettering: what was won, what grows, what was lost. */
export const gold = ['#fff08a', '#ff9d12'] as const;
export const leaf = ['#e9ff9a', '#4fc41f'] as const;
export const cold = ['#cfe3ff', '#5a8cf0'] as const;
export const rose = ['#ffb3dc', '#f0488c'] as const;

/** The wood and paper of a dialog, with a plant that looks over the ribbon. */
export const panel = <const I extends string, const K extends readonly Node[]>(
  id: I,
  { title, guest, height }: { readonly title: string; readonly guest: string; readonly height?: number },
  kids: K,
) => {
  const { foot: b, side, top } = frame;
  const box: Box = height ? { l: side, r: side, b, h: height } : { l: side, r: side, t: top, b };
  return {
    k: 'img',
    id,
    src: 'ui/panel',
    box,
    touch: true,
    kids: [
      // Beside the money, which lies over all dialogs.
      { k: 'img', src: `plant/${guest}`, ghost: true, whole: 'foot', box: { cx: 116, t: -156, w: 124, h: 132 } },
      { k: 'img', src: 'ui/ribbon-green', ghost: true, box: { cx: 0, t: -52, w: 410, h: 94 } },
      { k: 'txt', text: title, size: 46, box: { cx: 0, t: -44, w: 290, h: 70 } },
      ...kids,
    ],
  } as const;
};

/** The way out of a dialog that offers nothing, where every thumb finds it. */
export const close = {
  k: 'btn',
  id: 'closeBtn',
  skin: 'close',
  box: { cx: 0, b: frame.out - 42, w: 84, h: 84 },
} as const;

export const mainBox = (w = 360): Box => ({ cx: 0, b: frame.main - 64, w, h: 128 });

/** The one loud button. */
export const main = <const I extends string>(id: I, label: string, skin: ButtonSkin = 'green') =>
  ({ k: 'btn', id, skin, label, size: 52, box: mainBox() }) as const;

/** The film strip at the left end of a video button takes this much room. */
const FILM = 108;

/** A reward for a video. */
export const video = <const I extends string>(id: I, label: string, box = mainBox(430)) =>
  ({
    k: 'btn',
    id,
    skin: 'video',
    box,
    kids: [
      { k: 'img', id: 'shareImg', whole: 'middle', box: { l: 24, cy: -5, w: 76, h: 76 } },
      { k: 'txt', text: label, size: 50, box: { l: FILM, r: 20, cy: -5 } },
    ],
  }) as const;

/** The plain way beside an offer: seen, never loud. */
export const out = <const I extends string>(id: I, label: string) =>
  ({
    k: 'btn',
    id,
    skin: 'quiet',
    box: { cx: 0, b: frame.out - 41, w: 250, h: 82 },
    kids: [{ k: 'txt', text: label, size: 30, face: 'plain', box: { l: 16, r: 16, cy: -3 } }],
  }) as const;

/** A plant on its mound of earth, with its level. */
export const planted = <const I extends string>(id: I, size: number, box: Box) =>
  ({
    k: 'grp',
    id,
    ghost: true,
    box: { w: size, h: size, ...box },
    kids: [
      { k: 'img', src: 'page/soil', box: { cx: 0, b: -size * 0.12, w: size * 1.1, h: size * 0.42 } },
      { k: 'img', id: 'plant', whole: 'foot', box: { cx: 0, b: size * 0.06, w: size * 0.94, h: size * 0.94 } },
      {
        k: 'img',
        src: 'ui/badge-gold',
        box: { r: 0, b: -size * 0.06, w: 62, h: 62 },
        kids: [{ k: 'num', id: 'level', size: 32, box: { cx: 0, cy: -2 } }],
      },
    ],
  }) as const;

/** Gold that is to be had, below the things that it comes with. */
export const amount = <const I extends string>(id: I, cy: number) =>
  ({
    k: 'img',
    src: 'ui/button-quiet',
    box: { cx: 0, cy, w: 400, h: 94 },
    kids: [
      { k: 'img', src: 'icon/coin', box: { l: 34, cy: -3, w: 72, h: 72 } },
      { k: 'num', id, size: 54, fill: '#ffe14a', align: 'center', box: { l: 110, r: 34, cy: -3 } },
    ],
  }) as const;
