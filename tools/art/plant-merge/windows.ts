/*
 * Makes the window pieces under their `ui/` names. Rows, wells and tabs are the kit's shapes in
 * garden colours; the panel also gets leaves and a daisy, drawn over the finished frame.
 */
import { at, bead, type Svg, vol } from '../kit/draw';
import { leaf } from '../kit/plants/parts';
import type { Pictures, Piece } from '../kit/sheet';
import { INK } from '../kit/ui/ink';
import { panel, row, tab, well } from '../kit/ui/panels';

// The windows of this game have grown in its garden.

const PAPER = '#fbfae0';
const WOOD = '#c98a4a';
const GRASS = ['#5aa83a', '#74c045'] as const;

const daisy = (): Svg =>
  [0, 60, 120, 180, 240, 300]
    .map((turn) => at([0, 0, 1, turn], vol('0 -2, 6 -8, 0 -15, -6 -8', '#ffffff', { soft: 3, ink: INK, line: 3 })))
    .join('') + bead(0, 0, 5.4, '#ffc42e', { soft: 3 });

/** Leaves and a daisy lie on each corner of the frame. */
function grown(w: number, h: number): Piece {
  const wood = panel(w, h, WOOD, PAPER);
  const corner =
    leaf(16, -5, 38, 8, 95, GRASS[1]) +
    leaf(-5, 16, 38, 8, 175, GRASS[1]) +
    leaf(2, -5, 34, 9, 88, GRASS[0]) +
    leaf(-5, 2, 34, 9, 182, GRASS[0]) +
    daisy();
  const corners = [1, -1].flatMap((y) =>
    [1, -1].map((x) => {
      // The corner is drawn once and mirrored by negative scales. On a panel 180 wide, the upper
      // right one gets `translate(162 18)scale(-1 1)`.
      const place = `translate(${x > 0 ? 18 : w - 18} ${y > 0 ? 18 : h - 18})scale(${x} ${y})`;
      return `<g transform="${place}">${corner}</g>`;
    }),
  );
  // Written after the spread, these borders replace any that the plain panel brings. Two of them
  // leave 28 of the 180 units between.
  return { ...wood, svg: wood.svg + corners.join(''), borders: [76, 76, 76, 76] };
}

export const windows: Pictures = {
  'ui/panel': grown(180, 180),
  'ui/row': row(72, 72, false, '#e4f0b6', '#6f9a3a'),
  'ui/row-ready': row(72, 72, true),
  'ui/well': well(60, 60, '#c4dd92'),
  'ui/tab': tab(72, 52, true, PAPER),
  'ui/tab-off': tab(72, 52, false, '#7aa93c'),
};
