import { type ComponentType, type Context, createContext, useContext, useState } from 'react';
import { type StoreApi, useStore } from 'zustand';
import { shallow } from 'zustand/shallow';

const ignore = () => {};
const selectAll = (value: unknown) => value;

/** The same first values, with operations that do nothing. */
function makeInert<Value extends object>(store: StoreApi<Value>): StoreApi<Value> {
  const entries = Object.entries(store.getState()).map(([name, value]) => [
    name,
    typeof value === 'function' ? ignore : value,
  ]);
  store.setState(Object.fromEntries(entries));
  return store;
}

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/**
 * A record that a selector puts together is new each time; it counts as the same while its fields
 * are. What the store itself holds changes whenever it is replaced, be the new value equal or not.
 */
function makeMemory() {
  let last: unknown;
  return <Selection,>(selection: Selection, state: object): Selection => {
    const isSame =
      isRecord(selection) &&
      isRecord(last) &&
      !Object.values(state).includes(selection) &&
      shallow(selection, last);
    if (!isSame) last = selection;
    return last as Selection;
  };
}

type StoreContextOf<Value> = Context<StoreApi<Value>>;

/** Components outside a provider see the values that `store` begins with. */
export const createStoreContext = <Value extends object>(store: StoreApi<Value>) =>
  createContext(makeInert(store));

/** Without a selector any change redraws the caller, with one only a change of what it selects. */
export function useSelected<Value extends object>(
  StoreContext: StoreContextOf<Value>,
  select: (value: Value) => unknown = selectAll,
): unknown {
  const [remember] = useState(makeMemory);
  return useStore(useContext(StoreContext), (state) => remember(select(state), state));
}

/** Gives a wrapper that hands every field to a component; on equal names the store's wins. */
export const makeWrapper =
  <Value extends object>(StoreContext: StoreContextOf<Value>) =>
  <Props extends object>(Component: ComponentType<Props>) =>
    function WithStoreFields(props: Omit<Props, keyof Value>) {
      const value = useStore(useContext(StoreContext));
      return <Component {...(props as Props)} {...value} />;
    };
