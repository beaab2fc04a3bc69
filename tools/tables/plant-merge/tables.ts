/*
 * Gathers the rows of all twelve tables into one object, whose keys become the file names when the
 * tables are written. Computed tables are built anew by their functions and filled up with
 * constant columns; the fixed ones are constants shared by the module, so they are cloned. Thus a
 * caller may change what it gets without spoiling the next call.
 */
import type { Tables } from '../../../games/plant-merge/tables/rows';
import { bullets } from './bullets';
import { bestiary, fences, maps, mutations, skills, talents, unlocks } from './fixed';
import { monsters } from './monsters';
import { plants } from './plants';
import { strengths } from './strengths';
import { waves } from './waves';

/** Columns that no rule reads. Every row has them all the same. */
const unread = {
  Bullet: { name: '0', R_Fire: 0, boomVoice_C: '0' },
  Monster: { pic: '0', blood: '0', damageVoice_C: '0', deathVoice_C: '0', deathTime: 0, anime: '0' },
  Plant: { fireVoice_C: '0' },
  Guanka: {
    ...{ guide: 0, waveMoney: 0, videoMoney: 0, shareMoney: 0, needMoney: 0, turntable: 0, map: 0 },
    ...{ newlocation: '0', buffBox: 0, boxRate: '0', buffCount: 0 },
  },
  ShuZhi: { isolate: 0, smog: 0, detonate: 0 },
} as const;

/**
 * The constant columns are spread last, so they would win over a column of the same name in the
 * row.
 */
const whole = <T extends object>(table: keyof typeof unread, rows: readonly T[]): T[] =>
  rows.map((row) => ({ ...row, ...unread[table] }));

/** All tables of the game, fresh each time. */
export const plantMergeTables = (): Tables => ({
  Bullet: whole('Bullet', bullets()),
  Monster: whole('Monster', monsters()),
  Plant: whole('Plant', plants()),
  Guanka: whole('Guanka', waves()),
  ShuZhi: whole('ShuZhi', strengths()),
  UnLock: structuredClone(unlocks),
  tianfu: structuredClone(talents),
  Skill: structuredClone(skills),
  zhalan: structuredClone(fences),
  Tujian: structuredClone(bestiary),
  Map: structuredClone(maps),
  Bianyi: structuredClone(mutations),
});
