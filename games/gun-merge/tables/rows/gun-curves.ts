export interface GunCurve {
  power: number;
  price: number;
  output: number;
  diamonds: number;
  reward: number;
}
export const gunCurves: readonly GunCurve[] = Array.from({ length: 50 }, (_, i) => ({
  power: 80 * 25 ** (i / 49),
  price: Math.round(60 * 2.3 ** i),
  output: Math.round(2 * 2.05 ** i),
  diamonds: 10 + 2 * i,
  reward: 5 + i,
}));
