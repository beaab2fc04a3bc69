/*
 * Plays the game with its real pictures from the disk, as a newcomer would, and expects `blinksIn`
 * to find nothing.
 */
import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { blinksIn } from '#kit/testing/blinks';
import { Newcomer } from '../testing/newcomer';
import { progress } from '../testing/page-states';
import { playedGame, WholeSite } from '../testing/played-game';

it('shows three minutes of battles without a blink', async () => {
  const { engine, game } = await playedGame({ source: new WholeSite(), storage: new MemoryStorage(progress) });
  const { pages } = game;
  const player = new Newcomer(engine, game);
  const play = (): void => {
    player.play();
    // The rest runs on every 60th step only.
    if (engine.steps % 60 > 0) return;
    player.playOn();
    // Starts the next battle, but only once no other page lies over the home page.
    if (pages.isOnlyThisPageShowing(pages.page('PageMain'))) engine.drive.tap('ImgStartGame');
  };
  // The flame over the hero's head flickers before it goes out.
  expect(blinksIn(engine, 3 * 3600, play, /battle\/rage/)).toEqual([]);
});
