import type { PlayerEventHandler, PlayerEventName, PlayerEvents } from './types';

type AnyHandler = (event: never) => void;

export class EventHub {
  private readonly handlers = new Map<PlayerEventName, Set<AnyHandler>>();

  add<Name extends PlayerEventName>(name: Name, handler: PlayerEventHandler<Name>): void {
    const known = this.handlers.get(name);
    if (known) known.add(handler);
    else this.handlers.set(name, new Set([handler]));
  }

  remove<Name extends PlayerEventName>(name: Name, handler: PlayerEventHandler<Name>): void {
    const known = this.handlers.get(name);
    known?.delete(handler);
    if (known?.size === 0) this.handlers.delete(name);
  }

  triggerEvent<Name extends PlayerEventName>(
    name: Name,
    ...[event]: PlayerEvents[Name] extends undefined ? [] : [PlayerEvents[Name]]
  ): void {
    for (const handler of [...(this.handlers.get(name) ?? [])]) {
      try {
        (handler as (event: unknown) => void)(event);
      } catch (error) {
        // A broken control must not stop the picture or keep the event from the others.
        console.error(`A handler of the player's "${name}" failed`, error);
      }
    }
  }
}
