import type { FlowerDefence } from '../flower-defence';
import { EnumPot } from '../rules/pot';
import type { Param, WindowName, WindowOpener, Windows } from '../shell/windows';

/** What a reward of coins or gems gives for a video. */
const TIMES = 5;
/** Speed-up is bought before it runs out. */
const SOON = 5;

/** What these give costs no video. */
const FREE: ReadonlySet<WindowName> = new Set<WindowName>(['WinGetNewPlant', 'WinSuperLevelUp']);

/**
 * Takes what windows offer: only what is free, or all, as if a video had been watched for each. The free gems of the
 * menu are left alone.
 */
export class Taker implements WindowOpener {
  readonly isCovered = false;

  constructor(
    private readonly game: FlowerDefence,
    private readonly watches: boolean,
  ) {
    if (!watches) return;
    game.events.on('SHOWAIR', this, () => game.airDrop.deliver(false));
    game.events.on('SHOW_GET_REWARD', this, (reward) => this.showWindow('WinGetReward', reward));
  }

  knows(): boolean {
    return true;
  }

  showWindow<N extends WindowName>(name: N, ...[param]: Param<N>): void {
    const take = this.takes[name] as ((param: unknown) => void) | undefined;
    if (this.watches || FREE.has(name)) take?.(param);
  }

  showWindowByQueue<N extends WindowName>(name: N, ...param: Param<N>): void {
    this.showWindow(name, ...param);
  }

  showWhenCalm<N extends WindowName>(name: N, param: Windows[N]): void {
    this.showWindow(name, ...([param] as Param<N>));
  }

  /** Whatever waits without a window of its own. */
  look(): void {
    if (!this.watches) return;
    const { gameMgr, player, speedUp, welfare } = this.game;
    if (player.Gem >= 50 && speedUp.left < SOON) speedUp.buy();
    if (gameMgr.level < 6) return;
    welfare.wheel.refresh();
    if (welfare.wheel.price === 0) welfare.wheel.spinByGem()?.give();
    else if (welfare.wheel.tickets > 0) welfare.wheel.spinByVideo().give();
  }

  private readonly takes: { readonly [N in WindowName]?: (param: Windows[N]) => void } = {
    WinGetNewPlant: ({ level, type }) => {
      const prize = type === 0 ? this.game.newPlants.prizes.get(level) : undefined;
      prize?.reward.take(this.watches ? prize.double : undefined);
    },
    WinGetReward: ({ type, count }) =>
      this.game.win(type === 'gold' ? { coins: TIMES * count } : { gems: TIMES * count }).take(),
    WinGetLuckyCoins: () => this.game.win({ coins: this.game.prices.GetMaxADPlantPrice() }).take(),
    WinSign: () => this.game.welfare.signIn.claimDouble(),
    WinLuckyBox: (box) => {
      const { board, deliveries } = this.game;
      board.RemovePlant(box);
      deliveries.restore(deliveries.getBoxLevel(), EnumPot.DRONE);
      deliveries.hasBox = false;
    },
    WinSuperLevelUp: ({ fromPlant, toLevel, configId }) => {
      const { board, plants, player } = this.game;
      const plot = fromPlant.mapData?.index;
      if (plot === undefined) return;
      board.RemovePlant(fromPlant);
      board.AddPlant(plants.CreatePlantInViewByLevel(toLevel), plot);
      player.setDailySuperLevelUpCountByID(configId);
    },
  };
}
