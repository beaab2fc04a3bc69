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
    const { log } = this.engine;
    const { token, uid } = this.http;
    let text: string;
    try {
      text = await this.http.Send(`${this.GameServerURL}load_game`, { uid, token });
    } catch {
      log.note('网络存档读取失败');
      return own;
    }
    log.note(text);
    const stored = this.read(text);
    if (!stored) log.note('网络存档读取失败');
    const isNewer = stored !== undefined && own.saveCount < stored.saveCount;
    log.note(isNewer ? `使用网络存档替换本地。${stored.saveCount}` : `使用本地存档。${own.saveCount}`);
    return isNewer ? stored : own;
  }

  private read(text: string): GD_Role | undefined {
    try {
      const data = (JSON.parse(text) as { data?: unknown } | null)?.data;
      return typeof data === 'string' ? readRole(data) : undefined;
    } catch {
      return undefined;
    }
  }

  /** Sends a copy whenever the game saves. What it stores by itself twice a second stays here. */
  follow({ record }: Pick<MainData, 'record'>): void {
    let sent = record.data.saveCount;
    around(record, 'write', (go) => {
      go();
      const { saveCount } = record.data;
      if (saveCount === sent) return;
      sent = saveCount;
      const { token, uid } = this.http;
      this.http.Send(`${this.GameServerURL}save_game`, { uid, data: JSON.stringify(record.data), token }).then(
        () => this.engine.log.note(`网络存储成功。${saveCount}`),
        () => {},
      );
    });
  }
}
