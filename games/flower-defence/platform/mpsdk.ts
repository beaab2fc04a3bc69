/** What operators set from afar, as texts and numbers. Without it every question has an answer of its own. */
export type PlatformConfig = Readonly<Record<string, string | number | boolean | null | undefined>>;

/** How the game was entered. */
export interface LaunchOptions {
  readonly scene?: number;
  readonly query?: { readonly userid?: string; readonly invite?: string };
}

/** What is reported: a number and up to two short texts. */
export type Report = readonly [id: number, first: string | null, second: string | null];

/** Reports are kept for tests and developers. */
const MOST_REPORTS = 200;

/** The services of a mini-game host. The box has none: reports stay in memory, and all else is refused. */
export class Mpsdk {
  readonly reports: Report[] = [];

  readonly Report = {
    reportLogin: (..._: unknown[]): void => {},
    reportEvent: (...report: Report): void => {
      this.reports.push(report);
      if (this.reports.length > MOST_REPORTS) this.reports.shift();
    },
    reportVideoTimeEvent: (): void => {},
  };

  readonly Account = {
    getLastShareTime: (): Promise<number> => refuse(),
    getAccountSafe: (): Promise<{ lastLoginTime: number }> => refuse(),
  };

  readonly SNS = {
    inviteAccept: (..._: unknown[]): void => {},
    inviteResultList: async (_kind: number): Promise<{ friends: unknown[]; openId: string[] } | null> => null,
    rankUpload: (..._: unknown[]): void => {},
  };

  readonly Share = {
    commonShare: (
      request: { serial: number; params: unknown; version?: string; image?: string },
      _done: null,
      _failed: (() => void) | null,
      _caller: object,
    ): object => request,
    checkValidShare: (): Promise<boolean> => refuse(),
  };

  readonly Hack = {
    isStrongFission: (): boolean => false,
    checkShareCityLimit: (_: PlatformConfig): boolean => false,
    checkCityLimit: (_: PlatformConfig, _key: string): boolean => false,
  };

  readonly Env = { showLog: false };

  init(_gameid: number, _gamePath: string, _options: LaunchOptions | null): Promise<string> {
    return refuse();
  }

  getOpenLevel(_version: string, _gameid: number): Promise<PlatformConfig> {
    return refuse();
  }
}

const refuse = <T>(): Promise<T> => Promise.reject(new Error('There is no such service'));
