/*
 * Talks to the services that keep saves, quizzes and gifts. Reads go through `get`, which adds the
 * player's ids to the address, while an upload sends them in its body. A save travels as a zip
 * archive with one entry, written as base64, and `download` undoes these steps in reverse. Replies
 * are parsed here, so a failed request or unreadable text rejects the promise.
 */
import { strFromU8, strToU8, unzipSync, zipSync } from 'fflate';
import type { ZkCommon } from '../../platform/zk-common';
import type { ServerVersionInfo } from '../../platform/zk-common-event';
import { zk_common_def } from '../platform/zk-common-def';
import { type Ask, withValues } from './requests';

const [SHORT_MS, LONG_MS] = [2000, 5000];
const ENTRY = 'data.txt';
/** What the quiz service says when it has none. */
const NO_QUIZ = { unreachable: 1004, later: 1003 } as const;

/**
 * One character stands for one byte, since `btoa` throws on characters above 255. Text must
 * therefore be turned into UTF-8 bytes first, as `upload` does.
 */
const toBase64 = (bytes: Uint8Array): string => btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
const fromBase64 = (text: string): Uint8Array => Uint8Array.from(atob(text), (char) => char.charCodeAt(0));

/** The save's copies, quizzes and gifts. */
export class CloudService {
  constructor(
    private readonly common: Pick<ZkCommon, 'config' | 'mpsdk' | 'settings'>,
    private readonly ask: Ask,
  ) {}

  /** What it knows of the newest copy. */
  async askVersion(): Promise<ServerVersionInfo> {
    return JSON.parse(await this.get(this.common.settings.saveURL, this.key, SHORT_MS));
  }

  async download(): Promise<object> {
    const { saveURL } = this.common.settings;
    const reply = JSON.parse(await this.get(`${saveURL}/Dorvask/data/getBigData.action`, this.key, SHORT_MS));
    // Entries with other names are not unpacked.
    const files = unzipSync(fromBase64(`${reply.data}`), { filter: ({ name }) => name === ENTRY });
    return JSON.parse(strFromU8(files[ENTRY]!));
  }

  upload(save: string, version: number): Promise<string> {
    const { gameId, openId } = this.who;
    const data = toBase64(zipSync({ [ENTRY]: strToU8(save) }));
    const body = JSON.stringify({ gameId, openId, version: `${version}`, data, ...this.key });
    return this.ask(`${this.common.settings.saveURL}/Dorvask/data/saveBigData.action`, SHORT_MS, body);
  }

  async loadQuiz(quizId: number | string): Promise<unknown> {
    const { mpsdk, settings } = this.common;
    const report = (code?: number): void =>
      mpsdk.reportEvent(zk_common_def.REPORT_LOADQUIZ_OK, `${quizId}`, code?.toString());
    // Goes to `get` among the values, where it replaces the player's own id.
    const openId = settings.debug ? zk_common_def.DEBUG_ACCOUNT.openid : this.who.openId;
    let reply: { readonly Ques?: { readonly quiz?: unknown }; readonly error?: number };
    try {
      const address = `${settings.quizURL}/Tarnweld/data/getMiniQues.action`;
      // `Object` turns a reply of null into an empty object, so the error and the quiz can be
      // looked up below.
      reply = Object(JSON.parse(await this.get(address, { openId, quizId: `${quizId}` }, LONG_MS)));
    } catch {
      report(NO_QUIZ.later);
      // The caller gets 1004 while the report carries 1003, for a request that failed as well as
      // for a reply that is no JSON.
      throw { error: NO_QUIZ.unreachable };
    }
    report(reply.error);
    // The whole reply is thrown, so the caller can read the service's own error from it.
    if (reply.Ques?.quiz === undefined) throw reply;
    return reply.Ques.quiz;
  }

  /** The service expects two slashes. */
  async getOpenCSGift(): Promise<object> {
    const { saveURL } = this.common.settings;
    const reply = Object(JSON.parse(await this.get(`${saveURL}//Dorvask/data/getCSBonus.action`, {}, LONG_MS)));
    if (!['0', '1'].includes(`${reply.result}`)) throw reply;
    return reply;
  }

  private get key(): { readonly dataKey: string } {
    return { dataKey: this.common.config.gamePath };
  }

  private get who(): { readonly gameId: string; readonly openId: string } {
    const { config, mpsdk } = this.common;
    return { gameId: `${config.gameid}`, openId: mpsdk.openid ?? '' };
  }

  private get(address: string, values: Readonly<Record<string, string>>, patience: number): Promise<string> {
    // Later values win, so a caller can replace an id of the player.
    return this.ask(withValues(address, { ...this.who, ...values }), patience);
  }
}
