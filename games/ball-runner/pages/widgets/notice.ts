import type { ToastLook } from '#kit/toasts/toasts';

/** Short texts that rise from the middle of the stage. */
export const noticeLook: ToastLook = {
  plate: 'ui/bar',
  high: 60,
  air: 40,
  least: 200,
  words: { size: 36, face: 'plain', outline: '#10668d' },
  come: [60, 200],
  stay: 600,
  go: [
    [60, 200],
    [60, 300],
  ],
};
