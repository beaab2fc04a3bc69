import type { Container } from 'pixi.js';
import { expect, it } from 'vitest';
import { atHome } from '../testing/at-home';
import { pageStates, progress } from '../testing/page-states';

const countNodes = (node: Container): number => node.children.reduce((sum, child) => sum + countNodes(child), 1);

it('opens and closes every page 200 times and leaves nothing behind', async () => {
  const { game, engine, pass } = await atHome({ ...progress, coinNum: '1e15', curOnlinePStep: '11' });
  const { pages, gameManager } = game;
  const open = Object.values(pageStates);
  const home = (): void => {
    for (const page of pages.openPages()) if (page.pageName !== 'PageMain') page.hide();
    game.guide.clearGuideMask();
    pages.showPage('PageMain');
    for (const page of pages.openPages()) if (page.pageName !== 'PageMain') page.hide();
  };
  const round = (): void => {
    for (const show of open) {
      show(game);
      engine.step();
      home();
    }
    if (gameManager.gameStatus === 1) gameManager.outcome.showFinishPage(false);
    home();
  };
  const leftAfter = (rounds: number): Record<string, number> => {
    for (let i = 0; i < rounds; i++) round();
    gameManager.stopUpdate = true;
    gameManager.enemies.destroyAllEnemy();
    pass(10);
    return {
      timers: engine.timers.count,
      tweens: engine.tweens.count,
      movements: engine.motion.count,
      figures: engine.animations.count,
      nodes: countNodes(engine.stage.root),
    };
  };
  const few = leftAfter(2);
  const many = leftAfter(198);
  for (const [what, count] of Object.entries(many)) expect(count, what).toBeLessThanOrEqual(few[what]!);
}, 60_000);
