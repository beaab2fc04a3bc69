import type { Battlefield } from './battlefield';

/** A hero or a gun that the player may try in the coming battle. */
export interface Tryout {
  readonly isGun: boolean;
  readonly id: number;
}

/** From this gun on there is no offer. */
const STRONG = 45;

/** Up to two heroes whom the player doesn't own; the rest of the four are guns better than the player's best. Else nothing. */
export function feeTryOffer(game: Battlefield): readonly Tryout[] {
  const { player, tables } = game;
  const best = player.carMaxLvl;
  const gunCount = tables.gun.getAllConfig().length;
  const missing = tables.character.getAllConfig().filter(({ id }) => !player.hasCharacter(id));
  if ((missing.length === 0 && best >= gunCount) || best > STRONG) return [];

  const heroes = missing.length < 2 ? missing : [missing[game.randomInteger(1, missing.length - 1)]!, missing[0]!];
  const nearest = heroes.length < 2 ? 2 : 3;
  const gun = best + (best >= gunCount - 10 ? 1 : game.randomInteger(nearest, nearest + 2));
  const guns = Array.from({ length: 4 - heroes.length }, (_, i) => ({ isGun: true, id: gun + i }));
  return [...heroes.map(({ id }) => ({ isGun: false, id })), ...guns];
}
