import { component } from '#engine/layout/component';
import type { GunMerge } from '../gun-merge';
import { token } from '../pages/main/main-layout';
import type { Adverts } from './adverts';

const corner = { l: 0, t: 0 } as const;

class MoreGames extends component({
  size: [76, 80],
  root: [token('ImgMoreGame', 'icon/gift', '更多游戏', corner)],
}) {}

class Ranking extends component({ size: [76, 80], root: [token('ImgRank', 'icon/trophy', '排行', corner)] }) {}

/** Only hosts have other games and rankings to offer. What the ranking opens is their own affair. */
export function addHostButtons({ engine, pages }: GunMerge, adverts: Adverts): void {
  const { root } = pages.page('PageMain');
  const moreGames = root.addChild(new MoreGames(engine));
  moreGames.position.set(14, 270);
  moreGames.ImgMoreGame.onTap(() => adverts.showAppBox());
  root.addChild(new Ranking(engine)).position.set(14, 358);
}
