import { drawn } from '../../player/lucky-wheel';
import type { Point } from '../../shell/point';
import { Setting } from '../../tables/game-value';
import type { TankMerge } from '../../tank-merge';

/** What lies in one cell of the ring. */
interface Cell {
  readonly chance: number;
  readonly picture: string;
  readonly text: string;
  readonly badge?: 'iEpic' | 'iRare';
  readonly prize: Prize;
}

type Prize =
  | { readonly kind: 'plants'; readonly from: number; readonly to: number }
  | { readonly kind: 'fragments'; readonly count: number }
  /** Times the price of the plant on the buy button. */
  | { readonly kind: 'money'; readonly times: number }
  /** Times the price of a plant in diamonds, so many levels above the last one for sunshine. */
  | { readonly kind: 'star'; readonly times: number; readonly above: number }
  | { readonly kind: 'speed' | 'boxes' | 'fivefold' | 'income' };

/** What the player reads about a prize. */
export interface Won {
  readonly desc: string;
  readonly picture: string;
  readonly count: number;
}

const manyStars: Prize = { kind: 'star', times: 2, above: 3 };
const few = (count: number) =>
  ({
    picture: 'gift/fragment',
    text: `植物碎片x${count}`,
    badge: 'iRare',
    prize: { kind: 'fragments', count },
  }) as const;

/** Clockwise from the upper left corner. */
export const cells: readonly Cell[] = [
  { chance: 2, picture: 'crew/chili', text: '高级植物', badge: 'iEpic', prize: { kind: 'plants', from: 5, to: 10 } },
  { chance: 10, picture: 'page/suns', text: '少量金币', prize: { kind: 'money', times: 2 } },
  { chance: 10, picture: 'page/diamonds', text: '少量钻石', prize: { kind: 'star', times: 1, above: 1 } },
  { chance: 17, ...few(1) },
  { chance: 5, picture: 'page/dial', text: '技能礼包', prize: { kind: 'speed' } },
  { chance: 5, picture: 'page/crates', text: '6个箱子', prize: { kind: 'boxes' } },
  { chance: 15, picture: 'page/suns', text: '大量金币', prize: { kind: 'money', times: 4 } },
  { chance: 5, ...few(5) },
  { chance: 5, picture: 'page/sun-five', text: '五倍收益', prize: { kind: 'fivefold' } },
  { chance: 10, picture: 'page/diamonds', text: '大量钻石', prize: manyStars },
  { chance: 6, ...few(3) },
  { chance: 10, picture: 'page/suns', text: '4小时收益', prize: { kind: 'income' } },
];

/** What fragments buy, by the button. */
export const exchange = {
  btnConverTank0: { cost: 20, prize: { kind: 'plants', from: 5, to: 5 } },
  btnConverTank1: { cost: 35, prize: { kind: 'plants', from: 10, to: 10 } },
  btnConverStar: { cost: 5, prize: manyStars },
  btnConverSkill: { cost: 2, prize: { kind: 'speed' } },
} as const satisfies Record<string, { readonly cost: number; readonly prize: Prize }>;

const BELOW_BEST = 5;
/** What was won and not yet given: the number of its cell, from 1 on. */
const OWED = 'owed_activity';

/** A wheel for some days: the server says when. Five minutes of play bring a turn. */
export class Activity {
  constructor(
    private readonly game: TankMerge,
    /** What the login has answered: whether the player may take part, and seconds until the end. */
    private readonly login: { readonly isActivityRange: boolean; readonly activity_51Tick: number },
  ) {
    game.data.SetCustomData('activity51Tick', game.util.SystemMillionSecond() + 1000 * login.activity_51Tick);
    this.payOwed();
  }

  get isOpen(): boolean {
    return this.login.isActivityRange && this.game.data.GetActivityDisEndTime() > 0;
  }

  get turns(): number {
    return this.game.data.GetCustomData('51FreeCount');
  }

  get fragments(): number {
    return this.game.data.role.skinDebris;
  }

  /** False without a turn. A video needs none. */
  useTurn(): boolean {
    if (this.turns <= 0) return false;
    this.game.data.AddCustomDataValue('51FreeCount', -1);
    return true;
  }

  /** Draws a prize, the number of a cell. It is the player's from now on. */
  roll(): number {
    const { data, util } = this.game;
    this.payOwed();
    const rewardId = drawn(cells, util);
    data.SetCustomData(OWED, rewardId + 1);
    data.SaveGame();
    return rewardId;
  }

  /** The light has stopped, or the page has closed before it could. */
  payOwed(from?: Point): Won | undefined {
    const { data } = this.game;
    const cell = cells[data.GetCustomData(OWED) - 1];
    data.SetCustomData(OWED, 0);
    return cell && this.pay(cell.prize, from);
  }

  /** Nothing when there are too few fragments. */
  convert(button: keyof typeof exchange, from?: Point): Won | undefined {
    const { cost, prize } = exchange[button];
    const { role } = this.game.data;
    if (role.skinDebris < cost) return undefined;
    role.skinDebris -= cost;
    return this.pay(prize, from);
  }

  private pay(prize: Prize, from: Point = { x: 375, y: 447 }): Won {
    const { buffs, data, field, flights, shop, util } = this.game;
    const { role } = data;
    const { tanks, playerRanks } = data.allSeeds;
    const money = (desc: string, count: number): Won => {
      flights.FlyMoneys(from, count);
      return { desc, picture: 'page/suns', count };
    };
    switch (prize.kind) {
      case 'plants': {
        const count = util.RandomRangeInt(prize.from, prize.to + 1);
        field.boxes.addForVideo(count, { level: role.highestTank });
        return { desc: `恭喜获得高级植物x${count}`, picture: 'crew/chili', count };
      }
      case 'fragments':
        role.skinDebris += prize.count;
        return { desc: `恭喜获得植物碎片x${prize.count}`, picture: 'gift/fragment', count: prize.count };
      case 'money':
        return money('恭喜获得阳光', prize.times * data.GetTankCost(shop.currBuyTankId));
      case 'income':
        return money('恭喜获得四小时收益', 4 * playerRanks[role.maxPlayerRank]!.offlineMoney);
      case 'star': {
        const level = Math.max(role.highestTank - BELOW_BEST, 1) + prize.above;
        const count = prize.times * tanks[level]!.priceStars;
        flights.FlyStars(from, count);
        return { desc: '恭喜获得钻石', picture: 'page/diamonds', count };
      }
      case 'speed':
        buffs.giveSpeed(data.GameValue(Setting.spdUpSeconds));
        role.autoComposeTick =
          Math.max(role.autoComposeTick, util.SystemMillionSecond()) +
          1000 * data.GameValue(Setting.autoComposeSeconds);
        return { desc: '恭喜获得功速+自动合成', picture: 'page/dial', count: 0 };
      case 'boxes':
        field.boxes.addForVideo();
        return { desc: '恭喜获得6个植物', picture: 'page/crates', count: 0 };
      case 'fivefold':
        buffs.fivefold();
        return { desc: '恭喜获得五倍收益', picture: 'page/sun-five', count: 0 };
    }
  }
}
