/** Looks at a game once a second, and fails as soon as a fault has lasted longer than it may. */
export class Watch {
  private readonly seconds = new Map<string, number>();

  /** What may be so for a moment, as while a page opens, gets `patience` in seconds. `details` help to find the cause. */
  never(fault: string, isSo: boolean, patience = 0, details?: () => unknown): void {
    const lasts = isSo ? (this.seconds.get(fault) ?? 0) + 1 : 0;
    this.seconds.set(fault, lasts);
    if (lasts > patience) throw new Error([fault, details?.()].filter(Boolean).join(': '));
  }
}
