import type { Engine } from '../engine';
import type { Game } from '../game';
import type { RealTime } from './real-time';

/** What a browser does to a page stops its game, and nothing that was put off is lost. */
export function watchPage(engine: Engine, clock: RealTime): void {
  document.addEventListener('visibilitychange', () => {
    engine.later.hurry = document.hidden;
    if (document.hidden) {
      clock.pause('page');
      engine.touches.cancelAll();
      engine.later.flush();
    } else clock.resume('page');
  });
  // Some phones close a page without hiding it first.
  window.addEventListener('pagehide', () => engine.later.flush());
}

/** Tells a game that is up when its player leaves and comes back. One that still loads has nothing to store or to pay. */
export function tellGame(engine: Engine, game: Game): void {
  let left = engine.clock.now();
  /** The game may never run again. Its last words may put calls off, too. */
  const leave = (): void => {
    game.hide?.();
    engine.later.flush();
  };
  document.addEventListener('visibilitychange', () => {
    if (document.hidden) {
      left = engine.clock.now();
      leave();
    } else game.comeBack?.(engine.clock.now() - left);
  });
  window.addEventListener('pagehide', leave);
}
