export { type AppStore, createAppStore } from './createAppStore';
export { startAnew } from './effects/session';
export { logEvent } from './logEvent';
export { hasAgeLimit, loadParentalControls, saveParentalControls } from './parentalControls';
export { StoreProvider } from './StoreProvider';
export { createStoreContext, makeWrapper, useSelected } from './storeAccess';
export type { PlayerData, StoreContextValue } from './types';
export { StoreContext, useStore, useStoreApi, withStore } from './useStore';
export { watch } from './watch';
