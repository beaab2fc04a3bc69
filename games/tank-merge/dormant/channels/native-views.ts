import type { Button } from '#engine/controls/button';
import type { Engine } from '#engine/engine';
import { component } from '#engine/layout/component';
import { close, fill, main, page } from '../../pages/pieces';
import { type Pages, UIBase } from '../../pages/ui-base';
import type { Kds, NativeAdvert } from './kds';

const words = <const I extends string>(id: I) =>
  [
    { k: 'img', src: 'ui/panel', ghost: true, box: fill },
    { k: 'txt', text: '广告', size: 24, face: 'plain', align: 'left', box: { l: 20, t: 12, w: 80, h: 32 } },
    { k: 'txt', id, size: 36, face: 'plain', box: { l: 110, r: 110, cy: 0 } },
  ] as const;

type Reports = Pick<Kds, 'reportNativeShow' | 'reportNativeClick'>;

/** What the kit hears of an advert that is shown. */
function report(kds: Reports, button: Button): void {
  button.onTap(() => kds.reportNativeClick());
  kds.reportNativeShow();
}

/** A narrow advert within a page. */
export class UIAD_Top extends component({
  size: [640, 120],
  root: [{ k: 'btn', id: 'gView', box: fill, kids: words('title') }],
}) {
  constructor(engine: Engine, kds: Reports, { title }: NativeAdvert) {
    super(engine);
    this.title.text = title;
    report(kds, this.gView);
  }
}

/** In the place of the host's banner. The player may close it. */
export class UIBannerAd extends component({
  size: [640, 220],
  root: [
    { k: 'btn', id: 'gView', box: fill, kids: words('title') },
    { k: 'btn', id: 'btnClose', skin: 'close', box: { r: 0, t: 0, w: 80, h: 80 } },
  ],
}) {
  constructor(engine: Engine, kds: Reports, { title }: NativeAdvert, closed: () => void) {
    super(engine);
    this.title.text = title;
    this.btnClose.onTap(() => {
      this.visible = false;
      closed();
    });
    report(kds, this.gView);
  }
}

/** A small one at the edge of a boss fight. The page that has opened it takes it away. */
export class UINative_1_Ad extends component({
  size: [120, 120],
  root: [{ k: 'btn', id: 'iImg', box: fill, kids: words('title') }],
}) {
  constructor(engine: Engine, kds: Reports, { title }: NativeAdvert) {
    super(engine);
    this.title.text = title;
    report(kds, this.iImg);
  }
}

export class UIPageAdSkin extends component(
  page([
    {
      k: 'btn',
      id: 'iImg',
      box: { l: 40, r: 40, t: 244, h: 600 },
      kids: [...words('iTitle'), { k: 'txt', id: 'iDesc', size: 30, face: 'plain', box: { l: 40, r: 40, b: 60 } }],
    },
    main('btnAD', 'green', '查看广告'),
    close('btnClose'),
  ]),
) {}

/** A whole page. Only who wants to see more has clicked. */
export class UIPageAd extends UIBase<typeof UIPageAdSkin> {
  constructor(pages: Pages, kds: Reports, { desc, title }: NativeAdvert) {
    super(pages, UIPageAdSkin);
    const { parts } = this;
    parts.iTitle.text = title;
    parts.iDesc.text = desc;
    const open = (): void => {
      kds.reportNativeClick();
      this.CloseUI();
    };
    this.BandTap(parts.iImg, open);
    this.BandTap(parts.btnAD, open);
    kds.reportNativeShow();
  }
}
