import { field, type RecordOf } from '#kit/record/fields';
import { dictionary, flag, list, fields as object, or, text, whole } from '#kit/record/readers';
import { amount, anything, filled, plantLevel, row } from './readers';

/** Marks of something that was met for the first time. */
export interface Unlocked {
  state: number;
  /** 1 once its gift was taken. */
  value: number;
  /** 1 once its share was paid. */
  share: number;
}

export interface ShopDiscount {
  plantLevel: number;
  /** Tenths of the price that are left to pay. */
  discount: number;
  refreshTime: number;
}

/** Cards on offer for an hour. */
export interface CardShopState {
  /** When these were dealt. */
  lastTime: number;
  /** How often the player has had new ones dealt today. */
  refresh: number;
  /** `active`: bought. */
  cards: { id: number; active: boolean }[];
  /** The place of the one for a video, -1 when there is none. */
  video: number;
  /** The player hasn't looked at it yet. */
  showGuide: boolean;
}

const marks = { state: whole(), value: whole(), share: whole() };
const count = (fresh = 0) => field({ read: filled(whole()), fresh: () => fresh });
/** The last draw may take more than was left. */
const stock = (fresh: number) => field({ read: filled(whole(-4)), fresh: () => fresh });
const time = (fresh = 0) => field({ read: filled(amount), fresh: () => fresh });
const many = <T extends object>(readers: Parameters<typeof object<T>>[0]) =>
  field<T[]>({ read: list(object<T>(readers)), fresh: () => [] });
const optional = <T>(read: (stored: unknown) => T | undefined) =>
  field<T | undefined>({ read, fresh: () => undefined });
const eight = field({ read: row(whole(), 0), fresh: () => Array<number>(8).fill(0) });

/**
 * Everything that the player owns and has done. Where a count begins above nothing, it begins there again at the next
 * start after it has run out.
 */
export const playerFields = (now: number) => ({
  // The purse, and the best plant.
  coinAmount: field({ read: amount, fresh: () => 2500 }),
  gemAmount: field({ read: amount, fresh: () => 50 }),
  redMoney: field({ read: amount, fresh: () => 0 }),
  maxPlantLevel: field({ read: plantLevel(1), fresh: () => 1 }),
  plantsCount: field<Record<string, number>>({ read: dictionary(whole()), fresh: () => ({}) }),
  plant_buy_num: many<{ level: number; gem: number }>({ level: whole(), gem: whole() }),
  threeLevelFirstFreeGemCount: count(),
  shop_Discount: field<ShopDiscount>({
    read: object({ plantLevel: whole(), discount: whole(), refreshTime: amount }),
    fresh: () => ({ plantLevel: 0, discount: 0, refreshTime: 0 }),
  }),
  exchangeGoldCount: count(),

  // Times, and what comes back every day.
  lastGetLeaveCoinTime: time(now),
  lastGetTimeRewardsTime: time(now),
  LastAdLotteyTime: time(),
  ADLotteyAmount: field({ read: whole(), fresh: () => 3 }),
  SpinTableMaxRewardCount: count(),
  lastMissionTime: time(),
  loadDays: count(),
  loadTime: time(),
  lastAwardTime: time(),
  getawardtime: count(1),
  hadGetColReward: field({ read: flag, fresh: () => false }),
  hasGetDaliyColReward: field<string | null>({ read: filled(text), fresh: () => null }),
  lastRestFreeEardDate: time(),
  freeEardData: field<string[]>({ read: list(text), fresh: () => [] }),
  demo_id_award: many<{ appid: string; award: number }>({ appid: text, award: whole() }),

  // Missions, marks, and what was met.
  missions: field<Record<string, number>>({ read: dictionary(whole(-1)), fresh: () => ({}) }),
  point: field<Record<string, number>>({ read: dictionary(whole()), fresh: () => ({}) }),
  extraGuideList: field<number[]>({ read: list(whole()), fresh: () => [] }),
  friend: field<string[]>({ read: list(text), fresh: () => [] }),
  plantUnlock: field<({ level: number } & Unlocked)[]>({
    read: list(object({ level: whole(1), ...marks })),
    fresh: () => [{ level: 1, state: 1, value: 1, share: 0 }],
  }),
  zombieUnlock: many<{ id: number } & Unlocked>({ id: whole(), ...marks }),
  localVersion: field({ read: text, fresh: () => '' }),

  // The treasure zombie and the hamster.
  killCnt: count(),
  treasureAppearTimes: count(),
  treasureLastTime: time(),
  treasureGuide: count(),
  hamstekillCnt: count(),
  hamsetAppearTimes: count(),
  hamsetLastTime: time(),
  hamsetGuide: count(),

  // Cards, sunshine and investments.
  plantCards: many<{ id: number; count: number; level: number; unlock: boolean; active: boolean }>({
    id: whole(),
    count: whole(),
    level: whole(1),
    unlock: flag,
    active: flag,
  }),
  plantCardBooks: many<{ id: number; active: boolean }>({ id: whole(), active: flag }),
  gardenSunshineTimer: time(),
  gardenSunshineCount: count(),
  investmentData: many<{ id: number; investmentTime: number; count: number; state: number }>({
    id: whole(),
    investmentTime: amount,
    count: whole(),
    state: whole(),
  }),
  investmentRefreshTime: time(),

  // Red packets, lottery and fairies.
  isRedFirstShow: field({ read: flag, fresh: () => true }),
  isFirstRedpacket: field({ read: flag, fresh: () => true }),
  redReceiveCount: count(),
  lotteryRed: stock(55),
  lotteryPhone: stock(95),
  redPieces: count(),
  phonePieces: count(),
  lotteryCount: count(),
  lotterySignCount: count(),
  lotterySigned: field({ read: flag, fresh: () => false }),
  red_extract: eight,
  red_Extract: eight,
  profitRefreshTime: time(),
  today_num: time(),
  total_num: time(),
  old_profit: time(),
  yesterday_profit: time(),
  levelRewards: field<number[]>({ read: row(whole(), 0), fresh: () => [] }),
  signFloral: count(),
  plant_redPacket: field<number[]>({ read: list(whole(1)), fresh: () => [1, 2] }),
  welfare: field<{ count: number; progress: number }>({
    read: object({ count: whole(), progress: or(amount, 0) }),
    fresh: () => ({ count: 0, progress: 0 }),
  }),
  welfare_sprite: count(),
  fallRed_count: field({ read: whole(), fresh: () => 3 }),
  // Records from before this lesson existed don't need it.
  red_packet_guide: field({ read: flag, fresh: () => false, missing: () => true }),
  /** Levels were easier once: whether the player has got the plant that the present one needs. */
  hasCaughtUp: field({ read: flag, fresh: () => true, missing: () => false }),
  videoNum: count(),
  unlock_plant_video_count: count(),

  // Added by the parts that need them.
  guide: optional(whole(-1)),
  shop: optional(object({ state: whole(), last: amount, config: anything })),
  plantCardShop: optional(
    object<CardShopState>({
      lastTime: amount,
      refresh: whole(),
      cards: list(object({ id: whole(1), active: flag })),
      video: whole(-1),
      showGuide: flag,
    }),
  ),
  dailyFreeSpinTableUseCount: optional(text),
  dailySuperLevelUpStr: optional(object({ time: amount, dataobj: dictionary(whole()) })),
});

export type PlayerDataVO = RecordOf<ReturnType<typeof playerFields>>;
