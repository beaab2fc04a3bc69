/*
 * Shows players as columns side by side, in a clipped panel. Control runs inwards: showNeighbours
 * builds the panel, the list view passes the entries on, and the list makes a column for each one
 * it takes. The list has to hang in its clipping box before it gets entries, because it then
 * adjusts the height of that box.
 */
import { Def } from '../../def';
import type { Bitmap } from '../../engine/bitmap';
import { ClipBox } from '../../engine/clip-box';
import { Sprite } from '../../engine/sprite';
import type { Text } from '../../engine/text';
import { levelText, type RankEntry } from '../../utils';
import { picture, type Surroundings, text } from '../view';

const HEAD = 72;
const COLUMN = { width: 125, height: 220 } as const;
/**
 * Further entries are kept in dataSource but get no column.
 */
const MOST = 4;
export const PANEL = { width: 540, height: 300 } as const;

/** One column for each player. */
export class SettledItem extends Sprite {
  private readonly head: Bitmap;
  private readonly nick: Text;
  private readonly place: Text;
  private readonly level: Text;

  constructor(def: Def, width: number, height: number) {
    super();
    this.size(width, height);
    // All parts of a column are centred on this line, not on the middle of the column's width.
    const middle = Def.HEAF_BG_WIDTH / 2;
    // For a height of 220 this is (220 - 72) / 2 - 30 = 44. The head then ends at 116, the name
    // stands at 141 and the level at 181.
    const top = (height - HEAD) / 2 - 30;
    const line = { fontSize: 20, bold: true, color: '#000000', align: 'center', valign: 'middle' } as const;
    this.head = picture(def, this, [middle - HEAD / 2, top], [HEAD, HEAD]);
    this.nick = text(def, this, [middle, top + HEAD + 25], line);
    this.place = text(def, this, [middle, 25], line);
    this.level = text(def, this, [middle, top + HEAD + 65], line);
  }

  set dataSource(entry: RankEntry) {
    this.head.skin = entry.src;
    this.nick.text = `${entry.nick}`;
    this.place.text = `${entry.rank}`;
    this.level.text = levelText(entry);
  }
}

/** Players side by side. They stand still. */
export class SettledList extends Sprite {
  dataSource: readonly RankEntry[] = [];
  /**
   * The columns made so far, in the order of their entries.
   */
  readonly cells: SettledItem[] = [];

  constructor(
    private readonly def: Def,
    width: number,
    height: number,
    readonly itemHeight: number,
  ) {
    super();
    this.size(width, height);
  }

  /**
   * Meant to be set once for each list: it adds new columns and leaves those already there.
   */
  set array(entries: readonly RankEntry[]) {
    this.dataSource = entries;
    for (const [index, entry] of entries.slice(0, MOST).entries()) {
      // Columns start at 0, 125, 250 and 375.
      const item = new SettledItem(this.def, COLUMN.width, this.itemHeight).pos(COLUMN.width * index, 0);
      item.dataSource = entry;
      this.addChild(item);
      this.cells.push(item);
    }
    // Outside a clipping box there is no window to fit, and the columns are already in place.
    if (!(this.parent instanceof ClipBox)) return;
    // The window takes the height of one column, whatever height it was made with. The new height
    // is set before resetHeight is called.
    this.parent.height = this.itemHeight;
    this.parent.resetHeight();
  }
}

/**
 * Holds the list in a clipping box that begins 140 units from the left edge.
 */
export class SettledListView extends Sprite {
  private readonly list: SettledList;

  constructor(def: Def, width: number, height: number) {
    super();
    this.size(width, height);
    const box = new ClipBox(width, height).pos(140, 0);
    this.list = new SettledList(def, width, height, COLUMN.height);
    this.addChild(box);
    // Must be done before entries are set, or the list finds no box whose height it could change.
    box.addChild(this.list);
  }

  set array(entries: readonly RankEntry[]) {
    this.list.array = entries;
  }
}

/** The player between two neighbours. */
export function showNeighbours(
  { def, stage }: Surroundings,
  entries: readonly RankEntry[],
  x: number,
  y: number,
): void {
  // x is a shift from the centre of the stage, not a position: 0 centres the panel, and -20 moves
  // it 20 units to the left.
  const panel = new ClipBox(PANEL.width, PANEL.height).pos((Def.STAGEWIDTH - PANEL.width) / 2 + x, y);
  const list = new SettledListView(def, 350, 220);
  list.array = entries;
  panel.addChild(list);
  stage.addChild(panel);
}
