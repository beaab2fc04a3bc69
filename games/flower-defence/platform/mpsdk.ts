import type { PlatformConfig } from './zk-common-config';

/** What is reported: a number and up to two short texts. */
export type Report = readonly [id: number, first: string | null, second: string | null];

/** Reports that are kept for whoever looks. */
const MOST_REPORTS = 200;

/** The services of a mini-game host. Nobody runs them for the box: reports stay in memory, and all else is refused. */
export class Mpsdk {
  readonly reports: Report[] = [];

  readonly Report = {
    reportLogin: (): void => {},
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
    inviteAccept: (): void => {},
    inviteResultList: async (): Promise<{ friends: unknown[]; openId: string[] } | null> => null,
    rankUpload: (): void => {},
  };

  readonly Share = {
    commonShare: (request: { serial: number; params: unknown; version: string }): object => request,
    checkValidShare: (): Promise<boolean> => refuse(),
  };

  readonly Hack = {
    isStrongFission: (): boolean => false,
    checkShareCityLimit: (_: PlatformConfig): boolean => false,
    checkCityLimit: (_: PlatformConfig, _key: string): boolean => false,
  };

  readonly Env = { showLog: false };

  init(): Promise<string> {
    return refuse();
  }

  getOpenLevel(_version: string, _gameid: number): Promise<PlatformConfig> {
    return refuse();
  }
}

const refuse = <T>(): Promise<T> => Promise.reject(new Error('Nobody runs this service'));
