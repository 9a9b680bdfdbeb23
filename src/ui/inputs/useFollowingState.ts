import { useState } from 'react';

/** State of a component's own that starts anew whenever the value given by the caller changes. */
export function useFollowingState<Value>(given: Value) {
  const [state, setState] = useState({ given, current: given });
  const isOutdated = !Object.is(state.given, given);
  if (isOutdated) {
    setState({ given, current: given });
  }
  const setCurrent = (current: Value) => setState({ given, current });
  return [isOutdated ? given : state.current, setCurrent] as const;
}
