import { Signal } from '#engine/signal';
import { checkZhaLanHpOpen } from '../../player/fences';
import type { GameData } from '../../player/game-data';
import type { ZhaLanCfg } from '../../tables/rows';

const DEFAULT_HP = 4;

/** The fence. From level 6 on it stands so many blows; before that it only shakes. */
export class Fence {
  currHp = 0;
  /** It has fallen, and stays down until the level goes on. */
  isGameOver = false;
  /** A blow has landed and the fence still stands. */
  readonly shaken = new Signal<[]>();

  constructor(readonly data: GameData) {
    data.game.messages.addListener('groud_hp_update', this.onHit, this);
  }

  /** The fence in use. Another one changes the maximum, not the blows that are left. */
  get cfg(): ZhaLanCfg | undefined {
    return this.data.game.confings.getZhaLanById(this.data.userData.useZhaLanId);
  }

  get maxHp(): number {
    return this.cfg?.hp || DEFAULT_HP;
  }

  recover(): void {
    this.currHp = this.maxHp;
    this.isGameOver = false;
  }

  private onHit(): void {
    if (this.isGameOver) return;
    if (checkZhaLanHpOpen(this.data)) {
      this.currHp = Math.max(0, this.currHp - 1);
      if (this.currHp === 0) {
        this.isGameOver = true;
        this.data.game.messages.dispatch('game_over');
        return;
      }
    }
    this.shaken.send();
  }
}
