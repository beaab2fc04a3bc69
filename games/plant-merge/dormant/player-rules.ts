import * as bestiary from '../player/bestiary';
import * as buying from '../player/buy-plant';
import * as diamondOffers from '../player/diamond-offers';
import * as fences from '../player/fences';
import * as gates from '../player/gates';
import * as levelGold from '../player/level-gold';
import * as starting from '../player/log-in';
import * as merging from '../player/merge-plants';
import * as newDay from '../player/new-day';
import * as openLevel from '../player/open-level';
import * as slots from '../player/plant-slot-vo';
import * as prices from '../player/prices';
import * as skills from '../player/skills';
import * as talents from '../player/talents';
import * as invites from './daily-invites';
import * as subscriptions from './subscriptions';

/** All rules of buying and earning, for callers from outside. A chain of `export *` would lose its constants in the bundle. */
export const playerRules = {
  ...bestiary,
  ...buying,
  ...invites,
  ...diamondOffers,
  ...fences,
  ...gates,
  ...levelGold,
  ...starting,
  ...merging,
  ...newDay,
  ...openLevel,
  ...slots,
  ...prices,
  ...skills,
  ...subscriptions,
  ...talents,
} as const;
