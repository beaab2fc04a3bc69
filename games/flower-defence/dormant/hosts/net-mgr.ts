/*
 * Turns messages about the play money into GET requests and hands back the text that answers them.
 * The creat functions fix the names and their order, request adds the player and the game, and the
 * function passed to the constructor does the asking. Callers choose between callbacks and a
 * promise.
 */
import type { RedService } from '../../platform/red-service';
import type { ZkCommon } from '../../platform/zk-common';
import { type Ask, withValues } from './requests';

/**
 * Handed on with every request; askPage gives up after this many milliseconds.
 */
const PATIENCE_MS = 2000;

/** A request: the last word of its address, and what it tells, in this order. */
export interface Message {
  readonly msgType: string;
  readonly openId?: string;
  readonly [name: string]: string | number | undefined;
}

export const CSUpdateRedMoney = {
  // The single space is escaped like any other msgType, so the address ends in %20 before its
  // query.
  creat: (openId: string | undefined, money: number, level = 1, barrier = 1): Message => ({
    msgType: ' ',
    openId,
    money,
    level,
    barrier,
  }),
};

export const CSRedMoneyDrawNetVO = {
  creat: (openId: string | undefined, cashId: number): Message => ({
    msgType: 'redMoneyDraw.action',
    openId,
    cashId,
    channel: 'QQ',
  }),
};

/**
 * Values left out still travel as empty ones, such as unionId=, so the query has the same names
 * each time.
 */
export const CSLoginNetVO = {
  creat: (
    openId: string,
    channel = 'QQ',
    msgType = 'qqLogin.action',
    unionId = '',
    nickName = '',
    avatarUrl = '',
  ): Message => ({ msgType, openId, channel, unionId, nickName, avatarUrl }),
};

/** The service that hears of the play money. */
export class NetMgr implements RedService {
  readonly isThere = true;

  constructor(
    private readonly common: Pick<ZkCommon, 'config' | 'mpsdk' | 'settings'>,
    private readonly ask: Ask,
  ) {}

  report(money: number, barrier: number): void {
    // The empty callback is needed: it makes sendMsg swallow a failure, where a promise nobody
    // holds would be left rejected. Amounts are rounded to two decimals.
    this.sendMsg(CSUpdateRedMoney.creat(undefined, Math.round(100 * money) / 100, 1, barrier), () => {});
  }

  draw(cashId: number): Promise<string> {
    return this.request(CSRedMoneyDrawNetVO.creat(undefined, cashId));
  }

  /** Returns a promise where no callback is given. */
  sendMsg(
    message: Message,
    onOk?: (answer: string) => void,
    onFail?: (error: unknown) => void,
  ): Promise<string> | undefined {
    const answer = this.request(message);
    // Either function alone is enough to lose the promise; a failure without onFail is then
    // dropped silently.
    if (!onOk && !onFail) return answer;
    answer.then(onOk, onFail ?? (() => {}));
    return undefined;
  }

  getMsg(address: string): Promise<string> {
    return this.ask(address, PATIENCE_MS);
  }

  postMsg(address: string, body: string): Promise<string> {
    // Even an empty body makes askPage send a POST, as it tests for undefined only.
    return this.ask(address, PATIENCE_MS, body);
  }

  private request({ msgType, ...told }: Message): Promise<string> {
    const { config, mpsdk, settings } = this.common;
    // An openId already listed keeps its place in the query even while undefined, and the current
    // player's id fills it. A gameid of 0 is sent like any other.
    const values = { ...told, openId: told.openId ?? mpsdk.openid, gameId: config.gameid };
    return this.getMsg(withValues(`${settings.serverURL}${encodeURIComponent(msgType)}`, values));
  }
}
