type Listener = (...values: unknown[]) => void;

/** What all objects of native code offer (EventEmitter.cpp, SharedObject.cpp of expo-modules-core). */
export class EventEmitter {
  private readonly listeners = new Map<string, Set<Listener>>();

  addListener(name: string, listener: Listener) {
    const known = this.listeners.get(name) ?? new Set();
    this.listeners.set(name, known.add(listener));
    return { remove: () => void known.delete(listener) };
  }

  removeListener(name: string, listener: Listener): void {
    this.listeners.get(name)?.delete(listener);
  }

  removeAllListeners(name: string): void {
    this.listeners.delete(name);
  }

  listenerCount(name: string): number {
    return this.listeners.get(name)?.size ?? 0;
  }

  emit(name: string, ...values: unknown[]): void {
    for (const listener of [...(this.listeners.get(name) ?? [])]) listener.apply(this, values);
  }
}

let lastId = 0;

export class SharedObject extends EventEmitter {
  readonly __expo_shared_object_id__ = ++lastId;

  release(): void {}
}

export class SharedRef extends SharedObject {}
export class NativeModule extends EventEmitter {}
