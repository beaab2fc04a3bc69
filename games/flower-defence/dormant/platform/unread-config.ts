/*
 * Turns raw settings, numbers and comma-separated texts, into flags, lists and pairs. Nothing is
 * cached, so each read asks the config again under its key. Missing or malformed values mostly end
 * in a default given here.
 */
import type { Random } from '#engine/seams/random';
import type { zk_common_config } from '../../platform/zk-common-config';
import { getRDFromStr_1 } from '../../shell/math-utils';

/** Settings from afar that no code reads. */
export class UnreadConfig {
  constructor(
    private readonly config: zk_common_config,
    private readonly random: Random,
  ) {}

  get AdChange(): number {
    const value = this.config.number('AdChange', 2);
    // Zero, a negative number and NaN all fail this test and give 2.
    return value > 0 ? value : 2;
  }

  get csrewards_energy(): number {
    return this.config.number('csrewards_energy', 0);
  }

  get NotShowAppId(): string[] {
    return this.config.text('NotShowAppId').split(',');
  }

  get Adshow(): boolean {
    return this.config.number('Adshow', 1) === 1;
  }

  get shareFailToastTips(): string | null {
    const { config } = this;
    // Unless both flags hold, the answer is an empty text and no random draw is used up.
    if (!config.safe || !config.isStrongFission) return '';
    return getRDFromStr_1(this.random, config.text('shareFailToastTips', '分享失败，请分享到不同群'));
  }

  get gm_state(): number {
    return this.config.number('gm_state', 0);
  }

  get gm_whitelist(): string[] {
    return this.config.text('gm_whitelist').split(',');
  }

  /** Whether this player may open the developers' panel. */
  gm_open(openid: string | null): boolean {
    // A null openid is refused before any setting is read.
    return openid !== null && this.gm_state !== 0 && this.gm_whitelist.includes(openid);
  }

  get interstitialAdConfig(): readonly [number, number] {
    return this.pair('interstitialAdConfig', [12, 60]);
  }

  get bannerAdConfig(): readonly [number, number] {
    return this.pair('bannerAdConfig', [2, 60]);
  }

  getGameFuncOpen(id: number): number {
    const pairs = this.config
      .text('gamefuncopen')
      .split(',')
      .map((pair) => pair.split(':').map(Number));
    // With '5:0,7', id 5 gives 0, because ?? keeps a zero. Id 7 has no value, so it is skipped and
    // gives 1, as an unlisted id does.
    return pairs.find(([func, value]) => func === id && value !== undefined)?.[1] ?? 1;
  }

  getJumpType(): string[] {
    // Splitting an empty text would give a list with one empty entry, hence the check.
    const types = this.config.text('jumptypeon');
    return types ? types.split(',') : [];
  }

  private pair(key: string, fallback: readonly [number, number]): readonly [number, number] {
    // Exactly two entries are accepted: '12,60' gives [12, 60], while '12' and '1,2,3' give the
    // fallback.
    const [a, b, more] = this.config.text(key).split(',').map(Number);
    return a !== undefined && b !== undefined && more === undefined ? [a, b] : fallback;
  }
}
