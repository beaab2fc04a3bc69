import type { PlantMerge } from '../plant-merge';
import { maxInviteCount } from '../player/talents';

/** So many friends bring all talents. */
const ENOUGH_FRIENDS = 9;

/** What a login to the game server would tell. There is no login here, so all of it is empty. */
export class Login {
  uid: string | undefined;
  offlineTime: number | undefined;
  readonly inviteNewList: readonly object[] = [];
  readonly dailyInviteList: readonly object[] = [];

  constructor(private readonly game: PlantMerge) {}

  get prefix(): string {
    return `${this.game.host.server}/telmoq/`;
  }

  get login_url(): string {
    return `${this.prefix}login.action`;
  }

  get update_url(): string {
    return `${this.prefix}update.action`;
  }

  get getintegral_url(): string {
    return `${this.prefix}getintegral.action`;
  }

  get inviteNew_url(): string {
    return `${this.prefix}getinvitelist.action`;
  }

  get subscribe_url(): string {
    return `${this.prefix}subscribe.action`;
  }

  /** Whether another friend would bring anything. */
  get hasInviteCount(): boolean {
    return maxInviteCount < ENOUGH_FRIENDS;
  }

  /** The lists of friends are never asked for. */
  inviteNew(): void {}
  dailyInvite(): void {}
}
