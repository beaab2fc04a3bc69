import type { Household } from '../../player/household';
import { GameDef } from '../shell/game-def';

/** Two minutes in which no plant sleeps. They pass wherever the player is, and end with the page. */
export class Sunshine {
  isOn = false;
  closeTime = 0;

  constructor(private readonly game: Household) {}

  /** From now on, also while the sun is shining already. */
  grant(): void {
    const { engine, events, timer } = this.game;
    this.isOn = true;
    this.closeTime = timer.ServerTime + GameDef.Garden_Sunshine_Time_MS;
    events.event('PLANT_SUNSHINE_INGARDEN', true);
    const end = (): void => {
      this.isOn = false;
      events.event('PLANT_SUNSHINE_INGARDEN', false);
    };
    engine.timers.after(this, GameDef.Garden_Sunshine_Time_MS, end, { name: 'end' });
  }

  get left(): number {
    return Math.max(0, this.closeTime - this.game.timer.ServerTime);
  }
}
