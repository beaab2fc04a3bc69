import { FIRING } from '../tables/places';
import { Player } from './player';
import { SteppedGame } from './stepped-game';

const DAY_MS = 24 * 3_600_000;
const PLAYED_MINUTES = 40;
/** Cards that cost more wait: a plant brings the player further today. */
const DEAREST_CARD = 100;

/** Comes for 40 minutes a day, takes what is free, watches no video, and spends all diamonds. */
export class Regular {
  readonly one: SteppedGame;
  readonly player: Player;

  /** Rises with this share of the power that suits the next rank. */
  constructor(seed: number, dares = 0.5) {
    this.one = new SteppedGame({ seed, role: { customData: { GameOnEnterGuide_Step: 99 } } });
    const { field, ranks } = this.one.game;
    this.player = new Player(this.one, () => field.PlayerPower() >= dares * ranks.next.rightPower);
  }

  get rank(): number {
    return this.one.game.data.role.maxPlayerRank;
  }

  /** `minute` is told after each minute of play. */
  day(minute: (minute: number) => void = () => {}): void {
    const { clock, game } = this.one;
    const from = { x: 0, y: 0 };
    if (game.returns.isDue) game.returns.harvest.offer()(1, from);
    if (game.data.CanSign()) game.returns.day.offer()(1, from);
    for (let played = 1; played <= PLAYED_MINUTES; played++) {
      this.player.play(1);
      if (game.gifts.untilFree === 0) game.gifts.takeElite();
      this.spend();
      minute(played);
    }
    game.OnPauseGame();
    clock.pass(DAY_MS - PLAYED_MINUTES * 60_000);
    game.OnEnterGame();
  }

  private spend(): void {
    const { allSeeds, data, field, goods, offers } = this.one.game;
    const price = data.GetBankCostStar();
    if (offers.openBank() === data.GetBankMaxValue() && data.role.star >= price && offers.payWithStars(price)) {
      offers.bank.offer()(1, { x: 0, y: 0 });
    }
    const card = goods.cards.find(({ state, row }) => state === 'next' && row.cost <= DEAREST_CARD);
    if (card) {
      if (data.role.star >= card.row.cost) goods.buyCard(card);
      return;
    }
    const best = Math.max(...goods.wares(false).flatMap(({ level, way }) => (way === 'star' ? [level] : [])));
    while (data.role.star >= allSeeds.tanks[best]!.priceStars && field.GetEmptySlotIdx(FIRING) >= 0) {
      goods.buyForStars(best);
    }
  }
}
