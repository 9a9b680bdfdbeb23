import { useEffect, useEffectEvent, useState } from 'react';
import { SECOND } from '@/base/time/units';
import { useKitNavigation } from '@/kit/clients/kitNavigation';
import type { Asset } from '@/kit/guards/asset';

/** The overlay counts down to the next episode by a clock of its own, which may be a little behind. */
const REST_OF_COUNTDOWN = 3 * SECOND;

/** Leaves the page at the end, unless the next episode begins or the viewer plays on. */
export function useEnd(asset: Asset, hasNext: boolean) {
  const navigation = useKitNavigation();
  const [ended, setEnded] = useState<Asset>();
  const leave = useEffectEvent(() => navigation.goBack());
  useEffect(() => {
    if (ended !== asset) return;
    const timer = setTimeout(() => leave(), REST_OF_COUNTDOWN);
    return () => clearTimeout(timer);
  }, [ended, asset]);
  return {
    onEnd: () => (hasNext ? setEnded(asset) : navigation.goBack()),
    onPlay: () => setEnded(undefined),
  };
}
