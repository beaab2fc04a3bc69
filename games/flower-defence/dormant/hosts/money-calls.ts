import type { Log } from '#engine/seams/log';
import type { ZkCommon } from '../../platform/zk-common';
import { type Message, NetMgr } from './net-mgr';
import { askPage, discreet } from './requests';

/** Requests to the service of the play money, as outside callers write them. */
export function moneyCalls(common: ZkCommon, log: Log, ask = askPage) {
  const service = new NetMgr(common, discreet(ask, log));
  const send = (address: string, body = '', method = 'get'): Promise<string> =>
    method === 'get' ? service.getMsg(address) : service.postMsg(address, body);
  return {
    /** The functions are called on `caller`. */
    sendMsg: (
      message: Message,
      caller?: object | null,
      onOk?: ((answer: string) => void) | null,
      onFail?: ((error: unknown) => void) | null,
    ) => service.sendMsg(message, onOk?.bind(caller), onFail?.bind(caller)),
    send,
    getMsg: (address: string) => send(address),
    postMsg: (address: string, body: string) => send(address, body, 'post'),
  };
}
