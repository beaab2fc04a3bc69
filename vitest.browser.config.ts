import { defineConfig } from 'vitest/config';

/** Tests of whole pages in a real browser: `npx vitest run -c vitest.browser.config.ts box`. */
export default defineConfig({
  test: {
    include: ['**/*.browser.ts'],
    exclude: ['**/node_modules/**'],
    globalSetup: 'tools/browser/setup.ts',
    testTimeout: 30_000,
    hookTimeout: 60_000,
    // Each page draws in software and takes a core or two.
    maxWorkers: 3,
  },
});
