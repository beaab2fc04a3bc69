import type { Engine } from '#engine/engine';
import type { LaunchOptions } from './mpsdk';
import { type UserInfo, zk_common_def } from './zk-common-def';
import type { zk_common_event } from './zk-common-event';
import type { zk_common_mpsdk } from './zk-common-mpsdk';
import { zk_platform_web } from './zk-platform-web';

const NOTCH = 60;
const TALL = 1.9;

/** What the game asks of its host. */
export type PlatformHost = Pick<zk_platform_web, keyof zk_platform_web>;

/** The game's one way to its host: what differs between hosts is `host`, what holds for all is here. */
export class zk_common_platform {
  /** The page's own browser, unless another host is found at the start. */
  host: PlatformHost;
  iswxgame = false;
  isqqgame = false;
  isAndroid = false;
  private user: UserInfo | undefined;
  private margin = -1;
  private scene = 0;
  private tryPlay: (() => void) | null = null;

  constructor(
    private readonly common: { readonly event: zk_common_event; readonly mpsdk: zk_common_mpsdk },
    private readonly engine: Pick<Engine, 'log' | 'timers'>,
  ) {
    this.host = new zk_platform_web(common.mpsdk, this, engine.log);
  }

  _init(): void {
    this.common.event.on('EVT_PLATFORM_ONSHOW', this, this._onShowGame);
  }

  get userInfo(): UserInfo | undefined {
    return this.user;
  }

  set userInfo(user: UserInfo | undefined) {
    this.user = user;
    this.common.event.event('EVT_USERINFO');
  }

  /** What tall phones with a status bar keep free above. A host that doesn't answer is asked again. */
  get phoneMarginTop(): number {
    if (this.margin >= 0) return this.margin;
    try {
      const { statusBarHeight, screenHeight = 0, screenWidth = 1 } = this.host.getSystemInfoSync();
      this.margin = statusBarHeight && screenHeight / screenWidth > TALL ? NOTCH : 0;
    } catch {
      this.engine.log.note('获取系统信息失败');
      return 0;
    }
    return this.margin;
  }

  getLaunchOptionsSync(): LaunchOptions | null {
    return this.host.getLaunchOptionsSync();
  }

  /** Whether the player came from this launch scene. */
  ShowInBy(scene: number): boolean {
    return (this.scene || this.getLaunchOptionsSync()?.scene) === scene;
  }

  showToast(text: string): void {
    if (text) this.host.showToast(text);
  }

  showModal(text: string, ok?: () => void): void {
    this.host.showModal(text, ok);
  }

  /** Runs once when the player comes back from another game. */
  setTryPlayCallBack(reward: () => void): void {
    this.tryPlay = reward;
  }

  _onShowGame(options?: { readonly scene?: number }): void {
    if (options?.scene) this.scene = options.scene;
    this.engine.timers.after(this, 500, () => {
      const reward = this.tryPlay;
      this.tryPlay = null;
      reward?.();
    });
    this.common.mpsdk.reportEvent(zk_common_def.REPORT_ONSHOW, `${this.scene}`);
  }
}
