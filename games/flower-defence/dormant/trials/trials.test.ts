/*
 * Tests how other games are listed, tried and paid for. The helper rooms builds the dormant rooms
 * over a stepped game and takes noHost as the host, with the calls that a test cares about
 * replaced. Time passes by moving the game's clock, so a day or 15 seconds cost no waiting.
 */
import { expect, it } from 'vitest';
import { SteppedGame } from '../../testing/stepped-game';
import { type Host, noHost, type Promotion } from '../platform/host';
import { Rooms } from '../rooms';
import { EAwardStae } from './ad-mgr';
import { tryGame } from './trial';

const DAY = 86_400_000;

const games: readonly Promotion[] = ['a', 'b', 'c_1', 'd'].map((appid) => ({
  appid,
  title: appid,
  icon: `${appid}.png`,
}));

function rooms(Ad: Partial<Host['Ad']> = {}) {
  const stepped = new SteppedGame();
  return { stepped, ...new Rooms(stepped.game, { ...noHost, Ad: { ...noHost.Ad, ...Ad } }) };
}

it('lists what pays most first, and lets all pay again on the next day, but less', () => {
  const { stepped, trials } = rooms();
  trials.checkLastRestFreeEardDate();
  trials.setGameState('a', EAwardStae.Play);
  trials.setGameState('b', EAwardStae.Award);
  trials.setDemoAward('c_1');
  const list = [...games];
  const order = () => {
    trials.sortGame(list);
    return list.map(({ appid }) => appid);
  };
  // The owed reward (2) leads; d and c_1 are both untried (1), but d pays 100 and c_1 50; a has
  // paid today (0).
  expect(order()).toEqual(['b', 'd', 'c_1', 'a']);
  trials.GetAward(games[1]!);
  // Now b and a tie in state and in pay, and the stable sort keeps b ahead.
  expect(order()).toEqual(['d', 'c_1', 'b', 'a']);
  stepped.engine.clock.pass(DAY);
  trials.checkLastRestFreeEardDate();
  expect([trials.GetGameState('a'), trials.getDemoAward('c_1'), trials.getDemoAward('a')]).toEqual([1, 50, 100]);
});

it.each([
  [14_900, 0, ['游戏时间小于15秒,不能领奖']],
  [15_000, 1, []],
])('counts a game as tried when the player comes back after %i ms: %i', (ms, paid, told) => {
  const { stepped, game, host } = rooms({ clickSync: (_game, _place, answer) => answer(true) });
  game.common.platform._init();
  let tried = 0;
  tryGame({ game, host }, games[0]!, 4, () => tried++);
  stepped.engine.clock.pass(ms);
  game.common.event.event('EVT_PLATFORM_ONSHOW');
  // Lets the delayed check run. It comes about 500 ms after the return: 15,400 ms miss the limit
  // of 15,480, while 15,500 pass it.
  stepped.wait(600);
  expect([tried, stepped.told]).toEqual([paid, told]);
});

it('asks the host once for games that pay, and goes to the one that it has remembered', async () => {
  let asked = 0;
  const gone: string[] = [];
  const { moreGames } = rooms({
    getExcitationList: async () => (asked++ === 0 ? games : []),
    getRecommendInfo: async () => games[3],
    clickSync: ({ appid }) => void gone.push(appid),
  });
  const heard: number[] = [];
  // Two letters make two rounds. A second question to the host would bring an empty list and show
  // up in heard.
  for (const _ of 'ab') await moreGames.getJiliMoreGameList(5, (list) => heard.push(list.length));
  // Nothing is remembered yet, so this click goes nowhere.
  moreGames.clickMoreGame();
  await moreGames.getOneMoreGameInfo(() => {});
  moreGames.clickMoreGame();
  expect([asked, heard, gone]).toEqual([1, [4, 4], ['d']]);
});
