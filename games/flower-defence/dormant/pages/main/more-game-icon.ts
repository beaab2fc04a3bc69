import { Picture } from '#engine/controls/picture';
import type { Engine } from '#engine/engine';
import { onTouch } from '#engine/touch/touch';
import { breathe } from '../../../pages/breathe';
import type { fui_MainScene } from '../../../pages/components/main-scene';
import type { Rooms } from '../../rooms';

const SIZE = 90;
const EVERY = 10;

/** One other game beside the board. Each tap goes there, and the next one takes its place. */
export class MoreGameIcon {
  private readonly icon: Picture;
  private countdown = EVERY;

  constructor(
    private readonly engine: Engine,
    private readonly rooms: Pick<Rooms, 'moreGames'>,
    { moreGame }: fui_MainScene,
  ) {
    this.icon = new Picture(engine.files, 'icon/gift', { whole: 'middle' });
    moreGame.lay(this.icon);
    moreGame.moveTo({ r: 14, cy: -90, w: SIZE, h: SIZE });
    moreGame.takeTouches();
    moreGame.visible = true;
    onTouch(moreGame, { tap: () => this._onClickOneMoreGame() });
  }

  _onClickOneMoreGame(): void {
    this.rooms.moreGames.clickMoreGame();
    void this.refresh();
  }

  /** Called in an interval: every so often another game takes its place. */
  timingUpdateMoreGaem(): void {
    this.countdown -= 1;
    if (this.countdown > 0) return;
    this.countdown = EVERY;
    void this.refresh();
  }

  private refresh(): Promise<void> {
    return this.rooms.moreGames.getOneMoreGameInfo((game) => {
      if (!game) return;
      this.icon.src = game.icon;
      breathe(this.engine, this.icon, true, 1.1, 500);
    });
  }
}
