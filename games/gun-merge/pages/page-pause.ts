/*
 * Halts the battle for as long as the page is open and shows a sleepwalking figure meanwhile.
 * Pausing hangs on opening and closing, not on the button, so the battle goes on however the page
 * is closed.
 */
import { layout } from '#engine/layout/layout';
import type { GunMerge } from '../gun-merge';
import { PageBase } from '../shell/page-base';
import { frame, main } from './pieces';

const rest = layout({
  size: [frame.width, frame.height],
  root: [
    { k: 'txt', text: '休息一下', size: 80, box: { cx: 0, cy: -230 } },
    { k: 'txt', text: '僵尸们也停下来喘口气。', size: 26, face: 'plain', fill: '#e9dcff', box: { cx: 0, cy: -156 } },
    { k: 'img', src: 'battle/shadow', ghost: true, box: { cx: 10, cy: 168, w: 150, h: 40 } },
    { k: 'fig', id: 'Sleeper', scale: 1, box: { cx: 0, cy: 40, w: 260, h: 260 } },
    main('ImgOK', 'green', '继续战斗'),
  ],
});

/** He walks in his sleep. */
const SLOWLY = 0.4;

/** The player has stopped the battle: it goes on when this page closes. */
export class PagePause extends PageBase<typeof rest> {
  constructor(game: GunMerge) {
    super(game, 'PagePause', rest);
    this.parts.ImgOK.onTap(() => this.hide());
  }

  override onEnable(): void {
    this.game.gameManager.pauseBattle(true);
    const sleeper = this.engine.animations.figure('sleeper');
    sleeper.play('walk', { loop: true });
    // At a rate of 0.4 one round of the walk takes 2.5 times as long.
    sleeper.head.rate = SLOWLY;
    // A new figure is made at every opening, and `onDisable` empties the slot again.
    this.parts.Sleeper.figure = sleeper;
  }

  override onDisable(): void {
    // Undoes the pause from `onEnable`; the two calls must stay a pair.
    this.game.gameManager.pauseBattle(false);
    this.parts.Sleeper.figure = null;
  }
}
