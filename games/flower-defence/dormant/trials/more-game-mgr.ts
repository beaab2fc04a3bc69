import type { Household } from '../../player/household';
import { type Host, Place, type Promotion } from '../platform/host';

type Hears = (games: readonly Promotion[]) => void;

/** Other games that the host recommends. */
export class MoreGameMgr {
  /** The one on the main scene's icon. */
  oneMoreGameInfo: Promotion | undefined;
  moreGameInfoArr: readonly Promotion[] = [];
  readonly jiesuan_show_moregame = false;
  /** Asked for once. */
  private arr1: readonly Promotion[] = [];

  constructor(
    private readonly game: Household,
    private readonly host: Host['Ad'],
  ) {}

  async getOneMoreGame(hear: (game: Promotion | undefined) => void): Promise<void> {
    hear(await this.host.getRecommendInfo(this.best));
  }

  async getOneMoreGameInfo(hear: (game: Promotion | undefined) => void): Promise<void> {
    await this.getOneMoreGame((game) => {
      this.oneMoreGameInfo = game;
      hear(game);
    });
  }

  setOneMoreGameInfo(game?: Promotion): void {
    this.oneMoreGameInfo = game;
  }

  clickMoreGame(game = this.oneMoreGameInfo): void {
    if (game) this.host.clickSync(game, Place.ICON, () => {});
  }

  async showMoreGameList(count: number, hear: Hears): Promise<void> {
    hear(await this.host.getSuggestList(true, count, this.best));
  }

  async show5moreGameList(hear: Hears): Promise<void> {
    hear(await this.host.getSuggestList(true, 10));
  }

  async showAllMoreGameList(hear: Hears): Promise<void> {
    hear(await this.host.getSuggestList(false, 0, 100));
  }

  async getJiliMoreGameList(count: number, hear: Hears): Promise<void> {
    if (this.arr1.length === 0) this.arr1 = await this.host.getExcitationList(true, count);
    hear(this.arr1);
  }

  private get best(): number {
    return this.game.player.GetMaxUnlockPlantLevel();
  }
}
