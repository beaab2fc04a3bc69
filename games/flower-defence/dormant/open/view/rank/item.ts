/*
 * Draws one ranking row: place or medal, head, name and level. The constructor lays out empty
 * parts, and setting an entry fills them, so one row can show different players in turn. Each
 * filling has to set all that differs between players, the medal included.
 */
import { Def } from '../../def';
import type { Bitmap } from '../../engine/bitmap';
import { Sprite } from '../../engine/sprite';
import type { Text } from '../../engine/text';
import { levelText, type RankEntry } from '../../utils';
import { picture, text } from '../view';

const HEAD = 70;
const MEDAL = { width: 52, height: 74 } as const;

/** One row of the ranking. */
export class Item extends Sprite {
  private readonly background: Bitmap;
  private readonly head: Bitmap;
  private readonly level: Text;
  private readonly nick: Text;
  private readonly place: Text;
  private readonly medal: Bitmap;

  constructor(def: Def, width: number, height: number, isme = false) {
    super();
    this.size(width, height);
    const middle = height / 2;
    // The flag changes the colour of name and level alone. The background depends on the entry's
    // own mark instead, so a row made without the flag still shows the player's background.
    const line = { fontSize: 30, bold: true, valign: 'middle', color: isme ? '#b74a0e' : '#39414c' } as const;
    this.background = picture(def, this, [0, 0], [626, 132]);
    this.head = picture(def, this, [108, (height - HEAD) / 2 - 10], [HEAD, HEAD]);
    this.level = text(def, this, [475, middle], line);
    this.nick = text(def, this, [215, middle], line);
    this.place = text(def, this, [55, middle], { ...line, align: 'center', color: '#39414c' });
    this.medal = picture(def, this, [30, (height - MEDAL.height) / 2 - 10], [MEDAL.width, MEDAL.height]);
    // picture() has already added it, but no rank is known yet. setIndex puts it back when needed.
    this.medal.removeSelf();
  }

  set dataSource(entry: RankEntry) {
    this.setData(entry);
  }

  setData(entry: RankEntry): void {
    this.level.text = levelText(entry);
    this.nick.text = `${entry.nick}`;
    this.head.skin = entry.src;
    this.background.skin = entry.me ? Def.IMAGE_MYITEMBG : Def.IMAGE_MYITEMBG1;
    this.setIndex(entry.rank);
  }

  /** The first three wear medals. */
  setIndex(rank: number): void {
    // Expects ranks from 1, as getSortedListData gives them. Rank 3 loads open/assets/3.png and
    // leaves the place empty; rank 4 shows the text 4 and no medal.
    const hasMedal = rank <= 3;
    this.place.text = hasMedal ? '' : `${rank}`;
    if (hasMedal) {
      this.medal.skin = `open/assets/${rank}.png`;
      this.addChild(this.medal);
    } else this.medal.removeSelf();
  }
}
