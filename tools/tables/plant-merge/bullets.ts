import type { BulletCfg } from '../../../games/plant-merge/tables/rows';
import { type Anchors, curve, round } from './curve';
import { buff, type Family, range, single } from './families';
import { burstId, shellId } from './ids';

/** Damage of the shells by plant level. What lies between grows evenly. */
const damage = {
  single: { 1: 5, 4: 8, 9: 34, 13: 90, 16: 150, 25: 558, 45: 3504, 48: 4664 },
  range: { 1: 5, 5: 20, 21: 267, 48: 3500 },
  buff: { 1: 3, 9: 40, 17: 45, 24: 88 },
  /** What flies to both sides, for the two families that have it. */
  fan: { 13: 40, 16: 75, 29: 407, 32: 540 },
} satisfies Record<string, Anchors>;

const plain: BulletCfg = {
  id: 0,
  name: '0',
  type: 0,
  speed: 8,
  pic: '0',
  pictype: 0,
  dps: 0,
  split: '0',
  towRay: '0',
  circular: 0,
  circularRadius: '0',
  frozen: '0',
  push: 0,
  spin: 0,
  R_Fire: 0,
  effect_Hit: '0',
  bili: 1,
  chuantou: 0,
  huili: 0,
  atkspeed: '0',
  scale: '0',
  boomVoice: '0',
  boomVoice_C: '0',
};

const at = (anchors: Anchors, level: number): number => round(curve(anchors, level));

/** The shells of a kind, four a family. */
function shells(
  families: readonly Family[],
  id: (level: number) => number,
  more: (level: number) => Partial<BulletCfg>,
): BulletCfg[] {
  return families.flatMap(({ shell: { pics, each, ...shared } }, family) =>
    [0, 1, 2, 3].map((place) => {
      const level = family * 4 + place + 1;
      const pic = pics[place < 2 ? 0 : 1];
      return { ...plain, boomVoice: 'bullet_01', ...more(level), ...shared, pic, ...each?.[place], id: id(level) };
    }),
  );
}

function bursts(): BulletCfg[] {
  return Array.from({ length: range.length * 4 }, (_, index) => {
    const dps = Math.max(1, round(curve(damage.range, index + 1) / 5));
    return { ...plain, id: burstId(index + 1), speed: 0, circularRadius: '110', dps };
  });
}

/** Fly to both sides from a hit of the plants of these four levels. */
function fans(first: number, level: number, look: Partial<BulletCfg>): BulletCfg[] {
  return [0, 1, 2, 3].map((place) => ({
    ...plain,
    id: first + place,
    speed: 12,
    dps: at(damage.fan, level + place),
    boomVoice: 'bullet_01',
    ...look,
  }));
}

/** Four special bullets, each a step stronger than the one before. */
function specials(first: number, dps: number, growth: number, row: Partial<BulletCfg>): BulletCfg[] {
  return [0, 1, 2, 3].map((place) => ({
    ...plain,
    boomVoice: 'bullet_01',
    ...row,
    id: first + place,
    dps: round(dps * growth ** place),
    ...(row.circular ? { circular: row.circular + place } : {}),
  }));
}

const laser = { type: 5, speed: 45, pic: 'guangzhu', effect_Hit: 'juqi' };
const thorn = { speed: 9, pic: 'jianci', effect_Hit: 'ci', chuantou: 0.8 };
const ring = { type: 4, pic: 'fq', pictype: 1, circularRadius: '130,2,0.5', boomVoice: 'bullet_05' };

export function bullets(): BulletCfg[] {
  const small = [
    ...bursts(),
    ...fans(9, 13, { pic: 'lajiao', effect_Hit: 'lajiao' }),
    ...fans(53, 29, { pic: 'shiliu', effect_Hit: 'shiliu', bili: 0.5 }),
  ].sort((a, b) => a.id - b.id);
  return [
    ...small,
    ...shells(single, shellId.single, (level) => ({ dps: at(damage.single, level) })),
    ...shells(range, shellId.range, (level) => ({
      dps: at(damage.range, level),
      circular: burstId(level),
      bili: 1.5,
      boomVoice: 'bullet_05',
    })),
    ...shells(buff, shellId.buff, (level) => ({ dps: level > 24 ? 0 : at(damage.buff, level) })),
    ...specials(40101, 250, 1.12, laser),
    ...specials(40201, 1080, 1.12, laser),
    ...specials(50101, 12, 1.4, thorn),
    ...specials(50201, 410, 1.12, { ...thorn, chuantou: 0.9, boomVoice: 'bullet_03' }),
    ...specials(50301, 9, 1.2, ring),
    ...specials(50401, 560, 1.1, ring),
    // Thrown by area plants: where they hit, a ring stays.
    ...specials(60101, 20, 1.18, {
      pic: 'caiye',
      effect_Hit: 'baocai',
      spin: 9,
      circular: 50301,
      boomVoice: 'bullet_05',
    }),
    ...specials(60201, 1226, 1.1, {
      pic: 'dianbo',
      effect_Hit: 'o-baozha',
      speed: 7,
      circular: 50401,
      boomVoice: 'bullet_05',
    }),
  ];
}
