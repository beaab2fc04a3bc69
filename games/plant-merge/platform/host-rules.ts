import type { Feature } from './app-cfg';

/** What hosts with operators, friends and servers decide and hear. A page of its own has none of them. */
export interface HostRules {
  /** Its server's address. */
  readonly server: string;
  /** Whether an offer costs a video; undefined leaves it to the game. */
  costsVideo(feature: Feature): boolean | undefined;
  /** The player shares the game. */
  share(): void;
  /** The player has subscribed to the host's messages. */
  subscribed(): void;
}

export const noHost: HostRules = { server: '', costsVideo: () => undefined, share() {}, subscribed() {} };
