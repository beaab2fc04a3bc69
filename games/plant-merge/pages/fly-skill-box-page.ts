/*
 * Shows what a flying box held, hovering over the open chest. The constructor picks the icon and
 * caption from the dialog, while MomentPage adds the word, the rays and the buttons. The hovering
 * starts once the page is opened.
 */
import type { Engine } from '#engine/engine';
import { DIAMONDS, type FlySkillBoxAlertDialog } from '../rules/dialogs/fly-skill-box-alert-dialog';
import { MomentPage, things } from './moment-page';
import { gold } from './pieces';

const box = things([
  { k: 'img', src: 'page/chest', whole: 'foot', box: { cx: 0, cy: 80, w: 340, h: 290 } },
  {
    k: 'grp',
    id: 'prize',
    box: { cx: 0, cy: -90, w: 150, h: 150 },
    kids: [
      { k: 'img', src: 'ui/token', box: { l: 0, r: 0, t: 0, b: 0 } },
      { k: 'img', id: 'skillicon', whole: 'middle', box: { cx: 0, cy: -3, w: 100, h: 100 } },
    ],
  },
  { k: 'txt', id: 'awardName', size: 58, box: { cx: 0, cy: 290, w: 520 } },
]);

/** The flying box is open, and its prize hovers over it. */
export class FlySkillBoxPage extends MomentPage<FlySkillBoxAlertDialog, typeof box> {
  constructor(engine: Engine, dialog: FlySkillBoxAlertDialog) {
    super(engine, dialog, box, { word: '飞行宝箱', shine: gold, video: '免费领取', plain: '关闭' });
    const { awardCount, awardName, game, prize } = dialog;
    // DIAMONDS stands apart from the skills, so it is sorted out first; any other prize is looked
    // up as the id of a skill.
    this.parts['prize/skillicon'].src =
      prize === DIAMONDS ? 'icon/diamonds' : `main/${game.confings.getSkillById(prize)?.pic}`;
    this.parts.awardName.text = `${awardName} +${awardCount}`;
  }

  override opened(): void {
    super.opened();
    const { prize } = this.parts;
    const { y } = prize;
    // The resting height is read from the layout and is also the last stop, so the prize rises by
    // 16 and returns exactly to its place.
    this.engine.tweens.swing(prize, [{ y: y - 16 }, { y }], 800, { ease: 'sineInOut' });
  }
}
