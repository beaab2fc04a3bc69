/** Fills "%s" and "%d" with the values in their order; "%%" is a percent sign. Without values the text stays as it is. */
export function fmt(format: string, ...values: readonly unknown[]): string {
  if (values.length === 0) return format;
  let next = 0;
  return format.replace(/%([sd%])/g, (_, kind: string) => {
    if (kind === '%') return '%';
    const value = values[next++];
    return kind === 'd' ? `${Math.trunc(Number(value))}` : `${value}`;
  });
}
