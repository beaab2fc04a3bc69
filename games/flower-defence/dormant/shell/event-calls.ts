import type { EventMgr, Hears, Payload } from '../../shell/event-mgr';
import type { EventName } from '../../shell/events';

/** The calls of the event manager under their other names, with function and owner the other way round. */
export const eventCalls = (events: EventMgr) => ({
  AddListener: <E extends EventName>(event: E, run: Hears<E>, owner: object | null) => events.on(event, owner, run),
  RemoveListener: <E extends EventName>(event: E, run: Hears<E>, owner: object | null = null) =>
    events.off(event, owner, run),
  SendEvent: <E extends EventName>(event: E, ...payload: Payload<E>) => events.event(event, ...payload),
});
