import type { Engine } from '#engine/engine';
import { component } from '#engine/layout/component';
import { around } from '#kit/dormant/hear';
import { fill, frame } from '../../pages/pieces';
import type { Pages } from '../../pages/ui-base';
import { UIDungeon } from '../../pages/ui-dungeon';
import { ENTRY } from '../../rules/boss-fight';
import { Setting } from '../../tables/game-value';

/** How many fights are free today, beside the way out of the list. */
class FightsLeft extends component({
  size: [260, 60],
  root: [{ k: 'txt', id: 'lCount', size: 36, box: fill }],
}) {
  constructor(engine: Engine, count: number, most: number) {
    super(engine);
    this.lCount.text = `挑战次数 ${count}/${most}`;
  }
}

/** Some boss fights a day are free, whatever their level; further ones cost a video. */
export function countFights({ engine, game, screens }: Pages): void {
  const { ads, data, dungeons, ui } = game;
  dungeons.changed.on(data, () => {
    if (!dungeons.fight) data.SetCustomData(ENTRY, 0);
    else if (data.GetCustomData(ENTRY) === 0) data.AddRefreshDataValue('dungeon_dayCount', 1);
  });
  around(ui.UIDungeon, 'Show', (go) => {
    go();
    const page = screens.in('dialog').at(-1);
    if (!(page instanceof UIDungeon)) return;
    const left = new FightsLeft(engine, data.GetDungeonCountToday(), data.GameValue(Setting.dungeonsADay));
    page.root.lay(left, { l: frame.side, b: frame.out - 30 });
  });
  around(dungeons, 'choose', (_go, lvId) => {
    const enter = (): void => dungeons.EnterDungeon(lvId);
    if (lvId > dungeons.current) return;
    const admit = (): void => {
      // It stays the player's when the page closes before the fight.
      dungeons.admit();
      enter();
    };
    if (data.GetDungeonCountToday() > 0 || data.GetCustomData(ENTRY) > 0) enter();
    else {
      ui.UIPopDialog.ShowOKCANCEL(
        '免费次数不足,是否观看激励视频广告进行挑战?',
        'crew/boss',
        () => ads.ShowVideoAD_KDS(admit, () => ui.UIPopTips.ShowTips('暂时没有广告')),
        () => {},
      );
    }
  });
}
