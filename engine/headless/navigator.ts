/** PixiJS asks for a navigator as it loads; Node 20 has none. Import this before anything that imports PixiJS. */
if (!('navigator' in globalThis)) {
  Object.defineProperty(globalThis, 'navigator', {
    value: { userAgent: 'node', platform: 'node' },
    configurable: true,
  });
}

export {};
