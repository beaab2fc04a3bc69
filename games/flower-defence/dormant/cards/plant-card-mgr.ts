import type { CardBuffType } from '../../player/buffs';
import type { Battle } from '../../rules/battle';
import { RandomBetweenInt } from '../../shell/math-utils';
import { PlantsCardConfig } from '../../tables/records';
import type { PlantsCardRow } from '../../tables/rows';
import { addUp, type BuffEntry, shareOf } from '../garden/buff-entry';
import { GameDef } from '../shell/game-def';
import type { PlantCard, PlantCards } from './plant-cards';

/** The number in a frame's name: rare cards have the higher one. */
const rank = ({ CaseIcon }: PlantsCardRow): number => Number(CaseIcon.replace(/\D/g, ''));

/**
 * One card for each plant. Further copies and gems raise it from one star to five, and while its plant stands in the
 * garden it improves the battle. Before `init` no card is known, and none is kept.
 */
export class PlantCardMgr implements PlantCards {
  private rows: readonly PlantsCardRow[] = [];
  private attrs: readonly BuffEntry[] = [];

  constructor(
    private readonly rooms: {
      readonly cardBooks: { init(): void; check(): void };
      readonly game: Battle;
      readonly garden: { addItem(level: number): void; getEmptyBlock(): object | undefined };
    },
  ) {
    rooms.game.buffs.sources.push((type) => this.getActiveCardValueByType(type));
  }

  init(): void {
    this.rows = this.sheet;
    this.addUp();
    this.rooms.cardBooks.init();
  }

  // What there is.

  getAllCfg(): readonly PlantsCardRow[] {
    return this.rows;
  }

  getCardConfig(level: number): PlantsCardRow | undefined {
    return this.rows.find(({ Level }) => Level === level);
  }

  getCard(level: number): PlantCard | undefined {
    return this.own.find(({ id }) => id === level);
  }

  /** Also those that the player still lacks. */
  getAllCards(): PlantCard[] {
    return this.rows.map(
      ({ Level: id }) => this.getCard(id) ?? { id, count: 0, level: 1, unlock: false, active: false },
    );
  }

  getUnlockCards(): PlantCard[] {
    return this.own;
  }

  getUnlockCardsByClass(type: number): PlantCard[] {
    return this.own.filter(({ id }) => this.getCardConfig(id)?.Class === type);
  }

  /** Those in the garden come first, then rare ones. */
  sortCards(cards: PlantCard[]): PlantCard[] {
    return cards.sort((a, b) => {
      if (a.active !== b.active) return Number(b.active) - Number(a.active);
      const [first, second] = [this.getCardConfig(a.id), this.getCardConfig(b.id)];
      return first && second ? rank(second) - rank(first) || a.id - b.id : 0;
    });
  }

  // How cards come, and how they grow.

  /** Any below the player's best plant, so never the last. */
  getCardReward(): number {
    const best = this.rooms.game.player.GetMaxUnlockPlantLevel();
    return RandomBetweenInt(this.rooms.game.engine.random, 1, Math.min(best, this.sheet.length));
  }

  getCardRewardList(count = 1): number[] {
    return Array.from({ length: count }, () => {
      const { engine, player } = this.rooms.game;
      return RandomBetweenInt(engine.random, 1, player.GetMaxUnlockPlantLevel());
    });
  }

  addCard(level: number, copies = 1): void {
    const card = this.getCard(level);
    if (card) card.count += copies;
    else if (this.getCardConfig(level)) {
      this.own.push({ id: level, count: Math.max(0, copies - 1), level: 1, unlock: true, active: false });
      this.rooms.garden.addItem(level);
      this.rooms.game.events.event('ON_CARD_BOOK_UPDATE');
      this.rooms.cardBooks.check();
    }
    this.changed(level);
  }

  resetCardCount(level: number, count: number): void {
    const card = this.getCard(level);
    if (!card) return;
    card.count = count;
    this.changed(level);
  }

  levelUp(level: number): void {
    const card = this.getCard(level);
    if (!card || !this.canLevelUp(card)) return;
    const { Diamond, StarNumber } = this.getCardConfig(level)!;
    const star = card.level - 1;
    card.count -= StarNumber[star]!;
    card.level += 1;
    if (card.active) this.addUp();
    this.rooms.game.player.Gem -= Diamond[star]!;
    this.changed(level);
  }

  /** One of them could have another star now. */
  hasRedPoint(cards: readonly PlantCard[]): boolean {
    return cards.some((card) => this.canLevelUp(card));
  }

  onClickCard(level: number): void {
    this.rooms.game.windows.showWindow('WinCardLevelUp', level);
  }

  // What those in the garden give.

  canPutPlant(): boolean {
    return this.rooms.garden.getEmptyBlock() !== undefined && this.own.some(({ active }) => !active);
  }

  /** Its plant was put into the garden, or taken out. */
  changeCardActive(level: number, isActive = false): void {
    const card = this.getCard(level);
    if (!card || card.active === isActive) return;
    card.active = isActive;
    this.addUp();
  }

  getActiveCardAttrs(): readonly BuffEntry[] {
    return this.attrs;
  }

  getActiveCardValueByType(type: CardBuffType): number {
    return shareOf(this.attrs, type);
  }

  private canLevelUp({ count, id, level }: PlantCard): boolean {
    const row = this.getCardConfig(id);
    if (!row || level >= GameDef.CardMax) return false;
    return count >= row.StarNumber[level - 1]! && this.rooms.game.player.Gem >= row.Diamond[level - 1]!;
  }

  private addUp(): void {
    const active = this.own.filter((card) => card.active);
    this.attrs = addUp(
      active.flatMap(({ id, level }) => {
        const row = this.getCardConfig(id);
        return row ? [{ key: row.Buff as CardBuffType, value: row.Multiple[level - 1]! }] : [];
      }),
    );
  }

  private changed(id: number): void {
    this.rooms.game.events.event('ON_CARD_UPDATE', { id });
    this.rooms.game.gameMgr.SaveData();
  }

  private get sheet(): readonly PlantsCardRow[] {
    return this.rooms.game.config.GetDataList(PlantsCardConfig);
  }

  private get own(): PlantCard[] {
    return this.rooms.game.own.plantCards;
  }
}
