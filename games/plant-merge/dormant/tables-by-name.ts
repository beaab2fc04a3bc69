import { together } from '#kit/dormant/together';
import type { PlantMerge } from '../plant-merge';
import type { GuankaCfg } from '../tables/rows';

const orNothing = <T>(rows: readonly T[]): readonly T[] | undefined => (rows.length > 0 ? rows : undefined);

/** The tables, for callers from outside: what isn't there is nothing to them, and no empty list. */
export function tablesByName({ confings }: PlantMerge): object {
  const unused = {
    /** Whoever can call this finds the tables loaded. */
    init: (complete?: () => void) => complete?.(),
    getPlantsByType: (type: number | string) => orNothing(confings.getPlantsByType(Number(type))),
    getGuankaTurns: (level: number) => orNothing(confings.getGuankaTurns(level)),
    getGuankaCfgByTurn: (turn: number, waves?: readonly GuankaCfg[]) => waves?.[turn - 1],
    /** In the table 0 stands for no plant. */
    getDiamondUnlockPlantById: (id: number | string) =>
      Number(id) === 0 ? undefined : confings.getDiamondUnlockPlantById(id),
    /** What operators set for players with few, some and many points. */
    get jifenModel1() {
      return confings.appConfig?.jifenModel1;
    },
    get jifenModel2() {
      return confings.appConfig?.jifenModel2;
    },
    get jifenModel3() {
      return confings.appConfig?.jifenModel3;
    },
  };
  return together(unused, confings);
}
