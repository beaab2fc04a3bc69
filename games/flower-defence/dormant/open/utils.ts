import type { Def } from './def';
import type { Friend, PotentialFriend } from './host';

interface Score {
  readonly wxgame?: { readonly level?: number };
}

/** One player in the ranking. */
export interface RankEntry {
  readonly score: Score;
  readonly nick: string;
  readonly src: string;
  /** From 1. */
  rank: number;
  /** Only the player's own entry has it. */
  me?: true;
}

export const levelOf = ({ score }: RankEntry): number => Number(score.wxgame?.level) || 0;
export const levelText = (entry: RankEntry): string => `第${levelOf(entry)}关`;

/** What a player has stored, or nothing if it can't be read. */
function scoreIn(text: string): Score | null {
  try {
    const score: unknown = JSON.parse(text);
    return typeof score === 'object' ? score : null;
  } catch {
    return null;
  }
}

/** Friends, as their host tells of them and as the ranking shows them. */
export class Utils {
  /** The player's entry, from the last sorting. */
  private mine: RankEntry | undefined;

  constructor(private readonly def: Def) {}

  loadCloudData(keyList: readonly string[], success: (friends: readonly Friend[]) => void, fail?: () => void): void {
    const { host } = this.def;
    if (!host.getFriendCloudStorage) success([]);
    else host.getFriendCloudStorage({ keyList, success: ({ data }) => success(data ?? []), fail: () => fail?.() });
  }

  loadGuessData(success: (friends: readonly PotentialFriend[]) => void, fail?: () => void): void {
    const { host } = this.def;
    if (host.getPotentialFriendList) {
      host.getPotentialFriendList({ success: ({ data }) => success(data ?? []), fail: () => fail?.() });
    } else {
      console.log('不存在方法：getPotentialFriendList');
      success([]);
    }
  }

  /** The highest level first. Equal levels keep the host's order. */
  getSortedListData(friends: readonly Friend[] | undefined, key: string): RankEntry[] {
    const { avatarUrl, nickName } = this.def.myUserInfo;
    const entries: RankEntry[] = [];
    for (const { nickname, avatarUrl: src, KVDataList } of friends ?? []) {
      for (const pair of KVDataList ?? []) {
        const score = pair.key === key && scoreIn(pair.value);
        if (score) entries.push({ score, nick: nickname, src, rank: 0 });
      }
    }
    entries.sort((a, b) => levelOf(b) - levelOf(a));
    this.mine = undefined;
    for (const [position, entry] of entries.entries()) {
      entry.rank = position + 1;
      if (entry.nick !== nickName || entry.src !== avatarUrl) continue;
      entry.me = true;
      this.mine = entry;
    }
    return entries;
  }

  getMyData(entries: readonly RankEntry[]): RankEntry | undefined {
    return entries.find(({ me }) => me);
  }

  /** The best of all above this level, not the nearest. */
  getBeyondData(level: number, entries: readonly RankEntry[]): RankEntry | undefined {
    return entries.find((entry) => !entry.me && levelOf(entry) > level);
  }

  /** The player between two neighbours: always three, if there are so many. */
  getRecordsListData(friends: readonly Friend[], key: string): RankEntry[] {
    const entries = this.getSortedListData(friends, key);
    if (!this.mine) return [];
    const first = Math.max(0, Math.min(this.mine.rank - 2, entries.length - 3));
    return entries.slice(first, first + 3);
  }
}
