import { startGame } from '#engine/browser/start-game';
import { BallRunner, design } from './ball-runner';
import { showRoad } from './view/show-road';

startGame({
  design,
  finest: 2,
  make(engine, view) {
    const game = new BallRunner(engine);
    showRoad(game, view);
    return game;
  },
});
