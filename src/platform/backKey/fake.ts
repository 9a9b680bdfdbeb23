import type { BackHandler, BackKey } from './types';

export function createFakeBackKey() {
  let handlers: BackHandler[] = [];
  let goBack = () => {};
  let hasLeft = false;
  const service: BackKey = {
    addHandler(handler) {
      // The same function may be registered twice, so each registration is an entry of its own.
      const entry = () => handler();
      handlers.push(entry);
      return () => {
        handlers = handlers.filter((other) => other !== entry);
      };
    },
    setDefault(next) {
      goBack = next;
    },
    leaveApp() {
      hasLeft = true;
    },
  };
  return {
    ...service,
    hasLeftApp: () => hasLeft,
    press() {
      const isUsed = [...handlers].reverse().some((handler) => handler());
      if (!isUsed) goBack();
    },
  };
}
