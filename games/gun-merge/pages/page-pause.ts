import { layout } from '#engine/layout/layout';
import { PageBase } from '../framework/page-base';
import type { GunMerge } from '../gun-merge';
import { frame, main } from './pieces';

const rest = layout({
  size: [frame.width, frame.height],
  root: [
    { k: 'txt', text: '休息一下', size: 80, box: { cx: 0, cy: -120 } },
    { k: 'txt', text: '僵尸们也停下来喘口气。', size: 26, face: 'plain', fill: '#e9dcff', box: { cx: 0, cy: -40 } },
    main('ImgOK', 'green', '继续战斗'),
  ],
});

/** The player has stopped the battle: it goes on when this page closes. */
export class PagePause extends PageBase<typeof rest> {
  constructor(game: GunMerge) {
    super(game, 'PagePause', rest);
    this.parts.ImgOK.onTap(() => this.hide());
  }

  override onEnable(): void {
    this.game.gameManager.pauseBattle(true);
  }

  override onDisable(): void {
    this.game.gameManager.pauseBattle(false);
  }
}
