/** Further than this in one step is no movement: the thing was put somewhere else. */
const LEAP = 3;

type Numbers = Readonly<Record<string, number>>;

/** Remembers some numbers of things over their last two steps, so that they can be shown on the way between them. */
export class LastSteps<Name extends string> {
  private readonly steps = new WeakMap<object, { before: Record<Name, number>; now: Record<Name, number> }>();

  constructor(private readonly names: readonly Name[]) {}

  /** To be called after each step. */
  note(thing: Readonly<Record<Name, number>>): void {
    const now = this.copy(thing);
    this.steps.set(thing, { before: this.steps.get(thing)?.now ?? now, now });
  }

  at(thing: Readonly<Record<Name, number>>, way: number): Record<Name, number> {
    const step = this.steps.get(thing);
    if (!step || leapt(step.before, step.now)) return thing;
    const shown = this.copy(thing);
    for (const name of this.names) shown[name] = step.before[name] + (step.now[name] - step.before[name]) * way;
    return shown;
  }

  private copy(thing: Readonly<Record<Name, number>>): Record<Name, number> {
    return Object.fromEntries(this.names.map((name) => [name, thing[name]])) as Record<Name, number>;
  }
}

const leapt = (before: Numbers, now: Numbers): boolean =>
  Math.abs((now.x ?? 0) - (before.x ?? 0)) + Math.abs((now.z ?? 0) - (before.z ?? 0)) > LEAP;
