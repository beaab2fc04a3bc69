import type { Household } from '../../player/household';
import { RandomBetween } from '../../shell/math-utils';
import type { PlantCards } from '../cards/plant-cards';
import { GameDef } from '../shell/game-def';
import { randomSort } from '../shell/random-sort';

/** What a box is said to hold. A card's box holds coins as long as there is no garden. */
export const MysteryType = { none: 0, gold: 1, diamond: 2, plant: 3, max: 4 } as const;
export type MysteryType = (typeof MysteryType)[keyof typeof MysteryType];

/** Coins, gems or the card of a plant. */
export interface MysteryPrize {
  readonly mysteryType: MysteryType;
  readonly Reward: number;
  readonly isCard: boolean;
}

/** Three boxes, one of each kind. The player opens one. */
export class MysteryMgr {
  /** A box is open: no other one opens. */
  IsChoice = false;
  /** What was in it. */
  mysteryType: MysteryType = MysteryType.none;
  Reward = 0;

  constructor(private readonly rooms: { readonly cards: PlantCards; readonly game: Household }) {}

  /** What lies in which box is chance. */
  deal(): MysteryPrize[] {
    const { random } = this.rooms.game.engine;
    const kinds: MysteryType[] = [MysteryType.gold, MysteryType.diamond, MysteryType.plant];
    randomSort(random, kinds);
    return kinds.map((kind) => this.prizeOf(kind));
  }

  /** Only the first choice counts. */
  choose({ mysteryType, Reward }: MysteryPrize): boolean {
    if (this.IsChoice) return false;
    Object.assign(this, { IsChoice: true, mysteryType, Reward });
    return true;
  }

  private prizeOf(mysteryType: MysteryType): MysteryPrize {
    const { cards, game } = this.rooms;
    const { config, engine, gameMgr } = game;
    const { level } = gameMgr;
    const isCard = mysteryType === MysteryType.plant && level >= GameDef.Garden_Unlock_level;
    if (isCard) return { mysteryType, Reward: cards.getCardReward(), isCard };
    // The first level has no gifts of its own.
    const { Coin4 = 0, Diamond = 0 } = config.GetZombieBalanceConfigByLevel(Math.max(2, level)) ?? {};
    const luck = RandomBetween(engine.random, 85, 120) / 100;
    const Reward = mysteryType === MysteryType.diamond ? Math.floor(Diamond * luck) : Coin4 * luck;
    return { mysteryType, Reward, isCard };
  }
}
