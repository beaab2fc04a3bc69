/** The service that keeps account of the play money. */
export interface RedService {
  readonly isThere: boolean;
  /** All that the player has, in yuan. No answer is awaited. */
  report(money: number, barrier: number): void;
  /** Asks for one of the seven amounts. */
  draw(cashId: number): Promise<unknown>;
}

/** The box has none. */
export const noRedService: RedService = {
  isThere: false,
  report() {},
  draw: () => Promise.reject(new Error('There is no such service')),
};
