import { type Container, Sprite, Texture } from 'pixi.js';

export const WIDTH = 562;
export const HEIGHT = 1218;

declare global {
  interface Window {
    /** Moves everything once and draws it. */
    frame: () => void;
  }
}

/** Marks the moment at which the next thing goes to the graphics card. */
function noteNextDrawing(): void {
  const { drawElements } = WebGL2RenderingContext.prototype;
  WebGL2RenderingContext.prototype.drawElements = function (...what) {
    performance.mark('drawn');
    WebGL2RenderingContext.prototype.drawElements = drawElements;
    drawElements.apply(this, what);
  };
}

/** 500 sprites that fly about: the same work for both pages. */
export function addSprites(root: Container): Sprite[] {
  noteNextDrawing();
  const sprites = Array.from({ length: 500 }, (_, i) => {
    const sprite = new Sprite({ texture: Texture.WHITE, tint: (i * 0x1f3d5b) % 0xffffff, width: 24, height: 24 });
    sprite.position.set((i * 97) % WIDTH, (i * 211) % HEIGHT);
    return sprite;
  });
  root.addChild(...sprites);
  return sprites;
}

export function moveSprites(sprites: readonly Sprite[]): void {
  for (const [i, sprite] of sprites.entries()) {
    sprite.position.set((sprite.x + 1 + (i % 5)) % WIDTH, (sprite.y + 1 + (i % 7)) % HEIGHT);
  }
}
