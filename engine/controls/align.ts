export type Align = 'left' | 'center' | 'right';

/** Where a text hangs in its area, from 0 at the left edge to 1 at the right one. */
export const anchorOf = (align: Align = 'center'): number => ({ left: 0, center: 0.5, right: 1 })[align];
