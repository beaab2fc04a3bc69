export const mean = (values: readonly number[]): number =>
  values.reduce((sum, value) => sum + value, 0) / values.length;

/** Prints the headings of a table, and returns what prints a row. Each column is as wide as its heading. */
export function table(...headings: readonly string[]): (...cells: readonly (string | number)[]) => void {
  console.log(headings.join('  '));
  return (...cells) => console.log(cells.map((cell, i) => String(cell).padStart(headings[i]!.length)).join('  '));
}
