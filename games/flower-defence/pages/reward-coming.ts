/*
 * Dims the page and shows a sign with a pulsing gift while a reward is on its way. The constructor
 * ties the screen to the `coming` signal of ShareMgr: true shows it on top, false hides it, so it
 * comes and goes without a call from the windows that asked for the video.
 */
import type { Engine } from '#engine/engine';
import { Screen } from '#engine/screens/screen';
import type { Screens } from '#engine/screens/screens';
import { Cover } from '#engine/touch/cover';
import type { ShareMgr } from '../platform/share-mgr';
import { breathe } from './breathe';
import { fill, frame } from './pieces';

const layout = {
  size: [frame.width, frame.height],
  root: [
    { k: 'img', src: 'ui/dark', ghost: true, alpha: 0.55, box: fill },
    {
      k: 'img',
      src: 'ui/sign',
      ghost: true,
      box: { cx: 0, cy: -60, w: 450, h: 136 },
      kids: [
        { k: 'img', id: 'gift', src: 'icon/gift', box: { l: 34, cy: 0, w: 96, h: 96 } },
        { k: 'txt', text: '奖励马上就到', size: 42, box: { l: 136, r: 30, cy: -2 } },
      ],
    },
  ],
} as const;

/** Between a video and its reward. It takes all taps: nothing is asked for twice. */
export class RewardComing extends Screen<typeof layout> {
  override readonly entrance = 'none';

  constructor(engine: Engine, screens: Screens, { coming }: ShareMgr) {
    super(engine, layout);
    // The dark picture is a ghost, so this cover is what stops taps from reaching the windows
    // below.
    this.root.addChild(new Cover());
    coming.on(this, (isComing) => {
      if (isComing) screens.show(this, 'top');
      else screens.hide(this);
    });
  }

  override opened(): void {
    breathe(this.engine, this.parts.gift, true, 1.16, 260, this);
  }
}
