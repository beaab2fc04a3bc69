/** What the ranking's small engine draws on. */
export type Canvas = Pick<HTMLCanvasElement, 'width' | 'height'> & {
  getContext(type: '2d'): CanvasRenderingContext2D | null;
};

export type Picture = Pick<HTMLImageElement, 'src' | 'onload'>;

/** A command of the game. There is no way back: the ranking never answers. */
export interface OpenDataMessage {
  readonly command: string;
  /** Where the panel begins, in design pixels. */
  readonly top?: number;
  /** The player's level, to which others are compared. */
  readonly value?: number;
  readonly shareTickets?: unknown;
}

export interface Friend {
  readonly nickname: string;
  readonly avatarUrl: string;
  readonly KVDataList?: readonly { readonly key: string; readonly value: string }[] | null;
}

/** A friend who doesn't play yet. */
export interface PotentialFriend {
  readonly openid: string;
  readonly nickname: string;
  readonly avatarUrl: string;
}

export interface UserInfo {
  readonly nickName: string;
  readonly avatarUrl: string;
}

/** Fingers anywhere on the screen, in its own units. */
export interface TouchNotice {
  readonly changedTouches: readonly { readonly clientX: number; readonly clientY: number }[];
  readonly timeStamp: number;
}

export type TouchListener = (touch: TouchNotice) => void;

interface Answer<T> {
  success(answer: { readonly data?: readonly T[] }): void;
  fail?(): void;
}

/** All that the ranking knows of the world. Only it may read what friends have stored. */
export interface OpenDataHost {
  readonly sharedCanvas: Canvas;
  createCanvas(): Canvas;
  createImage(): Picture;
  requestAnimationFrame(run: () => void): number;
  cancelAnimationFrame(frame: number): void;
  getSystemInfoSync(): { readonly windowWidth: number; readonly windowHeight: number };

  onMessage(run: (message: OpenDataMessage) => void): void;
  getUserInfo(request: Answer<UserInfo> & { readonly openIdList: readonly string[]; readonly lang: string }): void;
  getFriendCloudStorage?(request: Answer<Friend> & { readonly keyList: readonly string[] }): void;
  getPotentialFriendList?(request: Answer<PotentialFriend>): void;
  setMessageToFriendQuery?(query: { readonly shareMessageToFriendScene: number }): void;
  shareMessageToFriend?(message: {
    readonly openId: string;
    readonly title: string;
    readonly imageUrl: string;
    readonly imageUrlId: string;
  }): void;

  onTouchStart(run: TouchListener): void;
  onTouchMove(run: TouchListener): void;
  onTouchEnd(run: TouchListener): void;
  offTouchStart(run: TouchListener): void;
  offTouchMove(run: TouchListener): void;
  offTouchEnd(run: TouchListener): void;
}
