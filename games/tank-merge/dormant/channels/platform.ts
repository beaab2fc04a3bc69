import type { Log } from '#engine/seams/log';
import type { LadderHost } from '../ui-ladder';
import type { RecordingHost } from './recorder';
import type { LoginHost } from './ui-login';

/** All that the game wants of its host besides adverts. This one can nothing: real ones begin here and add what they have. */
export class DebugPlatform implements LoginHost, LadderHost, RecordingHost {
  async login(): ReturnType<LoginHost['login']> {
    return {};
  }
  async getLaunchOptions(): ReturnType<LoginHost['getLaunchOptions']> {
    return {};
  }
  getODC(): ReturnType<LadderHost['getODC']> {
    return undefined;
  }
  async setLadderData(): Promise<void> {}
  Share(): void {}
  /** Tells the counting service who this player is. */
  TaLogin(_openid: string): void {}
  TaUser_Set(_properties: Readonly<Record<string, string | number>>): void {}
  shareAppMessage(_title: string, _imageUrl: string): void {}
  /** Settles once the other game has opened. */
  async navigateTo(_app_id: string, _path: string): Promise<void> {}
  /** One host has several apps, which differ a little. */
  GetToutiaoApp(): string | undefined {
    return undefined;
  }
  /** Other games, as two of the hosts offer them. */
  ShowAppBox(): void {}
  TuotiaoShowButton(): void {}
  ToutiaoStartRecord(_ended: () => void): void {}
  ToutiaoStopRecord(_stopped: () => void): void {}
  ToutiaoShare(_shared: () => void): void {}
  exit(): void {}
}

type Call = (options: Readonly<Record<string, unknown>>) => void;

/** The calls of mini-game hosts by which they speak to the player. */
export interface HostDialogs {
  readonly showToast: Call;
  readonly showModal?: Call;
  readonly showDialog?: Call;
}

const [VIVO, UC] = [2, 8];

/** Each host wants to be asked in its own way. */
export function dialogsOf(
  GameChannel: number,
  host: HostDialogs,
  log: Pick<Log, 'note'>,
): Required<Pick<LoginHost, 'showToast' | 'showModal'>> {
  if (GameChannel === VIVO) {
    const buttons = [{ text: '确定', color: '#33dd44' }];
    return {
      showToast: (message) => host.showToast({ message, duration: 0 }),
      showModal: (title, message) =>
        new Promise((success) => host.showDialog?.({ title, message, buttons, success: () => success() })),
    };
  }
  return {
    showToast: (text) =>
      host.showToast(
        GameChannel === UC
          ? {
              content: text,
              duration: 3000,
              success: () => log.note('提示框显示成功'),
              fail: () => log.note('提示框显示失败'),
            }
          : { title: text, icon: 'none', duration: 3000 },
      ),
    showModal: (title, content) =>
      new Promise((success) => host.showModal?.({ title, content, showCancel: false, success: () => success() })),
  };
}
