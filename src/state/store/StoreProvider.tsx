import { type ReactNode, useEffect, useState } from 'react';
import { appManager } from '../manager';
import { createAppStore } from './createAppStore';
import { startStoreEffects } from './effects';
import { StoreContext } from './useStore';

/** Holds the app's shared state for as long as the app runs. */
export function StoreProvider({ children }: { children?: ReactNode }) {
  const [store] = useState(() => createAppStore({}, appManager.setDeviceConfigData));
  useEffect(() => startStoreEffects(store), [store]);
  return <StoreContext value={store}>{children}</StoreContext>;
}
