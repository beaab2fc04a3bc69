/*
 * Lays out a dialog with four illustrated lessons, one below the other, and sets two animated
 * figures walking in it. `lesson` draws the frame, number and caption of a row, while `plant` and
 * `arrow` supply pieces for the picture inside. The layout is built once, when the module loads,
 * and holds all pictures and texts. Only the two `fig` places stay empty there, and the
 * constructor fills them for each page.
 */
import type { Engine } from '#engine/engine';
import type { Node } from '#engine/layout/layout';
import type { PlayTipsDialog } from '../rules/dialogs/play-tips-dialog';
import { DialogPage } from './dialog-page';
import { panelPage, print } from './pieces';

/** One thing to know: a picture of it, and a line below. */
const lesson = <const K extends readonly Node[]>(index: number, text: string, kids: K) =>
  ({
    k: 'img',
    src: 'ui/row',
    box: { l: 0, r: 0, t: 206 * index, h: 198 },
    kids: [
      { k: 'grp', box: { l: 0, r: 0, t: 0, h: 146 }, kids },
      { k: 'img', src: 'ui/badge-gold', box: { l: -10, t: -8, w: 56, h: 56 } },
      { k: 'num', text: `${index + 1}`, size: 29, align: 'center', box: { l: -10, t: 0, w: 56 } },
      { k: 'txt', text, size: 25, ...print, box: { cx: 0, b: 13, w: 520 } },
    ],
  }) as const;

/**
 * The bottom of the box is the same for any size, so a large plant beside a small one keeps the
 * same ground line, as with 118 and 140 in the second lesson.
 */
const plant = (src: string, cx: number, size = 118) =>
  ({ k: 'img', src: `plant/${src}`, whole: 'foot', box: { cx, b: 6, w: size, h: size } }) as const;
/**
 * The height is fixed, so that a lesson chooses only the place across.
 */
const arrow = (cx: number) => ({ k: 'img', src: 'page/arrow-right', box: { cx, cy: 8, w: 60, h: 60 } }) as const;

/**
 * The heights depend on each other: the fourth lesson starts at 206 * 3 = 618 and ends at 618 +
 * 198 = 816, the design height, and the panel's 894 less the insets 52 and 26 is 816 too. Another
 * lesson or another pitch changes all of them.
 */
const help = panelPage({ title: '怎么玩', guest: 'tur_10101', height: 894 }, [
  {
    k: 'grp',
    // On short phones all four get smaller.
    design: [552, 816],
    box: { l: 26, r: 26, t: 52, b: 26 },
    kids: [
      lesson(0, '购买植物，它们会自动攻击前方的僵尸', [
        {
          k: 'img',
          src: 'ui/button-green',
          box: { cx: -130, cy: 4, w: 150, h: 110 },
          kids: [
            { k: 'img', src: 'plant/tur_10101', whole: 'middle', box: { l: 10, cy: -6, w: 70, h: 70 } },
            { k: 'img', src: 'icon/coin', box: { r: 14, cy: -6, w: 46, h: 46 } },
          ],
        },
        { k: 'img', src: 'ui/hand', whole: 'middle', box: { cx: -64, cy: 50, w: 66, h: 76 } },
        arrow(14),
        plant('tur_10101', 134),
      ]),
      lesson(1, '把两个相同的植物拖到一起，合成更强的', [
        plant('tur_10101', -190),
        { k: 'txt', text: '+', size: 60, face: 'number', box: { cx: -122, cy: 6 } },
        plant('tur_10101', -54),
        arrow(50),
        plant('tur_10102', 170, 140),
      ]),
      lesson(2, '植物也能拖到别的路上，挡住那里的僵尸', [
        plant('tur_10101', -170),
        arrow(-70),
        { k: 'img', src: 'ui/hand', whole: 'middle', box: { cx: -118, cy: 44, w: 66, h: 76 } },
        plant('tur_10101', 34),
        { k: 'fig', id: 'walker', scale: 0.48, box: { cx: 176, b: 14, w: 10, h: 2 } },
      ]),
      lesson(3, '别让僵尸攻破栅栏，守住就能过关', [
        { k: 'fig', id: 'zombie', scale: 0.48, box: { cx: 0, b: 22, w: 10, h: 2 } },
        { k: 'img', src: 'main/zhalan', whole: 'middle', box: { cx: 0, b: 4, w: 470, h: 44 } },
      ]),
    ],
  },
]);

/** The game in four pictures. */
export class PlayTipsPage extends DialogPage<PlayTipsDialog, typeof help> {
  constructor(engine: Engine, dialog: PlayTipsDialog) {
    super(engine, dialog, help);
    // The figure is fetched inside the loop, once for each place, because a display object can
    // have only one parent.
    for (const place of ['panel/zombie', 'panel/walker'] as const) {
      this.parts[place].figure = engine.animations.figure('shamojiangshi').play('walk');
    }
  }
}
