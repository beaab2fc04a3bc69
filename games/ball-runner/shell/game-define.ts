const HOUR = 3_600_000;

/** Tickets for diamond runs. */
export const GameConfig = {
  MaxTickets: 3,
  /** Diamond runs by video in one day. */
  MaxVideoTickets: 3,
  /** Milliseconds until a ticket has grown back. */
  ticketTimes: 3 * HOUR,
} as const;

export const GameDefine = {
  AI_COUNT: 4,
  /** Towers that have taken a colour before the first one stands: their colours are on the move from the start. */
  MAX_BUILD_NUM: 16,
  /** A computer ball this far behind the player reappears ahead … */
  FALL_BACK_LENGTH: 10,
  /** … and one this far ahead reappears behind. */
  FORWARD_LENGTH: -60,
  REBORN_POS: 60,
  /** Scores of a diamond run that are worth a field of diamonds. */
  exceedAward: [10, 30, 50, 70, 100, 130, 160, 200, 250],
  /** From here on every so many points. */
  exceedAwardBeyond: 50,
  /** Diamond runs open after more runs than this. */
  DiamondTimes: 5,
} as const;

/** The award score of that place in the line; it never ends. */
export function awardStep(index: number): number {
  const { exceedAward, exceedAwardBeyond } = GameDefine;
  const last = exceedAward.length - 1;
  return exceedAward[index] ?? exceedAward[last]! + (index - last) * exceedAwardBeyond;
}

export function isAwardScore(score: number): boolean {
  const { exceedAward, exceedAwardBeyond } = GameDefine;
  const last = exceedAward.at(-1)!;
  return score > last ? (score - last) % exceedAwardBeyond === 0 : exceedAward.some((award) => award === score);
}
