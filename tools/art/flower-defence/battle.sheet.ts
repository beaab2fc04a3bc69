/*
 * Gathers the battle's still pictures and its zombie figures into one sheet. Loot that comes as
 * bare drawings is first wrapped in centred boxes by `around`.
 */
import { at } from '../kit/draw';
import { centred, type Pictures, type Sheet } from '../kit/sheet';
import { bullets, tail } from './bullets';
import { drops, placard, pots, words } from './loot';
import { zombies } from './zombies';

/**
 * Keys pass through unchanged. `high` falls back to `wide`, so drops get 90 by 90 and words 124 by
 * 76.
 */
const around = (list: Readonly<Record<string, string>>, wide: number, high = wide): Pictures =>
  Object.fromEntries(Object.entries(list).map(([name, svg]) => [name, centred(svg, wide, high)]));

/** The zombies and things of the first levels. */
export default {
  pictures: {
    ...bullets,
    'bullet/tail': { svg: at([0, 10], tail()), w: 130, h: 20, anchor: [0, 0.5] },
    ...pots,
    ...around(drops, 90),
    ...around(words, 124, 76),
    'boss/placard': placard,
  },
  figures: zombies,
  scale: 1.2,
} satisfies Sheet;
