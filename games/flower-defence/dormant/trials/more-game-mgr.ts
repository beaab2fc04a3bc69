/*
 * Asks the host for other games to recommend and hands each answer to a callback once it arrives.
 * The returned object carries its own state, so its holders share the remembered game and the list
 * of paying games. A click without a game falls back to the remembered one.
 */
import type { Household } from '../../player/household';
import { type Host, Place, type Promotion } from '../platform/host';

type Hears = (games: readonly Promotion[]) => void;

/** Other games that the host recommends. */
export function moreGameMgr({ player }: Pick<Household, 'player'>, host: Host['Ad']) {
  const best = (): number => player.GetMaxUnlockPlantLevel();
  const mgr = {
    /** The one on the main scene's icon. */
    oneMoreGameInfo: undefined as Promotion | undefined,
    moreGameInfoArr: [] as readonly Promotion[],
    /** Games that pay for being tried. Asked for once. */
    arr1: [] as readonly Promotion[],
    jiesuan_show_moregame: false,

    setOneMoreGameInfo(game?: Promotion): void {
      mgr.oneMoreGameInfo = game;
    },
    async getOneMoreGameInfo(hear: (game: Promotion | undefined) => void): Promise<void> {
      // Stored before the callback runs, so that a click from there already finds it.
      mgr.oneMoreGameInfo = await host.getRecommendInfo(best());
      hear(mgr.oneMoreGameInfo);
    },
    clickMoreGame(game?: Promotion): void {
      const target = game ?? mgr.oneMoreGameInfo;
      if (target) host.clickSync(target, Place.ICON, () => {});
    },

    // Passes the answer on without remembering it, so the icon's game stays.
    getOneMoreGame: async (hear: (game: Promotion | undefined) => void) => hear(await host.getRecommendInfo(best())),
    showMoreGameList: async (count: number, hear: Hears) => hear(await host.getSuggestList(true, count, best())),
    show5moreGameList: async (hear: Hears) => hear(await host.getSuggestList(true, 10)),
    showAllMoreGameList: async (hear: Hears) => hear(await host.getSuggestList(false, 0, 100)),
    async getJiliMoreGameList(count: number, hear: Hears): Promise<void> {
      // An empty answer isn't kept, so the next call asks again. Once filled, the list is given
      // out whatever count is wanted.
      if (mgr.arr1.length === 0) mgr.arr1 = await host.getExcitationList(true, count);
      hear(mgr.arr1);
    },
  };
  return mgr;
}
export type MoreGameMgr = ReturnType<typeof moreGameMgr>;
