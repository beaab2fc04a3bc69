/*
 * Shows the page where plant fragments are traded for goods. The `exchange` table drives it: its
 * keys are the ids of the card buttons and its costs are printed on the cards. A tap asks the
 * activity to convert, shows the gain or a tip, and then writes the fragment count anew.
 */
import { component } from '#engine/layout/component';
import { close, page, panel, paper, print, smallGreen } from '../../pages/pieces';
import { portrait } from '../../pages/portrait';
import { type Pages, UIBase } from '../../pages/ui-base';
import { type Activity, exchange } from './activity';

/**
 * A card is 290 wide, so the left one ends at 330 and the right one starts 22 further on.
 */
const columns = { l: 40, r: 352 } as const;

/** What some fragments buy. */
const card = <const B extends keyof typeof exchange, const K extends readonly object[]>(
  button: B,
  side: 'l' | 'r',
  t: number,
  kids: K,
) =>
  ({
    k: 'img',
    src: 'ui/cell-teal',
    box: { l: columns[side], t, w: 290, h: 330 },
    kids: [
      ...kids,
      { ...print, text: `${exchange[button].cost}个植物碎片可兑换`, size: 26, box: { l: 10, r: 10, t: 186, h: 36 } },
      smallGreen(button, '我要兑换', { cx: 0, b: 16, w: 230, h: 84 }),
    ],
  }) as const;

/**
 * The figure's box has no height: `t` is the line it is placed by. The figure itself is only set
 * in the page's constructor.
 */
const plants = <const I extends string>(id: I, text: string) =>
  [
    { k: 'fig', id, scale: 1.3, box: { cx: -30, t: 166, w: 180, h: 0 } },
    { k: 'txt', text, size: 54, box: { r: 16, t: 100, w: 110, h: 70 } },
  ] as const;

export class UISkinConversionSkin extends component(
  page([
    panel('panel', { title: '碎片兑换', guest: 'bamboo', height: 860 }, [
      { k: 'txt', id: 'lCount', size: 36, ...paper, box: { l: 40, r: 40, t: 66, h: 50 } },
      card('btnConverTank0', 'l', 126, plants('gTank0', 'x5')),
      card('btnConverTank1', 'r', 126, plants('gTank1', 'x10')),
      card('btnConverStar', 'l', 476, [
        { k: 'img', src: 'page/diamonds', whole: 'middle', box: { cx: 0, t: 20, w: 180, h: 160 } },
      ]),
      card('btnConverSkill', 'r', 476, [
        { k: 'img', src: 'page/dial', whole: 'middle', box: { cx: 0, t: 20, w: 160, h: 160 } },
      ]),
    ]),
    close('btnClose'),
  ]),
) {}

/** Fragments for high plants, diamonds and a while of speed. */
export class UISkinConversion extends UIBase<typeof UISkinConversionSkin> {
  constructor(
    pages: Pages,
    private readonly activity: Activity,
  ) {
    super(pages, UISkinConversionSkin);
    const { engine, parts } = this;
    const { data, ui } = pages.game;
    // Both cards show the highest plant as it was when the page was built; later conversions do
    // not redraw it.
    for (const part of [parts.gTank0, parts.gTank1]) part.figure = portrait(engine, data.role.highestTank);
    // A new key in `exchange` needs a card whose button bears the same id, or there is no part to
    // bind the tap to.
    for (const button of Object.keys(exchange) as (keyof typeof exchange)[]) {
      this.BandTap(parts[button], () => {
        // An empty result means that nothing was bought. The count is refreshed in either case.
        const won = activity.convert(button, this.pour());
        if (won) ui.UIAlert.Show(won.desc, won.picture, won.count);
        else ui.UIPopTips.ShowTips('当前植物碎片不足');
        this.UpdateView();
      });
    }
    this.UpdateView();
  }

  /**
   * The label does not follow the activity by itself, so this has to run after anything on this
   * page that spends fragments.
   */
  private UpdateView(): void {
    this.parts.lCount.text = `当前拥有植物碎片:${this.activity.fragments}个`;
  }
}
