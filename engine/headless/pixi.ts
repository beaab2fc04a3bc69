import './navigator';
import { fileURLToPath } from 'node:url';
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import { type Adapter, DOMAdapter } from 'pixi.js';
// In a browser these load by themselves.
import 'pixi.js/events';
import 'pixi.js/filters';
import 'pixi.js/graphics';
import 'pixi.js/text';

/** Lets PixiJS's nodes live in Node: they are placed, measured and touched as in a page, only never drawn. */
const context = createCanvas(1, 1).getContext('2d');

DOMAdapter.set({
  ...DOMAdapter.get(),
  // The canvas of this package has all that texts and drawings ask of one.
  createCanvas: (width = 1, height = 1) =>
    createCanvas(width, height) as unknown as ReturnType<Adapter['createCanvas']>,
  getCanvasRenderingContext2D: () =>
    context.constructor as unknown as ReturnType<Adapter['getCanvasRenderingContext2D']>,
  getNavigator: () => ({ userAgent: 'node', gpu: null }),
  getBaseUrl: () => 'http://localhost/',
  getFontFaceSet: () => null,
});

// The same faces as in the browser, so that texts have the same measures.
const faces = { 'kuaile.ttf': 'ZCOOL KuaiLe', 'noto.ttf': 'Noto Sans SC', 'toybox.ttf': 'Toybox' };
for (const [file, name] of Object.entries(faces)) {
  GlobalFonts.registerFromPath(fileURLToPath(new URL(`../../assets/fonts/${file}`, import.meta.url)), name);
}
