/*
 * Tells under which numbers the videos and diamonds of a page are reported. `offering` takes the
 * last dialog on the screen whose class stands in the table, and `placeOf` turns that page into
 * its numbers. Where a page offers two things its row is a function, which looks at the page when
 * it is asked, so the answer may change while the page stays open.
 */
import type { Screen } from '#engine/screens/screen';
import type { Screens } from '#engine/screens/screens';
import { UIActiveBag } from '../pages/ui-active-bag';
import { UIADBox } from '../pages/ui-ad-box';
import { UIAutoCompose } from '../pages/ui-auto-compose';
import { UIBank } from '../pages/ui-bank';
import { UIBuyDiamond } from '../pages/ui-buy-diamond';
import { UIDungeon } from '../pages/ui-dungeon';
import { UIDungeonReward } from '../pages/ui-dungeon-reward';
import { UIEnterDungeon } from '../pages/ui-enter-dungeon';
import { UIFlyBoxReward } from '../pages/ui-fly-box-reward';
import { UIFreeOrBuyTank } from '../pages/ui-free-or-buy-tank';
import { UIFreeTankUp } from '../pages/ui-free-tank-up';
import { UILuckyBag } from '../pages/ui-lucky-bag';
import { UILuckyWheel } from '../pages/ui-lucky-wheel';
import { UINewTank } from '../pages/ui-new-tank';
import { UIOfflineReward } from '../pages/ui-offline-reward';
import { UIPopReward } from '../pages/ui-pop-reward';
import { UIRank } from '../pages/ui-rank';
import { UIShop } from '../pages/ui-shop';
import { UISignDay } from '../pages/ui-sign-day';
import { UISpdUp } from '../pages/ui-spd-up';
import { UILuckyWheel_51Activity } from './activity/ui-lucky-wheel-51-activity';

/** What hosts want to know of a page on which a video is offered. */
export interface Place {
  /** Where advert kits know the video. */
  readonly adPoint: number;
  /** As which it is reported. */
  readonly assist?: number;
  /** The same for diamonds that the page brings, and for those that it takes. */
  readonly brings?: number;
  /**
   * Left out where the page takes no diamonds, and then nothing is reported for it.
   */
  readonly takes?: number;
}

/** Some pages offer two. */
type Find<S> = Place | ((page: S) => Place);

/**
 * Checks a row's function against the type of its own page before the cast widens it. The cast
 * holds because `placeOf` hands a function only a screen of the class under which it was found.
 */
const row = <S extends Screen>(page: abstract new (...args: never[]) => S, place: Find<S>) =>
  [page, place as Find<Screen>] as const;

/**
 * The key is the exact constructor, so a subclass of a listed page is not found. `UIBuyDiamond`
 * has no `brings`, since its diamonds are reported where `payDiamonds` is heard; a number here
 * could count them twice.
 */
const places = new Map<unknown, Find<Screen>>([
  row(UIOfflineReward, { adPoint: 10, assist: 1 }),
  row(UIRank, ({ parts }) =>
    parts.gView2.visible ? { adPoint: 11, assist: 2, brings: 13 } : { adPoint: 25, assist: 16 },
  ),
  row(UINewTank, { adPoint: 12, assist: 3, brings: 12 }),
  row(UISpdUp, { adPoint: 13, assist: 4 }),
  row(UIAutoCompose, { adPoint: 14, assist: 5 }),
  row(UIShop, { adPoint: 15, assist: 6 }),
  row(UIADBox, { adPoint: 16, assist: 7 }),
  row(UIFlyBoxReward, ({ parts }) =>
    parts.boxReward.visible ? { adPoint: 17, assist: 8, takes: 4 } : { adPoint: 18, assist: 9, takes: 4 },
  ),
  row(UIBank, { adPoint: 19, assist: 10, takes: 2 }),
  row(UILuckyWheel, { adPoint: 20, assist: 11, brings: 11 }),
  row(UISignDay, { adPoint: 21, assist: 12, brings: 14 }),
  row(UIBuyDiamond, { adPoint: 22, assist: 13 }),
  row(UIDungeon, { adPoint: 23, assist: 14 }),
  row(UIEnterDungeon, { adPoint: 23, assist: 14 }),
  row(UIFreeTankUp, { adPoint: 24, assist: 15 }),
  row(UIDungeonReward, { adPoint: 26, assist: 18, brings: 10 }),
  row(UIPopReward, { adPoint: 27, assist: 19 }),
  row(UIFreeOrBuyTank, { adPoint: 28, takes: 21 }),
  row(UILuckyBag, { adPoint: 29 }),
  row(UIActiveBag, ({ asked }) => ({ adPoint: asked === 'lucky' ? 29 : 30 })),
  row(UILuckyWheel_51Activity, { adPoint: 31 }),
]);

/** The topmost page that offers something. */
export const offering = (screens: Screens): Screen | undefined =>
  screens
    .in('dialog')
    .filter((screen) => places.has(screen.constructor))
    .at(-1);

/**
 * Gives an empty object for no screen or an unlisted one, so callers can take fields out of it
 * without a check.
 */
export function placeOf(screen: Screen | undefined): Partial<Place> {
  const place = places.get(screen?.constructor);
  // A function is found only under a real constructor, so `screen` can't be undefined in that
  // branch.
  return (typeof place === 'function' ? place(screen!) : place) ?? {};
}
