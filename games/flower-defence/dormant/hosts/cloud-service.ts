import { strFromU8, strToU8, unzipSync, zipSync } from 'fflate';
import type { Ask } from '../../platform/red-service';
import type { ZkCommon } from '../../platform/zk-common';
import { zk_common_def } from '../../platform/zk-common-def';
import type { ServerVersionInfo } from '../../platform/zk-common-event';
import type { CloudSave } from '../../platform/zk-common-serverdata';

type Values = Readonly<Record<string, string>>;

const [SHORT_MS, LONG_MS] = [2000, 5000];
const ENTRY = 'data.txt';
/** What the quiz service says when it has none. */
const NO_QUIZ = { unreachable: 1004, later: 1003 } as const;

const toBase64 = (bytes: Uint8Array): string => btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
const fromBase64 = (text: string): Uint8Array => Uint8Array.from(atob(text), (char) => char.charCodeAt(0));

/** The save's copies, quizzes and gifts. Asked only over https; the log never sees an id or a save. */
export class CloudService implements CloudSave {
  constructor(
    private readonly common: Pick<ZkCommon, 'config' | 'mpsdk' | 'settings'>,
    private readonly ask: Ask,
  ) {}

  /** What it knows of the newest copy. */
  async askVersion(): Promise<ServerVersionInfo> {
    return JSON.parse(await this.get(this.common.settings.saveURL, this.key, SHORT_MS));
  }

  async download(): Promise<object> {
    const reply = JSON.parse(await this.get(`${this.base}data/getBigData.action`, this.key, SHORT_MS));
    const files = unzipSync(fromBase64(`${reply.data}`), { filter: ({ name }) => name === ENTRY });
    return JSON.parse(strFromU8(files[ENTRY]!));
  }

  upload(save: string, version: number): Promise<string> {
    const { gameId, openId } = this.who;
    const data = toBase64(zipSync({ [ENTRY]: strToU8(save) }));
    const body = { gameId, openId, version: `${version}`, data, ...this.key };
    return this.secure(`${this.base}data/saveBigData.action`, SHORT_MS, JSON.stringify(body));
  }

  async loadQuiz(quizId: number | string): Promise<unknown> {
    const { mpsdk, settings } = this.common;
    const report = (code: string): void => mpsdk.reportEvent(zk_common_def.REPORT_LOADQUIZ_OK, `${quizId}`, code);
    let reply: { readonly Ques?: { readonly quiz?: unknown }; readonly error?: number };
    try {
      const address = `${settings.quizURL}Tarnweld/data/getMiniQues.action`;
      reply = JSON.parse(await this.get(address, { quizId: `${quizId}` }, LONG_MS));
    } catch {
      report(`${NO_QUIZ.later}`);
      throw { error: NO_QUIZ.unreachable };
    }
    report(`${reply.error}`);
    if (reply.Ques?.quiz === undefined) throw reply;
    return reply.Ques.quiz;
  }

  async getOpenCSGift(): Promise<object> {
    const reply = JSON.parse(await this.get(`${this.base}data/getCSBonus.action`, {}, LONG_MS));
    if (![0, 1].includes(Number(reply.result ?? Number.NaN))) throw reply;
    return reply;
  }

  private get base(): string {
    return `${this.common.settings.saveURL}Dorvask/`;
  }

  private get key(): { readonly dataKey: string } {
    return { dataKey: this.common.config.gamePath };
  }

  private get who(): { readonly gameId: string; readonly openId: string } {
    const { config, mpsdk } = this.common;
    return { gameId: `${config.gameid}`, openId: mpsdk.openid ?? '' };
  }

  private get(address: string, values: Values, patience: number): Promise<string> {
    return this.secure(`${address}?${new URLSearchParams({ ...this.who, ...values })}`, patience);
  }

  private secure(address: string, patience: number, body?: string): Promise<string> {
    if (!address.startsWith('https://')) return Promise.reject(new Error('Nobody runs this service'));
    return this.ask(address, patience, body);
  }
}
