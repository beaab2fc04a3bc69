import { BitmapFontManager, CanvasPool, CanvasTextMetrics, TexturePool, type WebGLRenderer } from 'pixi.js';

/** Lets PixiJS forget what it has drawn once that is gone. It would keep some of it for as long as the page lives. */
export function forgetDrawn({ gc, canvasText }: WebGLRenderer): void {
  // The words of every text. Its own cleaning takes them along.
  gc.addCollection(canvasText, '_activeTextures', 'hash');
  // Its lists keep a place for all that is destroyed, up to ten thousand each.
  // biome-ignore lint/complexity/useLiteralKeys: the lists are private
  for (const { context, hash } of gc['_managedResourceHashes']) gc.addCollection(context, hash, 'hash');
  CanvasPool.getOptimalSize = TexturePool.getOptimalSize = closeSize;
}

/** Throws out what PixiJS keeps of texts that are gone: canvases, textures and measures. */
export function forgetTexts(): void {
  TexturePool.clear();
  // Each text that is shown holds on to the canvas that it came from: only one without a size is light.
  // biome-ignore lint/complexity/useLiteralKeys: the canvases are private
  for (const spare of CanvasPool['_buckets'].values()) for (const { canvas } of spare) canvas.width = 0;
  CanvasPool.clear();
  // The measures of a thousand texts, most of them under styles that are gone.
  BitmapFontManager.measureCache.clear();
  // biome-ignore lint/complexity/useLiteralKeys: the measures are private
  CanvasTextMetrics['_measurementCache'].clear();
}

/** PixiJS would round the sides of texts up to powers of two: nearly half of what they take would be empty. */
function closeSize(width: number, height: number, resolution = 1): { width: number; height: number } {
  const rounded = (side: number): number => 32 * Math.ceil((side * resolution - 1e-6) / 32);
  return { width: rounded(width), height: rounded(height) };
}
