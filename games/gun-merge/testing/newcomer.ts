import type { Headless } from '#engine/headless';
import type { GunMerge } from '../gun-merge';
import type { PageName } from '../shell/pages';
import { Fighter } from './fighter';

/** What a newcomer presses on a page that opens by itself. */
const plainAnswers: readonly (readonly [PageName, string])[] = [
  ['PageNewZombie', 'ImgOK'],
  ['PageRewardItem', 'ImgOK'],
  ['PageLvUp', 'ImgOK'],
  ['PageRevive', 'ImgRevive'],
  ['PageOfflineReward', 'LabelReward'],
  ['PageRandomPrize', 'ImgClose'],
  ['PagePet', 'ImgClose'],
  ['PageFeeTry', 'ImgClose'],
];

/** Plays his first minutes: touches only what a lesson leaves open, fights, and accepts what he is given. */
export class Newcomer {
  private readonly fighter: Fighter;

  constructor(
    private readonly engine: Headless,
    private readonly game: GunMerge,
  ) {
    this.fighter = new Fighter(game.gameManager);
  }

  /** Before each step of the game. */
  play(): void {
    const { game, engine } = this;
    if (game.gameManager.gameStatus === 1 && !game.gameManager.stopUpdate) this.fighter.play();
    // He needs a moment to see what is new.
    if (engine.steps % 30 !== 0 || game.pages.isPageVisible('PageBlock')) return;
    if (game.guide.way) this.follow(game.guide.way);
    else this.accept();
  }

  private follow({ x, y, width, height }: { x: number; y: number; width: number; height: number }): void {
    const isDrag = this.game.playerData.newbieGuideStep === 9;
    const from = isDrag ? { x: x + 54, y: y + 40 } : { x: x + width / 2, y: y + height / 2 };
    const to = isDrag ? { x: x + 162, y: y + 40 } : from;
    const { touches } = this.engine;
    touches.report({ kind: 'down', id: 1, ...from });
    touches.report({ kind: 'move', id: 1, ...to });
    touches.report({ kind: 'up', id: 1, ...to });
  }

  private accept(): void {
    const { pages } = this.game;
    const open = plainAnswers.find(([page]) => pages.isPageVisible(page));
    if (open) this.engine.drive.tap(open[1]);
  }
}
