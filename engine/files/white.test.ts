import '../headless/pixi';
import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas';
import type { CanvasSource, Sprite } from 'pixi.js';
import { expect, it } from 'vitest';
import { Figure } from '../figures/figure';
import { consoleLog } from '../seams/log';
import { Files } from './files';
import { PackedPicture } from './packed-picture';

// Zombies of two games: a quarter of their sheets is no whole number of pixels.
it.each([
  [876, 861, 0.85],
  [1394, 1372, 1.2],
])('a figure that is hit turns white, and is not gone (%i x %i pixels, drawn at %f)', async (w, h, scale) => {
  // Pictures that nothing draws are packed again, also by tests that follow.
  const pixels = Object.assign(createCanvas(w, h), { close() {} });
  pixels.getContext('2d').fillRect(0, 0, w, h);
  const frames = { zombie: { frame: { x: 0, y: 0, w, h } } };
  const sheet = JSON.stringify({ frames, meta: { image: 'zombies.webp', scale: `${scale}` } });
  const source = {
    bytes: async () => new TextEncoder().encode(sheet),
    pixels: async () => new PackedPicture(new Blob(), pixels as never, scale, false),
  };
  const files = new Files(source, consoleLog);
  await files.load(['zombies.json']);
  const rig = { bones: [{ name: 'body', x: 0, y: 0 }], parts: [{ name: 'body', bone: 'body', picture: 'zombie' }] };
  const figure = new Figure({ name: 'zombie', rig, clips: {}, bounds: { x: 0, y: 0, width: w, height: h } }, files);
  // The first hit has the white shapes made.
  figure.flash();
  figure.flash();
  const [body] = figure.children as Sprite[];
  const { context2D } = body!.texture.source as CanvasSource;
  const { data } = (context2D as unknown as SKRSContext2D).getImageData(9, 9, 1, 1);
  expect([...data]).toEqual([255, 255, 255, 255]);
});
