/**
 * The text form of a table: a row a line, tabs between columns, no header. A blank record stands for its layout: the
 * columns follow the order of its fields, and those that hold '' are texts.
 */
export interface Layout<R> {
  blank: R;
  /** Columns that don't hold their field as it is. */
  special?: { [K in keyof R]?: Special };
}

/** Says what a record holds, once for the file and for the compiler. */
export const columns = <R extends object>(blank: R, special?: Layout<R>['special']): Layout<R> => ({ blank, special });

/**
 * `squared`: distances in pixels, compared as squares. `milliseconds`: held in seconds. `pair`: shares its column with
 * the next field, with a comma between. `runtime`: not in the file.
 */
type Special = 'squared' | 'milliseconds' | 'pair' | 'runtime';

const held: Partial<Record<Special, (column: number) => number>> = {
  squared: (column) => column ** 2,
  milliseconds: (column) => column / 1000,
};
const written: Partial<Record<Special, (field: number) => number>> = {
  squared: (field) => Math.sqrt(field),
  milliseconds: (field) => field * 1000,
};

interface Column<R> {
  field: keyof R & string;
  special: Special | undefined;
}

function columnsOf<R extends object>({ blank, special = {} }: Layout<R>): Column<R>[] {
  const fields = Object.keys(blank) as (keyof R & string)[];
  return fields.map((field) => ({ field, special: special[field] })).filter((column) => column.special !== 'runtime');
}

/** The rows whose first column isn't empty, each as a record of its own. */
export const readTable = <R extends object>(text: string, layout: Layout<R>): R[] =>
  text
    .split('\n')
    .map((row) => row.split(/[\t\r]/))
    .filter((cells) => cells[0] !== '')
    .map((cells) => readRecord(cells, layout));

export function readRecord<R extends object>(cells: string[], layout: Layout<R>): R {
  const columns = columnsOf(layout);
  const pairAt = columns.findIndex((column) => column.special === 'pair');
  if (pairAt >= 0) cells.splice(pairAt, 1, ...(cells[pairAt] ?? '').split(','));
  const record: R = { ...layout.blank };
  for (const [i, { field, special }] of columns.entries()) {
    const cell = cells[i];
    const value = typeof layout.blank[field] === 'string' ? (cell ?? '') : readNumber(cell, special);
    Object.assign(record, { [field]: value });
  }
  return record;
}

const readNumber = (cell: string | undefined, special: Special | undefined): number => {
  const column = Number(cell);
  return special && held[special] ? held[special](column) : column;
};

export const writeTable = <R extends object>(rows: readonly R[], layout: Layout<R>): string =>
  rows.map((row) => `${writeRecord(row, layout, '\t')}\n`).join('');

export const writeRecord = <R extends object>(record: R, layout: Layout<R>, between: string): string =>
  columnsOf(layout)
    .map(({ field, special }) => {
      const value = record[field];
      const change = special && written[special];
      const cell = typeof value === 'number' && change ? change(value) : value;
      return `${cell}${special === 'pair' ? ',' : between}`;
    })
    .join('')
    .slice(0, -1);
