/** 1, 2, 3 and so on. */
export const levels = (count: number): number[] => Array.from({ length: count }, (_, index) => index + 1);

export const twoDigits = (value: number): number => Math.round(100 * value) / 100;
