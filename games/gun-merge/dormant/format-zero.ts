/** The number, filled up with zeros from the left. */
export const formatZero = (value: number, width: number): string => String(value).padStart(width, '0');
