/*
 * Keeps an icon for each timed boost that runs and writes the time left beneath it. Each update
 * asks MainData through the looks table, adds and removes icons, then lines them up again. The map
 * of icons is the only record of what is shown, and its order is the order on the screen.
 */
import { Container } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { component } from '#engine/layout/component';
import { onTouch } from '#engine/touch/touch';
import type { MainData } from '../player/main-data';
import { GUtil } from '../shell/g-util';

/** Below each other, the oldest at the top. */
const PITCH = 94;

class UIBuffIconSkin extends component({
  size: [72, 84],
  root: [
    { k: 'img', id: 'lens', src: 'hud/lens-blue', ghost: true, box: { cx: 0, t: 0, w: 68, h: 68 } },
    { k: 'img', id: 'img', src: 'ui/none', ghost: true, whole: 'middle', box: { cx: 0, t: 11, w: 46, h: 46 } },
    { k: 'num', id: 'lTime', size: 21, align: 'center', box: { cx: 0, t: 59, w: 100 } },
    {
      k: 'img',
      id: 'gDesc',
      src: 'ui/notice',
      ghost: true,
      hidden: true,
      box: { l: -338, t: -18, w: 330, h: 120 },
      kids: [{ k: 'txt', id: 'lInfo', size: 28, face: 'plain', wrap: true, box: { l: 20, r: 20, t: 14, b: 14 } }],
    },
  ],
}) {}

export type Buff = 'speed' | 'merge' | 'x5';

interface Look {
  readonly lens: string;
  readonly icon: string;
  readonly info: string;
  /**
   * Milliseconds still to run; at zero or below the icon goes.
   */
  readonly left: (data: MainData) => number;
}

/** In the order in which those line up that begin together. */
const looks: Readonly<Record<Buff, Look>> = {
  speed: {
    lens: 'hud/lens-blue',
    icon: 'icon/pace',
    info: '植物攻击速度和子弹飞行速度提高1倍',
    left: (data) => data.GetSpdUpDuration(),
  },
  merge: {
    lens: 'hud/lens-green',
    icon: 'icon/merge',
    info: '自动将一样的植物合成为高级植物',
    left: (data) => data.GetAutoComposeDuration(),
  },
  x5: {
    lens: 'hud/lens-gold',
    icon: 'icon/sun-five',
    info: '短时间内击杀获得的金钱提高5倍',
    left: (data) => data.GetX5MoneyDuration(),
  },
};

const clock = (ms: number): string => {
  const text = GUtil.FormatTime_HHMMSS(ms);
  // Five characters or fewer lack the hours: 04:59 becomes 00:04:59.
  return text.length > 5 ? text : `00:${text}`;
};

/** What runs for a while, and for how long. A finger on an icon shows what it does. */
export class BuffIcons extends Container {
  private readonly icons = new Map<Buff, UIBuffIconSkin>();

  constructor(
    private readonly engine: Engine,
    private readonly data: MainData,
    /** One has begun. */
    private readonly begun: (buff: Buff) => void,
    /** No other one is being announced: those that begin together come one after the other. */
    private readonly isFree: () => boolean,
  ) {
    super({ label: 'gBuffs' });
    this.update(true);
  }

  /** Those that run already are not announced again. */
  update(isStart = false): void {
    const { data, icons } = this;
    for (const [buff, { left }] of Object.entries(looks) as [Buff, Look][]) {
      const ms = left(data);
      const icon = icons.get(buff);
      // A boost that has to wait gets no icon yet and is tried again at the next update; if it
      // runs out before that, it is never announced. isFree is asked anew for each boost, after
      // begun was called for the one before, so begun must make it false to hold the next one
      // back.
      if (ms > 0 && !icon && (isStart || this.isFree())) {
        this.add(buff);
        if (!isStart) this.begun(buff);
      } else if (ms <= 0 && icon) {
        icons.delete(buff);
        icon.destroy({ children: true });
      }
      const shown = icons.get(buff);
      if (shown) shown.lTime.text = clock(ms);
    }
    let at = 0;
    // A map keeps the order of insertion. When the first icon goes, the second moves from 94 to 0;
    // a boost that comes back later joins at the bottom.
    for (const icon of icons.values()) icon.position.set(0, PITCH * at++);
  }

  private add(buff: Buff): void {
    const { lens, icon, info } = looks[buff];
    const made = new UIBuffIconSkin(this.engine);
    made.fit(72, 84);
    made.lens.src = lens;
    made.img.src = icon;
    made.lInfo.text = info;
    made.takeTouches();
    const tell = (isShown: boolean) => (): void => {
      made.gDesc.visible = isShown;
    };
    // A touch that is broken off hides the text too, or it would stay open.
    onTouch(made, { press: tell(true), release: tell(false), cancel: tell(false) });
    this.icons.set(buff, made);
    this.addChild(made);
  }
}
