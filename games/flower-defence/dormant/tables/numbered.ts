/** The columns "Weight1", "Weight2" and so on of a row, up to the first that it lacks. */
export function numbered(row: object, name: string): number[] {
  const found: number[] = [];
  for (;;) {
    const value = (row as Record<string, unknown>)[`${name}${found.length + 1}`];
    if (typeof value !== 'number') return found;
    found.push(value);
  }
}
