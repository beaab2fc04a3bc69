/*
 * Draws one dialog as a card on a fixed layout. The constructor asks cardOf for the content once
 * and fills the named parts with it, then wires the buttons to the card's actions. Which buttons
 * can be seen is not decided by the card but by refresh, from the dialog's current state, so it
 * can be called again when that state changes.
 */
import type { Engine } from '#engine/engine';
import { layout } from '#engine/layout/layout';
import { Screen } from '#engine/screens/screen';
import type { Dialog } from '../dialogs/dialog';
import { GameConfig } from '../places';
import { cardOf } from './cards';
import { showWhole } from './show-whole';

/**
 * The lettering for words that lie on the panel itself: brown and without an outline.
 */
const paper = { fill: '#7a3d1c', outline: 'none' } as const;

/**
 * The ids become the names in parts, with a path for nested ones, as in gold/goldTxt. The video
 * button and the green button share the place at 836, which works because refresh never shows
 * both.
 */
const cardLayout = layout({
  size: [GameConfig.width, GameConfig.height],
  root: [
    {
      k: 'img',
      src: 'ui/panel',
      touch: true,
      box: { l: 50, r: 50, t: 250, h: 540 },
      kids: [
        { k: 'img', src: 'ui/ribbon', box: { cx: 0, t: -50, w: 400, h: 94 } },
        { k: 'txt', id: 'title', size: 46, box: { cx: 0, t: -44, w: 290, h: 70 } },
        { k: 'img', src: 'ui/rays', ghost: true, box: { cx: 0, t: 20, w: 300, h: 260 } },
        { k: 'img', id: 'icon', src: 'placeholder', ghost: true, box: { cx: 0, t: 62, w: 170, h: 180 } },
        { k: 'fig', id: 'figure', scale: 0.8, box: { cx: 0, t: 240, w: 10, h: 10 } },
        { k: 'txt', id: 'nameTxt', size: 36, ...paper, box: { l: 30, r: 30, t: 272, h: 46 } },
        {
          k: 'txt',
          id: 'descTxt',
          size: 23,
          face: 'plain',
          wrap: true,
          ...paper,
          box: { l: 44, r: 44, t: 326, h: 100 },
        },
        {
          k: 'grp',
          id: 'gold',
          box: { cx: 0, b: 40, w: 250, h: 70 },
          kids: [
            { k: 'img', id: 'img', src: 'icon/coin', box: { l: 0, cy: 0, w: 64, h: 64 } },
            { k: 'txt', id: 'goldTxt', size: 52, face: 'number', fill: '#ffd23f', box: { l: 74, cy: 0, w: 200 } },
          ],
        },
      ],
    },
    { k: 'btn', id: 'shareBtn', skin: 'video', label: '免费领取', size: 44, box: { cx: 0, t: 836, w: 380, h: 120 } },
    { k: 'btn', id: 'getBtn', skin: 'quiet', label: '关闭', size: 30, box: { cx: 0, t: 990, w: 240, h: 80 } },
    { k: 'btn', id: 'closeBtn', skin: 'green', label: '关闭', size: 44, box: { cx: 0, t: 836, w: 340, h: 116 } },
  ],
});

/** A dialog as a card: a picture, a few words, and one or two buttons. */
export class DialogScreen extends Screen<typeof cardLayout> {
  constructor(
    engine: Engine,
    private readonly dialog: Dialog<never>,
  ) {
    super(engine, cardLayout);
    const { parts } = this;
    const card = cardOf(dialog);
    parts.title.text = card.title;
    parts.icon.visible = card.picture !== undefined;
    // The measures are those of the icon's box in the layout; change them together.
    if (card.picture) showWhole(parts.icon, card.picture, 170, 180);
    if (card.figure) {
      const figure = engine.animations.figure(card.figure);
      figure.play('walk');
      parts.figure.figure = figure;
    }
    parts.nameTxt.text = card.name ?? '';
    parts.descTxt.text = card.text ?? '';
    parts.gold.visible = card.amount !== undefined;
    parts['gold/goldTxt'].text = card.amount ?? '';
    parts.shareBtn.onTap(() => card.video?.act());
    // Both plain buttons get the same label and action, because refresh may show either of them.
    for (const way of [parts.getBtn, parts.closeBtn]) {
      way.text = card.plain.label;
      way.onTap(() => card.plain.act());
    }
    if (card.video) parts.shareBtn.text = card.video.label;
    this.refresh();
  }

  /** Beside a video the plain way is a quiet one; alone it is the main button. */
  refresh(): void {
    // With a video and leave to close, the video button and the quiet one show; without a video
    // only the green one. While canClose is false, both plain ways are hidden.
    const { canClose, hasVideo } = this.dialog;
    this.parts.shareBtn.visible = hasVideo;
    this.parts.getBtn.visible = hasVideo && canClose;
    this.parts.closeBtn.visible = !hasVideo && canClose;
  }
}
