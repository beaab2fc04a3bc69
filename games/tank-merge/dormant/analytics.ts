export type Fields = Readonly<Record<string, number | string | boolean>>;

export interface TaEvent {
  readonly event: string;
  readonly fields: Fields;
}

const MOST = 100;

/** Events that tell operators how people play. The last ones stay in memory; a host may pass each of them on. */
export class Analytics {
  readonly last: TaEvent[] = [];
  private fixed: Fields = {};
  private dynamic: () => Fields = () => ({});

  constructor(private readonly pass: (event: TaEvent) => void = () => {}) {}

  /** What each event tells besides: always the same, or asked for anew. */
  TaSetProperties(fixed: Fields, dynamic: () => Fields): void {
    this.fixed = fixed;
    this.dynamic = dynamic;
  }

  TaTrack(event: string, fields: Fields = {}): void {
    const told = { event, fields: { ...this.fixed, ...this.dynamic(), ...fields } };
    this.last.push(told);
    if (this.last.length > MOST) this.last.shift();
    this.pass(told);
  }
}
