import { Dispatcher } from './dispatcher';
import { type EventName, type Events, eventTexts } from './events';

export type Hears<E extends EventName> = (...told: Events[E]) => void;

/** What goes with an event: its one value, or a list that holds it. */
export type Payload<E extends EventName> = Events[E] extends []
  ? []
  : undefined extends Events[E][0]
    ? [payload?: Events[E][0]]
    : [payload: Events[E][0] | Events[E]];

const textOf = (event: EventName): string => eventTexts[event] ?? event;

/** Carries the game's events from part to part: senders don't know their listeners. */
export class EventMgr {
  private readonly dispatcher = new Dispatcher();

  on<E extends EventName>(event: E, owner: object | null, run: Hears<E>): void {
    this.dispatcher.add(textOf(event), owner, run);
  }

  once<E extends EventName>(event: E, owner: object | null, run: Hears<E>): void {
    this.dispatcher.add(textOf(event), owner, run, true);
  }

  off<E extends EventName>(event: E, owner: object | null, run: Hears<E>): void {
    this.dispatcher.remove(textOf(event), owner, run);
  }

  event<E extends EventName>(event: E, ...[payload]: Payload<E>): void {
    this.dispatcher.send(textOf(event), payload);
  }
}
