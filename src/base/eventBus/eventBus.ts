import type { ActionName, PayloadOf } from './action';

type Handler = (payload: never) => void;

/** By event, then by subscriber; one subscriber has at most one handler for an event. */
const handlers = new Map<ActionName, Map<string, Handler>>();

/** Lets components that do not hold each other reach each other. */
export const EventBus = {
  /**
   * Every handler has run when this returns. A failing one does not keep the event from the others;
   * its error reaches the sender afterwards.
   */
  dispatch<Name extends ActionName>(event: Name, payload: PayloadOf<Name>): void {
    const errors: unknown[] = [];
    for (const handler of [...(handlers.get(event)?.values() ?? [])]) {
      try {
        handler(payload as never);
      } catch (error) {
        errors.push(error);
      }
    }
    if (errors.length > 0) throw errors[0];
  },

  /** A second handler under the same id and event replaces the first. */
  subscribe<Name extends ActionName>(
    event: Name,
    handler: (payload: PayloadOf<Name>) => void,
    subscriberId: string,
  ): void {
    const subscribers = handlers.get(event) ?? new Map<string, Handler>();
    subscribers.set(subscriberId, handler);
    handlers.set(event, subscribers);
  },

  /** Removes the subscriber's handlers for all events. */
  unsubscribe(subscriberId: string): void {
    for (const subscribers of handlers.values()) subscribers.delete(subscriberId);
  },
};
