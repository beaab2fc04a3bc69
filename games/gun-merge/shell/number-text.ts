const UNITS = ['K', 'M', 'B', 'T', 'aa', 'ab', 'ac', 'ad'];

/** What coin and diamond labels show: 12345678 is "12.3M". */
export function numberToString(value: number): string {
  if (Number.isNaN(value) || value >= 1e27) return '--';
  if (value < 1000) return String(nearest(value));
  const unit = UNITS.filter((_, step) => value >= 1000 ** (step + 1)).length - 1;
  const [whole, tenths] = roundedTenths(value, 1000 ** (unit + 1));
  return `${whole}.${tenths}${UNITS[unit]}`;
}

/** The nearest whole number, a tie going up; never the text "-0". */
const nearest = (value: number): number => Math.floor(value + 0.5) + 0;

/** Dividing first would lose a tie such as 1.25, so the tenths are counted in the value's own size. */
function roundedTenths(value: number, unit: number): [whole: number, tenths: number] {
  const tenths = Math.floor((value * 10 + unit / 2) / unit);
  return [Math.floor(tenths / 10), tenths % 10];
}
