/*
 * Builds the player's badge: a framed head with an icon at its corner and the level beneath.
 * Picture and level stay empty until an entry is set.
 */
import { Def } from '../../def';
import type { Bitmap } from '../../engine/bitmap';
import { Sprite } from '../../engine/sprite';
import type { Text } from '../../engine/text';
import { levelText, type RankEntry } from '../../utils';
import { picture, text } from '../view';

const FRAME = 2 * Def.HEAF_BG_WIDTH;
const HEAD = 152;

/** The player's badge. */
export class RecordsItem extends Sprite {
  private readonly head: Bitmap;
  private readonly level: Text;

  constructor(def: Def, width: number, height: number) {
    super();
    this.size(width, height);
    // With a height of 204 this is (204 - 152) / 2 - 22 = 4, so the head ends at 156 and the
    // level's text stands at 186.
    const top = (height - HEAD) / 2 - 22;
    picture(def, this, [0, 0], [FRAME, FRAME], Def.HEAD_BG);
    this.head = picture(def, this, [(FRAME - HEAD) / 2, top], [HEAD, HEAD]);
    picture(def, this, [-20, -30], [64, 58], Def.RECORDS_ICON);
    const looks = { fontSize: 24, color: '#FFFFFF', align: 'center', valign: 'middle' } as const;
    this.level = text(def, this, [FRAME / 2, top + HEAD + 30], looks);
  }

  set dataSource(entry: RankEntry) {
    this.head.skin = entry.src;
    this.level.text = levelText(entry);
  }
}
