import { Signal } from '#engine/signal';

type Signals<Events extends Record<keyof Events, unknown[]>> = { [E in keyof Events]?: Signal<Events[E]> };

/** Carries named events to their listeners, the oldest listener first. */
export class EventHub<Events extends Record<keyof Events, unknown[]>> {
  private readonly signals: Signals<Events> = {};

  on<E extends keyof Events>(name: E, owner: object, run: (...args: Events[E]) => void): void {
    const signal: Signal<Events[E]> = this.signals[name] ?? new Signal();
    this.signals[name] = signal;
    signal.on(owner, run);
  }

  /** Ends all that the owner hears. */
  off(owner: object): void {
    for (const name in this.signals) this.signals[name]?.off(owner);
  }

  event<E extends keyof Events>(name: E, ...args: Events[E]): void {
    this.signals[name]?.send(...args);
  }
}
