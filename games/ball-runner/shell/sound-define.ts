/** The sounds that `tools/sound` has rendered. */
type Rendered = typeof import('../../../assets/ball-runner/sound-ball-runner.json');
export type EffectName = keyof Rendered['effects'];
type TrackName = keyof Rendered['music'];

/** The game's sounds by what they are for. */
export const SoundDefine = {
  /** The race's music; home is silent. */
  BGM_GAME: 'bgm_game',
  /** A computer ball crashes. */
  DEAD: 'dead',
  /** The player's ball crashes. */
  GAME_OVER: 'gameover',
  SPEEDUP: 'speedup',
  /** The player's ball leaves another one behind. */
  PASS: 'pass',
  /** A diamond on the road. */
  DIAMOND: 'diamond',
  COUNTDOWN: 'countdown',
  BEST: 'best',
  RESULT: 'result',
  /** Diamonds reach the counter at home. */
  GetDiamond: 'getDiamond',
  Congratulations: 'congratulations',
  /** An award score of a diamond run. */
  AwardTimes: 'awardTimes',
} as const satisfies Readonly<Record<string, EffectName | TrackName>>;
