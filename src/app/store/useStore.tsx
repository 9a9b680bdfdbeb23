import { type ComponentType, createContext, useContext, useState } from 'react';
import { useStore as useZustand } from 'zustand';
import { shallow } from 'zustand/shallow';
import { type AppStore, createAppStore } from './createAppStore';
import type { StoreContextValue } from './types';

const ignore = () => {};

/** What lies outside the app's provider sees first values that nothing changes. */
function createInertStore(): AppStore {
  const store = createAppStore();
  const inert = Object.entries(store.getState()).map(([name, value]) => [
    name,
    typeof value === 'function' ? ignore : value,
  ]);
  store.setState(Object.fromEntries(inert));
  return store;
}

export const StoreContext = createContext<AppStore>(createInertStore());

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/**
 * A record that the selector puts together is new each time and counts as the same while its fields
 * are. What the store itself holds changes when it is replaced, be the new value equal or not.
 */
function makeMemory() {
  let last: unknown;
  return <Selection,>(selection: Selection, state: StoreContextValue): Selection => {
    const isSame =
      isRecord(selection) &&
      isRecord(last) &&
      !Object.values(state).includes(selection) &&
      shallow(selection, last);
    if (!isSame) last = selection;
    return last as Selection;
  };
}

const selectAll = (state: StoreContextValue) => state;

/**
 * The app store. With a selector, only a change of what it selects redraws the caller:
 * `useStore((store) => store.userData)`, or several fields at once in a record.
 */
export function useStore(): StoreContextValue;
export function useStore<Selection>(select: (store: StoreContextValue) => Selection): Selection;
export function useStore(select: (store: StoreContextValue) => unknown = selectAll): unknown {
  const [remember] = useState(makeMemory);
  return useZustand(useContext(StoreContext), (state) => remember(select(state), state));
}

/** The store itself, for code that reads it later and is not to be redrawn by it. */
export const useStoreApi = (): AppStore => useContext(StoreContext);

/** Hands every field of the store to the component; on equal names the store's wins. */
export function withStore<Props extends object>(Component: ComponentType<Props>) {
  return function WithStore(props: Omit<Props, keyof StoreContextValue>) {
    const store = useStore();
    return <Component {...(props as Props)} {...store} />;
  };
}
