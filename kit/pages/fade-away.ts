import type { Container } from 'pixi.js';
import type { Engine } from '#engine/engine';

const FADE_MS = 260;

/** Lets the game come out from behind what covered it at the start. A quick player can touch it already. */
export function fadeAway({ stage, tweens }: Engine, cover: Container): void {
  cover.eventMode = 'none';
  stage.root.addChild(cover);
  tweens.to(cover, { alpha: 0 }, FADE_MS, { done: () => cover.destroy({ children: true }) });
}
