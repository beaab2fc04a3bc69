import type { Container, PointData } from 'pixi.js';
import type { Headless } from '#engine/headless';
import type { GunMerge } from '../gun-merge';
import type { PageMain } from '../pages/main/page-main';
import type { PageBase } from '../pages/page-base';
import type { PageName } from '../pages/page-names';
import { Fighter } from './fighter';

/** What a newcomer presses on a page that opens by itself. */
const plainAnswers: Partial<Record<PageName, string>> = {
  PageNewZombie: 'ImgOK',
  PageRewardItem: 'ImgOK',
  PageLvUp: 'ImgOK',
  PageRevive: 'ImgRevive',
  PageOfflineReward: 'LabelReward',
  PageRandomPrize: 'ImgClose',
  PagePet: 'ImgClose',
  PageFeeTry: 'ImgClose',
};

/** What takes a reward without a video, or leads on; the first that a page has. */
const waysOn = ['LabelReward', 'ImgOK', 'ImgClose', 'LabelNo', 'ImgGet'];

/** Plays a new player's first minutes: touches only what a lesson leaves open, fights, and accepts what is offered. */
export class Newcomer {
  /** Seconds without anything to do, now and at most. */
  idle = 0;
  longestIdle = 0;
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
    // A player needs a moment to see what is new.
    if (engine.steps % 30 !== 0 || game.pages.isPageVisible('PageBlock')) return;
    if (game.guide.way) this.follow(game.guide.way);
    else this.accept();
  }

  /** Once a second, after the lessons: does what a hand shows, and closes what opens. */
  playOn(): void {
    const { pages, guide, block } = this.game;
    if (guide.isGuiding || block.visible) return;
    const page = this.front;
    const main = pages.page('PageMain');
    const isBusy = page.pageName === 'PageGaming' || (page === main ? this.followHand(main) : this.moveOn(page));
    this.idle = isBusy ? 0 : this.idle + 1;
    this.longestIdle = Math.max(this.longestIdle, this.idle);
  }

  private moveOn({ parts }: PageBase): boolean {
    const shown = Object.entries<Container>(parts).flatMap(([path, { visible }]) =>
      visible ? path.split('/').at(-1) : [],
    );
    const way = waysOn.find((name) => shown.includes(name));
    return way !== undefined && this.engine.drive.tap(way);
  }

  private followHand({ mergeTip, parts }: PageMain): boolean {
    const { engine, game } = this;
    const hasRoom = game.playerData.getEmptyParkIdx() >= 0;
    if (mergeTip.advice) {
      const [from, to = from] = mergeTip.advice;
      this.touch(from, to);
      return true;
    }
    return parts['ImgBuy/ImgFinger'].visible && hasRoom && engine.drive.tap('ImgBuy');
  }

  private follow({ x, y, width, height }: { x: number; y: number; width: number; height: number }): void {
    const isDrag = this.game.playerData.newbieGuideStep === 9;
    const from = isDrag ? { x: x + 54, y: y + 40 } : { x: x + width / 2, y: y + height / 2 };
    const to = isDrag ? { x: x + 162, y: y + 40 } : from;
    this.touch(from, to);
  }

  private touch({ x, y }: PointData, to: PointData): void {
    const { touches } = this.engine;
    touches.report({ kind: 'down', id: 1, x, y });
    touches.report({ kind: 'move', id: 1, x: to.x, y: to.y });
    touches.report({ kind: 'up', id: 1, x: to.x, y: to.y });
  }

  private accept(): void {
    const answer = plainAnswers[this.front.pageName];
    if (answer) this.engine.drive.tap(answer);
  }

  /** The page that takes touches. */
  private get front(): PageBase {
    const { screens } = this.game.pages;
    return (screens.in('dialog').at(-1) ?? screens.in('view').at(-1)) as PageBase;
  }
}
