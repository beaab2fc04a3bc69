import type { DigitsLook } from '#engine/controls/digits';
import type { Box } from '#engine/layout/layout';

/** An amount behind its picture, where flying ones arrive. All in it follows from its height. */
export const counter = <const I extends string, const T extends string>(
  icon: I,
  text: T,
  src: string,
  { h, ...place }: Box & { readonly h: number },
  look: Partial<DigitsLook> = {},
) =>
  ({
    k: 'img',
    src: 'ui/counter',
    ghost: true,
    box: { ...place, h },
    kids: [
      { k: 'num', id: text, size: Math.round(h * 0.62), ...look, box: { l: h * 0.96, r: h * 0.2, cy: 0 } },
      { k: 'img', id: icon, src, box: { l: h * -0.1, cy: 0, w: h * 1.12, h: h * 1.12 } },
    ],
  }) as const;
