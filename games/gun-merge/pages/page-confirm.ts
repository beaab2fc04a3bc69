/*
 * Puts a question to the player and runs one of two functions handed in by the caller.
 * `showConfirm` stores both and opens the page, and the button tapped picks which one `answer`
 * runs before the page closes.
 */
import { type Around, PageBase } from './page-base';
import { page, panel, paper } from './pieces';

const question = page([
  panel('ImgBg', { title: '先等等', guest: 'farmer', height: 270, straddled: true }, [
    { k: 'txt', id: 'LabelInfo', size: 30, face: 'plain', wrap: true, ...paper, box: { l: 40, r: 40, t: 46, b: 66 } },
    { k: 'btn', id: 'ImgCancel', skin: 'red', label: '取消', size: 40, box: { l: 24, b: -56, w: 180, h: 112 } },
    { k: 'btn', id: 'ImgOk', skin: 'green', label: '确认', size: 46, box: { r: 24, b: -56, w: 294, h: 112 } },
  ]),
]);

/** Asks before something happens. */
export class PageConfirm extends PageBase<typeof question> {
  private onOk: (() => void) | undefined;
  private onCancel: (() => void) | undefined;

  constructor(game: Around) {
    super(game, question);
    // The field is read when the button is tapped, not here, so each question runs its own
    // function and a tap after an answer finds undefined.
    this.parts['ImgBg/ImgOk'].onTap(() => this.answer(this.onOk));
    this.parts['ImgBg/ImgCancel'].onTap(() => this.answer(this.onCancel));
  }

  showConfirm(text: string, onOk?: () => void, onCancel?: () => void): void {
    this.parts['ImgBg/LabelInfo'].text = text;
    this.onOk = onOk;
    this.onCancel = onCancel;
    this.show();
  }

  /** An answer counts once, also when a button is tapped again while the dialog fades. */
  private answer(run: (() => void) | undefined): void {
    // Both go, whichever button was tapped: the choice not taken must not outlive its question.
    // `run` still holds the chosen one.
    this.onOk = this.onCancel = undefined;
    run?.();
    this.hide();
  }
}
