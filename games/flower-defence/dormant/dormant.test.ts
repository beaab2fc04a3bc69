import { expect, it } from 'vitest';
import { Headless } from '#engine/headless';
import { Grid } from './board/grid';
import { fui_grid } from './components/unused';
import { DataMgr, EDataType } from './player/data-mgr';
import { EngineUtility } from './shell/engine-utility';
import { getMonthRangeStr, getTime, getYMDHHMS, TimeType } from './shell/time-texts';
import { TurningVector2D } from './shell/vector-2d';

const engine = new Headless({ design: { width: 720, height: 1280, fit: 'width' }, log: { note() {}, error() {} } });

it('stores by type, and reads nonsense as nothing', () => {
  const data = new DataMgr(engine);
  data.setDataByKey('any', { a: 1 }, EDataType.Any);
  data.setDataByKey('any', [], EDataType.Any);
  data.setDataByKey('text', 'null', EDataType.String);
  data.setDataByKey('broken', '{"half', EDataType.String);
  expect(['any', 'text', 'broken'].map((key) => data.getDataByKey(key, EDataType.Any))).toEqual([{ a: 1 }, null, null]);
  expect([data.getDataByKey('none', EDataType.Number), data.getDataByKey('text', EDataType.String)]).toEqual([0, null]);
});

it('repeats its numbers, encodes, and stops only for developers', () => {
  const utility = new EngineUtility(engine);
  expect([utility.getRandomNumber(), utility.GetRandRange(5, 5), utility.EncodeBase64('花')]).toEqual([38, 5, '6Iqx']);
  utility.assert(false, 'no');
  utility.bIsDebug = true;
  expect(() => utility.assert(false, 'load sheet failed! %s', 'x')).toThrow('load sheet failed! x');
});

it('writes times, and turns vectors', () => {
  const time = new Date(2020, 11, 8, 11, 59, 2).getTime();
  expect([getYMDHHMS(time), getMonthRangeStr(time)]).toEqual(['20201208115902', '2020年12月1日-2020年12月31日']);
  expect([TimeType.HOUR, TimeType.MINUTE, TimeType.SECOND].map((type) => getTime(3725, type))).toEqual([
    '01',
    '02',
    '05',
  ]);
  const [right, up] = [new TurningVector2D(2, 0), new TurningVector2D(0, -1)];
  expect(right.angleBetween(up)).toBeCloseTo(-Math.PI / 2);
  expect(right.rotate(Math.PI / 2).y).toBeCloseTo(2);
});

it('plants on a board of squares', () => {
  const cell = new fui_grid(engine);
  const grid = new Grid(engine);
  const { length } = cell.children;
  grid.tap(cell);
  expect([cell.state.page, cell.children.length]).toEqual([6, length + 1]);
  grid.tap(cell);
  expect([cell.state.page, cell.children.length]).toEqual([3, length]);
});
