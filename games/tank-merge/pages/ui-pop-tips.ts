import type { ToastLook } from '#kit/toasts/toasts';

/** Short messages on a band across the whole stage. */
export const tipsLook: ToastLook = {
  plate: 'ui/toast',
  high: 96,
  air: 60,
  least: 750,
  words: { size: 34, face: 'plain' },
  come: [50, 200],
  stay: 1000,
  go: [[50, 200]],
};
