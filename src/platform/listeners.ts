export type Unsubscribe = () => void;

export interface Listeners<T> {
  add(listener: (value: T) => void): Unsubscribe;
  remove(listener: (value: T) => void): void;
  emit(value: T): void;
}

export function createListeners<T>(): Listeners<T> {
  const listeners = new Set<(value: T) => void>();
  return {
    add(listener) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    remove(listener) {
      listeners.delete(listener);
    },
    emit(value) {
      // A listener may remove itself or others while it runs.
      for (const listener of [...listeners]) listener(value);
    },
  };
}
