/*
 * Shares through a context whether the internet can be reached, and puts a notice over the page
 * when it can't. Only a plain `true` counts as online and only a plain `false` brings the notice,
 * so a state that is neither gives offline without one.
 */
import { createContext, type ReactNode, use } from 'react';
import { View } from 'react-native';
import { useIsInternetReachable } from '@/base/device';
import { isPlatformWeb } from '../../runtime/flags';
import { OfflineModal, type OfflineModalProps } from './OfflineModal';

/** True while online; also without a provider. */
export const NetInfoContext = createContext(true);

export function useIsOnline(): boolean {
  return use(NetInfoContext);
}

interface NetInfoProviderProps {
  children?: ReactNode;
  styles?: OfflineModalProps['styles'];
}

export function NetInfoProvider({ children, styles }: NetInfoProviderProps) {
  const isReachable = useIsInternetReachable();
  return (
    <NetInfoContext value={isReachable === true}>
      <View>{children}</View>
      {isReachable === false && !isPlatformWeb ? <OfflineModal styles={styles} /> : null}
    </NetInfoContext>
  );
}
