import { component } from '#engine/layout/component';
import { GUtil } from '../shell/g-util';
import { aboveMain, amount, out, page, panel, print, video } from './pieces';
import { type Pages, UIBase } from './ui-base';

const THREE = 3;

const row = <const I extends string, const C extends string>(id: I, count: C, picture: string, t: number) =>
  ({
    k: 'img',
    id,
    src: 'ui/row',
    ghost: true,
    box: { l: 50, r: 50, t, h: 184 },
    kids: [
      { k: 'img', src: picture, box: { l: 14, cy: -6, w: 236, h: 160 } },
      amount(count, '', { r: 24, cy: -5, w: 300 }),
    ],
  }) as const;

/** What the crew has gathered while the player was away. */
export class UIOfflineRewardSkin extends component(
  page([
    panel('gView', { title: '离线收益', guest: 'durian', height: 560, foot: aboveMain }, [
      { ...print, text: '你不在的时候，大家收获了这些！', size: 30, box: { cx: 0, t: 74, w: 560 } },
      row('moneyView', 'lMoney', 'page/suns', 130),
      row('boxView', 'lBox', 'page/crates-high', 326),
    ]),
    video('btnVideo', '三倍领取'),
    out('btnClose', '继续'),
  ]),
) {}

/** Pays for the time away. The battle goes on behind it. */
export class UIOfflineReward extends UIBase<typeof UIOfflineRewardSkin> {
  constructor(pages: Pages) {
    super(pages, UIOfflineRewardSkin);
    const { parts } = this;
    const take = pages.game.returns.harvest.offer();
    const claim = (times: number) => (): void => {
      take(times, this.pour());
      this.CloseUI();
    };
    this.BandVideo(parts.btnVideo, claim(THREE));
    this.BandTap(parts.btnClose, claim(1));
    this.holdBack(parts.btnClose);
    this.update();
    // The player may be away once more, or rise, with this still open.
    this.engine.timers.everySteps(this, 1, () => this.update());
  }

  private update(): void {
    const { parts } = this;
    const { money, boxes } = this.pages.game.returns.gathered;
    parts.lMoney.text = `×${GUtil.BigNumber(money)}`;
    parts.lBox.text = `×${boxes}`;
    parts.boxView.visible = boxes > 0;
    // Alone it stands in the middle.
    parts.moneyView.moveTo({ l: 50, r: 50, t: boxes > 0 ? 130 : 228, h: 184 });
  }
}
