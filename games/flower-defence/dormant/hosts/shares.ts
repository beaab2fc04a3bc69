import type { Engine } from '#engine/engine';
import type { ZkCommon } from '../../platform/zk-common';
import { type HostConfig, hostConfig } from '../platform/host-config';

/** Why the last share didn't count: the host couldn't tell, it wasn't real, or it was real and still didn't. */
export type ShareFailure = 'unsure' | 'unreal' | 'refused';

interface Pending {
  readonly ok?: () => void;
  readonly fail?: () => void;
}

/** The player is back for so long before a share is judged. */
const JUDGE_MS = 100;

/** Shares on hosts that never tell what became of them. They are judged when the player comes back. */
export class Shares {
  readonly config: HostConfig;
  shareFailType: ShareFailure = 'unsure';
  private _shareTime = 0;
  private pending: Pending = {};
  /** None was accepted or refused yet. */
  private isFirst = true;

  constructor(
    private readonly engine: Pick<Engine, 'clock' | 'random' | 'timers'>,
    private readonly common: ZkCommon,
  ) {
    this.config = hostConfig(common, engine.random);
    common.event.on('EVT_PLATFORM_ONSHOW', this, () => {
      engine.timers.after(this, JUDGE_MS, () => void this.judge(), { name: 'judge' });
    });
  }

  /** A caller without an answer leaves an earlier share to be judged. `instead` takes the host's place. */
  _share(
    serial: number,
    params: unknown = null,
    ok: Pending['ok'] = undefined,
    fail: Pending['fail'] = undefined,
    instead?: () => unknown,
  ): unknown {
    const { platform, sdk, settings } = this.common;
    this._shareTime = this.engine.clock.now();
    this.pending = { ok: ok ?? this.pending.ok, fail: fail ?? this.pending.fail };
    if (instead) return instead();
    const failed = (): void => this.settle().fail?.();
    const message = sdk.Share.commonShare({ serial, params, version: settings.version }, null, failed, this);
    // Some hosts answer by themselves.
    platform.host.shareAppMessage(message, () => this.settle().ok?.());
    return undefined;
  }

  /** Each share is judged once. */
  private settle(): Pending {
    const { pending } = this;
    this.pending = {};
    return pending;
  }

  private async judge(): Promise<void> {
    if (!this.pending.ok) return;
    const { ok, fail } = this.settle();
    const isReal = await this.common.sdk.Share.checkValidShare().catch(() => undefined);
    const isAccepted = isReal !== false && this._checkShareSuccess(isReal === true);
    if (!isAccepted) this.shareFailType = isReal === undefined ? 'unsure' : isReal ? 'refused' : 'unreal';
    if (isAccepted) ok?.();
    else fail?.();
  }

  /** Long enough away, not the first one, and some luck. */
  private _checkShareSuccess(isReal: boolean): boolean {
    const { clock, random } = this.engine;
    const { config } = this;
    const least = isReal ? config.sharetime_success_android : config.sharetime_success;
    if (clock.now() - this._shareTime < least) return false;
    const isFirst = this.isFirst && config.first_sharefail;
    this.isFirst = false;
    return !isFirst && random() > (isReal ? config.sharefail_chance_android : config.sharefail_chance);
  }
}
