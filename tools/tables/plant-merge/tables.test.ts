/*
 * Builds the game's tables once and holds them against values that must not change by accident.
 * One test expects no complaints from the checker, another breaks a set of its own to prove that
 * the checker notices, and a third compares row counts. The rest hand small text tables to one
 * helper, which parses each line, finds the row with the same id and compares the listed columns.
 * Since the rows come from formulas and curves, a change to one of those shows up here as a
 * differing number.
 */
import { describe, expect, it } from 'vitest';
import type { Tables } from '../../../games/plant-merge/tables/rows';
import { complaints } from './check';
import { plantMergeTables } from './tables';

/**
 * Shared by the tests below, which only read it. A test that changes rows has to build its own
 * set, or the later ones would see the changes.
 */
const tables = plantMergeTables();

/** Rows whose values are settled, as "column value" after the names of the columns. */
function settled<T extends keyof Tables>(table: T, columns: string, lines: string): void {
  const names = columns.split(' ');
  // The trim drops the line break after the opening backtick, which would otherwise count as an
  // empty first row.
  for (const line of lines.trim().split('\n')) {
    // Every value is JSON, so text needs its quotes and "0" stays different from 0. Values are
    // split at white space before they are parsed, so no text in these lists may contain a space.
    const values = line
      .trim()
      .split(/\s+/)
      .map((value) => JSON.parse(value) as unknown);
    // Names and values pair up by position: with "id attack" and "10101 8" this gives { id: 10101,
    // attack: 8 }. A column added to the names needs a value at the same place in each line.
    const wanted = Object.fromEntries(names.map((name, index) => [name, values[index]]));
    // Not every table's rows need an id, so the test for it comes before the comparison. An id
    // that is gone gives undefined, which fails the match below instead of being passed over.
    const row = tables[table].find((each) => 'id' in each && each.id === wanted.id);
    // Only the listed columns are compared; others may change freely. The label names table and
    // id, as one test goes through many rows.
    expect(row, `${table} ${wanted.id}`).toMatchObject(wanted);
  }
}

describe('the tables', () => {
  it('fit together', () => {
    expect(complaints(tables)).toEqual([]);
  });

  it('are checked: a broken wave, a missing bullet and a lost monster are found', () => {
    // A second set, because the next lines write into its rows.
    const broken = plantMergeTables();
    broken.Guanka[0]!.allCount = 3;
    broken.Plant[0]!.shellid = 7777;
    // Wave 201 has only strength 10101, whose monster is 13, while this entry is about monster 14.
    broken.Tujian[1]!.unlockid = 201;
    // The whole list is compared, so each fault must give exactly one complaint, in this order.
    // Wave 101 still has "2" as its monster count, hence 2 against the 3 set above.
    expect(complaints(broken)).toEqual([
      'Plant 10101: no bullet 7777',
      'Guanka 101: 2 monsters, allCount 3',
      'Tujian 2: monster 14 is not in wave 201',
    ]);
  });

  it('have their rows', () => {
    const counts = Object.entries(tables).map(([name, rows]) => `${name} ${rows.length}`);
    // The names follow the order of the keys in plantMergeTables, so a table added or moved there
    // changes this text. 700 strengths are 14 kinds with 50 rows each. The number of waves is left
    // open, since it grows with the levels.
    expect(counts.join(', ')).toMatch(
      /^Bullet 212, Monster 22, Plant 124, Guanka \d+, ShuZhi 700, UnLock 15, tianfu 9, Skill 3, zhalan 6, Tujian 11, Map 2, Bianyi 5$/,
    );
    // The last row belongs to the highest level, so this sets a lower bound for the levels without
    // fixing their number.
    expect(tables.Guanka.at(-1)!.guanka).toBeGreaterThanOrEqual(60);
  });

  it('keep the settled plants', () => {
    // Prices in the first series double with each id: 90 for 10101, 90 * 2^4 = 1440 for 10105. For
    // 10148, 90 * 2^47 is 12666373951979520, and the table keeps 15 digits of it:
    // 12666373951979500. A change in rounding shows up in such late rows first.
    settled(
      'Plant',
      'id attack attackGap colCount channel ray others shellid pic fireVoice sale saleRate diamond diamondAdd unlock diamunlock bianyi lucky newTurret',
      `
      10101 8 1.7 "0" 1 "0" "-1,0" 10101 "tur_10101" "plant_01" 90 0.12 40 5 10101 0 "7,1;7,2;7,5" "10,10103" 120
      10102 12 1.7 "0" 1 "0" "-1,0" 10102 "tur_10102" "plant_01" 180 0.2 40 5 10101 0 "7,1;7,2;7,5" "15,10104" 120
      10104 27 1.8 "2,0.2" 1 "0" "-1,0" 10104 "tur_10104" "plant_01" 720 0.21 44 6 10101 10102 "7,1;7,2;7,5" "20,10106" 240
      10105 40 1.9 "0" 1 "0" "4,50101" 10201 "tur_10105" "plant_02" 1440 0.21 46 6 10102 10103 "7,1;7,2;7,5" "20,10107" 520
      10109 202 2 "0" 1 "0" "-1,0" 10301 "tur_10141" "plant_03" 23040 0.23 56 8 10106 10107 "7,1;5,2;4,5" "15,10111" 3604
      10125 132387 2 "0" 1 "0" "3,40101" 10701 "tur_10125" "plant_02" 1509949440 0.38 120 16 10122 10123 "7,1;5,2;7,5" "10,10127" 234881044
      10148 1485738816 2.3 "4,0.15" 1 "0" "-1,0" 11204 "tur_10148" "plant_02" 12666373951979500 0.4 212 28 10145 10146 "7,1;5,2;4,5" "0" 1970324857946110
      10201 4 1.7 "0" 1 "0" "-1,0" 20101 "tur_10209" "plant_03" 240 0.12 45 5 10201 0 "7,1;7,2;7,3" "10,10203" 150
      10205 19 2 "0" 1 "0" "5,60101" 20301 "tur_10205" "plant_04" 3600 0.21 51 6 10202 10203 "7,1;7,2;7,3" "20,10207" 575
      10211 211 2.5 "0" 3 "0" "-1,0" 20403 "tur_10203" "plant_06" 230400 0.24 69 9 10208 10209 "7,1;5,2;7,3" "15,10213" 35855
      10212 316 2.5 "0" 1 "30,3" "-1,0" 20404 "tur_10204" "plant_06" 460800 0.25 73 10 10209 10210 "7,1;5,2;7,3" "15,10214" 71695
      10248 689596368 2.7 "0" 1 "30,5" "-1,0" 21304 "tur_10248" "plant_01" 31665934879948800 0.4 217 28 10245 10246 "7,1;5,2;7,3" "0" 4925812108165120
      10301 2 1.8 "0" 1 "0" "-1,0" 30101 "tur_10301" "plant_05" 165 0.15 50 5 10301 0 "7,1;7,2;7,4" "10,10303" 100
      10303 5 1.8 "0" 1 "30,3" "-1,0" 30103 "tur_10303" "plant_06" 630 0.21 58 7 10301 0 "7,1;7,2;7,4" "10,10305" 300
      10306 28 1.8 "0" 3 "0" "-1,0" 30202 "tur_10306" "plant_03" 5040 0.3 82 13 10303 10304 "7,1;7,2;7,4" "10,10308" 1260
      10325 0 1.5 "0" 1 "0" "-1,0" 30701 "tur_10325" "plant_04" 2642411520 0.5 234 51 10322 10323 "7,1;5,2;7,4" "10,10327" 660602880
      10328 0 1.5 "0" 1 "30,5" "-1,0" 30704 "tur_10328" "plant_04" 21139292160 0.5 258 57 10325 10326 "7,1;5,2;7,4" "0" 5284823040`,
    );
  });

  it('keep the settled bullets', () => {
    // The rows cover types 0 to 5, at least one of each. Several columns hold either "0" or a list
    // in one string, such as "0.8,1.5", so their zero must stay quoted.
    settled(
      'Bullet',
      'id type speed pic pictype dps split towRay circular circularRadius frozen push spin effect_Hit bili chuantou huili atkspeed scale boomVoice',
      `
      1 0 0 "0" 0 1 "0" "0" 0 "110" "0" 0 0 "0" 1 0 0 "0" "0" "0"
      9 0 12 "lajiao" 0 40 "0" "0" 0 "0" "0" 0 0 "lajiao" 1 0 0 "0" "0" "bullet_01"
      53 0 12 "shiliu" 0 407 "0" "0" 0 "0" "0" 0 0 "shiliu" 0.5 0 0 "0" "0" "bullet_01"
      10101 0 9 "wandou" 0 5 "0" "0" 0 "0" "0" 0 0 "wandou" 1 0 0 "0" "0" "bullet_01"
      10104 0 8 "wandou-2" 0 8 "0" "0" 0 "0" "0" 0 0 "wandou" 1 0 0 "0" "0" "bullet_01"
      10301 0 12 "xiangjiao_1" 0 34 "0" "0" 0 "0" "0" 0 9 "xiangjiao" 1 1 1 "0" "0" "bullet_01"
      10401 0 8 "lajiao" 0 90 "0" "0,1,9" 0 "0" "0" 0 0 "lajiao" 1 0 0 "0" "0" "bullet_01"
      10404 0 8 "lajiao" 0 150 "0" "30,3,12" 0 "0" "0" 0 0 "lajiao" 1 0 0 "0" "0" "bullet_01"
      10701 0 7 "shirenhua" 0 558 "0" "0" 0 "0" "0" 0 0 "shirenhua" 1 0 0 "0" "0.8,0.5" "bullet_01"
      11201 0 7 "luhui_1" 0 3504 "0" "0" 0 "0" "0" 0 0 "luhui" 1 0.8 0 "0" "0" "bullet_01"
      20101 0 9 "tudou" 0 5 "0" "0" 1 "0" "0" 0 0 "y-baozha" 1.5 0 0 "0" "0" "bullet_05"
      20301 0 8 "baocai_1" 0 20 "0" "0" 5 "0" "0" 0 0 "baocai" 1.5 0 0 "0" "0.8,0.5" "bullet_05"
      20701 0 7 "nangua-2" 0 267 "0" "0" 25 "0" "0" 0 0 "o-baozha" 1.5 0 0 "0" "1.2,0.5" "bullet_05"
      30101 1 10 "mogu-1" 0 3 "0" "0" 0 "0" "0.8,1.5" 0 0 "jiansu" 1 0 0 "0" "0" "bullet_07"
      30301 2 8 "dawanghua" 0 40 "0" "0" 0 "0" "0" 14 0 "yinfu" 1 0 0 "0" "0.8,0.5" "bullet_04"
      30501 1 8 "juhua" 0 45 "0" "0" 0 "0" "0.65,1.6,0.2,1.5" 0 6 "juhua" 1 0 0 "0" "0" "bullet_07"
      30701 3 0 "xilanhua" 0 0 "0" "0" 0 "0" "0" 0 0 "db" 1 0 0 "0.7,2,1" "0" "bullet_07"
      40101 5 45 "guangzhu" 0 250 "0" "0" 0 "0" "0" 0 0 "juqi" 1 0 0 "0" "0" "bullet_01"
      50101 0 9 "jianci" 0 12 "0" "0" 0 "0" "0" 0 0 "ci" 1 0.8 0 "0" "0" "bullet_01"
      50301 4 8 "fq" 1 9 "0" "0" 0 "130,2,0.5" "0" 0 0 "0" 1 0 0 "0" "0" "bullet_05"`,
    );
  });

  it('keep the settled waves', () => {
    // The rows cover the special cases: both waves of level 2 lead to 301, 401 and 4001 open gold
    // levels with type 2, and 4005 leads on to the next level. The counts in monstrCount add up to
    // allCount, as in 1102: 3 + 2 + 2 + 2 + 2 = 11.
    settled(
      'Guanka',
      'id guanka turn nextId monsterId monstrCount allCount rate allRate guankatype hp timeMoney entrance plantBoxCount plantBoxCD plantBoxRate',
      `
      101 1 1 201 "10101" "2" 2 "2,3" "3,6" 1 30 2 2 0 0 "0"
      201 2 1 301 "10101" "3" 3 "2,3" "3,6" 1 40 3 3 0 0 "0"
      202 2 2 301 "10101" "4" 4 "2,3" "3,6" 1 40 3 3 0 0 "0"
      301 3 1 302 "10101,10201" "3,1" 4 "2,3" "3,6" 1 50 4 4 0 0 "0"
      302 3 2 401 "10101,10201" "3,2" 5 "2,3" "3,6" 1 50 4 4 0 0 "0"
      401 4 1 402 "11301,11301" "4,2" 6 "2,3" "3,6" 2 60 5 5 0 10 "0.4,0"
      402 4 2 501 "11301,11301" "4,3" 7 "2,3" "3,6" 1 60 5 5 0 10 "0.4,0"
      501 5 1 502 "10101,10201,10201" "3,2,1" 6 "2,3" "3,6" 1 70 6 5 1 10 "0.4,0"
      1101 11 1 1102 "10102,10301,10202,10602,10302" "2,1,1,2,1" 7 "3,5" "3,7" 1 130 12 5 1 14 "0.48,0"
      1102 11 2 1103 "10102,10301,10202,10602,10301" "3,2,2,2,2" 11 "3,5" "3,7" 1 130 12 5 1 14 "0.48,0"
      1103 11 3 1201 "10501,10202,10302" "1,2,2" 5 "3,5" "3,7" 1 130 12 5 1 14 "0.48,0"
      3101 31 1 3102 "10106,10406,10606,10706,11106" "5,2,1,6,2" 16 "3,7" "4,8" 1 1310 55 5 1 24 "0.8,0"
      3105 31 5 3201 "10606,10906" "15,17" 32 "3,7" "4,8" 1 1310 55 5 1 24 "0.5,0"
      4001 40 1 4002 "11308,11408,11308,11408,11308" "4,3,5,1,5" 18 "3,7" "5,10" 2 2460 124 5 1 24 "0.2,0"
      4005 40 5 4101 "10506,10507" "1,2" 3 "3,7" "5,10" 1 2460 124 5 1 24 "0.3,0"`,
    );
  });

  it('keep the settled monsters', () => {
    settled(
      'Monster',
      'id name icon bone hpratio damageVoice deathVoice attackCD',
      `
      3 "锅盖僵尸" "vupra_tujjs3" "damajiangshi" 1.4 "damage_01" "death_01" 2
      8 "迷你灯神" "" "dengshenjiangshi_1" 0.6 "0" "death_02" 2
      17 "断臂法老王" "vupra_tujjs19" "fazhangjiangshi" 16 "0" "death_01" 2
      22 "进宝僵尸" "vupra_tujjs11" "jinbaojiangshi" 0.7 "0" "death_01" 2`,
    );
  });

  it('keep the settled strengths', () => {
    // An id is the kind times 100 plus the strength. These rows sit at the ends of curves and
    // steps: 10201 has its own first money of 63, 10450 has reached the lower limit of 3 seconds,
    // and 10533 is still paid by the boss's own curve, as veterans begin at 6 + 30 = 36.
    settled(
      'ShuZhi',
      'id type monsterid isBoss level hp speed money big moonWalk invisible invisibleCD',
      `
      10101 1 13 0 1 50 0.55 70 0.55 "0" "0" 0
      10110 1 13 0 10 2318 0.4 2540 0.55 "0" "0" 0
      10111 1 13 0 11 2994 0.4 3367 0.55 "6,20" "0" 0
      10201 1 14 0 1 50 0.75 63 0.6 "0" "0" 0
      10301 1 15 0 1 70 0.46 140 0.65 "0" "0" 0
      10401 2 16 0 1 50 0.38 52 0.65 "0" "1,2" 4.5
      10450 2 16 0 50 1039302 0.38 234405 0.65 "0" "3,4" 3
      10501 1 17 1 1 1000 0.28 2450 1.5 "6,20" "0" 0
      10533 1 17 1 33 3197340 0.28 3145870 1.5 "6,13" "0" 0`,
    );
  });
});
