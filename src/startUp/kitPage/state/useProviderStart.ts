/*
 * Initialises the pay-TV SDK when its feature is enabled, be it at mount or later. A missing
 * feature counts as not enabled.
 */
import { useEffect, useEffectEvent } from 'react';
import { useAdobePrimetime } from '@/kit/access/payTv/adobePrimetimeContext';
import { useFeature } from '@/kit/settings/useFeature';
import { provider } from '../clients/provider';

/** Begins with the pay-TV providers once they are switched on. */
export function useProviderStart(): void {
  const { initialiseAdobePrimetimeSDK } = useAdobePrimetime();
  const { enabled, requestorId = '', tierOneMvpdIds = [] } = useFeature('adobePrimetime') ?? {};
  // Reads the latest ids without making them dependencies: a new `requestorId` alone doesn't
  // initialise the SDK again.
  const start = useEffectEvent(() => {
    const tierOneMvpds = provider.mvpds.filter(({ id }) => tierOneMvpdIds.includes(id));
    initialiseAdobePrimetimeSDK({ requestorId, tierOneMvpds });
  });
  useEffect(() => {
    if (enabled) start();
  }, [enabled]);
}
