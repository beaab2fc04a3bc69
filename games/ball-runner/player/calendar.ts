import type { WallClock } from '#engine/seams/wall-clock';
import { GameConfig } from '../shell/game-define';
import { presentTime } from '../shell/number-texts';
import type { StorageData } from './storage-data';

/** What grows back by the hour, and what each day counts anew. */
export class Calendar {
  constructor(
    private readonly record: StorageData,
    private readonly clock: WallClock,
  ) {}

  get signInIsDue(): boolean {
    return !this.isToday(this.record.signLastTimes);
  }

  /** The online gifts ripen from now on. On a new day they begin with the first one. */
  start(): void {
    const { record, clock } = this;
    if (this.isNewDay) record.loginId = 0;
    record.loginTime = clock.now();
    if (!this.isToday(record.fakerTime)) {
      record.fakerCount = 0;
      record.fakerTime = presentTime(clock.now());
    }
  }

  /** Whether the last start was on another day. */
  get isNewDay(): boolean {
    return !this.isToday(presentTime(this.record.loginTime));
  }

  /** Tickets, and the videos that stand in for them. */
  refill(): void {
    const { record, clock } = this;
    if (!this.isToday(presentTime(record.lastTicketVideso))) {
      record.ticketVideos = 0;
      record.lastTicketVideso = clock.now();
    }
    this.refillTickets();
  }

  /** One ticket for each whole period. What is left of a period goes on counting, unless all tickets are there. */
  private refillTickets(): void {
    const { record } = this;
    const now = this.clock.now();
    // The clock was set back.
    if (record.lastTicketTime > now) record.lastTicketTime = now;
    const grown = Math.floor((now - record.lastTicketTime) / GameConfig.ticketTimes);
    if (grown === 0) return;
    record.diamondTickets = Math.max(0, record.diamondTickets) + grown;
    const full = record.diamondTickets === GameConfig.MaxTickets;
    record.lastTicketTime = full ? now : record.lastTicketTime + grown * GameConfig.ticketTimes;
  }

  private isToday(day: string): boolean {
    return day === presentTime(this.clock.now());
  }
}
