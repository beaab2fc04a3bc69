import type { OpenDataHost, OpenDataMessage } from '../open/host';
import type { Promotion } from '../shell/windows';

export type { Promotion };

/** Where in the game the player has tapped another one: hosts count by these. */
export const Place = { CELL: 0, ICON: 1, FREE_EARN: 3, STRIP: 4, PAID: 99 } as const;

/** A row of the ranking of all players. */
export interface WorldEntry {
  readonly openId: string;
  /** Name and picture, as a JSON text. */
  readonly show: string;
  /** The player's level. */
  readonly dataValue: number;
}

/** The player, as the host knows them. */
export interface HostUser {
  readonly nickName: string;
  readonly avatarUrl: string;
  readonly gender?: number;
}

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
  /** What its services know of the player. */
  readonly Account: {
    setAccountInfo(user: HostUser): void;
    setAccountActive(type: 'GET_USER_INFO', sex: number): void;
  };
  readonly SNS: { rankList(type: 'world'): Promise<{ readonly rank: readonly WorldEntry[] }> };
  /** On it the ranking of friends draws, in a context of its own. */
  readonly sharedCanvas?: OpenDataHost['sharedCanvas'];
  /** To that context. It never answers. */
  postMessage(message: OpenDataMessage): void;
  /** Asks the player, if need be. Undefined after a refusal. */
  getUserInfo(): Promise<HostUser | undefined>;
  /** Whenever the player comes back from elsewhere. */
  onShow(run: () => void): void;
}

/** No host: there is nothing to show, and nothing happens. */
export const noHost: Host = {
  Ad: {
    getRecommendInfo: async () => undefined,
    getSuggestList: async () => [],
    getExcitationList: async () => [],
    click() {},
    clickSync() {},
  },
  Account: { setAccountInfo() {}, setAccountActive() {} },
  SNS: { rankList: async () => ({ rank: [] }) },
  postMessage() {},
  // No player is asked, so no answer comes.
  getUserInfo: () => new Promise(() => {}),
  onShow() {},
};
