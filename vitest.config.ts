import { defineConfig } from 'vitest/config';

/** Unit tests: everything that needs no browser. */
export default defineConfig({
  define: { DRIVE: 'true' },
  test: {
    include: ['**/*.test.ts'],
    exclude: ['**/node_modules/**'],
    // PixiJS looks for a navigator as it loads, whoever imports it first.
    setupFiles: 'engine/headless/navigator.ts',
    // Some play a game for minutes of its time, and the machine may be busy.
    testTimeout: 60_000,
  },
});
