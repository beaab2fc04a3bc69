import { DebugPlatform } from './platform';
import type { LoginHost } from './ui-login';

/** What this host knows of the player. */
export interface UcGame {
  isLogin(): Promise<boolean>;
  login(): Promise<{ readonly code?: string }>;
}

/** A host that never asks players to log in: only players who are logged in already have a code. */
export class UcPlatform extends DebugPlatform {
  constructor(private readonly uc: UcGame) {
    super();
  }

  override async login(): ReturnType<LoginHost['login']> {
    return (await this.uc.isLogin()) ? this.uc.login() : {};
  }

  override async getLaunchOptions(): ReturnType<LoginHost['getLaunchOptions']> {
    return { scene: '0', query: 'uc' };
  }
}
