/*
 * Logs the player in with the host's services and passes on what they answer as events of the
 * platform library. _init comes first: it notes the start time that all reported durations count
 * from, and asks for the configuration. _initWithAccount then sets the id, handles an invitation
 * and ends in _initAccount, which announces the account. Answers arrive later as promises, and a
 * refused one leaves the defaults or earlier values in place.
 */
import type { Engine } from '#engine/engine';
import type { PlatformSettings } from '../shell/platform';
import type { LaunchOptions, Mpsdk } from './mpsdk';
import type { zk_common_config } from './zk-common-config';
import { zk_common_def } from './zk-common-def';
import type { zk_common_event } from './zk-common-event';
import type { zk_common_servertime } from './zk-common-servertime';

interface Account {
  readonly openid: string;
  readonly unionid: string;
  readonly createTime?: number;
  readonly lastLoginTime?: number;
}

/** The services, and what they are told. */
interface Needs {
  readonly config: zk_common_config;
  readonly event: zk_common_event;
  readonly sdk: Mpsdk;
  readonly servertime: zk_common_servertime;
  readonly settings: PlatformSettings;
  readonly platform: {
    readonly host: { syncOpenid(openid: string): void };
    getLaunchOptionsSync(): LaunchOptions | null;
  };
}

/** The player's account, invitations and reports, through the host's services. */
export class zk_common_mpsdk {
  account: Account | undefined;
  friendlist: unknown[] = [];
  friendOpenidlist: string[] = [];
  private _openid: string | undefined;
  private startedAt = 0;
  private invitesAskedAt = 0;

  constructor(
    private readonly common: Needs,
    private readonly engine: Pick<Engine, 'clock' | 'log' | 'timers'>,
  ) {}

  get openid(): string | null {
    // The id given at login wins over the account's; null until there is either.
    return this._openid ?? this.account?.openid ?? null;
  }

  get newPlayer(): boolean {
    const { account } = this;
    if (zk_common_def.DEBUG_NEWPLAYER) return true;
    // False before there is an account. The one made by _initAccount has no last login, so it
    // counts as new.
    return account !== undefined && (!account.lastLoginTime || account.lastLoginTime === account.createTime);
  }

  _init(): void {
    const { config, sdk, settings } = this.common;
    this.startedAt = this.engine.clock.now();
    // Either way one report follows, '1' or '0', with the milliseconds since the start. After a
    // refusal no configuration is set, so the fallbacks in config go on answering.
    sdk.getOpenLevel(settings.version, config.gameid).then(
      (platformConfig) => {
        config._setPlatformConfig(platformConfig);
        this.reportEvent(zk_common_def.REPORT_PLATFORMCONFIG_OK, '1', this.elapsed);
      },
      () => this.reportEvent(zk_common_def.REPORT_PLATFORMCONFIG_OK, '0', this.elapsed),
    );
  }

  /** A login whose ids are known already. */
  _initWithAccount(openid: string): void {
    const { platform, sdk } = this.common;
    // Must be set before invateAccept, which compares the inviter with it.
    this._openid = openid;
    platform.host.syncOpenid(openid);
    sdk.Report.reportLogin(0, 0, 0);
    this.invateAccept(platform.getLaunchOptionsSync());
    if (zk_common_def.INVAITE_UPDATE) this.engine.timers.every(this, 1000, () => this.updateInvateList());
    this.reportEvent(zk_common_def.REPORT_MPSDKINIT, '1', this.elapsed);
    this._initAccount(openid);
  }

  _initAccount(openid: string): void {
    const { event, sdk } = this.common;
    // Set before the event below, since listeners may read the account at once.
    this.account = { openid, unionid: openid };
    // The answer comes after EVT_MPSDK_ACCOUNT_OK, even if the promise is already settled. If it
    // is refused, no time is announced.
    sdk.Account.getLastShareTime().then(
      (time) => event.event('EVT_MPSDK_LASTTRUESHARETM_OK', time),
      () => {},
    );
    event.event('EVT_MPSDK_ACCOUNT_OK');
    this.reportEvent(zk_common_def.REPORT_ACCOUNT_OK, '1', this.elapsed);
  }

  reportEvent(id: number, first: string | null = null, second: string | null = null): void {
    this.common.sdk.Report.reportEvent(id, first, second);
  }

  /** A player's own invitation doesn't count. */
  invateAccept(options: LaunchOptions | null): void {
    const { userid, invite } = options?.query ?? {};
    if (!userid || !invite || userid === this._openid) return;
    const { sdk, servertime } = this.common;
    // The invite x becomes %7B%22invite%22%3A%22x%22%7D, and the server's time is added after an
    // underscore once the account has been fetched.
    const invitation = encodeURIComponent(JSON.stringify({ invite }));
    sdk.Account.getAccountSafe().then(
      ({ lastLoginTime }) =>
        sdk.SNS.inviteAccept(userid, `${invitation}_${servertime.now}`, 1, lastLoginTime, zk_common_def.INVAITE_EXTEND),
      (error) => this.engine.log.note(`The invitation wasn't accepted: ${error}`),
    );
  }

  async updateInvateList(): Promise<void> {
    const { now } = this.common.servertime;
    // The timer calls each second, but only one call in two minutes gets through.
    if (now - this.invitesAskedAt < zk_common_def.INVAITE_UPDATE_TIMER) return;
    // Noted before the answer is awaited, so that later calls don't ask again meanwhile. An empty
    // answer keeps the old lists until the next turn.
    this.invitesAskedAt = now;
    const result = await this.common.sdk.SNS.inviteResultList(1);
    if (!result) return;
    this.friendlist = result.friends;
    this.friendOpenidlist = result.openId;
  }

  rankUpload(name: string, value: string, extra: string): void {
    this.common.sdk.SNS.rankUpload(name, value, extra);
  }

  /** Since the start, for reports. */
  get elapsed(): string {
    return `${this.engine.clock.now() - this.startedAt}`;
  }
}
