import type { Area } from '#engine/controls/area';

/** What the garden offers hangs below the purse, in one column; its news stand below the house. */
export const sides = {
  offers: { w: 122, h: 370 },
  news: { w: 184, h: 300 },
} as const;

/** On taller phones the lowest row shares what is free below the batteries with the edge. */
const SHORTEST = 1280;
const MOST_UP = 48;
/** The corners are free above the lowest row. */
const ROW = 112;
/** On a stage lower than this offers are smaller: the path comes near. News always are: a plot lies below them. */
const SHORT = 1400;
const SMALLER = 0.85;
/** From the upper edge to the first offer, and from the middle of the stage up to the foot of the house. */
const OFFERS = 108;
const HOUSE = 362;

/** Puts everything around the board where a stage of this height has room. */
export function arrange(
  { corners, group_lowestBtn, news, offers }: Readonly<Record<'corners' | 'group_lowestBtn' | 'news' | 'offers', Area>>,
  height: number,
): void {
  const up = Math.min(MOST_UP, Math.max(0, height - SHORTEST) / 5);
  group_lowestBtn.moveTo({ l: 0, r: 0, b: up, h: 102 });
  corners.moveTo({ l: 0, r: 0, b: up + ROW, h: 98 });
  const sized = ({ w, h }: { readonly w: number; readonly h: number }, size: number) => ({ w: w * size, h: h * size });
  offers.moveTo({ r: 4, t: OFFERS, ...sized(sides.offers, height < SHORT ? SMALLER : 1) });
  news.moveTo({ l: 4, t: height / 2 - HOUSE, ...sized(sides.news, SMALLER) });
}
