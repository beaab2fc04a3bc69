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

/** Where the way to other games stands on each page that has one. */
const moreGames = {
  PageMain: [472, 284],
  PageAdReward: [472, 54],
  PageRewardItem: [472, 54],
  PageFinish: [472, 54],
} as const;

/** Only hosts have other games and rankings to offer. What the ranking opens is their own affair. */
export function addHostButtons({ engine, pages }: GunMerge, adverts: Adverts): void {
  for (const [name, [x, y]] of Object.entries(moreGames)) {
    const button = pages.page(name as keyof typeof moreGames).root.addChild(new MoreGames(engine));
    button.position.set(x, y);
    button.ImgMoreGame.onTap(() => adverts.showAppBox());
  }
  pages.page('PageMain').root.addChild(new Ranking(engine)).position.set(472, 370);
}
