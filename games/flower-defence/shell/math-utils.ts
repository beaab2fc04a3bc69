import type { Random } from '#engine/seams/random';
import { drawByWeight } from '#kit/chance/draw-by-weight';

interface Point {
  readonly x: number;
  readonly y: number;
}

/** Units of thousands: K, M, B, T, then pairs of letters. */
export const company = ['', 'K', 'M', 'B', 'T'];
const letters = 'abcdefghijklmnopqrstuvwxyz';

function unitOf(thousands: number): string {
  const known = company[thousands];
  if (known !== undefined) return known;
  const pair = thousands - company.length;
  return (letters[Math.floor(pair / 26) % 26] ?? '') + letters[pair % 26];
}

/** A short text for any amount: 999, 1.3K, 12.4M. */
export function changeCompanyNumber(amount: number | null | undefined): string {
  if (!amount || Number.isNaN(amount)) return '0';
  let rest = Math.floor(amount);
  if (rest <= 1000) return `${rest}`;
  let thousands = 0;
  for (; rest >= 1000; thousands++) rest /= 1000;
  return rest.toFixed(1) + unitOf(thousands);
}

/** From a up to b. With one bound, from 0 up to it. */
export const RandomBetween = (random: Random, a: number, b?: number): number =>
  b === undefined ? a * random() : a + random() * (b - a);

/** A whole number from a to b − 1. */
export const RandomBetweenInt = (random: Random, a: number, b?: number): number =>
  Math.floor(RandomBetween(random, a, b));

/** One of "this:3,that:1", by weight. A single entry comes as it is; null when none weighs anything. */
export function getRDFromStr_1(random: Random, text: string): string | null {
  const entries = text.split(',').map((entry) => entry.split(':'));
  if (entries.length === 1) return entries[0]![0]!;
  const weights = entries.map(([, weight]) => Number(weight) || 0);
  return entries[drawByWeight(random, weights)]?.[0] ?? null;
}

/** The place of one of these weights, counted from 1; 0 when there are none. */
export const Getweight = (random: Random, weights: readonly number[]): number => drawByWeight(random, weights) + 1;

export const getRDFromIndex = (random: Random, list: readonly unknown[]): number =>
  RandomBetweenInt(random, list.length);

/** Nothing to draw from is 0. */
export const getRDFromList = (random: Random, list: readonly number[]): number =>
  list[getRDFromIndex(random, list)] ?? 0;

/** Of a triangle p q r: positive when it turns clockwise on the screen. */
export const Multiplication = (p: Point, q: Point, r: Point): number =>
  (q.x - p.x) * (r.y - p.y) - (r.x - p.x) * (q.y - p.y);

/** Whether two stretches meet; touching counts. */
export const CheckLineIntersect = (a: Point, b: Point, c: Point, d: Point): boolean =>
  Math.min(a.x, b.x) <= Math.max(c.x, d.x) &&
  Math.max(a.x, b.x) >= Math.min(c.x, d.x) &&
  Math.min(a.y, b.y) <= Math.max(c.y, d.y) &&
  Math.max(a.y, b.y) >= Math.min(c.y, d.y) &&
  Multiplication(c, a, d) * Multiplication(c, d, b) >= 0 &&
  Multiplication(a, c, b) * Multiplication(a, b, d) >= 0;
