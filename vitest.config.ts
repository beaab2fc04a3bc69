import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    include: ['**/*.test.ts'],
    // PixiJS asks for a navigator as soon as it is imported.
    setupFiles: ['engine/headless/navigator.ts'],
  },
});
