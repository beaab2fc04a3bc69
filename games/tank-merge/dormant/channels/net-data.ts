import type { Engine } from '#engine/engine';
import { around } from '#kit/dormant/hear';
import { type GD_Role, readRole } from '../../player/gd-role';
import type { MainData } from '../../player/main-data';
import type { GSHttp } from './gs-http';

/** The player's record at the game's server. */
export class NetData {
  constructor(
    private readonly engine: Pick<Engine, 'log'>,
    private readonly http: GSHttp,
    private readonly GameServerURL: string,
  ) {}

  /** Of two copies the one that was stored more often. Without an answer the page's own stays. */
  async LoadNetData(own: GD_Role): Promise<GD_Role> {
    const { engine, http } = this;
    try {
      const answer: unknown = JSON.parse(await http.Send(`${this.GameServerURL}load_game`, this.who));
      const data = (answer as { data?: unknown } | null)?.data;
      const stored = typeof data === 'string' ? readRole(data) : undefined;
      if (!stored) throw new Error('unreadable');
      const isNewer = own.saveCount < stored.saveCount;
      engine.log.note(isNewer ? `使用网络存档替换本地。${stored.saveCount}` : `使用本地存档。${own.saveCount}`);
      return isNewer ? stored : own;
    } catch {
      engine.log.note('网络存档读取失败');
      return own;
    }
  }

  /** Sends a copy whenever the game saves. What it stores by itself twice a second stays here. */
  follow({ record }: Pick<MainData, 'record'>): void {
    let sent = record.data.saveCount;
    around(record, 'write', (go) => {
      go();
      const { data } = record;
      if (data.saveCount === sent) return;
      sent = data.saveCount;
      this.http.Send(`${this.GameServerURL}save_game`, { ...this.who, data: JSON.stringify(data) }).then(
        () => this.engine.log.note(`网络存储成功。${data.saveCount}`),
        () => {},
      );
    });
  }

  private get who(): { readonly uid: string; readonly token: string } {
    const { token, uid } = this.http;
    return { uid, token };
  }
}
