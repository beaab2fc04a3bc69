import { type Field, field, type RecordOf } from '#kit/record/fields';
import { flag, list, number, row, text, whole } from '#kit/record/readers';
import { EnumBallGenre } from '../shell/enums';
import { GameConfig } from '../shell/game-define';
import { ballSkin } from '../tables/balls';
import { sceneSkin } from '../tables/scenes';
import { trailSkin } from '../tables/trails';

const count = (first = 0): Field<number> => ({ read: number, fresh: () => first });
const isOn: Field<boolean> = { read: flag, fresh: () => true };
const day: Field<string> = { read: text, fresh: () => '' };
const ids = (...first: number[]): Field<number[]> => ({ read: list(whole()), fresh: () => [...first] });
/** The id of one of these rows. */
const choice = (rows: readonly { readonly id: number }[]): Field<number> => ({
  read: (stored) => rows.find(({ id }) => id === stored)?.id,
  fresh: () => 0,
});
/** One for each row. The table may have grown since it was stored. */
const counts = ({ length }: readonly object[]): Field<number[]> => {
  const fresh = (): number[] => Array(length).fill(0);
  return { read: (stored) => Object.assign(fresh(), row(whole(), 0)(stored)), fresh };
};

/** Everything that a player has reached. Stored as one JSON text; times are milliseconds since 1970. */
export const packFields = {
  diamond: count(),
  /** Most players passed in one race. */
  record: count(),
  /** Owned balls, in the order gained. */
  skinUnlocks: ids(0, 1),
  /** Videos watched for each ball, by its id. */
  videoNums: counts(ballSkin),
  /** The chosen ball; 0 takes another owned one for each run. */
  skinIndex: count(),
  /** The texture of the ball that rolls: its id less one. */
  showSkinIndex: count(),
  isMusicOn: isOn,
  isSoundOn: isOn,
  isVibrateOn: isOn,
  bgSkinIndex: count(),
  rank: count(),
  /** Sign-ins in all. */
  signCount: count(),
  /** The day of the last sign-in. */
  signLastTimes: day,
  /** Since when the online gifts ripen, and how many were taken today. */
  loginTime: count(),
  loginId: count(),
  diamondTickets: count(GameConfig.MaxTickets),
  /** Since when the next ticket grows. */
  lastTicketTime: count(),
  /** Diamond runs by video today, and when that count began. */
  ticketVideos: count(),
  lastTicketVideso: count(),
  trailIndex: choice(trailSkin),
  trailSkinUnlocks: ids(0),
  trailVideoNums: counts(trailSkin),
  sceneIndex: choice(sceneSkin),
  sceneUnlocks: ids(0),
  reLiveCount: count(),
  playCount: count(),
  /** The family of balls that is offered next. */
  genre: field<EnumBallGenre>({ read: number, fresh: () => EnumBallGenre.Normal }),
  /** The day for which tap games are counted. */
  fakerTime: day,
  fakerCount: count(),
  /** Missing in records that count balls from 0. */
  IsNewData: field<string | undefined>({ read: text, fresh: () => 'IsNewData', missing: () => undefined }),
  miniProgram: count(),
};

export type StoragePackData = RecordOf<typeof packFields>;
