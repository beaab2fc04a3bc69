import { Setting } from '../tables/game-value';
import { GameFPS } from './delayed-calls';
import type { GBattle } from './g-battle';
import type { World } from './world';

const OUT_X = -300;
/** Its right end, from the edge of the field. */
const TURN_X = 650;
const CROSSING_MS = 20_000;
const SOUND_AFTER_S = 2;

/** A box that crosses the field now and then. A tap on it brings an offer. */
export class FlyBox {
  x = OUT_X;
  y = 600;
  isFlying = false;
  /** On its way out it looks to the right. */
  isReturning = false;
  private delay: number;
  private fcount: number;

  constructor(
    private readonly battle: GBattle,
    private readonly world: World,
  ) {
    this.delay = world.data.GameValue(Setting.flyBoxSeconds);
    this.fcount = world.data.GameValue(Setting.flyBoxCrossings);
  }

  /** With each step of the field's own battle. */
  Update(): void {
    if (this.isFlying) return;
    this.delay -= GameFPS;
    if (this.delay <= 0) this.StartFly();
  }

  OnClick(): void {
    const { data, ui, util } = this.world;
    if (!this.isFlying) return;
    this.HideView();
    const isBoxes = util.RandomRangeInt(0, 100) < data.GameValue(Setting.flyBoxBoxes);
    if (isBoxes) ui.UIFlyBoxReward.ShowBoxReward();
    else ui.UIFlyBoxReward.ShowBuffReward();
  }

  private HideView(): void {
    const { data, engine } = this.world;
    engine.tweens.clear(this);
    this.isFlying = false;
    this.delay = data.GameValue(Setting.flyBoxSeconds);
    this.fcount = data.GameValue(Setting.flyBoxCrossings);
  }

  private StartFly(): void {
    const { audio, engine } = this.world;
    if (this.fcount <= 0) {
      this.HideView();
      return;
    }
    this.fcount--;
    this.battle.delays.RunDelay(SOUND_AFTER_S, () => audio.PlaySoundByName('flybox_m4a', 0.3), this);
    this.isFlying = true;
    this.isReturning = false;
    this.x = OUT_X;
    this.y = 600;
    engine.tweens.to<{ x: number }>(this, { x: TURN_X }, CROSSING_MS, {
      done: () => {
        this.isReturning = true;
        engine.tweens.to<{ x: number; y: number }>(this, { x: OUT_X, y: 550 }, CROSSING_MS, {
          done: () => this.StartFly(),
        });
      },
    });
  }
}
