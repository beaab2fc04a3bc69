import type { ButtonSkin } from '#engine/controls/button';
import type { Box, Node } from '#engine/layout/layout';

/** Covers all that lies around it. */
export const fill = { l: 0, r: 0, t: 0, b: 0 } as const;

/** Lettering for what is won, and for what grows. */
export const gold = ['#fff08a', '#ff9d12'] as const;
export const leaf = ['#e9ff9a', '#4fc41f'] as const;

/** Text on paper. */
export const paper = { fill: '#7a3d1c', outline: 'none' } as const;
/** Good news on paper. */
export const good = { fill: '#2a6e10', outline: 'none' } as const;

/** All measures are those of a stage so wide; others take their share. */
const WIDTH = 562;

/** What the thumb needs hangs from the bottom edge, on every page at the same height. */
const measures = {
  /** Free edge left and right. */
  side: 16,
  /** From the bottom edge to the middle of the main button. */
  main: 192,
  /** From the bottom edge to the middle of the way out. */
  out: 70,
  /** From the bottom edge to the lower edge of a panel with a way out below it. */
  foot: 122,
  /** The upper edge of a panel that fills the page: room for the money, and for who looks over the title. */
  top: 214,
};

interface PanelPlace {
  /** The most that it takes; without one the panel fills the page. */
  readonly height?: number;
  /** From the bottom edge, where it isn't the usual. */
  readonly foot?: number;
}

interface MomentPlace {
  /** The height for which it is drawn. */
  readonly high?: number;
  readonly t?: number;
  readonly b?: number;
}

/** The pieces of which a game's pages are made, for a stage of its size. What it measures otherwise it says itself. */
export function pieces(width: number, height: number, own: Partial<typeof measures> = {}) {
  const px = (measure: number): number => Math.round((measure * width) / WIDTH);
  const { side, main, out, foot, top } = measures;
  const shares = { side: px(side), main: px(main), out: px(out), foot: px(foot), top: px(top) };
  const frame = { width, height, ...shares, ...own };

  /** Stands on a line above the bottom edge. */
  const on = (line: number, w: number, h: number) => ({ cx: 0, b: line - h / 2, w, h }) as const;
  const mainBox = (w = px(340)) => on(frame.main, w, px(116));

  return {
    frame,
    mainBox,

    /** The layout of a whole page. */
    page: <const R extends readonly Node[]>(root: R) => ({ size: [width, height], root }) as const,

    /** The one loud button of a page. */
    main: <const I extends string>(id: I, skin: ButtonSkin, label: string, w?: number) =>
      ({ k: 'btn', id, skin, label, size: px(48), box: mainBox(w) }) as const,

    /** A reward for a video. Its film shows a play sign, or a share arrow after a video has failed. */
    video: <const I extends string>(id: I, label: string, box: Box = mainBox(px(380)), size = px(44)) =>
      ({ k: 'btn', id, skin: 'video', label, size, box }) as const,

    /** The way out beside a main button: seen, never loud. */
    out: <const I extends string>(id: I, label: string) =>
      ({
        k: 'btn',
        id,
        skin: 'quiet',
        label,
        size: px(28),
        face: 'plain',
        box: on(frame.out, px(220), px(72)),
      }) as const,

    /** The way out of a page that offers nothing, where every thumb finds it. */
    close: <const I extends string>(id: I) =>
      ({ k: 'btn', id, skin: 'close', box: on(frame.out, px(76), px(76)) }) as const,

    /** Where a panel stands: on its lower edge, and it grows upwards. */
    panelBox: ({ height, foot = frame.foot }: PanelPlace = {}): Box => {
      const { side, top } = frame;
      return { l: side, r: side, t: top, b: foot, ...(height && { h: height }) };
    },

    /** What a page is about, between the money and the buttons. On short phones it shrinks as a whole. */
    moment: <const K extends readonly Node[]>(
      kids: K,
      { high = px(640), t = px(166), b = frame.main + px(70) }: MomentPlace = {},
    ) => ({ k: 'grp', design: [width, high], ghost: true, box: { l: 0, r: 0, t, b }, kids }) as const,
  };
}
