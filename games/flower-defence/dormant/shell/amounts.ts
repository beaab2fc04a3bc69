/** How an amount shrinks before its unit follows. */
export class Amounts {
  /** So many thousands of thousands the last amount had. */
  comp = 0;

  /** What stands before the unit. */
  getSize(amount: number): number {
    if (amount < 1000) return amount;
    let rest = amount;
    for (this.comp = 0; rest >= 1000; this.comp++) rest /= 1000;
    return rest;
  }
}
