import type { Engine } from '#engine/engine';

/** Tells the player, once, that the browser stores nothing. A game that asks him what to do looks at `refuses` itself. */
export function whenRefused(
  { storage, timers }: Pick<Engine, 'storage' | 'timers'>,
  tell: (text: string) => void,
): void {
  const owner = {};
  timers.every(owner, 1000, () => {
    if (!storage.refuses) return;
    timers.clear(owner);
    tell('浏览器无法保存进度');
  });
}
