import type { Household } from './household';

/** What the operators have to say. Each version pays once. */
export class NoticeMgr {
  constructor(private readonly parts: Household) {}

  get hasReward(): boolean {
    return this.parts.own.localVersion !== this.parts.policy.noticeVersion();
  }

  get showNotice(): boolean {
    const { policy } = this.parts;
    return this.hasReward && policy.noticeShow() === 1 && policy.noticeInfo() !== '';
  }

  /** Gems. */
  get reward(): number {
    return this.parts.policy.noticeReward();
  }

  get notices(): readonly string[] {
    return this.parts.policy.noticeInfo().split('<dr>');
  }

  getReward(): void {
    this.parts.own.localVersion = this.parts.policy.noticeVersion();
    this.parts.events.event('GET_MANY_GEM', { amount: this.reward, eventID: -1 });
  }
}
