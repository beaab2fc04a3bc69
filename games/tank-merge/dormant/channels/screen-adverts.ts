import type { Screen } from '#engine/screens/screen';
import { UIADBox } from '../../pages/ui-ad-box';
import { UIAutoCompose } from '../../pages/ui-auto-compose';
import { UIBank } from '../../pages/ui-bank';
import { UIBuyDiamond } from '../../pages/ui-buy-diamond';
import { UIPopDialog, UISellPopDialog } from '../../pages/ui-dialogs';
import { UIDungeon } from '../../pages/ui-dungeon';
import { UIDungeonReward } from '../../pages/ui-dungeon-reward';
import { UIEnterDungeon } from '../../pages/ui-enter-dungeon';
import { UIFlyBoxReward } from '../../pages/ui-fly-box-reward';
import { UIFreeOrBuyTank } from '../../pages/ui-free-or-buy-tank';
import { UIFreeTankUp } from '../../pages/ui-free-tank-up';
import { UILuckyWheel } from '../../pages/ui-lucky-wheel';
import { UINewTank } from '../../pages/ui-new-tank';
import { UIOfflineReward } from '../../pages/ui-offline-reward';
import { UIPopReward } from '../../pages/ui-pop-reward';
import { UIRank } from '../../pages/ui-rank';
import { UISetting } from '../../pages/ui-setting';
import { UIShop } from '../../pages/ui-shop';
import { UISignDay } from '../../pages/ui-sign-day';
import { UISpdUp } from '../../pages/ui-spd-up';
import { UITask } from '../../pages/ui-task';

/** What a page asks of the advert kit as it opens. */
export interface Asks {
  /** The host's banner; with `else` a native one in its place where the kit's strategy forbids it. */
  readonly banner?: 'always' | 'unless 0' | 'to 1' | 'unless 2, 3';
  readonly else?: number;
  /** From this level of the strategy on, the banner comes so much later, and the way out after it. */
  readonly aside?: readonly [level: number, ms: number];
  /** A native strip within the page, by its position. */
  readonly strip?: number;
  /** A native page or an interstitial over it. */
  readonly native?: number;
  readonly inter?: number;
  /** These two only once the player owns such a plant. */
  readonly fromPlant?: number;
  /** The list of other games that it shows. */
  readonly htId?: number;
  /** The way out comes so much later. */
  readonly late?: number;
  readonly lateUnless?: 'level 0' | 'level 0, 1';
}

type Rows = Readonly<Record<number, Asks>>;

const banner: Asks = { banner: 'always' };
const unless0: Asks = { banner: 'unless 0' };
const instead: Asks = { banner: 'to 1', else: 1 };
const late = (ms: number, lateUnless?: Asks['lateUnless']): Asks => ({ late: ms, ...(lateUnless && { lateUnless }) });
const lateAt1 = late(2000, 'level 0');
const aside = (level: number, ms: number): Asks => ({ ...banner, aside: [level, ms] });
const gate = late(3000);
/** What most channels ask of a page with a reward. */
const reward: Rows = {
  5: { ...banner, ...lateAt1 },
  7: { ...banner, ...lateAt1 },
  8: lateAt1,
  9: { ...banner, ...late(2000) },
};
/** A banner on most channels. */
const banners: Rows = { 3: banner, 5: banner, 7: banner, 9: banner };

/** By page and channel. A page that isn't here asks for nothing, and no page does on channel 10. */
const asks = new Map<unknown, Rows>([
  [UIRank, { 2: { ...banner, native: 6 }, 4: { native: 6, htId: 6 }, 7: { inter: 6 } }],
  [UIShop, { 2: { strip: 8 }, 4: { strip: 8 } }],
  [UITask, { 2: { strip: 28 }, 4: { strip: 28 } }],
  [UIPopReward, { 2: unless0, 4: instead }],
  [UISetting, { 2: unless0, 4: instead, 9: banner }],
  [UIPopDialog, { 2: unless0, 3: banner, 4: instead, 7: banner }],
  [UISellPopDialog, { 2: { ...unless0, native: 5 }, 4: instead, 9: banner }],
  [UIDungeon, { 2: { native: 3 }, 4: { strip: 8 } }],
  [
    UIDungeonReward,
    {
      ...reward,
      2: { ...unless0, native: 2 },
      3: aside(3, 1500),
      4: { native: 2 },
      7: { ...banner, ...lateAt1, inter: 2 },
    },
  ],
  [UILuckyWheel, { ...banners, 2: { ...unless0, strip: 8 }, 4: { strip: 8 }, 6: banner }],
  [
    UIADBox,
    {
      2: unless0,
      3: banner,
      4: instead,
      5: { ...banner, ...late(3000, 'level 0') },
      7: { ...banner, ...late(3000, 'level 0') },
      8: late(3000, 'level 0'),
      9: banner,
    },
  ],
  [UIFlyBoxReward, { ...reward, 2: { strip: 8 }, 3: banner, 4: { strip: 8 } }],
  [
    UIAutoCompose,
    {
      ...reward,
      2: { ...unless0, strip: 7 },
      3: { ...banner, ...late(2500, 'level 0, 1') },
      4: { ...instead, htId: 7 },
    },
  ],
  [UIBuyDiamond, { ...banners, 2: unless0, 4: { htId: 5 } }],
  [
    UINewTank,
    {
      2: { strip: 7, inter: 32, fromPlant: 11 },
      3: aside(3, 1500),
      4: { native: 32, fromPlant: 11 },
      5: aside(1, 1500),
      7: aside(3, 1500),
      9: banner,
    },
  ],
  [UIFreeOrBuyTank, { 2: banner, 4: { ...instead, htId: 3 }, 9: banner }],
  [UIFreeTankUp, { ...banners, 2: banner, 4: instead, 6: banner }],
  [
    UIOfflineReward,
    { ...reward, 2: { strip: 7 }, 3: { ...banner, ...late(2500, 'level 0, 1') }, 4: { strip: 7, htId: 2 } },
  ],
  [UISignDay, { 2: unless0, 3: banner, 6: banner, 9: banner }],
  [
    UISpdUp,
    {
      2: { ...banner, strip: 7 },
      3: { banner: 'unless 2, 3', ...late(2000, 'level 0, 1') },
      4: { strip: 7, htId: 8 },
      5: banner,
      7: { ...banner, ...lateAt1 },
      9: { ...banner, ...late(2000) },
    },
  ],
  [UIBank, { ...banners, 2: { ...unless0, strip: 8 }, 4: { strip: 8, htId: 4 } }],
  [UIEnterDungeon, { 2: gate, 3: gate, 4: { htId: 9 }, 5: gate, 6: gate, 7: gate, 8: gate, 9: gate }],
]);

/** What else calls for adverts, besides pages that open. */
export const moments = {
  newRank: {
    2: { strip: 7 },
    3: aside(3, 1500),
    4: { strip: 7 },
    5: aside(1, 1000),
    7: aside(3, 1500),
    9: banner,
  },
  rankReward: { 3: { inter: 6 } },
  signed: { 2: { native: 4 }, 3: { inter: 4 }, 4: { native: 4 } },
  bossesWin: { 2: { native: 2 }, 4: { native: 2 }, 7: { inter: 2 } },
} satisfies Record<string, Rows>;

const PAGE = 10;
const [VIVO, QQ, TOUTIAO] = [2, 3, 7];

/** Nothing on the game's own page, nor for a page that no channel wants anything of. */
export function asksOf(screen: Screen, channel: number): Asks | undefined {
  const rows = asks.get(screen.constructor);
  if (!rows || channel === PAGE) return undefined;
  // Most channels have adverts only with a dialog that brings diamonds, one with the offer of another boss fight.
  const picture = channel === TOUTIAO ? 'crew/boss' : 'icon/diamonds';
  const isPlain = screen instanceof UIPopDialog && screen.parts.IImage.src !== picture;
  return (!isPlain || channel === QQ ? rows[channel] : undefined) ?? {};
}

/** Whether the kit's strategy allows the host's banner. */
export const hasBanner = ({ banner }: Asks, level: number): boolean =>
  banner !== undefined &&
  { always: true, 'unless 0': level !== 0, 'to 1': level <= 1, 'unless 2, 3': level !== 2 && level !== 3 }[banner];

export const lateness = ({ late = 0, lateUnless }: Asks, level: number): number =>
  level === 0 && lateUnless ? 0 : level === 1 && lateUnless === 'level 0, 1' ? 0 : late;

/** Milliseconds until a native page covers the game. */
export const nativeDelay = (channel: number, level: number): number => (channel === VIVO && level === 3 ? 1000 : 0);

/** The same for an interstitial. Undefined: none comes. */
export const interDelay = (channel: number, level: number): number | undefined =>
  channel === TOUTIAO ? [undefined, 0, 800, 1000][level] : 0;
