/*
 * Shows a single row with the player's best merged plant and level, and a text in place of the
 * friends' results. The layout leaves `best` and `levelTxt` empty, and the constructor fills them
 * once from the dialog.
 */
import type { Engine } from '#engine/engine';
import { getHechengBestLvPlant } from '../player/merge-plants';
import type { RankView } from '../rules/dialogs/rank-dialog';
import { DialogPage } from './dialog-page';
import { panelPage, paper, print } from './pieces';

const WHY = '这里看不到好友的成绩。\n每守住一关，你的名次就向前一步！';

const ranking = panelPage({ title: '排行榜', guest: 'tur_10211', height: 420 }, [
  {
    k: 'img',
    src: 'ui/row-ready',
    box: { l: 26, r: 26, t: 62, h: 150 },
    kids: [
      { k: 'img', src: 'icon/trophy', box: { l: 24, cy: -2, w: 84, h: 84 } },
      { k: 'img', id: 'best', whole: 'foot', box: { l: 128, cy: -6, w: 104, h: 112 } },
      { k: 'txt', text: '我的花园', size: 32, ...paper, box: { l: 252, t: 28, w: 250 } },
      { k: 'txt', id: 'levelTxt', size: 40, box: { l: 252, t: 70, w: 270 } },
    ],
  },
  { k: 'txt', text: WHY, size: 26, wrap: true, ...print, box: { l: 40, r: 40, t: 236, h: 130 } },
]);

/** The player's own place, and why there is no other. */
export class RankPage extends DialogPage<RankView, typeof ranking> {
  constructor(engine: Engine, dialog: RankView) {
    super(engine, dialog, ranking);
    const { confings, gameData } = dialog.game;
    this.parts['panel/levelTxt'].text = `第${dialog.level}关`;
    // Turns a level counted from one into an index: level 3 reads entry 2. Level 0 would give -1,
    // so it is raised to 0 and shows the first plant. With an empty list the picture stays unset.
    const best = confings.getPlantsByType(1)[Math.max(0, getHechengBestLvPlant(gameData, 1) - 1)];
    if (best) this.parts['panel/best'].src = `plant/${best.pic}`;
  }
}
