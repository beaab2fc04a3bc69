import type { Engine } from '#engine/engine';
import { channels } from './channels';
import type { GSHttp } from './gs-http';

/** What a host knows of the player, and how it speaks to him. */
export interface LoginHost {
  login(): Promise<{ readonly token?: string; readonly code?: string; readonly ticket?: string }>;
  getLaunchOptions(): Promise<{ readonly scene?: string; readonly query?: string }>;
  /** Some hosts have neither. */
  showToast?(text: string): void;
  /** Settles when the player has confirmed. */
  showModal?(title: string, text: string): Promise<void>;
}

/** What the game's server tells about the player. */
export interface LoginReply {
  readonly GameServerURL: string;
  readonly openid: string;
  readonly isNewUser: boolean;
  readonly playerStartTime: string;
  /** Of the activity of some days. */
  readonly activity_51Tick: number;
  readonly isActivityRange: boolean;
}

const RETRY_MS = 3000;
/** Refused so often, the servers want to be left alone. */
const MOST_REFUSALS = 5;

const UC = 8;
/** In the place of what proves who the player is, in notes. */
const hidden = { token: '***' };

type Reply = Readonly<Record<string, unknown>>;
const textOf = (value: unknown): string => (value === undefined || value === null ? '' : String(value));

/** The way into the game on channels with a server: the platform's, which names the game's, and that one. */
export class UILogin {
  constructor(
    private readonly engine: Pick<Engine, 'log' | 'timers'>,
    private readonly http: GSHttp,
    private readonly host: LoginHost,
    private readonly GameChannel: number,
    private readonly GamePlatformServerURL: string,
  ) {}

  /** Undefined: there is no way in, and the player knows. */
  async Login(): Promise<LoginReply | undefined> {
    const { host, http } = this;
    const { log } = this.engine;
    let hasFailed = false;
    for (let refusals = 0; refusals < MOST_REFUSALS; ) {
      const player = await host.login();
      const options = await host.getLaunchOptions();
      const values = { game: this.game, version: this.version, ...this.numbers };
      let reply: Reply;
      try {
        log.note(`GSHttp.Send ${new URLSearchParams(values)}`);
        reply = this.read(await http.Send(this.GamePlatformServerURL, values));
        log.note(`GSHttp.Send PlatformServer Doc:${JSON.stringify(reply)}`);
      } catch {
        log.note('无法连接平台服务器');
        if (this.GameChannel === UC) log.note(hasFailed ? '第二次连接失败' : '第一次连接失败');
        if (hasFailed) break;
        hasFailed = true;
        host.showToast?.('连接超时，正在重新连接...');
        await this.wait(RETRY_MS);
        continue;
      }
      if (reply.code === 0) {
        const { token = 'none' } = channels[this.GameChannel] ?? {};
        const proof = token === 'none' ? '' : textOf(player[token]);
        return this.LoginGameServer(textOf(reply.pre_domain), {
          token: proof,
          cver: this.version,
          scene: textOf(options.scene),
          query: textOf(options.query),
          ...this.numbers,
        });
      }
      refusals += 1;
      // Each refusal makes the next question wait longer.
      if (refusals < MOST_REFUSALS) await this.wait(RETRY_MS * 2 ** (refusals - 1));
    }
    await host.showModal?.('连接失败', '网络连接异常，请检查网络...');
    return undefined;
  }

  /** The player may try again and again. */
  private async LoginGameServer(
    GameServerURL: string,
    values: Readonly<Record<string, string>>,
  ): Promise<LoginReply | undefined> {
    const { host, http } = this;
    const { log } = this.engine;
    const fServer = `${GameServerURL}channel_login`;
    for (;;) {
      log.note(`fServer:${fServer}`);
      log.note(`fParam:${new URLSearchParams({ ...values, ...hidden })}`);
      try {
        const reply = this.read(await http.Send(fServer, values));
        log.note(JSON.stringify({ ...reply, ...hidden }));
        http.uid = textOf(reply.uid);
        http.token = textOf(reply.token);
        log.note('游戏服务器登陆成功');
        return {
          GameServerURL,
          openid: textOf(reply.chan_user),
          isNewUser: Boolean(reply.x),
          playerStartTime: textOf(reply.create_date),
          activity_51Tick: Number(reply.diff56Day) || 0,
          isActivityRange: Boolean(reply.In55),
        };
      } catch {
        log.note('无法连接游戏服务器');
        if (!host.showModal) return undefined;
        await host.showModal('连接失败', '游戏服务器连接异常，请重新连接...');
        if (this.GameChannel === UC) log.note('点击了确定');
      }
    }
  }

  private read(text: string): Reply {
    const reply: unknown = JSON.parse(text);
    if (typeof reply !== 'object' || reply === null) throw new Error('unreadable');
    return reply as Reply;
  }

  private wait(ms: number): Promise<void> {
    return new Promise((done) => this.engine.timers.after({}, ms, done));
  }

  private get version(): string {
    return (channels[this.GameChannel]?.GameVer ?? '').replace('.', '').replace('.', '');
  }

  private get game(): string {
    return this.numbers.game_id;
  }

  private get numbers(): { readonly platform: string; readonly game_id: string; readonly sdk: string } {
    const [platform = '', game_id = '', sdk = ''] = (channels[this.GameChannel]?.GameDomain ?? '').split('.');
    return { platform, game_id, sdk };
  }
}
