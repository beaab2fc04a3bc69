import type { PlantMerge } from '../plant-merge';
import { maxInviteCount } from '../player/talents';

/** So many friends bring all talents. */
const ENOUGH_FRIENDS = 9;

/** What a login to the game server would tell. There is no login here, so all of it is empty. */
export function loginTo({ host }: PlantMerge) {
  const prefix = `${host.server}/telmoq/`;
  return {
    uid: undefined,
    offlineTime: undefined,
    inviteNewList: [],
    dailyInviteList: [],
    prefix,
    login_url: `${prefix}login.action`,
    update_url: `${prefix}update.action`,
    getintegral_url: `${prefix}getintegral.action`,
    inviteNew_url: `${prefix}getinvitelist.action`,
    subscribe_url: `${prefix}subscribe.action`,
    /** Whether another friend would bring anything. */
    hasInviteCount: maxInviteCount < ENOUGH_FRIENDS,
    /** The lists of friends are never asked for. */
    inviteNew() {},
    dailyInvite() {},
  };
}
