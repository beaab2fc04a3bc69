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
export function cardBooks(rooms: { readonly cards: PlantCards; readonly game: Battle }) {
  const { buffs, config, events, gameMgr, notice } = rooms.game;
  const own = (): PlayerDataVO['plantCardBooks'] => rooms.game.own.plantCardBooks;
  let rows: readonly PlantsBookRow[] = [];
  let attrs: readonly BuffEntry[] = [];

  const entry = (id: number) => own().find((book) => book.id === id);
  const getBookCfg = (id: number): PlantsBookRow | undefined => rows.find(({ ID }) => ID === id);
  const getBookActive = (id: number): BookState => {
    const book = entry(id);
    if (!book) return BookState.Incomplete;
    return book.active ? BookState.Claimed : BookState.Complete;
  };
  const addClaimed = (): void => {
    const claimed = rows.filter(({ ID }) => entry(ID)?.active);
    attrs = addUp(claimed.map(({ Buff, Multiple }) => ({ key: Buff as CardBuffType, value: Multiple })));
  };
  /** A card has come: some sets may be complete now. */
  const check = (): void => {
    const complete = rows.filter(
      ({ ID, PlantsLevel }) => !entry(ID) && PlantsLevel.every((level) => rooms.cards.getCard(level)),
    );
    if (complete.length === 0) return;
    own().push(...complete.map(({ ID: id }) => ({ id, active: false })));
    gameMgr.SaveData();
    events.event('ON_CARD_BOOK_UPDATE');
  };
  const getActiveBookValueByType = (type: CardBuffType): number => (gameMgr.isUnlockGarden ? shareOf(attrs, type) : 0);
  buffs.sources.push(getActiveBookValueByType);

  return {
    /** Sets that were completed before they existed count, too. */
    init(): void {
      rows = config.GetDataList(PlantsBookConfig);
      addClaimed();
      check();
    },
    check,
    getHandbookCfgs: () => rows,
    getBookCfg,
    /** What can be claimed comes first, and what was claimed last. */
    getSortBooks: () => [...rows].sort((a, b) => getBookActive(a.ID) - getBookActive(b.ID) || a.ID - b.ID),
    getBookActive,
    hasBookReward: () => own().some(({ active }) => !active),
    /** The caller has seen that all its cards are there. */
    bookActive(id: number): void {
      const book = entry(id);
      if (!getBookCfg(id) || book?.active) {
        notice.show('奖励已领取');
        return;
      }
      if (book) book.active = true;
      else own().push({ id, active: true });
      addClaimed();
      gameMgr.SaveData();
      events.event('ON_CARD_BOOK_UPDATE');
    },
    getActiveBookAttrs: () => attrs,
    getActiveBookValueByType,
  };
}
export type CardBooks = ReturnType<typeof cardBooks>;
