import type { GameManager } from './game-manager';

/** What an entry of the offer is: a gun by its level or a character by its id. 0: no entry. */
type TryType = 0 | 1 | 2;
const GUN = 1;
const CHARACTER = 2;

/** Heroes and guns of which the player may try one in the coming battle. */
export interface FeeTryOffer {
  show: boolean;
  type_1: TryType;
  type_2: TryType;
  type_3: TryType;
  type_4: TryType;
  tryId_1: number;
  tryId_2: number;
  tryId_3: number;
  tryId_4: number;
  /** What the player has chosen. */
  curTryType: TryType;
  curTryId: number;
}

const nothing: FeeTryOffer = {
  show: false,
  type_1: 0,
  type_2: 0,
  type_3: 0,
  type_4: 0,
  tryId_1: 0,
  tryId_2: 0,
  tryId_3: 0,
  tryId_4: 0,
  curTryType: 0,
  curTryId: 0,
};

/** Nobody needs help with a gun of this level. */
const STRONG = 45;

/** Up to two heroes whom the player doesn't own; the rest of the four are guns better than his best. */
export function feeTryOffer(game: GameManager): FeeTryOffer {
  const { player, tables } = game;
  const best = player.carMaxLvl;
  const gunCount = tables.gun.getAllConfig().length;
  const missing = tables.character.getAllConfig().filter(({ id }) => !player.hasCharacter(id));
  if ((missing.length === 0 && best >= gunCount) || best > STRONG) return { ...nothing };

  const heroes = missing.length < 2 ? missing : [missing[game.randomInteger(1, missing.length - 1)]!, missing[0]!];
  const nearest = heroes.length < 2 ? 2 : 3;
  const gun = best + (best >= gunCount - 10 ? 1 : game.randomInteger(nearest, nearest + 2));
  const entry = (i: number): [TryType, number] => {
    const hero = heroes[i];
    return hero ? [CHARACTER, hero.id] : [GUN, gun + i - heroes.length];
  };
  const [[type_1, tryId_1], [type_2, tryId_2]] = [entry(0), entry(1)];
  const [[type_3, tryId_3], [type_4, tryId_4]] = [entry(2), entry(3)];
  return { ...nothing, show: true, type_1, tryId_1, type_2, tryId_2, type_3, tryId_3, type_4, tryId_4 };
}
