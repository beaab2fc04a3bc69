/** The numbers of a text such as "2,0.2". None for "0" and for an empty text. */
export const numbers = (text: string): number[] => (text === '0' || text === '' ? [] : text.split(',').map(Number));

/** The groups of a text such as "7,1;7,2;7,5". */
export const groups = (text: string): number[][] => (text === '0' || text === '' ? [] : text.split(';').map(numbers));
