import type { Box, Node } from '#engine/layout/layout';
import { fill, gold, good, leaf, pieces } from '#kit/pages/pieces';

export const { frame, mainBox, main, video, out, close, moment, panelBox } = pieces(720, 1280, { side: 8 });

export { fill, gold, good, leaf };

/** Text on paper. */
export const paper = { fill: '#7a3350', outline: 'none' } as const;
/** Small print on paper. */
export const print = { face: 'plain', ...paper } as const;
/** Sentences on paper, as high as they need to be. */
export const paragraph = { size: 31, wrap: true, align: 'left', ...print } as const;
/** A sum of play money on paper. */
export const redSum = { face: 'number', fill: '#f0304a', outline: 'none' } as const;
/** Words on the dark behind a window. */
export const onDark = { fill: '#ffe3ec', face: 'plain' } as const;

/** The face of a plain way: it is seen, never loud. */
export const quiet = <const L extends string>(label: L) => ({ skin: 'quiet', label, size: 34, face: 'plain' }) as const;

/** Who looks over a title. Neighbouring windows have different guests. */
export type Guest = 'farmer' | 'courier' | 'diver' | 'chef' | 'jogger' | 'sleeper' | 'punk' | 'swimmer';

interface PanelLook {
  readonly title: string;
  readonly guest?: Guest;
  /** The most that it takes; without one it fills the window. */
  readonly height?: number;
  /** From the lower edge, where it isn't the usual. */
  readonly foot?: number;
}

/** Paper in a frame of leaf green, with its title on a pink band. */
export const panel = <const K extends readonly Node[]>({ title, guest, ...place }: PanelLook, kids: K) =>
  ({
    k: 'img',
    src: 'ui/panel',
    touch: true,
    box: panelBox(place),
    kids: [
      ...(guest
        ? [
            {
              k: 'img',
              src: `guest/${guest}`,
              ghost: true,
              whole: 'foot',
              box: { cx: 0, t: -168, w: 150, h: 150 },
            } as const,
          ]
        : []),
      { k: 'img', src: 'ui/ribbon', ghost: true, box: { cx: 0, t: -60, w: 470, h: 108 } },
      { k: 'txt', text: title, size: 52, box: { cx: 0, t: -52, w: 300, h: 78 } },
      ...kids,
    ],
  }) as const;

/** Turning rays with petals and sparks: here lies something good. */
export const rays = <const R extends string, const S extends string>(light: R, sparks: S, cy = 0) =>
  [
    { k: 'img', id: light, src: 'ui/rays', ghost: true, box: { cx: 0, cy, w: 1060, h: 1060 } },
    { k: 'img', id: sparks, src: 'page/feast', ghost: true, box: { cx: 0, cy, w: 660, h: 536 } },
  ] as const;

/** What the player wins, in its large drawing. */
export const prize = <const I extends string>(id: I, src: string, large: RegExp, box: Box) =>
  ({ k: 'img', id, src, whole: 'middle', large, box }) as const;

/** How much it is. */
export const sum = <const I extends string>(id: I, cy: number) =>
  ({ k: 'txt', id, size: 108, face: 'number', shine: gold, box: { cx: 0, cy, w: 620 } }) as const;

/** An amount with its picture on a dark board. */
export const amount = <const P extends string, const I extends string>(icon: P, src: string, id: I, box: Box) =>
  ({
    k: 'img',
    src: 'ui/counter',
    ghost: true,
    box: { w: 296, h: 84, ...box },
    kids: [
      { k: 'img', id: icon, src, box: { l: 6, cy: 0, w: 76, h: 76 } },
      { k: 'num', id, size: 46, fill: '#ffe37a', align: 'center', box: { l: 84, r: 20, cy: -2 } },
    ],
  }) as const;

/** The level of a plant, on its leaf. */
export const badge = <const L extends string, const N extends string>(leaf: L, number: N, size: number, box: Box) =>
  ({
    k: 'img',
    id: leaf,
    src: 'ui/level',
    ghost: true,
    box,
    kids: [{ k: 'num', id: number, size, align: 'center', box: fill }],
  }) as const;

/** Keeps the place of a plain way out that comes some seconds later. */
export const seat = <const I extends string>(id: I, box: Box) =>
  ({ k: 'img', id, src: 'ui/button-quiet', alpha: 0.4, ghost: true, box }) as const;

/** Every panel that shows yuan says this, too. */
export const playMoney = (box: Box, look: { readonly fill: string; readonly outline?: 'none' } = { fill: '#fff3c4' }) =>
  ({ k: 'txt', text: '游戏币，不可提现', size: 27, face: 'plain', ...look, box: { w: 420, ...box } }) as const;
