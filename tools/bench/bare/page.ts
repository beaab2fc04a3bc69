/*
 * Draws the shared sprites with PixiJS alone, once at the start and then whenever `window.frame`
 * is called.
 */
import { Application } from 'pixi.js';
import { addSprites, moveSprites, WIDTH } from '../sprites';

/** The way that PixiJS's own guide begins. */
const app = new Application();
await app.init({ preference: 'webgl', resizeTo: window, background: '#1b0b35' });
document.body.append(app.canvas);
app.stage.scale.set(window.innerWidth / WIDTH);
const sprites = addSprites(app.stage);
app.render();

// Otherwise the ticker would render frames of its own between the timed ones.
app.stop();
window.frame = () => {
  moveSprites(sprites);
  app.render();
};
