import { startGame } from '#engine/browser/start-game';
import { addSprites, HEIGHT, moveSprites, WIDTH } from '../sprites';

/** As a game does it: moved in the engine's step, drawn between the last two steps. */
await startGame({
  design: { width: WIDTH, height: HEIGHT, fit: 'width' },
  make(engine) {
    const sprites = addSprites(engine.stage.root);
    for (const sprite of sprites) engine.between.add(sprite);
    engine.onStep(() => moveSprites(sprites));
    return { start: async () => {}, classes: {} };
  },
});

window.frame = () => {
  window.drive!.pause();
  window.drive!.step();
};
