import { drawByWeight } from '#kit/chance/draw-by-weight';
import type { GBattle } from '../rules/g-battle';
import type { GUtil } from '../shell/g-util';
import type { Point } from '../shell/point';
import { Setting } from '../tables/game-value';
import { FIELD } from '../tables/places';
import type { Buffs } from './buffs';
import type { Flights } from './flights';
import type { MainData } from './main-data';

/** `money` counts hours of income. */
type Gain = 'stars' | 'money' | 'fivefold' | 'boxes' | 'speed';

/** What lies in one sector, and what is said about it. */
interface Sector {
  /** Of a hundred turns. */
  readonly chance: number;
  readonly gain: Gain;
  /** 0 for what has no number. */
  readonly size: number;
  readonly desc: string;
  readonly picture: string;
}

/** Clockwise from the pointer. */
const sectors: readonly Sector[] = [
  { chance: 20, gain: 'stars', size: 20, desc: '恭喜获得钻石', picture: 'page/diamonds' },
  { chance: 5, gain: 'money', size: 24, desc: '恭喜获得一天收益', picture: 'page/suns' },
  { chance: 15, gain: 'fivefold', size: 0, desc: '恭喜获得五倍收益', picture: 'page/sun-five' },
  { chance: 35, gain: 'boxes', size: 6, desc: '恭喜获得箱子', picture: 'page/crates' },
  { chance: 15, gain: 'speed', size: 0, desc: '恭喜获得功速X2', picture: 'page/dial' },
  { chance: 10, gain: 'money', size: 4, desc: '恭喜获得四小时收益', picture: 'page/suns' },
];

const SPEED_S = 60;
/** What was won and not yet given: the number of its sector, from 1 on. */
const OWED = 'owed_wheel';
/** What an earlier visit has left behind comes from here. */
const MIDDLE: Point = { x: FIELD.width / 2, y: FIELD.height / 2 - 220 };

export interface WheelPrize extends Sector {
  /** 0 for what has no number. */
  readonly count: number;
}

/** One turn a day for nothing, some more for videos. The prize is the player's from the moment in which it is drawn. */
export class LuckyWheel {
  private readonly give: Readonly<Record<Gain, (count: number, from: Point) => void>> = {
    stars: (count, from) => this.game.flights.FlyStars(from, count),
    money: (count, from) => this.game.flights.FlyMoneys(from, count),
    fivefold: () => this.game.buffs.fivefold(),
    boxes: (count) => this.game.field.boxes.addForVideo(count),
    speed: () => this.game.buffs.giveSpeed(SPEED_S),
  };

  constructor(
    private readonly game: {
      readonly data: MainData;
      readonly util: GUtil;
      readonly flights: Pick<Flights, 'FlyMoneys' | 'FlyStars'>;
      readonly buffs: Buffs;
      readonly field: Pick<GBattle, 'boxes'>;
    },
  ) {}

  get turns(): number {
    return this.game.data.GetLuckyWheelFreeCount() + this.game.data.GetLuckWheelDay();
  }

  get turnsADay(): number {
    return this.game.data.GameValue(Setting.wheelVideos) + this.game.data.GameValue(Setting.wheelFree);
  }

  /** Counts a turn and draws its prize: the number of a sector. */
  turn(by: 'free' | 'video'): number {
    const { data } = this.game;
    data.AddRefreshDataValue(by === 'free' ? 'LuckyWheel_buy_one' : 'luckywheel_videobuy_count', 1);
    this.payOwed();
    const rewardId = this.CalcReward();
    data.SetCustomData(OWED, rewardId + 1);
    data.SaveGame();
    return rewardId;
  }

  prize(rewardId: number): WheelPrize {
    const { allSeeds, role } = this.game.data;
    const sector = sectors[rewardId]!;
    const each = sector.gain === 'money' ? allSeeds.playerRanks[role.maxPlayerRank]!.offlineMoney : 1;
    return { ...sector, count: sector.size * each };
  }

  /** The disk has stopped, or the page has closed before it could. */
  payOwed(from = MIDDLE): void {
    const { data } = this.game;
    const rewardId = data.GetCustomData(OWED) - 1;
    if (!sectors[rewardId]) return;
    data.SetCustomData(OWED, 0);
    const { count, gain } = this.prize(rewardId);
    this.give[gain](count, from);
  }

  CalcReward(): number {
    return drawn(sectors, this.game.util);
  }
}

/** The place of one of these, by its chance. */
export const drawn = (all: readonly { readonly chance: number }[], util: Pick<GUtil, 'RandomRangeFloat'>): number =>
  drawByWeight(
    () => util.RandomRangeFloat(0, 1),
    all.map(({ chance }) => chance),
  );
