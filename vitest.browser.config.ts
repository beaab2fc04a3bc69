import { defineConfig } from 'vitest/config';

/** Tests of whole pages in a real browser: `npx vitest run -c vitest.browser.config.ts box`. */
export default defineConfig({
  test: {
    include: ['**/*.browser.ts'],
    exclude: ['**/node_modules/**'],
    globalSetup: 'tools/browser/setup.ts',
    // Each page draws in software and takes a core or two, and the machine may be busy.
    testTimeout: 300_000,
    hookTimeout: 300_000,
    maxWorkers: 3,
  },
});
