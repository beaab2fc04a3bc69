import type { Container } from 'pixi.js';
import type { Motion } from '../motion/motion';
import type { Row } from '../motion/recipes';

/** A movement of a component's parts. */
export class Move {
  private halt: (() => void) | null = null;

  constructor(
    private readonly motion: Motion,
    private readonly rows: readonly Row[],
    private readonly parts: { readonly [name: string]: Container },
  ) {}

  get playing(): boolean {
    return this.halt !== null;
  }

  /** From the beginning, also while it plays. `done` comes after the last row, unless it was stopped. */
  play(done?: () => void): void {
    this.halt?.();
    this.halt = this.motion.run(this.rows, this.parts, {
      done: () => {
        this.halt = null;
        done?.();
      },
    });
  }

  /** Over and over until it is stopped. */
  loop(): void {
    this.halt ??= this.motion.run(this.rows, this.parts, { loop: true });
  }

  /** Leaves the parts where the movement ends. */
  stop(): void {
    if (!this.halt) return;
    this.halt();
    this.halt = null;
    const last = new Map(this.rows.map((row) => [row[0] + row[1], row]));
    const ends = [...last.values()].map(
      ([part, property, , to, , , ease]): Row => [part, property, to, to, 0, 1, ease],
    );
    this.motion.run(ends, this.parts);
  }
}
