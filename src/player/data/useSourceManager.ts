import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useContentData } from '@/kit/clients/dataClients';
import type { Asset } from '@/kit/guards/asset';
import type { PlayerSource } from '../core/types';
import { useIsCastConnected } from './castConnection';
import { type PrepareStream, type ResolvedStream, resolveStream } from './resolveStream';

interface Answer extends ResolvedStream {
  asset: Asset | undefined;
  isCasting: boolean;
}

/**
 * What to play for an asset. The stream is prepared anew whenever the asset or the player changes;
 * `prepare` takes the place of the content client's way to do so.
 */
export function useSourceManager(asset?: Asset, prepare?: PrepareStream, isEnabled = true) {
  const client = useContentData();
  const isCasting = useIsCastConnected();
  const { t } = useTranslation();
  const [answer, setAnswer] = useState<Answer | null>(null);

  const resolve = (one: Asset | undefined) => {
    const findPreparer = () => prepare ?? client.prepareStream.bind(client);
    return resolveStream({ asset: one, findPreparer, isCasting, t });
  };
  const resolveLatest = useEffectEvent(resolve);

  useEffect(() => {
    if (!isEnabled) return;
    let isCurrent = true;
    void resolveLatest(asset).then((resolved) => {
      if (isCurrent) setAnswer({ ...resolved, asset, isCasting });
    });
    return () => {
      isCurrent = false;
      setAnswer(null);
    };
  }, [asset, isCasting, isEnabled]);

  // The drawing that brings another asset comes before the answer to the last one is gone.
  const isAnswered = isEnabled && answer?.asset === asset && answer?.isCasting === isCasting;
  const getStream = async (one: Asset | undefined = asset): Promise<PlayerSource | string> => {
    const { source, errorMessage = '' } = await resolve(one);
    return source ?? errorMessage;
  };
  return {
    source: isAnswered ? answer?.source : undefined,
    sourceError: (isAnswered && answer?.error) || null,
    getStream,
  };
}
