import { Dialog } from './dialog';

/** Skills can be used from now on. */
export class UnlockNewModule extends Dialog {
  /** What is said about each. */
  readonly rows = [
    ['冰冻', '使用后可以冰冻场上僵尸8秒'],
    ['收益翻倍', '使用后，击败僵尸获得的收益翻倍，持续15秒'],
    ['射速加强', '使用后，植物射速翻倍，持续10秒'],
  ] as const;
}
