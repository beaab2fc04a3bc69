import type { GBattle } from '../rules/g-battle';
import { Setting } from '../tables/game-value';
import type { SD_PlayerRank } from '../tables/sd-rows';
import type { Flights } from './flights';
import type { MainData } from './main-data';
import { Prize } from './prize';

const HOUR_S = 3600;
const MOST_BOXES = 5;
/** The money days of the sign-in pay this share of the hours that they name. */
const SHARE = 0.2;

export interface Harvest {
  readonly money: number;
  /** High ones, for whole hours. */
  readonly boxes: number;
}

/** What one day of the sign-in brings, and what is said about it. */
export interface DayPrize {
  readonly kind: 'money' | 'star' | 'boxes';
  readonly count: number;
  readonly desc: string;
  readonly picture: string;
}

/** What makes the player come back: sunshine and boxes for the time away, and a gift for each day. */
export class Returns {
  readonly harvest: Prize<Harvest>;
  readonly day: Prize<DayPrize>;

  constructor(
    private readonly data: MainData,
    flights: Pick<Flights, 'FlyMoneys' | 'FlyStars'>,
    field: Pick<GBattle, 'boxes'>,
  ) {
    this.harvest = new Prize(
      () => {
        const harvest = this.gathered;
        data.role.offlineTime = 0;
        return harvest;
      },
      ({ money, boxes }, times, from) => {
        flights.FlyMoneys(from, money * times);
        if (boxes > 0) field.boxes.add(boxes * times, { high: boxes * times });
      },
    );
    this.day = new Prize(
      () => {
        const { role } = data;
        const prize = this.today;
        role.signDay = (role.signDay + 1) % 7;
        data.SetRefreshData('SignedToday', 1);
        return prize;
      },
      ({ kind, count }, times, from) => {
        if (kind === 'money') flights.FlyMoneys(from, count * times);
        else if (kind === 'star') flights.FlyStars(from, count * times);
        else field.boxes.addForVideo(count * times);
      },
    );
  }

  /** Away for long enough, and past the lessons. */
  get isDue(): boolean {
    return this.data.role.offlineTime >= this.data.GameValue(Setting.offlineLeast) && this.isPastLessons;
  }

  /** From the second day of play on. */
  get isDayDue(): boolean {
    const { data } = this;
    return this.isDue && data.CanSign() && data.GetCustomData('gameStartTime') !== data.GetCustomData('game_day');
  }

  /** For the time away. */
  get gathered(): Harvest {
    const { role } = this.data;
    const hours = role.offlineTime / HOUR_S;
    const money = hours * this.rank(role.maxPlayerRank).offlineMoney;
    return { money, boxes: Math.min(Math.floor(hours), MOST_BOXES) };
  }

  get today(): DayPrize {
    return this.days[this.data.role.signDay]!;
  }

  /** Each day of the week that the player signs in. A missed one only puts it off. */
  get days(): readonly DayPrize[] {
    const { lv, maxPlayerRank } = this.data.role;
    const hour = SHARE * this.rank(maxPlayerRank).offlineMoney;
    const money = (count: number, desc: string): DayPrize => ({ kind: 'money', count, desc, picture: 'page/suns' });
    const stars = (count: number): DayPrize => ({
      kind: 'star',
      count,
      desc: '恭喜获得钻石',
      picture: 'icon/diamonds',
    });
    const boxes = (count: number): DayPrize => ({ kind: 'boxes', count, desc: '恭喜获得箱子', picture: 'page/crates' });
    return [
      money(SHARE * this.rank(lv).offlineMoney, '恭喜获得阳光'),
      stars(50),
      boxes(6),
      money(4 * hour, '恭喜获得四小时收益'),
      boxes(10),
      money(24 * hour, '恭喜获得一天收益'),
      stars(120),
    ];
  }

  private get isPastLessons(): boolean {
    return this.data.GetCustomData('GameOnEnterGuide_Step') > 1;
  }

  private rank(lv: number): SD_PlayerRank {
    return this.data.allSeeds.playerRanks[lv]!;
  }
}
