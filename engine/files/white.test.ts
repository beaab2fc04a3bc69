import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas';
import { type CanvasSource, DOMAdapter, Texture } from 'pixi.js';
import { expect, it, vi } from 'vitest';
import { PackedPicture } from './packed-picture';
import { Whites } from './white';

it('makes white shapes, also where a quarter of a sheet is no whole number of its own pixels', () => {
  const make = (width = 1, height = 1): never => createCanvas(width, height) as never;
  vi.spyOn(DOMAdapter.get(), 'createCanvas').mockImplementation(make);
  const pixels = createCanvas(876, 861);
  pixels.getContext('2d').fillRect(0, 0, 876, 861);
  const picture = new Texture({ source: new PackedPicture(new Blob(), pixels as never, 0.85, false) });
  const whites = new Whites();
  whites.of(picture);
  const { context2D } = whites.of(picture).source as CanvasSource;
  const { data } = (context2D as unknown as SKRSContext2D).getImageData(9, 9, 1, 1);
  expect([...data]).toEqual([255, 255, 255, 255]);
});
