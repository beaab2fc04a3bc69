/*
 * Lists the levels with the state of their red packets and opens the packet of a row that is
 * tapped. The constructor hands the list a function that reads the state afresh for a row, so
 * redraw() just sets the count again. It does so on opening and, while the window is open, after a
 * packet or a passed level.
 */
import { fui_cpt_levelreward_render, fui_winLevelReward } from '../components/red-packets';
import { type Around, WindowBase } from '../window-base';

const SCROLL_MS = 400;
const PITCH = 146;

/** The red packets of all levels. */
export class WinLevelReward extends WindowBase<undefined, typeof fui_winLevelReward> {
  constructor(around: Around) {
    super(around, fui_winLevelReward);
    const { game, view } = this;
    const { btn_close, list } = this.parts;
    const { levelPackets } = game.welfare;
    btn_close.onTap(() => this.Hide());
    list.show(fui_cpt_levelreward_render, levelPackets.levelCounts.length, ({ parts: row }, index) => {
      const level = index + 1;
      const isPassed = levelPackets.hasPassLevel(level);
      const isTaken = levelPackets.hasGotRed(level);
      row.label_level.text = `${level}-${levelPackets.levelCounts[index]}`;
      row.c1.page = Number(!isPassed);
      // Page 0 waits to be opened, 1 is taken, 2 is not passed yet.
      row.btn_get.c1.page = isPassed ? Number(isTaken) : 2;
      row.btn_get.enabled = isPassed && !isTaken;
      row.btn_get.onTap(() => view.showWindow('WinRedPacket', level));
    });
  }

  override opened(): void {
    super.opened();
    const { events } = this.game;
    events.on('GET_REDPACKET', this, this.redraw);
    events.on('GAME_PASSLEVEL', this, this.redraw);
    this.redraw();
  }

  override closed(): void {
    super.closed();
    const { events } = this.game;
    events.off('GET_REDPACKET', this, this.redraw);
    events.off('GAME_PASSLEVEL', this, this.redraw);
  }

  /** To the first packet that waits. */
  override refresh(): void {
    const { levelPackets } = this.game.welfare;
    const row = Math.min(levelPackets.getListShowLevel(), levelPackets.levelCounts.length) - 1;
    // The middle of the row: level 3 is row 2, at 2.5 * 146 = 365.
    this.parts.list.scrollTo((row + 0.5) * PITCH, SCROLL_MS);
  }

  private redraw(): void {
    this.parts.list.setCount(this.game.welfare.levelPackets.levelCounts.length);
  }
}
