import { type Anchors, curve, line, round } from './curve';
import { bestiary } from './fixed';
import { veterans } from './strengths';

/** A row of the strength table and how many of it a wave brings. */
export type Crowd = readonly (readonly [id: number, count: number])[];

const of = (...crowd: Crowd): Crowd => crowd;

/** The waves that were made by hand. All others follow from the rules below. */
const made: Readonly<Record<number, Crowd>> = {
  101: of([10101, 2]),
  201: of([10101, 3]),
  202: of([10101, 4]),
  301: of([10101, 3], [10201, 1]),
  302: of([10101, 3], [10201, 2]),
  401: of([11301, 4], [11301, 2]),
  402: of([11301, 4], [11301, 3]),
  501: of([10101, 3], [10201, 2], [10201, 1]),
  502: of([10101, 5], [10201, 3]),
  601: of([10101, 6], [10302, 2]),
  602: of([10101, 3], [10302, 3]),
  701: of([10101, 3], [10302, 2]),
  702: of([10202, 1], [10302, 4]),
  801: of([10101, 2], [10202, 2], [10302, 2]),
  802: of([10302, 5]),
  901: of([10101, 3], [10302, 1], [10602, 2]),
  // A garden that has not grown since level 6 falls here, or at the end of the next level.
  902: of([10101, 6], [10202, 5], [10302, 8], [10602, 4]),
  1001: of([11301, 4], [11401, 3]),
  1002: of([10302, 38], [10602, 6]),
  1101: of([10102, 2], [10301, 1], [10202, 1], [10602, 2], [10302, 1]),
  1102: of([10102, 3], [10301, 2], [10202, 2], [10602, 2], [10301, 2]),
  1103: of([10501, 1], [10202, 2], [10302, 2]),
  3101: of([10106, 5], [10406, 2], [10606, 1], [10706, 6], [11106, 2]),
  3105: of([10606, 15], [10906, 17]),
  4001: of([11308, 4], [11408, 3], [11308, 5], [11408, 1], [11308, 5]),
  4005: of([10506, 1], [10507, 2]),
};

/** The first level of each monster, in the order in which the player meets them. */
const roster: readonly (readonly [kind: number, level: number, monster: number])[] = [
  [102, 3, 14],
  [103, 6, 15],
  [106, 9, 18],
  [107, 15, 19],
  [109, 18, 7],
  [104, 22, 16],
  [111, 25, 12],
  [112, 28, 10],
  [110, 34, 11],
];

export const wavesOf = (level: number): number => (level === 1 ? 1 : Math.min(5, 2 + Math.floor((level - 1) / 10)));

const strengthOf = (level: number): number => (level <= 10 ? 1 : Math.floor(1 + level / 5.6));

function rowOf(kind: number, strength: number): number {
  const veteran = veterans[kind];
  return kind * 100 + strength + (veteran && strength >= veteran.from ? veteran.rowsOn : 0);
}

export const isGold = (level: number): boolean => level === 4 || (level >= 10 && level % 5 === 0);

const endsWithBoss = (level: number): boolean => level >= 11 && (level <= 18 || (level >= 20 && level % 2 === 0));

/** The monster that is met for the first time in this wave, as a kind. */
const newcomer = (id: number): number | undefined => {
  const entry = bestiary.find((each) => each.unlockid === id);
  return entry && roster.find(([, , monster]) => monster === entry.monsterid)?.[0];
};

/** Whole counts in these proportions that add up to the total; no part gets none. */
function share(total: number, parts: readonly number[]): number[] {
  const sum = parts.reduce((all, part) => all + part, 0);
  const counts = parts.map((part) => Math.max(1, Math.floor((total * part) / sum)));
  counts[0]! += total - counts.reduce((all, count) => all + count, 0);
  return counts;
}

function bosses(level: number): Crowd {
  const strength = strengthOf(level);
  const weaker = (by: number): number => rowOf(105, Math.max(1, strength - by));
  if (level < 30) return of([weaker(1), 1], [10200 + strength, 2], [10300 + strength, 2]);
  return of([weaker(2), 1], [weaker(1), level < 40 ? 1 : 2]);
}

function gold(level: number, id: number): Crowd {
  const strength = strengthOf(level);
  const [many, few] = share(round(curve({ 10: 7, 40: 18 }, Math.min(level, 40))), [3, 2]);
  const guest = newcomer(id);
  const crowd = of([11300 + strength, many!], [11400 + strength, few!]);
  return guest ? [...crowd, [guest * 100 + strength, 1]] : crowd;
}

/** The game breathes in fives: pay-day, an easy level to spend it, and then more and more come until the next one. */
const mood = [1, 0.8, 0.95, 1.05, 1.3];

/** From level 12 on the later waves bring so many more ordinary monsters for each that came before. They pay little. */
const throng: Anchors = { 12: 0.9, 16: 1.3, 20: 0.9, 30: 0 };

/** The ordinary monster and up to four of those known by now, others in each wave. */
function mixed(level: number, wave: number, id: number): Crowd {
  const first = line({ 11: 7, 35: 18 }, Math.min(level, 35));
  const total = round(wave === 1 ? first : first * line({ 2: 1.2, 5: 1.4 }, wave) * mood[level % 5]!);
  const guest = newcomer(id);
  const known = roster.filter(([kind, from]) => from < level && kind !== guest).map(([kind]) => kind);
  const turn = (level * 2 + wave * 3) % known.length;
  const others = [...known.slice(turn), ...known.slice(0, turn)].slice(0, guest ? 3 : 4);
  const kinds = [101, ...(guest ? [guest] : []), ...others];
  const counts = share(
    total,
    kinds.map((_, index) => (index === 0 ? 4 : 2)),
  );
  // Later kinds of a wave grow stronger some levels earlier, so that the gold grows evenly.
  const more = wave === 1 || level >= 30 ? 0 : round(total * line(throng, level));
  return kinds.map((kind, index) => [
    rowOf(kind, strengthOf(level + index)),
    counts[index]! + (index === 0 ? more : 0),
  ]);
}

/** All monsters of one wave. */
export function crowd(level: number, wave: number): Crowd {
  const id = level * 100 + wave;
  if (made[id]) return made[id];
  if (wave === 1 && isGold(level)) return gold(level, id);
  if (wave === wavesOf(level) && endsWithBoss(level)) return bosses(level);
  return mixed(level, wave, id);
}
