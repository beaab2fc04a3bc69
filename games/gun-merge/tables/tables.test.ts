/*
 * Checks how the tables read their texts, set prices, draw records and follow a player's progress.
 * Where a player is needed, newPlayer loads one from saved lists or changed table texts, and the
 * test then asks player.tables, whose answers depend on what was loaded. The tests of the text
 * format, the weighted draw and odd maps build their tables from a few short rows instead. Where
 * messages matter, recordingPages collects the page calls, name first, so they can be filtered by
 * name.
 */
import { expect, test } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { enemiesOf } from '../dormant/tables-by-name';
import { newPlayer } from '../testing/new-player';
import { recordingPages } from '../testing/recording-pages';
import { MapConfig } from './map-config';
import type { GunRecord } from './records';
import { gunLayout } from './records';
import { guns } from './rows/guns';
import { tableTexts } from './rows/texts';
import { drawOne, Table } from './table';
import { type Layout, readTable, writeTable } from './table-text';

/**
 * Gives every gun the same few fields and writes the table back as text, so the changed prices
 * pass through the same reader as the real ones. The other fields keep their values, and newPlayer
 * replaces only the gun text with the result.
 */
const withGuns = (change: (gun: GunRecord) => Partial<GunRecord>) => ({
  gun: writeTable(
    guns.map((gun) => ({ ...gun, ...change(gun) })),
    gunLayout,
  ),
});

test('a table reads the same with any line ends, blank lines and spaces', () => {
  interface Row {
    id: number;
    name: string;
    range: number;
    x: number;
    y: number;
    wait: number;
  }
  const layout: Layout<Row> = {
    blank: { id: 0, name: '', range: 0, x: 0, y: 0, wait: 0 },
    special: { range: 'squared', x: 'pair', wait: 'milliseconds' },
  };
  // A range of 30 is kept as its square, 900, and 1500 milliseconds as 1.5 seconds. The pair
  // -1,2.5 fills both x and y from one column. Empty fields take the blank values, and a wait that
  // is no number becomes NaN, which toEqual accepts as equal to NaN.
  const rows = [
    { id: 1, name: '甲', range: 900, x: -1, y: 2.5, wait: 1.5 },
    { id: 2, name: '', range: 0, x: 0, y: 0, wait: Number.NaN },
  ];
  expect(readTable('1\t甲\t30\t-1,2.5\t1500\n\n2\t\t\t0,0\t x', layout)).toEqual(rows);
  expect(readTable('1\t甲\t 30 \t-1,2.5\t1500\r\n2\t\t\t0,0\tx\r\n', layout)).toEqual(rows);
  // Writing has to undo both conversions, or a second reading would square the range again.
  expect(readTable(writeTable(rows, layout), layout)).toEqual(rows);
});

test('gun prices follow the top level and the copies', () => {
  const texts = withGuns(() => ({ coinPrice: 100, coinAddPrice: 1.5, diamondPrice: 50, diamondAddPrice: 2 }));
  // A new player for each question, so no purchase or draw of one check changes the next.
  const pricesAt = (top: number) => {
    const storage = new MemoryStorage({ gunMaxLvl: String(top), gunBuyCountList: '1,2|5,3|' });
    return newPlayer({ storage, texts }).tables.gun;
  };
  // Gun 1 has been bought twice: 100 * 1.5 * 1.5 = 225. Coin prices multiply with each copy.
  expect(pricesAt(5).getPrice(1)).toEqual({ kind: 1, price: 225 });
  expect(pricesAt(5)).toMatchObject({ MAX_GUN_LVL: 50, DEFAULT_GUN_ID: 1 });
  expect(pricesAt(5).GetFreeDiamondByCarLvMax()).toBe(10);
  expect([pricesAt(5).RandomOneFreeCar(), pricesAt(5).RandomOneBuyCar()]).toEqual([0, 1]);
  // Top level 8 sells up to 4 for coins, up to 6 for diamonds.
  const prices = [4, 5, 6, 7].map((level) => pricesAt(8).getPrice(level));
  // Diamond prices grow by addition: gun 5 has three copies, so 50 + 3 * 2 = 56, while gun 6 has
  // none and stays at 50. Kind 0 with price 0 means that level 7 isn't for sale.
  expect(prices).toEqual([
    { kind: 1, price: 100 },
    { kind: 2, price: 56 },
    { kind: 2, price: 50 },
    { kind: 0, price: 0 },
  ]);
  expect(pricesAt(50).getPrice(50)).toEqual({ kind: 2, price: 50 });
});

test('upgrades cost more for a higher id, and are rounded up', () => {
  const texts = withGuns(({ id }) => ({ coinPrice: id === 12 ? 1000 : 100, diamondPrice: 50 }));
  const { character, skill } = newPlayer({ texts }).tables;
  // The third level follows gun 12, the only one at 1000 coins. An id of 2 takes 0.2 of that, 200,
  // and the hero's coin share makes it 60.
  expect(character.getUpgradePrice(2, 3)).toEqual({ type: 0, num: 60, typeImg: 's1/icon_coin.png' });
  expect(character.getUpgradePrice(2, 7)).toEqual({ type: 1, num: 35, typeImg: 's1/icon_diamond.png' });
  // Level 11 lies past the end of the list of guns, so the price falls back to that of level 1, in
  // coins.
  expect(character.getUpgradePrice(2, 11)).toEqual(character.getUpgradePrice(2, 1));
  expect(skill.getUpgradePrice(3, 1).num).toBe(10);
});

test('heroes, pets and skills grow with their level, up to the highest', () => {
  const player = newPlayer({
    storage: new MemoryStorage({ characterList: '1,9|3,2', petList: '1,3', skillList: '1,1' }),
  });
  const { character, pet, skill } = player.tables;
  // Hero 1 is saved at level 9, so the first call reaches the highest level, 10, and the second is
  // refused. Hero 2 isn't in the saved list and can't be upgraded.
  expect([player.upgradeCharacter(1, 2), player.upgradeCharacter(1, 2), player.upgradeCharacter(2, 1)]).toEqual([
    true,
    false,
    false,
  ]);
  expect(player.getCharacterLvl(1)).toBe(10);
  expect(character.getConfig(1)!.critRateAdd).toBeCloseTo(character.getBaseConfig(1)!.critRateAdd + 0.4);
  expect(character.getConfig(3)!.damageAdd).toBeCloseTo(character.getBaseConfig(3)!.damageAdd + 0.02);
  expect(character.getConfig(3)!.miss).toBe(0);
  player.upgradePet(1, 1);
  expect(pet.getConfig(1)!.damage).toBeCloseTo(pet.getBaseConfig(1)!.damage * 1.2);
  expect([skill.getSkill1Duration(), skill.getSkill1FireRate(), skill.getSkill1CDTime()]).toEqual([4.6, 1.55, 29]);
});

test('skills come with their stage, pets with videos and shares', () => {
  const at = (stageId: string, stageMode: string) => newPlayer({ storage: new MemoryStorage({ stageId, stageMode }) });
  expect(at('5', '0').skills.ids).toEqual([1]);
  expect(at('12', '0').skills.ids).toEqual([1, 2, 3]);

  const { screens, calls } = recordingPages();
  const player = newPlayer({ screens });
  player.addShareCount(5);
  player.addWatchAdCount();
  expect(player.pets.ids).toEqual([1, 2]);
  expect(calls.filter(([name]) => name === 'main.showPetUnlockTipDialog')).toEqual([
    ['main.showPetUnlockTipDialog', 1],
    ['main.showPetUnlockTipDialog', 2],
  ]);
});

test('an achievement check finishes all goals that are reached and names the first', () => {
  const { screens, calls } = recordingPages();
  const player = newPlayer({ screens });
  const [first, second, third] = player.tables.achievement.getAllConfig().filter((goal) => goal.type === 5);
  // Enough kills for the second goal pass the first as well. Its finishNum stops at its own need,
  // while the third goal shows the kills so far and stays open.
  player.addKillEnemyCount(second!.need);
  player.tables.achievement.checkKillEnemyCnt();
  expect([first, second, third].map((goal) => player.getAchi(goal!.id))).toEqual([
    { id: first!.id, finishNum: first!.need, finish: true, got: false },
    { id: second!.id, finishNum: second!.need, finish: true, got: false },
    { id: third!.id, finishNum: second!.need, finish: false, got: false },
  ]);
  expect(calls.filter(([name]) => name === 'tip.showTip')).toEqual([['tip.showTip', `完成成就：${first!.name}`]]);
});

test('maps follow one another and repeat; unknown blocks are left out', () => {
  const { map } = newPlayer().tables;
  // Two stages share a map here: 1 and 2 are on map 1, 3 is on map 2, and 14 on map 7. Stage 15
  // begins again with map 1.
  expect([1, 2, 3, 14, 15, 17].map((stage) => map.clamMapId(stage))).toEqual([1, 1, 2, 7, 1, 2]);

  const piece = (name: string) => `${name},0,0,0,0,1,1,-10000`;
  // The ids have a gap after 2, and id 1 comes twice with a blank line between, so both of its
  // lines must add to one map.
  const some = new MapConfig({
    map_all: `1;${piece('a')}\n\n2;${piece('b')}\n5;${piece('c')}\n1;${piece('d')}`,
    tiles_all: '1\n',
    blocks_all: '1;3;0,0;1,1\n1;0;0,0;4,0;4,4\n',
  });
  expect([5, 7, 9].map((stage) => some.clamMapId(stage))).toEqual([5, 1, 5]);
  expect(some.getMapImageList(1)).toEqual(['map/a.webp', 'map/d.webp']);
  expect(some.getConfigTile(1)).toEqual({ id: 1, tiles: [] });
  expect(some.getConfigBlock(1)!.blocks).toHaveLength(1);
});

test('a record without weight is never drawn after one that has some', () => {
  const layout: Layout<{ id: number; weight: number }> = { blank: { id: 0, weight: 0 } };
  const draw = (chance: number, weights: number[]) => {
    const rows = weights.map((weight, i) => ({ id: i + 1, weight }));
    return drawOne(() => chance, new Table(writeTable(rows, layout), layout))?.id;
  };
  // The weights add up to 4. A chance of 0.24 gives 0.96, still within the first; 0.26 gives 1.04,
  // which passes the first and the weightless second and lands on the third.
  expect([0, 0.24, 0.26, 0.99].map((chance) => draw(chance, [1, 0, 3]))).toEqual([1, 1, 3, 3]);
  // With no weight at all the first record is taken; only an empty table gives nothing.
  expect([draw(0.5, [0, 0]), draw(0.5, [])]).toEqual([1, undefined]);
});

test('enemies that only come out of others can be left out', () => {
  const { enemy } = newPlayer().tables;
  // Compares by identity, so enemiesOf must return the table's own records and not copies.
  const left = enemy.getAllConfig().filter((record) => !enemiesOf(enemy, true).includes(record));
  expect(left.map(({ id }) => id)).toEqual([20]);
  expect(tableTexts.enemy).toContain('\t0,0\t');
});
