/** Another game that the host would like to be played. */
export interface Promotion {
  /** The other game's id. */
  readonly appid: string;
  readonly title: string;
  /** The address of its picture. */
  readonly icon: string;
  /** How much it has to tell. */
  readonly count?: number;
}

/** Where in the game somebody has tapped another one: hosts count by these. */
export const Place = { CELL: 0, ICON: 1, FREE_EARN: 3, STRIP: 4, PAID: 99 } as const;

/** What a mini-game host offers these rooms. Tests hand one in. */
export interface Host {
  /** Games to play for a reward, or just so. */
  readonly Ad: {
    getRecommendInfo(level: number): Promise<Promotion | undefined>;
    getSuggestList(isShuffled: boolean, count: number, level?: number): Promise<readonly Promotion[]>;
    getExcitationList(isShuffled: boolean, count: number, level?: number): Promise<readonly Promotion[]>;
    /** Goes there. */
    click(game: Promotion, place: number): void;
    /** Goes there, and tells whether that was possible. */
    clickSync(game: Promotion, place: number, answer: (hasGone: boolean) => void): void;
  };
}

/** Nobody: there is nothing to show, and nothing happens. */
export const nobody: Host = {
  Ad: {
    getRecommendInfo: async () => undefined,
    getSuggestList: async () => [],
    getExcitationList: async () => [],
    click() {},
    clickSync() {},
  },
};
