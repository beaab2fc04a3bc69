import type { EnumCurrency } from '../config/enums';
import type { UIID } from '../config/uiid';
import type { BallRow } from '../tables/balls';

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

/** What comes with each event. */
export interface GameEvents {
  enter_game: [];
  match_over: [];
  start: [];
  score_change: [score: number];
  /** Picked up in this run. */
  diamond: [count: number];
  dead: [];
  ReliveSucce: [];
  ReliveFail: [];
  revive: [];
  pause: [paused: boolean];
  restart: [];
  reset: [];
  game_over: [score: number];
  back: [];
  start_again: [];
  change_SKIN: [];
  ChangeTrail: [];
  ChangeScene: [];
  /** The player's diamonds before and after. */
  Diamonds: [before: number, now: number];
  Tickets: [];
  Achieve: [value: number, kind: EnumCurrency];
  CloseUI: [id: UIID];
  UseSkin: [];
  SelectedBall: [ball: BallRow];
  SelectedTab: [index: number];
}
