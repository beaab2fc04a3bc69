import type { PlayerDataVO } from '../../player/player-data';
import type { PlantsCardRow } from '../../tables/rows';
import type { BuffEntry } from '../garden/buff-entry';

export type PlantCard = PlayerDataVO['plantCards'][number];

/** What others ask of the player's cards. */
export interface PlantCards {
  /** The cards are dealt from now on. */
  init(): void;
  /** A plant whose card is a prize. */
  getCardReward(): number;
  addCard(level: number, copies?: number): void;
  /** One star more. */
  levelUp(level: number): void;
  getAllCfg(): readonly PlantsCardRow[];
  getCardConfig(level: number): PlantsCardRow | undefined;
  getCard(level: number): PlantCard | undefined;
  getUnlockCards(): PlantCard[];
  getUnlockCardsByClass(type: number): PlantCard[];
  sortCards(cards: PlantCard[]): PlantCard[];
  getActiveCardAttrs(): readonly BuffEntry[];
  hasRedPoint(cards: readonly PlantCard[]): boolean;
  canPutPlant(): boolean;
  onClickCard(level: number): void;
}
