export { type AppStore, createAppStore } from './createAppStore';
export { logEvent } from './logEvent';
export { StoreProvider } from './StoreProvider';
export type { PlayerData, StoreContextValue } from './types';
export { StoreContext, useStore, useStoreApi, withStore } from './useStore';
