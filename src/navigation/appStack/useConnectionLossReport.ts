import { useEffect } from 'react';
import { addNetInfoListener } from '@/base/device';
import { type AppEvent, NavigationService } from '@/state/manager';
import { logEvent } from '@/state/store';

/** A lost connection is reported once it is back; nothing could be sent before. */
export function useConnectionLossReport() {
  useEffect(() => {
    let loss: AppEvent | undefined;
    return addNetInfoListener(({ isInternetReachable }) => {
      if (!isInternetReachable) {
        loss = {
          type: 'error',
          subtype: 'connectivity',
          error: 'connectionLost',
          context: NavigationService.getCurrentRoute(),
        };
      } else if (loss) {
        logEvent(loss);
        loss = undefined;
      }
    });
  }, []);
}
