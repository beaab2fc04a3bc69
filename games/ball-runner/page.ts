/*
 * Starts the game; `make` builds the race first, because the screens and the road are attached to
 * it.
 */
import { startGame } from '#engine/browser/start-game';
import { BallRunner, design } from './ball-runner';
import { addScreens } from './pages/screen-plans';
import { showRoad } from './view/show-road';

startGame({
  design,
  finest: 2,
  make(engine, view) {
    const game = new BallRunner(engine);
    addScreens(game);
    showRoad(game, view);
    return game;
  },
});
