import type { Payments } from '#kit/record/debts';
import type { VideoRequest } from '#kit/videos/videos';
import type { RewardFlight } from '../shell/events';
import { ReportDef } from '../shell/report-def';
import type { Household } from './household';
import type { Owings, Prize } from './owed';

export type { Prize } from './owed';

/** Where on the stage its icons start. */
export interface Starts {
  readonly coins?: RewardFlight['point'];
  readonly gems?: RewardFlight['point'];
}

const currencies = ['coins', 'gems', 'yuan'] as const;

const each = (amount: (currency: (typeof currencies)[number]) => number): Prize =>
  Object.fromEntries(currencies.map((currency) => [currency, amount(currency)]));

export const times = (factor: number, prize: Prize): Prize => each((currency) => factor * (prize[currency] ?? 0));

const isNothing = (prize: Prize): boolean => currencies.every((currency) => !prize[currency]);

export interface RewardPlan {
  /** Why there are gems, for the reports. */
  readonly reason?: number;
  /** What comes back by itself when the player leaves isn't owed. */
  readonly isOwed?: boolean;
  /** Told when the player has taken it, in whatever way. */
  taken?(): void;
}

export interface VideoPlan {
  readonly from?: () => Starts;
  /** Where it isn't that of the plain reward. */
  readonly reason?: number;
  /** Told after the payment. */
  paid?(): void;
}

/**
 * Something that the player has won, and may take plainly or take more of for a video. However many of these ways are
 * taken, and however late a video ends: together they pay as much as the best of them. Until then it is owed.
 */
export class Reward {
  private given: Prize = {};
  private readonly settle: () => boolean;
  private readonly requests = new Map<unknown, VideoRequest>();
  /** It was taken, or the player didn't want it. */
  isOver = false;

  constructor(
    private readonly parts: Household,
    readonly prize: Prize,
    private readonly plan: RewardPlan = {},
  ) {
    const { isOwed = !isNothing(prize) } = plan;
    this.settle = isOwed ? parts.owed.owe('prize', prize) : () => true;
  }

  /** Pays it plainly, or what a better way gives beyond what was paid before. */
  take(prize = this.prize, from?: Starts, reason = this.plan.reason): void {
    const { given, plan } = this;
    const isFirst = Object.keys(given).length === 0;
    const more = each((currency) => Math.max(0, (prize[currency] ?? 0) - (given[currency] ?? 0)));
    this.isOver = true;
    this.given = each((currency) => (given[currency] ?? 0) + (more[currency] ?? 0));
    give(this.parts, more, from, reason);
    this.settle();
    if (isFirst) plan.taken?.();
  }

  /** The player leaves it. A video that was asked for before still pays. */
  refuse(): void {
    this.isOver = true;
    this.settle();
  }

  /** The request for a video that pays this prize. Asked twice for the same, it gives the same. */
  video(key: unknown, prize: Prize, { from, paid, reason }: VideoPlan = {}): VideoRequest {
    const known = this.requests.get(key);
    if (known) return known;
    const request = {
      pay: () => {
        this.take(prize, from?.(), reason);
        paid?.();
      },
    };
    this.requests.set(key, request);
    return request;
  }
}

/** Books a prize, and lets its icons fly. */
export function give(
  { common, events, player }: Household,
  { coins, gems, yuan }: Prize,
  from: Starts = {},
  reason = -1,
): void {
  if (coins) events.event('GET_MANY_COIN', { amount: coins, point: from.coins });
  if (gems) events.event('GET_MANY_GEM', { amount: gems, point: from.gems });
  if (yuan) events.event('GET_REDPACKET', yuan);
  const amount = gems || coins;
  if (reason > -1 && amount) common.mpsdk.reportEvent(ReportDef.GEM_ADD, `${reason}`, `${amount}_${player.Gem}`);
}

/** At the start: all that the last visit left open. */
export function payWhatIsOwed(parts: Household, deliveries: { restore(level: number, pot: number): void }): void {
  const payments: Partial<Payments<Owings>> = {
    prize: (prize) => give(parts, prize),
    coin: (coins) => give(parts, { coins }),
    gem: (gems) => give(parts, { gems }),
    plant: ({ level, pot }) => deliveries.restore(level, pot),
  };
  parts.owed.payAll(payments, parts.engine.log);
}
