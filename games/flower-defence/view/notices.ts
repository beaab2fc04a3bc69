import type { Container } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { type ToastLook, Toasts } from '#kit/toasts/toasts';
import type { Notice } from '../shell/notice';

/** It comes up over the middle, stays, and goes on up. */
const look: ToastLook = {
  plate: 'ui/counter',
  high: 66,
  air: 40,
  least: 200,
  words: { size: 30, face: 'plain' },
  above: 200,
  come: [60, 200],
  stay: 600,
  go: [
    [60, 600],
    [60, 300],
  ],
};

/** Shows the game's short messages. */
export function showNotices(engine: Engine, layer: Container, notice: Notice): void {
  const toasts = new Toasts(engine, layer, look);
  notice.shown.on(toasts, (text, stay, size) => toasts.show(text, { stay, size }));
}
