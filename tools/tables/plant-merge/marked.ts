/** Words that a description stresses. The game knows this one span and no other markup. */
export const marked = (words: string): string => `<span style="color:#e21f15;font-weight:bold">${words}</span>`;
