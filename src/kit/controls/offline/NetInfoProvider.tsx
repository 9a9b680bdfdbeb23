import { createContext, type ReactNode, use } from 'react';
import { View } from 'react-native';
import { useNetInfo } from '@/base/device';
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
  const { isConnected, isInternetReachable } = useNetInfo();
  const isKnown = typeof isConnected === 'boolean';
  const isOnline = isConnected === true && isInternetReachable !== false;
  return (
    <NetInfoContext value={isOnline}>
      <View>{children}</View>
      {isKnown && !isOnline && !isPlatformWeb ? <OfflineModal styles={styles} /> : null}
    </NetInfoContext>
  );
}
