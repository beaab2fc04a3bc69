import { component } from '#engine/layout/component';
import type { GunMerge } from '../gun-merge';
import type { Adverts } from './adverts';

const token = <const I extends string>(id: I, icon: string, text: string, t: number) =>
  ({
    k: 'btn',
    id,
    box: { l: 0, t, w: 76, h: 80 },
    kids: [
      { k: 'img', src: 'ui/token', box: { cx: 0, t: 0, w: 68, h: 68 } },
      { k: 'img', src: icon, box: { cx: 0, t: 7, w: 48, h: 48 } },
      { k: 'txt', text, size: 21, face: 'plain', box: { cx: 0, b: -4 } },
    ],
  }) as const;

/** Only hosts have other games and rankings to offer. */
class HostButtons extends component({
  size: [76, 170],
  root: [token('ImgMoreGame', 'icon/gift', '更多游戏', 0), token('ImgRank', 'icon/trophy', '排行', 88)],
}) {}

/** On the home page, below the way to all else. What the ranking opens is the host's own affair. */
export function addHostButtons({ engine, pages }: GunMerge, adverts: Adverts): void {
  const buttons = new HostButtons(engine);
  buttons.position.set(14, 270);
  buttons.ImgMoreGame.onTap(() => adverts.showAppBox());
  pages.page('PageMain').root.addChild(buttons);
}
