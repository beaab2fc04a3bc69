import type { Design } from '#engine/stage/stage';

/** The width always fills the screen; the height follows it. */
export const design: Design = { width: 562, height: 1218, fit: 'width', shortest: 5 / 3 };
