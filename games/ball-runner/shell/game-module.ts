import { EnumLvModel } from './enums';
import { EventHub } from './event-hub';
import { GameEvent, type GameEvents } from './game-event';

/** The game's events, and what the next run is about. */
export class GameModule extends EventHub<GameEvents> {
  /** Set before `ENTER_GAME`, kept when a run starts again. */
  lvModel = EnumLvModel.Normal;

  enterGame(mode: EnumLvModel): void {
    this.lvModel = mode;
    this.event(GameEvent.ENTER_GAME);
  }
}
