/*
 * Checks the small helpers that the running game has little need of: times, colours, the pool,
 * lists of names, buzzing and two screens. Most need no game at all; the last two tests build a
 * race by hand to have a player, a store and a log to look at.
 */
import { expect, it, vi } from 'vitest';
import { build } from '#engine/layout/build';
import { newRace } from '../testing/by-hand';
import { ColorTool, leftovers } from './colours';
import { GameDefine, ResConfig } from './names';
import { GameRankUI, rankButton, ShareToQZoneUI } from './unused-screens';
import { MatchPlayerData, Pool, TimeUtil } from './utilities';
import { vibrate } from './vibration';

it('writes times and colours', () => {
  expect([5_025_000, 90_000_000].map(TimeUtil.getHourMinuteSecond)).toEqual(['01:23:45', '25:00:00']);
  const { getColor, randomColor, stringToArray, vec4ToHexStr } = leftovers(() => 0.5);
  // Parts are rounded up and written without padding: 254.2 becomes ff, 16 becomes 10 and 3 stays
  // one digit. Half of 255 rounds up to 128, which is 80.
  expect([getColor(254.2, 16, 3), randomColor()]).toEqual(['#ff103', '#808080']);
  // Here parts are rounded down, so the same half gives 7f.
  expect(vec4ToHexStr({ x: 1, y: 0.5, z: 0, w: 1 })).toBe('#ff7f0ff');
  expect(stringToArray('3,3,4')).toEqual([3, 3, 4]);
  expect(ColorTool.spliceColor(0x4ff9ff)).toEqual({ r: 79, g: 249, b: 255 });
  // The matrix has four rows of five, so 0, 6, 12 and 18 are its diagonal. At 0.2 the first colour
  // has a fifth of the say: 51 red against 204 blue.
  const [red, green, blue, alpha] = [0, 6, 12, 18].map(
    (at) => 255 * ColorTool.colorFilter(0xff0000, 0x0000ff, 0.2)[at]!,
  );
  expect([red, green, blue, alpha]).toEqual([51, 0, 204, 255]);
});

it('uses things again once they are cleared', () => {
  const entry = Pool.get('match', MatchPlayerData);
  entry.icon = 'index/skin3';
  Pool.recover('match', entry);
  // Nothing is stored for null, or the next get would have to deal with it.
  Pool.recover('match', null);
  expect(Pool.get('match', MatchPlayerData)).toBe(entry);
  // The entry was cleared on its way back, and taking it emptied the pool, so the second get makes
  // a new one.
  expect([entry.icon, Pool.get('match', MatchPlayerData) === entry]).toEqual(['', false]);
});

it('knows what the game was once made of', () => {
  expect([GameDefine.BEND_TIMES[4], GameDefine.DST_ANGLES[4]]).toEqual([11500, [-150, 150, 0, 0]]);
  expect(ResConfig.ConfigUrls[2]).toBe('res/data/diamondLv.json');
});

it('buzzes for pads and crashes of the player, unless that is switched off', () => {
  const { game, scene } = newRace();
  const host = { vibrateShort: vi.fn() };
  vibrate(game, host);
  const touch = (kind: 'Accelerate' | 'block' | 'diamond'): void => scene.player.onTriggerEnter({ kind } as never);
  for (const kind of ['Accelerate', 'diamond', 'block'] as const) touch(kind);
  // The pad and the block buzz, the diamond doesn't, and the block also ends the run.
  expect([host.vibrateShort.mock.calls.length, scene.player.gameOver]).toEqual([2, true]);
  game.storageData.isVibrateOn = false;
  touch('Accelerate');
  expect(host.vibrateShort).toHaveBeenCalledTimes(2);
});

it('has two screens that nothing opens, and a button to one that was never made', () => {
  const { engine, game, notes, step } = newRace();
  expect(build(engine, GameRankUI).parts.btnShare.text).toBe('炫耀一下');
  expect(build(engine, ShareToQZoneUI).parts.imgBg.src).toBe('ui/dark');
  const button = rankButton(game);
  game.screens.layers.top.addChild(button);
  // A hidden button can't be tapped, so it is shown and given a size before the second try.
  expect(engine.drive.tap('btnRank')).toBe(false);
  button.visible = true;
  button.fit(100, 100);
  engine.drive.tap('btnRank');
  step();
  // An id without a screen leaves a note in the log instead of throwing.
  expect(notes.at(-1)).toBe('openUI:id不存在：GameRank');
});
