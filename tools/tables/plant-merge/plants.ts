/*
 * Computes the table of all plants, kind by kind and level by level. plants() carries the attack
 * from one level to the next and hands it to plant(), which joins it with the family's words and
 * shots and with prices read off the kind's anchors. The number of levels is four times the number
 * of families, so a new family lengthens the table by itself, and its values continue the last
 * stretch of the anchors.
 */
import type { PlantCfg } from '../../../games/plant-merge/tables/rows';
import { type Anchors, curve, digits15, line, round } from './curve';
import { familyOf, placeOf, shellId } from './ids';
import { gapOf, type Power, power } from './power';

interface Kind {
  readonly type: PlantCfg['type'];
  /** The id before that of level 1. */
  readonly base: number;
  readonly power: Power;
  /** The first level's price, and the second's: from there on it doubles. */
  readonly sale: readonly [number, number];
  readonly saleRate: Anchors;
  readonly attack: { readonly first: number; readonly growth: number };
  readonly diamond: Anchors;
  readonly diamondAdd: Anchors;
  readonly lucky: (level: number) => number;
  readonly bianyi: (level: number) => string;
  readonly newTurret: (level: number, sale: number) => number;
  readonly shellid: (level: number) => number;
}

/** Past level 28 the constant part doubles with the rest. */
const bonus = (each: number, constant: number, level: number): number =>
  each * 2 ** (level - 1) + constant * 2 ** Math.max(0, level - 28);

const lucky = (level: number): number => {
  if (level === 1) return 10;
  if (level === 2) return 15;
  if (level <= 8) return 20;
  return level <= 12 ? 15 : 10;
};

/** Every plant may get faster or stronger; the third mutation is the kind's own. */
const mutations = (second: number, third: number, mutation: number): string => `7,1;${second},2;${third},${mutation}`;

/** Bullets that pass through many monsters kill at once less often. */
const singleMutations = (level: number): string => {
  // These are positions in the list of single families, the bananas and the aloes, and must follow
  // if families move. Level 10 gets '7,1;5,2;4,5', level 13 '7,1;5,2;7,5'.
  const piercing = [3, 12].includes(familyOf(level));
  return mutations(level <= 8 ? 7 : 5, piercing ? 4 : 7, 5);
};

const kinds: readonly Kind[] = [
  {
    type: 1,
    base: 10100,
    power: power.single,
    sale: [90, 180],
    saleRate: { 1: 0.12, 2: 0.2, 4: 0.21, 5: 0.21, 9: 0.23, 25: 0.38, 48: 0.4 },
    attack: { first: 8, growth: 1.5 },
    diamond: { 1: 40, 2: 40, 4: 44, 5: 46, 9: 56, 48: 212 },
    diamondAdd: { 1: 5, 2: 5, 4: 6, 5: 6, 9: 8, 25: 16, 48: 27.5 },
    lucky,
    bianyi: singleMutations,
    // The last anchor is where the formula takes over: at level 9 it gives 14 * 256 + 20 = 3604,
    // so the price goes on without a jump.
    newTurret: (level) =>
      level < 9 ? round(curve({ 1: 120, 2: 120, 4: 240, 5: 520, 9: 3604 }, level)) : bonus(14, 20, level),
    shellid: shellId.single,
  },
  {
    type: 3,
    base: 10200,
    power: power.range,
    sale: [240, 450],
    saleRate: { 1: 0.12, 2: 0.2, 5: 0.21, 11: 0.24, 12: 0.25, 25: 0.38, 48: 0.4 },
    attack: { first: 4, growth: 1.5 },
    diamond: { 1: 45, 5: 51, 11: 69, 48: 217 },
    diamondAdd: { 1: 5, 5: 6, 11: 9, 48: 27.5 },
    lucky,
    bianyi: (level) => mutations(level <= 8 ? 7 : 5, 7, 3),
    newTurret: (level) => (level < 11 ? round(curve({ 1: 150, 5: 575, 11: 35855 }, level)) : bonus(35, 15, level)),
    shellid: shellId.range,
  },
  {
    type: 2,
    base: 10300,
    power: power.buff,
    sale: [165, 315],
    saleRate: { 1: 0.15, 3: 0.21, 6: 0.3, 25: 0.5, 28: 0.5 },
    attack: { first: 2, growth: 1.8 },
    diamond: { 1: 50, 3: 58, 28: 258 },
    diamondAdd: { 1: 5, 3: 7, 28: 57 },
    lucky: () => 10,
    bianyi: (level) => mutations(level <= 8 ? 7 : 5, 7, 4),
    // From level 6 on it is a quarter of the sale price. There that is 315 * 16 / 4 = 1260, the
    // same as the last anchor, so the two parts meet.
    newTurret: (level, sale) => (level < 6 ? round(curve({ 1: 100, 3: 300, 6: 1260 }, level)) : sale / 4),
    shellid: shellId.buff,
  },
];

function plant(kind: Kind, level: number, attack: number): PlantCfg {
  const { base } = kind;
  const { families } = kind.power;
  const id = base + level;
  // The highest level of the kind. The lucky text names the plant two levels up, which the last
  // two levels don't have, so they get '0'. With 48 levels, 46 is the last to name one:
  // '10,10148'.
  const last = families.length * 4;
  const at = placeOf(level) - 1;
  const own = families[familyOf(level) - 1]!;
  const sale = level === 1 ? kind.sale[0] : kind.sale[1] * 2 ** (level - 2);
  // Without picturesOf this equals the id. Single level 9 borrows from family 11: 10100 + 10 * 4 +
  // 0 + 1 = 10141, where its id is 10109.
  const picture = base + ((own.picturesOf ?? familyOf(level)) - 1) * 4 + at + 1;
  const aura = own.shell.type === 3;
  return {
    id,
    type: kind.type,
    name: own.names[at]!,
    attack: aura ? 0 : attack,
    attackGap: gapOf(kind.power, level),
    level,
    colCount: '0',
    channel: 1,
    ray: '0',
    others: own.special ? `${own.special.after[at]},${own.special.first + at}` : '-1,0',
    range: aura ? 1200 : 750,
    pic: `tur_${picture}`,
    shellid: kind.shellid(level),
    fireVoice: `plant_0${own.voice[at]!}`,
    sale: digits15(sale),
    saleRate: round(line(kind.saleRate, level), 2),
    diamond: round(line(kind.diamond, level)),
    diamondAdd: round(line(kind.diamondAdd, level)),
    unlock: level <= 3 ? base + 1 : id - 3,
    diamunlock: level <= 3 ? 0 : id - 2,
    bianyi: kind.bianyi(level),
    lucky: level > last - 2 ? '0' : `${kind.lucky(level)},${id + 2}`,
    newTurret: digits15(kind.newTurret(level, sale)),
    desc: own.desc[at]!,
    ...own.shots?.[at],
  };
}

export function plants(): PlantCfg[] {
  return kinds.flatMap((kind) => {
    let attack = kind.attack.first;
    return Array.from({ length: kind.power.families.length * 4 }, (_, index) => {
      // Each level is rounded down before the next grows from it, so the levels must be run
      // through in order: 8, 12, 18, 27, 40, 60. A power of the growth would drift away from these
      // values.
      if (index > 0) attack = Math.floor(attack * kind.attack.growth);
      return plant(kind, index + 1, attack);
    });
  });
}
