import type { CharacterRecord, PrizeRecord } from '../tables/records';
import type { Tables } from '../tables/tables';
import type { PlayerData } from './player-data';

/** The slot on which the big prize lands: the hero's, or the last one when no hero is left to win. */
export const HERO_PRIZE = 7;
const LAST_PRIZE = 8;
const BIG_FACTOR = 7;
/** Characters of this type come by checking in. */
const BY_CHECK_IN = 1;
/** A coin prize is never smaller than this, by its share of the best gun's price. */
export const leastCoins: Readonly<Record<number, number>> = { 0.2: 500, 0.5: 1000, 0.8: 1500 };

/** What a spin of the lucky wheel has won. */
export interface WheelDraw {
  readonly prize: PrizeRecord;
  readonly isBig: boolean;
  /** The hero that was won, 0 for none. */
  readonly character: number;
  readonly coins: number;
  readonly diamonds: number;
}

export const isInDiamonds = ({ type }: PrizeRecord): boolean => type === 2 || type === 4;

/** Coin prizes grow with the player's guns. */
export const prizeCoins = ({ gun }: Tables, { count }: PrizeRecord): number =>
  Math.max(leastCoins[count] ?? 0, count * gun.GetFreeCoinByCarLvMax());

/** The hero whom the next big prize brings, if one is left. */
export const nextHero = (data: PlayerData): CharacterRecord | undefined =>
  data.tables.character.getAllConfig().find(({ id, type }) => type !== BY_CHECK_IN && !data.hasCharacter(id));

/** Decides what the next spin wins. A waiting factor is used up, unless a hero comes. */
export function drawWheel(data: PlayerData): WheelDraw {
  const { tables } = data;
  const isBig = data.lotteryYesBigCnt === 0;
  const hero = isBig ? nextHero(data) : undefined;
  const prize = (isBig ? tables.prize.getConfigById(hero ? HERO_PRIZE : LAST_PRIZE) : tables.prize.getRandomPrize())!;
  if (hero) return { prize, isBig, character: hero.id, coins: 0, diamonds: 0 };
  const times = data.curRandomPrizeMul * (isBig ? BIG_FACTOR : 1);
  data.resetRandomPrizeMul();
  return {
    prize,
    isBig,
    character: 0,
    coins: isInDiamonds(prize) ? 0 : prizeCoins(tables, prize) * times,
    diamonds: isInDiamonds(prize) ? prize.count * times : 0,
  };
}
