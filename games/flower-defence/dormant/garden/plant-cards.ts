/*
 * Describes what the garden needs from the player's cards, and supplies a deck that holds none.
 * Code that is given `noCards` can call it like a full deck, with no check for a missing one: its
 * actions do nothing, its lists are empty, a card's row is undefined and yes-or-no questions get
 * false.
 */
import type { PlayerDataVO } from '../../player/player-data';
import type { PlantsCardRow } from '../../tables/rows';
import type { BuffEntry } from './garden-mgr';

export type PlantCard = PlayerDataVO['plantCards'][number];

/** What the garden asks of the player's cards. */
export interface PlantCards {
  readonly shopInit: boolean;
  initShop(): void;
  addCard(level: number, count?: number): void;
  getAllCfg(): readonly PlantsCardRow[];
  getCardConfig(level: number): PlantsCardRow | undefined;
  getUnlockCards(): PlantCard[];
  getUnlockCardsByClass(type: number): PlantCard[] | undefined;
  sortCards(cards: PlantCard[]): PlantCard[];
  getActiveCardAttrs(): readonly BuffEntry[];
  hasRedPoint(cards: readonly PlantCard[]): boolean;
  canPutPlant(): boolean;
  hasBookReward(): boolean;
  onClickCard(level: number): void;
}

/** Until somebody deals them there are none. */
export const noCards: PlantCards = {
  shopInit: false,
  initShop() {},
  addCard() {},
  getAllCfg: () => [],
  getCardConfig: () => undefined,
  getUnlockCards: () => [],
  getUnlockCardsByClass: () => [],
  // Hands back the caller's own array, not a copy.
  sortCards: (cards) => cards,
  getActiveCardAttrs: () => [],
  hasRedPoint: () => false,
  canPutPlant: () => false,
  hasBookReward: () => false,
  onClickCard() {},
};
