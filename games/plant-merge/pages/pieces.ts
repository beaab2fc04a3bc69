import type { Box, Node } from '#engine/layout/layout';
import { fill, gold, good, leaf, paper, pieces } from '#kit/pages/pieces';
import { PlantType } from '../shell/constant';
import { GameConfig } from '../shell/places';

export const { frame, page, mainBox, main, video, out, close, panelBox } = pieces(GameConfig.width, GameConfig.height, {
  top: 226,
});

export { fill, gold, good, leaf, paper };

/** Sentences on paper. */
export const print = { ...paper, face: 'plain' } as const;
/** Behind the level of a plant: what kind it is. */
export const badges = {
  [PlantType.Single]: 'ui/badge-blue',
  [PlantType.Buff]: 'ui/badge-violet',
  [PlantType.Range]: 'ui/badge-red',
} as const;

/** Words on the dark behind a dialog. */
export const onDark = { fill: '#e9dcff', face: 'plain' } as const;

/** Lettering for what was lost, and for friends. */
export const cold = ['#cfe3ff', '#5a8cf0'] as const;
export const rose = ['#ffb3dc', '#f0488c'] as const;

interface Sheet {
  readonly title: string;
  readonly guest: string;
  readonly height?: number;
}

/** The wood and paper of a dialog, with a plant that looks over the ribbon. */
export const panel = <const K extends readonly Node[]>({ title, guest, height }: Sheet, kids: K) =>
  ({
    k: 'img',
    id: 'panel',
    src: 'ui/panel',
    box: panelBox({ height }),
    touch: true,
    kids: [
      // Beside the money, which lies over all dialogs.
      { k: 'img', src: `plant/${guest}`, ghost: true, whole: 'foot', box: { cx: 116, t: -156, w: 124, h: 132 } },
      { k: 'img', src: 'ui/ribbon-green', ghost: true, box: { cx: 0, t: -52, w: 410, h: 94 } },
      { k: 'txt', text: title, size: 46, box: { cx: 0, t: -44, w: 290, h: 70 } },
      ...kids,
    ],
  }) as const;

/** A page of one panel, with the way out below it. */
export const panelPage = <const K extends readonly Node[]>(sheet: Sheet, kids: K) =>
  page([panel(sheet, kids), close('closeBtn')]);

/** Leaves the lower end of the page to a main button. */
export const above = <const K extends readonly Node[]>(b: number, kids: K) =>
  ({ k: 'grp', ghost: true, box: { ...fill, b }, kids }) as const;

/** A row of a list on a panel. */
export const listRow = <const K extends readonly Node[]>(high: number, kids: K) =>
  ({ size: [552, high], root: [{ k: 'img', id: 'bg', src: 'ui/row', box: fill }, ...kids] }) as const;

/** A picture that the code chooses, in its frame: a token, a well. */
export const framed = <const I extends string>(src: string, box: Box, id: I, w: number, h = w) =>
  ({ k: 'img', src, box, kids: [{ k: 'img', id, whole: 'middle', box: { cx: 0, cy: -2, w, h } }] }) as const;

/** A red point: something waits there. */
export const dot = <const I extends string>(id: I, box: Box) =>
  ({ k: 'img', id, src: 'ui/dot', ghost: true, hidden: true, box: { w: 32, h: 32, ...box } }) as const;

/** A plant on its mound of earth, with its level. */
export const planted = <const I extends string>(id: I, size: number, box: Box) =>
  ({
    k: 'grp',
    id,
    ghost: true,
    box: { w: size, h: size, ...box },
    kids: [
      { k: 'img', src: 'page/soil', box: { cx: 0, b: -size * 0.12, w: size * 1.1, h: size * 0.42 } },
      {
        k: 'img',
        id: 'plant',
        whole: 'foot',
        large: /tur/,
        box: { cx: 0, b: size * 0.06, w: size * 0.94, h: size * 0.94 },
      },
      {
        k: 'img',
        id: 'badge',
        src: 'ui/badge-blue',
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
