import type { Money } from '#kit/testing/shown';
import type { GunMerge } from '../gun-merge';
import { numberToString } from '../shell/number-text';
import type { Reward } from '../shell/reward';

/** Coins and diamonds. */
export function purses({ playerData }: GunMerge): Money[] {
  // The reward of one video may take the place of another's; what else is owed grows.
  const owed = (money: 'coins' | 'diamonds') => () =>
    playerData.owed.all.map(
      ({ kind, what }: { kind: string; what: Reward }) => [kind === 'video' ? what : kind, what[money] ?? 0] as const,
    );
  const text = (change: number): string => numberToString(Math.abs(change));
  return [
    { icon: /coin/, has: () => playerData.coinNum, owed: owed('coins'), text },
    { icon: /diamond/, has: () => playerData.diamondNum, owed: owed('diamonds'), text },
  ];
}
