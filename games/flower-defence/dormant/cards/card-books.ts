import type { CardBuffType } from '../../player/buffs';
import type { PlayerDataVO } from '../../player/player-data';
import type { Battle } from '../../rules/battle';
import { addUp, type BuffEntry, shareOf } from '../garden/buff-entry';
import { PlantsBookConfig } from '../tables/records';
import type { PlantsBookRow } from '../tables/rows';
import type { PlantCards } from './plant-cards';

/** How far the player is with a set. */
export const BookState = { Complete: 0, Incomplete: 1, Claimed: 2 } as const;
export type BookState = (typeof BookState)[keyof typeof BookState];

/** Sets of cards. A full set can be claimed, and from then on it improves the battle. */
export class CardBooks {
  private rows: readonly PlantsBookRow[] = [];
  private attrs: readonly BuffEntry[] = [];

  constructor(private readonly rooms: { readonly cards: PlantCards; readonly game: Battle }) {
    rooms.game.buffs.sources.push((type) => this.getActiveBookValueByType(type));
  }

  /** Sets that were completed before they existed count, too. */
  init(): void {
    this.rows = this.rooms.game.config.GetDataList(PlantsBookConfig);
    this.addUp();
    this.check();
  }

  getHandbookCfgs(): readonly PlantsBookRow[] {
    return this.rows;
  }

  getBookCfg(id: number): PlantsBookRow | undefined {
    return this.rows.find(({ ID }) => ID === id);
  }

  /** What can be claimed comes first, and what was claimed last. */
  getSortBooks(): PlantsBookRow[] {
    return [...this.rows].sort((a, b) => this.getBookActive(a.ID) - this.getBookActive(b.ID) || a.ID - b.ID);
  }

  getBookActive(id: number): BookState {
    const book = this.entry(id);
    if (!book) return BookState.Incomplete;
    return book.active ? BookState.Claimed : BookState.Complete;
  }

  hasBookReward(): boolean {
    return this.own.some(({ active }) => !active);
  }

  /** A card has come: some sets may be complete now. */
  check(): void {
    const { cards, game } = this.rooms;
    const complete = this.rows.filter(
      ({ ID, PlantsLevel }) => !this.entry(ID) && PlantsLevel.every((level) => cards.getCard(level)),
    );
    if (complete.length === 0) return;
    this.own.push(...complete.map(({ ID: id }) => ({ id, active: false })));
    game.gameMgr.SaveData();
    game.events.event('ON_CARD_BOOK_UPDATE');
  }

  /** The caller has seen that all its cards are there. */
  bookActive(id: number): void {
    const { events, gameMgr, notice } = this.rooms.game;
    const book = this.entry(id);
    if (!this.getBookCfg(id) || book?.active) {
      notice.show('奖励已领取');
      return;
    }
    if (book) book.active = true;
    else this.own.push({ id, active: true });
    this.addUp();
    gameMgr.SaveData();
    events.event('ON_CARD_BOOK_UPDATE');
  }

  getActiveBookAttrs(): readonly BuffEntry[] {
    return this.attrs;
  }

  getActiveBookValueByType(type: CardBuffType): number {
    return this.rooms.game.gameMgr.isUnlockGarden ? shareOf(this.attrs, type) : 0;
  }

  private addUp(): void {
    const claimed = this.rows.filter(({ ID }) => this.entry(ID)?.active);
    this.attrs = addUp(claimed.map(({ Buff, Multiple }) => ({ key: Buff as CardBuffType, value: Multiple })));
  }

  private entry(id: number): PlayerDataVO['plantCardBooks'][number] | undefined {
    return this.own.find((book) => book.id === id);
  }

  private get own(): PlayerDataVO['plantCardBooks'] {
    return this.rooms.game.own.plantCardBooks;
  }
}
