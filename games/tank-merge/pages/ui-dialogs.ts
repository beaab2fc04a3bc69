/*
 * Holds two dialogs that ask for a decision and hand it back through callbacks: a general one with
 * text and an optional picture, and one for selling a plant. Their buttons are wrapped in
 * `leaving`, so the dialog is closed before the callback runs, and a callback may open another
 * page. They differ in what happens when something else closes them: the general one then calls
 * nothing, while the sale counts as refused.
 */
import { component } from '#engine/layout/component';
import { GUtil } from '../shell/g-util';
import { aboveMain, amount, main, out, page, panel, panelBox, plantBox, print } from './pieces';
import { portrait } from './portrait';
import { type Pages, UIBase } from './ui-base';

/** A question, or a message that wants to be read. */
export class UIPopDialogSkin extends component(
  page([
    panel('gView', { title: '提 示', guest: 'radish', height: 400, foot: aboveMain }, [
      {
        k: 'img',
        id: 'IImage',
        ghost: true,
        whole: 'middle',
        large: /icon.diamonds/,
        box: { cx: 0, t: 70, w: 240, h: 170 },
      },
      { ...print, id: 'lText', size: 38, wrap: true, box: { l: 56, r: 56, t: 246, h: 100 } },
    ]),
    main('btnOK', 'green', '确定'),
    out('btnCANCEL', '取消'),
  ]),
) {}

/**
 * `image` is null for words alone. Leaving out `onCANCEL` turns the question into a plain message
 * with a single button.
 */
interface Question {
  readonly text: string;
  readonly image: string | null;
  readonly onOK?: () => void;
  readonly onCANCEL?: () => void;
}

export class UIPopDialog extends UIBase<typeof UIPopDialogSkin> {
  constructor(pages: Pages, { text, image, onOK, onCANCEL }: Question) {
    super(pages, UIPopDialogSkin);
    const { parts } = this;
    parts.lText.text = text;
    if (image) parts.IImage.src = image;
    else {
      // Words alone need less room.
      parts.gView.moveTo(panelBox({ height: 290, foot: aboveMain }));
      // The text moves up from 246 to 74, into the space of the picture, and gets 150 instead of
      // 100 in height.
      parts.lText.moveTo({ l: 56, r: 56, t: 74, h: 150 });
    }
    // A caller who wants a cancel button without any effect has to pass an empty function.
    parts.btnCANCEL.visible = onCANCEL !== undefined;
    // Without `onOK` the button just closes the dialog.
    this.BandTap(parts.btnOK, this.leaving(onOK));
    this.BandTap(parts.btnCANCEL, this.leaving(onCANCEL));
  }
}

/** Dropped on the bin: the first price comes back. */
export class UISellPopDialogSkin extends component(
  page([
    panel('panel', { title: '出 售', guest: 'mangosteen', height: 440, foot: aboveMain }, [
      { ...print, text: '是否确定出售此植物？', size: 34, box: { cx: 0, t: 78, w: 540 } },
      plantBox('gView', { l: 62, t: 154 }),
      { k: 'img', src: 'icon/arrow', ghost: true, box: { cx: -12, t: 208, w: 90, h: 90 } },
      { k: 'img', src: 'icon/sun', ghost: true, box: { r: 110, t: 156, w: 110, h: 110 } },
      amount('moneyNum', '', { r: 48, t: 272, w: 240, h: 84 }),
    ]),
    main('btnOK', 'green', '确定'),
    out('btnCANCEL', '取消'),
  ]),
) {}

export class UISellPopDialog extends UIBase<typeof UISellPopDialogSkin> {
  constructor(pages: Pages, level: number, price: number, onSucc: () => void, onFail: () => void) {
    super(pages, UISellPopDialogSkin);
    const { parts } = this;
    // The plant is drawn by its level, next to the price it brings.
    parts.gView.figure = portrait(this.engine, level);
    parts.moneyNum.text = GUtil.BigNumber(price);
    this.BandTap(parts.btnOK, this.leaving(onSucc));
    this.BandTap(parts.btnCANCEL, this.leaving(onFail));
    // Covers a close from outside, so that the caller hears of the refusal in that case too.
    // `leaving` clears this field before it closes, which is why a tap on either button leads to
    // one callback and never to a second one.
    this.otherwise = onFail;
  }
}
