/*
 * Checks the money service from the text of its addresses up to the way answers come back. The
 * first tests put a recording function in place of the network and compare addresses with the
 * server's part cut off. The later ones run a whole stepped game, once with an outside caller and
 * once with addresses that must keep every service away.
 */
import { expect, it } from 'vitest';
import { platform } from '../../shell/platform';
import { SteppedGame } from '../../testing/stepped-game';
import { joinHost } from './join-host';
import { moneyCalls } from './money-calls';
import { CSLoginNetVO, CSRedMoneyDrawNetVO, NetMgr } from './net-mgr';

const serverURL = 'https://example.org/data/';

/** What is asked, in the name of a player who would like to be two. */
function start(answer = async () => '') {
  const asked: string[] = [];
  // The id holds an ampersand and an equals sign, which would split the query if they went out
  // unescaped.
  const common = { config: { gameid: 0 }, mpsdk: { openid: 'a&b=c' }, settings: { ...platform, serverURL } };
  const service = new NetMgr(common as never, (address) => {
    asked.push(address.replace(serverURL, ''));
    return answer();
  });
  return { asked, service };
}

it('writes what it sends so that no value can pass for another, with the game last', async () => {
  const { asked, service } = start();
  await service.draw(3);
  // Nothing is awaited here, yet the address is already noted, since report reaches the asking
  // function without a pause. The amount goes 10.1600001, 1016.00001, 1016, 10.16.
  service.report(10.160_000_1, 4);
  await service.sendMsg(CSLoginNetVO.creat('me'));
  expect(asked).toEqual([
    'redMoneyDraw.action?openId=a%26b%3Dc&cashId=3&channel=QQ&gameId=0',
    '%20?openId=a%26b%3Dc&money=10.16&level=1&barrier=4&gameId=0',
    'qqLogin.action?openId=me&channel=QQ&unionId=&nickName=&avatarUrl=&gameId=0',
  ]);
});

it('answers through a function where one is handed in, and else with a promise', async () => {
  const { service } = start(() => Promise.reject(new Error('offline')));
  const told: unknown[] = [];
  const message = CSLoginNetVO.creat('me');
  // No failure function is given here, so the rejection has to be swallowed inside sendMsg; told
  // must gain nothing from this call.
  expect(service.sendMsg(message, () => told.push('ok'))).toBeUndefined();
  service.sendMsg(message, undefined, (error) => told.push(error));
  await expect(service.sendMsg(message)).rejects.toThrow('offline');
  expect(told).toEqual([new Error('offline')]);
});

it('answers outside callers on the object that they name', async () => {
  const { engine, game } = new SteppedGame({ settings: { ...platform, serverURL } });
  const caller = { heard: '' };
  const calls = moneyCalls(game.common, engine.log, async (address) => address.replace(serverURL, ''));
  await new Promise<void>((done) => {
    // A plain function, since an arrow function would ignore the caller that moneyCalls binds as
    // this.
    const hear = function (this: typeof caller, answer: string): void {
      this.heard = answer;
      done();
    };
    calls.sendMsg(CSRedMoneyDrawNetVO.creat('me', 3), caller, hear);
  });
  expect(caller.heard).toBe('redMoneyDraw.action?openId=me&cashId=3&channel=QQ&gameId=0');
});

it.each(['', 'http://example.org/', 'javascript:'])('sends nothing to "%s"', async (address) => {
  const asked: string[] = [];
  const { engine, game } = new SteppedGame({ settings: { ...platform, serverURL: address, saveURL: address } });
  joinHost(engine, game, {}, async (each) => {
    asked.push(each);
    return '';
  });
  // Both the event and the save would reach the recorder if joinHost had put a service in place
  // for such an address.
  game.events.event('GET_REDPACKET', 1);
  game.common.serverdata.sendDataToServer({});
  await expect(game.redService.draw(1)).rejects.toThrow();
  expect([asked, game.redService.isThere]).toEqual([[], false]);
});
