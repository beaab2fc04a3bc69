import { EnumBallGenre } from '../config/enums';
import { GameConfig } from '../config/game-define';

/** Everything that a player has reached. Stored as one JSON text; times are milliseconds since 1970. */
export interface StoragePackData {
  diamond: number;
  /** Most players passed in one race. */
  record: number;
  /** Owned balls, in the order gained. */
  skinUnlocks: number[];
  /** Videos watched for each ball, by its id. */
  videoNums: number[];
  /** The chosen ball; 0 takes another owned one for each run. */
  skinIndex: number;
  /** The texture of the ball that rolls: its id less one. */
  showSkinIndex: number;
  isMusicOn: boolean;
  isSoundOn: boolean;
  isVibrateOn: boolean;
  bgSkinIndex: number;
  rank: number;
  /** Sign-ins in all. */
  signCount: number;
  /** The day of the last sign-in. */
  signLastTimes: string;
  /** Since when the online gifts ripen, and how many were taken today. */
  loginTime: number;
  loginId: number;
  diamondTickets: number;
  /** Since when the next ticket grows. */
  lastTicketTime: number;
  /** Diamond runs by video today, and when that count began. */
  ticketVideos: number;
  lastTicketVideso: number;
  trailIndex: number;
  trailSkinUnlocks: number[];
  trailVideoNums: number[];
  sceneIndex: number;
  sceneUnlocks: number[];
  reLiveCount: number;
  playCount: number;
  /** The family of balls that is offered next. */
  genre: EnumBallGenre;
  /** The day for which tap games are counted. */
  fakerTime: string;
  fakerCount: number;
  /** Missing in records that count balls from 0. */
  IsNewData?: string;
  miniProgram: number;
}

export const newRecord = (balls: number, trails: number): StoragePackData => ({
  diamond: 0,
  record: 0,
  skinUnlocks: [0, 1],
  videoNums: Array(balls).fill(0),
  skinIndex: 0,
  showSkinIndex: 0,
  isMusicOn: true,
  isSoundOn: true,
  isVibrateOn: true,
  bgSkinIndex: 0,
  rank: 0,
  signCount: 0,
  signLastTimes: '',
  loginTime: 0,
  loginId: 0,
  diamondTickets: GameConfig.MaxTickets,
  lastTicketTime: 0,
  ticketVideos: 0,
  lastTicketVideso: 0,
  trailIndex: 0,
  trailSkinUnlocks: [0],
  trailVideoNums: Array(trails).fill(0),
  sceneIndex: 0,
  sceneUnlocks: [0],
  reLiveCount: 0,
  playCount: 0,
  genre: EnumBallGenre.Normal,
  fakerTime: '',
  fakerCount: 0,
  IsNewData: 'IsNewData',
  miniProgram: 0,
});

/** Gives a stored record what it lacks or holds in a form that nobody can use. All else stays, in its order. */
export function complete(stored: object, fresh: StoragePackData): StoragePackData {
  const record = stored as StoragePackData;
  // Whether this mark is missing tells how old the record is.
  const { IsNewData, ...wanted } = fresh;
  for (const [key, model] of Object.entries(wanted)) {
    const value: unknown = Reflect.get(record, key);
    const usable = typeof value === typeof model && Array.isArray(value) === Array.isArray(model) && value !== null;
    if (!usable) Reflect.set(record, key, model);
  }
  return record;
}
