import { Texture, type WebGLRenderer } from 'pixi.js';
import type { Stage } from '../stage/stage';
import type { Touches } from '../touch/touches';

/** A canvas in the middle of the page, without the browser's own gestures. */
export function addCanvas(): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  canvas.style.cssText = 'position:fixed;touch-action:none;user-select:none;-webkit-user-select:none;outline:none';
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  // On iPhones a finger that comes in from the edge would leave the page.
  canvas.addEventListener('touchstart', (event) => event.preventDefault(), { passive: false });
  document.body.append(canvas);
  return canvas;
}

/** Puts the canvas over the stage's column. */
export function placeCanvas(canvas: HTMLCanvasElement, { column }: Stage): void {
  canvas.style.left = `${column.left}px`;
  canvas.style.top = `${column.top}px`;
}

/**
 * A device may take the graphics card away while the page sleeps. PixiJS sends everything anew, but of the places for
 * textures it only clears the first sixteen: the others would show black until something else comes there.
 */
export function surviveLoss(canvas: HTMLCanvasElement, { texture, limits }: WebGLRenderer): void {
  canvas.addEventListener('webglcontextrestored', () => {
    for (let place = 16; place < limits.maxTextures; place++) texture.bind(Texture.EMPTY, place);
  });
}

/** Some browsers count in lines. */
const LINE = 40;

/** Sends fingers and the mouse to the game. A finger is followed beyond the canvas until it lifts. */
export function hearTouches(canvas: HTMLCanvasElement, stage: Stage, touches: Touches): void {
  const send = (kind: 'down' | 'move' | 'up' | 'cancel') => (event: PointerEvent) => {
    // The mouse's other buttons press nothing.
    if (kind === 'down' && event.button !== 0) return;
    // Browsers follow fingers by themselves.
    if (kind === 'down' && event.pointerType !== 'touch') canvas.setPointerCapture(event.pointerId);
    touches.report({ kind, id: event.pointerId, ...stage.fromWindow(event.clientX, event.clientY) });
  };
  canvas.addEventListener('pointerdown', send('down'));
  canvas.addEventListener('pointermove', send('move'));
  canvas.addEventListener('pointerup', send('up'));
  canvas.addEventListener('pointercancel', send('cancel'));
  canvas.addEventListener('wheel', (event) => {
    event.preventDefault();
    const by = event.deltaY * (event.deltaMode === WheelEvent.DOM_DELTA_LINE ? LINE : 1);
    touches.report({ kind: 'wheel', by: by / stage.scale, ...stage.fromWindow(event.clientX, event.clientY) });
  });
  window.addEventListener('blur', () => touches.cancelAll());
}
