/*
 * Builds the bullet table: shells for each family of plants, the bursts of area plants, and the
 * extra shots that some plants have besides. Every row starts from the same plain one and
 * overrides what differs, and damage comes from the power curve of the plant's level. Rows name
 * each other by id in circular, so the ids given here have to match across the calls.
 */
import type { BulletCfg } from '../../../games/plant-merge/tables/rows';
import { round } from './curve';
import { burstId, shellId } from './ids';
import { damageOf, type Power, power } from './power';

const { single, range, buff } = power;

const plain: BulletCfg = {
  id: 0,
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
  effect_Hit: '0',
  bili: 1,
  chuantou: 0,
  huili: 0,
  atkspeed: '0',
  scale: '0',
  boomVoice: '0',
};

/** The shells of a kind, four a family. */
function shells(
  kind: Power,
  id: (level: number) => number,
  more: (level: number) => Partial<BulletCfg> = () => ({}),
): BulletCfg[] {
  // Takes pics and each out of the shell, so that shared holds nothing but columns of the row.
  return kind.families.flatMap(({ shell: { pics, each, ...shared } }, family) =>
    [0, 1, 2, 3].map((place) => {
      // Four levels a family, counted from 1: family 2, place 3 is level 2 * 4 + 3 + 1 = 12.
      const level = family * 4 + place + 1;
      // Shells of type 3 do no damage themselves.
      const dps = shared.type === 3 ? 0 : damageOf(kind, level);
      const pic = pics[place < 2 ? 0 : 1];
      // Later spreads win: a family's shared columns beat those of more, and the entry for a
      // single place beats both, even dps and pic. The id comes last, so nothing can replace it.
      return { ...plain, boomVoice: 'bullet_01', dps, ...more(level), ...shared, pic, ...each?.[place], id: id(level) };
    }),
  );
}

/** Area plants hurt all monsters around, a fifth as much. */
const bursts = (): BulletCfg[] =>
  Array.from({ length: range.families.length * 4 }, (_, index) => ({
    ...plain,
    id: burstId(index + 1),
    circularRadius: '110',
    speed: 0,
    dps: Math.max(1, round(damageOf(range, index + 1) / 5)),
  }));

/** What else the four plants from this level on have: so many times as strong as their ordinary shot. */
function extras(
  first: number,
  kind: Power,
  level: number,
  share: number | readonly number[],
  row: Partial<BulletCfg>,
): BulletCfg[] {
  // A row that names another bullet in circular moves on with the place, so each of the four gets
  // its own: 60101 leaves ring 50301, and 60104 leaves 50304.
  return [0, 1, 2, 3].map((place) => ({
    ...plain,
    boomVoice: 'bullet_01',
    ...row,
    id: first + place,
    dps: round((typeof share === 'number' ? share : share[place]!) * damageOf(kind, level + place)),
    ...(row.circular ? { circular: row.circular + place } : {}),
  }));
}

const laser = { type: 5, speed: 45, pic: 'guangzhu', effect_Hit: 'juqi' };
const thorn = { speed: 9, pic: 'jianci', effect_Hit: 'ci', chuantou: 0.8 };
const ring = { type: 4, pic: 'fq', pictype: 1, circularRadius: '130,2,0.5', boomVoice: 'bullet_05' } as const;

export function bullets(): BulletCfg[] {
  // Sorted together by id; the rows after them keep the order in which they are listed.
  const small = [
    ...bursts(),
    // Fly to both sides from a hit.
    ...extras(9, single, 13, [0.444, 0.24, 0.22, 0.13], { speed: 12, pic: 'lajiao', effect_Hit: 'lajiao' }),
    ...extras(53, single, 29, [0.569, 0.35, 0.35, 0.22], { speed: 12, pic: 'shiliu', effect_Hit: 'shiliu', bili: 0.5 }),
  ].sort((a, b) => a.id - b.id);
  return [
    ...small,
    ...shells(single, shellId.single),
    ...shells(range, shellId.range, (level) => ({ circular: burstId(level), bili: 1.5, boomVoice: 'bullet_05' })),
    ...shells(buff, shellId.buff),
    ...extras(40101, single, 25, 0.448, laser),
    ...extras(40201, single, 41, 0.448, laser),
    ...extras(50101, single, 5, 0.48, thorn),
    ...extras(50201, single, 21, 1.3, { ...thorn, chuantou: 0.9, boomVoice: 'bullet_03' }),
    ...extras(50301, range, 5, 0.45, ring),
    ...extras(50401, range, 37, 0.45, ring),
    // Thrown by area plants: where they hit, a ring stays.
    ...extras(60101, range, 5, 1, {
      pic: 'caiye',
      effect_Hit: 'baocai',
      spin: 9,
      circular: 50301,
      boomVoice: 'bullet_05',
    }),
    ...extras(60201, range, 37, 1, {
      pic: 'dianbo',
      effect_Hit: 'o-baozha',
      speed: 7,
      circular: 50401,
      boomVoice: 'bullet_05',
    }),
  ];
}
