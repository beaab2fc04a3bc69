/*
 * Compares the configured version of the notice with the one in the player's data. While they
 * differ the reward waits, and the notice shows if it is switched on and has text.
 */
import type { Household } from './household';

/** What the operators have to say. Each version pays once. */
export class NoticeMgr {
  constructor(private readonly parts: Pick<Household, 'common' | 'events' | 'own'>) {}

  get hasReward(): boolean {
    return this.parts.own.localVersion !== this.version;
  }

  get showNotice(): boolean {
    return this.hasReward && this.config.number('noticeShow', 0) === 1 && this.config.text('noticeInfo') !== '';
  }

  /** Gems. */
  get reward(): number {
    return this.config.number('noticeReward', 100);
  }

  get notices(): readonly string[] {
    return this.config.text('noticeInfo').split('<dr>');
  }

  /**
   * Does not ask hasReward, so callers must. The version is set first, so that the save which the
   * gems bring about holds it too. An eventID of -1 keeps them out of the reports.
   */
  getReward(): void {
    this.parts.own.localVersion = this.version;
    this.parts.events.event('GET_MANY_GEM', { amount: this.reward, eventID: -1 });
  }

  get version(): string {
    return this.config.text('noticeVersion', '0.0.1');
  }

  private get config() {
    return this.parts.common.config;
  }
}
