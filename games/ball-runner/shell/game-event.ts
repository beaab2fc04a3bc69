import type { BallRow } from '../tables/balls';
import type { EnumCurrency } from './enums';
import type { UIID } from './uiid';

/** What race, record and screens tell each other. */
export const GameEvent = {
  /** A run is wanted: the search for opponents opens. */
  ENTER_GAME: 'enter_game',
  /** The opponents are there: the run display opens. */
  MATCH_OVER: 'match_over',
  /** The first press: the balls roll. */
  START: 'start',
  SCROE_CHANGE: 'score_change',
  DIAMOND: 'diamond',
  /** The player's ball has crashed. */
  DEAD: 'dead',
  ReliveSucce: 'ReliveSucce',
  ReliveFail: 'ReliveFail',
  REVIVE: 'revive',
  PAUSE: 'pause',
  RESTART: 'restart',
  RESET: 'reset',
  /** The result of a race is on screen. */
  GAME_OVER: 'game_over',
  /** Home again. */
  BACK: 'back',
  START_AGAIN: 'start_again',
  CHANGE_SKIN: 'change_SKIN',
  ChangeTrail: 'ChangeTrail',
  ChangeScene: 'ChangeScene',
  Diamonds: 'Diamonds',
  Tickets: 'Tickets',
  Achieve: 'Achieve',
  CloseUI: 'CloseUI',
  UseSkin: 'UseSkin',
  SelectedBall: 'SelectedBall',
  SelectedTab: 'SelectedTab',
} as const;

/** What comes with an event. Nothing does with the others. */
interface Given {
  [GameEvent.SCROE_CHANGE]: [score: number];
  /** Picked up in this run. */
  [GameEvent.DIAMOND]: [count: number];
  [GameEvent.PAUSE]: [paused: boolean];
  [GameEvent.GAME_OVER]: [score: number];
  /** The player's diamonds before and after. */
  [GameEvent.Diamonds]: [before: number, now: number];
  [GameEvent.Achieve]: [value: number, kind: EnumCurrency];
  [GameEvent.CloseUI]: [id: UIID];
  [GameEvent.SelectedBall]: [ball: BallRow];
  [GameEvent.SelectedTab]: [index: number];
}

type Name = (typeof GameEvent)[keyof typeof GameEvent];
export type GameEvents = { [E in Name]: E extends keyof Given ? Given[E] : [] };
