import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';

const FADE_MS = 250;

/** The plain way out comes a little later than the screen. Its place stays free meanwhile, so that nothing jumps. */
export function comeLate(screen: { readonly engine: Engine }, button: Area, ms: number): void {
  const { motion, timers, tweens } = screen.engine;
  const name = `late ${button.uid}`;
  button.visible = ms <= 0;
  if (button.visible) {
    timers.clear(screen, name);
    return;
  }
  const appear = (): void => {
    button.visible = true;
    button.alpha = 0;
    tweens.to(button, { alpha: 1 }, FADE_MS);
    motion.play('release', { button });
  };
  timers.after(screen, ms, appear, { name });
}
