/*
 * Three small windows that show something and close at a button. Two of them take a number at each
 * opening and choose a page by whether it stands for the phone type; none changes the player's
 * state here.
 */
import { glow } from '#kit/moments/glow';
import { getLotteryDiscribe, getLotteryType, TYPE_PHONE } from '../../player/welfare/lottery';
import { fui_winWelfareGet, fui_winWelfareTip, fui_winWelfareTips } from '../components/welfare';
import { type Around, WindowBase } from '../window-base';

// Windows that only say something.

/** What fairies are good for. */
export class WinWelfareTip extends WindowBase<undefined, typeof fui_winWelfareTip> {
  constructor(around: Around) {
    super(around, fui_winWelfareTip);
    this.parts.btn_close.onTap(() => this.Hide());
  }
}

/** Pieces that were won. */
export class WinWelfareGet extends WindowBase<number, typeof fui_winWelfareGet> {
  constructor(around: Around) {
    super(around, fui_winWelfareGet);
    for (const button of [this.parts.btn_close, this.parts.btn_ok]) button.onTap(() => this.Hide());
  }

  override Show(code: number): void {
    super.Show(code);
    // Converted although it is typed as a number, so a numeric string works as well.
    this.parts.label_txt.text = getLotteryDiscribe(Number(code));
    // Page 0 is for the phone type, page 1 for everything else.
    this.parts.c1.page = Number(getLotteryType(Number(code)) !== TYPE_PHONE);
    glow(this, this.parts.n10);
  }
}

/** What pieces are collected for. */
export class WinWelfareTips extends WindowBase<number, typeof fui_winWelfareTips> {
  constructor(around: Around) {
    super(around, fui_winWelfareTips);
    for (const button of [this.parts.btn_close, this.parts.btn_know]) button.onTap(() => this.Hide());
  }

  override Show(type: number): void {
    super.Show(type);
    // The other way round from WinWelfareGet: here the phone type is page 1.
    this.parts.c1.page = Number(Number(type) === TYPE_PHONE);
  }
}
