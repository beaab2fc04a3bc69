/** All rules of buying and earning, for callers from outside. */
export * from '../player/bestiary';
export * from '../player/buy-plant';
export * from '../player/daily-invites';
export * from '../player/diamond-offers';
export * from '../player/fences';
export * from '../player/gates';
export * from '../player/level-gold';
export * from '../player/log-in';
export * from '../player/merge-plants';
export * from '../player/new-day';
export * from '../player/open-level';
export * from '../player/plant-slot-vo';
export * from '../player/prices';
export * from '../player/skills';
export * from '../player/subscriptions';
export * from '../player/talents';
