const midnight = (time: number): number => new Date(time).setHours(0, 0, 0, 0);

/** Days change at the player's own midnight. */
export const IsSameDay = (a: number, b: number): boolean => midnight(a) === midnight(b);
