import { fui_winChallengeBoss } from '../components/welfare';
import { type Around, WindowBase } from '../window-base';

/** Brings the boss at once, against plants that hit twice as hard. The battle waits meanwhile. */
export class WinChallengeBoss extends WindowBase<undefined, typeof fui_winChallengeBoss> {
  protected override readonly stopsBattle = true;
  private readonly video = {
    shareid: 0,
    pay: () => {
      const { enemies, events, gameMgr } = this.game;
      // The boss's wave begins with plain hits.
      enemies.turnToBoss();
      gameMgr.isDoubleAtk = true;
      events.event('ON_DOUBLE_ATK');
      if (this.isOpen) this.Hide();
    },
  };

  constructor(around: Around) {
    super(around, fui_winChallengeBoss);
    const { btn_challenge, btn_close } = this.parts;
    btn_challenge.onTap(() => this.game.share.forceVideo(this.video));
    btn_close.onTap(() => this.Hide());
  }
}
