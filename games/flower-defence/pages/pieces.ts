import type { Box, Node } from '#engine/layout/layout';
import { fill, gold, leaf, pieces } from '#kit/pages/pieces';

export const { frame, mainBox, main, video, out, close, panelBox, moment } = pieces(720, 1280, { side: 8 });

export { fill, gold, leaf };

/** Text on paper. */
export const paper = { fill: '#7a3350', outline: 'none' } as const;
/** Good news on paper. */
export const good = { fill: '#2a6e10', outline: 'none' } as const;
/** Words on the dark behind a window. */
export const onDark = { fill: '#ffe3ec', face: 'plain' } as const;

export const rose = ['#ffd0e0', '#f4588c'] as const;

interface PanelLook {
  readonly title: string;
  /** The zombie who looks over the title. */
  readonly guest?: string;
  /** Without one the panel fills the window below the counters. */
  readonly height?: number;
  /** From the lower edge. */
  readonly foot?: number;
}

/** Paper in a frame of leaf green, with its title on a pink band. */
export const panel = <const K extends readonly Node[]>({ title, guest, height, foot }: PanelLook, kids: K) =>
  ({
    k: 'img',
    src: 'ui/panel',
    box: panelBox({ height, foot }),
    touch: true,
    kids: [
      {
        k: 'img',
        src: guest ? `guest/${guest}` : 'ui/none',
        ghost: true,
        whole: 'foot',
        box: { cx: 0, t: -168, w: 150, h: 150 },
      },
      { k: 'img', src: 'ui/ribbon', ghost: true, box: { cx: 0, t: -60, w: 470, h: 108 } },
      { k: 'txt', text: title, size: 52, box: { cx: 0, t: -52, w: 300, h: 78 } },
      ...kids,
    ],
  }) as const;

/** Every panel that shows yuan says this, too. */
export const playMoney = (box: Box, look: { readonly fill: string; readonly outline?: 'none' } = { fill: '#fff3c4' }) =>
  ({ k: 'txt', text: '游戏币，不可提现', size: 27, face: 'plain', ...look, box: { w: 420, ...box } }) as const;
