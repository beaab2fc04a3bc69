import { defineConfig } from 'vitest/config';

/** Unit tests: everything that needs no browser. */
export default defineConfig({
  define: { DRIVE: 'true' },
  test: {
    include: ['**/*.test.ts'],
    exclude: ['**/node_modules/**'],
    // PixiJS looks for a navigator as it loads, whoever imports it first.
    setupFiles: 'engine/headless/navigator.ts',
    // Some compare a stored day with the day of their clock.
    env: { TZ: 'UTC' },
    // Files share what they import: half of the time went into loading PixiJS and the games for each anew.
    isolate: false,
    // So each puts back what it changed for all.
    restoreMocks: true,
    unstubGlobals: true,
    unstubEnvs: true,
    // Only for what never ends. Some play a game for minutes of its time, as fast as a busy machine lets them.
    testTimeout: 600_000,
  },
});
