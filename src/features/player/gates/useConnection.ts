import { useEffect, useEffectEvent, useState } from 'react';
import { CONNECTION_TYPE, getNetInfo, useNetInfo } from '@/base/device';
import { DEVICE_STORAGE_ACTIONS } from '@/base/storage';
import type { NetworkState } from '@/platform/network/types';
import { useStore } from '@/state/store';
import { type Connection, evaluateConnection } from './connectionRules';

/** Whether the player counts as connected, and whether the viewer has to be warned of mobile data. */
export function useConnection() {
  const network = useNetInfo();
  const { deviceStorageState, deviceStorageDispatch } = useStore((store) => ({
    deviceStorageState: store.deviceStorageState,
    deviceStorageDispatch: store.deviceStorageDispatch,
  }));
  const warnsOnCellular = deviceStorageState.showMobileNetworkWarning ?? true;
  const [connection, setConnection] = useState<Connection>({
    connected: true,
    showCellularWarning: false,
  });

  const evaluate = (state: NetworkState, isRetry = false) =>
    setConnection((known) =>
      evaluateConnection(known, { network: state, warnsOnCellular, isRetry }),
    );
  const evaluateEvent = useEffectEvent(evaluate);

  useEffect(() => {
    // Only the setting has changed when the network is the same.
    void warnsOnCellular;
    let isCurrent = true;
    const follow = async () => {
      if (network.type !== CONNECTION_TYPE.CELLULAR) return evaluateEvent(network);
      // The phone has often found its Wi-Fi again by now.
      const fresh = await getNetInfo().catch(() => undefined);
      if (isCurrent && fresh?.type === CONNECTION_TYPE.CELLULAR) evaluateEvent(fresh);
    };
    void follow();
    return () => {
      isCurrent = false;
    };
  }, [network, warnsOnCellular]);

  return {
    ...connection,
    discardCellularWarning: () =>
      setConnection((known) => ({ ...known, showCellularWarning: false })),
    retryConnection: async () => evaluate(await getNetInfo(), true),
    dontShowAgainPress: (isTicked: boolean) =>
      deviceStorageDispatch({
        type: DEVICE_STORAGE_ACTIONS.setShowMobileNetworkWarning,
        payload: !isTicked,
      }),
  };
}
