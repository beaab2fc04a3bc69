import type { ButtonSkin } from '#engine/controls/button';
import type { Box, Node } from '#engine/layout/layout';
import { counter } from '#kit/pages/counter';
import { fill, gold, pieces } from '#kit/pages/pieces';
import { EnumAward } from '../shell/enums';

const kit = pieces(750, 1334);
export const { frame, page, mainBox, main, video, out, close } = kit;

export { fill, gold };

/** The light of the speed pads: what is in use, titles, good news. */
export const CYAN = '#4ff9ff';
const PINK = '#ff9df8';
/** Sentences on the night. */
export const soft = { face: 'plain', fill: '#e9dcff' } as const;

/** The night behind screens that cover the whole stage. Its picture comes late. */
export const backdrop = [
  { k: 'img', src: 'ui/dark', touch: true, box: fill },
  { k: 'img', id: 'imgBg', src: 'store/img_storeBg', ghost: true, box: fill },
] as const;

/** A button whose words are a part with a name. */
export const worded = <const I extends string, const W extends string>(
  id: I,
  skin: ButtonSkin,
  box: Box,
  words: { readonly id: W; readonly size: number; readonly text?: string },
) => ({ k: 'btn', id, skin, box, kids: [{ k: 'txt', ...words, box: { l: 24, r: 24, cy: -6 } }] }) as const;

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

/** What a moment is about, between the top and its two buttons. */
export const moment = <const K extends readonly Node[]>(kids: K) =>
  kit.moment(kids, { high: 800, t: 130, b: frame.main + 250 });

/** The player's diamonds, in the same place on every screen where they can change. */
export const purse = <const I extends string>(id: I) => {
  const box = { l: 34, t: 100, w: 190, h: 58 };
  return { ...counter('imgDiamond', 'tfDiamond', 'icon/diamond', box, { fill: PINK }), id } as const;
};

/** What is given, as a picture and a word. */
export function awardLook(type: EnumAward, param: number): readonly [picture: string, word: string] {
  if (type === EnumAward.Diamond) return ['icon/diamonds', String(param)];
  if (type === EnumAward.Skin) return [`index/skin${param}`, '皮肤'];
  return type === EnumAward.Trail ? [`store/img_trail${param}`, '尾巴'] : [`store/img_scene${param}`, '主题'];
}
