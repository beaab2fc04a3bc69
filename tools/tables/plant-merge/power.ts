import type { PlantCfg } from '../../../games/plant-merge/tables/rows';
import { type Anchors, curve, line, round } from './curve';
import { buff, type Family, range, single } from './families';
import { familyOf, placeOf } from './ids';

/**
 * What plants are worth: the damage a second that one deals where two monsters walk down each lane. It rises with every
 * level, however a plant shoots, so that every merge is a gain. `npx tsx tools/balance/plants.ts` measures it.
 */
export interface Power {
  readonly families: readonly Family[];
  readonly worth: Anchors;
  /** How many monsters a bullet of most families hits. */
  readonly hits: number;
  /** Seconds between two shots. */
  readonly attackGap: Anchors;
  /** Damage of bullets that were made by hand. All others follow from the worth. */
  readonly settled: Readonly<Record<number, number>>;
}

export const power = {
  single: {
    families: single,
    hits: 1,
    worth: { 1: 3, 4: 9, 9: 62, 13: 92, 25: 277, 45: 11000, 48: 19000 },
    // The chillies are in a hurry.
    attackGap: { 1: 1.7, 2: 1.7, 4: 1.8, 5: 1.9, 9: 2, 12: 2, 13: 1.5, 16: 1.8, 17: 2, 25: 2, 48: 2.3 },
    settled: { 1: 5, 4: 8, 5: 25, 9: 34, 13: 90, 16: 150, 25: 558, 29: 715, 45: 3504 },
  },
  range: {
    families: range,
    hits: 1.5,
    worth: { 1: 4.5, 5: 25, 21: 438, 48: 94000 },
    attackGap: { 1: 1.7, 5: 2, 11: 2.5, 12: 2.5, 48: 2.7 },
    settled: { 1: 5, 5: 20, 21: 267 },
  },
  buff: {
    families: buff,
    hits: 1,
    worth: { 1: 1.7, 3: 8, 9: 57, 17: 65, 18: 100, 24: 350 },
    attackGap: { 1: 1.8, 24: 1.8, 25: 1.5, 28: 1.5 },
    settled: { 1: 3, 9: 40, 17: 45 },
  },
} satisfies Record<string, Power>;

export const gapOf = ({ attackGap }: Power, level: number): number => round(line(attackGap, level), 1);

/** Hits of a shot by how many bullets leave side by side: the outer ones often miss. */
const sideBySide: Readonly<Record<number, number>> = { 1: 1, 3: 2.6, 5: 4.3 };

function hitsOf(kind: Power, level: number): number {
  const { hits, shots } = kind.families[familyOf(level) - 1]!;
  const { colCount = '1', channel = 1, ray }: Partial<PlantCfg> = shots?.[placeOf(level) - 1] ?? {};
  const bullets = ray ? Number(ray.split(',')[1]) : channel;
  return (hits?.[placeOf(level) - 1] ?? kind.hits) * Number.parseInt(colCount, 10) * sideBySide[bullets]!;
}

/** The damage of one bullet. */
export function damageOf(kind: Power, level: number): number {
  const even = (curve(kind.worth, level) * gapOf(kind, level)) / hitsOf(kind, level);
  return kind.settled[level] ?? Math.max(1, round(even));
}
