import { TianFuType } from '../shell/constant';
import type { GameData } from './game-data';

/** Friends who came by invitation: as many talents act. No friend can be invited here. */
export const maxInviteCount: number = 0;

/** The factor of all talents of a kind that act now. */
export function getTianFuAwardByType({ game }: GameData, type: TianFuType): number {
  const values = game.confings
    .getTianFuCfgs()
    .filter((talent) => talent.type === type && talent.id <= maxInviteCount)
    .map((talent) => Math.abs(talent.value) / 100);
  if (type !== TianFuType.type2) return 1 + values.reduce((sum, value) => sum + value, 0);
  // Cuts are made one after another.
  return values
    .sort((a, b) => a - b)
    .slice(0, 3)
    .reduce((left, value) => left * (1 - value), 1);
}
