/** What cards, their books and the garden can improve. */
export const CardBuffType = {
  ATTACK: 1,
  SPEED: 2,
  SLOWDOWN: 3,
  STUN: 4,
  CRIT: 5,
  GOLD: 6,
  FIREHYDRANT: 7,
  POPCORN: 8,
  GARDENEXP: 9,
} as const;
export type CardBuffType = (typeof CardBuffType)[keyof typeof CardBuffType];

/** Shares that are added to what the battle reckons with. */
export class Buffs {
  /** Each source says by how much it improves something. */
  readonly sources: ((type: CardBuffType) => number)[] = [];

  getAtkIncreases = (): number => this.of(CardBuffType.ATTACK);
  getAtkSpeedIncreases = (): number => this.of(CardBuffType.SPEED);
  getSlowChanceIncreases = (): number => this.of(CardBuffType.SLOWDOWN);
  getStunChanceIncreases = (): number => this.of(CardBuffType.STUN);
  getCritChanceIncreases = (): number => this.of(CardBuffType.CRIT);
  getGoldIncreases = (): number => this.of(CardBuffType.GOLD);
  getFirehydrantChanceIncreases = (): number => this.of(CardBuffType.FIREHYDRANT);
  getPopcornChanceIncreases = (): number => this.of(CardBuffType.POPCORN);
  getGardenExpIncreases = (): number => this.of(CardBuffType.GARDENEXP);

  private of(type: CardBuffType): number {
    return this.sources.reduce((sum, source) => sum + source(type), 0);
  }
}
